import type { NavigationProp, ParamListBase } from '@react-navigation/native'

/** The navigation handle of a screen of the root stack. */
export type ScreenNavigation = NavigationProp<ParamListBase> & { popToTop?: () => void }
