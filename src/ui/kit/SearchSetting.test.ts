/*
 * Checks the search filter on a small list that includes a nameless item and a nameless sub-item.
 */
import { filterItems } from './SearchSetting'

const items = [
  { name: 'NBA', children: [{ key: 'a', name: 'Lakers' }] },
  {
    name: 'NHL',
    children: [
      { key: 'b', name: 'Bruins' },
      { key: 'c', name: '' },
    ],
  },
  { name: '', children: [] },
]
const shown = (text: string) =>
  filterItems(items, text).map(({ name, children }) => [name, ...(children ?? []).map((child) => child.name)])

test('a choice shows when its name or a sub-choice of it holds the text', () => {
  // Nameless entries are missing even for an empty text.
  expect(shown('')).toEqual([
    ['NBA', 'Lakers'],
    ['NHL', 'Bruins'],
  ])
  // NBA matches by its own name, yet Lakers is still dropped.
  expect(shown('NB')).toEqual([['NBA']])
  expect(shown('brui')).toEqual([['NHL', 'Bruins']])
})
