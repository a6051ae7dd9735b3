import { useFocusEffect } from '@react-navigation/native'
import { useCallback, useRef, type ReactNode } from 'react'
import { View, type StyleProp, type ViewStyle } from 'react-native'
import { FINGER_STAYS } from '@/platform/fingerStays'
import { Touchable, type TouchableProps } from '@/ui/controls/Touchable'

type PartProps = { onPress: () => void; style?: StyleProp<ViewStyle>; children?: ReactNode }

let lastRemoval = -FINGER_STAYS
/** Another bet lies under the finger then: the second tap of two mustn't choose it. */
export const noteRemoval = () => void (lastRemoval = performance.now())

/** A bet that a press chooses. The chosen one holds buttons, so it is none itself. */
export const BetTouchable = ({ isFocused, onPress, ...props }: PartProps & { isFocused: boolean; testID: string }) => (
  <Touchable
    {...props}
    role={isFocused ? 'group' : 'button'}
    accessibilityLabel={undefined}
    onPress={() => performance.now() - lastRemoval > FINGER_STAYS && onPress()}
  />
)

/**
 * A button inside a bet. It appears under the finger that chose the bet, or that closed a screen above it: the second tap
 * of two mustn't do what nobody has read yet. A disabled button would hand that tap to the bet.
 */
export function BetButton({ onPress, ...props }: Omit<TouchableProps, 'onPress'> & { onPress: () => void }) {
  const isAwake = useRef(false)
  useFocusEffect(
    useCallback(() => {
      const timer = setTimeout(() => void (isAwake.current = true), FINGER_STAYS)
      return () => {
        clearTimeout(timer)
        isAwake.current = false
      }
    }, []),
  )
  return <Touchable {...props} onPress={() => isAwake.current && onPress()} />
}

/** Leads to the sportsbook; where it doesn't, a press goes to the bet around it. */
export function SportsbookLink({ disabled, onPress, ...props }: PartProps & { disabled: boolean }) {
  return disabled ? <View {...props} /> : <BetButton {...props} role="link" onPress={onPress} />
}
