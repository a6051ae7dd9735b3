/*
 * Holds the ids of the leagues and the lists that say which league belongs to a sport, a menu
 * entry or a feature. The lists are plain arrays of ids, to be asked with `includes`, and a league
 * gains or loses a feature by entering or leaving its list. A few small functions answer the
 * common questions about a league id, and one gives the name to display.
 */
import { MLB, NBA, NCAAB, NCAAF, NFL, NHL, WNBA } from 'corvane-data-formatter/constants'
import type { Maybe } from 'corvane-data-formatter/wire'
import type { IdInput } from './sports'

/** Leagues and sports are numbered apart: league 2 is the Premier League, sport 2 is soccer. */
export type LeagueId = number

/**
 * Passed on from the constants package, so that these ids and the ones below can be imported from
 * one place.
 */
export { MLB, NBA, NCAAB, NCAAF, NFL, NHL, WNBA }

export const CFL = 19
export const UFL = 3229

export const ATP = 23
export const WTA = 24

export const UFC = 26
export const BOXING = 48
export const BELLATOR = 50

export const ENGLISH_PREMIER_LEAGUE = 2
export const MLS = 4
export const UEFA_CHAMPIONS_LEAGUE = 8
export const LIGUE_1 = 9
export const SERIE_A = 10
export const BUNDESLIGA = 11
export const ENGLAND_CHAMPIONSHIP = 12
export const LA_LIGA = 17
export const MEXICAN_LIGA = 30
export const UEFA_EUROPA_LEAGUE = 35

export const WORLD_CUP = 36
export const EURO_CUP = 233
export const ENGLISH_FA_CUP = 231
export const CONCACAF_GOLD_CUP = 235
export const ASIAN_CONFEDERATION_CUP = 237
export const UEFA_EURO_QUALIFICATION = 245
export const FIFA_WORLD_CUP_U17 = 490
export const FIFA_WORLD_CUP_U20 = 498
export const WOMENS_WORLD_CUP_U20 = 510
export const UEFA_SUPER_CUP = 519
export const FIFA_CLUB_WORLD_CUP = 525
export const WC_QUALIFICATION_CONMEBOL = 542
export const WC_QUALIFICATION_UEFA = 543
export const WC_QUALIFICATION_CAF = 544
export const WC_QUALIFICATION_AFC = 545
export const WC_QUALIFICATION_CONCACAF = 546
export const COPA_AMERICA = 594
export const WOMENS_WORLD_CUP = 597
export const OLYMPICS_WOMENS = 616
export const OLYMPICS_MENS = 617
export const WC_QUALIFICATION_OFC = 618
export const FIFA_WORLD_CUP_PLAYOFF = 1855
export const UEFA_NATIONS_LEAGUE = 1911
export const AFRICA_NATIONS_CUP = 2396

/** Entries of the league menu that stand for no single league. */
export const TODAY = 'today'
/**
 * Menu entries are texts while league ids are numbers, so the two can't be mistaken for each other
 * in a strict comparison.
 */
export const FIFA = 'fifa'
export const INTERNATIONAL = 'international'

/**
 * The CFL and the UFL have ids above but are not in this list, so a check against it turns them
 * down.
 */
export const FOOTBALL_LID: readonly LeagueId[] = [NFL, NCAAF]
export const BASKETBALL_LID: readonly LeagueId[] = [NBA, WNBA, NCAAB]
export const BASEBALL_LID: readonly LeagueId[] = [MLB]
export const HOCKEY_LID: readonly LeagueId[] = [NHL]
export const TENNIS_LID: readonly LeagueId[] = [ATP, WTA]
export const FIGHTING_LID: readonly LeagueId[] = [UFC, BELLATOR, BOXING]
/**
 * Shares no id with INTERNATIONAL_LIDS. The Olympic tournaments and the Euro qualification are in
 * neither list.
 */
