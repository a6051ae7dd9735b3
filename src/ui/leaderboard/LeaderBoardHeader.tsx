/*
 * Draws the title line of a board: a wide title and three narrow columns, whose 3-1-1-1 widths
 * match the cells of `LeaderBoardRow`. The memo comparison calls any two sets of props equal, so a
 * mounted header keeps the colours and title it was first given.
 */
import { memo } from 'react'
import { View } from 'react-native'

import { Text } from '../text'
import { styles, toColumn, toRow, type ToRowStyle } from './styles'

type LeaderBoardHeaderProps = { toRowStyle: ToRowStyle; hideUserPosition: boolean }

function HeaderRow({ toRowStyle, hideUserPosition }: LeaderBoardHeaderProps) {
  // Only the text colour is used here: `toRow()` without arguments leaves the header without a
  // background.
  const { text } = toRowStyle(0)
  const columnColor = text === 'black' ? 'whiteGray' : 'silver'
  return (
    <View style={toRow()}>
      <View style={toColumn(3, styles.first)}>
        <Text size={10} spacing={1} color={text}>
          {`LAST WEEK’S TOP ${hideUserPosition ? '10' : 'USERS'}`}
        </Text>
      </View>
      <View style={toColumn(1)}>
        <Text size={10} spacing={2} color={columnColor}>
          W-L-P
        </Text>
      </View>
      <View style={toColumn(1)}>
        <Text size={10} spacing={2} color={columnColor}>
          UNITS
        </Text>
      </View>
      <View style={toColumn(1)}>
        <Text size={10} spacing={1} color={columnColor}>
          ACTION
        </Text>
      </View>
    </View>
  )
}

/** Drawn once: nothing in it ever changes. */
export const LeaderBoardHeader = memo(HeaderRow, () => true)
