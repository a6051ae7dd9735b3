/*
 * Decides which tabs a game shows, in what order, and which one opens. Each tab has a rule over
 * league, sport, status and coverage, and getOrderedTabs passes the order for the game's status
 * through these rules. getInitialTabKey then names a tab from the route's choice, and
 * getInitialPanel looks it up among the visible ones.
 */
import {
  CFL,
  FIGHTING_LID,
  FINAL_OR_DELAYED_STATUS,
  isLive,
  isScheduled,
  LIDS_WITH_PREDICTIONS,
  MLB,
  NBA,
  NCAAB,
  NCAAF,
  NFL,
  NHL,
  SPORTS_WITH_WEATHER_REPORT,
  UFL,
  WORLD_CUP,
  type EventGridRow,
} from '@/rules'
import { eventTabIds, type EventRouteParams, type EventTabId } from '@/state/routes'

/** A visible tab. */
export type EventTabOption = { id: EventTabId; label: string }

export type EventTabPanel = { options: EventTabOption[] }

type Game = Pick<EventGridRow, 'lid' | 'spid' | 'status' | 'isLowCoverage'>
/**
 * Without showIf a tab is there for every game.
 */
type TabRule = { label: string; showIf?: (game: Game) => boolean }

const LEAGUES_WITH_PLAYS = [MLB, NBA, NFL, NHL, NCAAF, NCAAB]
const LEAGUES_WITH_PROPS = [NFL, NBA, MLB, NCAAF]
const LEAGUES_WITH_INJURIES = [NFL, NBA, MLB, NHL, NCAAB, NCAAF, WORLD_CUP]
/**
 * A league in this list loses BETCAST as well as MATCHUP, and STATS through the list below.
 */
const LEAGUES_WITHOUT_MATCHUP = [...FIGHTING_LID, CFL]
const LEAGUES_WITHOUT_STATISTICS = [...LEAGUES_WITHOUT_MATCHUP, UFL]

const isOneOf = (ids: readonly unknown[], id: unknown) => ids.includes(id)
const isOverOrDelayed = ({ status }: Game) => isOneOf(FINAL_OR_DELAYED_STATUS, status)
/**
 * A postponed game is neither live nor among the final or delayed ones, so it doesn't count as
 * begun and gets no BETCAST, PLAYS or STATS.
 */
const hasBegun = (game: Game) => isLive(game.status) || isOverOrDelayed(game)
const hasProps = ({ lid }: Game) => isOneOf(LEAGUES_WITH_PROPS, lid)

/**
 * The Record type makes the compiler ask for a rule when a tab id is added.
 */
export const eventTabRules: Record<EventTabId, TabRule> = {
  [eventTabIds.PlaysTab]: {
    label: 'PLAYS',
    showIf: (game) => !game.isLowCoverage && hasBegun(game) && isOneOf(LEAGUES_WITH_PLAYS, game.lid),
  },
  [eventTabIds.BetCastTab]: {
    label: 'BETCAST',
    showIf: (game) => hasBegun(game) && !isOneOf(LEAGUES_WITHOUT_MATCHUP, game.lid),
  },
  [eventTabIds.MatchupTab]: { label: 'MATCHUP', showIf: ({ lid }) => !isOneOf(LEAGUES_WITHOUT_MATCHUP, lid) },
  [eventTabIds.WeatherTab]: { label: 'WEATHER', showIf: ({ spid }) => isOneOf(SPORTS_WITH_WEATHER_REPORT, spid) },
  [eventTabIds.InjuriesTab]: { label: 'INJURIES', showIf: ({ lid }) => isOneOf(LEAGUES_WITH_INJURIES, lid) },
  [eventTabIds.GameOddsTab]: { label: 'ODDS' },
  [eventTabIds.GamePropsTab]: { label: 'GAME PROPS', showIf: hasProps },
  [eventTabIds.PlayerPropsTab]: { label: 'PLAYER PROPS', showIf: hasProps },
  [eventTabIds.PredictionTab]: {
    label: 'PREDICTION',
    showIf: ({ lid, status }) => isScheduled(status) && isOneOf(LIDS_WITH_PREDICTIONS, lid),
  },
  [eventTabIds.StatisticsTab]: {
    label: 'STATS',
    // Low coverage hides the figures only during play: a live college game goes without STATS and
    // gets the tab once it is over.
    showIf: (game) =>
      (isLive(game.status) ? !game.isLowCoverage : isOverOrDelayed(game)) &&
      !isOneOf(LEAGUES_WITHOUT_STATISTICS, game.lid),
  },
}

/**
 * Both orders name all ten tabs and leave the hiding to the rules. The compiler doesn't check them
 * for completeness, so a new id must be added to each by hand or its tab won't show.
 */
const SCHEDULED_ORDER: readonly EventTabId[] = [
  eventTabIds.GameOddsTab,
  eventTabIds.GamePropsTab,
  eventTabIds.PlayerPropsTab,
  eventTabIds.MatchupTab,
  eventTabIds.PredictionTab,
  eventTabIds.StatisticsTab,
  eventTabIds.InjuriesTab,
  eventTabIds.WeatherTab,
  eventTabIds.PlaysTab,
  eventTabIds.BetCastTab,
]

/**
 * PREDICTION keeps a place here, though its rule asks for a scheduled game and this order serves
 * the others.
 */
const ORDER: readonly EventTabId[] = [
  eventTabIds.BetCastTab,
  eventTabIds.PlaysTab,
  eventTabIds.PredictionTab,
  eventTabIds.StatisticsTab,
  eventTabIds.InjuriesTab,
  eventTabIds.MatchupTab,
  eventTabIds.GameOddsTab,
  eventTabIds.GamePropsTab,
  eventTabIds.PlayerPropsTab,
  eventTabIds.WeatherTab,
]

/** The tabs that a game has, in the order of its status. */
export const getOrderedTabs = (game: Game): EventTabOption[] =>
  (isScheduled(game.status) ? SCHEDULED_ORDER : ORDER).flatMap((id) => {
    // An empty array makes flatMap drop the tab.
    const { label, showIf } = eventTabRules[id]
    return !showIf || showIf(game) ? { id, label } : []
  })

type RouteChoice = Pick<EventRouteParams, 'originScreen' | 'initialTabProp'>

export function getInitialTabKey(
  { status }: Game,
  { options }: EventTabPanel,
  { originScreen, initialTabProp }: RouteChoice,
): EventTabId {
  // The wish from the route comes first, but only for a visible tab.
  if (initialTabProp && options.some(({ id }) => id === initialTabProp)) return initialTabProp
  // The matchup may be hidden for this league; getInitialPanel deals with that.
  if (isScheduled(status)) return originScreen === 'GameOdds' ? eventTabIds.MatchupTab : eventTabIds.GameOddsTab
  // ODDS has no condition, so the fallback matters only for a panel not built by getOrderedTabs.
  return options[0]?.id ?? eventTabIds.GameOddsTab
}

/** The panel with its selected tab, which is the first one where the wanted one is hidden. */
export function getInitialPanel(game: Game, choice: RouteChoice) {
  const panel: EventTabPanel = { options: getOrderedTabs(game) }
  const key = getInitialTabKey(game, panel, choice)
  // For a scheduled fight opened from 'GameOdds' the key is the matchup, find returns undefined,
  // and options[0], the odds, is taken.
  return { panel, screen: panel.options.find(({ id }) => id === key) ?? panel.options[0] }
}
