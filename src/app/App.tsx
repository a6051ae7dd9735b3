import '@/platform/randomValues'
import { NavigationContainer, useNavigationContainerRef } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { useState } from 'react'
import { StatusBar, StyleSheet } from 'react-native'
import { GestureHandlerRootView } from 'react-native-gesture-handler'
import { SafeAreaProvider } from 'react-native-safe-area-context'
import { Provider } from 'react-redux'
import { AlertHost } from '@/platform/alert'
import appStore from '@/state/store'
import { ROUTES } from './routes'

const Stack = createNativeStackNavigator()

function Shell() {
  const navigationRef = useNavigationContainerRef()
  const [, setDataLoaded] = useState(false)

  return (
    <Provider store={appStore}>
      <NavigationContainer ref={navigationRef} onStateChange={() => setDataLoaded(true)}>
        <Stack.Navigator initialRouteName={ROUTES[0][0]} screenOptions={{ headerShown: false }}>
          {ROUTES.map(([name, component]) => (
            <Stack.Screen key={name} name={name} component={component} />
          ))}
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>
  )
}

export function App() {
  return (
    <GestureHandlerRootView style={styles.frame}>
      <SafeAreaProvider style={styles.frame}>
        <StatusBar barStyle="light-content" />
        <Shell />
        <AlertHost />
      </SafeAreaProvider>
    </GestureHandlerRootView>
  )
}

const styles = StyleSheet.create({ frame: { flex: 1, backgroundColor: 'black' } })
