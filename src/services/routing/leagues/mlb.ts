/*
 * Builds the routing config for one baseball league at module load. Four pages of betting markets
 * are made first, each from a page title, a set of default fields and a list of rows; a row holds
 * a slug, a display name, a market id and, where needed, an object with the fields that differ
 * from the defaults. The small constants at the top are such override objects, shared by several
 * rows. The pages then go to toLeague together with the period groups, the futures group and the
 * lists of pages and tabs, and the result is the single export.
 */
import { toFuturesGroup, toMarketPage, toPeriodGroups } from '../marketRows'
import { toLeague } from '../toLeague'

/**
 * Replaces all six defaults of the Player Futures page, so those rows end up with the same
 * settings as the defaults of Player Props: an over/under on one player, tied to an event and not
 * to a competition. If a seventh default is added to Player Futures, rows with this override will
 * take it on unless it is set here as well.
 */
const SEASON_TOTAL = {
  bettingOptionType: 'TOTALS',
  marketGroup: 'player',
  format: 'TOTALS',
  eventType: 'event',
  marketGroupHeader: '$playerHeadshot $playerName - $shortEventDescription',
  isCompetition: false,
}
/**
 * Changes only who is being bet on and how: from a yes/no on the whole event to a choice between
 * its teams. Format, event type and header still come from the Game Props defaults, which is why
 * they are absent here.
 */
const BETWEEN_TEAMS = { bettingOptionType: 'DEFAULT', marketGroup: 'eventTeam' }
/**
 * Turns a Player Props row from an over/under on one player into a pick among the players of an
 * event. The header has to change too, since the page default shows one player's headshot and
 * name, which does not fit a list of players.
 */
const AMONG_PLAYERS = {
  bettingOptionType: 'DEFAULT',
  marketGroup: 'eventPlayer',
  format: 'DEFAULT',
  marketGroupHeader: '$shortEventDescription',
}
/**
 * For awards given once in the American and once in the National League. The data calls those
 * leagues conferences, hence the group by conferencePlayer and the $conference header in place of
 * the one with season and market name.
 */
const LEAGUE_AWARD = { marketGroup: 'conferencePlayer', marketGroupHeader: '$conference' }

/**
 * The defaults describe one list of all teams in the league, and rows depart from them as the bet
 * is split up: by conference, by division or by single team. Playoffs appear twice: 546 is a
 * yes/no under each team's own header, while 828 keeps the league-wide list and changes only the
 * header. The headers are in plain quotes, so $season and the like stay in the config as literal
 * text and are not filled in here.
 */
const teamFutures = toMarketPage(
  'Team Futures',
  {
    bettingOptionType: 'DEFAULT',
    marketGroup: 'leagueTeam',
    format: 'DEFAULT',
    eventType: 'competition',
    marketGroupHeader: '$marketName',
    isCompetition: true,
  },
  [
    ['world-series-winner', 'World Series Winner', 311],
    ['world-series-winning-league', 'World Series Winning League', 1657, { marketGroup: 'leagueConference' }],
    ['world-series-winning-division', 'World Series Winning Division', 784, { marketGroup: 'leagueDivision' }],
    [
      'league-winner',
      'League Winner',
      646,
      { marketGroup: 'conferenceTeam', marketGroupHeader: '$conferenceLogo $season $conference' },
    ],
    [
      'division-winner',
      'Division Winner',
      337,
      { marketGroup: 'divisionTeam', marketGroupHeader: '$conferenceLogo $season $division Division' },
    ],
    [
      'to-make-the-playoffs',
      'To Make the Playoffs',
      546,
      { bettingOptionType: 'YESNO', marketGroup: 'team', format: 'TOTALS', marketGroupHeader: '$teamLogo $teamName' },
    ],
    [
      'team-to-make-the-playoffs',
      'Team To Make the Playoffs (Y/N)',
      828,
      { marketGroupHeader: '$leagueLogo $marketName' },
    ],
    [
      'regular-season-wins',
      'Regular Season Wins (O/U)',
      830,
      { bettingOptionType: 'TOTALS', marketGroup: 'team', format: 'TOTALS', marketGroupHeader: '$teamLogo $teamName' },
    ],
    ['best-regular-season-record', 'Best Regular Season Record', 1658],
    ['fewest-regular-weason-wins', 'Fewest Regular Season Wins', 1659],
  ],
)

