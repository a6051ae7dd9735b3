/*
 * Describes the chart's settings and fills in what the caller leaves out. The caller's type is
 * almost wholly optional, while the merged type promises the values that drawing relies on.
 * mergeSettings lays one over the other, then derives a height from the number of bars and, for
 * small results, an axis. toLineValues collects the values of the line and the label, so that an
 * axis can be made long enough for them.
 */
import type { ComponentProps } from 'react'
import type { TextStyle, ViewStyle } from 'react-native'

import { mergeDeep } from '@/rules'
import type { ChartLegend } from '@/ui/designSystem/ChartLegend'
import { palette } from '@/ui/palette'
import { fs } from '@/ui/responsiveSize'
import { FONT_LATO } from '@/ui/text'

/** One game: its label, its result and its colour. */
type ChartBar = { x: string; y: number | string | null; fill?: string }

/** A place in the chart: a bar's label or its number counted from 1, and a value. */
export type ChartPoint = { x: number | string; y: number }

type Insets = { top: number; bottom: number; left: number; right: number }

type FrameSettings = {
  /**
   * The whole chart, padding included.
   */
  height: number
  /** The parent's width when absent. */
  width: number
  /**
   * The left side holds the bars' labels, the bottom the ticks and their numbers.
   */
  padding: Insets
  /** The ends of the value axis. */
  domain: { y: [number, number] }
  /** Room before the first and after the last bar. */
  domainPadding: { x: number; y: number }
}

/**
 * A solid grid draws each mark through the whole plot; otherwise only its tick below the plot is
 * drawn.
 */
type AxisSettings = { tickSize: number; tickLabels: TextStyle; grid: 'none' | 'solid' }

/**
 * Both times are in milliseconds: loadDuration for a bar's first growth, duration for later
 * changes of its length.
 */
type BarSettings = { data: ChartBar[]; barWidth: number; duration: number; loadDuration: number }
type LineSettings = { data: ChartPoint[]; stroke: string; strokeDasharray: string }
/**
 * The label appears only with a datum, and its box begins lift points above that datum's place.
 */
type LabelSettings = { text: string | number; datum: ChartPoint; lift: number; box: ViewStyle; style: TextStyle }
type LegendSettings = ComponentProps<typeof ChartLegend> & { position?: string }

export type AnalysisChartSettings = {
  wrapperChartSettings?: Partial<FrameSettings>
  xAxisSettings?: Partial<AxisSettings>
  yAxisSettings?: Partial<AxisSettings>
  barChartSettings?: Partial<BarSettings>
  lineChartSettings?: Partial<LineSettings>
  labelChartSettings?: Partial<LabelSettings>
  legendSettings: LegendSettings
}

/**
 * There is no height here because it depends on the number of bars. mergeSettings casts the merged
 * result, so the compiler won't notice when a newly required setting has no default.
 */
const DEFAULTS = {
  wrapperChartSettings: {
    domainPadding: { x: 10, y: 0 },
    padding: { top: 30, bottom: 45, left: 115, right: 30 },
  },
  xAxisSettings: { grid: 'none', tickSize: 0, tickLabels: { fontSize: fs(12), fontFamily: FONT_LATO.bold } },
  yAxisSettings: { grid: 'solid', tickSize: 8, tickLabels: { fontSize: fs(12), fontFamily: FONT_LATO.regular } },
  barChartSettings: { data: [], barWidth: 8, duration: 2000, loadDuration: 1000 },
  lineChartSettings: { data: [], stroke: palette.azureRadiance, strokeDasharray: '1, 1' },
  labelChartSettings: {
    lift: 24,
    box: {
      height: 18,
      paddingVertical: 5,
      paddingHorizontal: 10,
      borderRadius: 3,
      backgroundColor: palette.azureRadiance,
    },
    style: { fontSize: fs(12), color: palette.white, fontFamily: FONT_LATO.regular },
  },
} as const

/**
 * The height is required, since mergeSettings always sets one. Width and domain may be absent: the
 * parent's width and an axis made from the values then take their place.
 */
export type ChartSettings = {
  wrapperChartSettings: Omit<FrameSettings, 'width' | 'domain'> & Partial<FrameSettings>
  xAxisSettings: AxisSettings
  yAxisSettings: AxisSettings
  barChartSettings: BarSettings
  lineChartSettings: LineSettings
  labelChartSettings: Omit<LabelSettings, 'text' | 'datum'> & Partial<LabelSettings>
  legendSettings: LegendSettings
}

const FEW_BARS = 10
const HEIGHT_OF_FEW = 335
const HEIGHT_OF_ONE = 35

/** Lays the caller's settings over the defaults. Results that are all below 1 get an axis up to 1. */
export function mergeSettings(settings: AnalysisChartSettings): ChartSettings {
  const merged = mergeDeep(DEFAULTS, settings) as unknown as ChartSettings
  const { wrapperChartSettings: frame } = merged
  const bars = merged.barChartSettings.data ?? []
  // Anything that isn't a number counts as 0 here, so a '-' doesn't keep the results from being
  // small.
  const values = bars.map(({ y }) => Number(y) || 0)
  // Also true without any bars, so an empty chart still gets an axis from 0 to at least 1.
  const isSmall = values.every((value) => value < 1)
  // A height of 0 is replaced like an absent one. Results of 0 and -3 give the axis -3 to 1, and a
  // line at 1.5 raises an upper end of 1 to 1.5. Without this, results of 0 alone would leave the
  // axis no length.
  return {
    ...merged,
    wrapperChartSettings: {
      ...frame,
      height: frame.height || (bars.length < FEW_BARS ? HEIGHT_OF_FEW : HEIGHT_OF_ONE * bars.length),
      domain:
        frame.domain ?? (isSmall ? { y: [Math.min(0, ...values), Math.max(1, ...toLineValues(settings))] } : undefined),
    },
  }
}

/** The current line must not lie outside the chart. */
export const toLineValues = ({ lineChartSettings, labelChartSettings }: Partial<AnalysisChartSettings>): number[] =>
  [...(lineChartSettings?.data ?? []), labelChartSettings?.datum]
    .map((point) => Number(point?.y))
    .filter(Number.isFinite)
