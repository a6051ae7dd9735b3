/*
 * Draws the band above a league's rows: logo, separator, title and subtitle, with room for extra
 * content at the right end. The left part becomes a button when a press handler is given, and grey
 * shapes can replace the logo and texts while the layout stays the same.
 */
import { LinearGradient } from 'expo-linear-gradient'
import type { ReactNode } from 'react'
import { Image, StyleSheet, View } from 'react-native'
import { Touchable } from '@/ui/controls/Touchable'
import { LeagueLogos } from '@/ui/images/leagueLogos'
import { opacityColor, palette, type ColorName } from '@/ui/palette'
import { fs } from '@/ui/responsiveSize'
import { Text } from '@/ui/text'

/**
 * Exported so that content placed in the band can match its height; rounded because `fs` may give
 * a fraction.
 */
export const LEAGUE_BAND_HEIGHT = Math.round(fs(55))

const GRADIENT = [palette.gallery, palette.white, palette.white] as const

type LeagueBandProps = {
  lid: number
  title: string
  subtitle: string
  color?: ColorName
  /** Grey shapes in place of the texts. */
  isPlaceholder?: boolean
  testID?: string
  onPress?: () => void
  /** Stands at the right end, beside what `onPress` makes a button. */
  children?: ReactNode
}

/** Heads the rows of one league. */
export function LeagueBand(props: LeagueBandProps) {
  const { lid, title, subtitle, color = 'black', isPlaceholder, testID, onPress, children } = props
  // Without a handler a plain view is used, so the band doesn't react to touch. `children` are
  // drawn outside this element, so pressing them doesn't trigger `onPress`.
  const Name = onPress ? Touchable : View
  return (
    <LinearGradient colors={GRADIENT} style={styles.band}>
      <Name testID={testID} style={styles.name} onPress={onPress}>
        {isPlaceholder ? <View style={[styles.logo, styles.grey]} /> : <LeagueLogo lid={lid} />}
        <View style={styles.separator} />
        {isPlaceholder ? (
          <View style={styles.greyTitle} />
        ) : (
          <View style={styles.texts}>
            <Text size={16} bolder color={color} numberOfLines={1}>
              {title}
            </Text>
            <Text size={12} color={color} numberOfLines={1}>
              {subtitle}
            </Text>
          </View>
        )}
      </Name>
      {children}
    </LinearGradient>
  )
}

/**
 * A league without a known logo gets an empty box of the same size, which keeps its title in line
 * with those of other leagues.
 */
function LeagueLogo({ lid }: { lid: number }) {
  const logo = LeagueLogos[lid]
  return logo ? <Image source={logo} resizeMode="contain" style={styles.logo} /> : <View style={styles.logo} />
}

/**
 * Shared by the logo and title shapes; it must be defined before `styles`, which reads it at load.
 */
const grey = { borderRadius: fs(8), backgroundColor: opacityColor('dustyGray', 0.25) }

const styles = StyleSheet.create({
  band: { minHeight: LEAGUE_BAND_HEIGHT, flexDirection: 'row', alignItems: 'center', paddingHorizontal: fs(16) },
  name: { flex: 1, minHeight: LEAGUE_BAND_HEIGHT, flexDirection: 'row', alignItems: 'center' },
  logo: { width: fs(30), height: fs(30) },
  separator: { width: 1, height: fs(30), marginHorizontal: fs(12), backgroundColor: palette.silver },
  texts: { flex: 1, gap: fs(2) },
  grey,
  greyTitle: { ...grey, width: fs(140), height: fs(15) },
})
