/*
 * Gathers plain constants in one place; the two odds formats are aliases, and the timezone is
 * passed on from the package.
 */
import { AMERICAN_ODD_FORMAT, DECIMAL_ODD_FORMAT } from './formats'

export const SORT_BY_TIME = 'time'
export const SORT_BY_ROTATION = 'rotation'
export const FALLBACK_REGION = 'World'
export const FALLBACK_CATID = 10
export const AMERICAN = AMERICAN_ODD_FORMAT
export const DECIMAL = DECIMAL_ODD_FORMAT
export { FALLBACK_TIMEZONE } from 'corvane-data-formatter/constants'
export const ONE_DAY_HOURS = 24
