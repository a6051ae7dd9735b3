import { StyleSheet } from 'react-native'
import { palette } from '@/ui/palette'
import { fs, wp } from '@/ui/responsiveSize'

export const LOGO_SIZE = fs(75)

export const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: palette.black },
  background: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  pictures: { alignItems: 'flex-end' },
  winner: { width: wp(85), height: wp(70) },
  logo: { marginTop: fs(24) },
  progress: { position: 'absolute', bottom: '16%', width: wp(85), alignSelf: 'center' },
})
