import { io, type Socket } from 'socket.io-client'
import * as libraryQueries from '@/services/eventData/queries'
import type { QueryVariables } from '@/services/requests/fillTemplate'
import * as catalogue from '@/services/queries'
import type { Refusals } from './graphql'
import { openOdds, type Ask, type Data } from './openOdds'

jest.mock('@/platform/config', () => ({ appConfig: { liveLineCategoryId: 11, sitid: 1 } }))

// A Friday evening on the East coast.
const NOW = Date.UTC(2026, 10, 21, 0, 30)
const TODAY = Date.UTC(2026, 10, 20, 5)

let services: Awaited<ReturnType<typeof openOdds>>
const ask: Ask = (...query) => services.ask(...query)

beforeAll(async () => {
  jest.spyOn(console, 'log').mockImplementation()
  services = await openOdds({ now: NOW })
})
afterAll(() => services.close())

const today = (lid: number, mtid = 401, startDate = TODAY) =>
  ask(catalogue.eventsByDateNew, {
    lid,
    mtid,
    startDate,
    hoursRange: 24,
    showEmptyEvents: true,
    identities: ['0'],
    schemaStatsGroup: ['txScoreboard'],
  }).then((data) => data.eventsByDateNew)

const NFL = 16
const NBA = 5
const NCAAB = 14

test('every query of the app is answered, with its optional variables and without', async () => {
  const { events } = await today(NFL)
  const [{ eid, seid, eventGroup, participants }] = events
  const [away, home] = participants.map(({ partid }: Data) => partid)
  const { pid, player } = (await ask(catalogue.depthChartsQuery, { tmid: [home], seid, offSeason: seid })).teams[0]
    .roster[0]
  const basketball = (await today(NBA)).events.find(({ es }: Data) => es === 'in-progress')
  const [college] = (await ask(catalogue.seasonsQuery, { lid: NCAAB })).seasonTeams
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
    tmrids: [player.playerTeamRosters[0].tmrid],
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
      ...(name === 'getPlayByPlayStatistics' && { eid: [basketball.eid] }),
      ...(name === 'getBasketballRankingsQuery' && { seid: college.seid }),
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
}, 30_000)

test('a query is refused with status 200: one field, all of them, or the whole answer', async () => {
  const answer = async (refusing: Refusals) => {
    services.odds.control({ refusing })
    const query = `{ played: events(lid: ${NFL}, limit: 1) { eid } maxSequences { linesMaxSequence } }`
    const response = await fetch(`${services.address}/odds/odds-v2-service?query=${encodeURIComponent(query)}`)
    const { data, errors } = (await response.json()) as Data
    const missing = data && Object.keys(data).filter((root) => data[root] === null)
    return [response.status, missing, Boolean(errors?.length)]
  }
  expect(await answer({ events: 'field' })).toEqual([200, ['played'], true])
  expect(await answer({ events: 'fields' })).toEqual([200, ['played', 'maxSequences'], true])
  expect(await answer({ events: 'data' })).toEqual([200, null, true])
  expect(await answer({ eid: 'data' })).toEqual([200, [], false])
  expect(await answer({})).toEqual([200, [], false])
})

test('a limited answer holds the newest plays alone, and not the letters of the teams', async () => {
  const query = { lid: NFL, mtid: 401, startDate: TODAY - 7 * 864e5, hoursRange: 168, es: ['complete'] }
  const [{ eid }] = (await ask(libraryQueries.getEventsByDateQuery(false), query)).eventsByDateNew.events
  const wanted = { eids: [eid], grps: ['event-play-drive-detail', 'event-participant'] }
  const read = async (variables: QueryVariables): Promise<Data[]> =>
    (await ask(catalogue.getPlaysQuery(variables), variables)).statisticsByEvent
  const all = await read(wanted)
  const limited = await read({ ...wanted, limit: 150 })
  expect(limited).toEqual(all.slice(0, 150))
  const numbers = all.filter(({ stat }) => stat === 'clock').map(({ idty }) => Number(idty))
  expect(numbers).toEqual(numbers.toSorted((a, b) => b - a))
  expect(all.filter(({ grp }) => grp === 'event-participant')).toHaveLength(2)
  expect(new Set(limited.map(({ grp }) => grp))).toEqual(new Set(['event-play-drive-detail']))
})

