import { buildSchema, GraphQLScalarType, Kind, valueFromASTUntyped, type GraphQLSchema } from 'graphql'

// The roots and fields that the app's queries name; "[...]: JSON" stands where the service answers whole records.
const ODDS = /* GraphQL */ `
  """
  A whole number, also beyond 32 bits, or its text.
  """
  scalar Id
  """
  Milliseconds since the epoch.
  """
  scalar Time
  scalar JSON

  enum Order {
    ASC
    DESC
  }
  enum Entity {
    EVENT
    EVENTPARTICIPANT
    TEAMBYLEAGUE
    TEAMROSTER
  }
  enum SeasonGroup {
    PRE
    REG
    PST
  }

  input Sort {
    by: [String!]
    order: Order
  }
  input TimeRange {
    gt: Time
    lt: Time
    between: [Time!]
  }

  type MaxSequences {
    linesMaxSequence: Time
    eventsMaxSequence: Time
    scoresMaxSequence: Time
    consensusMaxSequence: Time
    statisticsByGroupsMaxSequence: Time
  }

  type Statistic {
    ent: String
    grp: String
    stat: String
    tim: Time
    val: String
    sequence: Time
    valid: Boolean
    entid: Id
    gid: Id
    statid: Id
    entgid: Id
    idty: String
    entrid: Id
    sctim: Time
    eid: Id
    partbeid: Id
    partid: Id
    pid: Id
    seid: Id
    lid: Id
    tmid: Id
    tmblid: Id
    partname: String
    partabbreviation: String
    partshortname: String
    pfn: String
    pln: String
    stgnam: String
    paid: Id
    act: Boolean
  }

  type SocialNetwork {
    account: String
    network: String
  }

  type Injury {
    pid: Id
    tmid: Id
    seid: Id
    typ: String
    stt: String
    loc: String
    not: String
    newsdate: Time
    hl: String
    det: String
    side: String
    retdt: Time
    disch: Time
    prio: Int
    teamRosterPlayer: TeamRosterPlayer
  }
  type TeamRosterPlayer {
    teamRoster: RosterPlayer
    player: Player
  }
  type Position {
    nam: String
    sn: String
  }
  type DepthChart {
    val: String
    pposid: Id
    position: Position
  }
  type PlayerTeamRoster {
    tmrid: Id
    pid: Id
  }
  type RosterPlayer {
    pid: Id
    tmid: Id
    seid: Id
    act: Boolean
    pnum: String
    ppid: Id
    ppnam: String
    ppsn: String
    marketCounter: Int
    injuries: Injury
    depthChart: [DepthChart]
    player: Player
  }

  type Player {
    pid: Id
    fn: String
    lnam: String
    hsurl: String
    cit: String
    sta: String
    cou: String
    act: Boolean
    stt: String
    hei: Int
    wei: Int
    bd: Time
    sch: String
    dy: Int
    playerTeamRosters(seids: [Id]): [PlayerTeamRoster]
  }
  type Team {
    iv: Boolean
    tmid: Id
    partid: Id
    lid: Id
    seid: Id
    tmblid: Id
    imageurl: String
    nam: String
    nn: String
    sn: String
    abbr: String
    cit: String
    senam: String
    slg: String
    act: Boolean
    rank: Int
    divid: Id
    divname: String
    conid: Id
    conname: String
    statisticsByGroups(statisticGroup: [String], identities: [Identity], ent: [Entity]): [Statistic]
    statisticsBySeason(statisticGroup: [String], idty: [Identity]): [Statistic]
    socialNetworks: [SocialNetwork]
    roster(seid: Id, all: Boolean): [RosterPlayer]
  }
  """
  Identities are texts; callers also write the numbers that they stand for.
  """
  scalar Identity
  type ParticipantGroup {
    partgid: Id
    nam: String
    lid: Id
    participants: [Participant]
  }
  type Division {
    id: Id
    name: String
    shortname: String
    favoriteshortname: String
    imageurl: String
  }
  type Conference {
    id: Id
    name: String
    shortname: String
    favoriteshortname: String
    favoritename: String
    imageurl: String
  }
  union Source = Team | Player | ParticipantGroup | Division | Conference

  type Person {
    fn: String
    lnam: String
  }
  type EventRoster {
    erid: Id
    pid: Id
    sequence: Time
    roster: Player
  }
  type Participant {
    eid: Id
    partid: Id
    partbeid: Id
    tr: Int
    rot: Int
    ih: Boolean
    psid: Id
    sppil: String
    startingPitcher: Person
    source: Source
    statisticsByGroups(statisticGroup: [String], identities: [Identity]): [Statistic]
    eventrosters: [EventRoster]
  }
  type Score {
    eid: Id
    partid: Id
    pn: Int
    val: String
    sequence: Time
  }
  type MarketSettings {
    layout: String
    format: String
  }
  type MarketType {
    mtid: Id
    spid: Id
    nam: String
    des: String
    settings: MarketSettings
  }
  type EventGroup {
    egid: Id
    nam: String
    parentid: Id
    parentname: String
  }
  type Event {
    eid: Id
    es: String
    dt: Time
    lid: Id
    spid: Id
    seid: Id
    des: String
    tvs: String
    ic: Boolean
    hl: Boolean
    sta: String
    cit: String
    cou: String
    zcode: String
    ven: String
    att: Int
    st: String
    rft: String
    fo: String
    lat: Float
    lon: Float
    cov: String
    sequence: Time
    writeingame: Boolean
    tl: String
    slg: String
    eventMarketsCount: Int
    marketCounter: Int
    eventGroup: EventGroup
    marketTypes: [MarketType]
    participants: [Participant]
    scores: [Score]
    statisticsByGroups(statisticGroup: [String], identities: [Identity], ent: [Entity]): [Statistic]
    eventStatisticsByGroup(statisticGroup: [String], identities: [Identity]): [Statistic]
    marketResults: JSON
  }
  type EventList {
    events: [Event]
    maxSequences: MaxSequences
  }
  type ParticipantEvents {
    partid: Id
    events: [Event]
    eventsByParticipant(es: [String], sort: Sort, limit: Int, limitDate: Time): [Event]
  }

  type Consensus {
    eid: Id
    mtid: Id
    boid: Id
    partid: Id
    sbid: Id
    paid: Id
    lineid: Id
    wag: Int
    perc: Float
    vol: Float
    tvol: Float
    sequence: Time
    tim: Time
  }
  type Line {
    lineid: Id
    mtid: Id
    eid: Id
    boid: Id
    paid: Id
    sbid: Id
    tim: Time
    partid: Id
    sequence: Time
    adj: Float
    pri: Float
    dp: Float
    bs: String
    team: JSON
    iof: Boolean
    ap: Int
    fpd: Int
    fpn: Int
    entrid: Id
    mtgrp: String
    tmid: Id
    isbestline: Boolean
    player: JSON
    event: Event
    entityReference: JSON
  }
  type LineHistory {
    lines: JSON
  }

  type SeasonWeek {
    egid: Id
    seid: Id
    nam: String
    sdt: Time
    edt: Time
    hl: Boolean
    isCurrent: Boolean
  }
  type Season {
    seid: Id
    senam: String
    lid: Id
    isCurrent: Boolean
    eventGroups(timezoneOffset: Float): [SeasonWeek]
  }
  type HierarchyRow {
    leagueId: Id
    seasonId: Id
    teamId: Id
    conference: Conference
    division: Division
  }

  type Category {
    catid: Id
    nam: String
    alias: String
    ord: Int
  }
  type ImageSizes {
    original: String
  }
  type Image {
    sizes: ImageSizes
  }
  type Sportsbook {
    sbid: Id
    catid: Id
    affiliate: String
    prefix: String
    suffix: String
    enabled: Boolean
    ord: Int
    paid: Id
    nam: String
    image: Image
  }
  type BonusSportsbook {
    ID: Id
    name: String
    providerId: Id
    affiliateLink: String
    image: String
  }
  type Bonus {
    ID: Id
    title: String
    subtitle: String
    tag: String
    sportsbook: BonusSportsbook
  }
  type BonusList {
    ID: Id
    name: String
    sportsbookBonuses: [Bonus]
  }

  type Picks {
    eid: Id
    stats: [Statistic]
    consensus: [Consensus]
  }
  type HourlyWeather {
    time: Int
    utcTime: Int
    utcDate: String
    cloudCover: Float
    feelsLikeF: Float
    windDegree: Float
    temperature: Float
    precipitation: Float
    windSpeedInMiles: Float
    weatherDescription: String
    weatherCode: Int
  }
  type EventWeather {
    eid: Id
    hourly: [HourlyWeather]
  }
  type LinesByEvent {
    eid: Id
    bestLines: JSON
    openingLines: JSON
    currentLines: JSON
  }
  type PlayerDetails {
    nextEvent: Event
    teamRoster: RosterPlayer
  }
  type PlayerAnswer {
    playerDetails: PlayerDetails
    team: Team
  }
  type PlayerMarkets {
    seid: Id
    mtids: [Id]
  }
  type MarketDetail {
    event: Event
    marketData: JSON
    maxSequences: MaxSequences
  }
  type InjuryNews {
    pid: Id
    not: String
    date: Time
    anly: String
    hl: String
  }
  type SeasonInjuries {
    teams: [Team]
    injuries: [Injury]
  }

  type Query {
    eventsByDateNew(
      startDate: Time
      hoursRange: Float
      writeingame: Boolean
      fastForwardOffset: Float
      lid: [Id]
      mtid: [Id]
      paid: [Id]
      showEmptyEvents: Boolean
      fastForward: Boolean
      sort: Sort
      onlyRanked: Boolean
      divisionIds: [Id]
      conferenceIds: [Id]
      es: [String]
    ): EventList
    eventsByEventGroupV2(
      egid: [Id]
      lid: [Id]
      seid: Id
      mtid: [Id]
      paid: [Id]
      es: [String]
      onlyRanked: Boolean
      conferenceIds: [Id]
      divisionIds: [Id]
      sort: Sort
    ): EventList
    events(lid: [Id], sort: Sort, limit: Int, ic: Boolean, hl: Boolean, dt: TimeRange): [Event]
    eventsV2(
      eid: [Id]
      hl: Boolean
      mtid: [Id]
      lid: [Id]
      spid: Id
      providerAcountOpener: Id
      showEmptyEvents: Boolean
      marketTypeLayout: String
      dt: TimeRange
      ic: Boolean
      ipc: Boolean
      sort: Sort
      paid: [Id]
    ): EventList
    upcomingEventsNew(
      lids: [Id]
      participantIds: [Id]
      limitByParticipant: Int
      seid: Id
      hoursRange: Float
      sort: Sort
      startDate: Time
      showEmptyEvents: Boolean
    ): [ParticipantEvents]
    upcomingEvents(
      lids: [Id]
      participantId: Id
      seid: Id
      limit: Int
      hoursRange: Float
      sort: Sort
      startDate: Time
      showEmptyEvents: Boolean
    ): [Event]
    nextEventsByParticipant(
      partid: [Id]
      seid: Id
      startDate: Time
      hl: Boolean
      noTimeLimit: Boolean
      es: [String]
    ): [Event]
    eventsDatesCount(spid: Id, lid: [Id], ic: Boolean, dt: TimeRange): [Event]
    eventsInfoByParticipant(partid: [Id], seid: [Id]): [ParticipantEvents]
    headToHeadEvents(
      participantId1: Id
      participantId2: Id
      es: [String]
      sort: Sort
      limit: Int
      limitDate: Time
      seasonGroup: [SeasonGroup]
    ): [Event]
    maxSequences: MaxSequences

    currentLines(eid: [Id], mtid: [Id], marketTypeLayout: String, catid: Id): JSON
    bestLines(eid: [Id], mtid: [Id], marketTypeLayout: String, catid: Id): JSON
    liveLines(eid: [Id], mtid: [Id], marketTypeLayout: String, catid: Id): JSON
    openingLines(eid: [Id], mtid: [Id], marketTypeLayout: String, paid: [Id]): JSON
    lineHistory(eid: [Id], mtid: [Id], paid: [Id], partid: [Id], entrids: [Id]): [LineHistory]
    consensus(eid: [Id], mtid: [Id], marketTypeLayout: String): [Consensus]
    getLineByLineId(lineid: Id, catid: Id): Line
    linesByEvent(
      lid: [Id]
      eid: [Id]
      mtid: [Id]
      paid: [Id]
      groupByEntity: Boolean
      marketTypeLayout: String
      isMobile: Boolean
    ): [LinesByEvent]
    propLinesByEntry(eid: Id, catid: Id, pid: Id, tmid: Id, mtid: [Id], sbid: [Id]): JSON
    marketDetailByLineid(catid: Id, lineid: Id, sbid: [Id]): MarketDetail
    marketResultsByEvent(pid: Id, mtid: [Id], catid: Id, paid: [Id], seid: Id, tmid: Id, eid: Id, limit: Int): [Event]

    statisticsByEvent(
      eids: [Id]
      eid: [Id]
      grps: [String]
      stats: [String]
      entrids: [Id]
      limit: Int
      orderBy: Sort
    ): [Statistic]
    statisticsByGroups(statisticGroup: [String], ent: [Entity], seids: [Id], teamRosterIds: [Id]): [Statistic]
    teamStatistics(seasonIds: [Id], statisticGroup: [String], teamIds: [Id]): [Statistic]
    teamMatchupStatistics(lid: Id, spid: Id, tmids: [Id], seid: Id, shouldUseNewStats: Boolean): [Statistic]
    teams(seid: Id, tmid: [Id], istmlhrchy: Boolean, divids: [Id], isSpecial: Boolean): [Team]
    injuries(tmid: [Id], seid: Id, eventdate: Time): [Injury]
    injuriesDetail(pids: [Id], seid: Id): [InjuryNews]
    seasonInjuries(seid: Id, useTeams: Boolean, virtual: Boolean, topLimit: Int, istmlhrchy: Boolean): SeasonInjuries
    getPlayerDetails(pid: Id, seid: Id): PlayerAnswer
    playerMarkets(pid: Id, lid: Id, paid: [Id], mtids: [Id], seids: [Id]): [PlayerMarkets]
    picksPage(mtid: [Id], seid: Id, rankIdty: [Identity], eid: [Id], partid: [Id]): [Picks]
    eventsWeather(eid: [Id]): [EventWeather]

    seasonTeams(lid: [Id]): [Season]
    leagueHierarchy(leagueIds: [Id], eventDate: Time, conferenceIds: [Id], divisionIds: [Id]): [HierarchyRow]
    categories(sitid: Id, enabled: Boolean): [Category]
    sportsbooksByCategory(catid: Id): [Sportsbook]
    getSportsbookBonusLists(catid: Id): [BonusList]
  }
`

