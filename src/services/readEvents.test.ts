/*
 * Checks which participants count as the home side once readEvents has read an event.
 */
import { readEvents } from './readEvents'

/**
 * Each mark becomes a participant whose `partid` is its index, so a result of [1] means that the
 * second side is home.
 */
const findHome = (...marks: unknown[]) => {
  const participants = marks.map((ih, partid) => ({ partid, ih }))
  const [event] = readEvents([{ eid: 1, participants } as never])
  return event.participants?.flatMap(({ ih, partid }) => (ih ? partid : []))
}

test.each([
  ['at a neutral place', [false, false], [1]],
  ['at a neutral place that nobody marked', [null, null], [1]],
  ['with a home side', [true, false], [0]],
  ['of which the marks were not asked for', [undefined, undefined], []],
  ['of many players', [false, false, false], []],
])('the home side of an event %s', (_, marks, home) => {
  expect(findHome(...marks)).toEqual(home)
})
