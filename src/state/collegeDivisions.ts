import { NCAAB, NCAAF } from '@/rules'

export interface Division {
  /** Two ids for a division made of two. */
  id: number | readonly number[]
  name?: string
  shortName?: string
  /** Names the division in the identities of season records. */
  group?: string
  /** Ids of its conferences. */
  conferences?: readonly number[]
  /** As the service writes them. */
  shortname?: string
  favoriteshortname?: string
}

export interface Conference {
  id: number
  name?: string
  shortname?: string
  favoriteshortname?: string
}

/** "Top 25", which holds the ranked teams of every division. */
export const DEFAULT_DIVISION_ID = 0

/** Display name of the championship week. */
export const CHAMP_WEEK = 'Champ'
export const DIVISION_II_III = 'Division II and III'

export const TOP_25: Division = { id: DEFAULT_DIVISION_ID, name: 'Top 25' }
const DEFAULT_NCAAF_SPRING_DIVISION: Division = { id: 12, name: 'I-AA', group: 'i-aa' }

const DEFAULT_DIVISION_BY_LID: Readonly<Record<string, Division | undefined>> & { readonly default: Division } = {
  [NCAAF]: { id: 10, name: 'I-A', group: 'i-a' },
  [NCAAB]: { id: 30, name: 'Division I', shortName: 'DIV I', group: 'ncaa-division-i' },
  default: TOP_25,
}

export const CUSTOM_DIVISIONS_BY_LID: Readonly<Record<string, Division | undefined>> = {
  [NCAAF]: { id: [11, 16], name: DIVISION_II_III, shortName: 'Div II\nand III', conferences: [] },
}

/** Listed first under the division, in this order. */
export const TOP_CONFERENCES_IDS_BY_DIVID: Readonly<Record<string, readonly number[] | undefined>> = {
  30: [205, 114, 127, 94, 85],
  10: [4, 41, 26, 103, 112],
}

/** The weeks of the football season that was moved to the spring of 2021. */
const SPRING_2021: readonly number[] = [7971, ...Array.from({ length: 14 }, (_, week) => 32004 + week)]

/** The division that a league's list opens with. */
export const getDefaultDivision = (lid: number, egid?: number): Division =>
  SPRING_2021.includes(Number(egid))
    ? DEFAULT_NCAAF_SPRING_DIVISION
    : (DEFAULT_DIVISION_BY_LID[lid] ?? DEFAULT_DIVISION_BY_LID.default)
