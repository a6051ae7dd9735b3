/*
 * Turns the statistic rows of a baseball event into one flat statistic, then reads that statistic
 * back as a scoreboard state, a plain text and a possession flag. The builder has to run first:
 * the readers below it take nothing from rows, so a field renamed in its result goes missing in
 * them too. The matchers for a pitcher's season record stand apart from this path.
 */
import type { EventRecord, Maybe, ParticipantRecord, ScoreRecord } from 'corvane-data-formatter/wire'
import { isLive } from '../eventStatus'
import { findStatisticList, type StatisticRows } from '../statRows'
import { getPeriod } from './periodTexts'
import type { BaseballActor, EventStateRecord, EventStatistic, StateInput } from './types'

const LIVE_ROWS = {
  outs: { stat: 'outs' },
  strikes: { stat: 'strikes' },
  balls: { stat: 'balls' },
  onFirstBase: { stat: 'first_base_first_name' },
  onSecondBase: { stat: 'second_base_first_name' },
  onThirdBase: { stat: 'third_base_first_name' },
  half: { stat: 'inning_half' },
  hitterFirstName: { stat: 'hitter_first_name' },
  hitterLastName: { stat: 'hitter_last_name' },
  pitcherFirstName: { stat: 'pitcher_first_name' },
  pitcherLastName: { stat: 'pitcher_last_name' },
}

const buildActor = (
  firstName: Maybe<string>,
  lastName: Maybe<string>,
  team: Maybe<ParticipantRecord>,
): BaseballActor => ({
  name: `${firstName ?? ''} ${lastName ?? ''}`,
  teamName: team?.source?.abbr ?? '',
  imageUrl: team?.source?.imageurl ?? '',
})

export function buildBaseballStatistic(
  rows: Maybe<StatisticRows>,
  participants: Maybe<readonly ParticipantRecord[]>,
  _scores?: Maybe<readonly ScoreRecord[]>,
  event?: Maybe<Partial<EventRecord>>,
): EventStatistic {
  const [first, second] = participants ?? []
  const live = findStatisticList(LIVE_ROWS, rows)
  // The visitors bat in the top half. Any value other than 'T', a missing one included, counts as
  // the bottom half.
  const isTopHalf = live.half === 'T'
  // With ih false on the first participant and true on the second, home is the second and away the
  // first.
  const home = first?.ih ? first : second
  const away = second?.ih ? first : second
  const atBat = isTopHalf ? away : home
  const inField = isTopHalf ? home : away

  const countBySide = (stat: string): Record<string, number> => {
    const sides = [first, second].filter((side) => side !== undefined && side !== null)
    // The side's id is both the key and a condition of its matcher, so one lookup gives a count
    // per side.
    const matchers = Object.fromEntries(sides.map(({ partid }) => [String(partid), { stat, partid }]))
    const counts = findStatisticList(matchers, rows)
    // A side without a usable number counts 0: a single hits row of 4 for side 2 gives { 1: 0, 2:
    // 4 }.
    return Object.fromEntries(Object.keys(matchers).map((partid) => [partid, Number(counts[partid]) || 0]))
  }

  return {
    outs: live.outs,
    balls: live.balls,
    strikes: live.strikes,
    onFirstBase: live.onFirstBase,
    onSecondBase: live.onSecondBase,
    onThirdBase: live.onThirdBase,
    eventTime: getPeriod(event) as string,
    battingTeam: isLive(event?.es) && atBat?.partid,
    hits: countBySide('hits'),
    errors: countBySide('errors'),
    batting: buildActor(live.hitterFirstName, live.hitterLastName, atBat),
    pitching: buildActor(live.pitcherFirstName, live.pitcherLastName, inField),
  }
}

export interface PossessionContext {
  statistic?: Maybe<EventStatistic>
  partid?: Maybe<number>
}

/**
 * The id is checked first because a missing id would equal a missing battingTeam. While the event
 * is not live battingTeam is false, so neither side has possession.
 */
export const hasBaseballPossession = (
  _isHome: Maybe<boolean>,
  _rows: Maybe<StatisticRows>,
  { statistic, partid }: PossessionContext = {},
): boolean => Boolean(partid) && statistic?.battingTeam === partid

export function buildBaseballEventState({ statistic }: StateInput): EventStateRecord {
  const { eventTime, outs, onFirstBase, onSecondBase, onThirdBase } = statistic ?? {}
  return { eventTime, outs, onFirstBase, onSecondBase, onThirdBase }
}

export const buildBaseballState = ({ statistic }: StateInput): string => statistic?.eventTime ?? ''

/** Matchers of a pitcher's season record. */
export function getPitcherStats(pid: Maybe<number>) {
  const record = { grp: 'player-game-boxscore-pitching', idty: 'overall-games', pid }
  return { win: { ...record, stat: 'win' }, lose: { ...record, stat: 'loss' }, save: { ...record, stat: 'save' } }
}
