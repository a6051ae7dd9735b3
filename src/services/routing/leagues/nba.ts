/*
 * Builds the routing config for one basketball league, with many of its market rows computed and
 * not typed out. Lists of point targets and quarters are mapped to rows of slug, name and market
 * id, and the resulting arrays are spread into the Game Props page between rows written by hand.
 * The ids of the computed rows are either looked up in a table or counted on from a first id, so
 * the order and length of those lists decide which market a row points to. The finished pages are
 * joined with period groups, futures and tabs in the one export.
 */
import { QUARTERS, toFuturesGroup, toMarketPage, toPeriodGroups, type PageRow } from '../marketRows'
import { toLeague } from '../toLeague'

/**
 * The default group is a single team, yet only the last two rows keep it; the others name a wider
 * group, such as leagueTeam or divisionTeam. A new row about the whole league must therefore set
 * marketGroup itself. The first row and the two about a winning conference or division keep the
 * $marketName header.
 */
const teamFutures = toMarketPage(
  'Team Futures',
  {
    bettingOptionType: 'DEFAULT',
    marketGroup: 'team',
    format: 'DEFAULT',
    eventType: 'competition',
    marketGroupHeader: '$marketName',
    isCompetition: true,
  },
  [
    ['to-win-outright', 'To Win Outright', 311, { marketGroup: 'leagueTeam' }],
    [
      'to-win-division',
      'Division',
      337,
      { marketGroup: 'divisionTeam', marketGroupHeader: '$season $division Division Winner' },
    ],
    ['winning-conference', 'Winning Conference', 783, { marketGroup: 'leagueConference' }],
    ['winning-division', 'Winning Division', 784, { marketGroup: 'leagueDivision' }],
    [
      'to-win-conference',
      'Team to Win Conference',
      338,
      { marketGroup: 'conferenceTeam', marketGroupHeader: '$conferenceLogo $season $conference' },
    ],
    [
      'season-win-totals',
      'Regular Season Wins',
      830,
      { bettingOptionType: 'TOTALS', format: 'TOTALS', marketGroupHeader: '$teamLogo $teamName' },
    ],
    [
      'to-make-the-playoffs',
      'To Make the Playoffs',
      546,
      { bettingOptionType: 'YESNO', format: 'TOTALS', marketGroupHeader: '$teamLogo $teamName' },
    ],
  ],
)

/**
 * There is no default marketGroupHeader here, as each row brings its own with the season in front.
 * A row added without one would get no header from this page's defaults.
 */
const playerFutures = toMarketPage(
  'Player Futures',
  {
    bettingOptionType: 'DEFAULT',
    marketGroup: 'leaguePlayer',
    format: 'DEFAULT',
    eventType: 'competition',
    isCompetition: true,
  },
  [
    ['most-valuable-player', 'MVP', 794, { marketGroupHeader: '$season MVP' }],
    ['rookie-of-the-year', 'Rookie of the year', 1254, { marketGroupHeader: '$season Rookie of the year' }],
    ['sixth-man-of-the-year', 'Sixth Man of the year', 1575, { marketGroupHeader: '$season Sixth Man of the year' }],
    [
      'most-improved-player-of-the-year',
      'Most Improved Player of the year',
      1576,
      { marketGroupHeader: '$season Most Improved Player of the year' },
    ],
    [
      'defensive-player-of-the-year',
      'Defensive Player of the year',
      796,
      { marketGroupHeader: '$season Defensive Player of the year' },
    ],
  ],
)

/**
 * Used for points scored by one team, in the first quarter, the first half or the full game. It
 * adds isMarketByTeams, which the page defaults lack, and leaves eventType and isCompetition to
 * them.
 */
const TEAM_TOTAL = {
  bettingOptionType: 'TOTALS',
  marketGroup: 'team',
  format: 'TOTALS',
  marketGroupHeader: '$teamLogo $teamName $shortEventDescription',
  isMarketByTeams: true,
}
/**
 * The group alone is enough, because the Game Props defaults already have the plain betting option
 * and the event header that a pick among players needs.
 */
