import type { EventRecord } from 'corvane-data-formatter/wire'
import { NBA, NCAAB } from '@/rules'
import { createOrganizer, getSections, type EventsById } from './eventSections'

const TEAM_OF_MARCH_MADNESS = 783
const SINCE = Date.UTC(2024, 2, 20)

const toEvents = (...events: Partial<EventRecord>[]): EventsById =>
  Object.fromEntries(events.map((event) => [event.eid, { dt: SINCE, participants: [], ...event } as EventRecord]))

test('running games lead, then coming and ended ones; favourites lead them all', () => {
  const events = toEvents(
    { eid: 1, es: 'complete' },
    { eid: 2, es: 'scheduled', dt: SINCE + 2 },
    { eid: 3, es: 'scheduled', dt: SINCE + 1 },
    { eid: 4, es: 'in-progress' },
  )
  const toOrder = (favorites: Record<string, boolean>) => getSections(NBA, events, favorites)[0].data
  expect(toOrder({})).toEqual([4, 3, 2, 1])
  expect(toOrder({ 1: true, 2: true, 4: false })).toEqual([2, 1, 4, 3])
})

test('tournaments of a college league have sections of their own, behind the ordinary games', () => {
  const events = toEvents(
    { eid: 1, writeingame: true },
    { eid: 2, participants: [{ partid: TEAM_OF_MARCH_MADNESS }] as EventRecord['participants'] },
    { eid: 3 },
    { eid: 4, writeingame: true, dt: Date.UTC(2023, 0, 1) },
  )
  expect(getSections(NCAAB, events, {})).toEqual([
    { title: 'default', data: [4, 3] },
    { title: 'March Madness', data: [2] },
    { title: 'Extra Games', data: [1] },
  ])
})

test('a price leaves the order as it is', () => {
  const organize = createOrganizer(getSections)
  const favorites = {}
  const events = toEvents({ eid: 1, es: 'scheduled' }, { eid: 2, es: 'scheduled' })
  const sections = organize(NBA, events, favorites)
  expect(organize(NBA, { ...events, 1: { ...events[1], lastUpdateTime: 1 } }, favorites)).toBe(sections)
  expect(organize(NBA, { ...events, 2: { ...events[2], es: 'in-progress' } }, favorites)[0].data).toEqual([2, 1])
  expect(organize(NBA, { ...events, 1: { ...events[1], dt: SINCE + 1 } }, favorites)[0].data).toEqual([2, 1])
})
