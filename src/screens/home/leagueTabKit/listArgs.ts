import { LEAGUES_WITH_SEASON_CALENDAR, TODAY } from '@/rules'
import {
  getDayPeriod,
  getInitialWeek,
  getWeekPeriod,
  isSameWeek,
  moveDayToZone,
  type ChosenWeek,
  type Period,
  type Seasons,
} from './period'
import type { LeagueMetadata } from '../types'

/** The menu entry and the settings that a list is made for. `toOwn` gives what the tab adds to the day or week. */
export type ListSource<Own> = {
  metadata: LeagueMetadata
  /** The user's betting region. */
  catid: number
  timezone: string
  /** The start of today, in milliseconds. */
  today: number
  toOwn: () => Own
}

type Stamps = {
  /** Numbers of changes, counted together: each change starts a load, and the highest number tells of which kind. */
  lastMetadataUpdate: number
  lastArgsUpdate: number
  lastPeriodUpdate: number
}

export type HeldArgs<Own> = Stamps &
  Pick<ListSource<Own>, 'catid' | 'timezone' | 'today'> & {
    /** The menu entry that the arguments were made for. */
    id: number | string
    /** The day that the user chose, or that the list moved to by itself. */
    date?: number
    /** Where "Today" leads, once the list has moved. */
    initialDate?: number
    isFastForwarded: boolean
    season: ChosenWeek
    own: Own
  }

/** What a list tab shows. */
export type ListArgs<Own = unknown> = Own &
  Stamps &
  Period & {
    timezone: string
    /** The highest of the stamps. */
    update: number
    /** The start of the shown day, in milliseconds. */
    date: number
    /** The day that "Today" leads back to: today, or the day that the first load moved to. */
    initialDate: number
    /** Whether the user chose the shown day. Until then the list may move to the first day with games. */
    isDayChosen: boolean
    /** The shown week; empty for leagues played by day, and while the seasons of others are not there. */
    season: ChosenWeek
    initialSeason: ChosenWeek
    seasons: Seasons
    /** Played by week and not by day. */
    isLeagueBySeason: boolean
  }

/** Whether a list stands where "Today" or "This Week" leads, and not on a day or week that the user chose. */
export const isOnFirstPeriod = (
  args: Pick<ListArgs, 'season' | 'initialSeason' | 'isLeagueBySeason'> & Record<'date' | 'initialDate', number | null>,
): boolean => (args.isLeagueBySeason ? isSameWeek(args.season, args.initialSeason) : args.date === args.initialDate)

export type ListAction<Own> =
  | { type: 'SET_METADATA' }
  | { type: 'SET_REGION' }
  | { type: 'SET_TODAY'; isOnFirst: boolean }
  | { type: 'SET_DATE'; date: number; isFastForwarded: boolean }
  | { type: 'SET_SEASON'; season: ChosenWeek }
  /** `isLoaded`: the change came with a load, and starts none. */
  | { type: 'SET_OWN'; own: Partial<Own>; isLoaded?: boolean }

export const toHeldArgs = <Own>({ metadata, catid, timezone, today, toOwn }: ListSource<Own>): HeldArgs<Own> => ({
  id: metadata.id,
  catid,
  timezone,
  today,
  isFastForwarded: false,
  season: {},
  own: toOwn(),
  lastMetadataUpdate: 1,
  lastArgsUpdate: 0,
  lastPeriodUpdate: 0,
})

const toLatestUpdate = ({ lastMetadataUpdate, lastArgsUpdate, lastPeriodUpdate }: Stamps): number =>
  Math.max(lastMetadataUpdate, lastArgsUpdate, lastPeriodUpdate)

/** Counts up with each change that has to load: two changes of one millisecond are two all the same. */
export function reduceListArgs<Own>(
  args: HeldArgs<Own>,
  action: ListAction<Own>,
  source: ListSource<Own>,
): HeldArgs<Own> {
  const stamp = toLatestUpdate(args) + 1
  switch (action.type) {
    case 'SET_METADATA': {
      const { lastArgsUpdate, lastPeriodUpdate } = args
      return { ...toHeldArgs(source), lastMetadataUpdate: stamp, lastArgsUpdate, lastPeriodUpdate }
    }
    case 'SET_REGION': {
      const { catid, timezone } = source
      const move = (date: number) => moveDayToZone(date, args.timezone, timezone)
      return {
        ...args,
        catid,
        timezone,
        today: move(args.today),
        date: args.date && move(args.date),
        initialDate: args.initialDate && move(args.initialDate),
        lastArgsUpdate: stamp,
      }
    }
    case 'SET_TODAY': {
      const { today } = source
      if (!action.isOnFirst) return { ...args, today, initialDate: undefined }
      const { own, lastArgsUpdate, lastPeriodUpdate } = args
      return { ...toHeldArgs(source), own, lastMetadataUpdate: stamp, lastArgsUpdate, lastPeriodUpdate }
    }
    case 'SET_DATE': {
      const { date, isFastForwarded } = action
      const initialDate = isFastForwarded ? date : args.initialDate
      return { ...args, date, initialDate, isFastForwarded, lastPeriodUpdate: stamp }
    }
    case 'SET_SEASON':
      return { ...args, season: action.season, lastPeriodUpdate: stamp }
    case 'SET_OWN': {
      const own = { ...args.own, ...action.own }
      return { ...args, own, lastArgsUpdate: action.isLoaded ? args.lastArgsUpdate : stamp }
    }
  }
}

/** Where a list starts when the user has chosen nothing yet. */
export type FirstPeriod = { date?: number; season?: ChosenWeek }

/** Days are those of the user's zone, but weeks turn at the phone's own midnight. */
type ToFirstPeriod = (seasons: Seasons, phoneToday: number, today: number, timezone: string) => FirstPeriod

export const getFirstPeriod: ToFirstPeriod = (seasons, phoneToday) => ({ season: getInitialWeek(seasons, phoneToday) })

const NO_WEEK: ChosenWeek = {}

export function toListArgs<Own>(
  held: HeldArgs<Own>,
  { id, leagues, predominantLID }: LeagueMetadata,
  seasons: Seasons,
  toFirstPeriod: ToFirstPeriod,
  phoneToday: number,
): ListArgs<Own> {
  const { own, today, timezone, lastMetadataUpdate, lastArgsUpdate, lastPeriodUpdate } = held
  const isLeagueBySeason = id !== TODAY && leagues.length === 1 && LEAGUES_WITH_SEASON_CALENDAR.includes(predominantLID)
  const first = toFirstPeriod(seasons, phoneToday, today, timezone)
  const initialDate = held.initialDate ?? first.date ?? today
  const date = held.date ?? initialDate
  const initialSeason = (isLeagueBySeason && first.season) || NO_WEEK
  const season = held.season.egid === undefined ? initialSeason : held.season
  return {
    ...own,
    ...(isLeagueBySeason ? getWeekPeriod(seasons, season) : getDayPeriod(date, timezone)),
    timezone,
    date,
    initialDate,
    isDayChosen: held.date !== undefined && !held.isFastForwarded,
    season,
    initialSeason,
    seasons,
    isLeagueBySeason,
    lastMetadataUpdate,
    lastArgsUpdate,
    lastPeriodUpdate,
    update: toLatestUpdate(held),
  }
}
