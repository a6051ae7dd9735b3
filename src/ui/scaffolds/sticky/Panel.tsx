/*
 * Draws the sticky panel: a row with the caller's menu, a menu button and the tabs, and a thin
 * line below it. The whole panel takes its animated style from `position` and `headerArgs`, and
 * reports its layout to the owner.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View, type LayoutChangeEvent } from 'react-native'
import Animated, { type DerivedValue } from 'react-native-reanimated'

import { Touchable } from '@/ui/controls/Touchable'
import { palette } from '@/ui/palette'
import { HamburgerMenu } from '@/ui/pictures'
import { fs } from '@/ui/responsiveSize'
import { BUTTON, concatIds } from '@/ui/testIds'

import type { PagerRoute } from '../pager/TabPager'
import type { StickyHeaderArgs, StickyTabItem } from '../types'
import { TABS_HEIGHT } from './constants'
import { usePanelHeaderStyle } from './layerStyles'
import { Tabs } from './Tabs'

type PanelProps = {
  tab: StickyTabItem
  tabs: StickyTabItem[]
  setTab?: (tab: StickyTabItem) => void
  /**
   * Without it the entire row is left out, the button and the tabs included, and only the line
   * remains.
   */
  menu?: ReactNode
  /**
   * Without it the button is still drawn, but disabled.
   */
  onOpenMenu?: () => void
  routes: PagerRoute[]
  position: DerivedValue<number>
  headerArgs: StickyHeaderArgs
  onLayout: (event: LayoutChangeEvent) => void
}

/**
 * `strip` gathers `tab`, `tabs`, `setTab` and `routes` for `Tabs`. A prop added to the type goes
 * there too, unless it is taken out here.
 */
export function Panel({ menu, onOpenMenu, position, headerArgs, onLayout, ...strip }: PanelProps) {
  return (
    <Animated.View style={usePanelHeaderStyle(position, headerArgs)} onLayout={onLayout}>
      {menu && (
        <View style={styles.row}>
          {menu}
          <Touchable
            testID={concatIds(BUTTON, 'menu')}
            style={styles.menuButton}
            disabled={!onOpenMenu}
            onPress={onOpenMenu}
          >
            <HamburgerMenu width={24} height={20} />
          </Touchable>
          <Tabs {...strip} />
        </View>
      )}
      <View style={styles.line} />
    </Animated.View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', backgroundColor: palette.codGray },
  menuButton: {
    width: TABS_HEIGHT,
    height: TABS_HEIGHT,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: palette.black,
  },
  line: { width: '100%', height: fs(4), backgroundColor: palette.inchWorm },
})
