/*
 * Pins down the helpers that pick, merge, group and compare plain records. Besides the results,
 * the cases check that inputs stay unchanged and that unusual keys are treated as plain data.
 */
import {
  getComposedUniqValue,
  groupArrayOfObjectsByKey,
  insert,
  iterativeGroupBy,
  mergeDeep,
  multipleGet,
  multipleGroupBy,
  uniqByKeys,
} from './collections'

test('picked values take their default when falsy', () => {
  // Defaults go by position: the 0 at `a.b` gives way to 5, and `d` has none, so it stays
  // undefined. The result is keyed by the last part of each path.
  expect(multipleGet({ a: { b: 0, c: [1] } }, ['a.b', 'a.c', 'd'], [5, []])).toEqual({ b: 5, c: [1], d: undefined })
})

test('records merge level by level, lists replace or join', () => {
  const target = { x: [1], y: { z: 1 } }
  const source = { x: [2], y: { w: 2 } }
  expect(mergeDeep(target, source)).toEqual({ x: [2], y: { z: 1, w: 2 } })
  expect(mergeDeep(target, source, { mergeArrays: true }).x).toEqual([1, 2])
  // A list given for a record replaces it whole.
  expect(mergeDeep(target, [3])).toEqual([3])
  expect(target).toEqual({ x: [1], y: { z: 1 } })
})

// Both sides are changed after the merge, because a nested record could be shared with either one.
test('a merged record that will be changed in place shares nothing', () => {
  const defaults = { axis: { color: 'red' } }
  const given = { bars: { width: 1 } }
  const merged = mergeDeep(defaults, given, { preventModifySourceRef: true })
  merged.axis.color = 'blue'
  merged.bars.width = 2
  expect([defaults.axis.color, given.bars.width]).toEqual(['red', 1])
})

test('keys from outside never reach a prototype', () => {
  // `JSON.parse` makes "__proto__" an ordinary own key, which an object literal would not.
  const hostile = JSON.parse('{"__proto__": {"polluted": true}, "constructor": {"prototype": {"polluted": true}}}')
  mergeDeep({}, hostile)
  iterativeGroupBy([{ a: '__proto__', b: 'polluted' }], ['a', 'b'])
  expect(({} as Record<string, unknown>).polluted).toBeUndefined()
  // Every object inherits `toString`, so a group of that name must not be mistaken for one that
  // exists.
  expect(iterativeGroupBy([{ a: 'toString' }], ['a'])).toEqual({ toString: [{ a: 'toString' }] })
})

test('rows are the same only when every field is', () => {
  // Joined without a separator, the first two rows would both read "112", though their fields
  // differ.
  const rows = [
    { idty: '1', entrid: 12 },
    { idty: '11', entrid: 2 },
    { idty: '1', entrid: 12 },
  ]
  expect(uniqByKeys(rows, ['idty', 'entrid'])).toEqual(rows.slice(0, 2))
  expect(getComposedUniqValue(['grp', 'stat'])({ grp: 'a', stat: 'b' })).toBe('ab')
})

test('nested groups end in lists or in their first element', () => {
  const rows = [
    { a: 1, b: 'x', n: 1 },
    { a: 1, b: 'x', n: 2 },
  ]
  expect(multipleGroupBy(rows, ['a', 'b'])).toEqual({ 1: { x: rows } })
  expect(multipleGroupBy(rows, ['a', (row) => row.b], true)).toEqual({ 1: { x: rows[0] } })
  // A key that one row has holds the row itself; one that several share holds a list.
  expect(groupArrayOfObjectsByKey(rows, 'n')).toEqual({ 1: rows[0], 2: rows[1] })
  expect(groupArrayOfObjectsByKey(rows, 'a')).toEqual({ 1: rows })
})

test('an item past the end is appended', () => {
  expect(insert([1, 2], 5, 3)).toEqual([1, 2, 3])
})
