/*
 * Expands the compact fields of one league into its full routing entry. The page names a league
 * lists are looked up in a table of text builders, which are called with the league's short name,
 * and the title, description and image name are derived from the league's own names.
 */
import type { LeagueConfig, PageText } from './types'

type LeagueFields = Pick<
  LeagueConfig,
  'marketGroups' | 'marketPages' | 'eventTabs' | 'teamTabs' | 'divisions' | 'imageURL'
> & { lid: number; spid: number; nam: string; shortName: string; pages: (keyof typeof PAGE_TEXTS)[] }

/**
 * A function like its neighbours, so that toLeague can call every entry alike; it ignores the
 * league name.
 */
const NO_TEXT = (): PageText => ({ title: '', metaContent: '' })

// Page texts are for the web site, which fills in what stands in braces.
const PAGE_TEXTS = {
  futures: (league: string) => ({
    title: `${league} Futures Odds {fullSenam} | Tavrix`,
    metaContent: `Compare the prices of the sportsbooks on the ${league} champion and the other futures of the season.`,
  }),
  standings: (league: string) => ({
    title: `${league} Standings Against The Spread {seasonName} | Tavrix`,
    metaContent: `How the ${league} teams do against the spread and the total in the season {seasonFullName}.`,
  }),
  rankings: (league: string) => ({
    title: `${league} Power Rankings {week} | Tavrix`,
    metaContent: `The power rankings of the ${league} with each team's next game and its edge.`,
  }),
  picks: (league: string) => ({
    title: `${league} Picks And Predictions For Today's Games | Tavrix`,
    metaContent: `Computer picks for the spread, the money line and the total of each ${league} game.`,
  }),
  injuries: NO_TEXT,
  weather: NO_TEXT,
}

/**
 * The order of the spreads matters: an imageURL given by the league replaces the default, so 'NFL'
 * yields "NFL.svg" only where the field is absent. An imageURL passed as undefined would still
 * replace it.
 */
export function toLeague({ pages, ...league }: LeagueFields): LeagueConfig {
  const { shortName, nam } = league
  return {
    title: `Today's ${shortName} Betting Odds, Lines & Live Scores | Tavrix`,
    metaContent: `${nam}: spreads, money lines and totals of the sportsbooks for today's games, with live scores.`,
    imageURL: `${shortName}.svg`,
    ...league,
    pages: Object.fromEntries(pages.map((page) => [page, PAGE_TEXTS[page](shortName)])),
  }
}
