/**
 * Holds the date and time patterns in one place, as plain token strings that take effect once a
 * date formatter is called with them.
 */
export const QUERY_DATE_FORMAT = 'YYYY-MM-DD'
export const DISPLAY_HOUR = 'h:mm A'
export const MONTH_ABB_DAY = 'MMM D'
export const MONTH_DAY_FORMAT = 'MMM Do'
export const DAY_NAME_FORMAT = 'ddd MM/DD'
export const MONTH_NAME_AND_DAY = 'MMMM DD'
export const MONTH_AND_DAY_WITH_MO = 'MMMM D'
export const BRIEF_DISPLAY_DATE = 'MMM D, YYYY'
export const COMPLETE_DISPLAY_DATE = 'MMMM D, YYYY'
/** Two blanks stand between the date and the time. */
export const DATE_TIME_FORMAT = 'ddd MM/DD  h:mm A'

export const DAY = 'day'
