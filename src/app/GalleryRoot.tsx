import { useEffect, useState } from 'react'
import { StyleSheet } from 'react-native'
import { GestureHandlerRootView } from 'react-native-gesture-handler'
import { SafeAreaProvider } from 'react-native-safe-area-context'
import { Provider } from 'react-redux'

import { AlertHost } from '@/platform/alert'
import appStore from '@/state/store'
import { loadFonts } from '@/ui/fonts'
import { Gallery } from '@/ui/gallery'

export function GalleryRoot() {
  const [isReady, setReady] = useState(false)
  useEffect(() => {
    loadFonts().finally(() => setReady(true))
  }, [])
  return (
    <GestureHandlerRootView style={styles.frame}>
      <SafeAreaProvider style={styles.frame}>
        <Provider store={appStore}>{isReady && <Gallery />}</Provider>
        <AlertHost />
      </SafeAreaProvider>
    </GestureHandlerRootView>
  )
}

const styles = StyleSheet.create({ frame: { flex: 1 } })
