import type { EventRecord, StatisticRow } from 'corvane-data-formatter/wire'
import { useState } from 'react'
import { LIVE_OR_DELAYED_STATUS } from '@/rules'
import { createChannels } from '@/services/live/liveChannels'
import { useEffectWithoutMount, useLatestLoads, useLiveRows, useLoad } from '@/state/hooks'
import { applyLiveUpdate } from '@/state/plays/applyLiveUpdate'
import type { FormattedPlays } from '@/state/plays/getFormattedPlays'
import { loadDriveDetails, loadEventPlays, NO_EVENT_PLAYS, type DriveKey } from '@/state/plays/loadEventPlays'
import { getPlayByPlayGroup } from '@/state/plays/playByPlayGroups'
import { useWhileShown } from '@/ui/scaffolds'

/** Plays of basketball and hockey, one record each. */
export interface NewPlays {
  loading: boolean
  playByPlay: FormattedPlays
}

/** At-bats, drives and the plays within the drives, as the service's rows. */
export interface OldPlays {
  loading: boolean
  plays: readonly StatisticRow[]
  playDetails: readonly StatisticRow[]
  /** The drives whose plays are on their way. */
  loadingDetails: readonly DriveKey[]
}

/**
 * The plays of an event, kept live while it is played. The event's league tells which of the two forms they have. A page
 * that nobody sees keeps the plays that it showed. For another event, mount anew with a `key`.
 */
export function usePlayByPlay(event: EventRecord) {
  const { eid, lid, spid, es } = event
  const { data, loading, waiting, refresh, change } = useLoad('usePlayByPlay', NO_EVENT_PLAYS, (cancelToken) =>
    loadEventPlays(event, cancelToken),
  )

  const isPlayed = LIVE_OR_DELAYED_STATUS.includes(es ?? '')
  useLiveRows({
    key: '🏀 PlayByPlay',
    request: { statistics: isPlayed ? createChannels([eid], [getPlayByPlayGroup(spid)]) : [] },
    maxSequences: data.maxSequences,
    onRows: (update) => change((held) => applyLiveUpdate(held, { lid, spid, update })),
    onReconnect: (isGapTooLong) => void (isGapTooLong && refresh()),
  })
  // The last plays can come after the word that the game is over, when nobody listens any more.
  useEffectWithoutMount(() => {
    if (!isPlayed) void refresh()
  }, [isPlayed])

  const driveLoads = useLatestLoads<DriveKey>()
  const [loadingDetails, setLoadingDetails] = useState<OldPlays['loadingDetails']>([])
  const getPlayDetailsOld = (drive: DriveKey) => {
    setLoadingDetails((held) => [...held, drive])
    void driveLoads(drive).runUntilLoaded((cancelToken) => loadDriveDetails(eid, drive, cancelToken), {
      onLoaded: (join) => {
        change(join)
        setLoadingDetails((held) => held.filter((each) => each !== drive))
      },
      onFailed: (error) => console.log('🚀 ~ getPlayDetailsOld ~ error:', error),
    })
  }

  const { playByPlay, plays, playDetails } = useWhileShown(data)
  const newPlayByPlay: NewPlays = { loading, playByPlay }
  const oldPlayByPlay: OldPlays = { loading, plays, playDetails, loadingDetails }
  return { waiting, newPlayByPlay, oldPlayByPlay, getPlayDetailsOld }
}
