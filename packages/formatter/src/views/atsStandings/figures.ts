/*
 * Turns a team's statistic rows into the overall record, points, home and away cells of a
 * standings line. The market type picks both the statistics and the shape of the records: a total
 * market counts overs, unders and pushes, any other wins, losses and pushes. Each cell pairs a
 * label for display with the numbers behind it, so sorting can read the data without parsing the
 * label.
 */
import {
  ATS_STATS,
  ATS_TOTAL_STATS,
  AWAY_STATS,
  AWAY_TOTAL_STATS,
  HOME_STATS,
  HOME_TOTAL_STATS,
  POINTS_STATS,
} from '../../core/constants/atsStats'
import { formatRecordLabel, getStatValuesBySelector, type StatValue } from '../../core/statRows'
import type { Maybe, StatisticRow } from '../../wire'

interface WinLosePushData {
  win: number
  lose: number
  push: number
}

interface OverUnderData {
  countOver: number
  countUnder: number
  countPush: number
}

/** As the service writes them. */
export type PointsData = Partial<Record<keyof typeof POINTS_STATS, StatValue>>

export interface StandingsCell<Data = unknown> {
  label: string
  data: Data
}

export type RecordCell = StandingsCell<WinLosePushData | OverUnderData>

/** The regular season and the postseason count together. */
const addSeasons = (regular: StatValue, postseason: StatValue): number => Number(regular ?? 0) + Number(postseason ?? 0)

function getWinLosePushCell(selectors: typeof ATS_STATS, rows: Maybe<StatisticRow[]>): RecordCell {
  const values = getStatValuesBySelector(selectors, rows)
  // addSeasons converts before adding, so "3" and "1" make 4 and not "31"; a season without a
  // value counts as 0.
  const win = addSeasons(values.winReg, values.winPst)
  const lose = addSeasons(values.loseReg, values.losePst)
  const push = addSeasons(values.pushReg, values.pushPst)
  return { label: formatRecordLabel(win, lose, push) ?? '', data: { win, lose, push } }
}

function getOverUnderCell(selectors: typeof ATS_TOTAL_STATS, rows: Maybe<StatisticRow[]>): RecordCell {
  const values = getStatValuesBySelector(selectors, rows)
  const countOver = addSeasons(values.countOverReg, values.countOverPst)
  const countUnder = addSeasons(values.countUnderReg, values.countUnderPst)
  const countPush = addSeasons(values.countPushReg, values.countPushPst)
  return {
    label: formatRecordLabel(countOver, countUnder, countPush) ?? '',
    data: { countOver, countUnder, countPush },
  }
}

/**
 * A missing figure shows as 0.00 and 12.5 as 12.50.
 */
const formatPoints = (points: StatValue): string => Number(points ?? 0).toFixed(2)

/**
 * The label is rounded for display, while the data keeps the values as they were read. A total
 * market shows both sides, so 12.5 and -3 give "12.50/-3.00"; a money market shows units and the
 * others diff.
 */
function getPointsCell(marketType: string, rows: Maybe<StatisticRow[]>): StandingsCell<PointsData> {
  const data = getStatValuesBySelector(POINTS_STATS, rows)
  if (marketType === 'total') {
    return { label: `${formatPoints(data.actionPointsOver)}/${formatPoints(data.actionPointsUnder)}`, data }
  }
  return { label: formatPoints(marketType === 'money' ? data.units : data.diff), data }
}

export interface TeamFigures {
  record: RecordCell
  points: StandingsCell<PointsData>
  home: RecordCell
  away: RecordCell
}

export function getTeamFigures(marketType: string, rows: Maybe<StatisticRow[]>): TeamFigures {
  const points = getPointsCell(marketType, rows)
  return marketType === 'total'
    ? {
        record: getOverUnderCell(ATS_TOTAL_STATS, rows),
        points,
        home: getOverUnderCell(HOME_TOTAL_STATS, rows),
        away: getOverUnderCell(AWAY_TOTAL_STATS, rows),
      }
    : {
        record: getWinLosePushCell(ATS_STATS, rows),
        points,
        home: getWinLosePushCell(HOME_STATS, rows),
        away: getWinLosePushCell(AWAY_STATS, rows),
      }
}
