/*
 * Shows a sport's picture above a fixed caption for a league that has no injuries to list. The
 * sport's id picks the picture from a table, and the given lengths are scaled before they reach
 * the image.
 */
import {
  Image,
  StyleSheet,
  View,
  type DimensionValue,
  type ImageSourcePropType,
  type StyleProp,
  type ViewStyle,
} from 'react-native'

import { isWeb } from '@/platform/build'
import { AM_FOOTBALL, BASEBALL, BASKETBALL, FIGHTING, FOOTBALL, HOCKEY, TENNIS } from '@/rules'

import {
  NoInjuryBaseball,
  NoInjuryBasketball,
  NoInjuryBoxing,
  NoInjuryFootball,
  NoInjuryHockey,
  NoInjurySoccer,
  NoInjuryTennis,
} from '../images/injuries'
import { fs, wp } from '../responsiveSize'
import { Text } from '../text'

/**
 * The value type includes undefined so that the compiler makes a lookup deal with ids that have no
 * picture.
 */
const IMAGES: Readonly<Record<number, ImageSourcePropType | undefined>> = {
  [FOOTBALL]: NoInjurySoccer,
  [BASEBALL]: NoInjuryBaseball,
  [AM_FOOTBALL]: NoInjuryFootball,
  [BASKETBALL]: NoInjuryBasketball,
  [HOCKEY]: NoInjuryHockey,
  [TENNIS]: NoInjuryTennis,
  [FIGHTING]: NoInjuryBoxing,
}

const DEFAULT_WIDTH = '100%'
const DEFAULT_HEIGHT = wp(100) / (16 / 9)

/** A browser doesn't shrink a text to its line. */
const CAPTION_LINES = isWeb ? 2 : 1

/**
 * Only numbers are scaled. A string such as '100%' passes unchanged, as a share of the parent
 * needs no scaling.
 */
const toLength = (length: DimensionValue) => (typeof length === 'number' ? fs(length) : length)
const toImage = (width: DimensionValue, height: DimensionValue) => ({
  width: toLength(width),
  height: toLength(height),
})

type NoInjuriesImageProps = {
  spid?: number | null
  /** Numbers are design points. */
  width?: DimensionValue
  height?: DimensionValue
  /**
   * Goes to the box around picture and caption, whereas width and height size the picture alone.
   */
  style?: StyleProp<ViewStyle>
}

/** A league without injuries, in the colours of its sport. */
export function NoInjuriesImage({ spid, width = DEFAULT_WIDTH, height = DEFAULT_HEIGHT, style }: NoInjuriesImageProps) {
  // A null or missing id is looked up as 0, and an id that the table lacks gets NoInjuryFootball,
  // so there is a picture in each case.
  return (
    <View style={style}>
      <Image source={IMAGES[spid ?? 0] ?? NoInjuryFootball} resizeMode="contain" style={toImage(width, height)} />
      <Text size={14} align="center" numberOfLines={CAPTION_LINES} adjustsFontSizeToFit style={styles.caption}>
        Injuries are available once the season starts and updated hourly
      </Text>
    </View>
  )
}

const styles = StyleSheet.create({ caption: { paddingHorizontal: fs(8) } })
