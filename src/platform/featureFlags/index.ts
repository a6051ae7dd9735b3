// App-wide switches and limits, fixed when the app is built.
import { isIOS } from '@/platform/build'

// Nothing reads these two.
export const ODDS_TAB_NEW_EMPTY_STATE = false
export const SHOW_LEADERBOARD = false

/** Trims the stack of opened screens to `OPENED_SCREENS_LIMIT`. */
export const USE_INFINITE_MODALS = false
/** A player's name opens the player screen instead of an overlay. */
export const USE_PLAYER_DETAIL_SCREEN = true
export const OPENED_SCREENS_LIMIT = 4
/** Most events in one request for lines. */
export const LINES_CHUNK_SIZE = 25
export const MAX_TEAMS_NCAAB = 100
/** Takes the built-in routing document and fetches nothing. */
export const USE_LOCAL_ROUTING = false
export const SHOW_GET_A_BOOK_BANNER = isIOS
export const USE_WRITEINGAME_SORTING = false
export const SEND_SENTRY_QUERY_FAILURE_REPORTS = true

const OLYMPICS_MENS = 617
const OLYMPICS_WOMENS = 616
export const HIDDEN_LEAGUES: readonly number[] = [OLYMPICS_MENS, OLYMPICS_WOMENS]

export const SHOW_VICTORY_LINE_IN_ANALYSIS_CHART = !isIOS

interface LeagueGroupRule {
  name: string
  /** Property path of the event, its participants keyed by id, to the value that it must have. */
  rules: Record<string, number | boolean>
}

export interface LeagueGrouping {
  /** Events that start outside these times (milliseconds) are not grouped. */
  startDate: number
  endDate?: number
  defaultName?: string
  /** An event belongs to the first entry of which a rule holds; entries of one name form one section. */
  groups: LeagueGroupRule[]
}

const withParticipants = (ids: readonly number[]): Record<string, number> =>
  Object.fromEntries(ids.map((id) => [`participants[${id}].partid`, id]))

const FIRST_FOUR_EVENTS = [4729333, 4729330, 4729329, 4729398]

// prettier-ignore
const MARCH_MADNESS_TEAMS = [
    783, 894, 1292, 838, 912, 712, 729, 757, 724, 1278, 53956, 641, 649, 862, 871, 1265, 1258, 1264, 799, 848, 675,
    789, 784, 811, 814, 765, 910, 769, 877, 54076, 1249, 661, 1242, 804, 738, 823, 2206, 847, 703, 693, 785, 1247,
    684, 793, 680, 688, 682, 1269, 678, 875, 887, 1268, 651, 815, 880, 1261, 791, 1260, 808, 687, 698, 885, 881,
    886, 681, 685, 879, 795,
]

// prettier-ignore
const NIT_TEAMS = [
    1286, 813, 906, 829, 768, 697, 1266, 909, 788, 834, 1259, 787, 1252, 683, 786, 695, 770, 708, 54298, 653, 763,
    854, 772, 736, 845, 882, 878, 637, 758, 816, 809, 704,
]

const NCAAB = 14
const NCAAF = 6
const BOXING = 48

export const CUSTOM_LEAGUE_GROUPS: Partial<Record<number, LeagueGrouping>> = {
  [NCAAB]: {
    startDate: Date.UTC(2023, 2, 14),
    groups: [
      ...FIRST_FOUR_EVENTS.map((eid) => ({ name: 'First Four', rules: { eid } })),
      { name: 'March Madness', rules: withParticipants(MARCH_MADNESS_TEAMS) },
      { name: 'NIT', rules: withParticipants(NIT_TEAMS) },
      { name: 'Extra Games', rules: { writeingame: true } },
    ],
  },
  [NCAAF]: {
    startDate: Date.UTC(2023, 11, 15, 7),
    endDate: Date.UTC(2024, 6, 31, 7),
    groups: [
      { name: 'College Football Playoffs', rules: withParticipants([438, 1196, 449]) },
      { name: 'Bowls', rules: { 'eventGroup.egid': 12789 } },
    ],
  },
}

/** Merged over the arguments of the events request of a league's first load. */
export const EVENTS_QUERY_CUSTOM_ARGS_BY_LID: Partial<Record<number, { hoursRange: number }>> = {
  [BOXING]: { hoursRange: 1800 },
}