const PRODUCT = /* GraphQL */ `
  scalar Id
  scalar Time

  type BlogPost {
    ID: Id
    description: String
    image: String
    link: String
  }
  type Username {
    username: String
  }
  type Validity {
    valid: Boolean
    message: String
  }
  type Outcome {
    success: Boolean
    message: String
  }
  type Post {
    id: Id
    text: String
    image: String
    date: String
    twitter: String
  }
  type Feed {
    first: [Post]
    second: [Post]
    firstCacheStatus: String
    secondCacheStatus: String
  }
  type PageConfig {
    title: String
    lids: [Id]
    showCalendar: Boolean
    marketGroupLeague: Id
  }
  type Tag {
    tag: String
    color: String
    background: String
  }
  type DealImage {
    src: String
    alt: String
  }
  type Deal {
    title: String
    sportbook: String
    dealUrl: String
    claimUrl: String
    tags: [Tag]
    img: DealImage
  }
  type Deals {
    allDealsUrl: String
    deals: [Deal]
  }

  type Query {
    getBlogLatestPosts: [BlogPost]
    createUsername: Username
    validUsername(username: String): Validity
    createUserByCode(email: String): Outcome
    refreshUserCode(email: String, newLogin: Boolean): Outcome
    sendReport(to: String, subject: String, message: String): Outcome
    getTwitterFeed(
      first: [String]
      second: [String]
      firstPartid: String
      secondPartid: String
      eid: Id
      eventDate: Time
    ): Feed
    getPageConfig(name: String): [PageConfig]
    deals(sportsbooks: [String], limit: Int): Deals
  }
`

