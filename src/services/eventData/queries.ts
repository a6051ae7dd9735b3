/*
 * Holds the GraphQL texts of this folder's requests, with marks such as `<lid>` that
 * `fillTemplate` replaces by the variables of the same name. Selections that several queries share
 * are built by nested functions: `toListedEvent` wraps `toEvent`, which wraps `toSource`. The root
 * field of each query is also the key under which a reader looks for its answer, so the two must
 * change together. A new mark needs a variable of that exact name from the caller.
 */
import {
  eventFields,
  eventGroup,
  fullMaxSequences,
  marketTypes,
  member,
  namedStatisticFields,
  scores,
  toGroupSource,
} from '../queries/blocks'

// What a player's card on the props lists shows.
const roster = `roster { pid pnum ppid ppnam ppsn marketCounter injuries { stt prio } player { pid fn lnam hsurl } }`

/**
 * A participant can be one of several types, so each has its own fragment. `teamFields` goes into
 * the Team fragment alone and is empty unless the caller wants more of teams.
 */
const toSource = (teamFields = '') => `source {
  ... on Player { pid fn lnam hsurl }
  ... on Team { tmid lid tmblid imageurl nam nn sn abbr cit senam ${teamFields} }
  ... on Division { id name shortname favoriteshortname imageurl }
  ... on Conference { id name shortname favoriteshortname favoritename imageurl }
  ${toGroupSource(member)}
}`

/**
 * Without an argument it selects the plain event, as the future, next-event, market-result and
 * market-detail queries do.
 */
const toEvent = (teamFields = '') => `
  ${eventFields} slg writeingame tl marketCounter lat lon
  ${eventGroup}
  ${marketTypes}
  participants { eid partid tr rot ih sppil startingPitcher { fn lnam } ${toSource(teamFields)} }
  ${scores}`

/**
 * The text handed to `toEvent` ends up inside each Team: its record and, on request, its roster.
 * The second `statisticsByGroups` belongs to the event itself. Both list queries therefore contain
 * the marks `<identities>` and `<statisticGroup>`, though their own arguments don't show them.
 */
const toListedEvent = (withRosterMarkets: boolean) => `
  events {
    ${toEvent(`
      statisticsByGroups(statisticGroup: ["atsRecord"], identities: <identities>, ent: TEAMBYLEAGUE) {
        ent grp stat val idty entrid
      }
      ${withRosterMarkets ? roster : ''}
    `)}
    statisticsByGroups(statisticGroup: <statisticGroup>) { ${namedStatisticFields} }
  }
  ${fullMaxSequences}`

/**
 * `<sortBy>` takes only the list of fields, such as `["dt", "lid"]`; the object around it and the
 * direction are fixed here.
 */
export const getEventsByDateQuery = (withRosterMarkets: boolean) => `{
  eventsByDateNew(
    startDate: <startDate>, hoursRange: <hoursRange>, writeingame: <writeingame>,
    fastForwardOffset: <fastForwardOffset>, lid: <lid>, mtid: <mtid>, paid: <paid>, showEmptyEvents: <showEmptyEvents>,
    fastForward: <fastForward>, sort: {by: <sortBy>, order: ASC}, onlyRanked: <onlyRanked>, es: <es>
  ) { ${toListedEvent(withRosterMarkets)} }
}`

/**
 * Chooses events by `egid` and `seid` where the query above uses dates. The selection is the same,
 * which lets one loader read both answers.
 */
export const getEventsByEventGroupQuery = (withRosterMarkets: boolean) => `{
  eventsByEventGroupV2(
    egid: <egid>, lid: <lid>, seid: <seid>, mtid: <mtid>, paid: <paid>, es: <es>, onlyRanked: <onlyRanked>,
    sort: {by: <sortBy>, order: ASC}
  ) { ${toListedEvent(withRosterMarkets)} }
}`

/**
 * Some filters are fixed here and can't be set by a caller. `gt` leaves out an event at exactly
 * `<date>`, and the sort goes by league first, then by time.
 */
export const futureEventsQuery = `{
  eventsV2(
    mtid: <mtid>, lid: <lid>, spid: <spid>, providerAcountOpener: 3, showEmptyEvents: false,
    marketTypeLayout: "PARTICIPANTS", dt: {gt: <date>}, ic: true, ipc: <ipc>, hl: false,
    sort: {by: ["lid", "dt", "des"], order: ASC}
  ) {
    events { ${toEvent()} }
    ${fullMaxSequences}
  }
}`

