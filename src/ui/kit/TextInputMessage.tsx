/*
 * Wraps the platform's text input with a line for an error message below it. The component keeps
 * no state: the caller holds the text, decides when it is wrong and passes showError.
 */
import { memo, type ComponentRef, type Ref } from 'react'
import {
  StyleSheet,
  TextInput,
  View,
  type StyleProp,
  type TextInputProps,
  type TextStyle,
  type ViewStyle,
} from 'react-native'

import { palette } from '../palette'
import { fs } from '../responsiveSize'
import { FONT_LATO, Text } from '../text'

type TextInputMessageProps = Omit<TextInputProps, 'style'> & {
  ref?: Ref<ComponentRef<typeof TextInput>>
  showError?: boolean
  errorMessage?: string
  errorStyle?: StyleProp<TextStyle>
  style?: StyleProp<ViewStyle>
}

/** A text field. What is wrong with its text stands under it, and moves nothing when it appears. */
export const TextInputMessage = memo(function TextInputMessage({
  testID,
  showError = false,
  errorMessage,
  errorStyle,
  style,
  ...others
}: TextInputMessageProps) {
  // Order matters around the spread. A caller may replace the placeholder colour, which comes
  // before it, but not the label, font scaling or input style, which come after. The message's
  // Text is drawn even without a message.
  return (
    <View>
      <View style={style}>
        <TextInput
          placeholderTextColor={palette.dustyGray}
          {...others}
          testID={testID}
          accessibilityLabel={testID}
          allowFontScaling={false}
          style={styles.input}
        />
      </View>
      <Text color="vermilion" style={[styles.error, errorStyle]}>
        {showError && errorMessage}
      </Text>
    </View>
  )
})

/**
 * The minimum height keeps the error line's room while it is empty. The zero outline width hides
 * the focus ring that browsers draw.
 */
const styles = StyleSheet.create({
  input: {
    width: '100%',
    height: fs(30),
    paddingVertical: 0,
    fontFamily: FONT_LATO.regular,
    fontWeight: 'normal',
    fontSize: fs(14),
    color: palette.black,
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
  error: { marginTop: fs(4), minHeight: fs(14) },
})
