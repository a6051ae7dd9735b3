import type { ReactNode } from 'react'
import { ActivityIndicator, Modal, StyleSheet, View } from 'react-native'
import { useSelector } from 'react-redux'

import { isIOS } from '@/platform/build'
import type { RootState } from '@/state/store'

import { opacityColor, palette } from '../palette'
import { fs } from '../responsiveSize'
import { Text } from '../text'

const LOADING_COLOR = palette.pistachio

// The back key must not take the overlay away from under the work that it waits for.
const stayOpen = () => {}

/** On its own, so that the app under it is not drawn again when the flag changes. */
function Overlay() {
  const isLoading = useSelector((state: RootState) => state.settings.loading)
  const layer = (
    <View aria-modal style={styles.screen}>
      <View role="alert" style={styles.box}>
        <ActivityIndicator size="large" color={LOADING_COLOR} />
        <Text size={16} color="white">
          Wait a moment please...
        </Text>
      </View>
    </View>
  )
  // An iPhone's modal that opens and closes in one moment stays, unseen, and takes every touch.
  if (isIOS) return isLoading && layer
  return (
    <Modal transparent visible={Boolean(isLoading)} animationType="fade" onRequestClose={stayOpen}>
      {layer}
    </Modal>
  )
}

/** The app with its one busy overlay, which `setGlobalLoading` shows and hides. */
export function Loading({ children }: { children?: ReactNode }) {
  return (
    <>
      {children}
      <Overlay />
    </>
  )
}

const styles = StyleSheet.create({
  screen: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: opacityColor('black', 0.5),
  },
  box: {
    alignItems: 'center',
    gap: fs(12),
    padding: fs(24),
    borderRadius: fs(8),
    backgroundColor: opacityColor('black', 0.8),
  },
})
