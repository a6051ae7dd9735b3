import type { InjuryReport } from 'corvane-data-formatter'
import { memo } from 'react'
import { StyleSheet, View } from 'react-native'
import { useInTurn } from '@/state/hooks'
import { Headshot } from '@/ui/components'
import { palette, type ColorName } from '@/ui/palette'
import { fs, wp } from '@/ui/responsiveSize'
import { Text } from '@/ui/text'
import { depthChartLayout, type DepthChartColumn } from './depthChartTables'
import { FadingRow } from './FadingRow'
import type { DepthChartData, DepthChartEntry } from './loadDepthChart'

type RowProps = {
  columns: readonly DepthChartColumn[]
  statistics: DepthChartData['statistics']
  /** The team's reports by player. */
  injuries: Readonly<Record<string, InjuryReport | undefined>> | undefined
  onOpenDetail: (report: InjuryReport) => void
}

const Cells = ({ texts, bold }: { texts: (string | number)[]; bold?: boolean }) =>
  texts.map((text, index) => (
    <Text key={index} bold={bold} align="right" numberOfLines={1} style={styles.cell}>
      {text}
    </Text>
  ))

function Player({ player, columns, statistics, injuries, onOpenDetail }: RowProps & { player: DepthChartEntry }) {
  const injury = injuries?.[player.pid]
  const values = columns.map(({ getValue, mapper }) => getValue(player, statistics, mapper))
  const hasValues = values.some((value) => value !== 0)
  return (
    <View style={styles.row}>
      <Headshot image={player.headshot} size={45} highlight={injury?.isHighestPriority} />
      <View style={styles.lines}>
        <View style={styles.line}>
          <Text size={14} numberOfLines={1} adjustsFontSizeToFit style={styles.name}>
            {player.name}
          </Text>
          {hasValues ? <Cells texts={values} /> : columns.length > 0 && <Cells texts={['No Information Available']} />}
        </View>
        <Text bold size={14}>
          {player.lastName}
        </Text>
        {injury ? (
          <Text>
            <Text bold color={injury.statusColor as ColorName}>
              {injury.playerStatus}
            </Text>
            {'  '}
            <Text bold role="link" color="azureRadiance" onPress={() => onOpenDetail(injury)}>
              Details
            </Text>
          </Text>
        ) : (
          <Text color="gray">
            {player.number} {player.position}
          </Text>
        )}
      </View>
    </View>
  )
}

type PositionProps = RowProps & { title: string; players: DepthChartEntry[] }

/** One is drawn after the other, and not again with the next. */
const Position = memo(function Position({ title, players, ...row }: PositionProps) {
  return (
    <View style={styles.position}>
      <Text bold size={14} role="heading">
        {title}
      </Text>
      <View style={[styles.line, styles.header]}>
        <Text style={styles.firstColumn}>Player Name</Text>
        <Cells bold texts={row.columns.map(({ label }) => label)} />
      </View>
      {players.map((player, index) => (
        <FadingRow key={player.pid} index={index}>
          <Player player={player} {...row} />
        </FadingRow>
      ))}
    </View>
  )
})

type ChartProps = Omit<RowProps, 'columns'> & { players: DepthChartData['players'][string] }

/** The team's players in the order in which they take their positions. */
export function Chart({ players, ...row }: ChartProps) {
  const roles = depthChartLayout.map(({ id, role, positions }) => ({
    id,
    role,
    filled: positions.flatMap((position) => {
      const entries = players?.[id]?.[position.id]
      return entries ? [{ ...position, entries }] : []
    }),
  }))
  const drawn = useInTurn(roles.reduce((sum, { filled }) => sum + filled.length, 0))
  return roles.map(({ id, role, filled }, index) => {
    const before = roles.slice(0, index).reduce((sum, each) => sum + each.filled.length, 0)
    if (before > 0 && before >= drawn) return null
    return (
      <View key={id} style={styles.role}>
        <Text bold size={16} spacing={1} align="center" role="heading">
          {role}
        </Text>
        {filled.slice(0, drawn - before).map(({ id: position, position: title, columns, entries }) => (
          <Position key={position} title={title} columns={columns} players={entries} {...row} />
        ))}
        {filled.length === 0 && (
          <Text size={14} align="center" style={styles.nothing}>
            No depth chart information for this event
          </Text>
        )}
      </View>
    )
  })
}

const HEADSHOT = fs(45)
const GAP = fs(8)
const NAME_WIDTH = wp(32)

const styles = StyleSheet.create({
  role: { width: '100%', marginTop: fs(24) },
  nothing: { marginTop: fs(8) },
  position: { marginTop: fs(16) },
  header: { paddingVertical: fs(4), borderBottomWidth: 1, borderBottomColor: palette.silver },
  firstColumn: { width: NAME_WIDTH },
  row: { flexDirection: 'row', alignItems: 'center', gap: GAP, paddingVertical: fs(6) },
  lines: { flex: 1 },
  line: { flexDirection: 'row', alignItems: 'center' },
  name: { width: NAME_WIDTH - HEADSHOT - GAP },
  cell: { flex: 1 },
})
