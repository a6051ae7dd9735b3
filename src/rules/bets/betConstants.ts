// The grades of a leg and of a bet. A leg that isn't settled yet has "".
export const WIN = 'WIN'
export const LOSS = 'LOSS'
export const PUSH = 'PUSH'

export const ZERO = 0
/** Decimals of an amount of money. */
export const DECIMAL = 2
export const PERCENTAGE = 100
export const DEFAULT = 'DEFAULT'

// What the editor of a bet tells the bet card when it closes.
export const EDIT_BET_TYPE = 'EDIT_BET_TYPE'
export const SUCCESS_REPORT_BET_TYPE = 'SUCCESS_REPORT_BET_TYPE'
export const FAILURE_REPORT_BET_TYPE = 'FAILURE_REPORT_BET_TYPE'
