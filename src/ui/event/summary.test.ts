import type { ScoreboardParticipant } from '@/rules'
import { toDecision, toPitcherInitials } from './pitcherTexts'
import type * as Summary from './summary'

/* eslint-disable @typescript-eslint/no-require-imports -- the window is read while the module loads */
function load(windowWidth: number) {
  let summary: typeof Summary
  jest.isolateModules(() => {
    jest.doMock('@/ui/responsiveSize', () => ({ wp: () => windowWidth }))
    summary = require('./summary')
  })
  return summary!
}

const toModel = (scores: [number, number], shortName = 'NYG'): Summary.SummaryModel => ({
  participants: scores.map((score) => ({ shortName, score }) as ScoreboardParticipant),
  summaryTitle: '',
  status: 'in-progress',
  isLive: true,
  isSoccer: false,
  isTennis: false,
})

test('a score in one line takes two where it is too long for one, or where a name has no short form', () => {
  const { isSummaryStacked, hasLongSummary } = load(360)
  expect(isSummaryStacked(toModel([102, 99]))).toBe(false)
  expect(isSummaryStacked(toModel([102, 100]))).toBe(true)
  expect(isSummaryStacked({ ...toModel([102, 100]), isLive: false })).toBe(false)
  expect(hasLongSummary(toModel([1, 2]))).toBe(false)
  expect(hasLongSummary(toModel([1, 2], ''))).toBe(true)
  // On the smallest phones the clock has no room beside two long scores.
  expect([7, 14].map((score) => load(320).isSummaryStacked(toModel([14, score])))).toEqual([false, true])
})

test('pitchers stand by their initial and their decision', () => {
  expect(toPitcherInitials('Sam Carver') + toDecision('win')).toBe('S. Carver (W) ')
  expect(toPitcherInitials('Carver') + toDecision('hold')).toBe('() ')
})
