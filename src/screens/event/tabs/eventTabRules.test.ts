/*
 * Pins down which tabs a game gets, in what order, and which of them opens first. The table runs
 * through statuses, leagues and coverage, and the second test combines a game with the choice that
 * came by the route.
 */
import { BELLATOR, ENGLISH_PREMIER_LEAGUE, MLB, NBA, NCAAB, NFL, UFC } from '@/rules'
import { eventTabIds } from '@/state/routes'
import { getInitialPanel, getOrderedTabs } from './eventTabRules'

/**
 * Taken from the function's parameter, as the rules don't export the type.
 */
type Game = Parameters<typeof getOrderedTabs>[0]

const toGame = (lid: number, spid: number, status: string, isLowCoverage = false): Game => ({
  lid,
  spid,
  status,
  isLowCoverage,
})
const nfl = (status: string) => toGame(NFL, 4, status)

test.each<[name: string, game: Game, tabs: string]>([
  ['a game to come', nfl('scheduled'), 'ODDS, GAME PROPS, PLAYER PROPS, MATCHUP, PREDICTION, INJURIES, WEATHER'],
  [
    'a live game',
    nfl('in-progress'),
    'BETCAST, PLAYS, STATS, INJURIES, MATCHUP, ODDS, GAME PROPS, PLAYER PROPS, WEATHER',
  ],
  ['a postponed game', nfl('postponed'), 'INJURIES, MATCHUP, ODDS, GAME PROPS, PLAYER PROPS, WEATHER'],
  [
    'a delayed game',
    toGame(MLB, 3, 'delayed'),
    'BETCAST, PLAYS, STATS, INJURIES, MATCHUP, ODDS, GAME PROPS, PLAYER PROPS, WEATHER',
  ],
  ['low coverage, live', toGame(NCAAB, 5, 'in-progress', true), 'BETCAST, INJURIES, MATCHUP, ODDS'],
  ['low coverage, over', toGame(NCAAB, 5, 'complete', true), 'BETCAST, STATS, INJURIES, MATCHUP, ODDS'],
  ['soccer', toGame(ENGLISH_PREMIER_LEAGUE, 2, 'complete-so'), 'BETCAST, STATS, MATCHUP, ODDS, WEATHER'],
  ['a live fight', toGame(BELLATOR, 9, 'in-progress'), 'ODDS'],
])('%s has its tabs in order', (_, game, tabs) => {
  // Joined into one string, the labels fail on a missing tab, an extra one or a swapped pair
  // alike.
  expect(
    getOrderedTabs(game)
      .map(({ label }) => label)
      .join(', '),
  ).toBe(tabs)
})

test('the first tab is the wanted one where the game has it', () => {
  const first = (game: Game, choice: Parameters<typeof getInitialPanel>[1]) => getInitialPanel(game, choice).screen.id
  // False names no wanted tab, so the origin decides.
  const fromList = { originScreen: 'GameOdds', initialTabProp: false } as const
  const wantsWeather = { initialTabProp: eventTabIds.WeatherTab }
  expect(first(nfl('scheduled'), {})).toBe(eventTabIds.GameOddsTab)
  expect(first(nfl('scheduled'), fromList)).toBe(eventTabIds.MatchupTab)
  // The origin asks for the matchup, which a fight doesn't have, so the first visible tab opens.
  expect(first(toGame(UFC, 9, 'scheduled'), fromList)).toBe(eventTabIds.GameOddsTab)
  // The origin counts only before the start; a running game opens with the first tab of its order.
  expect(first(nfl('in-progress'), fromList)).toBe(eventTabIds.BetCastTab)
  expect(first(nfl('in-progress'), wantsWeather)).toBe(eventTabIds.WeatherTab)
  // Basketball has no weather tab, so the wish is dropped and the first tab opens.
  expect(first(toGame(NBA, 5, 'complete'), wantsWeather)).toBe(eventTabIds.BetCastTab)
})
