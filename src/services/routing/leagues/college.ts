/*
 * Describes the two college leagues as settings for toLeague: market groups, pages, tabs and
 * divisions. Football takes its prop pages from the nfl league and adds futures pages of its own,
 * while basketball names no market pages. Everything is worked out once on loading, so nfl has to
 * be complete before this module runs.
 */
import { HALVES, QUARTERS, toFuturesGroup, toMarketPage, toPeriodGroups } from '../marketRows'
import { toLeague } from '../toLeague'
import { nfl } from './nfl'

// prettier-ignore
const FIRST_DIVISION = [
  210, 190, 162, 72, 143, 125, 205, 144, 130, 161, 133, 149, 168, 102, 198, 175,
  85, 217, 58, 118, 180, 215, 94, 114, 107, 127, 195, 139, 221, 152, 185, 222,
]

/**
 * Division 30 is the same number that getBasketballRankingsQuery asks for when it is called for a
 * college.
 */
export const collegeBasketball = toLeague({
  lid: 14,
  spid: 5,
  nam: 'NCAA BASKETBALL',
  shortName: 'NCAAB',
  marketGroups: { ...toPeriodGroups(5, HALVES), futures: toFuturesGroup(5, ['to-win-outright']) },
  pages: ['futures', 'standings', 'rankings', 'picks', 'injuries'],
  eventTabs: ['odds', 'plays', 'prediction', 'matchup', 'injuries'],
  teamTabs: ['home', 'odds', 'futures', 'stats', 'schedule', 'roster', 'injuries'],
  divisions: { 30: FIRST_DIVISION },
})

/**
 * The next line reads `gameProps.marketTypes`, so nfl has to define that page or loading this
 * module throws.
 */
const { gameProps, playerProps } = nfl.marketPages ?? {}
/**
 * Copies all game markets but this one into a new object, which leaves nfl's own list as it was.
 */
const { 'super-bowl-mvp': _professionalOnly, ...collegeGameProps } = gameProps.marketTypes

/**
 * The second argument holds the settings common to the rows. A row's fourth entry states its own
 * for some of them: `win-totals` is sorted by team, with the TOTALS format, and is no competition.
 */
const teamFutures = toMarketPage(
  'Team Futures',
  {
    bettingOptionType: 'DEFAULT',
    marketGroup: 'leagueTeam',
    format: 'DEFAULT',
    eventType: 'competition',
    marketGroupHeader: '$season $marketName',
    isCompetition: true,
  },
  [
    ['national-championship-winner', 'National Championship Winner', 311],
    [
      'conference-winners',
      'Conference Winners',
      338,
      { marketGroup: 'conferenceTeam', marketGroupHeader: '$conferenceLogo $season $conference' },
    ],
    [
      'win-totals',
      'Total Wins',
      830,
      {
        bettingOptionType: 'TOTALS',
        marketGroup: 'team',
        format: 'TOTALS',
        marketGroupHeader: '$teamLogo $teamName',
        isCompetition: false,
      },
    ],
  ],
)

/**
 * The key is the general `most-valuable-player`; only the title names the college trophy.
 */
const playerFutures = toMarketPage(
  'Player Futures',
  {
    bettingOptionType: 'DEFAULT',
    marketGroup: 'leaguePlayer',
    format: 'DEFAULT',
    eventType: 'competition',
    marketGroupHeader: '$season $marketName',
    isCompetition: true,
  },
  [['most-valuable-player', 'Heisman Trophy Winner', 794]],
)

/**
 * In `gameProps`, the spread has to come before `marketTypes`: the other way round, nfl's full
 * list would win and bring the removed market back. `playerProps` is nfl's own object, so a change
 * to it there shows here too.
 */
export const collegeFootball = toLeague({
  lid: 6,
  spid: 4,
  nam: 'NCAA FOOTBALL',
  shortName: 'NCAAF',
  marketGroups: {
    ...toPeriodGroups(4, QUARTERS),
    futures: toFuturesGroup(4, ['to-win-outright', 'to-win-conference']),
  },
  marketPages: {
    gameProps: { ...gameProps, marketTypes: collegeGameProps },
    playerProps,
    teamFutures,
    playerFutures,
  },
  pages: ['futures', 'standings', 'rankings', 'picks', 'injuries', 'weather'],
  eventTabs: ['odds', 'plays', 'prediction', 'matchup', 'weather', 'props', 'player-props'],
  teamTabs: ['home', 'odds', 'props', 'futures', 'stats', 'schedule', 'roster', 'injuries'],
  divisions: {
    10: [4, 41, 26, 103, 112, 8, 16, 20, 36],
    11: [75, 80, 90],
    12: [50, 54, 60, 64, 70],
    16: [95, 98, 99],
  },
})
