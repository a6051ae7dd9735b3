/*
 * Builds the routing config for one American football league. Five pages of markets are made from
 * default fields plus rows of slug, name, market id and optional overrides. Team Futures alone
 * then passes through a helper that writes a subtitle with a season placeholder onto its market
 * types. The export joins the pages with the lists of pages and tabs and leaves the market groups
 * empty, so period lines do not come from the code here.
 */
import { toMarketPage } from '../marketRows'
import { toLeague } from '../toLeague'
import type { MarketPageConfig } from '../types'

/**
 * Meant for Player Futures: it turns a pick among the league's players into an over/under on one
 * player. It sets isCompetition to false but leaves eventType at the page's 'competition', and the
 * header with headshot and name is already the default there.
 */
const PLAYER_TOTAL = { bettingOptionType: 'TOTALS', marketGroup: 'player', format: 'TOTALS', isCompetition: false }
/**
 * Only the group differs from the Game Props defaults; betting option, format and header already
 * fit a pick among the players of one game.
 */
const AMONG_PLAYERS = { marketGroup: 'eventPlayer' }
/**
 * For questions about the game as a whole, such as overtime or a safety. Both fields are needed,
 * since the page defaults describe a choice between the two teams.
 */
const YES_OR_NO = { bettingOptionType: 'YESNO', marketGroup: 'event' }

/**
 * Changes the page it is given and returns that same object, so it should get a freshly built page
 * that nothing else shares. It depends on the types already having their names, which is why it
 * wraps the finished result of toMarketPage and is not part of the defaults: those are the same
 * for a whole page, while this text differs by type.
 */
function withSeason(page: MarketPageConfig): MarketPageConfig {
  // Only ${type.name} is filled in; $season has no braces, so it stays as literal text. A type
  // named 'Total Wins' gets the subtitle 'Total Wins $season'. Object.values hands out the objects
  // themselves, not copies, so the assignment lands in the page. Running it twice does no harm,
  // because the name is not changed.
  for (const type of Object.values(page.marketTypes)) type.leagueIndicatorSubtitle = `${type.name} $season`
  // Returning the argument lets the call wrap toMarketPage in a single expression. With no types
  // on the page the loop does nothing and the page comes back as it was.
  return page
}

