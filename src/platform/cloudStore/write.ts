/** A write as plain data, so that it can be kept and repeated. Repeating one changes nothing more. */
export type Write =
  | { kind: 'set' | 'replaceFields' | 'update'; path: string; fields: object }
  | { kind: 'replaceEntries'; path: string; field: string; entries: object }
  | { kind: 'delete'; path: string }

const isRecord = (value: unknown): value is object => typeof value === 'object' && value !== null

/** Whether what was read back is one. */
export function isWrite(value: unknown): value is Write {
  if (!isRecord(value)) return false
  const { kind, path, fields, field, entries } = value as Record<string, unknown>
  if (typeof path !== 'string') return false
  if (kind === 'replaceEntries') return typeof field === 'string' && isRecord(entries)
  return kind === 'delete' || (['set', 'replaceFields', 'update'].includes(kind as string) && isRecord(fields))
}
