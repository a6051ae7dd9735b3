/*
 * Draws the sheet in a transparent modal and joins its parts: `useAnimation` supplies progress,
 * height and the moving state, and `toModal` turns them, with the keyboard offset, into the
 * panel's place. Presses merely call `onClose`; the sheet leaves when the parent sets `visible` to
 * false. The modal itself follows `isVisible`, which outlasts `visible`, so that the closing slide
 * can be seen.
 */
import { memo, type ReactNode } from 'react'
import { Modal, Pressable, View } from 'react-native'
import Animated, { useAnimatedStyle } from 'react-native-reanimated'

import { BOTTOM_MODAL_CONTAINER } from '../../testIds'
import { styles, toModal } from './styles'
import { useAnimation } from './useAnimation'
import { useKeyboardMotion } from './useKeyboardMotion'

export { styles, toModal } from './styles'
export { useAnimation } from './useAnimation'
export { useDraggable } from './useDraggable'
export { useKeyboardMotion } from './useKeyboardMotion'

type BottomSheetProps = {
  visible?: boolean
  onClose?: () => void
  children?: ReactNode
  openingDuration?: number
  closingDuration?: number
}

/** A panel that slides up from the bottom edge over the dimmed screen. */
export const BottomSheet = memo(function BottomSheet({
  visible = false,
  onClose,
  children,
  openingDuration = 300,
  closingDuration = 200,
}: BottomSheetProps) {
  const { height, animation, isVisible, isMoving, onLayout } = useAnimation({
    visible,
    openingDuration,
    closingDuration,
  })
  const keyboardOffset = useKeyboardMotion({ animation, isVisible: visible })
  const panelStyle = useAnimatedStyle(() => toModal(animation.get(), height, keyboardOffset))
  // Progress runs up to 2 when the panel is lifted, so the opacity is capped at 1. Halfway through
  // opening it is 0.5.
  const backdropStyle = useAnimatedStyle(() => ({ opacity: Math.min(1, animation.get()) }))

  return (
    <Modal transparent statusBarTranslucent animationType="none" visible={isVisible} onRequestClose={() => onClose?.()}>
      <View style={styles.screen}>
        <Animated.View style={[styles.backdrop, backdropStyle]}>
          <Pressable
            style={styles.fill}
            accessibilityLabel="Close"
            onPress={() => {
              // While the sheet opens or closes a press here is swallowed, so a second tap can't
              // close what the first one opened.
              if (!isMoving) onClose?.()
            }}
          />
        </Animated.View>
        <Animated.View
          onLayout={onLayout}
          style={[styles.panel, panelStyle]}
          pointerEvents={visible ? 'auto' : 'none'}
          testID={BOTTOM_MODAL_CONTAINER}
        >
          <View style={styles.handle}>
            <View style={styles.bar} />
          </View>
          {children}
        </Animated.View>
      </View>
    </Modal>
  )
})
