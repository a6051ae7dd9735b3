/*
 * Loads a game's player rows and rosters in one request, together with the sequence numbers from
 * which live updates go on. usePlayerStatistics keeps the result and hands those numbers to its
 * live subscriptions.
 */
import type { EventRecord } from 'corvane-data-formatter/wire'
import type { CancelToken } from '@/platform/http'
import { getPlayerStatisticsGroup } from '@/rules'
import { askOdds } from '@/services/requests/askOdds'
import {
  formatMaxSequencesQuery,
  FROM_FIRST_STATISTIC,
  getMaxSequence,
  type MaxSequences,
} from '@/services/maxSequences'
import { playerStatistics } from '@/services/queries'
import { readEvents, type EventsAnswer } from '@/services/readEvents'
import {
  getRosters,
  type PlayerStatisticsRecord,
  type SideRoster,
} from '@/ui/event/statistics/players/participantEvent'

export type LoadedPlayers = PlayerStatisticsRecord & { maxSequences: MaxSequences }

export async function requestPlayerStatistics(
  { eid, spid }: Pick<EventRecord, 'eid' | 'spid'>,
  cancelToken: CancelToken,
): Promise<LoadedPlayers> {
  const variables = { eid, statisticGroup: [getPlayerStatisticsGroup(spid)] }
  const { eventsV2 } = await askOdds<{ eventsV2: EventsAnswer }>(playerStatistics, variables, cancelToken)
  // A missing list is a failure, while an empty one passes and leaves both rows and participants
  // undefined.
  if (!eventsV2?.events) throw new Error(`The answer holds no players of event ${eid}`)
  const [event] = readEvents(eventsV2.events)
  const players = { statisticsByGroups: event?.statisticsByGroups, participants: event?.participants as SideRoster[] }
  // The roster's number is read off the loaded rosters themselves; without one it is 0.
  const eventRoster = { maxSequence: getMaxSequence(getRosters(players)) ?? 0 }
  // Later spreads win, so the starting numbers stay only where the answer brings none.
  const maxSequences = { ...FROM_FIRST_STATISTIC, ...formatMaxSequencesQuery(eventsV2.maxSequences), eventRoster }
  return { ...players, maxSequences }
}
