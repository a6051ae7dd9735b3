/*
 * Draws the header that lies over the top of an event's screen: a bar with back or close button,
 * status pill and title, the participants below it, and a row of page tabs when a paginator is
 * passed. The record, the settings and the league data are first merged into one model, from which
 * the pill, the title and the side lines take what they show. The scroll position goes another
 * way: it stays a shared value that feeds animated styles, so the detail block and the pill fold
 * without the component rendering again.
 */
import { StyleSheet, View, type LayoutChangeEvent } from 'react-native'
import Animated, { Extrapolation, interpolate, useAnimatedStyle, type SharedValue } from 'react-native-reanimated'
import { useSelector } from 'react-redux'
import { DEFAULT_EVENT, getParticipants, getSubTitle, isFinal, type EventGridRow } from '@/rules'
import { FUTURES_TABS } from '@/state/homeTabs'
import type { RootState } from '@/state/store'
import { Paginator } from '@/ui/controls/Paginator'
import { Touchable } from '@/ui/controls/Touchable'
import { Icon } from '@/ui/icons'
import { BorderLeft, BorderRight } from '@/ui/images'
import { hasTeamLogo } from '@/ui/kit/imageUrl'
import { ParticipantLogo } from '@/ui/kit/ParticipantLogo'
import { palette } from '@/ui/palette'
import { fs, wp } from '@/ui/responsiveSize'
import { BACK_BUTTON, BUTTON, concatIds, TAB } from '@/ui/testIds'
import { Text } from '@/ui/text'
import { FavoriteStar } from './FavoriteStar'
import { SideLine } from './SideLine'
import { StatusPill } from './StatusPill'
import { TitleBlock } from './TitleBlock'
import { WatchOn } from './WatchOn'

type FuturesTitle = {
  subTab?: string
  marketName?: string
  eventHeaderTitle?: string
  selectedParticipant?: { des?: string | null; marketName?: string | null }
}

/**
 * onPress is called with the tab's place while the row renders, and the function it returns
 * becomes the press handler.
 */
type PageTabs = {
  data: { name: string }[]
  index: number
  onPress: (index: number) => () => void
  getIsFocused: (index: number) => boolean
  keyExtractor?: (item: { name: string }, index: number) => string
}

export type EventHeaderProps = FuturesTitle & {
  event?: EventGridRow | null
  onClose: () => void
  /** Of a summary that lies over its screen: a cross in place of the star and of the way back. */
  modalMode?: boolean
  /** A title in place of the participants. */
  futuresMode?: boolean
  /** How far the page below is scrolled, in points: the participants fold away with it. */
  scrollPosition?: SharedValue<number>
  paginator?: PageTabs
  /** For the page to start under the header, which lies over it. */
  onLayout?: (event: LayoutChangeEvent) => void
}

/** A player's or team's futures are named by the opener, the others by the record. */
export function getHeaderTitleAndSubTitle({ subTab, marketName, eventHeaderTitle, selectedParticipant }: FuturesTitle) {
  // The cast lets includes take a subTab that is undefined or not in the list; both cases fall to
  // the selected participant. A missing name becomes an empty string, for which TitleBlock draws
  // no title.
  return (FUTURES_TABS as readonly unknown[]).includes(subTab)
    ? { title: eventHeaderTitle ?? '', subTitle: marketName ?? '' }
    : { title: selectedParticipant?.des ?? '', subTitle: selectedParticipant?.marketName ?? '' }
}

/**
 * Both selectors stand before the early returns, because React needs the same hooks in the same
 * order on each render.
 */
function useHeaderModel({ event, modalMode, futuresMode, ...futures }: EventHeaderProps) {
  const timezone = useSelector(({ settings }: RootState) => settings.timezone)
  // Without an event the lookup still needs a key; its result then goes unused, as neither of the
  // two early returns reads it.
  const leagueData = useSelector(({ types }: RootState) => types.data[event?.lid ?? ''])
  // Futures mode wins even when an event is passed. The spread order matters: the two titles must
  // come after the defaults to replace them.
  if (futuresMode) return { ...DEFAULT_EVENT, ...getHeaderTitleAndSubTitle(futures) }
  if (!event) return DEFAULT_EVENT
  // The derived fields follow the spread so that they replace those of the record. Stations are
  // offered only while the game isn't final and tvStations isn't an empty string.
  return {
    ...event,
    participants: getParticipants(event),
    subTitle: getSubTitle({ ...event, modalMode, timezone, leagueData }),
    showWatchOn: !isFinal(event.status) && event.tvStations !== '',
  }
}

