/*
 * Shows the bottom panel in two ways: as the finished SwipeModal, and built by hand from its hooks
 * with a drag added. In both, a local open flag drives the slides.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { GestureDetector } from 'react-native-gesture-handler'
import Animated, { useAnimatedStyle } from 'react-native-reanimated'

import { Specimens } from '@/ui/gallery/Specimen'
import { palette } from '@/ui/palette'
import { fs } from '@/ui/responsiveSize'
import { Text } from '@/ui/text'

import { LineBox } from '../LineBox'
import { useCheckPoints, usePanelResponder } from './hooks'
import { SwipeModal } from './SwipeModal'

export const title = 'Bottom panels'

function Panel() {
  const [isOpen, setOpen] = useState(false)
  return (
    <Specimens title="SwipeModal">
      <LineBox text="Open" color="blueRibbon" onPress={() => setOpen(true)} />
      <SwipeModal showModal={isOpen} onClose={() => setOpen(false)}>
        <View style={styles.panel}>
          <Text size={16}>Press the dimmed screen to close</Text>
        </View>
      </SwipeModal>
    </Specimens>
  )
}

function DraggedPanel() {
  // Starts open, so the panel slides in as soon as the specimen is mounted.
  const [isOpen, setOpen] = useState(true)
  // The height that onLayout stores is what the drag measures against. Until it is set it is 0,
  // and a drag doesn't move the panel.
  const { panel, height, visible, onLayout, backToTop } = useCheckPoints(isOpen)
  // For a panel laid out 200 high, letting go at 120 closes it and at 80 springs it back. Closing
  // just clears the flag; the hook's effect then slides the panel on from where the finger left
  // it.
  const gesture = usePanelResponder({ panel, height, backToTop, onClose: () => setOpen(false) })
  const place = useAnimatedStyle(() => ({ transform: [{ translateY: panel.get() }] }))
  return (
    <Specimens title="A panel that follows the finger">
      <LineBox text={isOpen ? 'Close' : 'Open'} color="blueRibbon" onPress={() => setOpen(!isOpen)} />
      <View style={styles.ground}>
        {visible && (
          <GestureDetector gesture={gesture}>
            <Animated.View style={[styles.panel, place]} onLayout={onLayout}>
              <Text size={16}>Drag me down</Text>
            </Animated.View>
          </GestureDetector>
        )}
      </View>
    </Specimens>
  )
}

export const render = () => (
  <>
    <Panel />
    <DraggedPanel />
  </>
)

const styles = StyleSheet.create({
  ground: { width: '100%', height: fs(220), justifyContent: 'flex-end', overflow: 'hidden' },
  panel: {
    height: fs(200),
    alignItems: 'center',
    justifyContent: 'center',
    borderTopLeftRadius: fs(12),
    borderTopRightRadius: fs(12),
    backgroundColor: palette.aliceBlue,
  },
})
