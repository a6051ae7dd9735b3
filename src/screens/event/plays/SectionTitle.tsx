/*
 * Draws a centred heading across the full width of the list. The test id gets the title as it was
 * passed, since the uppercase is only a matter of style.
 */
import { StyleSheet } from 'react-native'
import { fs } from '@/ui/responsiveSize'
import { concatIds, PLAY_SECTION } from '@/ui/testIds'
import { Text } from '@/ui/text'

/** Stands over the plays of a quarter or half inning. */
export function SectionTitle({ title, size }: { title: string; size: number }) {
  return (
    <Text
      testID={concatIds(PLAY_SECTION, title)}
      bold
      size={size}
      align="center"
      spacing={fs(2)}
      textTransform="uppercase"
      style={styles.title}
    >
      {title}
    </Text>
  )
}

const styles = StyleSheet.create({ title: { width: '100%', marginTop: fs(24), marginBottom: fs(12) } })
