/*
 * Checks when a list counts as having the same rows, and that the store finds a row's newest
 * record by its old one.
 */
import { createRowStore, hasSameRows } from './rowStore'

const toKey = ({ id }: { id: number }) => id
const rows = [{ id: 1 }, { id: 2 }]

test.each([
  ['a changed row', [rows[0], { id: 2, price: 5 }], true],
  ['rows that change places', [rows[1], rows[0]], false],
  ['a row more', [...rows, { id: 3 }], false],
  ['a row less', [rows[0]], false],
])('%s', (_, items, isSame) => {
  expect(hasSameRows(rows, items, toKey)).toBe(isSame)
})

test('a row reads its newest record by the one that it was drawn with', () => {
  const store = createRowStore<{ id: number; price?: number }>()
  const tell = jest.fn()
  store.watch(tell)
  const fresh = { id: 2, price: 5 }
  store.write(
    new Map([
      [rows[0], 0],
      [rows[1], 1],
    ]),
    [rows[0], fresh],
  )
  expect(tell).toHaveBeenCalledTimes(1)
  // The old records are the keys here. read is passed on without its store, which works because it
  // doesn't use this.
  expect(rows.map(store.read)).toEqual([rows[0], fresh])
  // A row that is drawn before the store hears of it.
  const early = { id: 3 }
  // A record without a place comes back as it is.
  expect(store.read(early)).toBe(early)
})
