/*
 * Supplies the pill button that `withSelector` joins with `Option` rows into a picker. The button
 * holds no state: a press calls `onOpen`, and its text follows the `selected` prop of the caller.
 */
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native'

import { Touchable } from '../../controls/Touchable'
import { palette } from '../../palette'
import { fs } from '../../responsiveSize'
import { Text, type TextProps } from '../../text'
import { Option } from './Option'
import { withSelector, type SelectorButtonProps } from './withSelector'

type ButtonProps = SelectorButtonProps & {
  selected?: unknown
  textProps?: TextProps
  style?: StyleProp<ViewStyle>
}

/**
 * `textProps` is spread after the defaults and so can override colour and spacing. A `selected`
 * that is not a string leaves the pill empty, at its minimum width.
 */
function Button({ onOpen, selected, textProps, style }: ButtonProps) {
  return (
    <Touchable onPress={onOpen} style={[styles.pill, style]}>
      <Text color="black" spacing={1.5} {...textProps}>
        {typeof selected === 'string' ? selected.toUpperCase() : ''}
      </Text>
    </Touchable>
  )
}

/** A white pill that shows the choice in capitals. */
export const Selector = withSelector(Button, Option)

const styles = StyleSheet.create({
  pill: {
    minWidth: fs(65),
    height: fs(34),
    paddingHorizontal: fs(12),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: fs(1),
    borderColor: palette.dustyGray,
    borderRadius: fs(20),
    backgroundColor: palette.white,
  },
})
