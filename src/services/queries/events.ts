/*
 * Holds the GraphQL texts that ask for games: lists by date or event group, a single game, a
 * team's next games, and the events behind bets and results. Selections from blocks are pasted in
 * when the module loads, so a field added there reaches each text that uses it. Names in angle
 * brackets stay in the text until a request fills them. toParticipants brings in one of its own,
 * `<identities>`, which can't be seen here. Where maxSequences is asked for,
 * formatMaxSequencesQuery can turn it into the numbers that live updates go on from.
 */
import {
  eventFields,
  eventGroup,
  eventTotalsResults,
  fullMaxSequences,
  marketTypes,
  member,
  memberWithHeadshot,
  namedStatisticFields,
  resultMember,
  scores,
  statisticFields,
  toGroupSource,
  toParticipants,
} from './blocks'

/**
 * These are the two groups of LIST_STATISTICS, written out again, so a change to one doesn't reach
 * the other.
 */
const listStatistics = `statisticsByGroups(statisticGroup: ["qvLeaguePage", "txScoreboard"]) { ${statisticFields} }`

/**
 * Sorts by time before league, while the event group lists put the league first. `byLeague`
 * narrows each team's record to its league.
 */
export const eventsByDateNew = `{
  eventsByDateNew(
    startDate: <startDate>, hoursRange: <hoursRange>, writeingame: <writeInGame>,
    fastForwardOffset: <fastForwardOffset>, lid: <lid>, mtid: <mtid>, showEmptyEvents: <showEmptyEvents>,
    fastForward: <fastForward>, sort: {by: ["dt", "lid", "des"], order: ASC}, onlyRanked: <onlyRanked>,
    divisionIds: <divisionIds>, conferenceIds: <conferenceIds>, es: <eventStatus>
  ) {
    events {
      ${eventFields} writeingame tl
      ${eventGroup}
      ${marketTypes}
      ${toParticipants({ byLeague: true, teamFields: 'iv' })}
      ${scores}
      statisticsByGroups(statisticGroup: <schemaStatsGroup>) { ${namedStatisticFields} }
      lat lon
    }
    ${fullMaxSequences}
  }
}`

/**
 * Both parameters are pasted in as raw selection text. Either may be empty, because GraphQL
 * ignores the blank space that is left.
 */
const toEventsByEventGroup = (title: string, statistics: string) => `{
  eventsByEventGroupV2(
    egid: <egid>, lid: <lid>, seid: <seid>, mtid: <mtid>, onlyRanked: <onlyRanked>,
    conferenceIds: <conferenceIds>, divisionIds: <divisionIds>, sort: {by: ["lid", "dt", "des"], order: ASC}
  ) {
    events {
      ${eventFields} ${title}
      ${eventGroup}
      ${marketTypes}
      ${toParticipants({ byLeague: true })}
      ${scores}
      ${statistics}
      lat lon
    }
    ${fullMaxSequences}
  }
}`

/**
 * listStatistics can't stand in here: it has no `ent` to narrow the rows to the event and its
 * participants.
 */
export const eventsByEventGroupV2 = toEventsByEventGroup(
  'tl',
  `statisticsByGroups(statisticGroup: ["qvLeaguePage", "txScoreboard"], ent: [EVENT, EVENTPARTICIPANT]) {
    ${statisticFields}
  }`,
)

/**
 * Leaves out `tl` and the event's own statistics, but the teams' records still come with the
 * participants, so `<identities>` still applies.
 */
export const nextEventsByGroup = toEventsByEventGroup('', '')

/**
 * Needs only `eid` and `identities`, as its statistic groups are fixed; getEventQuery takes them
 * from the caller and adds market types.
 */
export const summaryEvent = `{
  eventsV2(eid: <eid>, hl: false) {
    events {
      ${eventFields}
      ${eventGroup}
      ${toParticipants()}
      ${scores}
      ${listStatistics}
      lat lon
    }
    ${fullMaxSequences}
  }
}`

/** One game for its screen. */
export const getEventQuery = `{
  eventsV2(eid: <eid>, hl: false) {
    events {
      ${eventFields} writeingame marketCounter tl
      ${eventGroup}
      ${marketTypes}
      ${toParticipants()}
      ${scores}
      statisticsByGroups(statisticGroup: <schemaStatsGroup>) { ${namedStatisticFields} }
      lat lon
    }
    ${fullMaxSequences}
  }
}`

/**
 * Events come grouped under a `partid`. maxSequences is a root field here, beside the result and
 * not inside it, so it has to be read from another place than in the lists above.
 */