/**
 * Scroll offset at which the header is fully folded. The last offset in TitleBlock is the same
 * number, so the title finishes its change together with the fold; change both at once.
 */
const FOLDED = 180
/**
 * The fixed look of a header without a scroll position. Its bottom padding is also where the fold
 * starts.
 */
const DETAIL = { height: fs(145), paddingBottom: fs(15), opacity: 1 }
const FOLDING_HEIGHT = fs(150)
/**
 * Each pair holds the value at the top of the page and the one when folded. The folded pill is
 * fs(48) high in a bar of fs(45), and the ground's hidden overflow cuts off what sticks out.
 */
const PILL_HEIGHTS = [fs(38), fs(48)]
const PILL_PADDINGS = [fs(8), 0]
const PILL_RADII = [fs(8), 0]

function useFolding(scroll: SharedValue<number> | undefined) {
  const detail = useAnimatedStyle(() => {
    if (!scroll) return DETAIL
    // Runs from the given value at offset 0 down to 0 at the end offset. Clamping keeps a pull
    // beyond the top from enlarging the block. At offset 90 the height is half of fs(150), while
    // the opacity, which ends at 45, is long 0; at 22.5 it is 0.5.
    const fold = (from: number, end: number) => interpolate(scroll.get(), [0, end], [from, 0], Extrapolation.CLAMP)
    return {
      height: fold(FOLDING_HEIGHT, FOLDED),
      paddingBottom: fold(DETAIL.paddingBottom, FOLDED),
      opacity: fold(1, 45),
    }
  })
  const pill = useAnimatedStyle(() => {
    // Without a scroll position the offset counts as 0, which leaves the pill in its unfolded
    // form.
    const offset = scroll?.get() ?? 0
    // The corners stay round for nearly the whole way and straighten only between 176.4 and 180
    // points, when the pill already fills the bar's height.
    const radius = interpolate(offset, [0.98 * FOLDED, FOLDED], PILL_RADII, Extrapolation.CLAMP)
    return {
      height: interpolate(offset, [0, FOLDED], PILL_HEIGHTS, Extrapolation.CLAMP),
      paddingTop: interpolate(offset, [0, FOLDED], PILL_PADDINGS, Extrapolation.CLAMP),
      borderBottomLeftRadius: radius,
      borderBottomRightRadius: radius,
    }
  })
  return { detail, pill }
}

/** The compact header of one event, which lies over the top of its screen. */
export function EventHeader(props: EventHeaderProps) {
  const { event, modalMode, futuresMode, onClose, scrollPosition, paginator, onLayout } = props
  // Takes the props whole, since the model gathers the futures' title fields from what is left of
  // them.
  const model = useHeaderModel(props)
  const folding = useFolding(scrollPosition)
  const { status, displayState, participants, showWatchOn, tvStations } = model
  return (
    <View style={styles.header} onLayout={onLayout}>
      <View style={styles.ground}>
        <View style={styles.bar}>
          {!modalMode && (
            <Touchable testID={BACK_BUTTON} style={styles.button} onPress={onClose}>
              <Icon name="icon-chevron-left" size={16} color="white" />
            </Touchable>
          )}
          <StatusPill
            status={status}
            displayState={displayState}
            style={[modalMode && styles.indented, folding.pill]}
          />
          <TitleBlock model={model} scroll={scrollPosition} />
          {modalMode && (
            <Touchable testID={concatIds(BUTTON, 'close')} style={styles.button} onPress={onClose}>
              <Icon name="icon-close" size={16} color="white" />
            </Touchable>
          )}
          {!modalMode && !futuresMode && event && (
            <FavoriteStar eid={event.eid} date={event.dt ?? 0} size={24} emptyColor="inchWorm" style={styles.button} />
          )}
        </View>
        {!futuresMode && (
          <Animated.View style={[styles.detail, folding.detail]}>
            {participants.map((side) => (
              <SideLine
                key={`Participant #${side.partid}`}
                side={side}
                status={status}
                style={styles.side}
                logo={
                  <ParticipantLogo
                    image={side.image}
                    isHome={side.isHome}
                    participant={side.participant}
                    style={hasTeamLogo(side.image) ? styles.logo : styles.badge}
                    boxStyle={styles.logoBox}
                  />
                }
              />
            ))}
            {showWatchOn && <WatchOn stations={tvStations} />}
          </Animated.View>
        )}
      </View>
      {paginator && <Pages {...paginator} />}
      <View style={styles.corners} pointerEvents="none">
        <BorderLeft width={fs(20)} height={fs(20)} />
        <BorderRight width={fs(20)} height={fs(20)} />
      </View>
    </View>
  )
}

