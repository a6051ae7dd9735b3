/*
 * Runs the schema kit through `validateArguments`, the way a validated function meets it:
 * arguments go in, and either the builder receives them or a `ValidationError` is thrown. Most
 * tests use a builder that returns its arguments, which makes defaults and conversions visible.
 */
import { flag, list, number, oneOf, record, recordArguments, text, ValidationError, type Schema } from './schema'
import { statisticsTableSchemas, validateArguments } from './validation'

/**
 * The builder returns its argument list, so an expected value is an array even for one argument.
 */
const echo = (schema: Schema) => validateArguments(schema)((...args: unknown[]) => args)

test('defaults and conversions reach the builder, the caller keeps its own records', () => {
  const call = echo(
    recordArguments({ rows: list([record({ id: number().required() })]).default([]), isOpen: flag().default(false) }),
  )
  // The id needs converting and `extra` and `other` are not in the schema, so one input shows
  // copying and passing through together.
  const given = { rows: [{ id: '7', extra: 1 }], other: {} }
  expect(call(given)).toEqual([{ rows: [{ id: 7, extra: 1 }], other: {}, isOpen: false }])
  expect(given).toEqual({ rows: [{ id: '7', extra: 1 }], other: {} })

  const complete = { rows: [{ id: 7 }], isOpen: true }
  // Identity, not equality: with nothing to fill in or convert, the very same record must arrive.
  expect(call(complete)[0]).toBe(complete)
})

test.each([
  ['no argument', [], 'lacks a required item'],
  ['an argument that is no record', [{ lid: 1 }, 4], 'argument 2: must be a record'],
  ['a missing field', [{}], 'argument 1: lid is required'],
  ['a null', [{ lid: null }], 'argument 1: lid must be a number'],
  ['text for a strict number', [{ lid: 1, degree: '5' }], 'argument 1: degree must be a number'],
  ['an empty text', [{ lid: 1, name: '' }], 'argument 1: name must be a text'],
  ['one of two fields that go together', [{ lid: 1, sortKey: 'a' }], 'must have all of sortKey, sortDesc or none'],
  ['a bad item', [{ lid: 1, lines: [{}, 3] }], 'lines must hold records'],
])('%s is refused', (_, args, message) => {
  // `lines` brings its own message, which replaces the generated text together with its "argument
  // 1" prefix.
  const fields = {
    lid: number().required(),
    degree: number({ strict: true }).allow(false),
    name: text(),
    lines: list([record().messages({ 'object.base': 'lines must hold records' })]),
  }
  const call = echo(recordArguments(fields, { together: ['sortKey', 'sortDesc'] }))
  expect(() => call(...args)).toThrow(ValidationError)
  // A text given to `toThrow` needs to be only a part of the message.
  expect(() => call(...args)).toThrow(message)
})

test('arguments of several kinds each need one of their own', () => {
  const call = echo(
    list([number().required(), text().required(), record({}, { notEmpty: true }).required()], { min: 3 }),
  )
  expect(call(16, 'US/Eastern', { pid: 1 })).toEqual([16, 'US/Eastern', { pid: 1 }])
  // The text kind takes "2024" unchanged and so goes before the number kind, which would convert
  // it. The number kind is then free for 5.
  expect(call('2024', 5, { pid: 1 })).toEqual(['2024', 5, { pid: 1 }])
  // Both 16 and 5 fit only the number kind, so the required text stays unmatched.
  expect(() => call(16, 5, { pid: 1 })).toThrow(ValidationError)
  expect(() => call(16, 'US/Eastern', {})).toThrow(ValidationError)
})

test('allowed values, empty text as absent, and alternatives', () => {
  const call = echo(
    recordArguments({
      nam: text().emptyAsAbsent(),
      adj: number().allow(null),
      stake: oneOf(number(), text().allow('')),
    }),
  )
  // The stake stays the text "5" although the number comes first, because an alternative that
  // changes nothing is preferred.
  expect(call({ nam: '', adj: null, stake: '5' })).toEqual([{ nam: undefined, adj: null, stake: '5' }])
})

test('the predictions table gets its two participants and its defaults', () => {
  // This builder returns only its first argument, the record with the defaults filled in.
  const build = statisticsTableSchemas.validatePredictionsTableArguments((args: Record<string, unknown>) => args)
  const participants = [{ partid: 1 }, { partid: 2 }]
  expect(build({ lid: 16, seasonType: 'reg', participants })).toMatchObject({
    atsStatistics: [],
    teamStatistics: [],
    hideIfEmpty: false,
  })
  expect(() => build({ lid: 16, seasonType: 'reg', participants: [...participants, { partid: 3 }] })).toThrow(
    'exactly 2',
  )
})
