/*
 * Turns an event's score rows into display columns, one for each period, with a header and the
 * texts of both sides. `getBoxScore` first settles which periods get a column and how far play has
 * come, then indexes each side's points by period. Tables keyed by sport supply the header and
 * cell rules; a sport without an entry gets the plain period number and `getDefaultScore`.
 */
import type { EventRecord, Maybe, ParticipantRecord, ScoreRecord } from '../../wire'
import { NCAAB } from '../constants/leagueIds'
import { AMERICAN_ORDER, WORLD_ORDER } from '../constants/oddsFormats'
import { SHOOTOUT_PERIOD, SOCCER_PENALTIES_PERIOD } from '../constants/periods'
import { AM_FOOTBALL, BASEBALL, BASKETBALL, FIGHTING, FOOTBALL, HOCKEY, TENNIS } from '../constants/sportIds'
import { getScorePeriods, isLiveStatus } from '../eventStatus'
import { getCurrentInning } from '../gameState/baseball'
import { getOvertimeNumber } from '../gameState/clock'
import { getOrderedParticipants } from '../participants'
import { getStatRowValue } from '../statRows'
import type { BoxScoreColumn, ScoreCell } from './scoreHelpers'

type Points = Maybe<string | number>

/**
 * A missing side becomes "-" instead of 0. The total is a text only when both sides are known: "2"
 * and "5" give "7", while 3 alone gives the number 3 and two missing sides give the number 0.
 */
export function getDefaultScore({ topScore, bottomScore }: { topScore?: Points; bottomScore?: Points }): ScoreCell {
  const top = topScore == null ? undefined : Number(topScore)
  const bottom = bottomScore == null ? undefined : Number(bottomScore)
  return {
    top: top === undefined ? '-' : String(top),
    bottom: bottom === undefined ? '-' : String(bottom),
    total: top === undefined || bottom === undefined ? (top ?? bottom ?? 0) : String(top + bottom),
  }
}

// College basketball is played in halves, so its league counts before its sport.
const REGULAR_PERIODS_BY_LID: Readonly<Record<number, number | undefined>> = { [NCAAB]: 2 }
const REGULAR_PERIODS_BY_SPID: Readonly<Record<number, number | undefined>> = {
  [HOCKEY]: 3,
  [TENNIS]: 2,
  [FOOTBALL]: 2,
  [BASEBALL]: 9,
  [FIGHTING]: 1,
  [BASKETBALL]: 4,
  [AM_FOOTBALL]: 4,
}

/**
 * A missing id is looked up as -1. A sport in neither table has 0 regular periods, so
 * `getColumnPeriods` adds no empty columns for it.
 */
const getRegularPeriods = ({ lid, spid }: EventRecord): number =>
  REGULAR_PERIODS_BY_LID[lid ?? -1] ?? REGULAR_PERIODS_BY_SPID[spid ?? -1] ?? 0

function getColumnPeriods(event: EventRecord, regularPeriods: number): number[] {
  const played = getScorePeriods(event.scores)
  // A game that has just begun still gets its full grid: basketball with periods 1 and 2 played
  // yields 1, 2, 3, 4.
  if (played.length < regularPeriods) return Array.from({ length: regularPeriods }, (_, index) => index + 1)
  // Extra innings push the first ones out.
  return event.spid === BASEBALL ? played.slice(-regularPeriods) : played
}

type HeaderRule = (period: number, regularPeriods: number) => string

/**
 * Overtimes are counted from the end of regular play: period 5 of a four-period game is overtime
 * 1, and period 6 is overtime 2.
 */
const getOvertimeHeader: HeaderRule = (period, regularPeriods) =>
  period > regularPeriods ? `OT${getOvertimeNumber(period - regularPeriods)}` : String(period)

export const SOCCER_PENALTIES_HEADER = 'P'

const PERIOD_HEADER_BY_SPID: Readonly<Record<number, HeaderRule | undefined>> = {
  // The shoot-out must be tested first, because its period number also lies past the regular three
  // and would get an overtime header.
  [HOCKEY]: (period, regularPeriods) => (period === SHOOTOUT_PERIOD ? 'SO' : getOvertimeHeader(period, regularPeriods)),
  [FOOTBALL]: (period, regularPeriods) => {
    // Penalties come before the extra-time rule, which would otherwise head them as one more "ET"
    // period. With two halves, period 3 becomes "ET1" and period 4 "ET2".
    if (period === SOCCER_PENALTIES_PERIOD) return SOCCER_PENALTIES_HEADER
    return period > regularPeriods ? `ET${period - regularPeriods}` : String(period)
  },
  [BASKETBALL]: getOvertimeHeader,
  [AM_FOOTBALL]: getOvertimeHeader,
}

