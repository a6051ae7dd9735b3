type Span = readonly [from: number, to: number]

/** The distance between about `count` marks: 1, 2 or 5 times a power of ten. */
function toStep([from, to]: Span, count: number): number {
  const distance = (to - from) / count
  const power = 10 ** Math.floor(Math.log10(distance))
  // Each limit is the geometric mean of the two factors beside it.
  const excess = distance / power
  const factor = excess >= Math.sqrt(50) ? 10 : excess >= Math.sqrt(10) ? 5 : excess >= Math.sqrt(2) ? 2 : 1
  return factor * power
}

/** Without the rest that 3 * 0.1 leaves. */
const withoutRest = (value: number) => Number(value.toPrecision(12))

/** Widens a span until it begins and ends at a mark. */
export function widenToMarks(span: Span, count: number): Span {
  let wide = span
  for (let step = 0, next = toStep(span, count); next !== step && next > 0 && Number.isFinite(next);) {
    step = next
    const [first, last] = [Math.floor(withoutRest(wide[0] / step)), Math.ceil(withoutRest(wide[1] / step))]
    wide = [withoutRest(first * step), withoutRest(last * step)]
    next = toStep(wide, count)
  }
  return wide
}

/** Round values between both ends of a span. */
export function listMarks(span: Span, count: number): number[] {
  const [from, to] = span
  if (from === to) return [from]
  const step = toStep(span, count)
  if (!(step > 0) || !Number.isFinite(step)) return []
  const marks: number[] = []
  const last = Math.floor(withoutRest(to / step))
  for (let times = Math.ceil(withoutRest(from / step)); times <= last; times++) marks.push(withoutRest(times * step))
  return marks
}

/** Where a value of one span lies in another. A span without length has its values in the middle. */
export const createScale =
  ([from, to]: Span, [start, end]: Span) =>
  (value: number): number =>
    start + (end - start) * (from === to ? 0.5 : (value - from) / (to - from))
