import type { EventRecord, Maybe, ParticipantRecord, StatisticRow } from 'corvane-data-formatter/wire'
import uniqBy from 'lodash/uniqBy'
import { formatInZone } from '@/platform/zonedDates'
import {
  BRIEF_DISPLAY_DATE,
  convertDecimalToFraction,
  findStatisticList,
  getParticipantName,
  getParticipantShortName,
  getSymbol,
  hasWorldSorting,
  HOCKEY_MONEY_MTID,
  isFighting,
  isTennis,
  multipleGroupBy,
  normalizeOverWlp,
} from '@/rules'
import { GET_FULL_TEAMSCORE_BY_SPID } from '@/state/results/fullScores'
import {
  ATS_EVENT_STATS,
  ATS_PARTICIPANT_STATS,
  LOSE,
  OVER_UNDER_MAPPED_VALUES,
  PUSH,
  WIN,
  WLP_MAPPED_VALUES,
  WLP_STAT,
} from '@/state/results/wlpConstants'

export type GameSummaryRecord = Pick<EventRecord, 'es' | 'dt' | 'eid' | 'lid' | 'spid' | 'seid' | 'participants'>

type Winner = { partid: Maybe<number>; name: string }

export type ResultCell = { label: string; result: string; winner?: Winner }

/** A past game seen from one of its sides. */
export type MatchupResultRow = {
  key: string
  dt: Maybe<number>
  date: string
  vsName: string
  matchupName: string
  isHome: boolean
  score: ResultCell
  ats: ResultCell
  overUnder: ResultCell
  gameSummary: GameSummaryRecord
}

export const NOTHING = '-'
const EMPTY: ResultCell = { label: NOTHING, result: '' }
const PICK = 'PK'

type Side = Maybe<ParticipantRecord>
type Sport = Maybe<number>

const toRows = (rows: Maybe<readonly Maybe<StatisticRow>[]>) => (rows ?? []).filter((row) => row != null)

function getSides({ spid, participants }: EventRecord, partid: Maybe<number>): [own: Side, opponent: Side] {
  const sides = participants ?? []
  if (partid) return [sides.find((side) => side.partid === partid), sides.find((side) => side.partid !== partid)]
  const home = sides.find(({ ih }) => ih)
  const away = sides.find(({ ih }) => !ih)
  return hasWorldSorting(spid) ? [home, away] : [away, home]
}

function getNames(spid: Sport, side: Side) {
  const short = getParticipantShortName(spid, side, false)
  const name = getParticipantName(spid, side)
  // A pair of players goes by its short name.
  return { short, name: typeof name === 'string' ? name.trim() : short }
}

/** The rows of the first market with a handicap: the others say nothing of the spread. */
function getSpreadStats(rows: readonly StatisticRow[]): readonly StatisticRow[] {
  const groups = Object.values(multipleGroupBy<Record<string, StatisticRow[]>, StatisticRow>(rows, ['idty']))
  return groups.find((group) => Number(findStatisticList(ATS_PARTICIPANT_STATS, group).adjust ?? 0)) ?? rows
}

function getHockeyWLP(rows: readonly StatisticRow[]): string | undefined {
  const money = rows.filter(({ idty }) => idty === String(HOCKEY_MONEY_MTID))
  return WLP_MAPPED_VALUES[findStatisticList(WLP_STAT, money).wlp ?? '']
}

function getScoreResult(own: number, opponent: number): string {
  if (own === opponent) return PUSH
  return own > opponent ? WIN : LOSE
}

type Winners = { own: Winner; opponent: Winner; push: string }

const addWinner = (label: string, result: string, { own, opponent, push }: Winners): ResultCell => ({
  label,
  result,
  winner: result === PUSH ? { partid: 0, name: push } : result === WIN ? own : opponent,
})

function getRecordAndScore(spid: Sport, own: Side, opponent: Side): Pick<MatchupResultRow, 'score' | 'ats'> {
  const [ownRows, opponentRows] = [own, opponent].map((side) => toRows(side?.statisticsByGroups))
  const { wlp, adjust, matchscore, teamscore } = findStatisticList(ATS_PARTICIPANT_STATS, getSpreadStats(ownRows))
  const { teamscore: opponentScore } = findStatisticList(ATS_PARTICIPANT_STATS, getSpreadStats(opponentRows))
  if (!wlp || !adjust || !teamscore || !opponentScore) return { score: EMPTY, ats: EMPTY }

  const getFullScore = GET_FULL_TEAMSCORE_BY_SPID[spid ?? ''] ?? GET_FULL_TEAMSCORE_BY_SPID.default
  const scores = [
    getFullScore({ teamscore, matchscore, wlp: getHockeyWLP(ownRows) }),
    getFullScore({ teamscore: opponentScore, matchscore, wlp: getHockeyWLP(opponentRows) }),
  ]
  const handicap = `${getSymbol(adjust)}${convertDecimalToFraction(adjust)}`
  const toWinner = (side: Side): Winner => ({ partid: side?.partid, name: getNames(spid, side).short })
  const winners = { own: toWinner(own), opponent: toWinner(opponent) }
  return {
    score: addWinner(scores.join('-'), getScoreResult(Number(scores[0]), Number(scores[1])), {
      ...winners,
      push: 'DRAW',
    }),
    ats: addWinner(handicap === '0' ? PICK : handicap, WLP_MAPPED_VALUES[wlp] ?? '', { ...winners, push: PUSH }),
  }
}

function getOverUnder(rows: readonly StatisticRow[]): ResultCell {
  const { overWpl, underWpl, adjust } = findStatisticList(ATS_EVENT_STATS, rows)
  return {
    label: overWpl && adjust ? String(convertDecimalToFraction(adjust)) : NOTHING,
    result: OVER_UNDER_MAPPED_VALUES[normalizeOverWlp(overWpl, underWpl) ?? ''] ?? '',
  }
}

function toResultRow(event: EventRecord, partid: Maybe<number>, timezone: string): MatchupResultRow {
  const { es, dt, eid, lid, spid, seid, participants } = event
  const [own, opponent] = getSides(event, partid)
  const [ownNames, opponentNames] = [own, opponent].map((side) => getNames(spid, side))
  const [first, second] = [ownNames, opponentNames].map(({ short, name }) => short || name)
  const isVs = isTennis(spid) || isFighting(spid)
  return {
    key: `${eid} - ${partid ?? ''}`,
    dt,
    date: dt ? formatInZone(dt, BRIEF_DISPLAY_DATE, timezone) : '',
    vsName: opponentNames.name,
    matchupName: first && second ? `${first} ${isVs ? 'vs' : '@'} ${second}` : NOTHING,
    isHome: isVs || Boolean(own?.ih),
    ...getRecordAndScore(spid, own, opponent),
    overUnder: getOverUnder(event.eventStatisticsByGroup ?? []),
    gameSummary: { es, dt, eid, lid, spid, seid, participants },
  }
}

type ResultsInput = { partid?: Maybe<number>; events: readonly EventRecord[]; timezone: string }

/** Past games: of one team seen from it, else of two against each other, seen from the side that is named first. */
export function getResultsFormat({ partid, events, timezone }: ResultsInput): MatchupResultRow[] {
  const games = partid
    ? events.filter(({ participants }) => participants?.some((side) => side.partid === partid))
    : uniqBy(events, 'eid')
  return games.map((event) => toResultRow(event, partid, timezone))
}
