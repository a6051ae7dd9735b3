import type { ChosenWeek, Period, Seasons } from '../period'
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

/** What the user and the menu chose, as the tab holds it. */
export type HeldArgs = {
  /** The menu entry that the arguments were made for. */
  id: number | string
  /** The settings that they were made for. */
  region: string
  timezone: string
  /** The start of the shown day, in milliseconds. */
  date: number
  /** The day that "Today" leads back to: today, or the day that the first load moved to. */
  initialDate: number
  /** Whether the list moved to the shown day by itself. */
  isFastForwarded: boolean
  season: ChosenWeek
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
  /** Played by week and not by day. */
  isLeagueBySeason: boolean
  /** Numbers of changes, counted together: each change starts a load, and the highest number tells of which kind. */
  lastMetadataUpdate: number
  lastArgsUpdate: number
  lastPeriodUpdate: number
}

export type ListTabArgs = HeldArgs & Period & { seasons: Seasons; initialSeason: ChosenWeek }
