/*
 * Checks that a bet book fed with changes gives the same card as grouping all legs from scratch,
 * that a damaged leg affects its own bet alone, and that amounts agree to the cent. listen() plays
 * the part of the cloud store: a test edits held, shows the changed ids to the book and compares
 * the card with groupAll, which keeps no memory of earlier changes.
 */
import { getGroupedCustomBetCardItems, type BetCardItem, type GroupedCustomBetItems } from 'corvane-data-formatter'
import groupBy from 'lodash/groupBy'
import range from 'lodash/range'
import type { QuerySnapshot } from '@/platform/cloudStore'
import { payAsGraded } from '@/rules/bets'
import { countInCents } from '@/rules/bets/countInCents'
import { joinCards } from '@/rules/bets/joinCards'
import { createBetBook } from './betBook'

type Fields = Record<string, unknown>

const GRADES = ['WIN', 'WIN', 'LOSS', 'PUSH', '']
const START = Date.UTC(2023, 11, 30)
const settings = { userId: 'jo', timezone: 'US/Pacific', sportsbooks: [] }

/** Straight bets and parlays over five months, many of them near a month's end. */
function createLegs(): Map<string, Fields> {
  const legs = range(600).map((index): [string, Fields] => {
    // Bets get two legs and one leg in turn: indexes 0 and 1 fall to bet 0, index 2 to bet 1, 3
    // and 4 to bet 2. So 600 legs make 400 bets.
    const bet = Math.floor(index / 1.5)
    // The time depends on the bet alone, so both legs of a parlay share it. The remainder spreads
    // the starts over 3600 hours, or 150 days: bet 1 starts 7919 % 3600 = 719 hours after START.
    const dt = START + ((bet * 7919) % 3600) * 3_600_000
    const fields = { id: `b${bet}`, betId: `${index}`, userId: 'jo', dt, eid: 1 + index, mtid: 1, partid: 2 }
    const ap = index % 2 ? -110 : 135
    const grade = GRADES[index % GRADES.length]
    const money = { ap, pri: 1.91, stake: index % 3 ? '12.5' : 25, toWinAmount: '11.25', lastUpdated: index % 4 }
    return [`b${bet}_${index}`, { ...fields, ...money, grade }]
  })
  return new Map(legs)
}

/** Sums of cents differ in their last bits by the order in which they were added. */
const round = (card: GroupedCustomBetItems) => ({ ...card, pendingProfit: Number(card.pendingProfit.toFixed(2)) })

function listen() {
  let own = settings
  const held = createLegs()
  const report = jest.fn()
  const book = createBetBook(report)
  const toDoc = ([id, fields]: [string, Fields]) => ({ id, data: () => ({ ...fields }) })
  const show = async (changed: Iterable<string>) => {
    // An id that is gone from held is sent as removed with no fields; one that is there, even if
    // new, comes as modified.
    const changes = [...changed].map((id) => ({
      type: held.has(id) ? 'modified' : 'removed',
      doc: toDoc([id, held.get(id) ?? {}]),
    }))
    await book.read({ size: held.size, docChanges: () => changes } as unknown as QuerySnapshot)
    return round(await book.group(own))
  }
  const change = (id: string, fields: Fields) => {
    held.set(id, { ...held.get(id), ...fields })
    return show([id])
  }
  const groupAll = () => {
    const bets = Object.values(groupBy([...held.values()], 'id'))
    const rawBetItems = bets.flatMap((legs) => payAsGraded(legs as unknown as BetCardItem[]))
    return round(joinCards([countInCents(getGroupedCustomBetCardItems({ ...own, rawBetItems }))]))
  }
  const move = async (timezone: string) => {
    // No snapshot is read here, so the book has to notice the new timezone in group.
    own = { ...own, timezone }
    return round(await book.group(own))
  }
  return { held, report, show, change, move, groupAll }
}

