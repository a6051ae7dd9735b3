/*
 * Pins the runtime names of four entry modules and checks that the built constants can run on
 * their own. The first test compares sorted export names with the lists here, so an export added,
 * dropped or renamed in an entry fails until its list follows. The second test bundles the
 * constants entry and runs the resulting text in two bare contexts, one with a `module` object and
 * one without, and reuses the constants list to judge the first of them.
 */
import vm from 'node:vm'
import { bundle } from '../scripts/bundle'
import * as constants from './dataFormatterConstants'
import * as coreExports from './exports/core'
import * as tableExports from './exports/tables'
import * as viewExports from './exports/views'

/**
 * Trimming comes first because the template strings begin and end with a line break, which would
 * otherwise yield empty names. Sorting leaves the lists free to be written in any order.
 * Duplicates stay, so a name listed twice fails the comparison, as object keys are unique.
 */
const names = (text: string) => text.trim().split(/\s+/).sort()

const CORE = names(`
  isXs isSm isMd isLg isXl isMobile isMobileModalDesign isDevice isDesktop convertDecimalAdjustToFraction
  getSpreadValue getLineText getAvgLines getPropsLinesGroupedByMtid isDrawMarket isTotalsMarket getSymbol getOrdinal
  convertFractionToDecimal convertDecimalToFraction toFixed isNaNArray getPercentage getInchesToFeet
  getParticipantName getParticipantShortName getOrderedParticipants getParticipants getTennisNameForDoubles
  isBaseball isFootball isSoccer isTennis isHockey isBasketball isFighting isHorseRacing getHockeyPeriodAndTime
  getStatsBySpidOrLid getFootBallPositionField getBasketballFouls getFinalScores getDefaultScore getBoxScore
  getTennisMatchScores getActionIcon getEndOfPeriodBySpidOrLid getLiveStatus getMatchupBoxScores
`)

/**
 * Only values belong here: the types that this entry also exports, such as `LinesByEvent`, are
 * erased before the test runs and never show up among the keys.
 */
const VIEWS = names(`
  optionsTableLinesUpdater optionsTableLinesUpdaterV2 getUpdatedLines updateLines formatFootballDrives
  formatFootballPlayDetails formatPlays getEventBasicFormat getMatchupsInfoDropdown groupEventsByStatus
  getEventGridFormat getHeaderTableFormat getOddsTableFormat getOddsTableFormatV2 getFuturesTableFormatV2
  ATS_TREND_STAT HEAD_TREND_STAT formatGameTrends getParticipantScore updateStatistics getCalendarMatrix
  getCalendarMatrixByDatesRange getCalendarSeasons getMonthDays getStatisticsHeader formatterAverageLines
  formatterBasicPicksEvent formatterBasicPicksEvents formatterPicksEvents getDataPrecipitationWeatherBaseball
  getDataWindWeatherBaseball getDataTemperatureWeatherBaseball getDataPrecipitationWeatherFootball
  getDataWindWeatherFootball getDataTemperatureWeatherFootball getBasicEventWeather getHourlyForecast
  getDayWeatherForecast getRecentResults getRecentResultsSingleTeam getHeadToHeadDataTable getUpcomingEvents
  getLineHistory getFutureEvents getInjuryReport getInjuriesInfo getSeasonInjuries getInjuryDetail
  getAtsStandingsTable sortTeamsByColumn getPowerRankingsTable sortPowerRankings formatEventCardHeader
  PITCHER_LATERALITY _getPitcherName buildTXEventPath buildMWKOddsEventPath getGroupedCustomBetCardItems
  getGroupedSyncedBetCardItems getFormattedBet getFormattedParlay getPropsGridFormat getPlayerPropsFormat
  getPropsGridModalFormat getLineups getDepthChart getRosterTable getTeamScheduledEvents getMarketDetailOddsGrid
  getMarketDetailHeaderData getMarketCardList
`)

const TABLES = names(`
  getPredictionsTable getATSRecordsTable getTeamMatchupTable getTeamMatchupTableV2 getTeamLeagueStatisticsTable
  getTeamStaticticsTable
`)

/**
 * Both tests use this list, so the source entry and its bundle have to offer the same names.
 */
