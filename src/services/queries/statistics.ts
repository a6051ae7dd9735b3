/**
 * Builds GraphQL query templates that ask for statistics of events, teams and participants. The
 * texts keep `<name>` placeholders, which fillTemplate later replaces with literals, dropping an
 * argument whose value is missing. Two exported functions shape their query by the caller's
 * argument; the other exports are finished texts once the module has loaded.
 */
const HOCKEY = 6

const maxSequence = `maxSequences { statisticsByGroupsMaxSequence }`

/** Asks for what the record names; the same record is then sent as the variables. */
export const getPlaysQuery = (variables: object) => `{
  statisticsByEvent(${Object.entries(variables)
    .filter(([, value]) => value)
    .map(([name]) => `${name}: <${name}>,`)
    .join('')}orderBy: { by: ["grp", "sequence"], order: DESC }) {
    ent grp stat tim val sequence valid entid gid statid entgid idty entrid sctim eid partbeid partid pid seid lid tmid
    tmblid partname partabbreviation partshortname pfn pln stgnam
  }
  ${maxSequence}
}`

/**
 * Goes inside the brackets of a `stats` list as it stands: GraphQL needs no commas between
 * entries, so line breaks are enough.
 */
const HOCKEY_STATS = `"score"
"attribution_name"
"attribution_market"
"period"
"wall_clock"
"is_scoring_play"
"clock"
"event_type"
"description"
"number"`

const BASKETBALL_STATS = `"attempt"
"attribution_name"
"attribution_market"
"quarter"
"half"
"clock"
"event_type"
"description"
"location_action_area"
"fieldgoal_made"
"fieldgoal_points"
"player_full_name"
"player_jersey_number"
"number"
"freethrow_made"
"freethrow_points"`

/**
 * An `spid` of 6 selects the hockey names; any other number, 4 as well as 5, gets the basketball
 * list.
 */
export const getPlayByPlayStatistics = (spid: number) => `{
  statisticsByEvent(
    eids: <eid>, grps: ["event-play"], orderBy: { by: ["grp", "sequence"], order: DESC },
    stats: [${spid === HOCKEY ? HOCKEY_STATS : BASKETBALL_STATS}]
  ) { sequence stat val idty }
  ${maxSequence}
}`

/**
 * The argument text is put in on loading, so the placeholders within it stay open until a request
 * fills them.
 */
const toEventStatistics = (statisticsArguments: string) => `{
  eventsV2(eid: <eid>, hl: false) {
    events {
      eid
      statisticsByGroups(${statisticsArguments}) { eid entrid ent grp val stat idty partid }
      participants {
        partid
        eventrosters { erid pid sequence roster { pid fn lnam hsurl } }
      }
    }
    ${maxSequence}
  }
}`

/**
 * Differs from the player query by `identities` alone. GraphQL reads the missing comma between the
 * two arguments as blank space.
 */
export const teamStatisticsQuery = toEventStatistics('statisticGroup: <statisticGroup> identities: <identities>')

export const playerStatistics = toEventStatistics('statisticGroup: <statisticGroup>')

const teamRow = `ent grp stat val idty entrid partid`

/**
 * The inline fragments choose by the type of `source`: only a Team brings statistics, a Player
 * just its three plain fields.
 */
export const participantsStatistics = `{
  eventsV2(eid: <eid>, hl: false) {
    events {
      eid
      participants {
        eid partid tr rot ih sppil
        source {
          ... on Player { pid fn lnam }
          ... on Team {
            tmid lid tmblid
            statisticsByGroups(statisticGroup: <statisticGroup>, identities: <identities>) { ${teamRow} }
          }
        }
      }
    }
  }
}`

/**
 * `ent` stands without quotes because GraphQL writes enum values bare; in quotes it would be a
 * string.
 */
export const atsStatistics = `{
  teams(seid: <seid>, tmid: <tmid>, isSpecial: false) {
    tmid partid
    statisticsByGroups(statisticGroup: <statisticGroup>, identities: <identities>, ent: TEAMBYLEAGUE) { ${teamRow} }
  }
}`
