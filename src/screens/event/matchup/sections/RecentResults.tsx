import { memo, useState } from 'react'
import { ActivityIndicator, StyleSheet, View } from 'react-native'
import { Switch } from '@/ui/controls/Switch'
import { Touchable } from '@/ui/controls/Touchable'
import { toRowKeys } from '@/ui/designSystem/rowKeys'
import { PlainView } from '@/ui/kit/PlainView'
import { palette, type ColorName } from '@/ui/palette'
import { fs } from '@/ui/responsiveSize'
import { Text } from '@/ui/text'
import type { MatchupEvent } from '../matchupEvent'
import type { RecentResultsState } from '../loaders'
import type { GameSummaryRecord, MatchupResultRow, ResultCell } from '../resultRows'
import { AppearingRow } from './AppearingRow'
import { Header, NoGames, Strip, toEvent, type Column } from './gameTable'
import { getTime, hasPlace } from './rowAppearance'

type RecentResultsProps = RecentResultsState & {
  loading: boolean
  isLoadingMore: boolean
  event: MatchupEvent
  getMoreResults: () => void
  onSelectEvent: (game: GameSummaryRecord) => void
}

const COLUMNS = [
  { label: 'Matchup', width: '40%', align: 'left' },
  { label: 'Score', width: '22%', align: 'center' },
  { label: 'ATS', width: '18%', align: 'center' },
  { label: 'O/U', width: '20%', align: 'right' },
] as const satisfies readonly Column[]

const NO_ROWS: readonly MatchupResultRow[] = []

/** The last games of either side, and how it did in them. */
export function RecentResults(props: RecentResultsProps) {
  const { data, haveMoreResults, loading, isLoadingMore, event, getMoreResults, onSelectEvent } = props
  const [selected, setSelected] = useState(event.top.partid)
  // Whether the rows come one after another; those of a further page come at the end of what stands there.
  const [byIndex, setByIndex] = useState(true)
  const rows = data[String(selected)] ?? NO_ROWS
  const keys = toRowKeys(rows, ({ key }) => key)
  return (
    <View style={styles.section}>
      <Text size={18} spacing={2} align="center">
        RECENT RESULTS
      </Text>
      <Switch
        data={[event.top, event.bottom].map(({ partid, shortName }) => ({ id: partid ?? 0, label: shortName }))}
        isSelected={({ id }) => id === selected}
        onPress={({ id }) =>
          () => {
            setSelected(id)
            setByIndex(true)
          }}
        style={styles.switch}
      />
      <Header columns={COLUMNS} />
      <Strip />
      {rows.length === 0 && <NoGames loading={loading} />}
      {rows.map((row, place) => (
        <AppearingRow
          key={keys[place]}
          delay={getTime(byIndex, place, rows.length)}
          hasPlace={hasPlace(byIndex, place, rows.length)}
        >
          <Event row={row} isLast={place === rows.length - 1} onSelectEvent={onSelectEvent} />
        </AppearingRow>
      ))}
      {haveMoreResults[String(selected)] && (
        <Touchable
          testID="viewMoreResults"
          accessibilityLabel="View more"
          disabled={isLoadingMore}
          hitSlop={fs(8)}
          style={styles.more}
          onPress={() => {
            setByIndex(false)
            getMoreResults()
          }}
        >
          <Text size={14} color="azureRadiance">
            View more
          </Text>
          {isLoadingMore && <ActivityIndicator size="small" color={palette.jungleGreen} style={styles.spinner} />}
        </Touchable>
      )}
      <Strip />
    </View>
  )
}

type EventProps = {
  row: MatchupResultRow
  isLast: boolean
  onSelectEvent: RecentResultsProps['onSelectEvent']
}

const Event = memo(function Event({ row, isLast, onSelectEvent }: EventProps) {
  const { date, isHome, vsName, score, ats, overUnder, gameSummary } = row
  const place = isHome ? 'vs' : 'at'
  return (
    <Touchable
      testID={`recentResult#${gameSummary.eid}`}
      accessibilityLabel={`${place} ${vsName}, ${date}`}
      style={toEvent(isLast)}
      onPress={() => onSelectEvent(gameSummary)}
    >
      <PlainView style={styles.matchup}>
        <Text size={14} textTransform="uppercase">
          {date}
        </Text>
        <Text size={14} numberOfLines={1}>
          {place}{' '}
          <Text size={14} color="azureRadiance">
            {vsName}
          </Text>
        </Text>
      </PlainView>
      {[score, ats, overUnder].map((cell, column) => (
        <PlainView key={column} style={[styles.cell, { width: COLUMNS[column + 1].width }]}>
          <Text size={14} align="right" numberOfLines={1} style={styles.label}>
            {cell.label}
          </Text>
          <Badge result={cell.result} />
        </PlainView>
      ))}
    </Touchable>
  )
})

const BADGE_COLORS: Readonly<Record<string, ColorName | undefined>> = {
  W: 'jungleGreen',
  L: 'vermilion',
  P: 'azureRadiance',
  O: 'smalt',
  U: 'dustyGray',
}

function Badge({ result }: Pick<ResultCell, 'result'>) {
  const color = BADGE_COLORS[result]
  return (
    <PlainView style={styles.quarter}>
      <PlainView style={[styles.badge, color && { backgroundColor: palette[color] }]}>
        <Text bold size={10} color="white" align="center">
          {result}
        </Text>
      </PlainView>
    </PlainView>
  )
}

const styles = StyleSheet.create({
  section: { alignSelf: 'stretch', alignItems: 'center', marginBottom: fs(20) },
  switch: { width: fs(200), marginVertical: fs(12) },
  matchup: { width: '40%', justifyContent: 'center' },
  // On small phones a score of three digits each begins in the column before.
  cell: { flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end' },
  label: { flexGrow: 1, flexShrink: 0 },
  quarter: { width: '25%', minWidth: fs(16) },
  badge: {
    width: fs(13),
    height: fs(13),
    marginLeft: fs(3),
    marginVertical: fs(2),
    borderRadius: fs(2),
    justifyContent: 'center',
  },
  more: { width: fs(120), alignItems: 'center', marginVertical: fs(12) },
  spinner: { position: 'absolute', right: 0 },
})