/**
 * The defaults describe a choice between the two teams, so the long run of rows from 1524 to 1183
 * needs no override. The two odd/even rows differ in scope: 284 is about the whole event, while
 * 560 is split by team and so needs the team header and isMarketByTeams. The MVP row spells out
 * its override instead of using AMONG_PLAYERS because it also sets isMarketByPlayers, which the
 * other player rows do not have.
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
    ['total-points-odds-even', 'Total Points Odds/Even', 284, { bettingOptionType: 'EVENODD', marketGroup: 'event' }],
    [
      'team-total-points-odds-even',
      'Team Total Points Odd/Even',
      560,
      {
        bettingOptionType: 'EVENODD',
        marketGroup: 'team',
        marketGroupHeader: '$teamLogo $teamName - $shortEventDescription',
        isMarketByTeams: true,
      },
    ],
    ['will-there-be-a-safety', 'Will there be a Safety', 1521, YES_OR_NO],
    [
      'team-total-totals',
      'Team Total Over/Under',
      559,
      {
        bettingOptionType: 'TOTALS',
        marketGroup: 'team',
        format: 'TOTALS',
        marketGroupHeader: '$teamLogo $teamName - $shortEventDescription',
        isMarketByTeams: true,
      },
    ],
    ['will-there-be-overtime', 'Will there be Overtime', 215, YES_OR_NO],
    ['will-a-special-team-touchdown', 'Special team to score a TD', 1529, YES_OR_NO],
    ['first-team-to-10-points', 'First Team to 10 Points', 1524],
    ['first-team-to-15-points', 'First Team to 15 Points', 1525],
    ['first-team-to-20-points', 'First Team to 20 Points', 1526],
    ['first-team-to-25-points', 'First Team to 25 Points', 1527],
    ['coin-toss-outcome', 'Coin Toss Outcome', 1533],
    ['coin-toss-winner', 'Coin Toss Winner', 1534],
    ['team-to-score-the-last-touchdown', 'Team to score the last touchdown', 1530],
    ['team-to-score-the-first-touchdown', 'Team to score the first touchdown', 1531],
    ['team-to-score-longest-field-goal', 'Team to score longest field goal', 571],
    ['team-to-score-last-in-the-first-half', 'Team to score last in the first half', 1532],
    ['team-to-score-last', 'Team to score last', 224],
    ['team-to-use-timeout-first', 'Team to use timeout first', 580],
    ['team-to-score-first', 'Team to score first', 1183],
    ['team-to-record-first-penalty', 'Team to record first penalty', 577],
    ['team to use first challenge', 'Team to use first challenge', 1535],
    ['player-to-score-first-touchdown', 'Player to score first touchdown', 1538, AMONG_PLAYERS],
    ['player-to-score-last-touchdown', 'Player to score last touchdown', 1539, AMONG_PLAYERS],
    ['player-to-score-a-touchdown', 'Player to score a touchdown', 1540, AMONG_PLAYERS],
    ['most-rushing-yards', 'Most Rushing Yards', 1542, AMONG_PLAYERS],
    ['most-receiving-yards', 'Most Receiving Yards', 1543, AMONG_PLAYERS],
    ['most-passing-touchdowns', 'Most Passing Touchdowns', 1536, AMONG_PLAYERS],
    ['most-passing-yards', 'Most Passing Yards', 1541, AMONG_PLAYERS],
    ['super-bowl-mvp', 'Super Bowl MVP', 692, { marketGroup: 'eventPlayer', isMarketByPlayers: true }],
  ],
)

/**
 * No row overrides the defaults: all are over/unders on one player in one game. Several slugs
 * return in Player Futures with different ids, for example 'passing-yards-totals' with 549 here
 * and 843 there. A slug is thus unique only within its page, and a lookup has to know the page as
 * well.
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
    ['passing-yards-totals', 'Passing Yards Over/Under', 549],
    ['rushing-yards-totals', 'Rushing Yards Over/Under', 551],
    ['receiving-yards-totals', 'Receiving Yards Over/Under', 550],
    ['passing-touchdowns-totals', 'Passing Touchdowns Over/Under', 840],
    ['interceptions-thrown-totals', 'Interceptions Thrown Over/Under', 841],
    ['tackles-totals', 'Tackles Over/Under', 815],
    ['sacks-totals', 'Sacks Over/Under', 842],
    ['passing-completions-totals', 'Passing Completions Over/Under', 1537],
    ['rushing-attempts-totals', 'Rushing Attempts Over/Under', 1494],
    ['receptions-totals', 'Receptions Over/Under', 789],
  ],
)

/**
 * The defaults carry no marketGroupHeader, so a new row has to bring its own. Most rows are a pick
 * among players and keep the group. The two about a team's choice change it: 'playerTeam' asks
 * which team takes a given player and so shows that player in the header, and 'leagueTeam' asks
 * which team goes first.
 */
const draftProps = toMarketPage(
  'Draft Props',
  {
    bettingOptionType: 'DEFAULT',
    marketGroup: 'leaguePlayer',
    format: 'DEFAULT',
    eventType: 'competition',
    isCompetition: true,
  },
  [
    ['number-one-draft-pick', 'First Draft Pick', 812, { marketGroupHeader: '$leagueLogo First Draft Pick' }],
    ['number-two-draft-pick', 'Second Draft Pick', 1677, { marketGroupHeader: '$leagueLogo Second Draft Pick' }],
    ['number-three-draft-pick', 'Third Draft Pick', 1678, { marketGroupHeader: '$leagueLogo Third Draft Pick' }],
    [
      'first-quarterback-draft-selected',
      'First Quarterback Drafted',
      813,
      { marketGroupHeader: '$leagueLogo First Quarterback Drafted' },
    ],
    [
      'first-wide-receiver-drafted-selected',
      'First Wide Receiver Drafted',
      1650,
      { marketGroupHeader: '$leagueLogo First Wide Receiver Drafted' },
    ],
    [
      'first-offensive-lineman-drafted-selected',
      'First Offensive Lineman Drafted',
      1651,
      { marketGroupHeader: '$leagueLogo First Offensive Lineman Drafted' },
    ],
    [
      'first-defensive-player-drafted-selected',
      'First Defensive Player Drafted',
      1652,
      { marketGroupHeader: '$leagueLogo First Defensive Player Drafted' },
    ],
    [
      'first-tight-end-drafted-selected',
      'First Tight End Drafted Selected',
      1655,
      { marketGroupHeader: '$leagueLogo First Tight End Drafted' },
    ],
    [
      'first-cornerback-drafted-selected',
      'First Cornerback Drafted',
      1653,
      { marketGroupHeader: '$leagueLogo First Cornerback Drafted' },
    ],
    [
      'team-to-draft-player',
      'Team To Draft Player',
      1654,
      { marketGroup: 'playerTeam', marketGroupHeader: '$playerHeadshot $marketName $playerName' },
    ],
    [
      'team-to-make-first-drafter-selection',
      'Team To Make the First Selection',
      1656,
      { marketGroup: 'leagueTeam', marketGroupHeader: '$marketName' },
    ],
  ],
)

