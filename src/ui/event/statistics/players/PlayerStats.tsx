import type { Maybe } from 'corvane-data-formatter/wire'
import { memo, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import type { PlayerStatsRow } from '@/rules'
import { useEqualParts } from '@/state/hooks'
import { Touchable } from '@/ui/controls/Touchable'
import { PlainView } from '@/ui/kit/PlainView'
import { palette } from '@/ui/palette'
import { fs } from '@/ui/responsiveSize'
import { PLAYER_CONTAINER, concatIds } from '@/ui/testIds'
import { Text } from '@/ui/text'
import { PlayerCell } from './PlayerCell'
import type { PlayerRosters } from './formatPlayerStatistics'
import { getTableData, getTableHeader, sortBy, type TableRow, type TableSort } from './playerTable'
import type { PlayerNaming } from './playerTables'

type TableProps = {
  title: string
  spid: Maybe<number>
  rosters: PlayerRosters
  /** At least one. */
  playerStatistics: readonly PlayerStatsRow[]
  naming: PlayerNaming
}

/** More than these leave too little for the names. */
const MANY_COLUMNS = 4

const UNSORTED: TableSort = { reverse: true }

/** One table of players, ordered by the column whose label is pressed. */
export const PlayerStats = memo(function PlayerStats(props: TableProps) {
  const { title, spid, rosters, playerStatistics, naming } = props
  const [sort, setSort] = useState(UNSORTED)
  const rows = useEqualParts(getTableData({ playerStatistics, rosters, sort, title, spid }))
  return (
    <View style={styles.table}>
      {title !== '' && (
        <Text size={22} align="center" textTransform="uppercase" spacing={fs(2)} style={styles.title}>
          {title}
        </Text>
      )}
      <View style={styles.row}>
        {getTableHeader(playerStatistics).map((label, place) =>
          place === 0 ? (
            <View key={place} style={styles.player} />
          ) : (
            <Touchable
              key={place}
              accessibilityLabel={`Sort by ${label}`}
              hitSlop={{ top: fs(6), bottom: fs(6) }}
              style={[styles.label, playerStatistics[0].stringFormat.length > MANY_COLUMNS && styles.narrow]}
              onPress={() => setSort((held) => sortBy(held, place))}
            >
              <Text align="center" numberOfLines={1} adjustsFontSizeToFit>
                {label}
              </Text>
              <View style={styles.bar} />
            </Touchable>
          ),
        )}
      </View>
      {rows.map(({ player, values }, place) => (
        <Row key={player.erid} player={player} values={values} isFirst={place === 0} spid={spid} naming={naming} />
      ))}
    </View>
  )
})

type RowProps = TableRow & { isFirst: boolean; spid: Maybe<number>; naming: PlayerNaming }

const Row = memo(function Row({ player, values, isFirst, spid, naming }: RowProps) {
  return (
    <PlainView testID={concatIds(PLAYER_CONTAINER, player.erid)} style={isFirst ? styles.row : styles.next}>
      <PlainView style={styles.player}>
        <PlayerCell player={player} spid={spid} {...naming} />
      </PlainView>
      {values.map((value, place) => (
        <PlainView key={place} style={values.length > MANY_COLUMNS ? styles.narrow : styles.value}>
          <Text size={14} align="center" numberOfLines={1} adjustsFontSizeToFit>
            {value}
          </Text>
        </PlainView>
      ))}
    </PlainView>
  )
})

const row = { flexDirection: 'row', alignItems: 'center', paddingVertical: fs(5) } as const

const styles = StyleSheet.create({
  table: { width: '100%', marginBottom: fs(30) },
  title: { marginBottom: fs(24) },
  row,
  next: { ...row, borderTopWidth: fs(2), borderTopColor: palette.seaShell },
  // A plain view's own basis and shrinking win over `flex`.
  player: { flexGrow: 1, flexShrink: 1, flexBasis: 0 },
  value: { width: fs(43) },
  narrow: { width: fs(38) },
  label: { width: fs(43), alignItems: 'center', gap: fs(5) },
  bar: { width: fs(28), height: fs(2), backgroundColor: palette.pistachio },
})
