// What the view builders offer to the outside. Add one export line for each builder file.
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
