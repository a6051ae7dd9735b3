import type { EventRecord, Maybe } from 'corvane-data-formatter/wire'
import type { FormattedEvent } from '@/rules'
import type { LiveUpdateBatch } from '@/services/live/subscriptionTypes'
import type { MaxSequences } from '@/services/maxSequences'
import { setLiveUpdates, type EventsMap } from '../live/liveUpdaters'

/** A team's next game as its row shows it. */
export interface NextEventSummary extends Pick<EventRecord, 'dt' | 'eid' | 'lid' | 'spid' | 'seid'> {
  contraryPartid: Maybe<number>
  /** Day and opponent. */
  description: string
  /** Power rankings only. */
  avgLine?: Maybe<string>
  edge?: number
}

export interface NextEvents {
  nextEvents: EventsMap<FormattedEvent>
  nextMaxSequences: MaxSequences
  nextEventsByPartid: Record<string, NextEventSummary>
}

/** Teams with each one's next game: what power rankings and standings share. */
export interface TeamsWithNextEvents<Team = unknown> extends NextEvents {
  teams: Team[]
  loadedTeams: boolean
  loadedNextEvents: boolean
}

export const noTeams: TeamsWithNextEvents<never> = {
  teams: [],
  loadedTeams: false,
  nextEvents: {},
  nextMaxSequences: {},
  loadedNextEvents: false,
  nextEventsByPartid: {},
}

/** What both answer alike, by what an action tells. */
export const handleTeams = <Team, State extends TeamsWithNextEvents<Team>>(initial: State) => ({
  clean: () => initial,
  teams: (state: State) => ({ ...state, loadedTeams: false }),
  teamsSuccess: (state: State, teams: Team[]) => ({ ...state, teams, loadedTeams: true }),
  teamsFailure: (state: State) => ({ ...state, loadedTeams: true }),
  events: (state: State) => ({ ...state, loadedNextEvents: false }),
  eventsSuccess: (state: State, payload: NextEvents) => ({ ...state, ...payload, loadedNextEvents: true }),
  eventsFailure: (state: State) => ({ ...state, loadedNextEvents: true }),
  liveUpdates: (state: State, batch: LiveUpdateBatch) => {
    const nextEvents = setLiveUpdates(state.nextEvents, batch)
    return nextEvents === state.nextEvents ? state : { ...state, nextEvents }
  },
})
