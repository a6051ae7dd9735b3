export const NBA = 5
export const NCAAB = 14
export const WNBA = 15
export const NCAAF = 6
export const NHL = 7
export const MLB = 3
export const NFL = 16

/** The only leagues whose players get a picture. */
export const LEAGUES_WITH_HEADSHOTS: readonly number[] = [NFL, NCAAF]

/** Leagues whose power rankings show "PK" for an average line of 0. */
export const LEAGUES_BY_SPREAD: readonly number[] = [NFL, NBA, NCAAF, NCAAB]
