/*
 * Turns an event's scores into the columns of a scoreboard. scoreFormatter collects the periods
 * that have scores, lets getPeriods fill up or cut their list, and builds a header and cells for
 * each one left. A cell may be a number, a dash, an "X" or a text like "1(3)", so whoever adds
 * cells up has to allow for texts.
 */
import {
  AM_FOOTBALL,
  BASEBALL,
  BASKETBALL,
  FOOTBALL,
  getOvertimePeriod,
  getPeriodsByScore,
  HOCKEY,
  HOCKEY_SHOOTOUT_HEADER,
  HOCKEY_SHOOTOUT_PERIOD,
  REGULAR_PERIODS_BY_LID,
  REGULAR_PERIODS_BY_SPID,
  SOCCER_HEADER_PENALTIES,
  SOCCER_PERIOD_PENALTIES,
  type EventGridRow,
  type EventStatistic,
  type ParticipantGridRow,
  type PeriodScore,
} from '@/rules'
import { getSupportedBoxes } from './boxes'

type Cell = number | string

/** One period of both sides. */
export type ScoreColumn = {
  header: Cell
  top: Cell
  bottom: Cell
  total: Cell
  topTieBreak?: PeriodScore['tieBreak']
  bottomTieBreak?: PeriodScore['tieBreak']
}

export type ScoredEvent = Pick<EventGridRow, 'lid' | 'spid' | 'scores' | 'isFinal'> & {
  top: Pick<ParticipantGridRow, 'scores'>
  bottom: Pick<ParticipantGridRow, 'scores'>
  statistic: Pick<EventStatistic, 'eventTime'>
}

const NONE = '-'
const NOT_PLAYED = 'X'

/** The regular periods, and of a game that went on the ones that fit. */
function getPeriods({ spid, lid }: ScoredEvent, active: readonly number[]): number[] {
  // The league's number of periods goes before the sport's. If neither is known it is 0, and
  // nothing is filled up.
  const regular = REGULAR_PERIODS_BY_LID[lid ?? 0] ?? REGULAR_PERIODS_BY_SPID[spid ?? 0] ?? 0
  // A basketball game in its second quarter has 2 active periods of 4 and still gets columns 1 to
  // 4.
  if (active.length < regular) return Array.from({ length: regular }, (_, index) => index + 1)
  const fitting = getSupportedBoxes(spid === BASEBALL)
  if (active.length <= fitting) return [...active]
  if (spid === BASEBALL) return active.slice(-regular)
  // With room for 6 and 4 regular periods the last 2 are kept. At 0 the slice below starts at the
  // list's end and is empty, whereas slice(-0) would return the whole list.
  const last = Math.max(0, fitting - regular)
  return [...active.slice(0, regular), ...active.slice(active.length - last)]
}

const SPORTS_WITH_OVERTIME: readonly unknown[] = [HOCKEY, FOOTBALL, BASKETBALL, AM_FOOTBALL]

function getPeriodHeader({ spid, lid }: ScoredEvent, period: number): Cell {
  const regular = REGULAR_PERIODS_BY_LID[lid ?? 0] ?? REGULAR_PERIODS_BY_SPID[spid ?? 0]
  // Sports outside the list keep the plain number, as in a tenth inning.
  if (!SPORTS_WITH_OVERTIME.includes(spid) || period <= regular) return period
  if (spid === HOCKEY && period === HOCKEY_SHOOTOUT_PERIOD) return HOCKEY_SHOOTOUT_HEADER
  // Penalties have to be told apart first, or they would be numbered as one more extra time.
  if (spid === FOOTBALL) return period === SOCCER_PERIOD_PENALTIES ? SOCCER_HEADER_PENALTIES : `ET${period - regular}`
  return `OT${getOvertimePeriod(period - regular)}`
}

type Values = { top?: number; bottom?: number }

/**
 * A 0 is a real score here; only a missing value becomes a dash, and one missing side leaves the
 * total open.
 */
const toCells = ({ top, bottom }: Values) => ({
  top: top ?? NONE,
  bottom: bottom ?? NONE,
  total: top === undefined || bottom === undefined ? NONE : top + bottom,
})

function getCells(event: ScoredEvent, period: number, isLast: boolean, { top, bottom }: Values) {
  const { spid, isFinal, statistic } = event
  // The winner of a shootout gets one goal for it.
  if (spid === HOCKEY && period === HOCKEY_SHOOTOUT_PERIOD && isFinal && top !== undefined && bottom !== undefined) {
    // Shots of 3 to 2 become "1(3)" and "0(2)" with a total of 1; until the game is final they are
    // added up as 5.
    return { top: `${Number(top > bottom)}(${top})`, bottom: `${Number(bottom > top)}(${bottom})`, total: 1 }
  }
  // The home side hasn't batted, or at the end needn't.
  if (spid === BASEBALL && isLast && bottom === 0 && statistic.eventTime?.toUpperCase().includes('TOP')) {
    // A delayed game goes on.
    return { top: top ?? NONE, bottom: isFinal ? NOT_PLAYED : NONE, total: isFinal ? (top ?? NONE) : NONE }
  }
  return toCells({ top, bottom })
}

/** The periods of a game in their order, as many as fit the window. */
export function scoreFormatter(event: ScoredEvent): ScoreColumn[] {
  const active = getPeriodsByScore(event.scores ?? [])
  // The last period is sought among the active ones, not in the filled-up list, so the home side's
  // rule applies to the inning being played and not to an empty ninth.
  return getPeriods(event, active).map((period) => {
    const [top, bottom] = [event.top, event.bottom].map((side) => side.scores.find((row) => row.period === period))
    return {
      header: getPeriodHeader(event, period),
      ...getCells(event, period, period === active.at(-1), { top: top?.value, bottom: bottom?.value }),
      topTieBreak: top?.tieBreak,
      bottomTieBreak: bottom?.tieBreak,
    }
  })
}

type Sides = Record<'top' | 'bottom', Pick<ParticipantGridRow, 'partid'>>

export function formatterBaseball({ hits, errors, top, bottom }: Sides & Pick<EventStatistic, 'hits' | 'errors'>) {
  const read = (values: EventStatistic['hits'], { partid }: Sides['top']): Cell => values?.[String(partid)] ?? NONE
  return {
    topHits: read(hits, top),
    topErrors: read(errors, top),
    bottomHits: read(hits, bottom),
    bottomErros: read(errors, bottom),
  }
}

/** What isn't a number counts nothing. */
export const getTotalScore = (columns: readonly ScoreColumn[], key: 'top' | 'bottom' | 'total'): number =>
  columns.reduce((sum, column) => sum + (Number(column[key]) || 0), 0)
