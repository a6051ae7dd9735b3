import type { ReactNode } from 'react'
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import { palette, type ColorName } from '@/ui/palette'
import { fs } from '@/ui/responsiveSize'
import { STICKY_TABS_HEIGHT } from '@/ui/scaffolds'

type ListHeaderProps = {
  /** What the list shows, to choose from. */
  children: ReactNode
  /** Stands under the choices, such as the titles of columns. */
  below?: ReactNode
  ground?: ColorName
  style?: StyleProp<ViewStyle>
}

/** The head of a list tab, which stays below the strip. */
export function ListHeader({ children, below, ground = 'white', style }: ListHeaderProps) {
  return (
    <View style={styles.header}>
      <View style={[styles.choices, { backgroundColor: palette[ground] }, style]}>{children}</View>
      {below}
    </View>
  )
}

const styles = StyleSheet.create({
  header: { marginTop: STICKY_TABS_HEIGHT },
  choices: {
    height: fs(55),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: fs(8),
    paddingHorizontal: fs(16),
    borderBottomWidth: 1,
    borderColor: palette.mercury,
  },
})
