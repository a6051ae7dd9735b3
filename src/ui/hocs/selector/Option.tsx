/*
 * Draws one row of a selector sheet, with the choice shown by colour, check mark and
 * `aria-selected` together.
 */
import { StyleSheet } from 'react-native'

import { Touchable } from '../../controls/Touchable'
import { fs } from '../../responsiveSize'
import { Text } from '../../text'
import { ChosenMark } from './ChosenMark'
import type { SelectorRowProps } from './withSelector'

export function Option({ label, onPress, isSelected }: SelectorRowProps) {
  return (
    <Touchable style={styles.row} onPress={onPress} aria-selected={isSelected}>
      <Text size={14} bold color={isSelected ? 'azureRadiance' : 'black'}>
        {label}
      </Text>
      <ChosenMark isChosen={isSelected} />
    </Touchable>
  )
}

/**
 * The height must equal the row part of `ITEM_HEIGHT`, from which the list computes offsets
 * without measuring.
 */
const styles = StyleSheet.create({
  row: { height: fs(50), flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
})
