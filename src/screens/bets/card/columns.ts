import { StyleSheet } from 'react-native'
import { fs } from '@/ui/responsiveSize'

/** The three columns of day headers, bets and parlays. */
export const columns = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  left: { width: '50%' },
  middle: { width: '28%', textAlign: 'right', alignItems: 'flex-end' },
  // The space keeps a long amount off the price beside it.
  right: { width: '22%', paddingLeft: fs(4), textAlign: 'right', alignItems: 'flex-end' },
})
