/*
 * Builds the fixed tree of the home menu when the module loads. Its nodes are single leagues,
 * several leagues under one entry, and groups that hold further entries in place of tabs. All of
 * them get their texts and picture address in the same way, and the league entries turn tab keys
 * into strip items through the tab table. Validation and lookups tell the kinds apart by
 * `leagues`, so a group must stay without that field.
 */
import { addresses } from '@/platform/config'
import {
  ATP,
  BELLATOR,
  BOXING,
  BUNDESLIGA,
  CFL,
  ENGLISH_PREMIER_LEAGUE,
  FIFA_LIDS,
  INTERNATIONAL_LIDS,
  LA_LIGA,
  LIGUE_1,
  MLB,
  MLS,
  NBA,
  NCAAB,
  NCAAF,
  NFL,
  NHL,
  SERIE_A,
  TODAY,
  UEFA_CHAMPIONS_LEAGUE,
  UEFA_EURO_QUALIFICATION,
  UEFA_EUROPA_LEAGUE,
  UFC,
  UFL,
  WNBA,
  WTA,
} from '@/rules'
import {
  FUTURES_TAB,
  GAME_ODDS_TAB,
  GAME_PROPS_TAB,
  INJURIES_TAB,
  PICKS_TAB,
  PLAYER_FUTURES_TAB,
  PLAYER_PROPS_TAB,
  RANKINGS_TAB,
  STANDINGS_TAB,
  TEAM_FUTURES_TAB,
  WEATHER_TAB,
} from '@/state/homeTabs'
import type { StickyTabItem } from '@/ui/scaffolds/types'
import type { HomeMenuEntry, LeagueEntry } from '../types'
import homeTabs from './homeTabs'

export const getImageFromHost = (name: string): string => `${addresses.images}/league-logos/${name}.webp`

/** The strip of an entry: those of its tabs that exist, in the table's order. */
export const getOptionsFromTabs = (keys: readonly string[]): StickyTabItem[] =>
  homeTabs.filter(({ key }) => keys.includes(key)).map(({ key, label }) => ({ id: key, label }))

type EntryTexts = Pick<HomeMenuEntry, 'id' | 'label'> & { shortLabel?: string; picture?: string }

/**
 * Short label and picture both fall back to the label: `NFL` alone leads to
 * `league-logos/NFL.webp`. Where the picture is called otherwise, even if only by case as with
 * `BOXING` and `Boxing`, the entry has to name it.
 */
const describe = ({ id, label, shortLabel = label, picture = label }: EntryTexts) => ({
  id,
  label,
  shortLabel,
  image: getImageFromHost(picture),
})

/**
 * The league number doubles as the entry's id, which getLeagueFromID compares with. It also goes
 * into `leagueSeasons`, which entries made by `leagues` leave empty.
 */
const league = (lid: number, label: string, tabs: readonly string[], texts?: Omit<EntryTexts, 'id' | 'label'>) => ({
  ...describe({ id: lid, label, ...texts }),
  leagues: [lid],
  leagueSeasons: [lid],
  options: getOptionsFromTabs(tabs),
})

/** Leagues under one entry. There are too many for their seasons to be loaded ahead. */
const leagues = (texts: EntryTexts, lids: readonly number[], tabs: readonly string[]): LeagueEntry => ({
  ...describe(texts),
  leagues: lids,
  leagueSeasons: [],
  options: getOptionsFromTabs(tabs),
})

/**
 * The options are entries themselves, so validation and lookups descend into them. The label also
 * names the picture.
 */
const group = (id: string, label: string, options: readonly HomeMenuEntry[]): HomeMenuEntry => ({
  ...describe({ id, label }),
  options,
})

const ODDS = [GAME_ODDS_TAB]
const ODDS_AND_FUTURES = [GAME_ODDS_TAB, FUTURES_TAB]
const INDOOR_PROPS = [
  GAME_ODDS_TAB,
  PICKS_TAB,
  GAME_PROPS_TAB,
  PLAYER_PROPS_TAB,
  TEAM_FUTURES_TAB,
  PLAYER_FUTURES_TAB,
  INJURIES_TAB,
  RANKINGS_TAB,
  STANDINGS_TAB,
]
/**
 * The order within these lists has no effect: getOptionsFromTabs filters the tab table, so the
 * weather, last here, still comes before the rankings in the strip.
 */
