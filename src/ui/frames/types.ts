import type { NavigationProp } from '@react-navigation/native'
import type { RouteParams } from '@/state/routes'

/** The navigation handle of a screen of the root stack. */
export type ScreenNavigation = NavigationProp<RouteParams> & { popToTop?: () => void }
