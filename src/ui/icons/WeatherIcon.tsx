/*
 * Draws the weather glyph that belongs to a condition code, or the app font's no-weather icon when
 * the table has none for it.
 */
import { fs } from '../responsiveSize'
import { WEATHER_ICON } from '../testIds'
import { createGlyph, type GlyphProps } from './createGlyph'
import { Icon } from './Icon'
import { toGlyphColors, type GlyphColors } from './toGlyphColors'
import { weatherGlyphByCode } from './weatherGlyphByCode'
import { weatherIconGlyphs, type WeatherIconName } from './weatherIconGlyphs'

/**
 * A font of its own, apart from the one Icon draws from, with its own table and family name.
 */
const Glyph = createGlyph(weatherIconGlyphs, 'Weather-Icons')

/**
 * The caller gives a code instead of a glyph name; a null or absent code is allowed, so a forecast
 * without one needs no check beforehand.
 */
type WeatherIconProps = Omit<GlyphProps<WeatherIconName>, 'name' | keyof GlyphColors> &
  GlyphColors & { code?: number | null }

/** The weather of a forecast's condition code. */
export function WeatherIcon({ code, size, color, borderColor, backgroundColor, ...others }: WeatherIconProps) {
  // Null and undefined are looked up as -1, while code 0 is kept as a real code because ?? does
  // not replace it.
  const name = weatherGlyphByCode[code ?? -1]
  // The size goes on as given, because Icon applies fs itself; scaling it here as well would do so
  // twice. The test id is the same in both cases, so tests find the icon either way.
  if (!name) return <Icon name="icon-no-weather" size={size} color={color} testID={WEATHER_ICON} />
  return (
    <Glyph
      {...others}
      name={name}
      size={fs(size)}
      testID={WEATHER_ICON}
      {...toGlyphColors({ color, borderColor, backgroundColor })}
    />
  )
}