describe('live updates', () => {
  const rooms = [
    { keys: ['eid'], subscriptions: ['events'] },
    { keys: ['eid'], subscriptions: ['scores'] },
    { keys: ['eid', 'mtid'], subscriptions: ['consensus', 'liveLines', 'currentLines'] },
    { keys: ['cid'], subscriptions: ['bestLines'], deepSubscriptions: ['bestLines'] },
  ]
  const sockets: Socket[] = []

  const connect = async (): Promise<Socket> => {
    const socket = io(services.address, {
      forceNew: true,
      transports: ['websocket'],
      reconnectionDelay: 20,
      reconnectionDelayMax: 40,
    })
    sockets.push(socket)
    await new Promise<void>((resolve) => socket.once('connect', resolve))
    return socket
  }
  const join = (socket: Socket, eid: number, sequence: number): Promise<Data> => {
    const counts = Object.fromEntries(
      ['events', 'scores', 'currentLines'].map((name) => [name, { maxSequence: sequence }]),
    )
    const channels = { eid: [String(eid)], 'eid-mtid': [`${eid}-401`], cid: ['10'] }
    return socket.emitWithAck('join-event', channels, rooms, counts)
  }
  const next = (socket: Socket, name: string): Promise<Data> => new Promise((resolve) => socket.once(name, resolve))
  const rowsOf = (answer: Data, name: string): Data[] => answer[name].data[name]

  beforeAll(() => services.odds.control({ clock: 'stop' }))
  afterEach(() => {
    services.odds.control({ faults: {} })
    for (const socket of sockets.splice(0)) socket.close()
  })

  test('a change reaches who listens, and once who comes back later', async () => {
    const { events } = await today(NBA)
    const { eid, participants } = events.find(({ es }: Data) => es === 'in-progress')
    const { partid } = participants[0]
    const sequence = Number(services.odds.control({}).sequence)
    const socket = await connect()
    expect(rowsOf(await join(socket, eid, sequence), 'scores')).toEqual([])

    const pushed = next(socket, 'scores')
    services.odds.control({ score: { eid, partid, pn: 1, val: 99 } })
    const row = await pushed
    expect(row).toMatchObject({ eid, partid, pn: 1, val: '99' })

    const late = await connect()
    expect(rowsOf(await join(late, eid, sequence), 'scores')).toEqual([row])
    expect(rowsOf(await join(late, eid, row.sequence), 'scores')).toEqual([])
  })

  test('a price that is set stands in the lines, in the best lines and in what is pushed', async () => {
    const { events } = await today(NBA)
    const { eid, sequence, participants } = events.find(({ es }: Data) => es === 'scheduled')
    const { partid } = participants[0]
    const socket = await connect()
    await join(socket, eid, sequence)
    const messages = Promise.all([next(socket, 'currentLines'), next(socket, 'bestLines')])
    services.odds.control({ price: { eid, mtid: 401, partid, paid: 203, ap: 150, adj: 55.5 } })
    const [line, { bestLines }] = await messages
    const expected = { eid, partid, paid: 203, ap: 150, pri: 2.5, adj: 55.5 }
    expect(line).toMatchObject(expected)
    expect(bestLines).toContainEqual(expect.objectContaining(expected))
    const lines = await ask(catalogue.lines, { eid: [eid], mtid: [401], catid: 10 })
    expect(lines.bestLines).toContainEqual(expect.objectContaining(expected))
    expect(lines.currentLines).toContainEqual(expect.objectContaining(expected))
  })

  test('the best prices of a running game are pushed as a fresh load gives them', async () => {
    const { events } = await today(NBA)
    const { eid } = events.find(({ es }: Data) => es === 'in-progress')
    const load = async () => (await ask(catalogue.lines, { eid: [eid], mtid: [401], catid: 10 })).bestLines
    const before = await load()
    const socket = await connect()
    await join(socket, eid, Number(services.odds.control({}).sequence))
    const pushed = new Promise<Data[]>((resolve) => {
      socket.on('bestLines', ({ bestLines }) => bestLines[0].eid === eid && resolve(bestLines))
    })
    services.odds.control({ advance: 900_000 })
    const toPrices = (lines: Data[]) => lines.map(({ partid, paid, ap, adj }) => ({ partid, paid, ap, adj }))
    expect(toPrices(await pushed)).toEqual(toPrices(await load()))
    expect(toPrices(await load())).not.toEqual(toPrices(before))
  })

  test('a dropped phone finds back by itself; rows can come twice and without prices', async () => {
    const { events } = await today(NBA)
    const { eid, sequence, participants } = events.find(({ es }: Data) => es === 'scheduled')
    const socket = await connect()
    const lost = next(socket, 'disconnect')
    services.odds.control({ dropSocket: 60 })
    await lost
    await next(socket, 'connect')
    await join(socket, eid, sequence)

    const lines: Data[] = []
    socket.on('currentLines', (line) => lines.push(line))
    services.odds.control({ faults: { repeat: true, nullPrices: true } })
    services.odds.control({ price: { eid, mtid: 401, partid: participants[1].partid, paid: 204, ap: -120 } })
    while (lines.length < 3) await new Promise((resolve) => setTimeout(resolve, 5))
    expect(lines.map(({ ap }) => ap)).toEqual([null, -120, -120])
    expect(lines[1].sequence).toBeGreaterThan(lines[0].sequence)
  })

  test('the first live prices reach who has waited for the start', async () => {
    const { events } = await today(NBA)
    const { eid, sequence, dt } = events.find(({ es }: Data) => es === 'scheduled')
    const socket = await connect()
    expect(rowsOf(await join(socket, eid, sequence), 'liveLines')).toEqual([])
    const pushed = next(socket, 'liveLines')
    services.odds.control({ advance: dt - NOW + 60_000 })
    expect(await pushed).toMatchObject({ eid, mtid: 401, icu: true })
  })

  test('at its start a game has no figures; they come with its plays, and so do the players from the bench', async () => {
    const { now } = services.odds.control({}) as { now: number }
    const { eid, dt } = (await today(NBA, 401, now)).events.find((event: Data) => event.es === 'scheduled')
    services.odds.control({ advance: dt - now + 1_000 })
    const read = async () => {
      const { eventsV2 } = await ask(catalogue.playerStatistics, { eid, statisticGroup: ['txPlayerBasketball'] })
      const [{ statisticsByGroups, participants }] = eventsV2.events
      const erids: number[] = participants.flatMap(({ eventrosters }: Data) =>
        eventrosters.map((row: Data) => row.erid),
      )
      return { rows: statisticsByGroups, erids, highest: eventsV2.maxSequences.statisticsByGroupsMaxSequence }
    }
    const first = await read()
    expect(first).toMatchObject({ rows: [], highest: 0 })
    expect(first.erids.length).toBeGreaterThan(5)

    const socket = await connect()
    const channels = { eid: [String(eid)], 'eid-stgnam': [`${eid}-txPlayerBasketball`] }
    const figures = [
      { keys: ['eid'], subscriptions: ['eventRoster'] },
      { keys: ['eid', 'stgnam'], subscriptions: ['statisticsV2'] },
    ]
    const counts = { eventRoster: { maxSequence: 0 }, statisticsV2: { maxSequence: 0 } }
    await socket.emitWithAck('join-event', channels, figures, counts)
    const pushed = Promise.all([next(socket, 'eventRoster'), next(socket, 'statisticsV2')])
    services.odds.control({ advance: 30 * 60_000 })
    const [player, row] = await pushed
    expect(first.erids).not.toContain(player.erid)
    const later = await read()
    expect(later.erids).toContain(player.erid)
    expect(later.highest).toBeGreaterThanOrEqual(row.sequence)
  })
})
