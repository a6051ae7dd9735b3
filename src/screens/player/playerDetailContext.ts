import { createContext, useContext } from 'react'
import type { PlayerDetails } from '@/services/eventData/details'
import type { PlayerRouteParams } from '@/state/routes'
import type { getPropsHeader } from './playerTexts'

type Details = NonNullable<PlayerDetails['playerDetails']>

/** The player of a player screen, for its pages. */
type PlayerDetailValue = Pick<PlayerRouteParams, 'pid' | 'seid' | 'event'> &
  Details & {
    /** Until the details have come. His position and team decide what the game log asks for. */
    loading: boolean
    /** Absent while nobody knows the player's name. */
    header: ReturnType<typeof getPropsHeader> | undefined
  }

export const PlayerDetailContext = createContext({} as PlayerDetailValue)

export const usePlayerDetail = (): PlayerDetailValue => useContext(PlayerDetailContext)