const CONSTANTS = names(`
  SIZES NAMES MOBILE TABLET DESKTOP LANDSCAPE MOBILE_MODAL_DESIGN AMERICAN_ORDER WORLD_ORDER AMERICAN USA DECIMAL
  FRACTION HONG_KONG INDONESIAN MALAYSIAN ITALIAN PERCENTAGE WINNINGS HANDICAP TOTALS DEFAULT NEITHER_PARTID
  YES_PARTID NO_PARTID EVEN_PARTID ODD_PARTID OVER_PARTID UNDER_PARTID DRAW_PARTID DRAW NEITHER OVER UNDER YES NO
  EVEN ODD BETTING_OPTION_BY_ID BETTING_OPTIONS_BY_ID BETTING_OPTION_ICONS_BY_TYPE BETTING_OPTIONS_IDS FOOTBALL
  BASEBALL AM_FOOTBALL BASKETBALL HOCKEY TENNIS FIGHTING GOLF CRICKET RUGBY POLITICS HORSE_RACING
  SPORTS_WITH_WORLD_SORTING SPORTS_WITHOUT_ROTATION NBA NCAAB WNBA NCAAF NHL MLB NFL LEAGUES_WITH_HEADSHOTS
  LEAGUES_BY_SPREAD DATE_FORMAT HOUR_FORMAT TIME_FORMAT MONTH_ABB_DAY DAY_FORMAT QUERY_DATE_FORMAT FALLBACK_TIMEZONE
  BRIEF_DISPLAY_DATE FALLBACK_DATE_FORMAT MAX_RANGE_HOUR RIGHT_ANGLE_DEGREES DOME_SURFACE_TYPES
  degreesByFieldOrientation ATS_RANK_STAT ATS_OVER_STAT ATS_UNDER_STAT ATS_STATS ATS_TOTAL_STATS POINTS_STATS
  HOME_STATS HOME_TOTAL_STATS AWAY_STATS AWAY_TOTAL_STATS ATS_KEY SU_KEY OVER_UNDER_KEY DIFF_KEY UNITS_KEY
  AP_OVER_UNDER_KEY HOME_KEY AWAY_KEY MARKET_TYPE_LABELS POINTS_LABEL_BY_MARKET_TYPE LID_WITHOUT_PK_VALUE
  LEAGUES_WITH_STATS_PER_DAY PK DASH UP DOWN DATES STATS_GROUPS POWER_RANKINGS_STATS_KEY TEMPORAL_RANK_STAT
  RANK_STAT CHANGE_VALUE_STAT POWER_LINE_STAT_GROUP groupsByLeague
`)

test('the entries offer exactly the names that their users rely on', () => {
  // Both sides use the default sort, which goes by character code: capitals come first, then
  // `_getPitcherName`, then lower case. A different order on one side would fail even with equal
  // names.
  expect(Object.keys(coreExports).sort()).toEqual(CORE)
  expect(Object.keys(constants).sort()).toEqual(CONSTANTS)
  expect(Object.keys(viewExports).sort()).toEqual(VIEWS)
  expect(Object.keys(tableExports).sort()).toEqual(TABLES)
})

test('the built constants load without any library, with modules and without', () => {
  const code = bundle('dataFormatterConstants', false).outputFiles![0].text
  // The script sees this object as its global scope. Beyond the language's own built-ins it finds
  // only `module`, so a call to `require` for a library would throw here.
  const asModule = { module: { exports: {} as Record<string, unknown> } }
  vm.runInNewContext(code, asModule)
  // The exports are read through `module` after the run, which also works if the script replaces
  // the `exports` object instead of filling it.
  expect(Object.keys(asModule.module.exports).sort()).toEqual(CONSTANTS)

  // Without `module`, the script has to leave its exports on the global object, which is this
  // initially empty one.
  const asGlobal: Record<string, Record<string, unknown>> = {}
  vm.runInNewContext(code, asGlobal)
  // The global name contains hyphens, so it can be reached only as a property key. Checking one
  // value shows that contents arrive as well as names.
  expect(asGlobal['corvane-data-formatter'].FALLBACK_TIMEZONE).toBe('US/Eastern')
})
