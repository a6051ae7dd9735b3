/*
 * Checks that keepEqualParts hands back the held object when nothing has changed, and a new one as
 * soon as a length, a field or a kind differs.
 */
import { keepEqualParts } from './keepEqualParts'

/**
 * Shared by all tables, since functions are compared by identity: one made inside toTable would
 * make every table differ.
 */
const format = () => ''
const toTable = (points: number) => ({
  title: 'Scoring',
  // Equals not even itself, and still says the same: in a record, and in a list.
  average: NaN,
  sides: [NaN],
  rows: [
    { erid: '1', points: 12, format },
    { erid: '2', points },
  ],
})

test('what is built anew and says the same stays the same object', () => {
  const held = toTable(7)
  expect(keepEqualParts(held, toTable(7))).toBe(held)
  const next = keepEqualParts(held, toTable(8))
  expect(next).toEqual(toTable(8))
  expect(next.rows[0]).toBe(held.rows[0])
})

test.each([
  ['a longer list', [1], [1, 2]],
  ['a shorter list', [1, 2], [1]],
  ['a record without a field', { a: 1, b: undefined }, { a: 1 }],
  ['a record with a field that says nothing', { a: 1 }, { a: 1, b: undefined }],
  ['a list in place of a record', { 0: 1 }, [1]],
  ['nothing', { a: 1 }, null],
])('%s is another one', (_, held, next) => {
  // The strict comparison tells a missing field from an undefined one, which toEqual would let
  // pass.
  const kept = keepEqualParts(held, next)
  expect(kept).toStrictEqual(next)
  expect(kept).not.toBe(held)
})
