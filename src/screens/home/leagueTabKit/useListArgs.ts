import { useEffect, useEffectEvent, useReducer } from 'react'
import { useSelector } from 'react-redux'
import { useEffectWithoutMount, useToday } from '@/state/hooks'
import type { RootState } from '@/state/store'
import type { SeasonWeek } from '@/ui/calendar'
import { isSameWeek, type Seasons } from './period'
import type { LeagueMetadata } from '../types'
import {
  getFirstPeriod,
  isOnFirstPeriod,
  reduceListArgs,
  toHeldArgs,
  toListArgs,
  type HeldArgs,
  type ListAction,
  type ListSource,
} from './listArgs'

const NO_SEASONS: Seasons = {}

type ListArgsInput<Own> = {
  metadata: LeagueMetadata
  scrollToTop: () => Promise<void>
  /** Empties the list: before the user's choice loads, and when the tab closes. */
  onClean: () => void
  /** What the tab adds to the day or week for a menu entry, such as its market. */
  toOwn: () => Own
  /** For a tab that starts on another day or week than the league's current one. */
  toFirstPeriod?: Parameters<typeof toListArgs>[3]
}

/** What a list tab shows: the day or week, and the tab's own choices. Each change of `args.update` is to be loaded. */
export function useListArgs<Own extends object>(input: ListArgsInput<Own>) {
  const { metadata, scrollToTop, onClean, toOwn, toFirstPeriod = getFirstPeriod } = input
  const catid = useSelector(({ settings }: RootState) => settings.catid)
  const timezone = useSelector(({ settings }: RootState) => settings.timezone)
  const seasons = useSelector((state: RootState) => state.seasons.seasonsByLeague[metadata.predominantLID])

  const today = useToday(timezone)
  const phoneToday = useToday()
  const source: ListSource<Own> = { metadata, catid, timezone, today, toOwn }
  const [held, dispatch] = useReducer(
    (args: HeldArgs<Own>, action: ListAction<Own>) => reduceListArgs(args, action, source),
    source,
    toHeldArgs,
  )
  const args = toListArgs(held, metadata, seasons ?? NO_SEASONS, toFirstPeriod, phoneToday)

  // While drawing, so that no frame shows one league in another's market or a day of another zone.
  if (held.id !== metadata.id) dispatch({ type: 'SET_METADATA' })
  else if (held.catid !== catid || held.timezone !== timezone) dispatch({ type: 'SET_REGION' })
  else if (held.today !== today) dispatch({ type: 'SET_TODAY', isOnFirst: isOnFirstPeriod(args) })

  const { lastArgsUpdate, lastPeriodUpdate } = held
  useEffectWithoutMount(() => void scrollToTop(), [lastArgsUpdate, lastPeriodUpdate])

  const clean = useEffectEvent(onClean)
  // Under another league at once: its own load may have to wait for its seasons. No region shows another one's prices.
  useEffect(() => () => clean(), [held.id, held.catid])

  const choose = (action: ListAction<Own>) => {
    onClean()
    dispatch(action)
  }
  return {
    args,
    setDate: (date: number) => choose({ type: 'SET_DATE', date, isFastForwarded: false }),
    /** For the first load, which may find games on another day only. */
    moveToDate: (date: number) => choose({ type: 'SET_DATE', date, isFastForwarded: true }),
    setSeason: (season: SeasonWeek) => {
      // The current week isn't kept as a choice, so that the list moves on with it.
      choose({ type: 'SET_SEASON', season: isSameWeek(season, args.initialSeason) ? {} : season })
    },
    setOwn: (own: Partial<Own>) => choose({ type: 'SET_OWN', own }),
    /** What a load chose by itself: it is loaded already. */
    keepOwn: (own: Partial<Own>) => dispatch({ type: 'SET_OWN', own, isLoaded: true }),
  }
}
