// Sets up the outside services before the first screen renders; loaded for that effect.
import { LogBox } from 'react-native'
import { startAttribution } from '@/platform/attribution'
import { sentry } from '@/platform/crashReporter'

LogBox.ignoreLogs(['No info about this app.', 'VirtualizedLists should never be nested'])

startAttribution()

export { sentry }
