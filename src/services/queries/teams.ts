/*
 * Holds the query templates for team rankings, coming events, standings and latest results. Shared
 * selections are spliced in on loading, while the `<name>` placeholders wait for fillTemplate.
 * Where two queries differ little, a small function builds both from the part that varies.
 */
import {
  eventFields,
  eventGroup,
  fullMaxSequences,
  marketTypes,
  namedStatisticFields,
  scores,
  toParticipants,
} from './blocks'

/**
 * Selected by the basketball rankings and by the standings, so a field added here widens both
 * answers.
 */
const teamRow = `tmid partid lid seid nam imageurl nn sn abbr act senam divid divname conid conname`

/** Of college basketball only the first division is ranked. */
export const getBasketballRankingsQuery = (isCollege: boolean) => `{
  teams(seid: <seid>, ${isCollege ? 'istmlhrchy: true, divids: [30], ' : ''}isSpecial: false) {
    ${teamRow}
    statisticsByGroups(statisticGroup: ["txPowerRankingsOnlyRank"], identities: <dateIdty>, ent: TEAMBYLEAGUE) {
      ent grp stat val idty entrid partid
    }
  }
}`

/**
 * With false, `istmlhrchy` and `divids` are left out, and the teams aren't narrowed by division.
 */
export const rankingsQuery = getBasketballRankingsQuery(false)

/**
 * Its identities come from `<idty>`, those of the basketball query from `<dateIdty>`. A value
 * passed under the wrong name counts as missing, and fillTemplate drops the argument.
 */
export const footballRankingsQuery = `{
  teams(seid: <seid>, isSpecial: false) {
    nam tmid imageurl partid
    statisticsByGroups(statisticGroup: ["txPowerRankings"], identities: <idty>, ent: TEAMBYLEAGUE) { stat val }
  }
}`

/**
 * The statuses are fixed in the text, so a caller can't get complete events from it.
 */
export const nextEventsByParticipant = `{
  nextEventsByParticipant(
    partid: <partids>, seid: <seid>, startDate: <startDate>, hl: false, noTimeLimit: true,
    es: ["scheduled", "in-progress", "delayed"]
  ) {
    ${eventFields}
    ${eventGroup}
    ${marketTypes}
    ${toParticipants({ byLeague: true })}
    ${scores}
    statisticsByGroups(statisticGroup: ["txPowerRankingsStats"], ent: [EVENT, EVENTPARTICIPANT]) {
      ${namedStatisticFields}
    }
    lat lon
  }
  ${fullMaxSequences}
}`

/**
 * A false `istmlhrchy` is still written out; only a missing value makes its argument disappear.
 */
export const atsStandingsQuery = `{
  teams(seid: <seid>, istmlhrchy: <istmlhrchy>, divids: <divids>, isSpecial: false) {
    ${teamRow}
    statisticsBySeason(statisticGroup: <statisticGroup>, idty: <idty>) { idty grp stat val }
  }
}`

/**
 * Descending `dt` with a limit of 5 gives the latest five; `results` is what gets selected within
 * each event.
 */
const toLastResults = (results: string) => `{
  eventsInfoByParticipant(seid: <seid>, partid: <partid>) {
    partid
    eventsByParticipant(es: "complete", sort: {by: ["dt"], order: DESC}, limit: 5, limitDate: <limitDate>) {
      ${results}
    }
  }
}`

export const lastResultsQuery = toLastResults(`participants {
  partid
  statisticsByGroups(statisticGroup: "atsTxWLPMarket", identities: <identities>) { grp stat val idty }
}`)

/**
 * Reads the statistics from the event itself, whereas the query above reads them for each
 * participant and needs identities.
 */
export const lastResultsOverUnderQuery = toLastResults(
  `eventStatisticsByGroup(statisticGroup: "WLPMarketO/U") { grp stat val }`,
)