/**
 * The defaults are for a yes/no about one team, so rows like 'To Start 4-0' need nothing more. A
 * row that picks one winner from a list has to replace four fields together: betting option,
 * group, header and isCompetition, which is false by default even though eventType is
 * 'competition'. Leaving one out would mix the two kinds. The last two rows stay yes/no but ask
 * about the whole league, hence the group 'league'. Total Wins keeps the team group and header and
 * changes only betting option and format.
 */
const teamFutures = withSeason(
  toMarketPage(
    'Team Futures',
    {
      bettingOptionType: 'YESNO',
      marketGroup: 'team',
      format: 'DEFAULT',
      eventType: 'competition',
      marketGroupHeader: '$teamLogo $teamName',
      isCompetition: false,
    },
    [
      [
        'super-bowl-winner',
        'Super Bowl Winner',
        311,
        {
          bettingOptionType: 'DEFAULT',
          marketGroup: 'leagueTeam',
          marketGroupHeader: '$season Super Bowl',
          isCompetition: true,
        },
      ],
      [
        'super-bowl-winning-conference',
        'Super Bowl Winning Conference',
        783,
        {
          bettingOptionType: 'DEFAULT',
          marketGroup: 'leagueConference',
          marketGroupHeader: '$season Super Bowl',
          isCompetition: true,
        },
      ],
      [
        'super-bowl-winning-division',
        'Super Bowl Winning Division',
        784,
        {
          bettingOptionType: 'DEFAULT',
          marketGroup: 'leagueDivision',
          marketGroupHeader: '$season Super Bowl',
          isCompetition: true,
        },
      ],
      [
        'conference-winners',
        'Conference Winners',
        338,
        {
          bettingOptionType: 'DEFAULT',
          marketGroup: 'conferenceTeam',
          marketGroupHeader: '$conferenceLogo $season $conference',
          isCompetition: true,
        },
      ],
      [
        'conference-division-winners',
        'Conference Winning Division',
        785,
        {
          bettingOptionType: 'DEFAULT',
          marketGroup: 'conferenceDivision',
          marketGroupHeader: '$conferenceLogo $season $conference',
          isCompetition: true,
        },
      ],
      [
        'division-winners',
        'Division Winners',
        337,
        {
          bettingOptionType: 'DEFAULT',
          marketGroup: 'divisionTeam',
          marketGroupHeader: '$conferenceLogo $season $division Division',
          isCompetition: true,
        },
      ],
      ['win-totals', 'Total Wins', 830, { bettingOptionType: 'TOTALS', format: 'TOTALS' }],
      [
        'to-win-plus-10-regular-season-games',
        'To Win 10+ Regular Season Games',
        829,
        {
          bettingOptionType: 'DEFAULT',
          marketGroup: 'leagueTeam',
          marketGroupHeader: 'To Win 10+ Games',
          isCompetition: true,
        },
      ],
      [
        'team-to-make-playoffs',
        'Team To Make Playoffs',
        828,
        {
          bettingOptionType: 'DEFAULT',
          marketGroup: 'leagueTeam',
          marketGroupHeader: '$leagueLogo $marketName',
          isCompetition: true,
        },
      ],
      ['to-make-playoffs', 'To Make Playoffs', 546],
      ['to-start-0-4', 'To Start 0-4', 831],
      ['to-start-4-0', 'To Start 4-0', 832],
      [
        'highest-scoring-team',
        'Highest Scoring Team',
        800,
        {
          bettingOptionType: 'DEFAULT',
          marketGroup: 'leagueTeam',
          marketGroupHeader: 'Highest Scoring Team',
          isCompetition: true,
        },
      ],
      ['to-win-all-road-games', 'To Win All Road Games', 824],
      ['to-win-all-home-games', 'To Win All Home Games', 825],
      ['to-lose-all-road-games', 'To Lose All Road Games', 826],
      ['to-lose-all-home-games', 'To Lose All Home Games', 827],
      ['to-go-0-17', 'To Go 0-17', 833],
      ['to-go-17-0', 'To Go 17-0', 834],
      ['to-win-all-division-games', 'To Win All Division Games', 835],
      ['to-lose-all-division-games', 'To Lose All Division Games', 836],
      ['to-tie-a-game', 'To Tie A Game', 837],
      [
        'any-team-to-go-0-17',
        'Any Team to go 0-17',
        838,
        { marketGroup: 'league', marketGroupHeader: '$leagueLogo $marketName' },
      ],
      [
        'any-team-to-go-17-0',
        'Any Team to go 17-0',
        839,
        { marketGroup: 'league', marketGroupHeader: '$leagueLogo $marketName' },
      ],
    ],
  ),
)

