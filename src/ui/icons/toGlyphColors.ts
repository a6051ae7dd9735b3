/*
 * Turns optional colour names into palette values for a glyph, falling back to black for the glyph
 * and transparent for its border and ground.
 */
import { palette, type ColorName } from '../palette'

export type GlyphColors = { color?: ColorName; borderColor?: ColorName; backgroundColor?: ColorName }

/**
 * Typed with plain string keys so that a lookup may miss, which the fallbacks below rely on.
 */
const colorTexts: Readonly<Record<string, string | undefined>> = palette

export function toGlyphColors({ color, borderColor, backgroundColor }: GlyphColors) {
  return {
    color: colorTexts[color ?? ''] ?? palette.black,
    borderColor: colorTexts[borderColor ?? ''] ?? 'transparent',
    backgroundColor: colorTexts[backgroundColor ?? ''] ?? 'transparent',
  }
}
