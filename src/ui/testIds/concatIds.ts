import camelCase from 'lodash/camelCase'

/** The identifier of one element among repeated ones: a row per event, a column per title. */
export function concatIds(base: string, label?: string | number | null) {
  return `${base}#${camelCase(label == null ? '' : String(label))}`
}
