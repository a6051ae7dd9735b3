/*
 * Checks how a completed event's status is refined and how events are ordered. Each status case is
 * spread over es 'complete', so the delayed case replaces it and proves that a shootout score
 * changes nothing there.
 */
import { getFinalStatus, orderEvents } from './eventStatus'

const period = (stat: string, val: string) => [{ stat, val }]

test.each([
  ['basketball, quarter 5', { spid: 5, statisticsByGroups: period('quarter', '5') }, 'complete-ot'],
  ['basketball, quarter 4', { spid: 5, statisticsByGroups: period('quarter', '4') }, 'complete'],
  ['college basketball, half 3', { spid: 5, lid: 14, statisticsByGroups: period('half', '3') }, 'complete-ot'],
  ['hockey, shootout', { spid: 6, scores: [{ pn: 20 }], statisticsByGroups: period('period', '4') }, 'complete-so'],
  ['hockey, period 4', { spid: 6, scores: [{ pn: 4 }], statisticsByGroups: period('period', '4') }, 'complete-ot'],
  ['tennis', { spid: 8, statisticsByGroups: period('period', '5') }, 'complete'],
  ['delayed', { spid: 6, es: 'delayed', scores: [{ pn: 20 }] }, 'delayed'],
])('%s', (_, event, status) => expect(getFinalStatus({ es: 'complete', ...event })).toBe(status))

test('events come by favourite, status, start and rotation', () => {
  const event = (eid: number, es: string, dt: number, ...rotations: number[]) => ({
    eid,
    es,
    dt,
    spid: 5,
    participants: rotations.map((rot) => ({ rot })),
  })
  const events = [
    event(1, 'complete', 5, 101, 102),
    event(2, 'in-progress', 9, 105, 106),
    event(3, 'scheduled', 9, 104, 103),
    event(4, 'scheduled', 9, 101, 102),
    event(5, 'delayed', 1, 101, 102),
    event(6, 'complete', 9, 107, 108),
  ]
  const statusOrder = ['scheduled', 'in-progress', 'complete']
  // Favourite 6 leads despite being complete. Events 4 and 3 start together, so their lowest
  // rotations, 101 and 103, decide. Event 5 comes last because 'delayed' is not in statusOrder.
  expect(orderEvents({ events, statusOrder, favoriteEids: [6] }).map(({ eid }) => eid)).toEqual([6, 4, 3, 2, 1, 5])
  // Without a status order the start decides (1, then 5), and the four events starting at 9 follow
  // by rotation.
  expect(orderEvents({ events }).map(({ eid }) => eid)).toEqual([5, 1, 4, 3, 2, 6])
})
