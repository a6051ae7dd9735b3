export { FormView } from './FormView'
export { Header } from './Header'
export * from './ScreenViews'
export type { ScreenNavigation } from './types'
