/**
 * Names that GraphqlClient appends to a client's address as the path segment.
 */
export const ODDS_V2 = 'odds-v2-service'
export const TAVRIX_SERVICE = 'tavrix-service'
