/*
 * Renders the centred, uppercase heading above a block of the analysis, with a fixed gap below it.
 */
import { StyleSheet } from 'react-native'
import { fs } from '@/ui/responsiveSize'
import { Text } from '@/ui/text'

export const Title = ({ children }: { children: string }) => (
  <Text bold size={18} lineHeight={24} spacing={1} align="center" textTransform="uppercase" style={styles.title}>
    {children}
  </Text>
)

const styles = StyleSheet.create({ title: { marginBottom: fs(16) } })
