/*
 * Draws results as horizontal bars, with an optional line and one label at a value. The exported
 * component merges the settings, finds a width and sets the legend above or below. Plot then gets
 * two functions from toScales, one turning values into distances from the left, the other bar
 * places into distances from the top. Bars, marks, line and label all go through them, which keeps
 * them in step. Places count from 1 at the bottom, and nothing is plotted until a width above 0 is
 * known.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import Svg, { Line, Polyline } from 'react-native-svg'

import { SHOW_VICTORY_LINE_IN_ANALYSIS_CHART } from '@/platform/featureFlags'
import { ChartLegend } from '@/ui/designSystem/ChartLegend'
import { palette } from '@/ui/palette'
import { fs } from '@/ui/responsiveSize'
import { Text } from '@/ui/text'

import { Bar } from './Bar'
import { createScale, listMarks, widenToMarks } from './linearScale'
import { toLineValues, type AnalysisChartSettings, type ChartPoint, type ChartSettings } from './settings'
import { useProps } from './useProps'

/**
 * Serves both to widen the axis and to list its marks. With one count for both, a widened axis has
 * a mark at each end.
 */
const TICKS = 5
const GRID_COLOR = palette.mercury

/** Where values and bars lie inside the plot. The first bar is the lowest one. */
function toScales(
  { wrapperChartSettings: frame, barChartSettings }: ChartSettings,
  lineValues: number[],
  width: number,
) {
  const bars = barChartSettings.data
  // A null turns into 0. Text such as '-' turns into NaN and is dropped, as it would make the
  // minimum and maximum NaN.
  const values = bars.map(({ y }) => Number(y)).filter(Number.isFinite)
  // A width smaller than the padding gives 0, not a negative size.
  const plotWidth = Math.max(0, width - frame.padding.left - frame.padding.right)
  const plotHeight = frame.height - frame.padding.top - frame.padding.bottom
  // A domain from the settings stands as it is, without widening. Otherwise mergeSettings has
  // found a result of 1 or more, so the maximum has something to work on. Results from -3 to 118
  // give an axis from -20 to 120.
  const span = frame.domain?.y ?? widenToMarks([Math.min(0, ...values), Math.max(...values, ...lineValues)], TICKS)
  const toX = createScale(span, [0, plotWidth])

  // The bars lie flat, so the padding along x, the axis of their labels, is used vertically.
  const { x: margin } = frame.domainPadding
  // The target span is reversed, as the first bar is the lowest. With a height of 335 and the
  // default padding and bar width, the plot is 260 high and the tops run from 242 down to 10.
  // Counting at least 2 bars gives the span a length, so a single bar lies at the bottom.
  const place = createScale([1, Math.max(2, bars.length)], [plotHeight - margin - barChartSettings.barWidth, margin])
  // Gives the top edge of a bar. A number is a place counted from 1; a text is looked up among the
  // labels, where the first match counts. An unknown text gives place 0, one step below the first
  // bar.
  const toY = (x: ChartPoint['x']) => place(typeof x === 'number' ? x : bars.findIndex((bar) => bar.x === x) + 1)
  return { toX, toY, marks: listMarks(span, TICKS), plotWidth, plotHeight }
}

/**
 * An estimate for one character of a mark's number; no text is measured.
 */
const DIGIT_WIDTH = fs(7)
/**
 * The width of the box that centres the label. Plot moves the box left by half of this, so both
 * places must use the same value.
 */
const LABEL_ROOM = fs(100)

/** On small phones the numbers of a long axis would run into each other: then each second or third mark has one. */
function thinOut(marks: number[], plotWidth: number): number[] {
  const longest = Math.max(...marks.map((mark) => String(mark).length))
  // Each number gets one character more as a gap. The seven marks from 0 to 30 need 3 * 7 * 6 =
  // 126 if a digit takes 7, so a plot 100 wide gives step 2 and leaves 0, 10, 20 and 30. A single
  // mark gives 0, which becomes 1 here because index % 0 is NaN and would drop the mark.
  const step = Math.ceil(((longest + 1) * DIGIT_WIDTH * (marks.length - 1)) / plotWidth) || 1
  return marks.filter((_, index) => index % step === 0)
}

type PlotProps = { settings: ChartSettings; given: AnalysisChartSettings; width: number }

/**
 * The order of the children is the order of the layers: grid, bars, line, numbers, label. Later
 * ones lie on top.
 */
