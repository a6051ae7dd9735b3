/*
 * Tests the way from raw injury rows to the two lists of one team. The helper listsOf runs
 * buildInjuryLists and getTeamInjuries one after the other and reduces the result to player ids,
 * so order and membership are what is compared.
 */
import { BASEBALL, HOCKEY, MLB, NFL, NHL } from '@/rules'
import type { InjuryRecord } from '@/services/eventData'
import { buildInjuryLists } from './loadInjuries'
import { getTeamInjuries } from './teamInjuries'

const NOW = Date.UTC(2026, 5, 1)
const DAY = 24 * 3_600_000
const TEAM = 7

const toRow = (pid: number, fields: Partial<InjuryRecord>): InjuryRecord => ({ pid, tmid: TEAM, prio: 2, ...fields })

function listsOf(lid: number, spid: number, rows: InjuryRecord[], isInChart = (_: number) => false) {
  const lists = buildInjuryLists(rows, { lid, spid, timezone: 'UTC' }, NOW)
  const { regular, inactive } = getTeamInjuries(lists, TEAM, isInChart)
  return [regular, inactive].map((reports) => reports.map(({ pid }) => pid))
}

// An absence of exactly 14 days is still regular, one of 15 is not, and a player without a return
// date stays regular in baseball whatever the status.
test('baseball tells the inactive players by their return, other sports by their status', () => {
  const rows = [
    toRow(1, { stt: 'Paternity', retdt: NOW + 14 * DAY }),
    toRow(2, { stt: 'Out', retdt: NOW + 15 * DAY }),
    toRow(3, { stt: 'IR' }),
  ]
  expect(listsOf(MLB, BASEBALL, rows)).toEqual([[1, 3], [2]])
  expect(listsOf(NHL, HOCKEY, rows)).toEqual([[2], [1, 3]])
})

test('the most urgent come first, and a player with several reports stands once', () => {
  const rows = [
    toRow(1, { stt: 'IR', prio: null }),
    toRow(2, { stt: 'Out', prio: 3 }),
    toRow(2, { stt: 'IR', prio: 1 }),
    toRow(3, { stt: 'Out', prio: 1 }),
    toRow(4, { stt: 'Out', tmid: 8 }),
  ]
  expect(listsOf(NHL, HOCKEY, rows)).toEqual([[3, 2], [1]])
})

// Player 1 has the most urgent report but a reserve status, so the entry still comes after player
// 2.
test('the NFL has one list, without those who stand in the chart', () => {
  const rows = [toRow(1, { stt: 'IR', prio: 1 }), toRow(2, { stt: 'Out' }), toRow(3, { stt: 'Out' })]
  expect(listsOf(NFL, 4, rows, (pid) => pid === 3)).toEqual([[2, 1], []])
})
