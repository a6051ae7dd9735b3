import type { ReactNode } from 'react'
import { View, type StyleProp, type ViewStyle } from 'react-native'
import { Touchable } from '@/ui/controls/Touchable'

type PartProps = { onPress: () => void; style?: StyleProp<ViewStyle>; children?: ReactNode }

/** A bet that a press chooses. The chosen one holds buttons, so it is none itself. */
export const BetTouchable = ({ isFocused, ...props }: PartProps & { isFocused: boolean; testID: string }) => (
  <Touchable {...props} role={isFocused ? 'group' : 'button'} accessibilityLabel={undefined} />
)

/** Leads to the sportsbook; where it doesn't, a press goes to the bet around it. */
export function SportsbookLink({ disabled, onPress, ...props }: PartProps & { disabled: boolean }) {
  return disabled ? <View {...props} /> : <Touchable {...props} role="link" onPress={onPress} />
}
