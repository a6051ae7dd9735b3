import type { BetCardItem } from 'corvane-data-formatter'
import type { EventRecord } from 'corvane-data-formatter/wire'
import chunk from 'lodash/chunk'
import isUndefined from 'lodash/isUndefined'
import keyBy from 'lodash/keyBy'
import omitBy from 'lodash/omitBy'
import uniqBy from 'lodash/uniqBy'
import { writeBatch, type CollectionRef, type DocumentRef, type OnKept } from '@/platform/cloudStore'
import { isCancel, type CancelToken } from '@/platform/http'
import { askOddsInChunks } from '@/services/requests/askOdds'
import { cloudCollections, getUserDocRef } from '@/services/cloudCollections'
import { betCardEventsQuery } from '@/services/queries/events'
import { sendQueryFailure } from '@/services/queryFailure'
import { readEvents, type EventsAnswer } from '@/services/readEvents'
import * as types from '../actionTypes/betCardActionTypes'
import type { AppThunk } from '../store'
import type { NewBetItem } from './betItemBuilder'

/** The legs of all users' bets; a query must ask for the user's own. */
export const getCustomBetsSettings = (): CollectionRef => getUserDocRef(cloudCollections.CUSTOM_BETS_COLLECTION)

interface BetsEventsArguments {
  eid: number[]
  /** Asks for events of competitions. */
  ipc?: true
}

const EVENTS_IN_REQUEST = 50
const FAILURE = 'BetCard Events query failed or responded with errors'

async function requestBetsEvents(
  { eid, ...others }: BetsEventsArguments,
  cancelToken: CancelToken,
): Promise<EventRecord[]> {
  type Answer = { eventsV2: EventsAnswer }
  const chunks = chunk(eid, EVENTS_IN_REQUEST)
  const answers = await askOddsInChunks<Answer>(betCardEventsQuery, others, chunks, FAILURE, cancelToken)
  return answers.flatMap(({ eventsV2 }) => readEvents(eventsV2?.events))
}

/** Loads the events of tracked bets. After a failure they count as loaded as well, so that the card stops waiting. */
export const getBetsEvents =
  (wanted: BetsEventsArguments, cancelToken: CancelToken): AppThunk<Promise<'' | Record<string, never>>> =>
  async (dispatch) => {
    const loaded = Object.fromEntries(wanted.eid.map((eid) => [eid, true as const]))
    dispatch({ type: types.GET_BETS_EVENTS })
    try {
      const events = keyBy(uniqBy(await requestBetsEvents(wanted, cancelToken), 'eid'), 'eid')
      dispatch({ type: types.GET_BETS_EVENTS_SUCCESS, payload: { events, loaded } })
      return ''
    } catch (error) {
      // What was cancelled has to be asked for again.
      dispatch({ type: types.GET_BETS_EVENTS_FAILURE, payload: { loaded: isCancel(error) ? {} : loaded } })
      sendQueryFailure(wanted, error, 'getBetsEvents', 'betCardEventsQuery')
      return {}
    }
  }

/** Lets the card name a new bet's game at once, also without a connection. The whole event is still to be loaded. */
export const showTrackedEvent =
  (event: EventRecord): AppThunk<void> =>
  (dispatch, getState) => {
    if (getState().betCard.betsEvents[event.eid]) return
    dispatch({ type: types.GET_BETS_EVENTS_SUCCESS, payload: { events: { [event.eid]: event }, loaded: {} } })
  }

export type LegId = Pick<BetCardItem, 'betId'>

export const legRef = (id: string, { betId }: LegId): DocumentRef => getCustomBetsSettings().doc(`${id}_${betId}`)

export async function onAddCustomBet(item: BetCardItem | NewBetItem, onKept?: OnKept): Promise<void> {
  await writeBatch().set(legRef(item.id, item), omitBy(item, isUndefined)).commit(onKept)
}

/** Removes legs of a settled bet from the card. Their documents stay, or a phone that was away could bring them back. */
export async function onDisableCustomBets(id: string, legs: readonly LegId[]): Promise<void> {
  const batch = writeBatch()
  legs.forEach((leg) => batch.update(legRef(id, leg), { isDeleted: true }))
  await batch.commit()
}

/** The same for a pending bet. */
export const onRemoveCustomBets = onDisableCustomBets
