import { StyleSheet, type StyleProp, type TextProps, type TextStyle } from 'react-native'

import { PlatformText } from '../text/PlatformText'

type Nothing = Record<string, never>

/** The exchange format of icon font editors. */
export type GlyphTable<Name extends string> = {
  IcoMoonType: string
  icons: {
    icon: {
      paths: string[]
      attrs?: Nothing[]
      width?: number
      isMulticolor: boolean
      isMulticolor2: boolean
      grid: number
      tags: string[]
      defaultCode?: number
      colorPermutations?: Record<string, Nothing[]>
    }
    attrs?: Nothing[]
    properties: { order: number; id: number; name: Name; prevSize: number; code: number }
    setIdx: number
    setId: number
    iconIdx: number
  }[]
  height: number
  metadata: { name: string }
}

export type GlyphProps<Name extends string> = Omit<TextProps, 'children' | 'style'> & {
  name: Name
  /** In points. */
  size: number
  color?: string
  borderColor?: string
  backgroundColor?: string
  style?: StyleProp<TextStyle>
}

/** Makes the component that draws the glyphs of one icon font. An unknown name draws nothing. */
export function createGlyph<Name extends string>(table: GlyphTable<Name>, fontFamily: string) {
  const characters = new Map<Name, string>(
    table.icons.map(({ properties }) => [properties.name, String.fromCodePoint(properties.code)]),
  )
  const { base } = StyleSheet.create({
    base: { fontFamily, fontWeight: 'normal', fontStyle: 'normal', includeFontPadding: false, userSelect: 'none' },
  })

  return function Glyph({ name, size, color, borderColor, backgroundColor, style, ...others }: GlyphProps<Name>) {
    const look: TextStyle = { fontSize: size, lineHeight: size, color, borderColor, backgroundColor }
    // The character means nothing to a reader: it would spell out a private code point.
    const isDecoration = !others.accessibilityLabel && !others.onPress
    return (
      <PlatformText aria-hidden={isDecoration} allowFontScaling={false} {...others} style={[base, look, style]}>
        {characters.get(name)}
      </PlatformText>
    )
  }
}
