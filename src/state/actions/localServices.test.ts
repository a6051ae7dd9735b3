/** @jest-environment node */
import { startServices, type LocalServices } from '@local/startServices'
import type { EventRecord } from 'corvane-data-formatter/wire'
import { appConfig } from '@/platform/config'
import { createCancelSource } from '@/platform/http'
import { startOfDayInZone } from '@/platform/zonedDates'
import { FALLBACK_CATID, MONEY_MTID_FOR_WLP, NBA, NCAAB, NFL } from '@/rules'
import type * as Actions from './index'
import { getCurrentSeason, getUpcomingSeason } from '../standings/seasons'
import type { createAppStore } from '../store'

// The web preset takes the browser builds, with which no server runs.
jest.mock('axios', () => jest.requireActual('../../../node_modules/axios/dist/node/axios.cjs'))
jest.mock('ws', () => jest.requireActual('../../../node_modules/ws/index.js'))

/**
 * One token serves all requests of the suite; the means to cancel it is not kept.
 */
const { token } = createCancelSource()
const timezone = 'US/Eastern'
const startDate = startOfDayInZone(Date.now(), timezone)
const spread = { mtid: 401, marketName: 'Spread', marketFormat: 'HANDICAP' }
/**
 * A missing record counts as 0, so an expectation fails on a number instead of throwing.
 */
const count = (record?: object) => Object.keys(record ?? {}).length

/**
 * Filled once before the tests and shared by them, so what one test loads into the store is still
 * there for the next.
 */
let services: LocalServices
let actions: typeof Actions
let store: ReturnType<typeof createAppStore>
let seasons: Awaited<ReturnType<ReturnType<typeof Actions.getSeasons>>>

// The order matters: the service must run before its address is known, and the actions and the
// store are loaded only after the endpoints are set, so a module that reads them while loading
// finds the local ones. Seasons come last because they are fetched through that store.
beforeAll(async () => {
  // In the evening, so that games of today run and others are over.
  services = await startServices({ busySaturday: true, now: startDate + 20 * 3_600_000 })
  appConfig.endpoints = { oddsv2Service: `${services.address}/odds`, tavrixService: `${services.address}/product` }
  actions = jest.requireActual('./index')
  store = jest.requireActual('../store').createAppStore()
  seasons = await store.dispatch(actions.getSeasons({ timezone, lids: [NFL, NBA, NCAAB] }, token))
})
afterAll(() => services.close())

/**
 * This and the next helper are functions because `seasons` is still empty while the file loads;
 * they work only once the setup has finished.
 */
const seidOf = (lid: number) => getCurrentSeason(seasons[lid]).seid!
/**
 * Takes the first group that ends after the present moment, which is the running week if the
 * groups are in order of time.
 */
const findWeek = () => getCurrentSeason(seasons[NFL]).eventGroups!.find(({ endDate }) => endDate > Date.now())!

test('a busy Saturday comes whole, with a price for each side', async () => {
  const league = { lid: NCAAB, spid: 5, catid: FALLBACK_CATID, timezone, startDate, hoursRange: 24, ...spread }
  const request = actions.getEventsByDate({ ...league, fastForward: true, isSingleSport: true }, token)
  // The action resolves to a date, and it must be the one that was asked for.
  expect(await store.dispatch(request)).toBe(startDate)
  const { eventsByLeague, loadedEventsByLeague, maxSequences } = store.getState().oddsScreen
  const events = Object.values(eventsByLeague[NCAAB])
  expect(events).toHaveLength(160)
  // Comparing the sides without a price to an empty list makes a failure print the offending
  // participants. A price of 0 would count as missing too.
  expect(events.flatMap(({ participants }) => participants.filter(({ bestLine }) => !bestLine.pri))).toEqual([])
  expect(loadedEventsByLeague[NCAAB]).toBe(true)
  // A sequence of 0 fails here just as a missing one does.
  expect(Object.values(maxSequences[NCAAB]).every(({ maxSequence }) => maxSequence)).toBe(true)
})

test('the plays of a game come in order, the first ones first', async () => {
  // Reads the games that the first test left in the store, so this test cannot run alone.
  const games = Object.values(store.getState().oddsScreen.eventsByLeague[NCAAB])
  const { eid } = games.find(({ es }) => es === 'complete' || es === 'in-progress')!
  await store.dispatch(actions.getEventPlays({ eid, lid: NCAAB, spid: 5 }, token))
  const { ids, entities } = store.getState().plays.playByPlay
  expect(ids.length).toBeGreaterThan(0)
  // `ids` holds the order and `entities` the plays, so the first id must lead to a play of the
  // first period, which is a string.
  expect(entities[ids[0]].period).toBe('1')
})

