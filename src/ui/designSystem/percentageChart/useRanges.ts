export type Range = {
  value?: number
  size?: number
  minValue?: number
  maxValue?: number
  easeDuration?: number
  allowedDecimals?: number
  /** Colours from the lowest values to the highest. */
  scales?: readonly string[]
}

export type Segment = { name: string; index: number; activeBarColor: string; start: number }

const SCALES = ['#4BED5B', '#FFD031']

/** Where a value lies in its range, from 0 to 1. */
const toShare = (value: number, minValue: number, maxValue: number) =>
  maxValue > minValue ? Math.min(1, Math.max(0, (value - minValue) / (maxValue - minValue))) : 0

/** The colours share the arc evenly. One more segment begins at the value, so that the arc fills right up to it. */
function toSegments(scales: readonly string[], share: number): Segment[] {
  const colors = scales.map((activeBarColor, index) => ({ activeBarColor, start: index / scales.length }))
  const held = colors.findLast(({ start }) => start <= share) ?? { activeBarColor: SCALES[0], start: 0 }
  return [
    ...colors.filter(({ start }) => start < share),
    { ...held, start: share },
    ...colors.filter(({ start }) => start > share),
  ].map((segment, index) => ({ ...segment, index, name: `Segment #${index}` }))
}

export function useRanges({
  value = 0,
  size = 200,
  minValue = 0,
  maxValue = 100,
  allowedDecimals = 0,
  scales = SCALES,
}: Range) {
  const share = toShare(value, minValue, maxValue)
  const labels = toSegments(scales, share)
  return {
    labels,
    currentSize: size,
    currentValue: Number(value.toFixed(allowedDecimals)),
    currentLabel: labels.find(({ start }) => start === share) ?? labels[0],
    // A half disc turned by 90 degrees covers the whole arc.
    getDegree: (index: number) => 90 + 180 * labels[index].start,
  }
}
