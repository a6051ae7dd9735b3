/** A write as plain data, so that it can be kept and repeated. Repeating one changes nothing more. */
export type Write =
  | { kind: 'set' | 'replaceFields' | 'update'; path: string; fields: object }
  | { kind: 'replaceEntries'; path: string; field: string; entries: object }
  | { kind: 'delete'; path: string }
