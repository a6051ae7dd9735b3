/*
 * Joins the league menu, the tab strip, the bottom panel and the username modal into one screen.
 * The menu feeds useTabArgs, whose selection (entry, tab and metadata) decides what is drawn, and
 * whose handlers go to the header, the strip, the menu sheet and the panel. What the tabs
 * themselves need travels by context instead of props.
 */
import { StyleSheet, View } from 'react-native'
import { TODAY } from '@/rules'
import { GAME_ODDS_TAB } from '@/state/homeTabs'
import { LoadingContent } from '@/ui/controls/LoadingContent'
import { palette } from '@/ui/palette'
import { StickyTabNav } from '@/ui/scaffolds'
import { BottomSheet, StackMenuSheet } from '@/ui/sheets'
import { Header, HEADER_HEIGHT } from './Header'
import { HomeTabContext, MenuOpenContext } from './HomeTabContext'
import { useNavMenu } from './menu/useNavMenu'
import { useModals } from './modals/useModals'
import { Username } from './modals/Username'
import { Panel } from './Panel'
import { useLoader } from './useLoader'
import { useTabArgs } from './useTabArgs'
import { useTabRefs } from './useTabRefs'

/** One entry of the league menu with its tabs: the screen that the app opens with. */
export function Home() {
  const menu = useNavMenu()
  const tabRefs = useTabRefs()
  // The names taken out here are used on their own below. What remains in actions are the handlers
  // passed on to the child components.
  const { ref, selection, visible, fromMenu, hasPicks, onFindLeague, onOpenTab, ...actions } = useTabArgs(menu)
  const { showUsernameModal, onCloseUserModal } = useModals()
  // Stands before the early return, as hooks must run in the same order on every render. Until
  // there is a selection it gets undefined.
  useLoader(selection?.metadata.leagueSeasons)

  // Without a selection there is neither an entry nor a tab to draw, so a loading screen stands in
  // for everything, the panel and the modal included.
  if (!selection) {
    return (
      <View style={[styles.screen, styles.waiting]}>
        <LoadingContent />
      </View>
    )
  }

  const { league, screen, metadata } = selection
  // The tabs are reduced to their ids, in the order of the entry's options.
  const tab = { tab: screen.id, tabs: league.options.map(({ id }) => id), metadata, onFindLeague, onOpenTab }
  // The header is disabled only where it would lead to the place already shown. On another tab of
  // the same entry it can still be pressed.
  const isOnTodaysOdds = league.id === TODAY && screen.id === GAME_ODDS_TAB
  return (
    <HomeTabContext.Provider value={tab}>
      <View style={styles.screen}>
        <MenuOpenContext.Provider value={visible}>
          <StickyTabNav
            {...tabRefs}
            ref={ref}
            tab={screen}
            tabs={[...league.options]}
            setTab={actions.onSetScreen}
            onOpenMenu={actions.onOpenMenu}
            bottomHeaderHeight={HEADER_HEIGHT}
            bottomHeader={<Header disabled={isOnTodaysOdds} onPress={actions.onPressToday} />}
            menu={
              <BottomSheet visible={visible} onClose={actions.onCloseMenu}>
                <StackMenuSheet
                  menu={menu}
                  selected={league}
                  subSelected={screen}
                  backLabel="Back"
                  aheadLabel="Leagues"
                  openFromMenu={fromMenu}
                  setSelected={actions.onSetLeague}
                />
              </BottomSheet>
            }
          />
        </MenuOpenContext.Provider>
        <Panel
          league={league}
          screen={screen}
          hasPicks={hasPicks}
          onPressToday={actions.onPressToday}
          onPressPicks={actions.onPressPicks}
          onPressLeague={actions.onOpenFromMenu}
        />
      </View>
      <Username visible={showUsernameModal} onClose={onCloseUserModal} />
    </HomeTabContext.Provider>
  )
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: palette.black },
  waiting: { justifyContent: 'center', backgroundColor: palette.white },
})
