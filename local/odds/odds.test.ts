import { createServer, type Server } from 'node:http'
import type { AddressInfo } from 'node:net'
import { fillTemplate, type QueryVariables } from '@/services/fillTemplate'
import * as libraryQueries from '@/services/eventData/queries'
import * as catalogue from '@/services/queries'
import { createOddsServices } from './index'

jest.mock('@/platform/config', () => ({ appConfig: { liveLineCategoryId: 11, sitid: 1 } }))

// A Friday evening on the East coast.
const NOW = Date.UTC(2026, 10, 21, 0, 30)
const TODAY = Date.UTC(2026, 10, 20, 5)

const passwords = new Map<string, string>()
const odds = createOddsServices({
  now: NOW,
  accounts: {
    setPassword: async (email, password) => {
      const isKnown = passwords.has(email)
      passwords.set(email, password)
      return isKnown ? 'changed' : 'created'
    },
    exists: (email) => passwords.has(email),
  },
})
let server: Server
let address = ''

beforeAll(async () => {
  jest.spyOn(console, 'log').mockImplementation()
  server = createServer((request, response) => {
    void odds.handle(request, response, new URL(request.url ?? '/', 'http://local'))
  })
  odds.attachSocket(server)
  await new Promise<void>((resolve) => server.listen(0, resolve))
  address = `http://localhost:${(server.address() as AddressInfo).port}`
})

afterAll(async () => {
  odds.close()
  server.closeAllConnections()
  await new Promise((resolve) => server.close(resolve))
})

// eslint-disable-next-line @typescript-eslint/no-explicit-any
type Data = any

async function ask(template: string, variables: QueryVariables = {}, path = '/odds/odds-v2-service'): Promise<Data> {
  const query = fillTemplate(template, variables)
  const answer = await fetch(`${address}${path}?query=${encodeURIComponent(query)}`)
  const body = (await answer.json()) as { data?: Data; errors?: unknown }
  expect({ errors: body.errors, query: body.errors && query }).toEqual({})
  return body.data
}

const today = (lid: number, mtid = 401) =>
  ask(catalogue.eventsByDateNew, {
    lid,
    mtid,
    startDate: TODAY,
    hoursRange: 24,
    showEmptyEvents: true,
    identities: ['0'],
    schemaStatsGroup: ['txScoreboard'],
  }).then((data) => data.eventsByDateNew)

const NFL = 16
const NBA = 5
const MLB = 3
const NHL = 7
const NCAAB = 14

test('every query of the app is answered, with its optional variables and without', async () => {
  const { events } = await today(NFL)
  const [{ eid, seid, eventGroup, participants }] = events
  const [away, home] = participants.map(({ partid }: Data) => partid)
  const { pid } = (await ask(catalogue.depthChartsQuery, { tmid: [home], seid })).teams[0].roster[0]
  const { injuries } = await ask(catalogue.injuriesQuery, { tmid: [home, away], seid })
  const variables: Record<string, unknown> = {
    eid: [eid],
    eids: [eid],
    lid: NFL,
    spid: 4,
    seid,
    egid: eventGroup.egid,
    mtid: [401, 83],
    catid: 10,
    startDate: TODAY,
    endDate: TODAY + 864e5,
    date: TODAY,
    eventDate: TODAY,
    limitDate: TODAY,
    hoursRange: 24,
    identities: ['0', '401'],
    idty: ['401'],
    dateIdty: ['0'],
    statisticGroup: ['txTeamStatsFootball'],
    schemaStatsGroup: ['txScoreboard'],
    participantIds: [away, home],
    partids: [away, home],
    partid: [away, home],
    topPartId: away,
    bottomPartId: home,
    tmid: [away, home],
    tmids: [away, home],
    marketTypeLayout: 'PARTICIPANTS',
    limit: 5,
    pid,
    pids: [injuries[0].pid],
    seids: [seid],
    mtids: [549],
    grps: ['event-play-drive'],
    tmrids: [pid * 10_000 + seid],
    offSeason: seid,
    username: 'Plover',
    email: 'someone@mail.example',
    first: ['team'],
    second: ['other'],
    firstPartid: away,
    secondPartid: home,
    paid: [200, 201],
    sortBy: ['dt'],
    timezoneOffset: -5,
  }
  const texts: [string, string][] = [
    ...Object.entries({ ...catalogue, ...libraryQueries }).filter(
      (entry): entry is [string, string] => typeof entry[1] === 'string',
    ),
    ['getAllLinesQuery', catalogue.getAllLinesQuery(false)],
    ['getPlaysQuery', catalogue.getPlaysQuery({ eids: [eid], grps: ['event-play-drive'] })],
    ['getPlayByPlayStatistics', catalogue.getPlayByPlayStatistics(5)],
    ['getBasketballRankingsQuery', catalogue.getBasketballRankingsQuery(true)],
    ['toRecentResultsEvents', catalogue.toRecentResultsEvents(0, TODAY)],
    ['headToHeadEvents', catalogue.headToHeadEvents(true)],
    ['getEventsByDateQuery', libraryQueries.getEventsByDateQuery(true)],
    ['getEventsByEventGroupQuery', libraryQueries.getEventsByEventGroupQuery(true)],
  ]
  const product = [
    'blogLatestPosts',
    'createUsername',
    'validUsername',
    'createUserByCode',
    'refreshUserCode',
    'betReportQuery',
    'twitterQuery',
  ]
  const silent: string[] = []
  for (const [name, text] of texts) {
    const path = product.includes(name) ? '/product/tavrix-service' : undefined
    const line = (await ask(catalogue.lines, { eid: [eid], mtid: [401], catid: 10 })).bestLines[0]
    const isOne = path !== undefined || name === 'propLinesByEntryQuery'
    const own = {
      ...variables,
      lineId: line.lineid,
      lineid: line.lineid,
      ...(name === 'getBasketballRankingsQuery' && { seid: NCAAB * 100 + 26 }),
      ...(isOne && { eid, pid: undefined, tmid: undefined }),
    }
    const needsOne = /getPlayerDetails|playerMarkets|marketResults|marketDetail/.test(text)
    const data = await ask(text, (needsOne ? { ...own, mtid: 549, eid, tmid: home } : own) as QueryVariables, path)
    const missing = Object.entries(data).filter(
      ([, value]) => value === null || (Array.isArray(value) && !value.length),
    )
    // A game that isn't running has no live lines; the others must show something.
    const empty = missing.map(([root]) => root).filter((root) => root !== 'liveLines')
    if (empty.length) silent.push(`${name}: ${empty.join()}`)
    if (!needsOne) await ask(text, {}, path)
  }
  expect(silent).toEqual([])
})