const listBets = ({ pending, settled }: GroupedCustomBetItems) =>
  [...Object.values(pending), ...Object.values(settled).flatMap(({ bets }) => Object.values(bets))].flat()

test('bets grouped by changes are as those grouped all at once, and unchanged ones stay the same objects', async () => {
  const { held, show, change, move, groupAll } = listen()
  const first = await show(held.keys())
  expect(first).toEqual(groupAll())
  // toEqual ignores the order of keys, so the order of the months is compared separately.
  expect(Object.keys(first.settled)).toEqual(Object.keys(groupAll().settled))

  const second = await change('b9_14', { grade: 'LOSS', lastUpdated: 99 })
  expect(second).toEqual(groupAll())
  const before = new Set(listBets(first))
  expect(listBets(second).filter((bet) => !before.has(bet))).toEqual([expect.objectContaining({ id: 'b9' })])

  // b9 moves from 27 April 2024 to START, which is still 29 December in US/Pacific, so it has to
  // leave one month and enter another.
  expect(await change('b9_14', { dt: START, lastUpdated: 100 })).toEqual(groupAll())
  held.delete('b9_14')
  expect(await show(['b9_14'])).toEqual(groupAll())

  const moved = await move('Asia/Tokyo')
  expect(moved).toEqual(groupAll())
  expect(moved).not.toEqual(first)
  held.set('new_1', { ...held.get('b8_12'), id: 'new', dt: START + 1 })
  expect(await show(['new_1'])).toEqual(groupAll())
})

test('a damaged leg hides its bet alone, and is reported once', async () => {
  const { held, report, show, change, groupAll } = listen()
  await show(held.keys())
  held.delete('b10_15')
  held.delete('b10_16')
  const others = groupAll()
  held.set('b10_15', { id: 'b10', eid: 5, userId: 'jo', dt: START, stake: { of: 5 } })
  // b10_15 comes back with an object as its stake and b10_16 is removed; the card must equal the
  // one without b10.
  expect(await show(['b10_15', 'b10_16'])).toEqual(others)
  await change('b9_14', { boid: null })
  expect(report).toHaveBeenCalledTimes(1)
})

test('rows, months and card agree to the cent', async () => {
  const { held, show } = listen()
  const leg = held.get('b0_0')!
  held.clear()
  // The bet's id is the first letter of betId, so b1 and b2 are two legs of bet b.
  const place = (betId: string, fields: Fields) =>
    held.set(betId, { ...leg, id: betId[0], betId, ap: -110, stake: '5', grade: 'WIN', lastUpdated: 1, ...fields })
  place('a1', { stake: '100', toWinAmount: '91.00' })
  // Won on one leg; the other was pushed.
  place('b1', { toWinAmount: '13.22' })
  place('b2', { toWinAmount: '13.22', grade: 'PUSH' })
  place('c1', { toWinAmount: '4.55' })
  // Its row says -$1.13.
  place('d1', { stake: '1.125', grade: 'LOSS' })
  // One phone changed the price, and another one the stake.
  place('e1', { stake: '100', ap: 300, toWinAmount: '15.00', grade: '' })
  const card = await show(held.keys())
  const [month] = Object.values(card.settled)
  // Winnings follow from price and stake, not from the stored toWinAmount: 100 at -110 gives 90.91
  // although 91.00 is stored, 5 at -110 gives 4.55, and 100 at 300 gives 300.
  expect(listBets(card as never).map(({ toWinAmount }) => toWinAmount)).toEqual([300, 90.91, 4.55, 4.55, 0])
  expect(card.pendingProfit).toBe(300)
  // The rows are rounded before they are added: 90.91 + 4.55 + 4.55 - 1.13 = 98.88. The pending
  // bet e is left out.
  expect([month.profit, card.totalProfit]).toEqual(['98.88', '98.88'])
  // 98.88 over the roughly 111.13 staked on settled bets is 88.98 percent.
  expect([month.roi, card.totalRoi]).toEqual(['88.98', '88.98'])
})
