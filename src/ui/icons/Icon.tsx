/*
 * Draws a glyph of the app's font by name, scaling its size with fs and passing its three colours
 * through toGlyphColors.
 */
import { fs } from '../responsiveSize'
import { appIconGlyphs, type AppIconName } from './appIconGlyphs'
import { createGlyph, type GlyphProps } from './createGlyph'
import { toGlyphColors, type GlyphColors } from './toGlyphColors'

/**
 * Made once at module level, since a component created during rendering would be remounted each
 * time. The family name equals metadata.name in the glyph table.
 */
const Glyph = createGlyph(appIconGlyphs, 'tavrix')

/**
 * The glyph's own colour props are swapped for those of GlyphColors, the form that toGlyphColors
 * takes.
 */
export type IconProps = Omit<GlyphProps<AppIconName>, keyof GlyphColors> & GlyphColors

/** One glyph of the app's icon font, its size in design points. */
export function Icon({ name, size, color, borderColor, backgroundColor, testID, ...others }: IconProps) {
  // The remaining props are spread first, so the values set after them win. The test id doubles as
  // the accessibility label.
  return (
    <Glyph
      {...others}
      name={name}
      size={fs(size)}
      testID={testID}
      accessibilityLabel={testID}
      {...toGlyphColors({ color, borderColor, backgroundColor })}
    />
  )
}
