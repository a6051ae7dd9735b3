/*
 * Checks which participants of a future are listed and in what order. The first event mixes teams,
 * a player, a side priced by an unlisted book and one without any line; the second has no lines at
 * all. `getEvents` supplies full arguments that a test can override.
 */
import { getFutureEvents, type FutureEventsArguments } from './futureEvents'

const line = (partid: number, ap: number, paid = 1) => ({ eid: 5, mtid: 9, partid, paid, ap, pri: 2 })
const source = (nam: string) => ({ nam })
const events = [
  {
    eid: 5,
    des: 'Winner',
    lid: 6,
    participants: [
      { partid: 1, source: source('Owls') },
      { partid: 2, source: source('Hawks') },
      { partid: 3, source: { fn: 'Ada', lnam: 'Vale', hsurl: 'face' } },
      { partid: 4, source: source('Unlisted book') },
      { partid: 5 },
    ],
  },
  { eid: 6, des: 'Nobody priced', participants: [{ partid: 1, source: source('Owls') }] },
]
/**
 * The last line comes from account 99, which is not among the sportsbooks, so its participant
 * counts as unpriced.
 */
const bestLines = [line(1, 400), line(2, -120), line(3, 150), line(4, 100, 99)]
const getEvents = (args: Partial<FutureEventsArguments> = {}) =>
  getFutureEvents({
    lines: { bestLines, openingLines: [line(1, 500)], currentLines: [line(1, 390)] },
    events,
    sportsbooks: [{ paid: 1, nam: 'Book' }],
    marketType: { nam: 'Winner', format: 'DEFAULT', mtid: 9 },
    oddsFormatType: 'American',
    ...args,
  })

test('participants go by their best price; those that no listed book prices are left out', () => {
  const [event, ...others] = getEvents()
  expect(others).toEqual([])
  expect(event.participants.map(({ name, bestLine }) => [name, bestLine.label])).toEqual([
    ['Hawks', '-120'],
    ['A. Vale', '+150'],
    ['Owls', '+400'],
  ])
  // The player has just an `hsurl`, which is not used for this league; the last test changes `lid`
  // and gets it.
  expect(event.participants[1].imageurl).toBeUndefined()
  expect(event.participants[2]).toMatchObject({
    openerLine: { label: '+500' },
    currentLines: { 1: { label: '+390' } },
    bestLine: { sportsbookName: 'Book' },
  })
})

test('empty lines can be kept, behind the priced ones', () => {
  const rows = getEvents({ showEmptyLines: true })
  expect(rows.map(({ title }) => title)).toEqual(['Nobody priced', 'Winner'])
  // The price of the unlisted book takes its place by value, while "-" is no number and goes last.
  expect(rows[1].participants.map(({ bestLine }) => bestLine.label)).toEqual(['-120', '+100', '+150', '+400', '-'])
  expect(getEvents({ events: [{ ...events[0], lid: 16 }] })[0].participants[1].imageurl).toBe('face')
})
