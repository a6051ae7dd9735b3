import { sentry } from '@/platform/crashReporter'
import { createCancelSource, get, hasFailed, type CancelToken } from '@/platform/http'
import { GAME_PROPS_TAB } from '../homeTabs'
import { createAppStore } from '../store'
import * as actions from './index'

jest.mock('@/platform/build', () => ({ ...jest.requireActual('@/platform/build'), isProduction: true }))
jest.mock('@/platform/crashReporter', () => ({
  sentry: {
    withScope: (report: (scope: object) => void) => report({ setTag() {}, setContext() {} }),
    captureException: jest.fn(),
  },
}))
jest.mock('@/platform/http', () => ({ ...jest.requireActual('@/platform/http'), get: jest.fn() }))

const request = get as jest.Mock
const reports = sentry.captureException as jest.Mock
const { token } = createCancelSource()
const timezone = 'US/Eastern'
const date = Date.UTC(2026, 0, 13, 5)
const league = { lid: 5, spid: 5, mtid: [401], identities: ['0'], startDate: date, timezone }
const standings = { lid: 5, marketType: { mtid: 401, name: 'Spread' }, seid: 1 }
const event = { eid: 7, dt: date }
const subTab = { ...league, subTab: GAME_PROPS_TAB, es: ['scheduled'], paid: [1] } as const
const feed = { first: 'a', second: 'b', firstPartid: 1, secondPartid: 2, eid: 7, eventDate: date }

type Loader = (token: CancelToken) => Parameters<ReturnType<typeof createAppStore>['dispatch']>[0] | object

/** Each loader with what it resolves to when nothing came. */
const loaders: [string, Loader, unknown][] = [
  ['line history', (token) => actions.getLineHistory({ eid: 7, mtid: 401, paid: 1, partid: 2 }, token), {}],
  ['picks events', (token) => actions.getPicksEvents({ ...league, leagues: [league] }, token), {}],
  ['picks of a league', (token) => actions.getPicksLeagueEvents(league, token), {}],
  ['picks', (token) => actions.getPicksByEvent({ lid: 5, mtid: [1], events: [{ eid: 7, partids: [] }] }, token), {}],
  ['futures', (token) => actions.getFutureEvents({ lid: 5, mtid: 1, spid: 5, date }, token), {}],
  ['weather events', (token) => actions.getWeatherEvents(league, token), {}],
  ['forecasts', (token) => actions.getWeatherByLeague({ lid: 5, events: [event], timezone }, token), {}],
  ['forecast', (token) => actions.getWeatherByEvent({ lid: 5, event, timezone }, token), {}],
  ['betting results', (token) => actions.getBettingResults({ eid: 7 }, token), undefined],
  ['rankings', (token) => actions.getRankingTeams({ seid: 1, date, timezone }, token), []],
  ['next games', (token) => actions.getNextEventByPARTID({ seid: 1, teams: [], timezone, date }, token), {}],
  ['standings', (token) => actions.getATSTeams(standings, token), []],
  ['last results', (token) => actions.getATSLastEvents({ ...standings, teamIds: [1] }, token), {}],
  ['props', (token) => actions.getGenericEventsByDate(subTab, token), { date, eids: [] }],
  ['prop lines', (token) => actions.getGenericLines([{ mtid: 1, eid: [7] }], GAME_PROPS_TAB, token), {}],
  ['social feed', (token) => actions.getTwitter(feed, token), {}],
  ['days', (token) => () => actions.getEventsDatesCount({ lid: [5], spid: 5, date }, token), []],
]

beforeEach(() => jest.clearAllMocks())

describe.each(loaders)('%s', (_, load, neutral) => {
  const run = (token: CancelToken) => createAppStore().dispatch(load(token) as never) as unknown as Promise<unknown>

  test('a failure gives the neutral value and one report', async () => {
    request.mockRejectedValue(new Error('down'))
    expect(await run(createCancelSource().token)).toEqual(neutral)
    expect(reports).toHaveBeenCalledTimes(1)
  })

  test('a cancellation gives the neutral value and no report', async () => {
    request.mockImplementation(async (_address, { cancelToken }) => cancelToken.throwIfRequested())
    const { token, cancel } = createCancelSource()
    cancel()
    expect(await run(token)).toEqual(neutral)
    expect(reports).not.toHaveBeenCalled()
  })
})

test('a league whose seasons fail no longer counts as loading, and is asked for again', async () => {
  const store = createAppStore()
  const seasonTeams = [{ seid: 1, lid: 5, senam: '2025-2026', eventGroups: [{ egid: 2, nam: 'REG', sdt: 1, edt: 2 }] }]
  request.mockImplementation(async (_address, { params }) => {
    if (params.query.includes('lid: 16')) throw new Error('down')
    return { data: { data: { seasonTeams } } }
  })
  await store.dispatch(actions.getSeasons({ timezone, lids: [5, 16] }, token))
  expect(store.getState().seasons.loading).toEqual({ 5: false, 16: false })
  await store.dispatch(actions.getSeasons({ timezone, lids: [5, 16] }, token))
  expect(request).toHaveBeenCalledTimes(3)
})

