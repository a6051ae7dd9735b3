/*
 * Checks how pages of ranks are joined and when paging stops, using entries that hold nothing but
 * a rank.
 */
import type { LeaderboardEntry } from '@/state/slices/leaderBoardReducer'

import { addPage, PACK_CHECKPOINT, toFirstPage } from './leaderboardPages'

/**
 * `from` is exclusive: `ranks(10, 21)` holds ranks 11 to 21, eleven rows.
 */
const ranks = (from: number, to: number) =>
  Array.from({ length: to - from }, (_, index) => ({ rank: from + index + 1 }) as LeaderboardEntry)

test('each answer adds its page, and one row more tells of another page', () => {
  const first = toFirstPage(ranks(0, 10))
  expect(first.checkpoint).toBe(PACK_CHECKPOINT)

  // The page spans ten ranks, so the eleventh row is dropped and only sets `hasMore`.
  const second = addPage(first, ranks(10, 21))
  expect(second.rows.map(({ rank }) => rank)).toEqual(ranks(0, 20).map(({ rank }) => rank))
  expect(second).toMatchObject({ hasMore: true, checkpoint: { from: 20, to: 40 } })

  // Exactly ten rows fill the page without promising another.
  expect(addPage(first, ranks(10, 20))).toMatchObject({ hasMore: false })
  expect(addPage(second, ranks(20, 25))).toMatchObject({ hasMore: false, rows: ranks(0, 25) })
  expect(addPage(second, [])).toMatchObject({ hasMore: false, rows: second.rows })
})
