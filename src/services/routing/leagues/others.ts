/*
 * Builds the configs of the leagues that need no market pages of their own and exports them as one
 * record keyed by slug. Hockey is written out by hand because its periods are renamed; the other
 * sports list their leagues as short rows and share one set of groups, pages and tabs per sport. A
 * helper turns those rows into pairs of slug and config, and the pairs of all sports are merged at
 * the end.
 */
import { HALVES, QUARTERS, toFuturesGroup, toPeriodGroups } from '../marketRows'
import { toLeague } from '../toLeague'
import type { LeagueConfig, RoutingConfig } from '../types'

/**
 * These are sport numbers, passed both as spid and to the group helpers. They are a separate
 * series from the league ids: the 2 here is soccer, while lid 2 below is the English Premier
 * League.
 */
const SOCCER = 2
const AMERICAN_FOOTBALL = 4
const BASKETBALL = 5
const HOCKEY = 6
const TENNIS = 8
const FIGHTING = 9

const EVENT_TABS = ['odds', 'plays', 'prediction', 'matchup']
const TEAM_TABS = ['home', 'odds', 'futures', 'stats', 'schedule', 'roster']

/**
 * Hockey borrows the quarter slugs to get three groups for its periods; there is no fourth. The
 * keys of the result are still those slugs, so the league below has to read them under the quarter
 * names.
 */
const hockeyGroups = toPeriodGroups(HOCKEY, ['game', 'first-quarter', 'second-quarter', 'third-quarter'], {
  spread: { slug: 'puckline', name: 'Puck Line' },
  defaultType: 'money',
})

/**
 * The groups are picked one by one, not spread, so that the quarter keys do not end up in the
 * config beside the period keys. Each copy changes only the name and keeps the remaining fields of
 * its group.
 */
const nhl = toLeague({
  lid: 7,
  spid: HOCKEY,
  nam: 'National Hockey League',
  shortName: 'NHL',
  marketGroups: {
    game: hockeyGroups.game,
    // A game of three periods has no quarters: its periods take their places.
    'first-period': { ...hockeyGroups['first-quarter'], name: '1P' },
    'second-period': { ...hockeyGroups['second-quarter'], name: '2P' },
    'third-period': { ...hockeyGroups['third-quarter'], name: '3P' },
    futures: toFuturesGroup(HOCKEY, ['to-win-outright', 'to-win-conference', 'to-win-division']),
  },
  pages: ['futures', 'standings', 'rankings', 'picks', 'injuries'],
  eventTabs: [...EVENT_TABS, 'injuries'],
  teamTabs: [...TEAM_TABS, 'injuries'],
})

/**
 * Fields are matched by position. A swapped nam and shortName would still compile, since both are
 * strings.
 */
type Names = [slug: string, lid: number, nam: string, shortName: string]

/**
 * For example, the row for 'cfl' becomes the pair ['cfl', config] with lid 19 and the sport number
 * 4 from rest. The type of rest is derived from toLeague's own parameter, minus the three fields
 * that come from the row. Since rest is spread last, a lid slipped into it would override the one
 * from the row. The same marketGroups object is passed in for all leagues of a call.
 */
const toLeagues = (names: Names[], rest: Omit<Parameters<typeof toLeague>[0], 'lid' | 'nam' | 'shortName'>) =>
  names.map(([slug, lid, nam, shortName]): [string, LeagueConfig] => [slug, toLeague({ lid, nam, shortName, ...rest })])

const basketball = toLeagues([['wnba', 15, "Women's National Basketball Association", 'WNBA']], {
  spid: BASKETBALL,
  marketGroups: { ...toPeriodGroups(BASKETBALL, QUARTERS), futures: toFuturesGroup(BASKETBALL, ['to-win-outright']) },
  pages: ['futures'],
  eventTabs: EVENT_TABS,
  teamTabs: TEAM_TABS,
})

const football = toLeagues(
  [
    ['cfl', 19, 'Canadian Football League', 'CFL'],
    ['ufl', 3229, 'United Football League', 'UFL'],
  ],
  {
    spid: AMERICAN_FOOTBALL,
    marketGroups: {
      ...toPeriodGroups(AMERICAN_FOOTBALL, QUARTERS),
      futures: toFuturesGroup(AMERICAN_FOOTBALL, ['to-win-outright']),
    },
    pages: ['futures'],
    eventTabs: EVENT_TABS,
    teamTabs: TEAM_TABS,
  },
)

/**
 * The first entry of a row becomes the key in the exported record, so it must be unique across all
 * the sports here and not just in this list.
 */
