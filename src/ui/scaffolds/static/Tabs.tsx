/*
 * Draws the pager's routes as a strip of labels, with a black marker under the focused one. A
 * press only calls `open`, which a listener may refuse. The scaffold hears of a new page through
 * the effect on `focusedName`, so it follows the navigator and not the press.
 */
import { useEffect } from 'react'
import { StyleSheet, View } from 'react-native'

import { palette } from '@/ui/palette'
import { fs, wp } from '@/ui/responsiveSize'
import { Text } from '@/ui/text'

import type { PagerControls } from '../pager/TabPager'
import { TabStrip } from '../TabStrip'

type TabsProps = PagerControls & { setActiveTab: (name: string) => void }

/** A player's three tabs stand beside each other on the narrowest phones too. */
const SPACE = fs(wp(100) < 360 ? 5 : 8)

/**
 * Kept outside the component, so that the strip gets the same function at each render.
 */
const toTab = () => styles.tab

/** The strip. It tells the scaffold which page is focused. */
export function Tabs({ routes, focusedName, open, setActiveTab }: TabsProps) {
  // It also runs after the first render. That matters when `initialTab` names no page: the
  // scaffold then takes over the name that the navigator fell back to.
  useEffect(() => setActiveTab(focusedName), [focusedName, setActiveTab])
  return (
    <TabStrip
      entries={routes}
      activeKey={routes.find(({ name }) => name === focusedName)?.key}
      onPress={({ name }) => open(name)}
      padding={SPACE}
      style={styles.strip}
      toTabStyle={toTab}
      renderTab={(label, isActive) => (
        <>
          <Text bold size={16}>
            {label}
          </Text>
          <View style={[styles.marker, isActive && styles.active]} />
        </>
      )}
    />
  )
}

const styles = StyleSheet.create({
  strip: { flexGrow: 0, backgroundColor: palette.inchWorm },
  tab: { height: fs(45), alignItems: 'center', justifyContent: 'flex-end', paddingHorizontal: SPACE },
  marker: {
    width: fs(45),
    height: fs(6),
    marginTop: fs(8),
    borderTopLeftRadius: fs(3),
    borderTopRightRadius: fs(3),
  },
  active: { backgroundColor: palette.black },
})
