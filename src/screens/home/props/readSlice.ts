/*
 * Gives each of the four props and futures sub-tabs its own store slice.
 */
import {
  GAME_PROPS_TAB,
  PLAYER_FUTURES_TAB,
  PLAYER_PROPS_TAB,
  TEAM_FUTURES_TAB,
  type SubTabName,
} from '@/state/homeTabs'
import type { RootState } from '@/state/store'

/**
 * The literal values let readSlice return the type of these slices, not of every store part.
 */
const SLICES = {
  [GAME_PROPS_TAB]: 'gamePropsScreen',
  [PLAYER_PROPS_TAB]: 'playerPropsScreen',
  [TEAM_FUTURES_TAB]: 'teamFuturesScreen',
  [PLAYER_FUTURES_TAB]: 'playerFuturesScreen',
} as const satisfies Record<SubTabName, keyof RootState>

/** The part of the store that a sub-tab fills. */
export const readSlice = (state: RootState, subTab: SubTabName) => state[SLICES[subTab]]
