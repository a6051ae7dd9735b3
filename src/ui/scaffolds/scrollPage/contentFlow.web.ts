import type { ViewStyle } from 'react-native'

/** In a flexible column the browser lays the whole page out anew, and more than once, for each text that changes. */
export const contentFlow = { display: 'block' } as unknown as ViewStyle
