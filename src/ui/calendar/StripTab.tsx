/*
 * Draws one tab of a strip, its name in the middle and a bar at the lower edge while it is
 * selected. The tab keeps no state: the caller tells it whether it is selected and moves the
 * selection on a press.
 */
import { StyleSheet, View } from 'react-native'

import { Touchable } from '../controls/Touchable'
import { palette } from '../palette'
import { fs } from '../responsiveSize'
import { concatIds, YEAR } from '../testIds'
import { Text } from '../text'

type StripTabProps = {
  name: string | number
  /**
   * Must equal the item width given to the paginator around it, or the tabs drift from the places
   * it scrolls to.
   */
  width: number
  isSelected: boolean
  /** Writes the selected name in the boldest weight. */
  emphasized?: boolean
  onPress: () => void
}

/** A year or a season, with a bar under the selected one. */
export function StripTab({ name, width, isSelected, emphasized = false, onPress }: StripTabProps) {
  return (
    <Touchable
      role="tab"
      aria-selected={isSelected}
      testID={concatIds(YEAR, name)}
      style={[styles.tab, { width }]}
      onPress={onPress}
    >
      <Text size={14} bolder={emphasized && isSelected} color="white">
        {name}
      </Text>
      {isSelected && <View style={styles.bar} />}
    </Touchable>
  )
}

const styles = StyleSheet.create({
  tab: { height: fs(50), alignItems: 'center', justifyContent: 'center' },
  bar: {
    position: 'absolute',
    bottom: 0,
    width: '60%',
    height: fs(6),
    borderTopLeftRadius: fs(5),
    borderTopRightRadius: fs(5),
    backgroundColor: palette.inchWorm,
  },
})
