// Sets up the outside services before the first screen renders; loaded for that effect.
import { LogBox } from 'react-native'
import { startAttribution } from '@/platform/attribution'
import { sentry } from '@/platform/crashReporter'
import { keepSplashScreen } from '@/platform/splashScreen'

LogBox.ignoreLogs(['No info about this app.', 'VirtualizedLists should never be nested'])

// Until `Splash` has its picture: before that there is only a black frame to see.
keepSplashScreen()
startAttribution()

export { sentry }
