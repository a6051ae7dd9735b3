import { FIRST_PACK_SIZE, type LeaderboardEntry } from '@/state/slices/leaderBoardReducer'

export const NEXT_PACK_SIZE = 20

/** Ranks above `from`, up to `to`. */
type Checkpoint = { from: number; to: number }

export const PACK_CHECKPOINT: Checkpoint = { from: FIRST_PACK_SIZE, to: FIRST_PACK_SIZE + 10 }

type ShownRows = {
  /** The first page that the rows started from. */
  top10users: readonly LeaderboardEntry[]
  rows: readonly LeaderboardEntry[]
  /** The next page. */
  checkpoint: Checkpoint
  hasMore: boolean
}

export const toFirstPage = (top10users: readonly LeaderboardEntry[]): ShownRows => ({
  top10users,
  rows: top10users,
  checkpoint: PACK_CHECKPOINT,
  hasMore: true,
})

/** The answer holds one row more than the page when another page follows. */
export function addPage(shown: ShownRows, answer: readonly LeaderboardEntry[]): ShownRows {
  const { from, to } = shown.checkpoint
  const size = to - from
  return {
    ...shown,
    rows: [...shown.rows, ...answer.slice(0, size)],
    checkpoint: { from: to, to: to + NEXT_PACK_SIZE },
    hasMore: answer.length > size,
  }
}
