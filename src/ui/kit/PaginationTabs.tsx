/*
 * Draws a scrolling strip of labelled tabs, three tab widths across. The caller owns the
 * selection: it passes the selected index and supplies the press actions, and this component only
 * marks the tab whose position matches. Scrolling is left to Paginator, which gets the tab width
 * and a rule for where to start.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'

import { Paginator } from '../controls/Paginator'
import { Touchable } from '../controls/Touchable'
import { palette } from '../palette'
import { fs } from '../responsiveSize'
import { Text } from '../text'

/**
 * Already scaled, as is the strip width made from it, so neither should go through fs again. The
 * paginator's item width and the tab's own style both use this value and must stay equal.
 */
export const TAB_WIDTH = fs(100)
export const PAGINATOR = 3 * TAB_WIDTH

type PaginationTabsProps<Tab> = {
  data: Tab[]
  /** Position of the selected tab. */
  index: number
  /** Gives a tab's press action. */
  onPress: (tab: Tab, index: number) => (() => void) | undefined
  /**
   * While true, the strip keeps its width but the paginator isn't mounted, so it mounts afresh
   * with the data and index present when loading ends.
   */
  isLoading?: boolean
  keyExtractor?: (tab: Tab, index: number) => string
  style?: StyleProp<ViewStyle>
}

/** The selected tab stands second of the three that show, where another precedes it. */
const toInitialIndex = (index: number) => (index > 1 ? index - 1 : index)

export function PaginationTabs<Tab extends { label: string }>({
  data,
  index: selected,
  onPress,
  isLoading = false,
  keyExtractor,
  style,
}: PaginationTabsProps<Tab>) {
  // onPress runs for a tab while it is being drawn, and what it returns becomes the press handler.
  // It must therefore have no effect of its own; returning undefined leaves the tab without an
  // action.
  return (
    <View style={[styles.strip, style]}>
      {!isLoading && (
        <Paginator
          freeScroll
          data={data}
          index={selected}
          itemWidth={TAB_WIDTH}
          keyExtractor={keyExtractor}
          toInitialIndex={toInitialIndex}
          renderItem={({ item, index }) => {
            // The underline is drawn under each tab, black unless selected, so a change of
            // selection alters colours and moves nothing.
            const isFocused = index === selected
            return (
              <Touchable role="tab" aria-selected={isFocused} style={styles.tab} onPress={onPress(item, index)}>
                <Text size={14} textTransform="uppercase" color={isFocused ? 'inchWorm' : 'white'} style={styles.label}>
                  {item.label}
                </Text>
                <View style={[styles.underline, isFocused && styles.focused]} />
              </Touchable>
            )
          }}
        />
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  strip: { width: PAGINATOR, marginLeft: fs(5) },
  tab: { width: TAB_WIDTH, height: fs(40), alignItems: 'center', justifyContent: 'center', paddingVertical: fs(4) },
  label: { marginBottom: fs(5) },
  underline: { width: '95%', height: fs(4), backgroundColor: palette.black },
  focused: { backgroundColor: palette.inchWorm },
})
