import { StyleSheet } from 'react-native'

/** The three columns of day headers, bets and parlays. */
export const columns = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  left: { width: '50%' },
  middle: { width: '28%', textAlign: 'right', alignItems: 'flex-end' },
  right: { width: '22%', textAlign: 'right', alignItems: 'flex-end' },
})
