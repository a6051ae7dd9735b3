/*
 * Draws a row of equally wide buttons that look like one rounded bar. The component keeps no
 * selection: each item says whether it is selected and what its press does, so several may be
 * filled at once. Borders and corners follow from a button's place in the row.
 */
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native'

import { palette } from '../palette'
import { fs } from '../responsiveSize'
import { BUTTON, concatIds } from '../testIds'
import { Text } from '../text'
import { Touchable } from './Touchable'

/**
 * The name is the label, the React key and part of the test id, so it must be unique within one
 * list.
 */
type ListButton = { name: string; onPress?: () => void; isSelected?: boolean; style?: StyleProp<TextStyle> }

type ButtonListProps = {
  data: ListButton[]
  /** Takes the place of the row's own style. */
  buttonStyle?: StyleProp<ViewStyle>
  bold?: boolean
}

/**
 * A button leaves out its right border where the next one's left border already divides them. With
 * three buttons and the first selected, the right borders are 1, 0 and 1. A lone button is both
 * first and last, so all four of its corners are round.
 */
function toButton(isFirst: boolean, isLast: boolean, isSelected: boolean): ViewStyle[] {
  const radius = fs(20)
  return [
    styles.button,
    {
      backgroundColor: isSelected ? palette.azureRadiance : palette.linkWater,
      borderRightWidth: isSelected || isLast ? fs(1) : 0,
    },
    isFirst ? { borderTopLeftRadius: radius, borderBottomLeftRadius: radius } : {},
    isLast ? { borderTopRightRadius: radius, borderBottomRightRadius: radius } : {},
  ]
}

/** Joined buttons, the selected ones filled. */
export function ButtonList({ data, buttonStyle, bold }: ButtonListProps) {
  // A given buttonStyle is not merged with the row style, so it has to bring its own direction and
  // height.
  return (
    <View style={buttonStyle ?? styles.row}>
      {data.map(({ name, onPress, isSelected = false, style }, index) => (
        <Touchable
          key={name}
          testID={concatIds(BUTTON, name)}
          aria-selected={isSelected}
          style={toButton(index === 0, index === data.length - 1, isSelected)}
          onPress={onPress}
        >
          <Text bold={bold} color={isSelected ? 'white' : 'azureRadiance'} numberOfLines={1} style={style}>
            {name}
          </Text>
        </Touchable>
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', height: fs(40) },
  button: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    borderColor: palette.azureRadiance,
    borderLeftWidth: fs(1),
    borderTopWidth: fs(1),
    borderBottomWidth: fs(1),
  },
})