/**
 * Three kinds of row share this page: season leaders on the plain defaults, awards with
 * LEAGUE_AWARD, and season over/unders with SEASON_TOTAL. The ids do not follow the row order
 * (1671, 1670 and 1669 run backwards), so keep slug and id together when moving a row and do not
 * derive one from its position.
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
  [
    ['league-mvp', 'League MVP', 1660, LEAGUE_AWARD],
    ['league-rookie-of-the-year', 'League Rookie Of The Year', 1661, LEAGUE_AWARD],
    ['regular-season-home-run-leader', 'Regular Season Home Run Leader', 1662],
    ['regular-season-strikeout-leader', 'Regular Season Strikeout Leader', 1663],
    ['regular-season-stolen-base-leader', 'Regular Season Stolen Base Leader', 1664],
    ['regular-season-wins-leader', 'Regular Season Wins Leader', 1665],
    ['regular-season-rbi-leader', 'Regular Season RBI Leader', 1666],
    ['regular-season-hits-leader', 'Regular Season Hits Leader', 1667],
    ['regular-season-runs-leader', 'Regular Season Runs Leader', 1668],
    ['league-cy-young-winner', 'League CY Young Winner', 1671, LEAGUE_AWARD],
    ['regular-season-pitching-wins-leader', 'Regular Season Pitching Wins Leader', 1670],
    ['regular-season-saves-leader', 'Regular Season Saves Leader', 1669],
    ['regular-season-strikeouts', 'Regular Season Strikeouts', 1672, SEASON_TOTAL],
    ['regular-season-home-runs', 'Regular Season Home Runs', 1673, SEASON_TOTAL],
    ['regular-season-total-rbis', 'Regular Season Total RBIs', 1674, SEASON_TOTAL],
    ['regular-season-total-hits', 'Regular Season Total Hits', 1675, SEASON_TOTAL],
    ['regular-season-total-wins', 'Regular Season Total Wins', 1676, SEASON_TOTAL],
  ],
)

/**
 * The defaults suit a yes/no question about the game as a whole. Odd/even rows change just the
 * betting option, while the two rows about a single team's runs also change the group and header
 * and set isMarketByTeams, a flag the defaults leave out. The wording of a row's name has no
 * effect on its settings: a row without a fourth element is a yes/no, whether or not its name ends
 * in (Y/N).
 */
const gameProps = toMarketPage(
  'Game Props',
  {
    bettingOptionType: 'YESNO',
    marketGroup: 'event',
    format: 'DEFAULT',
    eventType: 'event',
    marketGroupHeader: '$shortEventDescription',
    isCompetition: false,
  },
  [
    ['will-team-score-first-also-win-the-game', 'Will Team Score First Also Win the Game (Y/N)', 1200],
    [
      'will-the-final-score-be-odd-or-even',
      'Will the Final Score be Odd or Even',
      1166,
      { bettingOptionType: 'EVENODD' },
    ],
    ['which-team-will-score-the-2nd-run', 'Which Team Will Score the 2nd Run', 1161, BETWEEN_TEAMS],
    ['will-there-be-extra-innings-in-the-game', 'Will There be Extra Innings in the Game', 1196],
    ['which-team-will-score-the-1st-run', 'Which Team Will Score the 1st Run', 1160, BETWEEN_TEAMS],
    ['will-both-teams-score-1-or-more-runs', 'Will both teams Score 1 or More Runs (Y/N)', 1679],
    ['will-both-teams-score-2-or-more-runs', 'Will Both Teams Score 2 or More Runs (Y/N)', 1195],
    ['will-both-teams-score-3-or-more-runs', 'Will Both Teams Score 3 or More Runs (Y/N)', 1194],
    ['will-both-teams-score-4-or-more-runs', 'Will Both Teams Score 4 or More Runs (Y/N)', 1190],
    ['will-both-teams-score-5-or-more-runs', 'Will Both Teams Score 5 or More Runs (Y/N)', 1680],
    ['will-both-teams-score-6-or-more-runs', 'Will Both Teams Score 6 or More Runs (Y/N)', 1193],
    ['will-both-teams-score-7-or-more-runs', 'Will Both Teams Score 7 or More Runs (Y/N)', 1192],
    [
      'team-total-runs',
      'Team total Runs',
      592,
      {
        bettingOptionType: 'TOTALS',
        marketGroup: 'team',
        format: 'TOTALS',
        marketGroupHeader: '$teamLogo $teamName $shortEventDescription',
        isMarketByTeams: true,
      },
    ],
    ['race-to-2-runs', 'Race to 2 Runs', 1179, BETWEEN_TEAMS],
    ['race-to-3-runs', 'Race to 3 Runs', 1178, BETWEEN_TEAMS],
    ['race-to-4-runs', 'Race to 4 Runs', 1175, BETWEEN_TEAMS],
    ['race-to-5-runs', 'Race to 5 Runs', 1174, BETWEEN_TEAMS],
    ['race-to-6-runs', 'Race to 6 Runs', 1177, BETWEEN_TEAMS],
    ['race-to-7-runs', 'Race to 7 Runs', 1176, BETWEEN_TEAMS],
    [
      'total-team-runs-odd/even',
      'Total Team Runs Odd/Even',
      717,
      {
        bettingOptionType: 'EVENODD',
        marketGroup: 'team',
        marketGroupHeader: '$teamLogo $teamName $shortEventDescription',
        isMarketByTeams: true,
      },
    ],
    ['odd/even-1st-inning-runs', 'Odd/Even 1st Inning Runs', 1093, { bettingOptionType: 'EVENODD' }],
  ],
)

