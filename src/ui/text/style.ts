/*
 * Translates the app's typography props into a text style. The weight and italic flags pick a font
 * face, the other props get defaults, and the result is cached under a key made of all of them.
 * Text uses the cached look directly, while toStyle merges it with a caller's style into one
 * object.
 */
import { StyleSheet, type StyleProp, type TextStyle } from 'react-native'

import { palette, type ColorName } from '../palette'
import { fs } from '../responsiveSize'

type Weight = 'thin' | 'light' | 'regular' | 'bold' | 'black'
type Face = Weight | `${Weight}Italic`

export const FONT_LATO = {
  thin: 'Lato-Hairline',
  thinItalic: 'Lato-HairlineItalic',
  light: 'Lato-Light',
  lightItalic: 'Lato-LightItalic',
  regular: 'Lato-Regular',
  regularItalic: 'Lato-Italic',
  bold: 'Lato-Bold',
  boldItalic: 'Lato-BoldItalic',
  black: 'Lato-Black',
  blackItalic: 'Lato-BlackItalic',
} as const satisfies Record<Face, string>

/**
 * A family may lack faces, hence the Partial: the serif one has only regular and bold, each with
 * its italic.
 */
const FONTS: Record<string, Partial<Record<Face, string>> | undefined> = {
  Lato: FONT_LATO,
  NotoSerif: {
    regular: 'NotoSerif',
    regularItalic: 'NotoSerif-Italic',
    bold: 'NotoSerif-Bold',
    boldItalic: 'NotoSerif-BoldItalic',
  },
}

export type Typography = {
  /** In design points. */
  size?: number | string
  color?: ColorName
  align?: 'left' | 'center' | 'right' | 'justify'
  family?: 'Lato' | 'NotoSerif'
  bold?: boolean
  /** The black weight. */
  bolder?: boolean
  light?: boolean
  thin?: boolean
  italic?: boolean
  /** In points, the same on every window. */
  spacing?: number
  lineHeight?: number
  textTransform?: TextStyle['textTransform']
  style?: StyleProp<TextStyle>
}

/**
 * The first flag set wins in this order, so bold together with bolder gives 'bold'.
 */
function toWeight({ bold, bolder, light, thin }: Typography): Weight {
  if (bold) return 'bold'
  if (bolder) return 'black'
  if (light) return 'light'
  if (thin) return 'thin'
  return 'regular'
}

function createLook(typography: Typography): TextStyle {
  const { size, color, align, family, italic, spacing, lineHeight, textTransform } = typography
  const weight = toWeight(typography)
  const faces: Partial<Record<Face, string>> = FONTS[family ?? 'Lato'] ?? FONT_LATO
  // Without a line height, or with 0, the key is left out entirely, so the platform picks the
  // height itself; textTransform is treated alike. Size falls back to 12 before scaling.
  return {
    fontFamily: faces[italic ? (`${weight}Italic` as const) : weight],
    textAlign: align ?? 'left',
    fontSize: fs(size ?? 12),
    color: palette[color ?? 'black'],
    letterSpacing: spacing ?? 0,
    ...(textTransform && { textTransform }),
    ...(lineHeight ? { lineHeight: fs(lineHeight) } : undefined),
  }
}

/**
 * Nothing is ever removed, so the map grows by one entry for each distinct combination. Sizes or
 * spacings that change continuously, as in an animation, belong in the caller's style instead.
 */
const looks = new Map<string, TextStyle>()

/** The look without the caller's own style. Texts that look alike share one, which the toolkit reads a single time. */
export function toLook(typography: Typography): TextStyle {
  const { size, color, align, family, italic, spacing, lineHeight, textTransform } = typography
  // The key must name everything that createLook reads; a prop missing here would let two
  // different texts share one look. The weight goes in already resolved, so bold with or without
  // bolder shares an entry.
  const key = `${toWeight(typography)} ${size} ${color} ${align} ${family} ${italic} ${spacing} ${lineHeight} ${textTransform}`
  let look = looks.get(key)
  if (!look) looks.set(key, (look = StyleSheet.create({ look: createLook(typography) }).look))
  return look
}

/**
 * The caller's style comes second and overrides the look key by key: size 14 with a style of
 * fontSize 20 gives 20.
 */
export default function toStyle({ style, ...typography }: Typography): TextStyle {
  return StyleSheet.flatten([toLook(typography), style]) ?? {}
}