const AMONG_PLAYERS = { marketGroup: 'eventPlayer' }

/**
 * Pairs of a points target and its market id. The ids follow no pattern (10 has 583, 15 has 1578,
 * 20 has 339), so they are listed and not calculated. The type is inferred as number[][], so the
 * compiler does not check that an entry holds exactly two numbers.
 */
const RACES = [
  [5, 1625],
  [8, 1577],
  [10, 583],
  [15, 1578],
  [20, 339],
  [25, 1579],
  [30, 584],
  [35, 1580],
  [40, 1581],
  [50, 1626],
]

/**
 * The pair [10, 583] becomes the slug 'race-to-10-points', the name 'Race to 10 points (Full
 * Game)' and the id 583. The PageRow return type is needed: without it the mixed array would be
 * inferred as a list of strings or numbers, not as a tuple.
 */
const raceToPoints = RACES.map(([points, mtid]): PageRow => [
  `race-to-${points}-points`,
  `Race to ${points} points (Full Game)`,
  mtid,
])

/**
 * Order matters, since the position from 0 to 3 goes into the id calculation below. Inserting or
 * swapping quarters would shift their rows to other markets.
 */
const QUARTER_NAMES = [
  ['first-quarter', '1st Qtr'],
  ['second-quarter', '2nd Qtr'],
  ['third-quarter', '3rd Qtr'],
  ['fourth-quarter', '4th Qtr'],
]

/**
 * Ids run on without gaps, six to a quarter, from 1582 to 1605. For 20 points in the third
 * quarter, quarter is 2 and index is 3, so the id is 1582 + 12 + 3 = 1597. The factor 6 must equal
 * the length of the points list: with a seventh target, the first quarter would reach 1588, which
 * is already the first id of the second quarter.
 */
const raceToPointsByQuarter = QUARTER_NAMES.flatMap(([slug, name], quarter) =>
  [5, 10, 15, 20, 25, 30].map((points, index): PageRow => [
    `race-to-${points}-points-${slug}`,
    `Race To ${points} Points (${name})`,
    1582 + quarter * 6 + index,
  ]),
)

/** One row for each number, with ids that follow one another. */
const toMilestones = (
  numbers: number[],
  firstMtid: number,
  toSlug: (n: number) => string,
  toName: (n: number) => string,
) => numbers.map((number, index): PageRow => [toSlug(number), toName(number), firstMtid + index, AMONG_PLAYERS])

/**
 * The milestone blocks lie back to back: points take 1549 to 1555, rebounds 1556 to 1562, assists
 * 1563 to 1569 and threes 1570 to 1574. Twelve rebounds is at index 4 and so gets 1560. Adding a
 * number to one list would run into the next block, and a sixth entry for threes would take 1575,
 * which Player Futures uses. The first argument also has to keep its order, as the id depends on
 * the index.
 */
