import type { Maybe } from 'corvane-data-formatter/wire'
import { memo, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useInTurn } from '@/state/hooks'
import { ButtonList } from '@/ui/controls/ButtonList'
import { fs } from '@/ui/responsiveSize'
import { Text } from '@/ui/text'
import { NoStatistics } from '../NoStatistics'
import type { ParticipantEvent } from './participantEvent'
import { PlayerStats } from './PlayerStats'
import { formatParticipants } from './formatPlayerStatistics'
import { getPlayerNaming, getPlayerTables, hasPlayerStatistics } from './playerTables'

/** The players' figures of a game, one side at a time. Nothing where the game has none. */
export const PlayerStatistics = memo(function PlayerStatistics({
  participantEvent,
}: {
  participantEvent: ParticipantEvent
}) {
  /** The side whose players are shown; at first the one that stands first. */
  const [selected, setSelected] = useState<Maybe<number>>()
  if (!hasPlayerStatistics(participantEvent)) return null
  const { participants, participantButtonList } = formatParticipants(participantEvent)
  const shown = selected ?? participants[0].partid
  return (
    <View style={styles.block}>
      <Text size={18} align="center" textTransform="uppercase" spacing={fs(2)} style={styles.heading}>
        PLAYER STATISTICS
      </Text>
      <ButtonList
        bold
        data={participants.map(({ partid }, place) => ({
          name: participantButtonList[place],
          isSelected: partid === shown,
          onPress: () => setSelected(partid),
        }))}
        buttonStyle={styles.buttons}
      />
      <SideTables participantEvent={participantEvent} partid={shown} />
    </View>
  )
})

type SideTablesProps = { participantEvent: ParticipantEvent; partid: Maybe<number> }

function SideTables({ participantEvent, partid }: SideTablesProps) {
  const { lid, spid } = participantEvent
  const { tables, rosters } = getPlayerTables(participantEvent, partid)
  const naming = getPlayerNaming({ lid, spid })
  const drawn = useInTurn(tables.length)
  // The other side may have figures, so the way to it stays.
  if (!tables.length) return <NoStatistics />
  return tables
    .slice(0, drawn)
    .map(({ name, rows }) => (
      <PlayerStats
        key={name}
        title={rows[0].header[0]}
        spid={spid}
        rosters={rosters}
        playerStatistics={rows}
        naming={naming}
      />
    ))
}

const styles = StyleSheet.create({
  block: { width: '100%', alignItems: 'center' },
  heading: { marginBottom: fs(24) },
  buttons: { flexDirection: 'row', width: fs(188), height: fs(32), marginBottom: fs(16) },
})