/**
 * Most rows are plain over/unders on one player and need no override. The win row, 1681, becomes a
 * yes/no and must reset the format as well, but keeps the player group and header because it still
 * concerns one pitcher.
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
    ['total-strikeouts', 'Total Strikeouts', 766],
    ['total-earned-runs', 'Total Earned Runs', 767],
    ['first-player-to-hit-a-home-run', 'First Player to Hit a Home Run', 1171, AMONG_PLAYERS],
    ['first-player-to-record-an-rbi', 'First Player to Record an RBI', 1168, AMONG_PLAYERS],
    ['first-player-to-record-a-hit', 'First Player to Record a Hit', 1169, AMONG_PLAYERS],
    ['total-home-runs', 'Total Home Runs', 759],
    ['total-hits', 'Total Hits', 758],
    ['total-rbis', 'Total RBIs', 753],
    ['total-runs', 'Total Runs', 762],
    ['total-singles', 'Total Singles', 760],
    ['total-doubles', 'Total Doubles', 756],
    ['total-bases', 'Total Bases', 596],
    ['total-stolen-bases', 'Total Stolen Bases', 763],
    ['total-pitching-hits-allowed', 'Total Pitching Hits Allowed', 765],
    [
      'pitcher-accredited-with-a-win',
      'Pitcher Accredited with a Win',
      1681,
      { bettingOptionType: 'YESNO', format: 'DEFAULT' },
    ],
    ['pitcher-total-walks-allowed', 'Pitcher Total Walks Allowed', 764],
  ],
)

/**
 * The result is keyed by the period slugs passed in, which the export relies on when it reads
 * 'first-half'. The 3 is the sport's number, which here happens to equal the league's; hockey,
 * where the two differ, passes the sport's. The spread market gets baseball's own slug and name.
 */
const periodGroups = toPeriodGroups(3, ['game', 'first-half'], {
  spread: { slug: 'runline', name: 'Run Line' },
  defaultType: 'money',
})

/**
 * The 'first-half' entry must stay below the spread of periodGroups, or the spread would put the
 * old name back. It copies the group and changes only the name, so the key remains 'first-half'
 * while the label reads '1st 5'. The keys of marketPages come from the variable names through
 * shorthand, so renaming teamFutures, for example, also renames its key in the config.
 */
export const mlb = toLeague({
  lid: 3,
  spid: 3,
  nam: 'Major League Baseball',
  shortName: 'MLB',
  marketGroups: {
    ...periodGroups,
    // Five innings take the place of a half.
    'first-half': { ...periodGroups['first-half'], name: '1st 5' },
    futures: toFuturesGroup(3, ['to-win-outright', 'to-win-league', 'to-win-division']),
  },
  marketPages: { teamFutures, playerFutures, gameProps, playerProps },
  pages: ['futures', 'standings', 'picks', 'injuries', 'weather'],
  eventTabs: ['odds', 'plays', 'prediction', 'matchup', 'injuries', 'weather'],
  teamTabs: ['home', 'odds', 'futures', 'stats', 'schedule', 'roster', 'injuries'],
})
