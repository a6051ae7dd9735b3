// Orders in which the participants of an event are shown.
export const AMERICAN_ORDER = 'AMERICAN'
export const WORLD_ORDER = 'WORLD'

// Formats in which a price is written.
export const AMERICAN = 'AMERICAN'
export const USA = 'USA'
export const DECIMAL = 'DECIMAL'
/** Also a market format: one with a spread line. */
export const FRACTION = 'FRACTION'
export const HONG_KONG = 'HONG KONG'
export const INDONESIAN = 'INDONESIAN'
export const MALAYSIAN = 'MALAYSIAN'
export const ITALIAN = 'ITALIAN'
export const PERCENTAGE = 'PERCENTAGE'
export const WINNINGS = 'WINNINGS'

// Market formats: what a line says beside its price.
export const HANDICAP = 'HANDICAP'
export const TOTALS = 'TOTALS'
export const DEFAULT = 'DEFAULT'
