/*
 * Cuts the menu down to what is configured and finds the entry of a league in it. Both walk the
 * tree by recursion: groups are entered, while a league entry is an end point whose options are
 * only tabs.
 */
import type { LeagueConfig } from '@/services/routing/types'
import type { StickyTabItem } from '@/ui/scaffolds/types'
import type { HomeMenuEntry, LeagueEntry } from '../types'

type Option = HomeMenuEntry | StickyTabItem

export const isLeagueEntry = (option: Option): option is LeagueEntry => 'leagues' in option && Boolean(option.leagues)

/** Cuts the menu down to the leagues that are configured. What has nothing left to show is dropped. */
export function getValidatedMenu<Entry extends Option>(
  entries: readonly Entry[],
  types: Readonly<Record<string, LeagueConfig>>,
): Entry[] {
  return entries.flatMap((entry) => {
    // The menu is a shared constant, so the fields are replaced on a shallow copy. A tab item has
    // neither field and passes through unchanged.
    const kept = { ...entry }
    if ('options' in kept) {
      kept.options = getValidatedMenu(kept.options, types)
      if (!kept.options.length) return []
    }
    if ('leagues' in kept && kept.leagues) {
      kept.leagues = kept.leagues.filter((lid) => types[lid])
      if (!kept.leagues.length) return []
    }
    return [kept]
  })
}

/** The first entry that shows the league, also inside a group. */
export function getLeagueFromOptions(lid: number | string, entries: readonly Option[]): LeagueEntry | undefined {
  for (const entry of entries) {
    // The id may come as text: Number turns '5' into 5 before the comparison.
    const isMatch = isLeagueEntry(entry) && entry.leagues.includes(Number(lid))
    const found = isMatch
      ? entry
      : 'options' in entry && !isLeagueEntry(entry) && getLeagueFromOptions(lid, entry.options)
    if (found) return found
  }
  return undefined
}

export function getLeagueFromID(id: number | string, entries: readonly HomeMenuEntry[]): LeagueEntry | undefined {
  for (const entry of entries) {
    // Searching the options and not the entry itself keeps Today from answering for the NFL: its
    // options are tabs, so the loop goes on to the league's own entry.
    const found = entry.id === id && isLeagueEntry(entry) ? entry : getLeagueFromOptions(id, entry.options)
    if (found) return found
  }
  return undefined
}