export const teamNextEventQuery = `{
  upcomingEventsNew(
    lids: [<lid>], participantIds: <participantIds>, limitByParticipant: 1, seid: <seid>, hoursRange: -1,
    sort: {by: "dt", order: ASC}, startDate: <startDate>, showEmptyEvents: true
  ) {
    partid
    events {
      ${eventFields}
      ${eventGroup}
      ${marketTypes}
      ${toParticipants()}
      ${scores}
      ${listStatistics}
      lat lon
    }
  }
  ${fullMaxSequences}
}`

// "providerAcountOpener" is how the service spells it.
export const futureEventsQuery = `{
  eventsV2(
    mtid: <mtid>, lid: <lid>, spid: <spid>, providerAcountOpener: 3, showEmptyEvents: false,
    marketTypeLayout: "PARTICIPANTS", dt: {gt: <date>}, ic: true, hl: false,
    sort: {by: ["lid", "dt", "des"], order: ASC}
  ) {
    events {
      ${eventFields.replace(' cov', '')}
      participants {
        eid partid tr rot ih sppil
        source {
          ... on Player { pid fn lnam hsurl }
          ... on Team { tmid lid tmblid imageurl nam nn sn abbr cit senam }
          ... on ParticipantGroup { partgid nam lid }
        }
      }
    }
  }
}`

export const eventsDatesCountQuery = `{
  eventsDatesCount(spid: <spid>, lid: <lid>, ic: false, dt: { between: [<startDate>, <endDate>] }) { dt }
}`

/**
 * `gt` is strict: a game at exactly `date` is passed over, so the `dt` of one answer can be the
 * `date` of the next request. `seid` and `egid` come along because eventsByEventGroupV2 takes them
 * as arguments.
 */
export const nextDateWithEventsQuery = `{
  events(lid: <lid>, sort: {by: ["dt"], order: ASC}, limit: 1, ic: false, hl: false, dt: {gt: <date>}) {
    dt eid seid
    eventGroup { egid }
  }
}`

/**
 * `participant` is the name of a variable and not its value: 'topPartId' becomes `<topPartId>`, to
 * be filled later.
 */
const toUpcomingEvents = (alias: string, participant: string) => `${alias}: upcomingEvents(
  lids: [<lid>], participantId: <${participant}>, seid: <seid>, limit: 5, hoursRange: -1,
  sort: {by: "dt", order: ASC}, startDate: <startDate>, showEmptyEvents: true
) {
  eid des tvs dt
  participants {
    eid partid tr rot ih sppil
    startingPitcher { fn lnam }
    source {
      ... on Player { pid fn lnam hsurl }
      ... on Team { tmid lid tmblid imageurl nam nn sn abbr cit senam }
      ${toGroupSource(memberWithHeadshot)}
    }
  }
}`

/**
 * One field asked for twice with different arguments is a conflict in GraphQL, so each side needs
 * its alias.
 */
export const upcomingEvents = `{
  ${toUpcomingEvents('topEvents', 'topPartId')}
  ${toUpcomingEvents('bottomEvents', 'bottomPartId')}
}`

/**
 * Asks for one sequence number only: an answer of 40 becomes `{ statisticsV2: { maxSequence: 40 }
 * }`, and 0 leaves the record empty.
 */
export const eventStatistics = `{
  eventsV2(eid: <eid>) {
    events {
      statisticsByGroups(statisticGroup: <statisticGroup>, ent: [EVENT, EVENTPARTICIPANT]) { ${namedStatisticFields} }
    }
  }
  maxSequences { statisticsByGroupsMaxSequence }
}`

/**
 * Divisions and conferences can be participants here. A kind without a fragment of its own would
 * come back as an empty object.
 */
export const betCardEventsQuery = `{
  eventsV2(eid: <eid>, marketTypeLayout: "PARTICIPANTS", hl: false, ipc: <ipc>) {
    events {
      eid es dt lid spid ic des
      ${marketTypes}
      participants {
        eid partid tr rot ih
        source {
          ... on Division { id name shortname favoriteshortname }
          ... on Conference { id name shortname favoriteshortname favoritename }
          ... on Player { pid fn lnam }
          ... on Team { tmid lid tmblid nam nn sn abbr cit senam }
          ${toGroupSource(member)}
        }
      }
      ${scores}
    }
  }
}`

/**
 * Results come at two levels, one statistic group on the event and another on each participant. No
 * identities narrow them, unlike in the matchup queries.
 */
export const bettingResultsEvent = `{
  eventsV2(eid: <eid>, hl: false) {
    events {
      eid spid
      ${eventTotalsResults}
      participants {
        eid partid psid partbeid ih rot tr sppil
        statisticsByGroups(statisticGroup: "WLPMarket") { grp stat val idty }
        source {
          ... on Player { pid fn lnam }
          ... on Team { tmid lid tmblid nam nn sn abbr cit }
          ${toGroupSource(resultMember)}
        }
      }
    }
  }
}`
