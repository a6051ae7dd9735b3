import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { palette } from '@/ui/palette'
import { fs } from '@/ui/responsiveSize'

/** The white ground with curved top corners under the bar of a user screen. */
export function Sheet({ children }: { children?: ReactNode }) {
  return (
    <View style={styles.ground}>
      <View style={styles.sheet}>{children}</View>
    </View>
  )
}

const styles = StyleSheet.create({
  ground: { flex: 1, backgroundColor: palette.black },
  sheet: {
    flex: 1,
    overflow: 'hidden',
    borderTopLeftRadius: fs(16),
    borderTopRightRadius: fs(16),
    backgroundColor: palette.white,
  },
})
