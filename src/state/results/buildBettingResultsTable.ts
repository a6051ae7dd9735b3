import type { EventRecord, Maybe, ParticipantRecord, StatisticRow } from 'corvane-data-formatter/wire'
import {
  findStatisticList,
  getParticipantName,
  getParticipantShortName,
  HOCKEY_MONEY_MTID,
  isTennisDoubles,
  multipleGroupBy,
  normalizeOverWlp,
} from '@/rules'
import { readRows } from '@/services/readEvents'
import { GET_FULL_MATCHSCORE_BY_SPID, GET_FULL_TEAMSCORE_BY_SPID } from './fullScores'
import { ATS_PARTICIPANT_STATS, TEAM_SCORE_STAT, WLP_MAPPED_VALUES, WLP_STAT } from './wlpConstants'

export interface BettingResultRow {
  teamName: string
  /** Decimal price, spread or total. */
  line: Maybe<string>
  wlp?: string
  /** By how much the line was beaten; empty for a money line or without scores. */
  action: number | ''
  marketTypeName: 'Money' | 'Spread' | 'Total'
}

export interface BettingResultsTable {
  /** By market type id. */
  homeStatistics: Record<string, BettingResultRow>
  overStatistics: Partial<BettingResultRow>
}

type ResultsEvent = Pick<EventRecord, 'spid' | 'participants' | 'eventStatisticsByGroup'>

const HOME_STATS = { ...ATS_PARTICIPANT_STATS, price: { stat: 'pricedecimal' } }
const OVER_STATS = {
  overWLP: { stat: 'over_wlp' },
  underWLP: { stat: 'under_wlp' },
  adj: { stat: 'over_adjust' },
  matchscore: { stat: 'over_matchscore' },
}

const toAction = (margin: number): number | '' => (Number.isNaN(margin) ? '' : margin)
const readNumber = (value: Maybe<string | number>): number => Number(value ?? NaN)
const toLetter = (code: Maybe<string>): string | undefined => WLP_MAPPED_VALUES[code ?? '']

function getHomeParticipantStats(participants: Maybe<readonly ParticipantRecord[]>, spid: Maybe<number>) {
  const home = participants?.find(({ ih }) => ih)
  if (!home?.statisticsByGroups) return { teamName: '', rows: [] }
  const doublesName = isTennisDoubles(spid, home) ? getParticipantShortName(spid, home) : ''
  return { teamName: doublesName || String(getParticipantName(spid, home)), rows: readRows(home.statisticsByGroups) }
}

function buildHomeRow(
  teamName: string,
  rows: readonly StatisticRow[],
  spid: Maybe<number>,
  moneyResult: string | undefined,
): BettingResultRow {
  const { adjust, price, matchscore, teamscore, wlp } = findStatisticList(HOME_STATS, rows)
  if (readNumber(adjust) === 0)
    return { teamName, line: price, wlp: toLetter(wlp), action: '', marketTypeName: 'Money' }

  const sport = String(spid)
  const scores = { teamscore, matchscore, wlp: moneyResult }
  const team = (GET_FULL_TEAMSCORE_BY_SPID[sport] ?? GET_FULL_TEAMSCORE_BY_SPID.default)(scores)
  const match = (GET_FULL_MATCHSCORE_BY_SPID[sport] ?? GET_FULL_MATCHSCORE_BY_SPID.default)(scores)
  const margin = 2 * readNumber(team) + readNumber(adjust) - readNumber(match)
  return { teamName, line: adjust, wlp: toLetter(wlp), action: toAction(margin), marketTypeName: 'Spread' }
}

function buildOverRow({ spid, eventStatisticsByGroup }: ResultsEvent, homeRows: readonly StatisticRow[]) {
  // The service answers with an empty list for a game without results.
  if (!eventStatisticsByGroup?.length) return {}
  const { overWLP, underWLP, adj, matchscore } = findStatisticList(OVER_STATS, eventStatisticsByGroup)
  const { teamscore } = findStatisticList(TEAM_SCORE_STAT, homeRows)
  const toMatchScore = GET_FULL_MATCHSCORE_BY_SPID[String(spid)] ?? GET_FULL_MATCHSCORE_BY_SPID.default
  return {
    line: adj,
    teamName: 'Over',
    action: toAction(readNumber(toMatchScore({ matchscore, teamscore })) - readNumber(adj)),
    marketTypeName: 'Total',
    wlp: toLetter(normalizeOverWlp(overWLP, underWLP)),
  } satisfies BettingResultRow
}

/** How a finished event went for bettors on the home side and on the total; an empty record when nothing is known. */
export function buildBettingResultsTable(event: Maybe<ResultsEvent>): BettingResultsTable | Record<string, never> {
  const { participants, spid } = event ?? {}
  const { teamName, rows } = getHomeParticipantStats(participants, spid)
  const byIdentity = multipleGroupBy<Record<string, StatisticRow[]>>(rows, ['idty'])
  const moneyResult = toLetter(findStatisticList(WLP_STAT, byIdentity[HOCKEY_MONEY_MTID]).wlp)

  const homeStatistics = Object.fromEntries(
    Object.entries(byIdentity).map(([idty, own]) => [idty, buildHomeRow(teamName, own, spid, moneyResult)]),
  )
  const overStatistics = event ? buildOverRow(event, rows) : {}
  const isEmpty = !Object.keys(homeStatistics).length && !Object.keys(overStatistics).length
  return isEmpty ? {} : { homeStatistics, overStatistics }
}
