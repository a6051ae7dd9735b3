import { G, Path, Rect } from 'react-native-svg'

import { palette, type ColorName } from '../palette'
import { createPicture } from './createPicture'

type InitialsProps = { color: string; accent: string }

/** The product's initials on a square of 24 units: the rising stroke of the X is the accent. */
export function Initials({ color, accent }: InitialsProps) {
  return (
    <G strokeWidth={3} fill="none">
      <Path d="M2 6.5H11.4M6.7 6.5V19" stroke={color} />
      <Path d="M12.2 5L21.4 19" stroke={color} />
      <Path d="M21.4 5L12.2 19" stroke={accent} />
    </G>
  )
}

const miniLogo = (ground: ColorName, accent: ColorName) =>
  createPicture(24, 24, ground, (fill) => (
    <>
      <Rect width={24} height={24} rx={5.5} fill={fill} />
      <Initials color={palette.white} accent={palette[accent]} />
    </>
  ))

export const TXMiniLogo = miniLogo('black', 'inchWorm')
export const TXMiniLogoDisabled = miniLogo('dustyGray', 'mercury')
