/*
 * Pins down how sequence numbers are read from the service's answer and from held rows, and which
 * of the two wins; 0 counts as missing only in the service's answer.
 */
import { chooseMaxSequence, formatMaxSequencesQuery, getMaxSequence } from './maxSequences'

test('the service has no number where it says 0', () => {
  expect(formatMaxSequencesQuery({ eventsMaxSequence: 120, linesMaxSequence: 0 })).toEqual({
    events: { maxSequence: 120 },
  })
  expect(formatMaxSequencesQuery()).toEqual({})
})

test('the highest sequence skips rows without one', () => {
  expect(getMaxSequence([{ sequence: 7 }, {}, { sequence: null }, { sequence: 12 }])).toBe(12)
  expect(getMaxSequence([{ sequence: 0 }])).toBe(0)
  expect(getMaxSequence([{}])).toBeUndefined()
})

test('held rows count before the service, and 0 is a number of theirs', () => {
  // `scores` has no number on either side, so its name stays with null. Names of the first record
  // lead and `consensus`, known only to the second, comes last, which is why entries are compared
  // as a list.
  const chosen = chooseMaxSequence(
    { events: { maxSequence: 0 }, scores: {}, statisticsV2: {} },
    { consensus: { maxSequence: 5 }, events: { maxSequence: 99 }, statisticsV2: { maxSequence: 8 } },
  )
  expect(Object.entries(chosen)).toEqual([
    ['events', { maxSequence: 0 }],
    ['scores', { maxSequence: null }],
    ['statisticsV2', { maxSequence: 8 }],
    ['consensus', { maxSequence: 5 }],
  ])
})
