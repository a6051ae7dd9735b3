/*
 * Shows each sample of typography as a line of text, then a swatch for each colour of the palette.
 * The swatches are read from the palette itself, so a new colour appears here without a change.
 */
import { View } from 'react-native'

import { Specimen, Specimens } from '../gallery/Specimen'
import { palette, type ColorName } from '../palette'
import { fs } from '../responsiveSize'
import { Text, type TextProps } from './index'

export const title = 'Text and colours'

/**
 * The key is both the React key and part of the text shown. The props are spread after size and
 * style, so a sample may override the common 20. The serif samples keep to faces which that family
 * has.
 */
const samples: Record<string, TextProps> = {
  regular: {},
  bold: { bold: true },
  bolder: { bolder: true },
  light: { light: true },
  thin: { thin: true },
  italic: { italic: true },
  'bolder italic': { bolder: true, italic: true },
  'serif bold': { family: 'NotoSerif', bold: true },
  'serif italic': { family: 'NotoSerif', italic: true },
  'capitals, spaced': { textTransform: 'uppercase', spacing: 2, bold: true },
}

export function render() {
  return (
    <>
      <Specimens title="Text">
        {Object.entries(samples).map(([label, typography]) => (
          <Text key={label} size={20} style={{ width: '100%' }} {...typography}>
            Over 47½ at -110, {label}
          </Text>
        ))}
      </Specimens>
      <Specimens title="Palette">
        {(Object.keys(palette) as ColorName[]).map((name) => (
          <Specimen key={name} label={name}>
            <View style={{ width: fs(60), height: fs(30), borderRadius: fs(6), backgroundColor: palette[name] }} />
          </Specimen>
        ))}
      </Specimens>
    </>
  )
}
