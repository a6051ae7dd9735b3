import {
  DRAW_PARTID,
  EVEN_PARTID,
  NEITHER_PARTID,
  NO_PARTID,
  ODD_PARTID,
  OVER_PARTID,
  UNDER_PARTID,
  YES_PARTID,
} from 'corvane-data-formatter/constants'
import type { ParticipantRecord } from 'corvane-data-formatter/wire'
import { BASEBALL, HOCKEY } from './sports'

export const DEFAULT_MT_FORMAT = 'DEFAULT'
export const DRAW_MT_FORMAT = 'DRAW'
export const TOTALS_MT_FORMAT = 'TOTALS'
export const HANDICAP_MT_FORMAT = 'HANDICAP'
export const FRACTION_MT_FORMAT = 'FRACTION'

export type MarketFormat =
  | typeof DEFAULT_MT_FORMAT
  | typeof DRAW_MT_FORMAT
  | typeof TOTALS_MT_FORMAT
  | typeof HANDICAP_MT_FORMAT
  | typeof FRACTION_MT_FORMAT

export const FORMATS_WITH_DRAW: readonly string[] = [DEFAULT_MT_FORMAT, DRAW_MT_FORMAT]

export const isTotalsMarketFormat = (format?: unknown): boolean => format === TOTALS_MT_FORMAT
/** Both formats pair each side with a handicap. */
export const isSpreadMarketFormat = (format?: unknown): boolean =>
  format === HANDICAP_MT_FORMAT || format === FRACTION_MT_FORMAT

export const MONEY_MTID = 83
export const HOCKEY_MONEY_MTID = 125
export const DEFAULT_SPREAD_MTID = 401
/** A text, since it is compared with the identity of statistic rows. */
export const MONEY_MTID_FOR_WLP = '0'

export const MONEY = 'money'
export const TOTAL = 'total'
export const GAME = 'game'
export const SPREAD_BY_SPORT: { readonly default: string; readonly [spid: string]: string | undefined } = {
  [HOCKEY]: 'puckline',
  [BASEBALL]: 'runline',
  default: 'spread',
}
export const ALL_PROPS = 'All Props'

export { DRAW_PARTID, EVEN_PARTID, NEITHER_PARTID, NO_PARTID, ODD_PARTID, OVER_PARTID, UNDER_PARTID, YES_PARTID }
export const TOTAL_PARTID = 'totals'

type PseudoParticipant = ParticipantRecord & { partid: number; ih: false }

const buildBettingOption = (partid: number, nam: string): PseudoParticipant => ({
  partid,
  realPartid: partid,
  nam,
  abbr: nam,
  isBettingOption: true,
  ih: false,
  // No event has this id, so filters for an event's own participants pass the option over.
  eid: 0,
  source: { nam, tmid: 1 },
})

export const OVER = buildBettingOption(OVER_PARTID, 'Over')
export const UNDER = buildBettingOption(UNDER_PARTID, 'Under')

/** The draw as line details name it: without an abbreviation. */
export const DRAW: PseudoParticipant = {
  partid: DRAW_PARTID,
  nam: 'Draw',
  ih: false,
  isDrawParticipant: true,
  source: { nam: 'Draw', tmid: 1, imageurl: '' },
}
export const DRAW_PARTICIPANT: PseudoParticipant = { ...DRAW, abbr: 'Draw' }

export const TOTALS_PARTICIPANT = {
  partid: TOTAL_PARTID,
  nam: 'Totals',
  isBettingOption: false,
  ih: false,
  eid: 0,
  isTotalParticipant: true,
  source: { nam: 'Totals', tmid: 1 },
} as const

/** Icon kinds by betting option or by kind word. */
export const PARTICIPANT_ICONS: Readonly<Record<string, string>> = {
  away: 'away',
  home: 'home',
  [OVER_PARTID]: 'over',
  [UNDER_PARTID]: 'under',
  [DRAW_PARTID]: 'draw',
  [YES_PARTID]: 'yes',
  [NO_PARTID]: 'no',
  [EVEN_PARTID]: 'even',
  [ODD_PARTID]: 'odd',
  [NEITHER_PARTID]: 'neither',
  headshot: 'player',
  fallback: 'player',
}

/** An image address that holds this name is no headshot. */
export const GENERIC_PLAYER_IMAGE = 'generic-player.png'
export { LEAGUES_WITH_HEADSHOTS } from 'corvane-data-formatter/constants'
/** Teams left out of the standings and the team lists. */
export const HIDDEN_TEAMS: readonly number[] = [
  93640, 83344, 93639, 93636, 93635, 93637, 93638, 93623, 93624, 57105, 89164, 89163, 89165, 89162,
]
export const UNDECIDED = 'Undecided'
export const PITCHER_LATERALITY: Readonly<Record<string, string | undefined>> = { left: 'L', right: 'R' }
export const TENNIS_DOUBLES = 'TENNIS_DOUBLES'
