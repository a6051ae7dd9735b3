/*
 * Draws one user's line of a board, with the same 3-1-1-1 column widths as the header. The memo
 * compares props by identity, so a row is skipped only while its entry and `toRowStyle` stay the
 * same objects.
 */
import { memo } from 'react'
import { View } from 'react-native'

import type { LeaderboardEntry } from '@/state/slices/leaderBoardReducer'

import { Text, type TextProps } from '../text'
import { styles, toColumn, toRow, type ToRowStyle } from './styles'

type LeaderBoardRowProps = {
  entry: LeaderboardEntry
  /** The user's own row. */
  isHighlighted: boolean
  toRowStyle: ToRowStyle
}

/**
 * Wins 30, losses 10 and pushes 0 give `30-10-0`: the loose null test lets zero through, while one
 * absent count blanks the whole record.
 */
const toRecord = ({ win, loss, push }: LeaderboardEntry) => {
  const counts = [win, loss, push]
  return counts.some((count) => count == null) ? '' : counts.join('-')
}

/**
 * 12.5 becomes `+12.5`; zero, negative and absent values are returned untouched.
 */
const toUnits = (units: LeaderboardEntry['units']) => (Number(units) > 0 ? `+${units}` : units)

export const LeaderBoardRow = memo(function LeaderBoardRow({ entry, isHighlighted, toRowStyle }: LeaderBoardRowProps) {
  const colors = toRowStyle(entry.rank)
  // White replaces the rank's own text colour because `toRow` puts a highlighted row on blue.
  const text: TextProps = { bold: true, color: isHighlighted ? 'white' : colors.text, numberOfLines: 1 }
  return (
    <View style={toRow(colors.background, isHighlighted)}>
      <View style={toColumn(3, styles.first)}>
        <Text {...text} style={styles.rank}>
          {entry.isPlaceHolder ? '' : entry.rank}
        </Text>
        <Text {...text} style={styles.name}>
          {entry.username}
        </Text>
      </View>
      <View style={toColumn(1)}>
        <Text {...text}>{toRecord(entry)}</Text>
      </View>
      <View style={toColumn(1)}>
        <Text {...text}>{toUnits(entry.units)}</Text>
      </View>
      <View style={toColumn(1)}>
        <Text {...text}>{entry.actionPoints}</Text>
      </View>
    </View>
  )
})
