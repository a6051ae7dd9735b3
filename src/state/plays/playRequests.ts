/*
 * Names what to ask for a sport's plays and sends the request. The tables supply the groups and
 * statistics that loadEventPlays puts into its query variables; the answer comes back as plain
 * rows together with one sequence number. That number marks how far the load reaches, so that live
 * rows can carry on from there.
 */
import type { Maybe, StatisticRow } from 'corvane-data-formatter/wire'
import type { CancelToken } from '@/platform/http'
import { AM_FOOTBALL, BASEBALL, BASKETBALL } from '@/rules'
import { askOdds } from '@/services/requests/askOdds'
import { getMaxSequence, type MaxSequencesResponse } from '@/services/maxSequences'
import { readRows } from '@/services/readEvents'

/**
 * Keyed by the sport's number as text. `undefined` in the type makes callers provide for a sport
 * without an entry; loadEventPlays then asks with an empty list.
 */
type BySport = Readonly<Record<string, readonly string[] | undefined>>

/** The groups in which a sport's plays are kept. */
export const EVENT_PLAY_BY_SPID: BySport = {
  [BASEBALL]: ['event-play-bat'],
  [AM_FOOTBALL]: ['event-play-drive', 'event-participant'],
  [BASKETBALL]: ['event-play'],
}

/**
 * applyLiveUpdate tells drive details from drives by the first of these names, so both places have
 * to agree.
 */
export const EVENT_PLAY_DETAILS_GRP: readonly string[] = ['event-play-drive-detail', 'event-participant']

/** What is asked of each play. */
// prettier-ignore
export const STATS_BY_SPID: BySport = {
  [BASEBALL]: [
    'balls', 'description', 'first_base_first_name', 'first_base_last_name', 'hitter_hand', 'hitter_id',
    'hitter_last_name', 'hitter_name', 'score', 'id', 'is_scoring_play', 'last_name', 'name', 'outcome_id', 'outs',
    'pitch_count', 'pitcher_hand', 'pitcher_id', 'pitcher_last_name', 'pitcher_name', 'qzr_hitter_id',
    'second_base_first_name', 'second_base_last_name', 'strikes', 'third_base_first_name', 'third_base_last_name',
  ],
  [BASKETBALL]: [
    'attempt', 'attribution_name', 'attribution_market', 'quarter', 'half', 'clock', 'event_type', 'description',
    'location_action_area', 'fieldgoal_made', 'fieldgoal_points', 'player_full_name', 'player_jersey_number',
    'number', 'freethrow_made', 'freethrow_points',
  ],
  // The service writes one name in two ways.
  [AM_FOOTBALL]: [
    'play_count', 'gain', 'yards', 'duration', 'end_reason', 'alias', 'quarter', 'home_points', 'away_points',
    'scoring_drive', 'alt-description', 'clock', 'id', 'summary', 'team', 'type', 'alt_description', 'side',
    'deleted',
  ],
}

export interface LoadedPlays {
  rows: StatisticRow[]
  /**
   * Has to be a number even for an empty answer: chooseLowest runs Math.min over it, and one
   * undefined would turn the result into NaN.
   */
  maxSequences: { statisticsV2: { maxSequence: number } }
}

export async function requestPlays(
  template: string,
  variables: object,
  cancelToken?: CancelToken,
): Promise<LoadedPlays> {
  type Answer = { statisticsByEvent: Maybe<StatisticRow>[]; maxSequences: MaxSequencesResponse }
  const answer = await askOdds<Answer>(template, variables, cancelToken, { needs: ['statisticsByEvent'] })
  const rows = readRows(answer.statisticsByEvent)
  // Before the first play there is no number yet, and its rows are wanted.
  const maxSequence = getMaxSequence(rows) ?? answer.maxSequences?.statisticsByGroupsMaxSequence ?? 0
  // The rows' own number goes first, the answer's stands in when they have none, and 0 is the last
  // resort. With `??`, a 0 from the rows stands too.
  return { rows, maxSequences: { statisticsV2: { maxSequence } } }
}
