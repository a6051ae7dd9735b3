/*
 * Asks for past results of the two sides of a game, each side's own and those against each other.
 * Both builders write some choices straight into the text and leave the rest as placeholders, so
 * their result still has to be filled.
 */
import { eventTotalsResults, member, resultMember, toGroupSource } from './blocks'

/**
 * The caller's `identities` pick the rows, for each participant of each past game.
 */
const marketResults = `statisticsByGroups(statisticGroup: "WLPMarket", identities: <identities>) { grp stat val idty }`

// Only a number may reach the query's text.
const toTime = (time: unknown): number => (Number.isFinite(Number(time)) ? Number(time) : 0)

/**
 * Each side has its own limit, so the number is written in and no variable is shared. Text such as
 * 'abc' becomes 0, and '1700' becomes 1700.
 */
const toRecentResults = (alias: string, participant: string, limitDate: number) => `
  ${alias}: eventsInfoByParticipant(partid: <${participant}> seid: <seid>) {
    eventsByParticipant(
      es: "complete", sort: {by: ["dt"], order: DESC}, limit: <limit>, limitDate: ${toTime(limitDate)}
    ) {
      eid dt spid lid seid es slg
      ${eventTotalsResults}
      participants {
        eid partid psid partbeid ih rot tr sppil
        ${marketResults}
        source {
          ... on Player { pid fn lnam }
          ... on Team { tmid lid tmblid imageurl nam nn sn abbr cit }
          ${toGroupSource(resultMember)}
        }
      }
    }
  }`

/** Each side's last complete events before a time in milliseconds; 0 when there is none. */
export const toRecentResultsEvents = (homeLimitDate: number, awayLimitDate: number) => `{
  ${toRecentResults('homeParticipant', 'topPartId', homeLimitDate)}
  ${toRecentResults('awayParticipant', 'bottomPartId', awayLimitDate)}
}`

/**
 * REG and PST are enum values and stand without quotes. `limitDate` is a placeholder here, as one
 * limit serves both sides.
 */
export const headToHeadEvents = (withoutPreseason: boolean) => `{
  headToHeadEvents(
    participantId1: <topPartId>, participantId2: <bottomPartId>, es: "complete",
    sort: {by: ["dt"], order: DESC}, limit: 5, limitDate: <limitDate>${withoutPreseason ? ', seasonGroup: [REG, PST]' : ''}
  ) {
    eid dt lid spid seid es slg
    ${eventTotalsResults}
    participants {
      eid partid ih
      ${marketResults}
      source {
        ... on Player { pid fn lnam }
        ... on Team { tmid lid tmblid imageurl nam nn sn abbr cit senam }
        ${toGroupSource(member)}
      }
    }
  }
}`
