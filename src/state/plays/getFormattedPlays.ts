import type { Maybe, StatisticRow } from 'corvane-data-formatter/wire'
import { HOCKEY, NCAAB } from '@/rules'

/** One play: a text for each statistic received of it, and what the list needs beside. */
export interface PlayEntity {
  id: string
  act: boolean
  period?: string
  points_made?: number
  is_scoring_play?: boolean
  score?: string
  /** Running points by team key; in hockey by `home` and `away`. */
  scores?: Record<string, number>
  [stat: string]: unknown
}

export interface FormattedPlays {
  /** In the order in which the plays are listed. */
  ids: string[]
  entities: Record<string, PlayEntity>
}

type Entities = Readonly<Record<string, PlayEntity>>

/** Folds rows into plays. A play that a row once made inactive stays so. */
export function playByPlayNormalizeMapper(
  held: Maybe<Entities>,
  rows: Maybe<readonly StatisticRow[]>,
): Map<string, PlayEntity> {
  const plays = new Map<string, PlayEntity>(Object.entries(held ?? {}))
  const own = new Set<string>()
  for (const row of rows ?? []) {
    if (!row?.idty || !row.stat) continue
    const id = row.idty
    let play = plays.get(id)
    if (!own.has(id)) {
      play = { ...(play as PlayEntity), id }
      plays.set(id, play)
      own.add(id)
    }
    play![row.stat] = row.val
    play!.act = play!.act === false ? false : typeof row.act === 'boolean' ? row.act : true
  }
  return plays
}

const isScored = (value: unknown): boolean => value !== undefined && value !== null && value !== ''

function shapeBasketballPlay(play: PlayEntity): PlayEntity {
  const points = Number(isScored(play.fieldgoal_points) ? play.fieldgoal_points : play.freethrow_points)
  return {
    ...play,
    period: (play.quarter || play.half) as string | undefined,
    points_made: Number.isNaN(points) ? 0 : points,
    is_scoring_play: play.fieldgoal_made === 'true' || play.freethrow_made === 'true',
  }
}

/** The period's own first play, which the service numbers out of order. */
const PERIOD_START = 5002

interface SortablePlay {
  play: PlayEntity
  period: string
  clock: number
  number: number
}

function readSortFields(play: PlayEntity): SortablePlay | undefined {
  const { period, clock, number } = play
  if (!period || !clock || !number) return undefined
  const order = Number(number)
  return {
    play,
    period: String(period),
    clock: Number(String(clock).replace(':', '')),
    number: order === PERIOD_START ? -Infinity : order,
  }
}

const comparePlays = (a: SortablePlay, b: SortablePlay): number => {
  if (a.period !== b.period) return a.period < b.period ? -1 : 1
  if (a.clock !== b.clock) return b.clock - a.clock
  return a.number === b.number ? 0 : a.number - b.number
}

/** By period, clock and number. A play that lacks one of them stays behind the play that it followed. */
export function sortPlays(plays: readonly PlayEntity[]): PlayEntity[] {
  const leading: PlayEntity[] = []
  const sortable: SortablePlay[] = []
  const followers = new Map<PlayEntity, PlayEntity[]>()
  for (const play of plays) {
    const fields = readSortFields(play)
    const before = sortable.at(-1)?.play
    if (fields) sortable.push(fields)
    else if (!before) leading.push(play)
    else if (followers.has(before)) followers.get(before)!.push(play)
    else followers.set(before, [play])
  }
  return [...leading, ...sortable.sort(comparePlays).flatMap(({ play }) => [play, ...(followers.get(play) ?? [])])]
}

function addHockeyScores(plays: readonly PlayEntity[]): PlayEntity[] {
  let previous = '0-0'
  return plays.map((play) => {
    const score = play.score === 'N/A' ? previous : play.score
    previous = score || '0-0'
    const [home, away] = (score ?? '').split('-')
    return { ...play, score, scores: { home: home ? Number(home) : NaN, away: away ? Number(away) : NaN } }
  })
}

function addRunningScores(plays: readonly PlayEntity[], lid: Maybe<number>): PlayEntity[] {
  const teamField = lid === NCAAB ? 'attribution_market' : 'attribution_name'
  let scores: Record<string, number> = {}
  return plays.map((play) => {
    const team = play[teamField] as string | undefined
    const points = play.is_scoring_play ? (play.points_made ?? 0) : 0
    if (team) scores = { ...scores, [team]: (scores[team] ?? 0) + points }
    return { ...play, scores }
  })
}

/** Turns statistic rows of basketball or hockey into the plays to list, with the score after each. */
export function getFormattedPlays(
  lid: Maybe<number>,
  spid: Maybe<number>,
  held: Maybe<Entities>,
  rows: Maybe<readonly StatisticRow[]>,
): FormattedPlays {
  const all = [...playByPlayNormalizeMapper(held, rows).values()]
  const isHockey = spid === HOCKEY
  const shaped = isHockey ? all : all.map(shapeBasketballPlay)
  const shown = shaped.filter((play) => play.act && play.period && !(isHockey && play.event_type === 'substitution'))
  const sorted = sortPlays(shown)
  const scored = isHockey ? addHockeyScores(sorted) : addRunningScores(sorted, lid)
  return { ids: scored.map((play) => play.id), entities: Object.fromEntries(scored.map((play) => [play.id, play])) }
}