function Plot({ settings, given, width }: PlotProps) {
  const { wrapperChartSettings: frame, barChartSettings: barSettings, xAxisSettings, yAxisSettings } = settings
  const { lineChartSettings: line, labelChartSettings: label } = settings
  const { padding } = frame
  // On an axis from -20 to 120 in a plot 280 wide, 0 lies at 40 and a result of -3 at 34, so its
  // bar gets the length -6. Both ends of a bar are held at 0 or more, which keeps it from crossing
  // the plot's left edge when the axis begins above 0.
  const { toX, toY, marks, plotWidth, plotHeight } = toScales(settings, toLineValues(given), width)
  const { data: bars, barWidth, duration, loadDuration } = barSettings
  // Players lose yards, too: such a bar runs the other way.
  const origin = Math.max(0, toX(0))
  // Only the numbers are thinned out; the grid keeps a line for each mark.
  const labelledMarks = thinOut(marks, plotWidth)
  // Asks the caller's own settings, because the defaults give the merged ones a line section in
  // any case.
  const hasLine = given.lineChartSettings && SHOW_VICTORY_LINE_IN_ANALYSIS_CHART && line.data.length > 0
  // One value for the whole season: the line runs from edge to edge.
  const isLevel = line.data.every(({ y }) => y === line.data[0].y)
  // A level line takes two points, at the top and the bottom of the plot; drawn from bar to bar it
  // would stop short of both. An empty list counts as level too, hence the fallback to 0, but
  // hasLine then keeps it from being drawn.
  const linePoints = isLevel
    ? [0, plotHeight].map((y) => `${toX(line.data[0]?.y ?? 0)},${y}`)
    : line.data.map((point) => `${toX(point.y)},${toY(point.x)}`)

  return (
    <View style={{ width, height: frame.height }}>
      {bars.map((bar, index) => (
        <Text
          key={`${index} ${bar.x}`}
          numberOfLines={1}
          align="right"
          style={[
            styles.category,
            { top: padding.top + toY(index + 1) + barWidth / 2 - fs(8), width: padding.left - fs(8) },
            xAxisSettings.tickLabels,
          ]}
        >
          {bar.x}
        </Text>
      ))}
      <View style={[styles.plot, { left: padding.left, top: padding.top, width: plotWidth, height: plotHeight }]}>
        <Svg width={plotWidth} height={plotHeight + yAxisSettings.tickSize} style={styles.lines}>
          {marks.map((tick) => (
            <Line
              key={tick}
              x1={toX(tick)}
              x2={toX(tick)}
              y1={yAxisSettings.grid === 'solid' ? 0 : plotHeight}
              y2={plotHeight + yAxisSettings.tickSize}
              stroke={GRID_COLOR}
            />
          ))}
          <Line x1={0} x2={plotWidth} y1={plotHeight} y2={plotHeight} stroke={GRID_COLOR} />
        </Svg>
        {bars.map((bar, index) => (
          <Bar
            key={`${index} ${bar.x}`}
            top={toY(index + 1)}
            start={origin}
            length={Math.max(0, toX(Number(bar.y) || 0)) - origin}
            width={barWidth}
            fill={bar.fill}
            duration={duration}
            loadDuration={loadDuration}
          />
        ))}
        {hasLine && (
          <Svg width={plotWidth} height={plotHeight} style={styles.lines}>
            <Polyline
              points={linePoints.join(' ')}
              fill="none"
              stroke={line.stroke}
              strokeWidth={2}
              strokeDasharray={line.strokeDasharray}
            />
          </Svg>
        )}
        {labelledMarks.map((tick) => (
          <Text
            key={tick}
            align="center"
            style={[
              styles.value,
              { left: toX(tick) - fs(20), top: plotHeight + yAxisSettings.tickSize },
              yAxisSettings.tickLabels,
            ]}
          >
            {tick}
          </Text>
        ))}
        {label.datum && (
          <View
            style={[styles.mark, { left: toX(label.datum.y) - LABEL_ROOM / 2, top: toY(label.datum.x) - label.lift }]}
          >
            <View style={[styles.label, label.box]}>
              <Text style={label.style}>{label.text}</Text>
            </View>
          </View>
        )}
      </View>
    </View>
  )
}

/** Past results as horizontal bars against a betting line. */
export function OverUnderAnalysisChart({ settings }: { settings: AnalysisChartSettings }) {
  const merged = useProps({ settings })
  // Stays 0 until the first layout, which holds the plot back unless the settings give a width.
  const [parentWidth, setParentWidth] = useState(0)
  const width = merged.wrapperChartSettings.width ?? parentWidth
  // The position is used up here and not handed on. With a value other than top or bottom no
  // legend appears.
  const { position, ...legend } = merged.legendSettings
  return (
    <View style={styles.chart} onLayout={({ nativeEvent }) => setParentWidth(nativeEvent.layout.width)}>
      {position === 'top' && <ChartLegend {...legend} />}
      {width > 0 && <Plot settings={merged} given={settings} width={width} />}
      {position === 'bottom' && <ChartLegend {...legend} />}
    </View>
  )
}

/**
 * A value's box is fs(40) wide and Plot moves it left by fs(20), half of that, so its centred
 * number stands under its mark. Change both together.
 */
const styles = StyleSheet.create({
  chart: { width: '100%', alignItems: 'center' },
  plot: { position: 'absolute' },
  lines: { position: 'absolute', top: 0, left: 0 },
  category: { position: 'absolute', left: 0 },
  value: { position: 'absolute', width: fs(40) },
  // The label is as wide as its text, and stands in the middle.
  mark: { position: 'absolute', width: LABEL_ROOM, alignItems: 'center' },
  label: { justifyContent: 'center' },
})
