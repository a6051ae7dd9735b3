/*
 * Gives the column titles and the explanation above a standings or rankings table. Standings go by
 * market name, rankings have one header whose title depends on the league, and other tabs get
 * blank texts.
 */
import { MLB } from '@/rules'
import { storageKeys } from '@/services/storageKeys'
import { RANKINGS_TAB, STANDINGS_TAB } from '@/state/homeTabs'

type TableHeaderConfig = {
  left: string
  center: string
  right: string
  title: string
  description: string
  /** Remembers that the explanation has been closed. */
  storageKey?: string
}

const UNITS =
  "Units is the number of betting units won or lost by a team after factoring in the juice or vig. It can be used to compare the betting performance of a team without being affected by the player's bankroll."

/**
 * The right column is the one explained, so its label is also the explanation's title. The
 * standings headers share one storage key: closing the explanation under one market counts for the
 * others too.
 */
const standings = (left: string, center: string, right: string, description: string): TableHeaderConfig => ({
  left,
  center,
  right,
  title: right,
  description,
  storageKey: storageKeys.STANDING_DIFF_TOOLTIP,
})

const SPREAD = standings(
  'TEAM RANK',
  'ATS',
  'DIFF',
  "It's the average amount of points by which the team covers the spread (negative numbers are no-cover).",
)

/**
 * The keys have to match the market names passed to `getTableHeader`; `undefined` in the type
 * makes the lookup there provide a fallback.
 */
const STANDINGS: Readonly<Record<string, TableHeaderConfig | undefined>> = {
  Money: standings('TEAM RANK', 'SU', 'UNITS', UNITS),
  Winner: standings('TEAM RANK', 'ATS', 'UNITS', UNITS),
  Total: standings(
    'TEAM',
    'O/U',
    'AP O/U',
    'The number of net action points in games involving this team that went over and under the total.',
  ),
}

/**
 * Has no `storageKey`, and without one `useExplainOnce` opens nothing.
 */
const EMPTY: TableHeaderConfig = { left: '', center: '', right: '', title: '', description: '' }

export function getTableHeader(tab: string, marketName?: string | null, predominantLID?: number): TableHeaderConfig {
  // A missing or unlisted market name gets the spread header, so a new market needs an entry above
  // to show its own columns.
  if (tab === STANDINGS_TAB) return STANDINGS[marketName ?? ''] ?? SPREAD
  if (tab !== RANKINGS_TAB) return EMPTY
  // Built anew on each call, unlike the shared standings headers, so two results for this tab are
  // never the same object.
  return {
    left: 'TEAM RANKING',
    center: 'CHANGE',
    right: 'EDGE',
    title: predominantLID === MLB ? 'EDGE:' : 'BETTING EDGE:',
    description: 'We show your Edge by calculating the difference between the Avg Line and the Power Line.',
    storageKey: storageKeys.POWER_EDGE_TOOLTIP,
  }
}
