import '@/platform/randomValues'
import { sentry } from './bootstrap'
import { NavigationContainer, useNavigationContainerRef, type ParamListBase } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { useEffect, useState } from 'react'
import { KeyboardAvoidingView, StatusBar, StyleSheet } from 'react-native'
import { GestureHandlerRootView } from 'react-native-gesture-handler'
import { SafeAreaProvider, SafeAreaView } from 'react-native-safe-area-context'
import { Provider } from 'react-redux'
import { AlertHost } from '@/platform/alert'
import { followBackButton } from '@/platform/backButton'
import { isAndroid, isWeb } from '@/platform/build'
import { BetCardContextProvider } from '@/screens/bets/betCardContext'
import { OffersContextProvider } from '@/screens/bets/offers/OffersContextProvider'
import { useScreenUpdater } from '@/state/hooks'
import appStore from '@/state/store'
import { AppStateContextProvider, AppTourContextProvider, LeaderBoardContext } from '@/ui/contexts'
import { Loading } from '@/ui/controls/Loading'
import { loadFonts } from '@/ui/fonts'
import { ErrorBoundary } from '@/ui/kit/ErrorBoundary'
import { appIdentity } from './appIdentity'
import { ROUTES } from './routes'
import { screenOptions } from './screenOptions'
import { usePreparedScreens } from './usePreparedScreens'

const Stack = createNativeStackNavigator()

/** A start doesn't wait longer for the fonts; the platform's own stand in until they arrive. */
const FONT_PATIENCE = 3000

const documentTitle = { formatter: () => appIdentity.displayName }

function useFonts(): boolean {
  // A browser draws texts anew when their fonts arrive.
  const [isReady, setReady] = useState(isWeb)
  useEffect(() => {
    const show = () => setReady(true)
    const timer = setTimeout(show, FONT_PATIENCE)
    loadFonts().then(show, show)
    return () => clearTimeout(timer)
  }, [])
  return isReady
}

function Shell() {
  const navigationRef = useNavigationContainerRef<ParamListBase>()
  const { onSetScreen } = useScreenUpdater(appStore)
  const [isDataLoaded, setDataLoaded] = useState(false)
  usePreparedScreens(isDataLoaded)
  useEffect(
    () =>
      followBackButton(() => {
        const canGoBack = navigationRef.isReady() && navigationRef.canGoBack()
        if (canGoBack) navigationRef.goBack()
        return canGoBack
      }),
    [navigationRef],
  )

  return (
    <Provider store={appStore}>
      <AppStateContextProvider>
        <AppTourContextProvider navigationRef={navigationRef}>
          <Loading>
            <LeaderBoardContext>
              <OffersContextProvider>
                <BetCardContextProvider isDataLoaded={isDataLoaded}>
                  <NavigationContainer
                    ref={navigationRef}
                    documentTitle={documentTitle}
                    onStateChange={(state) => {
                      setDataLoaded(true)
                      onSetScreen(state)
                    }}
                  >
                    <Stack.Navigator initialRouteName={ROUTES[0][0]} screenOptions={screenOptions}>
                      {ROUTES.map(([name, getComponent]) => (
                        <Stack.Screen key={name} name={name} getComponent={getComponent} />
                      ))}
                    </Stack.Navigator>
                  </NavigationContainer>
                </BetCardContextProvider>
              </OffersContextProvider>
            </LeaderBoardContext>
          </Loading>
        </AppTourContextProvider>
      </AppStateContextProvider>
    </Provider>
  )
}

export function App() {
  const isReady = useFonts()
  return (
    <GestureHandlerRootView style={styles.frame}>
      <SafeAreaProvider>
        <SafeAreaView style={styles.frame}>
          <StatusBar barStyle="light-content" />
          {/* Android draws the app under the keyboard, too. On iPhones each screen with a field moves by itself. */}
          <KeyboardAvoidingView enabled={isAndroid} behavior="padding" style={styles.frame}>
            <ErrorBoundary sentry={sentry}>{isReady && <Shell />}</ErrorBoundary>
          </KeyboardAvoidingView>
        </SafeAreaView>
        <AlertHost />
      </SafeAreaProvider>
    </GestureHandlerRootView>
  )
}

const styles = StyleSheet.create({ frame: { flex: 1, backgroundColor: 'black' } })
