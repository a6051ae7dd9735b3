import type { EventRecord, Maybe, ScoreRecord } from '../../wire'
import { DRAW_PARTID } from '../constants/bettingOptions'
import { FOOTBALL, HOCKEY } from '../constants/sportIds'
import { IN_PROGRESS } from '../eventStatus'
import { getStatRowValue } from '../statRows'

/** Numbers by participant id, which a record walks in ascending order. */
export type ScoresByPartid = Record<number, number>

export interface ScoreCell {
  top: string | number
  bottom: string | number
  total: string | number
}

export interface BoxScoreColumn extends ScoreCell {
  header: string
}

/** Soccer's fifth period is the penalty shoot-out, whose goals are no goals of the match. */
const LAST_COUNTED_PERIOD_BY_SPID: Readonly<Record<number, number | undefined>> = { [FOOTBALL]: 4, [HOCKEY]: 5 }

export function isCountedPeriod(period: Maybe<number>, spid: Maybe<number>): boolean {
  const last = LAST_COUNTED_PERIOD_BY_SPID[spid ?? -1]
  return last === undefined || (Number(period) >= 1 && Number(period) <= last)
}

export const getCountedScores = (scores: Maybe<readonly ScoreRecord[]>, spid: Maybe<number>): ScoreRecord[] =>
  (scores ?? []).filter(({ pn }) => isCountedPeriod(pn, spid)).sort((a, b) => Number(a.pn) - Number(b.pn))

/** The leader's id, the Draw id on a tie that penalties don't break, null without scores. */
export function getWinningPartid(scores: Maybe<ScoresByPartid>, penalties?: Maybe<ScoresByPartid>): number | null {
  const [first, second] = Object.keys(scores ?? {}).map(Number)
  if (!scores || first === undefined) return null
  const lead = scores[first] - (scores[second] ?? 0)
  if (lead > 0) return first
  if (lead < 0) return second ?? DRAW_PARTID
  return penalties ? getWinningPartid(penalties) : DRAW_PARTID
}

/** A cell's number without the tiebreak that tennis writes behind it; "-" counts as 0. */
export const parseScoreCell = (value: string | number): number =>
  value === '-' ? 0 : Number(String(value).split('<sup>')[0])

const getMatchPeriod = getStatRowValue('match_period')

/** Puts the sets won before the columns; the set in play has no winner yet. */
export function addSetsColumn({
  periods,
  statisticsByGroups,
  es,
}: {
  periods: readonly BoxScoreColumn[]
  statisticsByGroups?: EventRecord['statisticsByGroups']
  es?: EventRecord['es']
}): BoxScoreColumn[] {
  const setInPlay = es === IN_PROGRESS ? Number(getMatchPeriod(statisticsByGroups)) : NaN
  let top = 0
  let bottom = 0
  for (const column of periods) {
    if (Number(column.header) === setInPlay) continue
    const lead = parseScoreCell(column.top) - parseScoreCell(column.bottom)
    if (lead > 0) top++
    else if (lead < 0) bottom++
  }
  return [{ header: 'Sets', top, bottom, total: top + bottom }, ...periods]
}
