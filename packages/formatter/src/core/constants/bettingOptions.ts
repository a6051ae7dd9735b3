// Participants that stand for a betting option; lists and grids show them like a team.

export type BettingOptionParticipant = {
  eid: number
  ih: boolean
  nam: string
  abbr?: string
  iconType: string
  /**
   * Identifies the option; BETTING_OPTIONS_BY_ID uses it as key, while eid and source.tmid are the
   * same for every option.
   */
  partid: number
  source: { nam: string; tmid: number }
}

export const NEITHER_PARTID = 578429
export const YES_PARTID = 566015
export const NO_PARTID = 566016
export const EVEN_PARTID = 574299
export const ODD_PARTID = 574300
export const OVER_PARTID = 15143
export const UNDER_PARTID = 15144
export const DRAW_PARTID = 15145

/**
 * The name serves three times: Over gets nam and abbr 'Over' and iconType 'over', so renaming an
 * option also changes its icon. DRAW has no abbr and so can't be built here.
 */
const bettingOption = (partid: number, nam: string): BettingOptionParticipant => ({
  eid: 0,
  ih: false,
  nam,
  abbr: nam,
  iconType: nam.toLowerCase(),
  partid,
  source: { nam, tmid: 1 },
})

/** The one option without a short name. */
export const DRAW: BettingOptionParticipant = {
  eid: 0,
  ih: false,
  nam: 'Draw',
  iconType: 'draw',
  partid: DRAW_PARTID,
  source: { nam: 'Draw', tmid: 1 },
}
export const NEITHER = bettingOption(NEITHER_PARTID, 'Neither')
export const OVER = bettingOption(OVER_PARTID, 'Over')
export const UNDER = bettingOption(UNDER_PARTID, 'Under')
export const YES = bettingOption(YES_PARTID, 'Yes')
export const NO = bettingOption(NO_PARTID, 'No')
export const EVEN = bettingOption(EVEN_PARTID, 'Even')
export const ODD = bettingOption(ODD_PARTID, 'Odd')

/**
 * Holds Neither alone: looking up OVER_PARTID gives undefined, though the Record type doesn't show
 * it.
 */
export const BETTING_OPTION_BY_ID: Readonly<Record<number, { name: string; partid: number }>> = {
  [NEITHER_PARTID]: { name: 'Neither', partid: NEITHER_PARTID },
}

/**
 * Each entry is a shallow copy, so the entry for DRAW_PARTID is not the same object as DRAW.
 * Compare options by partid, not by reference; the nested source object is still shared by both.
 */
export const BETTING_OPTIONS_BY_ID: Readonly<Record<number, BettingOptionParticipant>> = Object.fromEntries(
  [OVER, UNDER, DRAW, YES, NO, EVEN, ODD, NEITHER].map((option) => [option.partid, { ...option }]),
)

/** Picture kind by the type of a participant's source. */
export const BETTING_OPTION_ICONS_BY_TYPE: Readonly<Record<string, string>> = {
  Team: 'team',
  Player: 'player',
  Totals: 'default',
  Division: 'default',
  Conference: 'default',
}

export const BETTING_OPTIONS_IDS: readonly number[] = [NEITHER_PARTID]
