/*
 * Checks which day, division and range of hours loadOdds settles on, with the store's actions
 * mocked. load builds a request for the given leagues, and dispatch returns what it is handed, so
 * the promise of a mocked action is the very answer that loadOdds awaits. answerWith sets that
 * promise for the requests by date.
 */
import { createCancelSource } from '@/platform/http'
import { startOfDayInZone } from '@/platform/zonedDates'
import { BOXING, NBA, NCAAB, NHL } from '@/rules'
import { getConferences, getEventsByDate } from '@/state/actions'
import type { AppDispatch } from '@/state/store'
import { loadOdds, type OddsLoad } from './loadOdds'

jest.mock('@/state/actions', () => ({
  getConferences: jest.fn(),
  getEventsByDate: jest.fn(),
  getEventsByEventGroup: jest.fn(),
}))

const TODAY = 1000
const dispatch = (<Answer>(answer: Answer) => answer) as unknown as AppDispatch
/**
 * lid is one number where loadApart asks, but a list where loadTogether does, so the tests with
 * isSingleSport answer without looking at it.
 */
const answerWith = (answer: (lid: number) => Promise<number>) =>
  jest.mocked(getEventsByDate).mockImplementation((({ lid }: { lid: number }) => answer(lid)) as never)

/**
 * Each league gets a market of its own, since loadApart doesn't ask for a league without one. args
 * come last and replace the defaults.
 */
const load = (lids: number[], args: object = {}, resetsDivision = true) => {
  const marketTypeByLeague = Object.fromEntries(lids.map((lid) => [lid, { mtid: lid, name: 'Money' }]))
  const request = {
    args: { date: TODAY, marketTypeByLeague, season: {}, division: {}, conference: {}, ...args },
    metadata: { leagues: lids.map((lid) => ({ lid, spid: 5, divisions: {} })), predominantLID: lids[0] },
    fastForward: true,
    resetsDivision,
  }
  return loadOdds(request as unknown as OddsLoad, dispatch, createCancelSource().token)
}

beforeEach(() => jest.spyOn(console, 'log').mockImplementation(() => {}))

test.each([
  ['the first day with games of any league', [5000, 3000], 3000],
  ['today, when one league plays', [5000, TODAY], TODAY],
])('several leagues open on %s', async (_, [basketball, hockey], date) => {
  answerWith(async (lid) => (lid === NBA ? basketball : hockey))
  expect((await load([NBA, NHL])).date).toBe(date)
})

test('a league that fails leaves the others alone', async () => {
  // The rejection is dropped from the dates, so 3000 is the only one left to choose from.
  answerWith(async (lid) => (lid === NBA ? Promise.reject(new Error('down')) : 3000))
  expect((await load([NBA, NHL])).date).toBe(3000)
})

test('without an answer about its conferences a college league still loads its games', async () => {
  jest.mocked(getConferences).mockReturnValue(Promise.reject(new Error('down')) as never)
  answerWith(async () => TODAY)
  const held = { id: 30, name: 'DIV I' }
  const college = { isSingleSport: true, isCollageLeague: true, seasons: {}, season: {}, division: held }
  // resetsDivision is true here, so the conferences are asked for although a division is held;
  // when that fails, the held one goes into the events request.
  expect(await load([NCAAB], college)).toMatchObject({ date: TODAY, division: held })
  expect(getEventsByDate).toHaveBeenLastCalledWith(expect.objectContaining({ divisionId: 30 }), expect.anything())

  // With no division held the outcome stays empty, and the 30 in the request comes from
  // getDefaultDivision.
  expect((await load([NCAAB], { ...college, division: {} })).division).toEqual({})
  expect(getEventsByDate).toHaveBeenLastCalledWith(expect.objectContaining({ divisionId: 30 }), expect.anything())

  // The next load asks for them again, but leaves alone what the user chose.
  jest.mocked(getConferences).mockReturnValue(Promise.resolve(held) as never)
  // A missing division id is reason enough to ask, even with resetsDivision false. The answer has
  // no shortName, so its name is taken.
  expect((await load([NCAAB], { ...college, division: {} }, false)).division).toEqual(held)
  const chosen = { id: 10 }
  // toBe matters: useLoader compares the division by identity to tell whether another was chosen.
  expect((await load([NCAAB], { ...college, division: chosen }, false)).division).toBe(chosen)
})

// In US/Eastern the clocks go back on 2026-11-01 and forward on 2027-03-14, so those days last 25
// and 23 hours. Until a day is chosen, the range set for the league wins over the length of the
// day.
test.each([
  ['where the list opened, also in another market', '2026-10-31', false, 1800],
  ['on a day that the user chose', '2026-10-31', true, 24],
  ['on the day of 25 hours', '2026-11-01', true, 25],
  ['on the day of 23 hours', '2027-03-14', true, 23],
])('boxing, which has few evenings: %s', async (_, day, isDayChosen, hoursRange) => {
  answerWith(async () => TODAY)
  // Noon UTC is 7 or 8 in the morning in this zone, so the start of the day falls on the date that
  // was named.
  const timezone = 'US/Eastern'
  await load([BOXING], {
    isSingleSport: true,
    isDayChosen,
    timezone,
    date: startOfDayInZone(`${day}T12:00Z`, timezone),
  })
  expect(getEventsByDate).toHaveBeenLastCalledWith(expect.objectContaining({ hoursRange }), expect.anything())
})
