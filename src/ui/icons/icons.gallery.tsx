/*
 * Draws a gallery page with two sections, the app's icons labelled by name and the weather icons
 * labelled by condition code. Both lists are read from the glyph tables, so a new entry there
 * appears here without an edit.
 */
import { Specimen, Specimens } from '../gallery/Specimen'
import { appIconGlyphs } from './appIconGlyphs'
import { Icon } from './Icon'
import { weatherGlyphByCode } from './weatherGlyphByCode'
import { WeatherIcon } from './WeatherIcon'

export const title = 'Icons'

/**
 * Object keys are strings, so Number turns them back into codes. The added -1 shows what a code
 * without a glyph draws.
 */
const weatherCodes = [...Object.keys(weatherGlyphByCode).map(Number), -1]

export function render() {
  return (
    <>
      <Specimens title="App icons">
        {appIconGlyphs.icons.map(({ properties: { name } }) => (
          <Specimen key={name} label={name}>
            <Icon name={name} size={24} />
          </Specimen>
        ))}
      </Specimens>
      <Specimens title="Weather by condition code">
        {weatherCodes.map((code) => (
          <Specimen key={code} label={String(code)}>
            <WeatherIcon code={code} size={32} color="azureRadiance" />
          </Specimen>
        ))}
      </Specimens>
    </>
  )
}
