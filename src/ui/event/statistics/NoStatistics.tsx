/*
 * Shows one centred line of text in place of an event's missing figures.
 */
import { StyleSheet } from 'react-native'
import { fs } from '@/ui/responsiveSize'
import { Text } from '@/ui/text'

export const NoStatistics = () => (
  <Text size={14} align="center" style={styles.text}>
    No stats information for this event
  </Text>
)

const styles = StyleSheet.create({ text: { width: '100%', marginTop: fs(50) } })
