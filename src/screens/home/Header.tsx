/*
 * Draws the logo as one pressable bar, whose action and disabled state come from the caller.
 */
import { StyleSheet } from 'react-native'
import { Touchable } from '@/ui/controls/Touchable'
import { Logo } from '@/ui/images/logos'
import { fs } from '@/ui/responsiveSize'

/**
 * Exported because Home also hands it to the tab strip as bottomHeaderHeight, so both work with
 * the same height.
 */
export const HEADER_HEIGHT = fs(60)

/** The logo bar, which leads to today's odds. */
export function Header({ onPress, disabled }: { onPress: () => void; disabled: boolean }) {
  return (
    <Touchable style={styles.bar} disabled={disabled} onPress={onPress} accessibilityLabel="Today">
      <Logo width={fs(148)} height={fs(42)} />
    </Touchable>
  )
}

const styles = StyleSheet.create({
  bar: {
    height: HEADER_HEIGHT,
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: fs(8),
    paddingHorizontal: fs(16),
  },
})
