/*
 * Puts together a picker in which sportsbooks are shown by logo alone. Button draws the current
 * choice, Option draws one row of the list, and withSelector joins the two into the exported
 * component. Neither piece holds state: opening, selection and presses reach them through props.
 */
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native'

import { Touchable } from '../controls/Touchable'
import { withSelector, type SelectorButtonProps, type SelectorRowProps } from '../hocs/selector'
import { ChosenMark } from '../hocs/selector/ChosenMark'
import { palette } from '../palette'
import { fs } from '../responsiveSize'
import { SportsbookImage } from './SportsbookImage'

type ButtonProps = SelectorButtonProps & {
  /** Address of the chosen sportsbook's logo. */
  selected?: string | null
  /**
   * Applied after the button's own style, so a caller can override its size or border.
   */
  style?: StyleProp<ViewStyle>
}

/**
 * A missing logo still leaves a button that can be pressed, since changeProtocol turns null into
 * an empty address.
 */
function Button({ onOpen, selected, style }: ButtonProps) {
  return (
    <Touchable style={[styles.button, style]} onPress={onOpen} accessibilityLabel="sportsbook">
      <SportsbookImage uri={selected} style={styles.chosen} />
    </Touchable>
  )
}

type OptionProps = SelectorRowProps & { image?: string | null }

/**
 * The row draws no text, so the label reaches only assistive tools.
 */
function Option({ image, isSelected, onPress, label }: OptionProps) {
  return (
    <Touchable style={styles.option} onPress={onPress} aria-selected={isSelected} accessibilityLabel={label}>
      <SportsbookImage uri={image} style={styles.logo} />
      <ChosenMark isChosen={isSelected} />
    </Touchable>
  )
}

/** Picks a sportsbook by its logo. */
export const SportsbookSelector = withSelector(Button, Option)

const styles = StyleSheet.create({
  button: {
    width: fs(75),
    height: fs(40),
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: palette.dustyGray,
    borderRadius: fs(20),
    backgroundColor: palette.white,
  },
  chosen: { width: fs(65), height: fs(25) },
  option: { width: '100%', height: fs(50), flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  logo: { width: fs(80), height: fs(30) },
})
