import { CUSTOM_LEAGUE_TITLES, isSoccer } from '@/rules'
import type { LeagueListItem } from '../types'

/** Soccer competitions are known by their full names, other leagues by their short ones. */
export const getLeagueTitle = ({ lid, spid, name, shortName }: LeagueListItem): string =>
  CUSTOM_LEAGUE_TITLES[lid] ?? (isSoccer(spid) ? name : shortName) ?? ''
