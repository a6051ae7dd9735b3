/*
 * Picks the season group that a calendar day belongs to, and turns ranked teams into list rows
 * joined with their next games. The steps in toRankingRows depend on their order: a first count
 * may drop teams without a next game, hidden teams then go, and a second count may follow. Rank
 * differences are worked out last, from the list that those steps leave.
 */
import type { Maybe } from 'corvane-data-formatter/wire'
import orderBy from 'lodash/orderBy'
import { startOfDayInZone } from '@/platform/zonedDates'
import { FOOTBALL_LID, HIDDEN_TEAMS, type LeagueId } from '@/rules'
import type { NextEventSummary } from '@/state/slices/nextEvents'
import type { RankingTeamRow } from '@/state/slices/rankingsScreenReducer'
import type { EventGroup, Season } from '@/state/slices/seasonsReducer'
import { getNextEventRankDiff } from '@/state/standings/standingsUtils'

export type RankingRow = {
  tmid: number
  ranking: Maybe<string | number>
  teamLogo: Maybe<string>
  teamName: Maybe<string>
  /** Of the team's next game; 0 without one. */
  teamEdge: number
  teamChange: number
  hasAVGLine: boolean
  nextEventDifference: string | number | false
  nextEvent?: NextEventSummary
}

/** Rounds in which few teams are left: their places count anew. */
const WEEKS_OF_FEW: readonly (number | undefined)[] = [30, 31, 14908]
const GROUPS_OF_FEW: readonly (number | undefined)[] = [53, 57, 54]

/** The group that a day falls in, else the last one before it. The calendar's days are the phone's own. */
export function findGroupOfDay(season: Season | undefined, date: number): EventGroup | undefined {
  // The bounds below are cut to the start of their day too, so a group holds the whole of its last
  // day, whatever hour it ends at.
  const day = startOfDayInZone(date)
  const groups = orderBy(Object.values(season?.eventGroups ?? {}), 'ord').filter(
    ({ startDate, endDate }) => startDate && endDate,
  )
  // A day between two groups gets the last group, by `ord`, that ended before it; a day before the
  // first group gets undefined.
  return (
    groups.find(({ startDate, endDate }) => startOfDayInZone(startDate) <= day && day <= startOfDayInZone(endDate)) ??
    groups.findLast(({ endDate }) => endDate < day)
  )
}

type Ranked = Omit<RankingTeamRow, 'ranking'> & Pick<RankingRow, 'ranking'>

/**
 * Copies the teams, so the rows handed in keep their own ranking.
 */
const countAnew = (teams: readonly Ranked[]): Ranked[] => teams.map((team, place) => ({ ...team, ranking: place + 1 }))

type Rankings = {
  lid: number
  teams: readonly RankingTeamRow[]
  nextEventsByPartid: Readonly<Record<string, NextEventSummary | undefined>>
  /** The chosen week. */
  egid?: number
  /** The group of the chosen day. */
  groupOfDay?: number
}

export function toRankingRows({ lid, teams, nextEventsByPartid, egid, groupOfDay }: Rankings): RankingRow[] {
  let ranked: readonly Ranked[] = teams
  if (FOOTBALL_LID.includes(lid as LeagueId) && WEEKS_OF_FEW.includes(egid)) {
    ranked = countAnew(ranked.filter(({ tmid }) => nextEventsByPartid[tmid]))
  }
  // Hidden teams go between the two counts: one that took place 2 in the first leaves 1 and 3,
  // while the second closes such gaps.
  ranked = ranked.filter(({ tmid }) => !HIDDEN_TEAMS.includes(tmid))
  if (GROUPS_OF_FEW.includes(groupOfDay)) ranked = countAnew(ranked)

  // `ranked` is passed on, not `teams`, so a difference compares the places that are shown after a
  // new count.
  return ranked.map(({ tmid, partid, ranking, logo, name, change }) => {
    const nextEvent = nextEventsByPartid[tmid]
    const { edge = 0, avgLine } = nextEventsByPartid[String(partid)] ?? {}
    return {
      tmid,
      ranking,
      teamLogo: logo,
      teamName: name,
      teamEdge: edge,
      teamChange: change,
      hasAVGLine: Boolean(avgLine),
      nextEventDifference: getNextEventRankDiff(ranked, ranking, nextEvent?.contraryPartid),
      nextEvent,
    }
  })
}
