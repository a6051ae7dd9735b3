import camelCase from 'lodash/camelCase'

/** The identifier of one element among repeated ones: a row per event, a column per title. */
export function concatIds(base: string, label?: string | number | null) {
  // Rows carry their record's number, and lists name one for each row that scrolls into sight.
  if (Number.isInteger(label) && Number(label) >= 0) return `${base}#${label}`
  return `${base}#${camelCase(label == null ? '' : String(label))}`
}
