/*
 * Shows its children in a panel that slides over a transparent modal. The hook turns showModal
 * into an offset for the panel and a separate visible flag, which keeps the modal up until the
 * closing slide has ended. A press above the panel or the system's close request merely calls
 * onClose: nothing moves until the caller sets showModal to false.
 */
import type { ReactNode } from 'react'
import { Modal, Pressable, StyleSheet, View } from 'react-native'
import Animated, { useAnimatedStyle } from 'react-native-reanimated'

import { opacityColor } from '@/ui/palette'
import { fs } from '@/ui/responsiveSize'
import { BOTTOM_MODAL_CONTAINER, concatIds } from '@/ui/testIds'

import { useCheckPoints } from './hooks'

type SwipeModalProps = { showModal: boolean; onClose?: () => void; children?: ReactNode }

/** A bottom panel over the dimmed screen, which it leaves before it disappears. */
export function SwipeModal({ showModal, onClose, children }: SwipeModalProps) {
  const { panel, visible, onLayout } = useCheckPoints(showModal)
  const panelStyle = useAnimatedStyle(() => ({ transform: [{ translateY: panel.get() }] }))
  return (
    <Modal transparent visible={visible} onRequestClose={onClose}>
      <View style={styles.screen}>
        <Pressable
          testID={concatIds(BOTTOM_MODAL_CONTAINER, 'close')}
          accessibilityLabel="close"
          style={styles.rest}
          onPress={onClose}
        />
        <Animated.View style={panelStyle}>
          <View testID={BOTTOM_MODAL_CONTAINER} style={styles.panel} onLayout={onLayout}>
            {children}
          </View>
        </Animated.View>
      </View>
    </Modal>
  )
}

/**
 * The rest area takes all the height the panel leaves, which pushes the panel down and makes
 * everything above it a close button.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, justifyContent: 'flex-end', overflow: 'hidden', backgroundColor: opacityColor('black', 0.5) },
  rest: { flex: 1 },
  panel: { width: '100%', overflow: 'hidden', borderTopLeftRadius: fs(12), borderTopRightRadius: fs(12) },
})
