/*
 * Shows its children in a sliding full-screen modal beneath a title bar with a close button.
 * Visibility belongs to the caller: the button and the system's request to close both only call
 * onClose, and the modal goes when isOpen turns false.
 */
import type { ReactNode } from 'react'
import { Modal, StyleSheet, View } from 'react-native'
import { SafeAreaView } from 'react-native-safe-area-context'

import { Touchable } from '../controls/Touchable'
import { Icon } from '../icons/Icon'
import { palette } from '../palette'
import { fs } from '../responsiveSize'
import { Text } from '../text'

/**
 * Without onClose, neither the button nor the system's back action does anything, so a caller that
 * opens the modal needs to pass it.
 */
type ModalContentProps = { title?: string; isOpen: boolean; onClose?: () => void; children?: ReactNode }

/** A full screen over the current one, with a title and a way back. */
export function ModalContent({ title, isOpen, onClose, children }: ModalContentProps) {
  return (
    <Modal visible={isOpen} animationType="slide" onRequestClose={() => onClose?.()}>
      <SafeAreaView style={styles.frame}>
        <View style={styles.body}>
          <View style={styles.bar}>
            <Text size={18} spacing={fs(2)} align="center" textTransform="uppercase">
              {title}
            </Text>
            <Touchable style={styles.close} onPress={() => onClose?.()} accessibilityLabel="close">
              <Icon name="icon-close" size={13} color="blue" />
            </Touchable>
          </View>
          {children}
        </View>
      </SafeAreaView>
    </Modal>
  )
}

/**
 * The black frame shows in the safe area's insets, around the white body. The close button is
 * positioned absolutely, so it takes no room from the title, which stays centred over the whole
 * bar.
 */
const styles = StyleSheet.create({
  frame: { flex: 1, backgroundColor: palette.black },
  body: { flex: 1, backgroundColor: palette.white },
  bar: {
    width: '100%',
    height: fs(40),
    marginTop: fs(15),
    justifyContent: 'center',
    borderBottomWidth: fs(5),
    borderBottomColor: palette.azureRadiance,
  },
  close: {
    position: 'absolute',
    right: 0,
    top: 0,
    bottom: 0,
    width: fs(40),
    alignItems: 'center',
    justifyContent: 'center',
  },
})
