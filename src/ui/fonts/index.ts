import { loadAsync } from 'expo-font'

import { FONT_LATO } from '../text/style'

/** Loads every face the app draws with, the two icon fonts included. The root waits for it before it draws. */
export function loadFonts(): Promise<void> {
  return loadAsync({
    [FONT_LATO.thin]: require('@expo-google-fonts/lato/100Thin/Lato_100Thin.ttf'),
    [FONT_LATO.thinItalic]: require('@expo-google-fonts/lato/100Thin_Italic/Lato_100Thin_Italic.ttf'),
    [FONT_LATO.light]: require('@expo-google-fonts/lato/300Light/Lato_300Light.ttf'),
    [FONT_LATO.lightItalic]: require('@expo-google-fonts/lato/300Light_Italic/Lato_300Light_Italic.ttf'),
    [FONT_LATO.regular]: require('@expo-google-fonts/lato/400Regular/Lato_400Regular.ttf'),
    [FONT_LATO.regularItalic]: require('@expo-google-fonts/lato/400Regular_Italic/Lato_400Regular_Italic.ttf'),
    [FONT_LATO.bold]: require('@expo-google-fonts/lato/700Bold/Lato_700Bold.ttf'),
    [FONT_LATO.boldItalic]: require('@expo-google-fonts/lato/700Bold_Italic/Lato_700Bold_Italic.ttf'),
    [FONT_LATO.black]: require('@expo-google-fonts/lato/900Black/Lato_900Black.ttf'),
    [FONT_LATO.blackItalic]: require('@expo-google-fonts/lato/900Black_Italic/Lato_900Black_Italic.ttf'),
    NotoSerif: require('@expo-google-fonts/noto-serif/400Regular/NotoSerif_400Regular.ttf'),
    'NotoSerif-Italic': require('@expo-google-fonts/noto-serif/400Regular_Italic/NotoSerif_400Regular_Italic.ttf'),
    'NotoSerif-Bold': require('@expo-google-fonts/noto-serif/700Bold/NotoSerif_700Bold.ttf'),
    'NotoSerif-BoldItalic': require('@expo-google-fonts/noto-serif/700Bold_Italic/NotoSerif_700Bold_Italic.ttf'),
    tavrix: require('@/assets/fonts/Tavrix.ttf'),
    'Weather-Icons': require('@/assets/fonts/Weather-Icons.ttf'),
  })
}
