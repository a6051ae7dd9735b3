import type { EventRecord, Maybe } from 'corvane-data-formatter/wire'
import type { CancelToken } from '@/platform/http'
import { PLAYER_STATISTICS_GROUP_BY_SPID } from '@/rules'
import { askOdds } from '@/services/askOdds'
import type { EventRosterRow } from '@/services/live/subscriptionTypes'
import {
  formatMaxSequencesQuery,
  getMaxSequence,
  type MaxSequences,
  type MaxSequencesResponse,
} from '@/services/maxSequences'
import { playerStatistics } from '@/services/queries'
import { readEvents } from '@/services/readEvents'
import type { PlayerStatisticsRecord, SideRoster } from '@/ui/event/statistics/players/participantEvent'

export type LoadedPlayers = PlayerStatisticsRecord & { maxSequences: MaxSequences }

/** The group of a game's players' statistics. */
export const getPlayerStatisticsGroup = (spid: Maybe<number>): string =>
  PLAYER_STATISTICS_GROUP_BY_SPID[spid ?? ''] ?? PLAYER_STATISTICS_GROUP_BY_SPID.default

const getRosters = ({ participants }: PlayerStatisticsRecord) =>
  (participants ?? []).flatMap(({ eventrosters }) => eventrosters ?? []).flatMap((entry) => entry ?? [])

type Answer = { eventsV2: Maybe<{ events?: Maybe<Maybe<EventRecord>[]>; maxSequences?: MaxSequencesResponse }> }

export async function requestPlayerStatistics(
  { eid, spid }: Pick<EventRecord, 'eid' | 'spid'>,
  cancelToken: CancelToken,
): Promise<LoadedPlayers> {
  const variables = { eid, statisticGroup: [getPlayerStatisticsGroup(spid)] }
  const { eventsV2 } = await askOdds<Answer>(playerStatistics, variables, cancelToken)
  if (!eventsV2?.events) throw new Error(`The answer holds no players of event ${eid}`)
  const [event] = readEvents(eventsV2.events)
  const players = { statisticsByGroups: event?.statisticsByGroups, participants: event?.participants as SideRoster[] }
  const eventRoster = { maxSequence: getMaxSequence(getRosters(players)) }
  return { ...players, maxSequences: { ...formatMaxSequencesQuery(eventsV2.maxSequences), eventRoster } }
}

/** Whether a live row names a player whom neither roster holds; `asked` are those for whom they were loaded again. */
export function hasNewPlayer(
  rows: Maybe<readonly EventRosterRow[]>,
  players: PlayerStatisticsRecord,
  asked: ReadonlySet<number>,
): boolean {
  if (!rows?.length) return false
  const known = new Set(getRosters(players).map(({ erid }) => erid))
  return rows.some(({ erid }) => !known.has(erid) && !asked.has(erid))
}
