import { useEffect } from 'react'
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated'
import { Icon, type IconProps } from '@/ui/icons'

type TurningArrowProps = Pick<IconProps, 'name' | 'size'> & {
  isOpen: boolean
  /** By how many degrees it turns when its section opens. */
  turn: number
}

const DURATION = 500

/** The arrow of a section. Give it the section's key: a row of a list is handed to other sections. */
export function TurningArrow({ name, size, isOpen, turn }: TurningArrowProps) {
  const progress = useSharedValue(isOpen ? 1 : 0)
  useEffect(() => {
    progress.set(withTiming(isOpen ? 1 : 0, { duration: DURATION }))
  }, [isOpen, progress])
  const turned = useAnimatedStyle(() => ({ transform: [{ rotate: `${progress.get() * turn}deg` }] }))
  return (
    <Animated.View style={turned}>
      <Icon name={name} size={size} />
    </Animated.View>
  )
}
