/*
 * Checks which changes to a game count as a change to its card.
 */
import type { EventRecord } from 'corvane-data-formatter/wire'
import { isSameCard } from './useCardEvent'

test('a card draws anew for what it shows, and neither for prices nor for scores', () => {
  const [away, home] = [{ partid: 1, source: { nam: 'Owls' } }, { partid: 2 }]
  const event = { eid: 1, dt: 5, participants: [away, home] } as EventRecord
  // The away side is a new object but keeps the same `source` reference. Fields are compared by
  // identity, so a rebuilt `source` would count as a change even with equal contents.
  const priced = { ...event, scores: [], participants: [{ ...away, bestLines: [] }, home] } as EventRecord
  expect(isSameCard(event, priced)).toBe(true)
  expect(isSameCard(event, { ...event, dt: 6 })).toBe(false)
  expect(isSameCard(event, { ...event, participants: [{ ...away, source: { nam: 'Hawks' } }, home] })).toBe(false)
  expect(isSameCard(event, undefined)).toBe(false)
})
