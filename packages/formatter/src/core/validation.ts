import { checkArguments, flag, list, number, record, recordArguments, text, type Schema } from './schema'

/**
 * Binds the schema of a whole argument list to builders: a call that breaks it throws a `ValidationError`, any other
 * reaches the builder with the schema's defaults filled in.
 *
 * A builder whose arguments are all there thanks to those defaults may give callers a looser type:
 * `export const getTable: (args: TableArguments) => Table = validateArguments(schema)(buildTable)`.
 */
export function validateArguments(schema: Schema) {
  return <Filled extends unknown[], Result, Given extends unknown[] = Filled>(
      builder: (...args: Filled) => Result,
    ): ((...args: Given) => Result) =>
    (...args) =>
      builder(...(checkArguments(schema, args) as Filled))
}

/** Validators that the statistics builders share. */
export const statisticsTableSchemas = {
  validateStatisticsHeaderArguments: validateArguments(
    recordArguments({
      mode: text(),
      marketType: record({}, { notEmpty: true }).required(),
      teamStatistics: list().default([]),
      event: record({ participants: list([], { exactly: 2 }).required() }).required(),
    }),
  ),
  validatePredictionsTableArguments: validateArguments(
    recordArguments({
      lid: number().required(),
      seasonType: text().required(),
      atsStatistics: list().default([]),
      teamStatistics: list().default([]),
      hideIfEmpty: flag().default(false),
      participants: list([record({ partid: number().required() })], { exactly: 2 }).required(),
    }),
  ),
}
