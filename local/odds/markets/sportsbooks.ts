import { hashOf } from '../random'

export interface Book {
  sbid: number
  /** The account by which lines name their book. */
  paid: number
  nam: string
  color: string
  /** Share that the book keeps of a market's stakes. */
  hold: number
  /** How far its numbers stand from the market's. */
  lean: number
  regions: readonly number[] | 'all'
}

export const WORLD = 10

export const REGIONS = (
  [
    ['World', 'ALL', WORLD],
    ['New Jersey', 'NJ', 1],
    ['Pennsylvania', 'PA', 2],
    ['Indiana', 'IN', 3],
    ['Iowa', 'IA', 4],
    ['Colorado', 'CO', 5],
    ['West Virginia', 'WV', 6],
    ['Tennessee', 'TN', 7],
    ['Illinois', 'IL', 8],
    ['Virginia', 'VA', 11],
    ['Michigan', 'MI', 12],
    ['Arizona', 'AZ', 24],
    ['Louisiana', 'LA', 25],
    ['Connecticut', 'CT', 26],
    ['New York', 'NY', 30],
  ] as const
).map(([nam, alias, catid], ord) => ({ nam, alias, catid, ord }))

const NAMES: [sbid: number, name: string, color: string][] = [
  [73, 'Northlight', '#0b4f8a'],
  [74, 'Copper Coin', '#9a5b1e'],
  [76, 'Longshore', '#0f7c74'],
  [77, 'Blue Ferry', '#1d5fd1'],
  [79, 'Quarterlight', '#6b2fa0'],
  [80, 'Oddfellow', '#b3261e'],
  [81, 'Marble Arch', '#3d4852'],
  [82, 'Sixpence', '#2e7d32'],
  [86, 'Redwing', '#c62828'],
  [91, 'Tallyman', '#455a64'],
  [92, 'Harbor Bet', '#00695c'],
  [93, 'Lucky Kettle', '#ad6800'],
  [96, 'Plainsman', '#6d4c41'],
  [30, 'Evenstar', '#283593'],
  [101, 'Kingfisher', '#00838f'],
  [102, 'Open Gate', '#558b2f'],
  [103, 'Saltbox', '#4e342e'],
  [104, 'Wheelhouse', '#37474f'],
]

/** All of them work in the whole world; each region licenses its own two thirds. */
export const BOOKS: readonly Book[] = NAMES.map(([sbid, nam, color], index) => ({
  sbid,
  paid: 200 + index,
  nam,
  color,
  hold: 0.03 + (hashOf([sbid, 'hold']) % 31) / 1000,
  lean: ((hashOf([sbid, 'lean']) % 101) - 50) / 100,
  regions: index < 3 ? 'all' : REGIONS.filter(({ catid }) => hashOf([sbid, catid]) % 10 < 6).map(({ catid }) => catid),
}))

/** Quotes the games that are being played. */
export const LIVE_BOOK = BOOKS[0]

export const booksOf = (catid?: number | null): readonly Book[] =>
  !catid || catid === WORLD ? BOOKS : BOOKS.filter(({ regions }) => regions === 'all' || regions.includes(catid))
