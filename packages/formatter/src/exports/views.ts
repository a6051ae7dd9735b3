// What the view builders offer to the outside.
export {
  getUpdatedLines,
  optionsTableLinesUpdater,
  optionsTableLinesUpdaterV2,
  updateLines,
  type LinesByEntry,
  type LinesByEvent,
} from '../views/lineUpdates'
export {
  getMarketCardList,
  getMarketDetailHeaderData,
  getMarketDetailOddsGrid,
  type MarketCardModel,
  type MarketDetailHeader,
  type MarketDetailOddsGrid,
} from '../views/marketDetail'
export {
  getPlayerPropsFormat,
  getPropsGridFormat,
  getPropsGridModalFormat,
  type PlayerPropsTeam,
  type PropsGridRow,
} from '../views/propsGrid'
export { getLineHistory, type LineHistoryTable } from '../views/lineHistory'
export {
  getFormattedBet,
  getFormattedParlay,
  getGroupedCustomBetCardItems,
  getGroupedSyncedBetCardItems,
  type BetCardItem,
  type CustomBet,
  type CustomBetLeg,
  type FormattedBet,
  type FormattedParlay,
  type GroupedCustomBetItems,
  type SettledCustomMonth,
} from '../views/betCard'
export {
  formatterAverageLines,
  formatterBasicPicksEvent,
  formatterBasicPicksEvents,
  formatterPicksEvents,
  type AverageLine,
  type AverageLines,
  type PicksEvent,
  type PicksStats,
} from '../views/picks'
export { getFutureEvents, type FutureEventRow } from '../views/futureEvents'
export {
  getFuturesTableFormatV2,
  getHeaderTableFormat,
  getOddsTableFormat,
  getOddsTableFormatV2,
} from '../views/oddsTables'
export {
  _getPitcherName,
  formatEventCardHeader,
  PITCHER_LATERALITY,
  type EventCardHeader,
} from '../views/eventCardHeader'
export { buildMWKOddsEventPath, buildTXEventPath } from '../views/eventPaths'
export {
  getEventBasicFormat,
  getMatchupsInfoDropdown,
  groupEventsByStatus,
  type EventBasicRow,
} from '../views/eventLists'
export { getEventGridFormat, type EventOddsGridRow } from '../views/eventGridRow'
export { getTeamScheduledEvents, type ScheduledEvent, type ScheduleSection } from '../views/teamSchedule'
export {
  getBasicEventWeather,
  getDataPrecipitationWeatherBaseball,
  getDataPrecipitationWeatherFootball,
  getDataTemperatureWeatherBaseball,
  getDataTemperatureWeatherFootball,
  getDataWindWeatherBaseball,
  getDataWindWeatherFootball,
  getDayWeatherForecast,
  getHourlyForecast,
  type DayForecastRow,
  type DayWeatherForecast,
  type EventWeather,
  type HourlyForecastRow,
  type WeatherValueCell,
} from '../views/weather'
export {
  getInjuriesInfo,
  getInjuryDetail,
  getInjuryReport,
  getSeasonInjuries,
  type InjuriesByTeam,
  type InjuryDetail,
  type InjuryReport,
  type SeasonInjuries,
} from '../views/injuries'
export { getLineups, type LineupInjuryRow, type LineupRow, type Lineups } from '../views/lineups'
export { getRosterTable, type RosterGroup, type RosterRow } from '../views/roster'
export { getDepthChart, type DepthChartPlayer, type DepthChartPosition, type DepthChartRole } from '../views/depthChart'
export {
  getCalendarMatrix,
  getCalendarMatrixByDatesRange,
  getMonthDays,
  type CalendarDay,
  type CalendarMatrix,
} from '../views/calendarMonth'
export { getCalendarSeasons, type CalendarSeason, type CalendarWeek } from '../views/calendarSeasons'
export {
  getAtsStandingsTable,
  sortTeamsByColumn,
  type AtsStandingsRow,
  type AtsStandingsTable,
} from '../views/atsStandings'
export {
  getPowerRankingsTable,
  sortPowerRankings,
  type PowerRankingsRow,
  type PowerRankingsTable,
} from '../views/powerRankings'
export { ATS_TREND_STAT, formatGameTrends, HEAD_TREND_STAT, type GameTrends } from '../views/gameTrends'
export { getParticipantScore, updateStatistics } from '../views/statisticUpdates'
export { getStatisticsHeader, type StatisticsHeaderParticipant } from '../views/statisticsHeader'
export {
  getHeadToHeadDataTable,
  getRecentResults,
  getRecentResultsSingleTeam,
  getUpcomingEvents,
  type HeadToHeadTableRow,
} from '../views/matchupGames'
export {
  formatFootballDrives,
  formatFootballPlayDetails,
  formatPlays,
  type FootballDrivesView,
  type FootballPlayDetail,
  type PlaysView,
} from '../views/plays'
