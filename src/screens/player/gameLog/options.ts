import { AM_FOOTBALL, BASEBALL, BASKETBALL, MLB, NBA, NFL, TOTALS_MT_FORMAT } from '@/rules'
import type { SeasonMarkets, TeamRosterEntry } from '@/services/eventData/details'
import type { LeagueConfig, SingleMarketConfig } from '@/services/routing/types'
import type { Season } from '@/state/slices/seasonsReducer'

export type Option = { key: number; value: string }
export type Seasons = Readonly<Record<string, Season>>

/** The first season whose results are known. */
export const SEASONS_WITH_AVAILABLE_PROPS_BY_LEAGUE: Readonly<Record<number, number | undefined>> = {
  [NFL]: 38109,
  [MLB]: 35209,
  [NBA]: 36546,
}

const [PASSING, RUSHING, RECEIVING, TACKLES] = [549, 551, 550, 815]
const [POINTS, STRIKEOUTS, HITS] = [586, 766, 758]
const [QUARTERBACK, RUNNING_BACK, WIDE_RECEIVER, TIGHT_END, PITCHER] = [7, 35, 41, 5, 31]

/** What counts first for a position; other positions of the sport have the market of `other`. */
const DEFAULT_MARKETS: Readonly<Record<number, { other: number; [ppid: number]: number } | undefined>> = {
  [AM_FOOTBALL]: {
    [QUARTERBACK]: PASSING,
    [RUNNING_BACK]: RUSHING,
    [WIDE_RECEIVER]: RECEIVING,
    [TIGHT_END]: RECEIVING,
    other: TACKLES,
  },
  [BASKETBALL]: { other: POINTS },
  [BASEBALL]: { [PITCHER]: STRIKEOUTS, other: HITS },
}

/** The league's markets in which a player goes over or under a line. */
export const listTotals = (league: LeagueConfig | undefined): SingleMarketConfig[] =>
  (Object.values(league?.marketPages?.playerProps?.marketTypes ?? {}) as SingleMarketConfig[]).filter(
    ({ bettingOptionType }) => bettingOptionType === TOTALS_MT_FORMAT,
  )

/** Of a league without a known first season only the newest is asked for. */
export function listAskedSeasons(lid: number, seasons: Seasons): number[] {
  const seids = Object.keys(seasons).map(Number).filter(Boolean)
  seids.sort((a, b) => a - b)
  const first = SEASONS_WITH_AVAILABLE_PROPS_BY_LEAGUE[lid]
  return first ? seids.filter((seid) => seid >= first) : seids.slice(-1)
}

export const getSeasonOptions = (history: readonly SeasonMarkets[], seasons: Seasons): Option[] =>
  Object.values(seasons)
    .filter((season) => history.some(({ seid, mtids }) => seid === season.seid && mtids.length))
    .sort((a, b) => a.ord - b.ord)
    .map(({ seid, fullSenam, senam }) => ({ key: Number(seid), value: fullSenam || senam }))

const toOption = (mtid: number, markets: readonly SingleMarketConfig[]): Option => ({
  key: mtid,
  value: markets.find((market) => market.mtid === mtid)?.name ?? '',
})

export const getMarketOptions = (
  history: readonly SeasonMarkets[],
  season: Option | undefined,
  markets: readonly SingleMarketConfig[],
): Option[] =>
  (history.find(({ seid }) => seid === season?.key)?.mtids ?? [])
    .map((mtid) => toOption(mtid, markets))
    .sort((a, b) => a.value.localeCompare(b.value))

type PlayedPosition = { spid: number | null | undefined; teamRoster: TeamRosterEntry | null | undefined }

/** The market of the player's position, also when he has no results in it; the first where the league has none such. */
export function getDefaultMarket(
  options: readonly Option[],
  markets: readonly SingleMarketConfig[],
  { spid, teamRoster }: PlayedPosition,
): Option | undefined {
  const byPosition = DEFAULT_MARKETS[spid ?? 0]
  if (!byPosition) return options[0]
  const ppid = teamRoster?.depthChart?.[0]?.pposid ?? teamRoster?.ppid ?? 0
  const mtid = byPosition[ppid] ?? byPosition.other
  return markets.some((market) => market.mtid === mtid) ? toOption(mtid, markets) : options[0]
}
