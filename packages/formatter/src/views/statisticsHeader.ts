/*
 * Builds the participants shown above the statistics tables, each with its total points. The
 * statistic rows are first summed by participant id, then getParticipants supplies the sides for
 * the given mode and each one looks up its sum by partid.
 */
import type { MarketTypeLike } from '../core/markets'
import { getParticipants, type EventWithParticipants, type ParticipantView } from '../core/participants'
import { statisticsTableSchemas } from '../core/validation'
import type { StatisticRow } from '../wire'

export interface StatisticsHeaderParticipant extends Pick<
  ParticipantView,
  'name' | 'logo' | 'partid' | 'isHome' | 'shortName'
> {
  /** The points of all games, on the road and at home; null without any. */
  score: number | null
}

export interface StatisticsHeaderArguments {
  /** The order of the participants: "AMERICAN" or "WORLD". */
  mode?: string
  marketType: MarketTypeLike
  teamStatistics?: readonly StatisticRow[]
  event: EventWithParticipants
}

const SCORE_STATS: readonly StatisticRow['stat'][] = ['roadscore', 'homescore']

function sumScores(rows: readonly StatisticRow[]): Map<ParticipantView['partid'], number> {
  const sums = new Map<ParticipantView['partid'], number>()
  for (const { stat, partid, val } of rows) {
    const score = Number(val ?? 0)
    // Road and home points go to the same key, so 21 as roadscore and 24 as homescore give 45. A
    // null val adds 0, while a non-numeric one is skipped because a single NaN would spoil the
    // whole sum.
    if (SCORE_STATS.includes(stat) && !Number.isNaN(score)) sums.set(partid, (sums.get(partid) ?? 0) + score)
  }
  return sums
}

/** The two sides above the statistics tables. */
export const getStatisticsHeader = statisticsTableSchemas.validateStatisticsHeaderArguments(
  ({ mode, marketType, teamStatistics = [], event }: StatisticsHeaderArguments): StatisticsHeaderParticipant[] => {
    const scores = sumScores(teamStatistics)
    // A total of 0 turns into null just as a missing one does, since || replaces both.
    return getParticipants(event, marketType, mode).map(({ name, logo, partid, isHome, shortName }) => ({
      name,
      logo,
      partid,
      isHome,
      shortName,
      score: scores.get(partid) || null,
    }))
  },
)