/**
 * `eid` and `partid` stand in both lists, so a statistic and a consensus row can be matched by
 * them.
 */
export const picksQuery = `{
  picksPage(mtid: <mtid>, seid: <seid>, rankIdty: <rankIdty>, eid: <eid>, partid: <partid>) {
    eid
    stats { eid entrid ent grp stat val idty partid paid sequence }
    consensus { eid mtid partid perc }
  }
}`

export const eventsWeatherQuery = `{
  eventsWeather(eid: <eid>) {
    eid
    hourly {
      time utcTime utcDate cloudCover feelsLikeF windDegree temperature precipitation windSpeedInMiles
      weatherDescription weatherCode
    }
  }
}`

/** The three groups hold whole entity rows: the entity's own fields and its `lines`. */
export const linesByEventQuery = `{
  linesByEvent(
    lid: <lid>, eid: <eid>, mtid: <mtid>, paid: <paid>, groupByEntity: <groupByEntity>,
    marketTypeLayout: <marketTypeLayout>, isMobile: <isMobile>
  ) { eid bestLines openingLines currentLines }
}`

/**
 * `propLinesByEntry` has no selection, so its nested maps come whole and their nulls are removed
 * by the reader. The max sequences stand beside it as a root field of their own, not inside it.
 */
export const propLinesByEntryQuery = `{
  propLinesByEntry(eid: <eid>, catid: <catid>, pid: <pid>, tmid: <tmid>, mtid: <mtid>, sbid: <sbid>)
  ${fullMaxSequences}
}`

export const playerDetailsQuery = `{
  getPlayerDetails(pid: <pid>, seid: <seid>) {
    playerDetails {
      nextEvent { ${toEvent()} }
      teamRoster {
        pid tmid seid pnum ppid ppnam ppsn
        player { pid fn lnam hsurl }
        depthChart { pposid }
        injuries { stt prio retdt }
      }
    }
    team { tmid partid lid nam nn sn abbr imageurl }
  }
}`

/**
 * Each row pairs a season with its market type ids.
 */
export const playerMarketsQuery = `{
  playerMarkets(pid: <pid>, lid: <lid>, paid: <paid>, mtids: <mtids>, seids: <seids>) { seid mtids }
}`

/** `marketResults` holds whole lines with their `result` and `resultValue`. */
export const marketResultsByEventQuery = `{
  marketResultsByEvent(
    pid: <pid>, mtid: <mtid>, catid: <catid>, paid: <paid>, seid: <seid>, tmid: <tmid>, eid: <eid>, limit: <limit>
  ) { ${toEvent()} marketResults }
}`

/** `marketData` is keyed by market type, as the answer of `propLinesByEntry` is. */
export const marketDetailQuery = `{
  marketDetailByLineid(catid: <catid>, lineid: <lineid>, sbid: <sbid>) {
    event { ${toEvent()} }
    marketData
    ${fullMaxSequences}
  }
}`

/**
 * `lines` has no selection of its own: the line records arrive with whatever fields the service
 * gives them.
 */
export const lineHistoryQuery = `{
  lineHistory(eid: <eid>, mtid: <mtid>, paid: <paid>, partid: <partid>, entrids: <entrids>) { lines }
}`

export const injuriesDetailQuery = `{
  injuriesDetail(pids: <pids>, seid: <seid>) { pid not date anly hl }
}`

/**
 * Teams and injuries are separate lists, joined through `tmid`; the player's name and number are
 * nested under `teamRosterPlayer`.
 */
export const seasonInjuriesQuery = `{
  seasonInjuries(
    seid: <seid>, useTeams: <useTeams>, virtual: <virtual>, topLimit: <topLimit>, istmlhrchy: <istmlhrchy>
  ) {
    teams { tmid partid lid nam nn sn abbr imageurl rank }
    injuries {
      pid tmid seid stt prio det hl retdt newsdate
      teamRosterPlayer { teamRoster { pid pnum ppid ppnam ppsn } player { pid fn lnam hsurl } }
    }
  }
}`

/**
 * The rows are flat, one value each, with `tmid` telling whose it is.
 */
export const teamMatchupStatisticsQuery = `{
  teamMatchupStatistics(
    lid: <lid>, spid: <spid>, tmids: <tmids>, seid: <seid>, shouldUseNewStats: <shouldUseNewStats>
  ) { ent entrid grp stat val idty tmid partid tmblid sequence }
}`

export const basicTeamsQuery = `{
  teams(seid: <seid>, isSpecial: <isSpecial>) { tmid partid lid nam nn sn abbr imageurl }
}`