function toNumber(value: unknown): number {
  const number = typeof value === 'string' && value.trim() !== '' ? Number(value) : value
  if (typeof number !== 'number' || !Number.isFinite(number)) throw new TypeError(`Not a number: ${String(value)}`)
  return number
}

function toIdentity(value: unknown): string {
  if (typeof value !== 'string' && typeof value !== 'number') throw new TypeError('Not an identity')
  return String(value)
}

const SCALARS: Record<string, Partial<GraphQLScalarType>> = {
  Id: { serialize: toNumber, parseValue: toNumber },
  Time: { serialize: toNumber, parseValue: toNumber },
  Identity: { serialize: toIdentity, parseValue: toIdentity },
}

function createSchema(text: string): GraphQLSchema {
  const schema = buildSchema(text)
  for (const [name, behaviour] of Object.entries(SCALARS)) {
    const type = schema.getType(name)
    if (!(type instanceof GraphQLScalarType)) continue
    Object.assign(type, behaviour)
    type.parseLiteral = (node, variables) => {
      if (node.kind === Kind.OBJECT || node.kind === Kind.LIST) throw new TypeError(`Not a single value for ${name}`)
      return type.parseValue(valueFromASTUntyped(node, variables))
    }
  }
  return schema
}

export const createOddsSchema = (): GraphQLSchema => createSchema(ODDS)
export const createProductSchema = (): GraphQLSchema => createSchema(PRODUCT)
