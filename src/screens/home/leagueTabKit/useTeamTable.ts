import isEmpty from 'lodash/isEmpty'
import uniq from 'lodash/uniq'
import { useSelector } from 'react-redux'
import type { LiveUpdateBatch } from '@/services/live/subscriptionTypes'
import { useNextEventsLiveUpdates, useShownSelector } from '@/state/hooks'
import type { TeamsWithNextEvents } from '@/state/slices/nextEvents'
import type { RootState } from '@/state/store'

type TeamTable = {
  /** Names the subscription in the log. */
  key: string
  /** Some of the last load may be missing still. */
  isIncomplete: boolean
  onUpdate: (batch: LiveUpdateBatch) => void
  onReload: () => void
}

/** The teams of a table with the next game of each, which is kept live. */
export function useTeamTable<Team>(
  read: (state: RootState) => TeamsWithNextEvents<Team>,
  { key, isIncomplete, onUpdate, onReload }: TeamTable,
) {
  const teams = useShownSelector((state) => read(state).teams)
  const hasTeams = useShownSelector((state) => read(state).loadedTeams)
  const nextEventsByPartid = useShownSelector((state) => read(state).nextEventsByPartid)
  const hasNextEvents = useShownSelector((state) => read(state).loadedNextEvents)

  useNextEventsLiveUpdates({
    key,
    eids: uniq(Object.values(nextEventsByPartid).map(({ eid }) => eid)),
    maxSequences: useSelector((state: RootState) => read(state).nextMaxSequences),
    updaterAction: onUpdate,
    reconnecterAction: onReload,
  })
  return {
    teams,
    nextEventsByPartid,
    isLoading: isIncomplete || !hasTeams,
    // Games that didn't come aren't games that there are none of, and those held stay until new ones are there.
    isLoadingNext: (isIncomplete || !hasNextEvents) && isEmpty(nextEventsByPartid),
  }
}
