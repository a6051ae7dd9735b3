import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native'

import { showAlert } from '@/platform/alert'
import { addresses } from '@/platform/config'
import { sendMail } from '@/services/externalLinks'

import { Icon } from '../icons'
import { fs } from '../responsiveSize'
import { REPORT_BUTTON } from '../testIds'
import { Text } from '../text'
import { Touchable } from './Touchable'

async function writeFeedback() {
  try {
    await sendMail({
      to: addresses.support,
      subject: 'User Feedback',
      body: 'Thank you for sharing your comments or suggestions.',
    })
  } catch {
    showAlert(
      'No email app detected',
      'It seems that an email app could not be found on your device, it is necessary to install one to send your feedback.',
      [{ text: 'OK', style: 'cancel' }],
      { cancelable: false },
    )
  }
}

/** Opens a feedback mail. */
export function Report({ styles: style }: { styles?: StyleProp<ViewStyle> }) {
  return (
    <Touchable testID={REPORT_BUTTON} style={[styles.button, style]} onPress={writeFeedback}>
      <Icon name="icon-megaphone" size={12} color="scorpion" />
      <Text color="scorpion">Report</Text>
    </Touchable>
  )
}

const styles = StyleSheet.create({
  button: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: fs(5) },
})
