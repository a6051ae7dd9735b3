import { Image, StyleSheet } from 'react-native'
import { LeagueLogos } from '@/ui/images/leagueLogos'
import { improveImageDimensions } from '@/ui/kit/imageUrl'
import { RemoteImage } from '@/ui/kit/RemoteImage'
import { fs } from '@/ui/responsiveSize'

const LEAGUE = 'league:'

/** Stands for a league's logo where texts name pictures: the app's own pictures have no address. */
export const toLeagueMark = (lid: number): string => `${LEAGUE}${lid}`

/** Headshots come with a size of their own. */
const toListSize = (address: string): string => (address.includes('?') ? address : improveImageDimensions(address))

type GenericLogoProps = { logo?: string | null; size: number }

/** The picture of a league, team or player; nothing without one. */
export function GenericLogo({ logo, size }: GenericLogoProps) {
  if (!logo) return null
  const side = fs(size)
  const box = { width: side, height: side }
  if (!logo.startsWith(LEAGUE)) return <RemoteImage uri={toListSize(logo)} style={[box, styles.round]} />
  const source = LeagueLogos[Number(logo.slice(LEAGUE.length))]
  return source ? <Image source={source} resizeMode="contain" style={box} /> : null
}

const styles = StyleSheet.create({ round: { borderRadius: 999 } })