export const FIFA_LIDS: readonly LeagueId[] = [
  WORLD_CUP,
  WOMENS_WORLD_CUP,
  WC_QUALIFICATION_CONMEBOL,
  WC_QUALIFICATION_UEFA,
  WC_QUALIFICATION_CAF,
  WC_QUALIFICATION_AFC,
  WC_QUALIFICATION_CONCACAF,
  WC_QUALIFICATION_OFC,
  WOMENS_WORLD_CUP_U20,
  FIFA_CLUB_WORLD_CUP,
  FIFA_WORLD_CUP_U17,
  FIFA_WORLD_CUP_U20,
  FIFA_WORLD_CUP_PLAYOFF,
]
/**
 * Not only national teams: the FA Cup, the Mexican league, the English Championship and the UEFA
 * Super Cup are here too.
 */
export const INTERNATIONAL_LIDS: readonly LeagueId[] = [
  UEFA_NATIONS_LEAGUE,
  COPA_AMERICA,
  CONCACAF_GOLD_CUP,
  EURO_CUP,
  AFRICA_NATIONS_CUP,
  ENGLISH_FA_CUP,
  MEXICAN_LIGA,
  ENGLAND_CHAMPIONSHIP,
  UEFA_SUPER_CUP,
  ASIAN_CONFEDERATION_CUP,
]

/** College football follows clock rules of its own. */
export const LEAGUES_WITH_NO_TIME: readonly LeagueId[] = [NCAAF]
/** Events come by week rather than by day. */
export const LEAGUES_WITH_GROUPS: readonly LeagueId[] = [NCAAF, NFL]
export const LEAGUES_WITH_SCORING_SWITCH: readonly LeagueId[] = [NHL]
export const LID_WITH_NEW_PLAYS: readonly LeagueId[] = [NHL, NBA, NCAAB]
export const LEAGUES_WITH_INJURIES_NEWS: readonly LeagueId[] = [NFL, NBA]
/**
 * Holds the same leagues as LEAGUES_WITH_GROUPS and LIDS_WITH_ALL_TEAM_STATISTICS, but each list
 * answers for its own feature and can change alone.
 */
export const LEAGUES_WITH_SEASON_CALENDAR: readonly LeagueId[] = [NFL, NCAAF]
export const LIDS_WITH_ALL_TEAM_STATISTICS: readonly LeagueId[] = [NCAAF, NFL]
export const LEAGUES_WITH_CONFERENCE_DIVISION: readonly LeagueId[] = [NCAAF, NCAAB]
/**
 * The same six leagues as in LIDS_WITH_PREDICTIONS, in another order.
 */
export const TOP_EVENT_LEAGUES: readonly LeagueId[] = [NFL, MLB, NHL, NBA, NCAAF, NCAAB]
/**
 * The top event leagues without the NHL.
 */
export const LEAGUES_WITH_CONSENSUS_V2: readonly LeagueId[] = [NFL, MLB, NBA, NCAAF, NCAAB]
export const LIDS_WITH_PREDICTIONS: readonly LeagueId[] = [NFL, NCAAF, NBA, NCAAB, MLB, NHL]

/** Titles shown in place of the league's own name. */
export const CUSTOM_LEAGUE_TITLES: Readonly<Record<string, string | undefined>> = {
  [MLS]: 'MLS',
  [MEXICAN_LIGA]: 'Mexican Liga BBVA',
}

/**
 * Takes the league first and returns the check, so a named check such as isCollegeFootball is made
 * once. The comparison is strict: an id given as text doesn't match, and a missing one gives
 * false.
 */
export const isLeague =
  (league: LeagueId) =>
  (lid?: IdInput): boolean =>
    lid === league

export const isCollegeFootball = isLeague(NCAAF)
export const isCollegeBasketball = isLeague(NCAAB)

/**
 * The cast only satisfies the compiler. A missing id or one given as text is simply not found,
 * which gives false.
 */
export const isLeagueWithGroups = (lid?: IdInput): boolean => LEAGUES_WITH_GROUPS.includes(lid as LeagueId)

interface NamedLeague {
  metadata?: Maybe<{ displayName?: Maybe<string>; panelName?: Maybe<string> }>
}

/**
 * An empty display name counts as missing and falls through to the panel name, then to "".
 * CUSTOM_LEAGUE_TITLES plays no part here.
 */
export const getDisplayLeagueName = (league?: Maybe<NamedLeague>): string =>
  (league?.metadata?.displayName || league?.metadata?.panelName || '').toUpperCase()
