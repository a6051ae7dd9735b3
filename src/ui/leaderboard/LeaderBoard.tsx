/*
 * Lists last week's top users from the store and extends them page by page. The pages live in
 * local state tied to the store array they began with: when that array is replaced, paging starts
 * again, and answers to older requests are ignored. Rows, checkpoint and hasMore change together
 * as one object.
 */
import { useRef, useState } from 'react'
import { View } from 'react-native'
import { useSelector } from 'react-redux'

import { getWeeklyLeaderBoard } from '@/state/actions'
import type { RootState } from '@/state/store'

import { Touchable } from '../controls/Touchable'
import { Text } from '../text'
import { LeaderBoardHeader } from './LeaderBoardHeader'
import { LeaderBoardRow } from './LeaderBoardRow'
import { addPage, PACK_CHECKPOINT, toFirstPage } from './leaderboardPages'
import { styles, toList, type ToRowStyle } from './styles'

type LeaderBoardProps = {
  toRowStyle: ToRowStyle
  hideBorder?: boolean
  /** Takes the press on "VIEW MORE" in place of the next page. */
  onViewMore?: () => void
  hideUserPosition?: boolean
}

/** Last week's best users, ten at first. A user beyond them stands in the tenth place until more are loaded. */
export function LeaderBoard({ toRowStyle, hideBorder, onViewMore, hideUserPosition = false }: LeaderBoardProps) {
  const { top10users, lastWeekID, lastWeekPosition } = useSelector(({ leaderBoard }: RootState) => leaderBoard)
  const [shown, setShown] = useState(() => toFirstPage(top10users))
  // Setting state during the draw makes React draw again before showing stale rows. It ends only
  // because toFirstPage keeps the same array in top10users.
  if (shown.top10users !== top10users) setShown(toFirstPage(top10users))
  // Remembers the list being extended, not just a flag, so a fresh list can load while an older
  // request is still open.
  const loadingList = useRef<unknown>(null)

  const { rows, checkpoint, hasMore } = shown
  const isInTopTen = top10users.some(({ userId }) => userId === lastWeekPosition?.userId)
  // A user at rank 57 qualifies only while the checkpoint is still the first one.
  const ownEntry = !isInTopTen && !hideUserPosition && checkpoint === PACK_CHECKPOINT ? lastWeekPosition : null

  const loadNextPage = async () => {
    if (loadingList.current === top10users) return
    loadingList.current = top10users
    const answer = await getWeeklyLeaderBoard(checkpoint.from, checkpoint.to + 1, lastWeekID)
    // An older request must not clear the mark of a newer one.
    if (loadingList.current === top10users) loadingList.current = null
    // The list may have started afresh meanwhile.
    setShown((held) => (held.top10users === top10users ? addPage(held, answer) : held))
  }

  return (
    <View style={styles.list}>
      <LeaderBoardHeader toRowStyle={toRowStyle} hideUserPosition={hideUserPosition} />
      <View style={toList(hideBorder)}>
        {rows.map((entry, index) => {
          // Only the last row is replaced; the key stays that of the entry it covers.
          const own = index === rows.length - 1 ? ownEntry : null
          return (
            <LeaderBoardRow
              key={entry.userId}
              entry={own ?? entry}
              isHighlighted={Boolean(own)}
              toRowStyle={toRowStyle}
            />
          )
        })}
      </View>
      {hasMore && (
        <Touchable style={styles.viewMore} onPress={onViewMore ?? loadNextPage}>
          <Text bold size={14} spacing={1} align="center" color="azureRadiance">
            VIEW MORE
          </Text>
        </Touchable>
      )}
    </View>
  )
}
