/*
 * Draws the heading that both lists of recent plays put above their rows, centred across the full
 * width.
 */
import { StyleSheet } from 'react-native'
import { fs } from '@/ui/responsiveSize'
import { Text } from '@/ui/text'

export const RecentPlaysTitle = () => (
  <Text bold size={18} lineHeight={26} align="center" spacing={fs(2)} style={styles.title}>
    RECENT PLAYS
  </Text>
)

const styles = StyleSheet.create({ title: { width: '100%', marginTop: fs(30), marginBottom: fs(8) } })
