/*
 * Checks the identifiers made by concatIds, among them the capital that camelCase puts after
 * digits and the bare # left by a missing label.
 */
import { ACCESS, ACCESS_SETTINGS_BETCARD, COLLAPSIBLE, concatIds, DEAL, EVENT_CONTAINER, TAG, TITLE } from './index'

test.each([
  [EVENT_CONTAINER, 57, 'eventContainer#57'],
  [TITLE, 'NFL', 'title#nfl'],
  [COLLAPSIBLE, '1st Half', 'collapsible#1stHalf'],
  [TAG, '49ers', 'tag#49Ers'],
  [DEAL, undefined, 'deal#'],
  [ACCESS, 'Bet Card', ACCESS_SETTINGS_BETCARD],
])('%s with %s is %s', (base, label, id) => {
  expect(concatIds(base, label)).toBe(id)
})
