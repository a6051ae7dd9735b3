/*
 * Joins the slice reducers into one Redux store and defines the types for reading it and
 * dispatching to it. An action that is an object goes to the reducers, while a function is caught
 * by the thunk middleware, called with `dispatch` and `getState`, and its result handed back to
 * the caller. The app shares the store created here, and `createAppStore` makes further
 * independent ones.
 */
import { applyMiddleware, combineReducers, compose, legacy_createStore as createStore } from 'redux'
import { thunk } from 'redux-thunk'
import betCard from './slices/betCardReducer'
import bettingResults from './slices/bettingResultsReducer'
import categories from './slices/categoriesReducer'
import conferences from './slices/conferencesReducer'
import type { Dispatch } from './slices/createReducer'
import favorites from './slices/favoritesReducer'
import futuresScreen from './slices/futuresScreenReducer'
import leaderBoard from './slices/leaderBoardReducer'
import lineHistory from './slices/lineHistoryReducer'
import logger from './slices/loggerReducer'
import oddsScreen from './slices/oddsScreenReducer'
import picksScreen from './slices/picksScreenReducer'
import plays from './slices/playsReducer'
import rankingsScreen from './slices/rankingsScreenReducer'
import screen from './slices/screenReducer'
import seasons from './slices/seasonsReducer'
import settings from './slices/settingsReducer'
import sportsbooks from './slices/sportsbooksReducer'
import standingsScreen from './slices/standingsScreenReducer'
import stats from './slices/statsReducer'
import subTabScreenReducer from './slices/subTabScreenReducer'
import twitter from './slices/twitterReducer'
import types from './slices/typesReducer'
import weatherScreen from './slices/weatherScreenReducer'

/**
 * The keys are the names under which selectors find each slice, so renaming one changes
 * `RootState`. The four sub-tab screens share one reducer factory, and each call gets its own
 * name.
 */
const rootReducer = combineReducers({
  stats,
  types,
  plays,
  logger,
  screen,
  seasons,
  twitter,
  betCard,
  settings,
  favorites,
  categories,
  oddsScreen,
  leaderBoard,
  picksScreen,
  conferences,
  lineHistory,
  sportsbooks,
  weatherScreen,
  futuresScreen,
  rankingsScreen,
  bettingResults,
  standingsScreen,
  gamePropsScreen: subTabScreenReducer('GAME_PROPS'),
  playerPropsScreen: subTabScreenReducer('PLAYER_PROPS'),
  teamFuturesScreen: subTabScreenReducer('TEAM_FUTURES'),
  playerFuturesScreen: subTabScreenReducer('PLAYER_FUTURES'),
})

export type RootState = ReturnType<typeof rootReducer>
/** An asynchronous action: dispatching it gives back what it returns. */
export type AppThunk<Result = void> = (dispatch: AppDispatch, getState: () => RootState) => Result
/**
 * The added overload gives a thunk's own result back, so callers can await its promise or keep the
 * stop function it returns.
 */
export interface AppDispatch extends Dispatch {
  <Result>(action: AppThunk<Result>): Result
}

/**
 * Without a preloaded state each slice starts from its reducer's initial value. Tests call this to
 * avoid sharing state.
 */
export const createAppStore = () =>
  createStore(rootReducer, undefined, compose(applyMiddleware<AppDispatch, RootState>(thunk)))

/**
 * Created when the module is first loaded; later imports get the same store.
 */
const appStore = createAppStore()

export default appStore