const OUTDOOR_PROPS = [...INDOOR_PROPS, WEATHER_TAB]
/**
 * Takes FUTURES_TAB in place of the team and player futures. Beside TEAM_FUTURES_TAB the strip
 * would show the label FUTURES twice.
 */
const WITHOUT_PROPS = [GAME_ODDS_TAB, PICKS_TAB, FUTURES_TAB, INJURIES_TAB, RANKINGS_TAB, STANDINGS_TAB]

/**
 * Order counts for more than display: getLeagueFromOptions stops at the first match, and Today
 * lists the NFL ahead of its own entry. A search by league over the whole menu therefore ends at
 * Today.
 */
export const MENU: readonly HomeMenuEntry[] = [
  leagues({ id: TODAY, label: 'Today' }, [NFL, NCAAF, NBA, NCAAB, MLB, NHL], [GAME_ODDS_TAB, PICKS_TAB]),
  league(NFL, 'NFL', OUTDOOR_PROPS),
  league(NBA, 'NBA', INDOOR_PROPS),
  league(MLB, 'MLB', OUTDOOR_PROPS),
  league(NCAAB, 'NCAAB', WITHOUT_PROPS),
  league(NCAAF, 'NCAAF', OUTDOOR_PROPS),
  league(NHL, 'NHL', WITHOUT_PROPS),
  group('soccer', 'Soccer', [
    league(MLS, 'Major League Soccer', ODDS_AND_FUTURES, { shortLabel: 'MLS', picture: 'MLS' }),
    league(ENGLISH_PREMIER_LEAGUE, 'English Premier League', ODDS_AND_FUTURES, {
      shortLabel: 'EPL',
      picture: 'PremierLeague',
    }),
    league(LA_LIGA, 'Spanish La Liga', ODDS_AND_FUTURES, { shortLabel: 'LA LIGA', picture: 'LaLiga' }),
    league(SERIE_A, 'Italian Serie A', ODDS_AND_FUTURES, { shortLabel: 'LSA', picture: 'SerieA' }),
    league(BUNDESLIGA, 'German Bundesliga', ODDS_AND_FUTURES, { shortLabel: 'DFL', picture: 'Bundesliga' }),
    league(LIGUE_1, 'French Ligue 1 ', ODDS_AND_FUTURES, { shortLabel: 'L1', picture: 'FrenchLigue1' }),
    league(UEFA_CHAMPIONS_LEAGUE, 'UEFA Champions League', ODDS_AND_FUTURES, {
      shortLabel: 'UCL',
      picture: 'UEFAChampionsLeague',
    }),
    league(UEFA_EUROPA_LEAGUE, 'UEFA Europa League', ODDS_AND_FUTURES, {
      shortLabel: 'UEL',
      picture: 'UEFAEuropaLeague',
    }),
    leagues({ id: 'fifa', label: 'FIFA' }, FIFA_LIDS, ODDS_AND_FUTURES),
    leagues(
      { id: 'int', label: 'International', shortLabel: 'INTL', picture: 'International' },
      INTERNATIONAL_LIDS,
      ODDS_AND_FUTURES,
    ),
    league(UEFA_EURO_QUALIFICATION, 'UEFA Euro 2024 Qualifying', ODDS_AND_FUTURES, {
      shortLabel: 'UEFA Euro 2024',
      picture: 'UEFAEuropaLeague',
    }),
  ]),
  group('tennis', 'Tennis', [league(ATP, 'ATP', ODDS_AND_FUTURES), league(WTA, 'WTA', ODDS_AND_FUTURES)]),
  league(WNBA, 'WNBA', ODDS_AND_FUTURES),
  league(CFL, 'CFL', ODDS_AND_FUTURES),
  league(UFL, 'UFL', ODDS_AND_FUTURES),
  group('fighting', 'Fighting', [
    league(UFC, 'UFC', ODDS),
    league(BOXING, 'BOXING', ODDS, { picture: 'Boxing' }),
    league(BELLATOR, 'Bellator', ODDS),
  ]),
]
