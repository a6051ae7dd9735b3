export const DATE_FORMAT = 'MM/DD'
export const HOUR_FORMAT = 'h:mm a'
export const TIME_FORMAT = 'HH:mm z'
export const MONTH_ABB_DAY = 'MMM D'
export const DAY_FORMAT = 'ddd MM/DD'
export const QUERY_DATE_FORMAT = 'YYYYMMDD'
export const FALLBACK_TIMEZONE = 'US/Eastern'
export const BRIEF_DISPLAY_DATE = 'MMM D, YYYY'
export const FALLBACK_DATE_FORMAT = 'YYYY-MM-DD'

/** Hours that a day's weather forecast covers unless the caller says otherwise. */
export const MAX_RANGE_HOUR = 4
