/*
 * Draws a row of buttons along the bottom, each an icon over a label and an underline. Today,
 * Picks and League call handlers from the parent, while My Bets and Profile navigate to their
 * routes directly. Which button is marked follows from the entry and the tab shown.
 */
import { useNavigation, type NavigationProp } from '@react-navigation/native'
import { memo, type ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { BET_CARD, SETTINGS, TODAY } from '@/rules'
import { GAME_ODDS_TAB, PICKS_TAB } from '@/state/homeTabs'
import type { RouteParams } from '@/state/routes'
import { Touchable } from '@/ui/controls/Touchable'
import { RemoteImage } from '@/ui/kit/RemoteImage'
import { material, palette } from '@/ui/palette'
import { fs } from '@/ui/responsiveSize'
import type { StickyTabItem } from '@/ui/scaffolds'
import { Text } from '@/ui/text'
import { MyBets, Picks, PicksSelected, Profile, Today, TodaySelected } from '@/ui/theme'
import { getImageFromHost } from './menu/homeMenu'
import type { LeagueEntry } from './types'

/**
 * The panel's height, from which the lift of the round league button is also worked out.
 */
const PANEL_HEIGHT = fs(70)
/**
 * Unscaled, so each use passes it through fs. The league button's spacer uses it too, to match the
 * other icons.
 */
const ICON_SIZE = 24

type PanelButtonProps = { label: string; focused?: boolean; onPress: () => void; children: ReactNode }

/**
 * The underline is always drawn, white on the white panel, and focus only changes its colour.
 * Added on focus instead, it would push the icon and label up.
 */
function PanelButton({ label, focused, onPress, children }: PanelButtonProps) {
  return (
    <Touchable style={styles.button} aria-selected={focused} accessibilityLabel={label} onPress={onPress}>
      {children}
      <Text size={11} numberOfLines={1} adjustsFontSizeToFit align="center" style={styles.label}>
        {label}
      </Text>
      <View style={[styles.underline, focused && styles.focused]} />
    </Touchable>
  )
}

type PanelProps = {
  league: LeagueEntry
  screen: StickyTabItem
  hasPicks: boolean
  onPressToday: () => void
  onPressPicks: () => void
  onPressLeague: () => void
}

/** The way to everything else, at the bottom of the home screen. */
export const Panel = memo(function Panel(props: PanelProps) {
  const { league, screen, hasPicks, onPressToday, onPressPicks, onPressLeague } = props
  const { navigate } = useNavigation<NavigationProp<RouteParams>>()
  // Any entry but today's marks the League button, which then carries that league's label and
  // picture.
  const isToday = league.id === TODAY
  // Today and Picks each need both the entry and the tab to match. On a third tab of today's entry
  // no button is marked.
  const showsOdds = isToday && screen.id === GAME_ODDS_TAB
  const showsPicks = isToday && screen.id === PICKS_TAB
  // Kept under a capitalised name, since JSX takes a lower-case tag for a built-in element and not
  // for a variable.
  const TodayIcon = showsOdds ? TodaySelected : Today
  const PicksIcon = showsPicks ? PicksSelected : Picks
  return (
    <View style={styles.panel}>
      <PanelButton label="Today" focused={showsOdds} onPress={onPressToday}>
        <TodayIcon size={fs(ICON_SIZE)} />
      </PanelButton>
      {hasPicks && (
        <PanelButton label="Picks" focused={showsPicks} onPress={onPressPicks}>
          <PicksIcon size={fs(ICON_SIZE)} />
        </PanelButton>
      )}
      <PanelButton label={isToday ? 'League' : league.shortLabel} focused={!isToday} onPress={onPressLeague}>
        <View style={styles.spacer} />
        <View style={styles.circle}>
          <View style={styles.ring}>
            <View style={styles.disc}>
              <RemoteImage uri={isToday ? getImageFromHost('Leagues') : league.image} style={styles.picture} />
            </View>
          </View>
        </View>
      </PanelButton>
      <PanelButton label="My Bets" onPress={() => navigate(BET_CARD)}>
        <MyBets size={fs(ICON_SIZE)} />
      </PanelButton>
      <PanelButton label="Profile" onPress={() => navigate(SETTINGS)}>
        <Profile size={fs(ICON_SIZE)} />
      </PanelButton>
    </View>
  )
})

/**
 * Half of the scaled side as radius makes a circle at any scale. The const assertions keep the
 * literal types that style properties require.
 */
const disc = (size: number) => ({
  width: fs(size),
  height: fs(size),
  borderRadius: fs(size) / 2,
  alignItems: 'center' as const,
  justifyContent: 'center' as const,
})

/**
 * The league picture sits in three nested discs of 60, 50 and 46: a white rim 5 wide, then a
 * coloured ring 2 wide. The outer disc is positioned absolutely, 0.3 of the panel's height above
 * its button's top (21 of 70), and takes no room there. The spacer fills the place of an icon, so
 * the label lines up with the others.
 */
const styles = StyleSheet.create({
  panel: { height: PANEL_HEIGHT, flexDirection: 'row', backgroundColor: palette.white, ...material.shadow },
  button: { flex: 1, alignItems: 'center', justifyContent: 'flex-end', gap: fs(4) },
  label: { maxWidth: '100%', paddingHorizontal: fs(2) },
  underline: { width: fs(30), height: fs(4), borderRadius: fs(2), backgroundColor: palette.white },
  focused: { backgroundColor: palette.inchWorm },
  spacer: { height: fs(ICON_SIZE) },
  circle: { ...disc(60), position: 'absolute', top: -0.3 * PANEL_HEIGHT, backgroundColor: palette.white },
  ring: { ...disc(50), backgroundColor: palette.inchWorm },
  disc: { ...disc(46), backgroundColor: palette.white },
  picture: { width: fs(24), height: fs(24) },
})
