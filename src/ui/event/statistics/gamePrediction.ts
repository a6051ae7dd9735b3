import type { Maybe, StatisticRow } from 'corvane-data-formatter/wire'
import { getRowKey, getSeasonFromEventGroup, isBasketball, replaceStatSeason, type EventGridRow } from '@/rules'

type Rows = readonly StatisticRow[]

/** The market of the total, by which the record over and under is kept. */
const TOTAL_MTID = 402
const NOTHING = '-'

const cleanGroup = (grp: Maybe<string>) => (grp ?? '').replace('-home', '').replace('-road', '')
const cleanStat = (stat: Maybe<string>) => (stat ?? '').replace('road', 'est').replace('home', 'est')

/** Rows that only rank the teams of a basketball game are no projection. */
const hasProjection = (rows: Rows, spid: Maybe<number>) =>
  !isBasketball(spid) || rows.some(({ stat }) => stat !== 'rank')

/** The forecast of a game, in which what is said of the home and of the away side has one name. */
export const normalizeProjectionStats = (rows: Rows, spid: Maybe<number>): StatisticRow[] =>
  hasProjection(rows, spid)
    ? rows.map((row) => ({ ...row, idty: '0', grp: cleanGroup(row.grp), stat: cleanStat(row.stat) }))
    : []

/** A whole number, halves away from zero. */
function formatScore(val: Maybe<string>): string {
  const score = parseFloat(val ?? '')
  return Number.isNaN(score) ? '' : String(Math.sign(score) * Math.round(Math.abs(score)))
}

export type ProjectionScores = Readonly<Record<string, string>>

/** The expected score by participant; empty where it is open. */
export function buildProjectionScore(rows: Rows): ProjectionScores {
  const scores: Record<string, string> = {}
  for (const { stat, partid, val } of rows) {
    if (stat === 'estscore') scores[partid ?? ''] = formatScore(val)
  }
  return scores
}

export const hasProjectedScores = (scores: ProjectionScores): boolean => {
  const values = Object.values(scores)
  return values.length > 0 && !values.includes('')
}

const PHASE = /^(reg|pst)$/

/** What a record counts, whichever part of the season it is of: "under-season" of "wlp-result-under-reg". */
const toShape = (grp: Maybe<string>) => {
  const [, , third, fourth, fifth] = (grp ?? '').split('-')
  const names = [third, fourth].map((part) => part?.replace(PHASE, 'season'))
  return [...names, fifth].filter(Boolean).join('-')
}

const getOwnerKey = getRowKey(['ent', 'entrid', 'idty', 'partid', 'stat'])

/** In the postseason the regular season counts too: one row for each record of both. Ranks can't be added. */
function mergePostSeasonStats(rows: Rows): StatisticRow[] {
  const pairs = new Map<string, StatisticRow[]>()
  for (const row of rows) {
    if (row.grp?.includes('-pre')) continue
    const key = getOwnerKey(row) + toShape(row.grp)
    const pair = pairs.get(key)
    if (pair) pair.push(row)
    else pairs.set(key, [row])
  }
  return [...pairs.values()].map(([first, second]) => ({
    ...(second ?? first),
    grp: first.grp?.replace('-reg', '-pst'),
    val: first.stat?.includes('rank')
      ? (first.val ?? NOTHING)
      : String(Number(first.val ?? 0) + Number(second?.val ?? 0)),
  }))
}

type AtsInput = {
  statistics?: Rows
  event: Pick<EventGridRow, 'eventGroup'>
  totalMtid?: number
  usePreviousSeason?: boolean
}

const PUSHES = 'wlp-result-push-season'

/** The teams' records under the names by which the forecast reads them, whatever part of the season the game is in. */
export function formatAtsStatisticsForGamePrediction({
  statistics = [],
  event,
  totalMtid = TOTAL_MTID,
  usePreviousSeason,
}: AtsInput): StatisticRow[] {
  const season = usePreviousSeason ? 'PST' : getSeasonFromEventGroup(event.eventGroup)
  const merged = season === 'PST' ? mergePostSeasonStats(statistics) : statistics
  const rows = merged.map((row) => ({
    ...row,
    grp: replaceStatSeason(row.grp, season).replace(/home|away/g, 'position'),
  }))
  // Teams without a push have no such row, and the record is only drawn when each of its counts is there.
  if (!rows.some(({ grp }) => grp === PUSHES)) {
    rows.push({ idty: String(totalMtid), grp: PUSHES, stat: 'count', val: '0' })
  }
  return rows
}
