import type { Maybe, StatisticRow } from 'corvane-data-formatter/wire'
import { BASKETBALL, HOCKEY } from '@/rules'
import type { LiveUpdateBatch } from '@/services/live/subscriptionTypes'
import { mergeEventStatistics } from '../live/mergeEventStatistics'
import { getFormattedPlays, type FormattedPlays } from './getFormattedPlays'
import { getPlayByPlayGroup } from './playByPlayGroups'

export interface EventPlays {
  /** Plays of basketball and hockey. */
  playByPlay: FormattedPlays
  /** At-bats and drives, as rows. */
  plays: StatisticRow[]
  /** The plays within the drives, as rows. */
  playDetails: StatisticRow[]
}

const DRIVE_DETAIL = 'event-play-drive-detail'

interface LiveUpdate {
  lid: Maybe<number>
  spid: Maybe<number>
  update: LiveUpdateBatch
}

/** Folds a live batch into the plays of its event. Gives back what is held where no row says anything new. */
export function applyLiveUpdate<Held extends EventPlays>(held: Held, { lid, spid, update }: LiveUpdate): Held {
  const group = getPlayByPlayGroup(spid)
  const rows = (update?.statisticsV2 ?? []).filter((row) => row?.stgnam === group)
  if (!rows.length) return held
  if (spid === BASKETBALL || spid === HOCKEY) {
    const playByPlay = getFormattedPlays(lid, spid, held.playByPlay, rows)
    return playByPlay === held.playByPlay ? held : { ...held, playByPlay }
  }
  const details = rows.filter((row) => row.grp === DRIVE_DETAIL)
  const plays = rows.filter((row) => row.grp !== DRIVE_DETAIL)
  return {
    ...held,
    plays: mergeEventStatistics(held.plays, plays),
    playDetails: mergeEventStatistics(held.playDetails, details),
  }
}
