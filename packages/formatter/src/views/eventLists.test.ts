/*
 * Checks the grouping by status, the event list and the matchup options. The `event` helper makes
 * events that differ in id, rotation number and a few fields, so that the expected order follows
 * from those alone.
 */
import { getEventBasicFormat, getMatchupsInfoDropdown, groupEventsByStatus } from './eventLists'

test('rows are filed by their status', () => {
  const statuses = ['in-progress', 'delayed', 'postponed', 'suspended', 'retired', 'disabled', 'interrupted', undefined]
  // Eight statuses and a null row make nine, and the counts below add up to nine: no row is lost
  // or filed twice.
  const groups = groupEventsByStatus([...statuses.map((status) => ({ status })), null])
  expect(Object.entries(groups).map(([key, rows]) => [key, rows.length])).toEqual([
    ['live', 2],
    ['postponed', 1],
    ['suspended', 1],
    ['cancelled', 1],
    ['final', 1],
    ['schedule', 3],
  ])
  expect(Object.values(groupEventsByStatus()).flat()).toEqual([])
})

const START = Date.UTC(2021, 8, 12, 17)
/**
 * The away side has the lower rotation number, though it stands second in the list.
 */
const event = (eid: number, rot: number, fields: object = {}) => ({
  eid,
  dt: START,
  spid: 4,
  marketCounter: 1,
  participants: [
    { partid: 1, ih: true, rot: rot + 1, source: { abbr: 'HOM' } },
    { partid: 2, ih: false, rot, source: { abbr: 'AWY' } },
  ],
  ...fields,
})
const market = { mtid: 83 }

test('events with markets are listed, favourites first, then by rotation', () => {
  // Event 3 has no markets and drops out. Event 4 starts later and has the highest rotation, so
  // just its place among the favourites can bring it to the front.
  const events = [event(1, 300), event(2, 100), event(3, 100, { marketCounter: 0 }), event(4, 900, { dt: START + 1 })]
  const rows = getEventBasicFormat({ market, events, favoriteEids: [4] })
  expect(rows.map(({ eid, isFavorite }) => [eid, isFavorite])).toEqual([
    [4, true],
    [2, false],
    [1, false],
  ])
  expect(rows[0]).toMatchObject({ day: 'SUN 09/12', time: '1:00 PM' })
  expect(() => getEventBasicFormat({ market, events: [{ ...event(1, 1), dt: undefined }] })).toThrow('events.0.dt')
})

test('a matchup option names both sides in the order of the sport', () => {
  // Event 1 has no markets and is still an option here, unlike in the list. An event without
  // participants keeps the bare separator.
  const events = [event(1, 100, { marketCounter: 0 }), event(2, 200, { spid: 2 }), event(3, 300, { participants: [] })]
  expect(getMatchupsInfoDropdown({ market, events }).sort((a, b) => a.key - b.key)).toEqual([
    { key: 1, value: 'AWY @ HOM' },
    { key: 2, value: 'HOM @ AWY' },
    { key: 3, value: ' @ ' },
  ])
})