test('a week of games comes by its event group', async () => {
  const week = { lid: NFL, spid: 4, catid: FALLBACK_CATID, startDate, egid: findWeek().egid, seid: seidOf(NFL) }
  await store.dispatch(actions.getEventsByEventGroup({ ...week, ...spread }, token))
  expect(count(store.getState().oddsScreen.eventsByLeague[NFL])).toBeGreaterThan(10)
})

test('a college league gets its divisions and the one to begin with', async () => {
  const league = { lid: NCAAB, season: {}, seasons: seasons[NCAAB], startDate, divisions: { 30: [205, 114] } }
  expect(await store.dispatch(actions.getConferences(league, token))).toMatchObject({ id: 30, conferences: [205, 114] })
  const { divisions, conferences } = store.getState().conferences.conferencesByLeague[NCAAB]
  // Objects list integer-like keys in ascending order, so the conferences read 114, 205 here
  // although they were given as 205, 114. Division 0 is present besides the requested 30.
  expect([Object.keys(divisions), Object.keys(conferences)]).toEqual([
    ['0', '30'],
    ['114', '205'],
  ])
})

test('picks come for the events of the day', async () => {
  const league = { lid: NBA, spid: 5, mtid: [401], identities: [MONEY_MTID_FOR_WLP] }
  const day = { startDate, timezone, fastForward: true, isSingleSport: true }
  // The picks request below needs the ids of events and participants, so the events are loaded
  // first and taken from the resolved value.
  const events: EventRecord[] = Object.values(
    (await store.dispatch(actions.getPicksEvents({ ...day, leagues: [league] }, token)))[NBA],
  )
  const picks = await store.dispatch(
    actions.getPicksByEvent(
      {
        lid: NBA,
        mtid: [401, 83, 402],
        seid: seidOf(NBA),
        rankIdty: String(startDate),
        events: events.map(({ eid, participants }) => ({ eid, partids: participants!.map(({ partid }) => partid!) })),
      },
      token,
    ),
  )
  // No sorting is needed: both sides come from objects keyed by event id, which list such keys in
  // ascending order.
  expect(Object.keys(picks[NBA])).toEqual(events.map(({ eid }) => String(eid)))
  // `toBe` checks identity: the store must hold the very object that the action resolved to, not a
  // copy.
  expect(store.getState().picksScreen.picksByLeague[NBA]).toBe(picks[NBA])
})

test('ranked teams come in order, each with its next game', async () => {
  const week = { lid: NFL, seid: seidOf(NFL), idty: [findWeek().idty] }
  const teams = await store.dispatch(actions.getFootballRankingsTeams(week, token))
  expect(teams.slice(0, 3).map(({ ranking }) => ranking)).toEqual(['1', '2', '3'])
  const next = { seid: seidOf(NFL), format: 'HANDICAP', teams, timezone, date: startDate }
  const { nextEventsByPartid, nextEvents } = await store.dispatch(actions.getNextEventByPARTID(next, token))
  // The map is looked up with the team's `tmid`, and the `eid` of the summary must in turn lead to
  // a full event. A description such as "Nov 09 vs X" fits the pattern.
  const summary = nextEventsByPartid![teams[0].tmid]
  expect(summary.description).toMatch(/^[A-Z][a-z]{2} \d\d vs ./)
  expect(nextEvents![summary.eid]).toBeDefined()
})

// Each row gives a market and the patterns its results must fit. A record may be 10-5 or 10-5-1;
// points are one number such as -1.25 for the spread and a pair such as 3.10/-2.00 for the total.
test.each([
  ['Spread', 401, /^\d+-\d+(-\d+)?$/, /^-?\d+\.\d\d$/, /^[WLP]+$/],
  ['Total', 402, /^\d+-\d+(-\d+)?$/, /^-?\d+\.\d\d\/-?\d+\.\d\d$/, /^[OUP]+$/],
])('standings of the %s come with results and next games', async (name, mtid, record, points, letters) => {
  const standings = { lid: NBA, marketType: { mtid, name }, seid: seidOf(NBA) }
  const teams = await store.dispatch(actions.getATSTeams(standings, token))
  expect(teams).toHaveLength(30)
  expect(teams[0]).toMatchObject({ ats: expect.stringMatching(record), points: expect.stringMatching(points) })

  const teamIds = teams.map(({ partid }) => partid)
  const results = await store.dispatch(actions.getATSLastEvents({ ...standings, teamIds }, token))
  // Results W, L, P join to "WLP". A team without results would join to an empty string and fail,
  // as the pattern needs at least one letter.
  expect(results[teamIds[0]!].join('')).toMatch(letters)
  // The next games are asked for with the upcoming season's id, while the standings above use the
  // current season's.
  const { seid } = getUpcomingSeason(seasons[NBA])!
  const next = { lid: NBA, seid, startDate: Date.now(), participantIds: teamIds, defaultMarket: { format: 'HANDICAP' } }
  expect(count((await store.dispatch(actions.getATSNextEvents(next, token))).nextEventsByPartid)).toBeGreaterThan(20)
})
