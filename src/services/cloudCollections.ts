import type { OddsFormat } from '@/rules'
import { collection, type CollectionRef, type DocumentRef } from '@/platform/cloudStore'

/** The names of the cloud store's tree: ("userOwner" | "public") / one document / collections. */
export const cloudCollections = {
  USER_OWNER_COLLECTION: 'userOwner',
  READ_AND_WRITE: 'readAndWrite',
  USER_SETTINGS_COLLECTION: 'Settings',
  FAVORITE_EVENTS_COLLECTION: 'Favorites',
  EVENTS: 'events',
  CUSTOM_BETS_COLLECTION: 'BetCardItems',
  PUBLIC_COLLECTION: 'public',
  PUBLIC_READ: 'publicRead',
  DAILY_LEADERBOARD: 'dailyLeaderboard',
  WEEKLY_LEADERBOARD: 'weeklyLeaderboard',
} as const

/** One for each user id. A field is absent until the user, or the first load, has set it. */
export interface UserSettingsDoc {
  region?: string
  /** As it was when written; on load it is always found again from `region`. */
  catid?: number
  /** May hold ids of the old numbering. */
  preferredBooks?: number[]
  /** The user's own order of each region's books, by region category. */
  sportsbooksOrder?: Record<string, number[]>
  username?: string
  isGeneratedUsername?: boolean
  statesMessageDisplayed?: boolean
  sortBy?: string
  timezone?: string
  oddsFormatType?: OddsFormat
  /** Digits. */
  defaultRisk?: string
}

/** Its presence marks the event, whose id is the document's, as a favourite. */
export interface FavoriteEventDoc {
  /** Start of the event, milliseconds. */
  date: number
}

export interface DailyLeaderboardDoc {
  /** User ids of the day, best first. */
  ranking: string[]
}

export interface LeaderboardEntry {
  userId: string
  rank: number
  username: string
  win: number
  loss: number
  push: number
  units: number
  actionPoints: number
}

const { USER_OWNER_COLLECTION, READ_AND_WRITE, PUBLIC_COLLECTION, PUBLIC_READ } = cloudCollections

/** Where all data of the users is found: a collection, or one document of it. */
export function getUserDocRef(name: string): CollectionRef
export function getUserDocRef(name: string, id: string): DocumentRef
export function getUserDocRef(name: string, id?: string): CollectionRef | DocumentRef {
  const named = collection(`${USER_OWNER_COLLECTION}/${READ_AND_WRITE}/${name}`)
  // An id that is there but empty must fail in `doc`: the collection holds every user's documents.
  return id === undefined ? named : named.doc(id)
}

export function getPublicRef(name: string): CollectionRef {
  return collection(`${PUBLIC_COLLECTION}/${PUBLIC_READ}/${name}`)
}
