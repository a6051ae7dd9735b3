/*
 * Draws the initials and sets them on a rounded square to make the small logos, one for normal and
 * one for disabled use.
 */
import { G, Path, Rect } from 'react-native-svg'

import { palette, type ColorName } from '../palette'
import { createPicture } from './createPicture'
import { initials } from './initials'

type InitialsProps = { color: string; accent: string }

/**
 * Returns a bare group in 24-unit coordinates, so it must stand inside an `Svg`.
 */
export function Initials({ color, accent }: InitialsProps) {
  return (
    <G strokeWidth={initials.strokeWidth} fill="none">
      <Path d={initials.letters} stroke={color} />
      <Path d={initials.accent} stroke={accent} />
    </G>
  )
}

/**
 * A caller's `fill` recolours only the square; letters and accent keep their colours.
 */
const miniLogo = (ground: ColorName, accent: ColorName) =>
  createPicture(24, 24, ground, (fill) => (
    <>
      <Rect width={24} height={24} rx={5.5} fill={fill} />
      <Initials color={palette.white} accent={palette[accent]} />
    </>
  ))

export const TXMiniLogo = miniLogo('black', 'inchWorm')
export const TXMiniLogoDisabled = miniLogo('dustyGray', 'mercury')