/**
 * The default header with headshot and name serves the PLAYER_TOTAL rows at the top, which are
 * about one player. The rows below are picks among all players, so each has to set a header of its
 * own; without it, the page would fall back to a single player's header for a league-wide list.
 * Award headers include $season, while those for the statistical leaders do not.
 */
const playerFutures = toMarketPage(
  'Player Futures',
  {
    bettingOptionType: 'DEFAULT',
    marketGroup: 'leaguePlayer',
    format: 'DEFAULT',
    eventType: 'competition',
    marketGroupHeader: '$playerHeadshot $playerName',
    isCompetition: true,
  },
  [
    ['passing-yards-totals', 'Passing Yards Over/Under', 843, PLAYER_TOTAL],
    ['rushing-yards-totals', 'Rushing Yards Over/Under', 844, PLAYER_TOTAL],
    ['receiving-yards-totals', 'Receiving Yards Over/Under', 845, PLAYER_TOTAL],
    ['passing-touchdowns-totals', 'Passing Touchdowns Over/Under', 846, PLAYER_TOTAL],
    ['receiving-touchdowns-totals', 'Receiving Touchdowns Over/Under', 847, PLAYER_TOTAL],
    ['sacks-totals', 'Sacks Over/Under', 354, PLAYER_TOTAL],
    [
      'most-regular-season-passing-yards',
      'Most Regular Season Passing Yards',
      816,
      { marketGroupHeader: '$leagueLogo Most Passing Yards' },
    ],
    [
      'most-regular-season-rushing-yards',
      'Most Regular Season Rushing Yards',
      817,
      { marketGroupHeader: '$leagueLogo Most Rushing Yards' },
    ],
    [
      'most-regular-season-receiving-yards',
      'Most Regular Season Receiving Yards',
      818,
      { marketGroupHeader: '$leagueLogo Most Receiving Yards' },
    ],
    [
      'most-regular-season-passing-touchdowns',
      'Most Regular Season Passing Touchdowns',
      786,
      { marketGroupHeader: '$leagueLogo Most Passing Touchdowns' },
    ],
    [
      'most-regular-season-receiving-touchdowns',
      'Most Regular Season Receiving Touchdowns',
      1484,
      { marketGroupHeader: '$leagueLogo Most Receiving Touchdowns' },
    ],
    [
      'most-regular-season-interceptions-thrown',
      'Most Regular Season Interceptions Thrown',
      819,
      { marketGroupHeader: '$leagueLogo Most Interceptions Thrown' },
    ],
    ['most-regular-season-sacks', 'Most Regular Season Sacks', 821, { marketGroupHeader: '$leagueLogo Most Sacks' }],
    [
      'most-valuable-player',
      'Most Valuable Player',
      794,
      { marketGroupHeader: '$leagueLogo $season Regular Season MVP' },
    ],
    [
      'offensive-player-of-the-year',
      'Offensive Player of the Year',
      795,
      { marketGroupHeader: '$leagueLogo $season Offensive Player of the Year' },
    ],
    [
      'defensive-player-of-the-year',
      'Defensive Player of the Year',
      796,
      { marketGroupHeader: '$leagueLogo $season Defensive Player of the Year' },
    ],
    [
      'comeback-player-of-the-year',
      'Comeback Player of the Year',
      691,
      { marketGroupHeader: '$leagueLogo $season Comeback Player of the Year' },
    ],
    [
      'offensive-rookie-of-the-year',
      'Offensive Rookie of the Year',
      554,
      { marketGroupHeader: '$leagueLogo $season Offensive Rookie of the Year' },
    ],
    [
      'defensive-rookie-of-the-year',
      'Defensive Rookie of the Year',
      555,
      { marketGroupHeader: '$leagueLogo $season Defensive Rookie of the Year' },
    ],
  ],
)

/** The period groups come with the published document only. */
export const nfl = toLeague({
  lid: 16,
  spid: 4,
  nam: 'National Football League',
  shortName: 'NFL',
  marketGroups: {},
  marketPages: { gameProps, playerProps, draftProps, teamFutures, playerFutures },
  pages: ['futures', 'standings', 'rankings', 'picks', 'injuries', 'weather'],
  eventTabs: ['odds', 'plays', 'prediction', 'matchup', 'weather', 'depth', 'props', 'player-props'],
  teamTabs: ['home', 'odds', 'props', 'futures', 'stats', 'schedule', 'roster', 'depth-chart', 'injuries'],
})
