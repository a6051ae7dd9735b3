import type { EventRecord } from 'corvane-data-formatter/wire'
import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { useDispatch, useSelector } from 'react-redux'
import { isFinal, type EventGridRow } from '@/rules'
import { createChannels } from '@/services/live/liveChannels'
import { SUBSCRIPTION_TYPE } from '@/services/live/subscriptionTypes'
import type { MaxSequences } from '@/services/maxSequences'
import { useLatestLoad, useLiveRows, useOffSeason } from '@/state/hooks'
import { isHigher } from '@/state/live/liveUpdaters'
import type { EventRouteParams } from '@/state/routes'
import type { AppDispatch, RootState } from '@/state/store'
import type { EventDetailValue } from '../eventScreenContexts'
import { applyEventUpdates } from './applyEventUpdates'
import { requestEventWithRetries } from './requestEvent'
import { requestSeasons } from './requestSeasons'

type LiveEvent = {
  rawEvent: EventRecord | null
  formattedEvent: EventGridRow | null
  /** Of the last load. Live rows leave them as they are, or each would join the service anew. */
  maxSequences: MaxSequences | null
  loadingEvent: boolean
  loadingSeasons: boolean
  longGaps: number
}

const LOADING = { loadingEvent: true, loadingSeasons: true }
const NOTHING: LiveEvent = { rawEvent: null, formattedEvent: null, maxSequences: null, longGaps: 0, ...LOADING }
const LIVE_STATISTICS = ['qvLeaguePage', 'txScoreboard']

/** The one holder of the screen's game: loads it with its league's seasons and keeps it live. */
export function useLiveEvent(navProps: EventRouteParams) {
  const { eid, lid, marketFormat } = navProps
  const dispatch = useDispatch<AppDispatch>()
  const timezone = useSelector(({ settings }: RootState) => settings.timezone)
  const oddsFormat = useSelector(({ settings }: RootState) => settings.oddsFormatType)
  const sportsbooks = useSelector((state: RootState) => state.sportsbooks.sportsbooks)
  const settings = { timezone, oddsFormat, sportsbooks, marketFormat }

  const eventLoads = useLatestLoad()
  const seasonLoads = useLatestLoad()
  const [{ maxSequences, ...held }, setHeld] = useState(NOTHING)
  /** Of all that has come of the game itself. What is held tells it too late: live rows are drawn a moment after they came. */
  const newestSequence = useRef(0)
  const noteSequence = ({ sequence }: EventRecord) => {
    if (isHigher(sequence, newestSequence.current)) newestSequence.current = Number(sequence)
  }

  // What failed is tried again later, and meanwhile the game that was held stays.
  const load = () => {
    void eventLoads.runUntilLoaded(
      async (cancelToken, failures) => {
        const loaded = await requestEventWithRetries(navProps, settings, cancelToken, failures)
        // Just after the end of a game the service may still answer that it is played.
        if (isHigher(newestSequence.current, loaded.rawEvent.sequence)) {
          throw new Error('The game is older than the held one')
        }
        return loaded
      },
      {
        onLoaded(loaded) {
          noteSequence(loaded.rawEvent)
          setHeld((last) => ({ ...last, ...loaded, loadingEvent: false }))
        },
        onFailed: () => setHeld((last) => ({ ...last, loadingEvent: false })),
      },
    )
    const endSeasons = () => setHeld((last) => ({ ...last, loadingSeasons: false }))
    void seasonLoads.runUntilLoaded((cancelToken) => dispatch(requestSeasons({ lid, timezone }, cancelToken)), {
      onLoaded: endSeasons,
      onFailed: endSeasons,
    })
  }
  const loadFirst = useEffectEvent(load)
  useEffect(() => loadFirst(), [])
  const onRequestData = () => {
    setHeld((last) => ({ ...last, ...LOADING }))
    load()
  }

  const channels = createChannels([eid])
  useLiveRows({
    key: 'Event Modal 🍀',
    maxSequences,
    request: {
      [SUBSCRIPTION_TYPE.EVENT]: channels,
      [SUBSCRIPTION_TYPE.SCORES]: channels,
      [SUBSCRIPTION_TYPE.STATISTICS]: createChannels([eid], LIVE_STATISTICS),
    },
    onRows: (batch) => {
      batch.events?.forEach(noteSequence)
      setHeld((last) => applyEventUpdates(last, batch, settings))
      // The teams' new records and the pitchers who decided the game come with another load alone.
      if (!isFinal(held.rawEvent?.es) && batch.events?.some(({ es }) => isFinal(es))) load()
    },
    onReconnect: (isGapTooLong) => {
      if (!isGapTooLong) return
      // Behind what is shown: a screen that gives way would lose the reader's place.
      setHeld((last) => ({ ...last, longGaps: last.longGaps + 1 }))
      load()
    },
  })

  const detail: EventDetailValue = {
    ...held,
    ...useOffSeason({ event: held.rawEvent }),
    navProps,
    sportsbooks,
    loadingCore: held.loadingEvent || held.loadingSeasons,
  }
  return { detail, onRequestData }
}
