import { StyleSheet, View } from 'react-native'
import Animated, {
  Extrapolation,
  interpolate,
  useAnimatedStyle,
  useDerivedValue,
  type SharedValue,
} from 'react-native-reanimated'
import type { EventHeaderModel } from '@/rules'
import { fs } from '@/ui/responsiveSize'
import { Text } from '@/ui/text'
import { EventStateTitle } from './eventState'
import { hasLongSummary, isSummaryStacked, type SummaryModel } from './summary'
import { SummaryTitle } from './SummaryTitle'

type TitleBlockProps = {
  model: SummaryModel & Pick<EventHeaderModel, 'title' | 'subTitle'>
  /** The game's name in its series, such as a bowl's. */
  eventSerie?: string
  /** How far the page below is scrolled, in points. Without it the title stays. */
  scroll?: SharedValue<number>
}

const OFFSETS = [0, 45, 90, 180]
const FADE_OUT = [1, 1, 0, 0]
const FADE_IN = [0, 1, 1, 1]
const FADE_IN_LATE = [0, 0, 0, 1]
const STAY = [1, 1, 1, 1]

function useFading(scroll: SharedValue<number> | undefined, opacities: number[]) {
  return useAnimatedStyle(() => ({ opacity: interpolate(scroll?.get() ?? 0, OFFSETS, opacities, Extrapolation.CLAMP) }))
}

function toSubTitleFading(hasSerie: boolean, isLong: boolean): number[] {
  if (hasSerie) return FADE_IN
  return isLong ? FADE_OUT : STAY
}

/** Where a game stands. When the page scrolls its score in one line takes the place. */
export function TitleBlock({ model, eventSerie = '', scroll }: TitleBlockProps) {
  const { title, subTitle } = model
  const isLong = hasLongSummary(model)
  const end = OFFSETS.at(-1) ?? 0
  // Beyond the last offset nothing changes any more, however far the page goes on.
  const position = useDerivedValue(() => Math.min(scroll?.get() ?? 0, end))
  const titleFading = useFading(position, FADE_OUT)
  const summaryFading = useFading(position, FADE_IN_LATE)
  const subTitleFading = useFading(position, toSubTitleFading(Boolean(eventSerie), isLong))
  const summary = scroll && title !== '' && (
    <Animated.View aria-hidden pointerEvents="none" style={[styles.summary, summaryFading]}>
      <SummaryTitle model={model} />
    </Animated.View>
  )
  // One line takes the title's place, two take the whole block.
  const isOneLine = !isLong && !isSummaryStacked(model)
  return (
    <View style={styles.block}>
      {title !== '' && (
        <View>
          <Animated.View style={[styles.title, titleFading]}>
            <EventStateTitle title={title} />
            {eventSerie ? (
              <Text size={14} color="white" numberOfLines={1} style={styles.serie}>
                {eventSerie}
              </Text>
            ) : null}
          </Animated.View>
          {isOneLine && summary}
        </View>
      )}
      {subTitle && !(eventSerie && isLong) ? (
        <Animated.View style={subTitleFading}>
          <Text bold size={10} color="white" numberOfLines={1}>
            {subTitle}
          </Text>
        </Animated.View>
      ) : null}
      {!isOneLine && summary}
    </View>
  )
}

const styles = StyleSheet.create({
  block: { flex: 1, minWidth: 0, height: '100%', justifyContent: 'center', marginHorizontal: fs(12) },
  title: { flexDirection: 'row', alignItems: 'center' },
  // Only what the title leaves: browsers would break that in two lines, too.
  serie: { flex: 1, marginLeft: fs(8) },
  summary: { ...StyleSheet.absoluteFill, justifyContent: 'center' },
})
