/*
 * Lays out an account screen as a head with a back button, a title and an optional corner action,
 * and a body that takes the remaining height for the children. The label is both the visible title
 * and part of the test ids, so changing it changes those ids as well.
 */
import type { NavigationProp } from '@react-navigation/native'
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import type { RouteParams } from '@/state/routes'
import { Icon } from '@/ui/components'
import { Touchable } from '@/ui/controls/Touchable'
import { palette } from '@/ui/palette'
import { fs } from '@/ui/responsiveSize'
import { BACK_BUTTON, concatIds, CORNER, TITLE } from '@/ui/testIds'
import { Text } from '@/ui/text'

type ScreenProps = {
  label: string
  /**
   * Without it nothing is drawn there and the title stretches to the right edge.
   */
  corner?: { label: string; onPress: () => void }
  /**
   * Only goBack is required, so the navigation object of any route fits.
   */
  navigation: Pick<NavigationProp<RouteParams>, 'goBack'>
  children?: ReactNode
}

/** A screen frame: a black head with the title over a white body with curved corners. */
export function Screen({ label, corner, navigation, children }: ScreenProps) {
  return (
    <View style={styles.screen}>
      <View style={styles.head}>
        <Touchable testID={BACK_BUTTON} style={styles.back} onPress={() => navigation.goBack()}>
          <Icon name="icon-chevron-left" size={16} color="white" />
        </Touchable>
        <Text bolder size={14} color="white" numberOfLines={1} testID={concatIds(TITLE, label)} style={styles.title}>
          {label}
        </Text>
        {corner && (
          <Touchable testID={concatIds(CORNER, label)} style={styles.corner} onPress={corner.onPress}>
            <Text bold size={14} color="azureRadiance">
              {corner.label}
            </Text>
          </Touchable>
        )}
      </View>
      <View style={styles.body}>{children}</View>
    </View>
  )
}

/**
 * The title's flex pushes the corner action to the right. The body needs overflow hidden, or
 * children with a background would cover its curved corners.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: palette.blueRibbon },
  head: { height: fs(45), flexDirection: 'row', alignItems: 'center', backgroundColor: palette.black },
  back: { width: fs(45), height: fs(45), alignItems: 'center', justifyContent: 'center' },
  title: { flex: 1 },
  corner: { height: fs(45), justifyContent: 'center', paddingHorizontal: fs(16) },
  body: {
    flex: 1,
    overflow: 'hidden',
    borderTopLeftRadius: fs(16),
    borderTopRightRadius: fs(16),
    backgroundColor: palette.white,
  },
})