const TAB_HEIGHT = fs(45)
/**
 * A rough width for one letter, before scaling. A name of 4 letters gets a mark of fs(44), and its
 * tab asks for fs(48), one design point more for each letter.
 */
const LETTER_WIDTH = 11

/** A third of the window; on small phones as much as the longest name takes. */
const toTabWidth = (names: readonly string[]) =>
  Math.max(wp(100) / 3, ...names.map((name) => fs((LETTER_WIDTH + 1) * name.length)))

function Pages({ data, index, onPress, getIsFocused, keyExtractor }: PageTabs) {
  // One width serves all tabs, because the paginator takes a single itemWidth and each page must
  // match it. A name of 10 letters asks for fs(120), which counts only where a third of the window
  // is less.
  const width = toTabWidth(data.map(({ name }) => name))
  return (
    <Paginator
      freeScroll
      data={data}
      index={index}
      itemWidth={width}
      keyExtractor={keyExtractor}
      style={styles.pages}
      renderItem={({ item: { name }, index: place }) => {
        const isFocused = getIsFocused(place)
        return (
          <Touchable
            role="tab"
            aria-selected={isFocused}
            testID={concatIds(TAB, name)}
            style={[styles.page, { width }]}
            onPress={onPress(place)}
          >
            <Text bold size={16} spacing={1} color={isFocused ? 'black' : 'camoGreen'} numberOfLines={1}>
              {name}
            </Text>
            <View style={[styles.mark, { width: fs(LETTER_WIDTH * name.length) }, isFocused && styles.focused]} />
          </Touchable>
        )
      }}
    />
  )
}

/**
 * The header is out of the layout's flow. Its corners hang below it at 100%, outside the height
 * that onLayout reports, and let touches through to the page.
 */
const styles = StyleSheet.create({
  header: { position: 'absolute', top: 0, width: '100%', zIndex: 1, backgroundColor: palette.inchWorm },
  // The pill ends with the bar.
  ground: {
    overflow: 'hidden',
    borderBottomLeftRadius: fs(20),
    borderBottomRightRadius: fs(20),
    backgroundColor: palette.black,
  },
  bar: { height: fs(45), flexDirection: 'row', alignItems: 'center' },
  button: { width: fs(45), height: '100%', alignItems: 'center', justifyContent: 'center' },
  indented: { marginLeft: fs(16) },
  detail: { overflow: 'hidden' },
  side: { flex: 1 },
  logo: { width: fs(40), height: fs(30), marginRight: fs(15) },
  badge: { width: fs(40), height: fs(40) },
  logoBox: { width: fs(50), height: fs(50), justifyContent: 'center' },
  // Overlaps by a point: browsers leave a hairline between parts of broken heights.
  corners: {
    position: 'absolute',
    top: '100%',
    width: '100%',
    flexDirection: 'row',
    justifyContent: 'space-between',
    marginTop: -1,
  },
  pages: { height: fs(43), flexGrow: 0, backgroundColor: palette.inchWorm },
  page: {
    height: TAB_HEIGHT,
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingTop: fs(8),
  },
  mark: { height: fs(8) },
  focused: { backgroundColor: palette.black },
})
