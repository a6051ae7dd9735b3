/*
 * Draws a horizontal strip of linked pictures that snaps from one to the next, with an optional
 * row of dots beneath. The list reports which slides are at least half in view, the first of those
 * becomes the page held in state, and the page decides which dot takes the active colour. One
 * scaled width serves the slides, the snapping and the layout figures, so the three stay in step.
 * While loading, a placeholder stands in for the list, but the dots still follow the data.
 */
import { useState } from 'react'
import { FlatList, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'

import { openWebLink } from '@/services/externalLinks'

import { LoadingContent } from '../controls/LoadingContent'
import { Touchable } from '../controls/Touchable'
import { opacityColor, palette, type ColorName } from '../palette'
import { fs } from '../responsiveSize'
import { Text } from '../text'
import { RemoteImage } from './RemoteImage'

export const DEFAULT_ITEM_WIDTH = 200
export const DEFAULT_INDICATOR_WIDTH = 8

type SliderItem = { image?: string | null; description?: string; link: string }

type FlatListSliderProps = {
  data?: readonly SliderItem[]
  /** Draws a dot for each item. */
  indicator?: boolean
  isLoading?: boolean
  /**
   * Applied after the slide's width, so a width set here would win over it and no longer agree
   * with the snap interval and the offsets. Change itemWidth instead.
   */
  itemStyle?: StyleProp<ViewStyle>
  indicatorStyle?: StyleProp<ViewStyle>
  style?: StyleProp<ViewStyle>
  activeColor?: ColorName
  inactiveColor?: ColorName
  itemWidth?: number
  indicatorWidth?: number
}

/**
 * A slide counts as viewable once half of it shows. The object lives outside the component because
 * FlatList doesn't accept a different viewability setting after it has mounted.
 */
const HALF_VISIBLE = { itemVisiblePercentThreshold: 50 }
/**
 * One shared empty array, so that a caller without data doesn't hand the list a new array on each
 * render.
 */
const noItems: readonly SliderItem[] = []

/** Linked pictures side by side, one of them in the middle. */
export function FlatListSlider({
  data = noItems,
  indicator = false,
  isLoading = false,
  itemStyle,
  indicatorStyle,
  style,
  activeColor = 'pistachio',
  inactiveColor = 'silver',
  itemWidth = DEFAULT_ITEM_WIDTH,
  indicatorWidth = DEFAULT_INDICATOR_WIDTH,
}: FlatListSliderProps) {
  // Index of the first viewable slide. The dots take it modulo the number of items, so a page left
  // from a longer list still lights one: page 4 with three items lights dot 1. With no items no
  // dot is drawn and the remainder isn't worked out.
  const [page, setPage] = useState(0)
  // The list refuses another handler later.
  const [followItems] = useState(() => ({ viewableItems }: { viewableItems: { index?: number | null }[] }) => {
    // Several slides can be half in view at once, and the first reported wins. An empty report, as
    // may come in the middle of a swipe, leaves the page as it was.
    if (viewableItems.length > 0) setPage(viewableItems[0].index ?? 0)
  })
  // Width of a slide after scaling. getItemLayout multiplies it by the index, so slide 3 starts at
  // three lengths and the list needs no measuring; that holds only while slides have no gap
  // between them.
  const length = fs(itemWidth)
  return (
    <View style={styles.frame}>
      <View style={style}>
        {isLoading ? (
          <LoadingContent />
        ) : (
          <FlatList
            horizontal
            pagingEnabled
            data={data}
            bounces={false}
            snapToInterval={length}
            snapToAlignment="center"
            decelerationRate="fast"
            showsHorizontalScrollIndicator={false}
            viewabilityConfig={HALF_VISIBLE}
            onViewableItemsChanged={followItems}
            keyExtractor={(_item, index) => `SliderItem #${index}`}
            getItemLayout={(_items, index) => ({ index, length, offset: length * index })}
            renderItem={({ item }) => <Slide item={item} style={[{ width: length }, itemStyle]} />}
          />
        )}
      </View>
      {indicator && (
        <View style={[styles.dots, indicatorStyle]}>
          {data.map((_item, index) => (
            <View
              key={`Indicators #${index}`}
              style={[
                styles.dot,
                { width: fs(indicatorWidth) },
                { backgroundColor: palette[index === page % data.length ? activeColor : inactiveColor] },
              ]}
            />
          ))}
        </View>
      )}
    </View>
  )
}

/**
 * The description is cut at two lines and has a minimum height, so a slide with little or no text
 * keeps room for it beside its neighbours.
 */
function Slide({ item, style }: { item: SliderItem; style: StyleProp<ViewStyle> }) {
  return (
    <Touchable role="link" style={style} onPress={() => void openWebLink(item.link)}>
      <View style={styles.picture}>
        <RemoteImage uri={item.image} fit="cover" style={styles.image} />
      </View>
      <Text align="center" numberOfLines={2} lineHeight={14.5} style={styles.description}>
        {item.description}
      </Text>
    </Touchable>
  )
}

const styles = StyleSheet.create({
  frame: { width: '100%' },
  picture: {
    flexGrow: 1,
    minHeight: fs(100),
    overflow: 'hidden',
    borderRadius: fs(10),
    paddingHorizontal: fs(2),
    paddingBottom: fs(2),
    boxShadow: `0px 1px 3px ${opacityColor('black', 0.5)}`,
  },
  image: { flex: 1, width: '100%', borderRadius: fs(9) },
  description: { marginTop: fs(12), minHeight: fs(30) },
  dots: { flexDirection: 'row', justifyContent: 'center' },
  dot: { height: fs(8), borderRadius: fs(4), marginHorizontal: fs(3) },
})
