import { StyleSheet } from 'react-native'
import { palette } from '@/ui/palette'
import { fs, wp } from '@/ui/responsiveSize'

/** What the forms inside the log-in frame share. */
export const formStyles = StyleSheet.create({
  form: { width: wp(90), paddingHorizontal: fs(20), paddingVertical: fs(24) },
  box: { height: fs(46), justifyContent: 'center', paddingHorizontal: fs(14), borderRadius: fs(12), borderWidth: 1 },
  submit: { marginTop: fs(10) },
  ordinary: { borderColor: palette.azureRadiance },
  wrong: { borderColor: palette.vermilion },
})