type PointsByPeriod = Record<number, Points>

function getPointsByPeriod(scores: readonly ScoreRecord[], participant: Maybe<ParticipantRecord>): PointsByPeriod {
  const points: PointsByPeriod = {}
  if (!participant) return points
  for (const { partid, pn, val } of scores) {
    // The first row of a period wins; later duplicates are ignored, even when the first has no
    // value.
    if (partid === participant.partid && pn != null && !(pn in points)) points[pn] = val
  }
  return points
}

interface CellInput {
  period: number
  currentPeriod: number | null
  topScore: Points
  bottomScore: Points
}

type CellRule = (input: CellInput, event: EventRecord) => ScoreCell

const getInningHalf = getStatRowValue('inning_half')

/** The home side has no score in an inning before it has batted. */
const getInningCell: CellRule = ({ period, currentPeriod, topScore, bottomScore }, event) => {
  // Any half other than "B" counts as not yet batted, including a missing statistic. Innings
  // before the current one keep their home score.
  const isBottomToCome =
    isLiveStatus(event.es) && period === currentPeriod && getInningHalf(event.statisticsByGroups) !== 'B'
  // Null makes the bottom cell "-" and leaves the total at the top side's runs.
  return getDefaultScore({ topScore, bottomScore: isBottomToCome ? null : bottomScore })
}

const TIEBREAK_STATS = ['set_home_tiebreak_score', 'set_away_tiebreak_score']

const getSetCell: CellRule = ({ period, topScore, bottomScore }, { statisticsByGroups }) => {
  const cell = getDefaultScore({ topScore, bottomScore })
  // The names stand in home, away order, which matches top and bottom because tennis uses
  // `WORLD_ORDER`. `idty` holds the set number as text, hence the `String(period)`.
  const [home, away] = TIEBREAK_STATS.map((stat) =>
    statisticsByGroups?.find((row) => row.stat === stat && row.idty === String(period)),
  )
  // One tiebreak row is enough to mark both cells; the side without a row gets an empty
  // superscript.
  if (!home && !away) return cell
  return {
    ...cell,
    top: `${cell.top}<sup>${home?.val ?? ''}</sup>`,
    bottom: `${cell.bottom}<sup>${away?.val ?? ''}</sup>`,
  }
}

const SCORE_CELL_BY_SPID: Readonly<Record<number, CellRule | undefined>> = {
  [BASEBALL]: getInningCell,
  [TENNIS]: getSetCell,
}

/** One column for each period; periods after the current one are empty. */
export function getBoxScore(event: Maybe<EventRecord>): BoxScoreColumn[] {
  if (!event?.scores) return []
  const { spid, scores } = event
  const regularPeriods = getRegularPeriods(event)
  const columns = getColumnPeriods(event, regularPeriods).map((period) => ({ period }))
  // Outside baseball the last column counts as current. Columns added to fill the grid still show
  // "-", since no points are found for them.
  const currentPeriod = spid === BASEBALL ? getCurrentInning(event, columns) : (columns.at(-1)?.period ?? null)

  const order = spid === FOOTBALL || spid === TENNIS ? WORLD_ORDER : AMERICAN_ORDER
  const [topPoints, bottomPoints] = getOrderedParticipants(event, undefined, order)
    .slice(0, 2)
    .map((participant) => getPointsByPeriod(scores, participant))

  const getHeader = PERIOD_HEADER_BY_SPID[spid ?? -1] ?? String
  // `getDefaultScore` can stand in for a cell rule because it reads just the two scores from the
  // input.
  const getCell = SCORE_CELL_BY_SPID[spid ?? -1] ?? getDefaultScore
  return columns.map(({ period }) => {
    // Without a current period no column is reached, so even existing points are held back.
    const isReached = currentPeriod !== null && period <= currentPeriod
    const topScore = isReached ? topPoints?.[period] : null
    const bottomScore = isReached ? bottomPoints?.[period] : null
    return {
      header: getHeader(period, regularPeriods),
      ...getCell({ period, currentPeriod, topScore, bottomScore }, event),
    }
  })
}
