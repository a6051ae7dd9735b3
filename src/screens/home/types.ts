import type { MarketGroupConfig } from '@/services/routing/types'
import type { MarketType } from '@/state/marketType'
import type { StickyTabItem } from '@/ui/scaffolds/types'

export type { MarketType }

export type MarketGroup = Omit<MarketGroupConfig, 'marketTypes'> & { marketTypes?: Record<string, MarketType> }

export type MarketGroups = Record<string, MarketGroup>

/** A league, the Today page, or a group whose `options` are entries again. */
export type HomeMenuEntry = {
  id: number | string
  label: string
  shortLabel: string
  image: string
  /** Absent in a group. */
  leagues?: readonly number[]
  /** The leagues whose seasons are loaded as soon as the entry is shown. */
  leagueSeasons?: readonly number[]
  options: readonly (HomeMenuEntry | StickyTabItem)[]
}

/** An entry that can be shown: its options are its tabs. */
export type LeagueEntry = Omit<HomeMenuEntry, 'options'> & {
  leagues: readonly number[]
  leagueSeasons: readonly number[]
  options: readonly StickyTabItem[]
}

/** One league of a list tab. */
export type LeagueListItem = {
  lid: number
  spid?: number
  name?: string
  shortName?: string
  /** College divisions with the conferences of each. */
  divisions: Record<string, number[]>
}

/** The shown menu entry as the home tabs know it. Another record with the same `id` is no reason to start over. */
export type LeagueMetadata = Pick<
  LeagueEntry,
  'id' | 'label' | 'shortLabel' | 'image' | 'options' | 'leagueSeasons'
> & {
  leagues: LeagueListItem[]
  /** The league whose markets and sport the entry uses. */
  predominantLID: number
  predominantSPID?: number
  marketGroups: MarketGroups
  /** The props and futures pages; none on the Today page. */
  marketPages: MarketGroups
  defaultGroup?: MarketGroup
  defaultType?: MarketType
}
