/*
 * Pins down the grouping, picking and inserting helpers on small lists. The first two items agree
 * on `grp` and `stat`, which shows what becomes of a repeated key, and the value "constructor"
 * shows that inherited names don't get in the way.
 */
import { collectByKey, groupByKeys, groupByPath, indexByPath, insertAt, pickPaths, uniqueByFields } from './collections'

const first = { grp: 'a', stat: 'x', n: 1 }
const second = { grp: 'a', stat: 'x', n: 2 }
const other = { grp: 'b', stat: 'constructor', n: 3 }
const list = [first, second, other]

test('groups along a path, whatever the values are called', () => {
  expect(groupByPath(list, ['grp', 'stat'])).toEqual({ a: { x: [first, second] }, b: { constructor: [other] } })
  expect(groupByPath(list, ['grp', 'stat'], true).a.x).toBe(first)
  expect(indexByPath(list, ['grp', 'stat']).a.x).toBe(second)
  // The function key halves `n`, and its numbers 0.5, 1 and 1.5 become text keys.
  expect(groupByKeys(list, [({ n }) => n / 2, 'grp'])).toEqual({
    0.5: { a: [first] },
    1: { a: [second] },
    1.5: { b: [other] },
  })
})

test('collects a repeated key into a list and a single one as the item', () => {
  // The item without a `grp` lands under the key "null".
  expect(collectByKey([...list, { n: 4 }], 'grp')).toEqual({ a: [first, second], b: other, null: { n: 4 } })
  expect(collectByKey(null, 'grp')).toEqual({})
})

test('keeps items whose fields only look alike when joined', () => {
  const rows = [
    { idty: '1', entrid: 23 },
    { idty: '12', entrid: 3 },
    { idty: '1', entrid: 23, val: 'older' },
  ]
  // Joined bare, the first two rows would both read "123"; the third repeats the first and is
  // dropped despite its `val`.
  expect(uniqueByFields(rows, ['idty', 'entrid'])).toEqual(rows.slice(0, 2))
})

test('inserts into a copy and picks paths with defaults', () => {
  expect(insertAt([1, 2], 10, 3)).toEqual([1, 2, 3])
  expect(insertAt([1, 2], 0, 3)).toEqual([3, 1, 2])
  expect(pickPaths({ nam: 0, player: { lnam: 'Rivers' } }, ['nam', 'player.lnam'], ['-'])).toEqual({
    nam: '-',
    lnam: 'Rivers',
  })
})