test('seasons are renewed on a new day, and stay when the service has none to give', async () => {
  const store = createAppStore()
  const renew = async (hl: boolean[]) => {
    const eventGroups = hl.map((hasLines, egid) => ({ egid, nam: `Week ${egid}`, sdt: egid, edt: egid, hl: hasLines }))
    const seasonTeams = eventGroups.length ? [{ seid: 1, lid: 5, senam: '2026', eventGroups }] : []
    request.mockResolvedValue({ data: { data: { seasonTeams } } })
    await store.dispatch(actions.getSeasons({ timezone, lids: [5], isRenewal: true }, createCancelSource().token))
    return Object.values(store.getState().seasons.seasonsByLeague[5][1].eventGroups).map(({ hasLines }) => hasLines)
  }
  expect(await renew([true, false])).toEqual([true, false])
  expect(await renew([true, true])).toEqual([true, true])
  expect(await renew([])).toEqual([true, true])
})

test('an unreadable forecast leaves the other events theirs, and an incomplete hour the other hours', async () => {
  const hour = { time: 0, cloudCover: 0, feelsLikeF: 40, windDegree: 0, temperature: 40, precipitation: 0 }
  const hourly = [{ ...hour, utcTime: 500, utcDate: '2026-01-13', windSpeedInMiles: 3, weatherDescription: 'Clear' }]
  const eventsWeather = [
    { eid: 7, hourly: [{ ...hourly[0], temperature: 'mild' }] },
    { eid: 8, hourly: [{ ...hourly[0], windDegree: null }, ...hourly] },
  ]
  request.mockResolvedValue({ data: { data: { eventsWeather } } })
  const store = createAppStore()
  await store.dispatch(actions.getWeatherByLeague({ lid: 16, events: [event, { eid: 8, dt: date }], timezone }, token))
  expect(store.getState().weatherScreen).toMatchObject({
    weatherByLeague: { 16: { 7: null, 8: { dayWeatherForecast: [{ temperature: 40 }] } } },
    loadedWeatherByLeague: { 16: true },
  })
  expect(reports).toHaveBeenCalledTimes(1)
})

test('what the service could not read leaves the other teams in their tables', async () => {
  const { dispatch } = createAppStore()
  const team = (stat: object) => ({ tmid: 1, nam: 'Owls', ...stat })
  const answer = (data: object) => request.mockResolvedValue({ data: { data } })

  answer({ teams: [null, team({ statisticsByGroups: [null, { stat: 'rank', val: '1' }] })] })
  expect(await dispatch(actions.getRankingTeams({ seid: 1, date, timezone }, token))).toMatchObject([{ ranking: '1' }])
  const rank = { grp: 'wlp-result-reg', stat: 'rank', idty: '1_i-a', val: '1' }
  answer({ teams: [null, team({ statisticsBySeason: [null, rank] })] })
  expect(await dispatch(actions.getATSTeams({ ...standings, lid: 6 }, token))).toMatchObject([{ ranking: '1' }])
  const statisticsByGroups = [{ grp: 'wlp-result', stat: 'wlp', val: '1' }]
  const participants = [null, { partid: 1, statisticsByGroups }]
  answer({ eventsInfoByParticipant: [null, { partid: 1, eventsByParticipant: [null, { participants }] }] })
  expect(await dispatch(actions.getATSLastEvents({ ...standings, teamIds: [1] }, token))).toEqual({ 1: ['W'] })
  answer({ upcomingEventsNew: [null, { partid: 1, events: [null, { eid: 7, dt: date, participants }] }] })
  const next = { lid: 5, seid: 1, startDate: date, participantIds: [1] }
  expect(await dispatch(actions.getATSNextEvents(next, token))).toMatchObject({ nextEventsByPartid: { 1: { eid: 7 } } })
})

test.each<[string, string, Loader]>([
  [
    'rankings',
    'nextEventsByParticipant',
    (token) => actions.getNextEventByPARTID({ seid: 1, teams: [], timezone, date }, token),
  ],
  [
    'standings',
    'upcomingEventsNew',
    (token) => actions.getATSNextEvents({ lid: 5, seid: 1, startDate: date, participantIds: [1] }, token),
  ],
])('an error in place of the next games of the %s is asked about again', async (_, root, load) => {
  request.mockResolvedValue({ data: { data: { [root]: null, maxSequences: {} }, errors: [{ message: 'down' }] } })
  const { token } = createCancelSource()
  await createAppStore().dispatch(load(token) as never)
  expect(hasFailed(token)).toBe(true)
})

test('a gap in what the service answers costs no calendar, no filter and no prices', async () => {
  const { dispatch } = createAppStore()
  const answer = (data: object) => request.mockResolvedValue({ data: { data } })

  answer({ seasonTeams: [null, { seid: 1, lid: 5, eventGroups: [null, { egid: 2, nam: 'REG', sdt: 1, edt: 2 }] }] })
  expect(await dispatch(actions.getSeasons({ timezone, lids: [5] }, token))).toMatchObject({ 5: { 1: { ord: 0 } } })
  answer({ leagueHierarchy: [null, { division: { id: 30, name: 'D1' } }] })
  expect(await dispatch(actions.getConferences({ lid: 14, startDate: date }, token))).toMatchObject({ id: 30 })
  answer({ eventsDatesCount: [null, { dt: date }] })
  expect(await actions.getEventsDatesCount({ lid: [5], spid: 5, date }, token)).toEqual([date])
  answer({ linesByEvent: [null, { eid: 7, bestLines: [] }] })
  expect(await dispatch(actions.getGenericLines([{ mtid: 1, eid: [7] }], GAME_PROPS_TAB, token))).toHaveProperty('7')
  answer({ sportsbooksByCategory: [null, { sbid: 3 }] })
  expect(await dispatch(actions.getSportsbooksSettings({ catid: 10 }))).toMatchObject({ defaultOrder: [3] })
})
