import type { ListArgs } from '../leagueTabKit/listArgs'
import type { MarketGroup, MarketType } from '../types'

export type ChosenDivision = { id?: number | readonly number[]; name?: string }
export type ChosenConference = { id?: number; name?: string; shortName?: string }

type EntryNames = { name?: string; divisionName?: string; divisionShortName?: string }

/** A division of a college league, or one of its conferences. */
export type ConferenceSelectorEntry = EntryNames & {
  divisionID: number | readonly number[]
  isConference?: true
  conferenceID?: number
  conferenceName?: string
  conferenceShortName?: string
  favoriteShortName?: string
  isTopConference?: boolean
}

/** What the odds tab shows beside the day or week. */
export type OddsArgs = {
  division: ChosenDivision
  conference: ChosenConference
  marketType: MarketType
  marketGroup: MarketGroup
  marketTypes: readonly MarketType[]
  marketGroups: readonly MarketGroup[]
  /** Each league's own market for the chosen type and period; leagues without one have no entry. */
  marketTypeByLeague: Readonly<Record<string, MarketType>>
  /** Leagues of one sport with one market, which one request asks for. */
  isSingleSport: boolean
  isSingleLeague: boolean
  isCollageLeague: boolean
}

export type ListTabArgs = ListArgs<OddsArgs>
