export { AppStateContext, AppStateContextProvider } from '@/platform/appState'
export { AppTourContext, type AppTour } from './AppTourContext'
export { AppTourContextProvider } from './AppTourContextProvider'
export { EventHeader, Footer, ScreenPartsContext, type ScreenParts } from './ScreenParts'
