import { StyleSheet, View } from 'react-native'

import { Touchable } from '../../controls/Touchable'
import { Icon } from '../../icons/Icon'
import { fs } from '../../responsiveSize'
import { Text } from '../../text'
import type { SelectorRowProps } from './withSelector'

export function Option({ label, onPress, isSelected }: SelectorRowProps) {
  return (
    <Touchable style={styles.row} onPress={onPress} aria-selected={isSelected}>
      <Text size={14} bold color={isSelected ? 'azureRadiance' : 'black'}>
        {label}
      </Text>
      {/* The gap keeps the labels centred alike. */}
      {isSelected ? (
        <Icon name="icon-check-selected" size={15} color="azureRadiance" style={styles.mark} />
      ) : (
        <View style={[styles.mark, styles.gap]} />
      )}
    </Touchable>
  )
}

const styles = StyleSheet.create({
  row: { height: fs(50), flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  mark: { marginLeft: fs(8) },
  gap: { width: fs(15), height: fs(15) },
})
