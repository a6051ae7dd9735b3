import type { LineRecord, Maybe } from '../../wire'

type LineTest = (held: LineRecord, update: LineRecord) => boolean

export const isSameBookLine: LineTest = (held, update) =>
  held.paid === update.paid && held.mtid === update.mtid && held.partid === update.partid

/** NaN, which equals and exceeds nothing, for a missing value. */
const toNumber = (value: unknown): number => (value == null || value === '' ? NaN : Number(value))

/** Clocks of the sources differ, so within one line the sequence also counts. */
export const isNewerLine = (update: LineRecord, held: Maybe<LineRecord>): boolean =>
  held != null &&
  ((update.tim as number) > (held.tim as number) ||
    (toNumber(update.lineid) === toNumber(held.lineid) && toNumber(update.sequence) > toNumber(held.sequence)))

/** The place of the line that the update replaces, -1 for a new line, undefined for an update that came too late. */
export function findReplacedLine(
  lines: readonly LineRecord[],
  update: LineRecord,
  isSameLine: LineTest,
): number | undefined {
  const place = lines.findIndex((held) => isSameLine(held, update))
  return place < 0 || isNewerLine(update, lines[place]) ? place : undefined
}

/** Folds updates into a flat list; what changes or is new goes to its end. */
export function updateLines(updates: Maybe<readonly LineRecord[]>, lines: Maybe<readonly LineRecord[]>): LineRecord[] {
  const result = [...(lines ?? [])]
  for (const update of updates ?? []) {
    const place = findReplacedLine(result, update, isSameBookLine)
    if (place === undefined) continue
    if (place >= 0) result.splice(place, 1)
    result.push(update)
  }
  return result
}
