export { isDesktop, isDevice, isLg, isMd, isMobile, isMobileModalDesign, isSm, isXl, isXs } from '../core/screenSizes'
export {
  convertDecimalAdjustToFraction,
  getAvgLines,
  getLineText,
  getPropsLinesGroupedByMtid,
  getSpreadValue,
} from '../core/odds'
export { isDrawMarket, isTotalsMarket } from '../core/markets'
export {
  convertDecimalToFraction,
  convertFractionToDecimal,
  getInchesToFeet,
  getOrdinal,
  getPercentage,
  getSymbol,
  isNaNArray,
  toFixed,
} from '../core/numbers'
export {
  getOrderedParticipants,
  getParticipantName,
  getParticipants,
  getParticipantShortName,
  getTennisNameForDoubles,
} from '../core/participants'
export {
  isBaseball,
  isBasketball,
  isFighting,
  isFootball,
  isHockey,
  isHorseRacing,
  isSoccer,
  isTennis,
} from '../core/sports'
export {
  getBasketballFouls,
  getFootBallPositionField,
  getHockeyPeriodAndTime,
  getStatsBySpidOrLid,
} from '../core/gameState'
export { getBoxScore, getDefaultScore, getFinalScores, getMatchupBoxScores, getTennisMatchScores } from '../core/scores'
export { getActionIcon, getEndOfPeriodBySpidOrLid, getLiveStatus } from '../core/liveStatus'
