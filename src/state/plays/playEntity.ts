/** One play: a text for each statistic received of it, and what the list needs beside. */
export interface PlayEntity {
  id: string
  act: boolean
  period?: string
  points_made?: number
  /** A text in hockey. */
  is_scoring_play?: boolean | string
  score?: string
  /** Running points by team key; in hockey by `home` and `away`. */
  scores?: Readonly<Record<string, number>>
  [stat: string]: unknown
}
