// Region category ids.
export const NEW_JERSEY_ID = 1
/**
 * These ids double as `catid` in `FALLBACK_REGIONS`, so a changed number changes which region's
 * books are requested.
 */
export const PENNSYLVANIA_ID = 2
export const INDIANA_ID = 3
export const IOWA_ID = 4
export const COLORADO_ID = 5
export const WEST_VIRGINIA_ID = 6
export const TENNESSEE_ID = 7
export const ILLINOIS_ID = 8
export const WORLD_ID = 10
export const VIRGINIA_ID = 11
export const MICHIGAN_ID = 12
export const ARIZONA_ID = 24
export const LOUISIANA_ID = 25
export const CONNECTICUT_ID = 26
export const NEW_YORK_ID = 30

/**
 * Region names, not ids, each spelled as in `FALLBACK_REGIONS`.
 */
export const REGIONS_ALLOWED_BY_GOOGLE = [
  'Iowa',
  'Indiana',
  'Virginia',
  'Michigan',
  'Illinois',
  'Pennsylvania',
  'West Virginia',
]
