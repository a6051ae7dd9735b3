/*
 * Defines the logos as vector pictures built by createPicture, each from a size, a default colour
 * name and a function that draws with the fill it receives. Second colours, such as the last
 * stroke of the main logo, come straight from the palette and so do not follow that fill.
 */
import { G, Path, Text } from 'react-native-svg'

import { palette } from '../palette'
import { Initials } from '../pictures/brand'
import { createPicture } from '../pictures/createPicture'
import { FONT_LATO } from '../text/style'

/** The product's name, made for dark grounds. */
export const Logo = createPicture(144, 42, 'white', (fill) => (
  <G transform="translate(12 9) skewX(-8)" strokeWidth={5} fill="none">
    <Path d="M4 2.5H23M13.5 2.5V24" stroke={fill} />
    <Path d="M22.5 24L32.5 2L42.5 24" stroke={fill} strokeLinejoin="bevel" />
    <Path d="M41.5 0L51.5 22L61.5 0" stroke={fill} strokeLinejoin="bevel" />
    <Path d="M68.5 24V2.5H78A6 6 0 0 1 78 14.5H68.5M77.5 14.5L84.5 24" stroke={fill} />
    <Path d="M93.5 0V24" stroke={fill} />
    <Path d="M101 0L120 24" stroke={fill} />
    <Path d="M120 0L101 24" stroke={palette.inchWorm} />
  </G>
))

export const MiniLogo = createPicture(24, 24, 'white', (fill) => <Initials color={fill} accent={palette.inchWorm} />)

/**
 * With the anchor in the middle, x is the centre of the text. The x values below are half the
 * picture widths, 35 of 70 and 40 of 80, and must change along with them.
 */
const wordmark = { fontFamily: FONT_LATO.blackItalic, textAnchor: 'middle' } as const

export const Sparvo = createPicture(70, 40, 'white', (fill) => (
  <>
    <Path
      d="M25 13C30 13 33 10 34 5C36.4 5 38.4 6.2 39.4 8L43 9L39.8 10.6C39.4 14.6 36 17 31.4 17H26L20 19.4Z"
      fill={palette.sunglow}
    />
    <Text {...wordmark} x={35} y={34} fontSize={19} fill={fill}>
      sparvo
    </Text>
  </>
))

export const RotowireLogo = createPicture(80, 28, 'thunderbird', (fill) => (
  <Text {...wordmark} x={40} y={19.5} fontSize={16} fill={fill}>
    RotoWire
  </Text>
))
