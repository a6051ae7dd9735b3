import type { StyleProp, ViewStyle } from 'react-native'
import { StyleSheet, View } from 'react-native'
import { Icon, type AppIconName } from '@/ui/icons'
import { Touchable } from '@/ui/controls/Touchable'
import { palette, type ColorName } from '@/ui/palette'
import { fs } from '@/ui/responsiveSize'
import { concatIds, TX_ACCESS_ACTION, USER_ACTION } from '@/ui/testIds'
import { Text } from '@/ui/text'
import { rowStyles } from './rowStyles'

type ButtonProps = {
  icon: AppIconName
  color: ColorName
  buttonID: string
  disabled?: boolean
  onPress: () => void
  style?: StyleProp<ViewStyle>
}

export function Button({ icon, color, buttonID, disabled, onPress, style }: ButtonProps) {
  return (
    <Touchable testID={buttonID} disabled={disabled} hitSlop={8} style={[styles.icon, style]} onPress={onPress}>
      <Icon name={icon} size={16} color={color} />
    </Touchable>
  )
}

export function ButtonRow({ label, icon, onPress }: { label: string; icon: AppIconName; onPress: () => void }) {
  return (
    <Touchable testID={concatIds(USER_ACTION, label)} style={rowStyles.row} onPress={onPress}>
      <Icon name={icon} size={16} color="tundora" />
      <Text size={14} color="tundora" style={rowStyles.label}>
        {label}
      </Text>
    </Touchable>
  )
}

export function MiniButtonRow({ label, onPress }: { label: string; onPress: () => void }) {
  return (
    <Touchable testID={concatIds(TX_ACCESS_ACTION, label)} style={[rowStyles.row, styles.mini]} onPress={onPress}>
      <View style={styles.dot} />
      <Text size={14} color="dustyGray" style={rowStyles.label}>
        {label}
      </Text>
    </Touchable>
  )
}

const styles = StyleSheet.create({
  icon: { padding: fs(8) },
  mini: { minHeight: fs(40) },
  dot: { width: fs(6), height: fs(6), marginHorizontal: fs(5), borderRadius: fs(3), backgroundColor: palette.silver },
})
