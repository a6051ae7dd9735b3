import { FlashList, type FlashListProps, type FlashListRef } from '@shopify/flash-list'
import type { ComponentType, Ref } from 'react'
import Animated from 'react-native-reanimated'

type AnimatedFlashListType = <Item>(props: FlashListProps<Item> & { ref?: Ref<FlashListRef<Item>> }) => React.ReactNode

/** The long list of a page: it takes the scaffold's scroll handler, which runs on the UI thread. */
export const AnimatedFlashList = Animated.createAnimatedComponent(
  FlashList as ComponentType<FlashListProps<unknown>>,
) as AnimatedFlashListType
