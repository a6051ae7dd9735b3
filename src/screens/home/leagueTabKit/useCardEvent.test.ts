import type { EventRecord } from 'corvane-data-formatter/wire'
import { createEventKeeper } from './useCardEvent'

test('a card draws anew for what it shows, and neither for prices nor for scores', () => {
  const keep = createEventKeeper()
  const [away, home] = [{ partid: 1, source: { nam: 'Owls' } }, { partid: 2 }]
  const event = { eid: 1, dt: 5, participants: [away, home] } as EventRecord
  expect(keep(event)).toBe(event)
  const priced = { ...event, scores: [], participants: [{ ...away, bestLines: [] }, home] } as EventRecord
  expect(keep(priced)).toBe(event)

  const postponed = { ...priced, dt: 6 }
  expect(keep(postponed)).toBe(postponed)
  const renamed = { ...postponed, participants: [{ ...away, source: { nam: 'Hawks' } }, home] }
  expect(keep(renamed)).toBe(renamed)
  expect(keep(undefined)).toBeUndefined()
})
