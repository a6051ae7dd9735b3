/*
 * Draws the control that opens and closes the calendar panel: an icon alone, or an icon and the
 * label on a filled frame. It holds no state of its own. The dropdown that wraps it supplies the
 * reference, the open flag and both handlers, and the flag decides which handler a press calls.
 */
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native'

import { Touchable } from '../controls/Touchable'
import type { DropdownAnchorProps } from '../hocs/dropdown'
import { Icon } from '../icons'
import { palette } from '../palette'
import { fs } from '../responsiveSize'
import { CALENDAR_BUTTON } from '../testIds'
import { Text } from '../text'

type CalendarButtonProps = DropdownAnchorProps & {
  /** The screen's date or week in its own words; the button waits for it. */
  label?: string
  /**
   * With the icon alone, its color is what shows whether the panel is open; the label is not drawn
   * but must still be there for the button to work.
   */
  displayNewStyle?: boolean
  style?: StyleProp<ViewStyle>
}

export function CalendarButton(props: CalendarButtonProps) {
  const { label, displayNewStyle, style, dropdownReference, onDropdownFocus, onDropdownBlur, visibleDropdown } = props
  return (
    <Touchable
      ref={dropdownReference}
      testID={CALENDAR_BUTTON}
      aria-expanded={visibleDropdown}
      disabled={!label}
      style={[styles.frame, !displayNewStyle && styles.filled, style]}
      onPress={visibleDropdown ? onDropdownBlur : onDropdownFocus}
    >
      {displayNewStyle ? (
        <Icon
          name="icon-calendar"
          size={16}
          color={visibleDropdown ? 'congressBlue' : 'azureRadiance'}
          style={styles.icon}
        />
      ) : (
        <>
          <Icon name="icon-calendar" size={18} color="white" />
          {label ? (
            <Text bold color="white" style={styles.label}>
              {label}
            </Text>
          ) : null}
        </>
      )}
    </Touchable>
  )
}

/**
 * The caller's style is applied after these, so it wins where both set the same property.
 */
const styles = StyleSheet.create({
  frame: { height: fs(30), flexDirection: 'row', alignItems: 'center', borderRadius: fs(10) },
  filled: {
    marginLeft: fs(5),
    paddingHorizontal: fs(10),
    borderWidth: fs(0.5),
    borderColor: palette.dodgerBlue,
    backgroundColor: palette.azureRadiance,
  },
  icon: { marginLeft: fs(10) },
  label: { marginLeft: fs(6) },
})
