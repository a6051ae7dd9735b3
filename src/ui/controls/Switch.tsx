/*
 * Draws a row of joined buttons of equal width, of which the selected ones are filled. It keeps no
 * state: the caller's isSelected decides the look of every option, and the caller's onPress
 * supplies what a press does. Position in the data decides which corners are round and which edges
 * have a border.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'

import { palette } from '../palette'
import { fs } from '../responsiveSize'
import { concatIds, OPTION } from '../testIds'
import { Text } from '../text'
import { Touchable } from './Touchable'

type SwitchOption = { id: string | number; label: string }

type SwitchProps<Option extends SwitchOption> = {
  /**
   * Ids are the React keys and must be unique; labels go into the test ids.
   */
  data: Option[]
  isSelected: (option: Option) => boolean
  /** Called for each option while the switch is drawn: gives that option's press action. */
  onPress: (option: Option) => (() => void) | void
  style?: StyleProp<ViewStyle>
  isBig?: boolean
}

/**
 * The caller's style comes last, so it can replace the height.
 */
const toSwitch = (style: StyleProp<ViewStyle>, isBig: boolean) => [styles.row, { height: fs(isBig ? 40 : 30) }, style]

/**
 * Of three unselected options, the first has a left border, the last a right one, and the middle
 * one just top and bottom. A single option is both first and last, so it is round on all corners.
 */
function toButton(isFirst: boolean, isLast: boolean, isSelected: boolean, isBig: boolean): ViewStyle[] {
  const radius = fs(isBig ? 20 : 16)
  const border = fs(1)
  return [
    styles.button,
    isSelected
      ? { backgroundColor: palette.azureRadiance }
      : {
          backgroundColor: palette.white,
          borderColor: palette.dustyGray,
          borderTopWidth: border,
          borderBottomWidth: border,
          borderLeftWidth: isFirst ? border : 0,
          borderRightWidth: isLast ? border : 0,
        },
    isFirst ? { borderTopLeftRadius: radius, borderBottomLeftRadius: radius } : {},
    isLast ? { borderTopRightRadius: radius, borderBottomRightRadius: radius } : {},
  ]
}

/** A segmented switch. */
export function Switch<Option extends SwitchOption>(props: SwitchProps<Option>) {
  const { data, isSelected, onPress, style, isBig = false } = props
  return (
    <View style={toSwitch(style, isBig)}>
      {data.map((option, index) => {
        // Asked separately for each option, so nothing here keeps the selection to one.
        const selected = isSelected(option)
        // onPress runs during the render and must return the action, not carry it out. An option
        // for which it returns nothing gets no press handler.
        return (
          <Touchable
            key={option.id}
            testID={concatIds(OPTION, option.label)}
            aria-selected={selected}
            style={toButton(index === 0, index === data.length - 1, selected, isBig)}
            onPress={onPress(option) ?? undefined}
          >
            <Text bold size={isBig ? 14 : 12} color={selected ? 'white' : 'dustyGray'} numberOfLines={1}>
              {option.label}
            </Text>
          </Touchable>
        )
      })}
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  button: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingHorizontal: fs(8) },
})
