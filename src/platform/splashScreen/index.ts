import * as SplashScreen from 'expo-splash-screen'

/** Milliseconds after which a start that fails, or shows something else, is seen all the same. */
const PATIENCE = 4000

export const hideSplashScreen = SplashScreen.hide

/** Keeps the picture that a phone shows while it starts the app; a browser has none. */
export function keepSplashScreen(): void {
  SplashScreen.setOptions({ fade: true })
  void SplashScreen.preventAutoHideAsync()
  setTimeout(hideSplashScreen, PATIENCE)
}
