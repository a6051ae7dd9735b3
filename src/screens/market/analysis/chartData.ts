/*
 * Turns a player's games into points, and those into the summary and the settings of the chart.
 * Everything here is a pure function of its input and relies on the order of the list: when there
 * is a next game it comes first, and its value is the line that the others are measured against.
 * Without such a line there is no summary, and the chart uses plain bars and another legend.
 */
import { formatInZone } from '@/platform/zonedDates'
import { convertDecimalToFraction } from '@/rules'
import type { EventWithMarketResults, PlayerDetails } from '@/services/eventData/details'
import { palette } from '@/ui/palette'
import type { AnalysisChartSettings } from '@/ui/scaffolds'

/** One game of the player: his result, or for the next game the line. */
export type AnalysisChartPoint = { text: string; val: number | null; isNextEvent: boolean }

export type AnalysedPlayer = NonNullable<PlayerDetails['playerDetails']>

type AnalysisData = { timezone: string; analysisData: readonly EventWithMarketResults[]; playerDetails: AnalysedPlayer }

/**
 * Null and blank text are caught first because Number would make them 0, which is a real result.
 * "24.5" gives 24.5 and "abc" gives null.
 */
const toNumber = (value: unknown): number | null =>
  value === null || value === undefined || value === '' || Number.isNaN(Number(value)) ? null : Number(value)

/**
 * The text starts with a space to follow the date, and has an @ when the opponent is at home. When
 * the player's team is unknown, the first team with a tmid is taken.
 */
function _getOpponentTeam({ participants }: EventWithMarketResults, tmid: number | null | undefined): string {
  const opponent = participants?.find(({ source }) => source?.tmid && source.tmid !== tmid)
  if (!opponent) return ''
  return ` ${opponent.ih ? '@ ' : ''}${opponent.source?.abbr || opponent.source?.nam || ''}`
}

/** Newest first, as the service answers. */
export function formatAnalysisData({ timezone, analysisData, playerDetails }: AnalysisData): AnalysisChartPoint[] {
  // In the maximum below a null counts as 0, so games without a result don't disturb it.
  const results = analysisData.map(({ marketResults }) => toNumber(marketResults?.[0]?.resultValue))
  // A game without success still shows a sliver of a bar.
  const sliver = Math.max(...results.map(Number)) > 1 ? 0.1 : 0.05
  const { teamRoster, nextEvent } = playerDetails
  return analysisData.map((game, index) => {
    // The check for undefined keeps a game without an eid from matching a missing next event. A
    // next game without adj gets 0, which getBaseLine takes as no line.
    const isNextEvent = nextEvent?.eid !== undefined && game.eid === nextEvent?.eid
    return {
      text: `${game.dt ? formatInZone(game.dt, 'MM/D', timezone) : ''}${_getOpponentTeam(game, teamRoster?.tmid)}`,
      val: isNextEvent ? (toNumber(game.marketResults?.[0]?.adj) ?? 0) : results[index] === 0 ? sliver : results[index],
      isNextEvent,
    }
  })
}

/** The current line, which leads the list; 0 counts as none. */
const getBaseLine = ([first]: readonly AnalysisChartPoint[]): number | undefined =>
  (first?.isNextEvent && first.val) || undefined

export type AnalysisSummary = { baseLine: number | string; result: string; text: string }

export function getAnalysisSummary(points: readonly AnalysisChartPoint[]): AnalysisSummary | undefined {
  const baseLine = getBaseLine(points)
  if (!baseLine) return undefined
  // The next game is skipped because its value is the line itself, and nulls are dropped from the
  // total. For a line of 20 and results 30, 21 and 4, two are over and one under, so the result is
  // 2/3.
  const results = points.slice(1).flatMap(({ val }) => (val === null ? [] : val))
  const over = results.filter((result) => result > baseLine).length
  const under = results.filter((result) => result < baseLine).length
  return {
    baseLine: convertDecimalToFraction(baseLine),
    result: `${Math.max(over, under)}/${results.length}`,
    text: over === under ? 'The Over won ' : over > under ? ' The Over won ' : 'The Under hit',
  }
}

/**
 * The order matters: the first bar equals the line and would turn silver if equality were tested
 * before the index. A null val is compared as 0, so it falls under a line of 20.
 */
function getChartBarColor({ val }: AnalysisChartPoint, index: number, baseLine: number | undefined): string {
  if (!baseLine) return palette.black
  if (index === 0) return palette.azureRadiance
  if (val === baseLine) return palette.silver
  return Number(val) < baseLine ? palette.doveGray : palette.inchWorm
}

const toLegend = (entries: [text: string, color: string][]) => ({
  position: 'bottom',
  data: entries.map(([text, backgroundColor]) => ({ label: { text }, symbol: { style: { backgroundColor } } })),
})

const NO_LINE = toLegend([['No Current Line available', palette.black]])
const LEGEND = toLegend([
  ['Current Line', palette.azureRadiance],
  ['Under', palette.doveGray],
  ['Over', palette.inchWorm],
  ['Push', palette.silver],
])

/** The chart draws its first bar lowest, and the next game belongs on top. */
export function getChartSettings(points: readonly AnalysisChartPoint[]): AnalysisChartSettings {
  const baseLine = getBaseLine(points)
  // Colours are set before the reversal, while index 0 is still the next game. The map makes a new
  // array, so reversing it leaves the caller's points in order.
  const bars = points.map((point, index) => ({
    x: point.text,
    y: point.val,
    fill: getChartBarColor(point, index, baseLine),
  }))
  const barChartSettings = { data: bars.reverse() }
  if (!baseLine) return { barChartSettings, legendSettings: NO_LINE }
  // After the reversal points[0] is the last bar, so the line runs from 0 across to it. With four
  // points the label sits at x 4.
  return {
    barChartSettings,
    lineChartSettings: {
      data: [
        { x: 0, y: baseLine },
        { x: points[0].text, y: baseLine },
      ],
    },
    labelChartSettings: {
      text: convertDecimalToFraction(baseLine),
      datum: { x: points.length, y: baseLine },
    },
    legendSettings: LEGEND,
  }
}
