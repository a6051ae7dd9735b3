/*
 * Runs getSections on one made-up slice and checks which events and participants remain, in what
 * order and with what text.
 */
import type { LineRecord } from 'corvane-data-formatter/wire'
import { getSections, type FuturesSource } from './sections'

/**
 * Derives the decimal price from the American one: 450 gives 1 + 4.5 = 5.5, and -150 gives 1 + 100
 * / 150, about 1.67.
 */
const line = (ap: number, paid = 8): LineRecord => ({ ap, paid, pri: ap > 0 ? 1 + ap / 100 : 1 - 100 / ap })

/**
 * Each entry stands for a case. Participant 13 is priced by book 99, which the user doesn't have;
 * 14 has a line without a price; event 3 has no lines at all.
 */
const source = {
  marketType: { name: 'Winner', mtid: 311, format: 'DEFAULT' },
  oddsFormat: 'American',
  sportsbooks: [{ paid: 8, nam: 'Saltbox' }],
  futureEvents: {
    1: {
      eid: 1,
      des: 'Cup',
      participants: [
        { partid: 10, source: { nam: 'Ada', imageurl: 'https://x/generic-team-logo.png' } },
        { partid: 14, source: { nam: 'Ed' } },
        { partid: 11, source: { fn: 'Bo', lnam: 'Reed' } },
        { partid: 12, source: { nam: 'Cy' } },
        { partid: 13, source: { nam: 'Di' } },
      ],
    },
    2: { eid: 2, des: 'Bowl', participants: [{ partid: 10, source: { nam: 'Ada' } }] },
    3: { eid: 3, des: 'Award', participants: [{ partid: 10, source: { nam: 'Ada' } }] },
  },
  futureLines: {
    bestLinesByEventParticipant: {
      1: { 10: line(450), 11: line(-150), 12: line(200), 13: line(100, 99), 14: { paid: 8 } },
      2: { 10: line(300) },
    },
  },
} as unknown as FuturesSource

test('everyone with a price of the user’s own books is listed, the favourite first', () => {
  // Sorted by title, so event 2 comes before event 1. Event 3 is dropped, having no rows left.
  const [bowl, cup, ...others] = getSections(source)
  expect([bowl.title, cup.title, others]).toEqual(['Bowl', 'Cup', []])
  expect(cup.data.map(({ name, line: price }) => [name, price])).toEqual([
    ['B. Reed', '-150'],
    ['Cy', '+200'],
    ['Ada', '+450'],
    ['Ed', undefined],
  ])
  // Third after -150 and +200. The placeholder logo counts as no image.
  expect(cup.data[2]).toMatchObject({
    image: undefined,
    sportsbook: 'Saltbox',
    navigationParams: { eid: 1, des: 'Cup', marketName: 'Winner', selectedPartid: 10 },
  })
})