const gameProps = toMarketPage(
  'Game Props',
  {
    bettingOptionType: 'DEFAULT',
    marketGroup: 'eventTeam',
    format: 'DEFAULT',
    eventType: 'event',
    marketGroupHeader: '$shortEventDescription',
    isCompetition: false,
  },
  [
    ['overtime-yes-no', 'Will there be Overtime', 215, { bettingOptionType: 'YESNO', marketGroup: 'event' }],
    ...raceToPoints,
    ['team-total-points-1st-quarter', 'Team Points Scored (1st Qtr)', 1611, TEAM_TOTAL],
    [
      'first-quarter-total-points-odd-even',
      'Total be Odd or Even (1st Qtr)',
      1545,
      { bettingOptionType: 'EVENODD', marketGroup: 'event' },
    ],
    ['team-total-points-first-half', 'Team Points Scored (1st Half)', 1612, TEAM_TOTAL],
    ['team-total-points-game', 'Team Points Scored (Full Game)', 559, TEAM_TOTAL],
    ...raceToPointsByQuarter,
    ['first-field-goal', 'First Field Goal', 1622, AMONG_PLAYERS],
    ...toMilestones(
      [10, 15, 20, 25, 30, 35, 40],
      1549,
      (n) => `to-score-${n}-or-more-points`,
      (n) => `To score (${n})+ Points`,
    ),
    ...toMilestones(
      [4, 6, 8, 10, 12, 14, 16],
      1556,
      (n) => `to-record-${n}-or-more-rebounds`,
      (n) => `To Record (${n})+ Rebounds`,
    ),
    ...toMilestones(
      [2, 4, 6, 8, 10, 12, 14],
      1563,
      (n) => `to-record-${n}-or-more-assists`,
      (n) => `To Record (${n})+ Assists`,
    ),
    ...toMilestones(
      [1, 2, 3, 4, 5],
      1570,
      (n) => `${n}-or-more-made-threes`,
      (n) => `${n}+ Made Threes`,
    ),
    ['top-point-scorer', 'Top Point Scorer', 1621, AMONG_PLAYERS],
  ],
)

/**
 * Combined statistics such as points plus rebounds are markets with ids of their own, not sums
 * worked out from other rows. The double-double and triple-double rows are yes/no bets, so they
 * swap the betting option and the format together.
 */
const playerProps = toMarketPage(
  'Player Props',
  {
    bettingOptionType: 'TOTALS',
    marketGroup: 'player',
    format: 'TOTALS',
    eventType: 'event',
    marketGroupHeader: '$playerHeadshot $playerName - $shortEventDescription',
    isCompetition: false,
  },
  [
    ['points-totals', 'Points Over/Under', 586],
    ['rebounds-totals', 'Rebounds Over/Under', 587],
    ['assists-totals', 'Assists Over/Under', 588],
    ['steals-totals', 'Steals Over/Under', 1609],
    ['three-pointers-totals', 'Three Pointers Over/Under', 1613],
    ['blocks-totals', 'Blocks Over/Under', 1607],
    ['turnovers-totals', 'Turnovers Over/Under', 1608],
    ['points-rebounds-totals', 'Points + Rebounds Over/Under', 1614],
    ['points-assists-rebounds-totals', 'Points + Assists + Rebounds O/U', 1615],
    ['steals-blocks-totals', 'Steals + Blocks Over/Under', 1616],
    ['assists-rebounds-totals', 'Assists + Rebounds Over/Under', 1617],
    ['points-assists-totals', 'Points + Assists Over/Under', 1618],
    ['double-double-yes-no', 'Double - Double Y/N', 1619, { bettingOptionType: 'YESNO', format: 'DEFAULT' }],
    ['triple-double-yes-no', 'Triple - Double Y/N', 1620, { bettingOptionType: 'YESNO', format: 'DEFAULT' }],
  ],
)

/**
 * The periods use the helper without options, unlike baseball and hockey, which rename the spread
 * and open on the money line. The three futures slugs also occur as rows of teamFutures, so look
 * at both places when changing one.
 */
export const nba = toLeague({
  lid: 5,
  spid: 5,
  nam: 'National Basketball Association',
  shortName: 'NBA',
  marketGroups: {
    ...toPeriodGroups(5, QUARTERS),
    futures: toFuturesGroup(5, ['to-win-outright', 'to-win-conference', 'to-win-division']),
  },
  marketPages: { teamFutures, playerFutures, gameProps, playerProps },
  pages: ['futures', 'standings', 'rankings', 'picks', 'injuries'],
  eventTabs: ['odds', 'plays', 'prediction', 'matchup', 'injuries', 'props', 'player-props'],
  teamTabs: ['home', 'odds', 'props', 'futures', 'stats', 'schedule', 'roster', 'depth-chart', 'injuries'],
})