const soccer = toLeagues(
  [
    ['mls', 4, 'Major League Soccer', 'MLS'],
    ['english-premier-league', 2, 'English Premier League', 'EPL'],
    ['la-liga', 17, 'Spanish La Liga', 'LA LIGA'],
    ['serie-a', 10, 'Italian Serie A', 'LSA'],
    ['bundesliga', 11, 'German Bundesliga', 'DFL'],
    ['ligue-1', 9, 'French Ligue 1', 'L1'],
    ['uefa-champions-league', 8, 'UEFA Champions League', 'UCL'],
    ['uefa-europa-league', 35, 'UEFA Europa League', 'UEL'],
    ['world-cup', 36, 'FIFA World Cup', 'WC'],
    ['womens-world-cup', 597, "FIFA Women's World Cup", 'WWC'],
    ['world-cup-qualification-conmebol', 542, 'World Cup Qualification CONMEBOL', 'WCQ CONMEBOL'],
    ['world-cup-qualification-uefa', 543, 'World Cup Qualification UEFA', 'WCQ UEFA'],
    ['world-cup-qualification-caf', 544, 'World Cup Qualification CAF', 'WCQ CAF'],
    ['world-cup-qualification-afc', 545, 'World Cup Qualification AFC', 'WCQ AFC'],
    ['world-cup-qualification-concacaf', 546, 'World Cup Qualification CONCACAF', 'WCQ CONCACAF'],
    ['world-cup-qualification-ofc', 618, 'World Cup Qualification OFC', 'WCQ OFC'],
    ['womens-world-cup-u20', 510, "FIFA U-20 Women's World Cup", 'WWC U20'],
    ['club-world-cup', 525, 'FIFA Club World Cup', 'CWC'],
    ['world-cup-u17', 490, 'FIFA U-17 World Cup', 'WC U17'],
    ['world-cup-u20', 498, 'FIFA U-20 World Cup', 'WC U20'],
    ['world-cup-playoff', 1855, 'FIFA World Cup Playoff', 'WC PLAYOFF'],
    ['uefa-nations-league', 1911, 'UEFA Nations League', 'UNL'],
    ['copa-america', 594, 'Copa America', 'COPA'],
    ['concacaf-gold-cup', 235, 'CONCACAF Gold Cup', 'GOLD CUP'],
    ['euro-cup', 233, 'UEFA European Championship', 'EURO'],
    ['africa-nations-cup', 2396, 'Africa Cup of Nations', 'AFCON'],
    ['english-fa-cup', 231, 'English FA Cup', 'FA CUP'],
    ['mexican-liga', 30, 'Mexican Liga', 'LIGA MX'],
    ['england-championship', 12, 'English Championship', 'EFL'],
    ['uefa-super-cup', 519, 'UEFA Super Cup', 'SUPER CUP'],
    ['asian-cup', 237, 'Asian Confederation Cup', 'ASIAN CUP'],
    ['uefa-euro-qualification', 245, 'UEFA Euro Qualifying', 'EURO Q'],
    ['olympics-men', 617, "Men's Olympic Football", 'OLYMPICS M'],
    ['olympics-women', 616, "Women's Olympic Football", 'OLYMPICS W'],
  ],
  {
    spid: SOCCER,
    marketGroups: {
      ...toPeriodGroups(SOCCER, HALVES, { defaultType: 'money' }),
      futures: toFuturesGroup(SOCCER, ['to-win-outright']),
    },
    pages: ['futures'],
    eventTabs: EVENT_TABS,
    teamTabs: TEAM_TABS,
  },
)

const tennis = toLeagues(
  [
    ['atp', 23, 'Association of Tennis Professionals', 'ATP'],
    ['wta', 24, "Women's Tennis Association", 'WTA'],
  ],
  {
    spid: TENNIS,
    marketGroups: {
      ...toPeriodGroups(TENNIS, ['game'], { defaultType: 'money' }),
      futures: toFuturesGroup(TENNIS, ['to-win-outright']),
    },
    pages: ['futures'],
    eventTabs: ['odds', 'matchup'],
    teamTabs: [],
  },
)

/**
 * Takes just two of the game's market types, so the spread is left out of the fighting leagues'
 * config.
 */
const { money, total } = toPeriodGroups(FIGHTING, ['game'], { defaultType: 'money' }).game.marketTypes

/**
 * The game group is built by hand because only part of the helper's result is wanted. There is no
 * futures group, and accordingly the list of pages is empty.
 */
const fighting = toLeagues(
  [
    ['ufc', 26, 'Ultimate Fighting Championship', 'UFC'],
    ['boxing', 48, 'Boxing', 'BOXING'],
    ['bellator', 50, 'Bellator MMA', 'BELLATOR'],
  ],
  {
    spid: FIGHTING,
    // Nobody gives a fighter points ahead; the total is that of the rounds.
    marketGroups: { game: { name: 'Game', mtgid: 1, marketTypes: { money, total } } },
    pages: [],
    eventTabs: ['odds', 'matchup'],
    teamTabs: [],
  },
)

/**
 * Later entries win: if two rows shared a slug, the last would silently replace the earlier one,
 * and a row with the slug 'nhl' would replace hockey.
 */
export const otherLeagues: RoutingConfig = {
  nhl,
  ...Object.fromEntries([...basketball, ...football, ...soccer, ...tennis, ...fighting]),
}
