import { optionsTableLinesUpdater } from 'corvane-data-formatter'
import type { EventRecord, Maybe } from 'corvane-data-formatter/wire'
import type { LiveUpdateBatch } from '@/services/live/subscriptionTypes'
import type { MaxSequences } from '@/services/maxSequences'
import { composeActionTypes, type SubTabActionTypes, type SubTabSlice } from '../actionTypes/subTabActionTypes'
import { setLiveUpdates, type EventsMap } from '../live/liveUpdaters'
import { createReducer } from './createReducer'

/** Event id to line group to the entries of its entities, as the options tables show them. */
export type LinesByEvent = Parameters<typeof optionsTableLinesUpdater>[0]['linesByEid']

interface SubTabScreenState {
  events: EventsMap<EventRecord>
  lines: LinesByEvent
  maxSequences: MaxSequences
  loadedEvents: boolean
  loadedLines: boolean
}

const initial: SubTabScreenState = {
  events: {},
  lines: {},
  maxSequences: {},
  loadedEvents: false,
  loadedLines: false,
}

interface SubTabPayloads {
  events: undefined
  eventsSuccess: Pick<SubTabScreenState, 'events' | 'maxSequences'>
  eventsFailure: undefined
  lines: undefined
  linesSuccess: Pick<SubTabScreenState, 'lines'>
  linesFailure: undefined
  cleanEvents: undefined
  liveUpdateEvents: {
    /** Sportsbook accounts whose lines count. */
    paids: readonly number[]
    update: LiveUpdateBatch
    marketGroup?: Maybe<string>
  }
}

type PayloadsOfAll = { [Name in keyof SubTabPayloads as SubTabActionTypes[Name]]: SubTabPayloads[Name] }

declare module './createReducer' {
  // eslint-disable-next-line @typescript-eslint/no-empty-object-type
  interface Payloads extends PayloadsOfAll {}
}

/** Game props, player props, team futures and player futures work alike; each slice answers its own action types. */
export default function subTabScreenReducer(slice: SubTabSlice) {
  // All four carry the same, so that the compiler may check them by the names of one.
  const types = composeActionTypes(slice as 'GAME_PROPS')
  return createReducer<SubTabScreenState>(initial, {
    [types.cleanEvents]: () => initial,
    [types.events]: (state) => ({ ...state, loadedEvents: false }),
    [types.eventsSuccess]: (state, { events, maxSequences }) => ({
      ...state,
      events: events ?? {},
      maxSequences: maxSequences ?? {},
      loadedEvents: true,
    }),
    [types.eventsFailure]: (state) => ({ ...state, loadedEvents: true }),
    [types.lines]: (state) => ({ ...state, loadedLines: false }),
    [types.linesSuccess]: (state, { lines }) => ({
      ...state,
      lines: lines ?? {},
      // Another record makes the socket join anew, which brings what was pushed while the lines were on their way.
      maxSequences: { ...state.maxSequences },
      loadedLines: true,
    }),
    [types.linesFailure]: (state) => ({ ...state, loadedLines: true }),
    [types.liveUpdateEvents]: (state, { update, paids, marketGroup }) => {
      const events = setLiveUpdates(state.events, update)
      let { lines } = state
      if (update.bestLines || update.currentLines) {
        const updates = {
          ...(update.bestLines && { bestLines: update.bestLines }),
          ...(update.currentLines && { currentLines: update.currentLines }),
        }
        lines = optionsTableLinesUpdater({
          paids: paids ?? [],
          updates,
          marketGroupType: marketGroup,
          linesByEid: lines,
        })
      }
      return events === state.events && lines === state.lines ? state : { ...state, events, lines }
    },
  })
}
