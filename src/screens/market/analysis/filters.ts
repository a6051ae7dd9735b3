/*
 * Turns seasons and teams into dropdown options, each list opened by a fixed entry under key 0.
 * Both functions leave the arrays they are given in their own order.
 */
import type { BasicTeam } from '@/services/eventData/details'
import type { Season } from '@/state/slices/seasonsReducer'

/** Key 0 filters nothing. */
export type FilterOption = { key: number; value: string }

const SEASON_NAMES = ['THIS SEASON', 'LAST SEASON']

/** The league's seasons come with the newest first by `ord`. */
export function getSeasonsDropdownOptions({ seasons }: { seasons: readonly Season[] }): FilterOption[] {
  // An `ord` that is no number makes NaN, which `|| 0` turns into a tie. With ords 2, 0 and 1 the
  // seasons of 0 and 1 stay, as THIS SEASON and LAST SEASON.
  const newest = [...seasons].sort((a, b) => a.ord - b.ord || 0).slice(0, SEASON_NAMES.length)
  return [
    { key: 0, value: 'LAST 15 GAMES' },
    ...newest.map(({ seid }, index) => ({ key: Number(seid), value: SEASON_NAMES[index] })),
  ]
}

type Opponents = { teams: readonly BasicTeam[]; playerTmid: number | null | undefined }

export function getTeamsDropdownOptions({ teams, playerTmid }: Opponents): FilterOption[] {
  // A null or undefined `playerTmid` matches no real id, so all teams stay.
  const opponents = teams
    .filter(({ tmid }) => tmid !== playerTmid)
    .map(({ tmid, nam }) => ({ key: Number(tmid), value: nam ?? '' }))
  return [{ key: 0, value: 'ALL TEAMS' }, ...opponents.sort((a, b) => a.value.localeCompare(b.value))]
}
