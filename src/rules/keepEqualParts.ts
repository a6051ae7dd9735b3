type Rec = Record<string, unknown>

const isRecord = (value: unknown): value is Rec =>
  typeof value === 'object' && value !== null && Object.getPrototypeOf(value) === Object.prototype

function keepList(held: readonly unknown[], next: readonly unknown[]): readonly unknown[] {
  let isSame = held.length === next.length
  const kept = next.map((value, place) => {
    const part = keepEqualParts(held[place], value)
    if (!Object.is(part, held[place])) isSame = false
    return part
  })
  return isSame ? held : kept
}

function keepRecord(held: Rec, next: Rec): Rec {
  const names = Object.keys(next)
  let isSame = Object.keys(held).length === names.length
  const kept: Rec = {}
  for (const name of names) {
    kept[name] = Object.hasOwn(held, name) ? keepEqualParts(held[name], next[name]) : next[name]
    if (!Object.is(kept[name], held[name]) || !Object.hasOwn(held, name)) isSame = false
  }
  return isSame ? held : kept
}

/**
 * The next value, in which every list and record that says what it said before is still the same object. What is built
 * anew from each batch of live rows then draws only where it has changed.
 */
export function keepEqualParts<Value>(held: unknown, next: Value): Value {
  if (Object.is(held, next)) return next
  if (Array.isArray(held) && Array.isArray(next)) return keepList(held, next) as Value
  if (isRecord(held) && isRecord(next)) return keepRecord(held, next) as Value
  return next
}
