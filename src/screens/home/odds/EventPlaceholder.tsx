import { StyleSheet, View } from 'react-native'
import { Icon } from '@/ui/icons'
import { opacityColor, palette } from '@/ui/palette'
import { fs } from '@/ui/responsiveSize'
import { rowStyles } from './rowStyles'

type EventPlaceholderProps = { isDraw: boolean; isLast: boolean }

/** A game that loads, in the shape of its row. */
export function EventPlaceholder({ isDraw, isLast }: EventPlaceholderProps) {
  return (
    <View style={[rowStyles.row, isLast && rowStyles.last]}>
      <View style={rowStyles.firstLine}>
        <Icon name="icon-star-empty" size={16} color="silver" />
        <View style={styles.status} />
      </View>
      <ParticipantPlaceholder />
      <ParticipantPlaceholder />
      {isDraw && <ParticipantPlaceholder isDraw />}
    </View>
  )
}

function ParticipantPlaceholder({ isDraw }: { isDraw?: boolean }) {
  return (
    <View style={rowStyles.participant}>
      <View style={[styles.logo, isDraw && styles.empty]} />
      <View style={styles.texts}>
        <View style={styles.name} />
        <View style={styles.record} />
      </View>
    </View>
  )
}

const grey = { borderRadius: fs(7.5), backgroundColor: opacityColor('dustyGray', 0.25) }
const bar = (width: number) => ({ ...grey, width: fs(width), height: fs(15) })

const styles = StyleSheet.create({
  status: { ...bar(140), marginLeft: fs(8) },
  logo: { ...grey, width: fs(30), height: fs(30), borderRadius: fs(15) },
  empty: { backgroundColor: palette.white },
  texts: { gap: fs(4), marginLeft: fs(8) },
  name: bar(100),
  record: bar(40),
})
