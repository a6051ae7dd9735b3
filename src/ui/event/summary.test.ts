import type { ScoreboardParticipant } from '@/rules'
import { toDecision, toPitcherInitials } from './pitcherTexts'
import { hasLongSummary, isSummaryStacked, type SummaryModel } from './summary'

const toModel = (scores: [number, number], shortName = 'NYG'): SummaryModel => ({
  participants: scores.map((score) => ({ shortName, score }) as ScoreboardParticipant),
  summaryTitle: '',
  status: 'in-progress',
  isLive: true,
  isSoccer: false,
  isTennis: false,
})

test('a score in one line takes two where it is too long for one, or where a name has no short form', () => {
  expect(isSummaryStacked(toModel([102, 99]))).toBe(false)
  expect(isSummaryStacked(toModel([102, 100]))).toBe(true)
  expect(isSummaryStacked({ ...toModel([102, 100]), isLive: false })).toBe(false)
  expect(hasLongSummary(toModel([1, 2]))).toBe(false)
  expect(hasLongSummary(toModel([1, 2], ''))).toBe(true)
})

test('pitchers stand by their initial and their decision', () => {
  expect(toPitcherInitials('Sam Carver') + toDecision('win')).toBe('S. Carver (W) ')
  expect(toPitcherInitials('Carver') + toDecision('hold')).toBe('() ')
})
