/*
 * Checks the row positions that usePath gives for the pages of a stack, with and without the
 * current tabs as first page.
 */
import { renderHook } from '@testing-library/react'

import type { MenuEntry } from './types'
import { usePath } from './usePath'

const tabs = [
  { id: 'gameOdds', label: 'ODDS' },
  { id: 'picks', label: 'PICKS' },
]
const nfl = { id: 16, label: 'NFL', options: tabs }
const atp = { id: 23, label: 'ATP', options: tabs }
const wta = { id: 24, label: 'WTA', options: tabs }
const menu: MenuEntry[] = [nfl, { id: 'tennis', label: 'Tennis', options: [atp, wta] }]

/**
 * The tab is passed as a copy, so it is found by id and label and not by identity.
 */
const pathOf = (selected: MenuEntry, skipSelected: boolean) =>
  renderHook(() => usePath({ menu, selected, subSelected: { ...tabs[1] }, skipSelected })).result.current

test('each page marks the row on the way to the current tab', () => {
  // The tabs, then the whole menu, then its group, then the league's tabs again.
  expect(pathOf({ ...wta }, false)).toEqual([1, 1, 1, 1])
  // Tab 1 on the first page, NFL at 0 in the menu, then tab 1 again on the league's page.
  expect(pathOf(nfl, false)).toEqual([1, 0, 1])
  expect(pathOf({ ...wta }, true)).toEqual([1, 1, 1])
})

// With neither id nor label the entry matches nothing, so no menu positions stand between the two
// tabs.
test('an entry that the menu lacks marks its tab alone', () => {
  expect(pathOf({ options: tabs }, false)).toEqual([1, 1])
})
