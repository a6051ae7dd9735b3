/**
 * Names the odds formats by the exact texts that price code compares against, and joins them in
 * one union type. Changing a text changes which branch a stored or passed format reaches; a format
 * matching no branch falls to that switch's default.
 */
export const AMERICAN_ODD_FORMAT = 'American'
export const DECIMAL_ODD_FORMAT = 'Decimal'
export const FRACTION_ODD_FORMAT = 'Fraction'
export const HONG_KONG_ODD_FORMAT = 'Hong Kong'
export const INDONESIAN_ODD_FORMAT = 'Indonesian'
export const MALAYSIAN_ODD_FORMAT = 'Malaysian'
export const ITALIAN_ODD_FORMAT = 'Italian'
export const PERCENTAGE_ODD_FORMAT = 'Percentage'
export const WINNINGS_ODD_FORMAT = 'Winnings'

export type OddsFormat =
  | typeof AMERICAN_ODD_FORMAT
  | typeof DECIMAL_ODD_FORMAT
  | typeof FRACTION_ODD_FORMAT
  | typeof HONG_KONG_ODD_FORMAT
  | typeof INDONESIAN_ODD_FORMAT
  | typeof MALAYSIAN_ODD_FORMAT
  | typeof ITALIAN_ODD_FORMAT
  | typeof PERCENTAGE_ODD_FORMAT
  | typeof WINNINGS_ODD_FORMAT

/** The decimal price that stands for a starting price, still to be set. */
export const ODD_TYPE_SP = { VALUE: -1, LABEL: 'SP' } as const
