/*
 * Draws an icon and a word as one button whose press goes straight to the feedback service.
 */
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native'

import { sendFeedBack } from '@/services/feedback'

import { Icon } from '../icons'
import { fs } from '../responsiveSize'
import { REPORT_BUTTON } from '../testIds'
import { Text } from '../text'
import { Touchable } from './Touchable'

/** Opens a feedback mail. */
export function Report({ styles: style }: { styles?: StyleProp<ViewStyle> }) {
  // The prop is renamed to style because its own name would hide the style sheet below. The
  // hitSlop lets presses just outside the small row count too.
  return (
    <Touchable testID={REPORT_BUTTON} hitSlop={fs(8)} style={[styles.button, style]} onPress={sendFeedBack}>
      <Icon name="icon-megaphone" size={12} color="scorpion" />
      <Text color="scorpion">Report</Text>
    </Touchable>
  )
}

const styles = StyleSheet.create({
  button: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: fs(5) },
})
