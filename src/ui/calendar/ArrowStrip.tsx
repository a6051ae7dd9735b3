/*
 * Draws a row of tabs between two arrows that jump to its ends. The caller holds the index and
 * passes the tabs as children; an arrow merely calls `setIndex`, and the strip changes when the
 * new index comes back as a prop.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'

import { Touchable } from '../controls/Touchable'
import { Icon } from '../icons'
import { palette } from '../palette'
import { fs } from '../responsiveSize'
import { ARROW_DIRECTION, concatIds } from '../testIds'

type ArrowStripProps = { index: number; count: number; setIndex: (index: number) => void; children: ReactNode }

type ArrowProps = { direction: 'left' | 'right'; isEnabled: boolean; onPress: () => void }

/**
 * A disabled arrow loses its icon but keeps its width, so the tabs don't shift at either end.
 */
const Arrow = ({ direction, isEnabled, onPress }: ArrowProps) => (
  <Touchable
    testID={concatIds(ARROW_DIRECTION, direction)}
    disabled={!isEnabled}
    style={styles.arrow}
    onPress={onPress}
  >
    {isEnabled && <Icon name={`icon-chevron-${direction}`} size={12} color="white" />}
  </Touchable>
)

/** A black strip of tabs between two arrows, which lead to the first and the last tab. */
export function ArrowStrip({ index, count, setIndex, children }: ArrowStripProps) {
  // Indexes start at 0: with five tabs the right arrow leads to 4 and is disabled there. With one
  // tab or none, index 0 disables both.
  return (
    <View style={styles.strip}>
      <Arrow direction="left" isEnabled={index > 0} onPress={() => setIndex(0)} />
      <View style={styles.tabs}>{children}</View>
      <Arrow direction="right" isEnabled={index < count - 1} onPress={() => setIndex(count - 1)} />
    </View>
  )
}

const styles = StyleSheet.create({
  strip: { height: fs(50), flexDirection: 'row', backgroundColor: palette.black },
  arrow: { width: fs(40), height: fs(50), alignItems: 'center', justifyContent: 'center' },
  tabs: { flex: 1, alignItems: 'center', overflow: 'hidden' },
})
