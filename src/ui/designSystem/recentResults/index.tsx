/*
 * Lists games in a table with four columns, or shows a line of text when there are none.
 * RecentResults makes the keys, TableRow adds the press and a fade on mount, and ColumnValue draws
 * the logo and label of the three result cells. Head and rows share the column styles, so both
 * follow a change of width.
 */
import { useEffect } from 'react'
import { View } from 'react-native'
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated'

import { Touchable } from '../../controls/Touchable'
import { Text } from '../../text'
import { BettingOptionLogo } from '../BettingOptionLogo'
import { toRowKeys } from '../rowKeys'
import { Header, Section, Table } from '../table'
import { styles, TEXT_PRIMARY, TEXT_SECONDARY, toOpacity } from './styles'

export { TEXT_PRIMARY, TEXT_SECONDARY, toOpacity, toTableColumns } from './styles'

/**
 * A size given for overUnder has no effect, since the row sets its own after spreading the cell.
 */
type Cell = { type?: string; label?: string; size?: number }

/**
 * The handler belongs to the single result and is called with that whole object; a result without
 * one gives a row that can't be pressed.
 */
type Result = {
  opponentSeparator?: string
  opponentName?: string
  date?: string
  score?: Cell
  ats?: Cell
  overUnder?: Cell
  onPress?: (result: Result) => void
}

/**
 * In milliseconds.
 */
const FADE_DURATION = 250
const OVER_UNDER_SIZE = 20

/** A team's recent games with their results against the spread and the total. */
export function RecentResults({ data }: { data?: readonly Result[] | null }) {
  // A row's fade belongs to its key: a result that keeps its key stays visible when new data
  // arrives, while a new key mounts a row that fades in from 0. Two games with the key
  // "Buffalo-09/14/25" are told apart by " #1" on the second.
  const keys = toRowKeys(data ?? [], ({ opponentName, date }) => `${opponentName}-${date}`)
  // Null, undefined and an empty list all lead to the text in place of rows.
  return (
    <Table>
      <Header style={styles.header}>
        <View style={styles.game}>
          <Text {...TEXT_PRIMARY}>GAME</Text>
        </View>
        <View style={styles.score}>
          <Text {...TEXT_PRIMARY}>SCORE</Text>
        </View>
        <View style={styles.ats}>
          <Text {...TEXT_PRIMARY}>ATS</Text>
        </View>
        <View style={styles.overUnder}>
          <Text {...TEXT_PRIMARY}>O/U</Text>
        </View>
      </Header>
      <Section>
        {data?.length ? (
          data.map((result, index) => <TableRow key={keys[index]} result={result} />)
        ) : (
          <Text size={14} align="center" style={styles.empty}>
            No records available
          </Text>
        )}
      </Section>
    </Table>
  )
}

function TableRow({ result }: { result: Result }) {
  const { opponentSeparator, opponentName, date, score, ats, overUnder, onPress } = result
  // Begins invisible, and the effect starts the fade after mounting. The shared value stays the
  // same object between renders, so the fade isn't repeated when the result changes under the same
  // key.
  const opacity = useSharedValue(0)
  useEffect(() => {
    opacity.set(withTiming(1, { duration: FADE_DURATION }))
  }, [opacity])
  // Reads the shared value in a worklet, so the fade needs no renders.
  const fade = useAnimatedStyle(() => toOpacity(opacity.get()))

  // Spreading a missing score, ats or overUnder passes no props, so ColumnValue then has neither
  // type nor label and, for the first two, uses its default size of 14.
  return (
    <Animated.View style={fade}>
      <Touchable style={styles.row} disabled={!onPress} onPress={() => onPress?.(result)}>
        <View style={styles.game}>
          <Text {...TEXT_PRIMARY} numberOfLines={1}>
            <Text {...TEXT_SECONDARY}>{`${opponentSeparator ?? ''} `}</Text>
            {opponentName}
          </Text>
          <Text {...TEXT_SECONDARY}>{date}</Text>
        </View>
        <View style={styles.score}>
          <ColumnValue {...score} />
        </View>
        <View style={styles.ats}>
          <ColumnValue {...ats} />
        </View>
        <View style={styles.overUnder}>
          <ColumnValue {...overUnder} size={OVER_UNDER_SIZE} />
        </View>
      </Touchable>
    </Animated.View>
  )
}

/**
 * The logo is asked for even without a type, and the gap after it belongs to its box, not to the
 * label.
 */
function ColumnValue({ type, label, size = 14 }: Cell) {
  return (
    <View style={styles.value}>
      <View style={styles.spaced}>
        <BettingOptionLogo type={type} size={size} />
      </View>
      <Text {...TEXT_PRIMARY} style={styles.spaced}>
        {label}
      </Text>
    </View>
  )
}
