/*
 * Defines the tabs of the player screen and the scroll helpers that go with them.
 */
import { useStaticScroll, type TabDefinition } from '@/ui/scaffolds'
import { GameLog } from './gameLog/GameLog'
import { Injury } from './Injury'
import { PlayerProps } from './PlayerProps'

export const InjuryTab = 'injuries'
export const PlayerPropsTab = 'props'
export const GameLogTab = 'gameLog'

export const TABS: TabDefinition[] = [
  { key: InjuryTab, name: InjuryTab, label: 'INJURY NEWS', component: Injury },
  { key: PlayerPropsTab, name: PlayerPropsTab, label: 'PLAYER PROPS', component: PlayerProps },
  { key: GameLogTab, name: GameLogTab, label: 'GAME LOG', component: GameLog },
]

/**
 * Keys follow the order of `TABS`, so change both together. The hooks must run in the same order
 * on every render.
 */
export const useTabRefs = () => [
  useStaticScroll(InjuryTab),
  useStaticScroll(PlayerPropsTab),
  useStaticScroll(GameLogTab),
]
