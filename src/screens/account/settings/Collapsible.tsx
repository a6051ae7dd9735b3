import { useEffect, useEffectEvent, useRef, type ComponentRef } from 'react'
import { ScrollView, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated'
import { Icon, type AppIconName } from '@/ui/icons'
import { Touchable } from '@/ui/controls/Touchable'
import { palette } from '@/ui/palette'
import { fs } from '@/ui/responsiveSize'
import { COLLAPSIBLE, concatIds, OPTION } from '@/ui/testIds'
import { Text } from '@/ui/text'
import { rowStyles } from './rowStyles'

type Item = { label: string; onPress: () => void }

type CollapsibleProps = {
  icon: AppIconName
  title: string
  /** Label of the present choice. */
  value: string
  isOpen: boolean
  onPress: () => void
  items?: Item[]
  style?: StyleProp<ViewStyle>
}

const ROW = fs(40)
const SEPARATOR = 1
const MOST_ROWS = 5
const DURATION = 500

/** The list grows to five rows; more of them scroll. */
export const toHeight = (items: readonly unknown[]): number =>
  Math.min(Math.max(0, items.length * ROW + (items.length - 1) * SEPARATOR), MOST_ROWS * ROW)

const toOffset = (index: number) => Math.max(0, index) * (ROW + SEPARATOR)

/** A titled row that unfolds its choices. */
export function Collapsible({ icon, title, value, isOpen, onPress, items = [], style }: CollapsibleProps) {
  const list = useRef<ComponentRef<typeof ScrollView>>(null)
  const height = useSharedValue(0)
  const target = isOpen ? toHeight(items) : 0
  useEffect(() => {
    height.set(withTiming(target, { duration: DURATION }))
  }, [height, target])
  const boxStyle = useAnimatedStyle(() => ({ height: height.get() }))

  const showChoice = useEffectEvent(() =>
    list.current?.scrollTo({ y: toOffset(items.findIndex(({ label }) => label === value)), animated: true }),
  )
  useEffect(() => {
    if (isOpen) showChoice()
  }, [isOpen, value])

  const color = isOpen ? 'dustyGray' : 'black'
  return (
    <View style={rowStyles.divided}>
      <Touchable
        testID={concatIds(COLLAPSIBLE, title)}
        aria-expanded={isOpen}
        style={[rowStyles.row, style]}
        onPress={onPress}
      >
        <Icon name={icon} size={16} color={color} />
        <Text size={14} color={color} style={rowStyles.label}>
          {title}
        </Text>
        {!isOpen && (
          <Text bold size={14} color="dustyGray" numberOfLines={1}>
            {value}
          </Text>
        )}
      </Touchable>
      <Animated.View style={[styles.box, boxStyle]} aria-hidden={!isOpen}>
        <View style={styles.shadow} />
        <ScrollView ref={list} nestedScrollEnabled bounces={false} showsVerticalScrollIndicator={false}>
          {items.map((item, index) => {
            const isChosen = item.label === value
            return (
              <View key={`Item #${index}`}>
                {index > 0 && <View style={styles.separator} />}
                <Touchable
                  testID={concatIds(OPTION, item.label)}
                  disabled={!isOpen}
                  aria-selected={isChosen}
                  style={styles.item}
                  onPress={item.onPress}
                >
                  <Text bold size={14} color={isChosen ? 'azureRadiance' : 'black'}>
                    {item.label}
                  </Text>
                  {isChosen && <Icon name="icon-check-selected" size={12} color="azureRadiance" />}
                </Touchable>
              </View>
            )
          })}
        </ScrollView>
      </Animated.View>
    </View>
  )
}

const styles = StyleSheet.create({
  box: { overflow: 'hidden', backgroundColor: palette.alabaster },
  shadow: { height: 1, backgroundColor: palette.mercury },
  separator: { width: '75%', height: SEPARATOR, marginLeft: fs(48), backgroundColor: palette.selago },
  item: {
    height: ROW,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    // In line with the title.
    paddingLeft: fs(48),
    paddingRight: fs(20),
  },
})
