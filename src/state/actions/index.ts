// Every asynchronous action, action creator and data request that screens use. Modules of this floor import the files.
export { getBlogLatestPosts } from '@/services/blogPosts'
export {
  getPlayerStatistics,
  getTeamStatistics,
  liveUpdatesPlayerStatistics,
  liveUpdatesTeamStatistics,
  requestPlayerStatistics,
  requestTeamStatistics,
} from './statisticsActions'
export { pushLiveUpdateLog } from '../live/liveUpdateLog'
export { sendQueryFailure } from '@/services/queryFailure'
export { getTodayCMS, getTypes } from './typesActions'
export { getEventsDatesCount, resetEvent } from './eventDatesActions'
export { setCurrentScreen } from './screenActions'
export { getBonunes } from './bonusActions'
export { getTwitter } from './twitterActions'
export { getSeasons } from './seasonsActions'
export {
  awaitEvents,
  clearEvents,
  getEventsByDate,
  getEventsByEventGroup,
  getNextDateWithEvents,
  liveGamesUpdates,
} from './eventsActions'
export { getConferences } from './conferencesActions'
export {
  getGenericEventsByDate,
  getGenericEventsByEventGroup,
  getGenericLines,
  getNewFutureEvents,
  onClearGenericEvents,
  onUpdateGenericEvents,
} from './subTabActions'
export { getLineHistory } from './lineHistoryActions'
export {
  awaitPicks,
  clearPicks,
  getPicksByEvent,
  getPicksEvents,
  getPicksLeagueEvents,
  picksLiveUpdates,
} from './picksActions'
export { clearFutures, getFutureEvents, getFutureLines } from './futuresActions'
export { clearWeather, getWeatherByEvent, getWeatherByLeague, getWeatherEvents, updateWeather } from './weatherActions'
export { getBettingResults } from './bettingResultsActions'
export {
  cleanRankings,
  getBasketballRankingTeams,
  getFootballRankingsTeams,
  getNextEventByPARTID,
  getRankingTeams,
  updateRankings,
} from './rankingsActions'
export { cleanStandings, getATSLastEvents, getATSNextEvents, getATSTeams, updateStandings } from './standingsActions'
export {
  getBetsEvents,
  getCustomBetsSettings,
  onAddCustomBet,
  onDisableCustomBets,
  onRemoveCustomBets,
  showTrackedEvent,
} from '../bets/betCardData'
export { onEditCustomBets } from '../bets/betEdits'
export { getCustomBets, regroupCustomBets } from '../bets/customBets'
export { sendBetReport } from '../bets/betReports'
export { changeUser } from '../account/changeUser'
export { favoriteEvent, saveFavoriteEvents } from '../account/favorites'
export { fetchSettings } from '../account/fetchSettings'
export {
  getDailyLeaderBoard,
  getLastWeek,
  getTop10Users,
  getWeeklyLeaderBoard,
  getWeeklyPosition,
} from '../account/leaderboards'
export { getCategories } from '../account/regions'
export { setGlobalLoading, setOrderedBooks, setRegion, setSettings, setUserSettings } from '../account/settingsActions'
export { getSportsbooksSettings } from '../account/sportsbooks'
export { getUsername, validateUsername } from '../account/usernames'
export { getEventPlays, getPlayDetails, getPlays, liveUpdatesPlayByPlay } from './playByPlayActions'
