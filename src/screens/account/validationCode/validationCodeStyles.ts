/*
 * Lays out the parts of the code form that the shared form styles do not cover.
 */
import { StyleSheet } from 'react-native'
import { fs } from '@/ui/responsiveSize'
import { formStyles } from '../formStyles'

/**
 * `sent` has a fixed height, so nothing moves when "Email sent." appears.
 */
const styles = StyleSheet.create({
  subtitle: { marginTop: fs(12) },
  label: { marginBottom: fs(16) },
  resend: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'center', marginTop: fs(14) },
  resendLink: { paddingVertical: fs(6) },
  sent: { height: fs(18) },
})

export const toInputStyle = (hasError: boolean) => [formStyles.box, hasError ? formStyles.wrong : formStyles.ordinary]

export default styles
