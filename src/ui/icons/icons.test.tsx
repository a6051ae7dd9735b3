/*
 * Checks that the two icon fonts agree with their glyph tables, and what weather without a glyph
 * draws. The font half reads the files from disk and parses their bytes; the other half renders
 * icons and compares their text.
 */
import { readFileSync } from 'node:fs'
import { join } from 'node:path'

import { render, screen } from '@testing-library/react'

import { appIconGlyphs, Icon, WeatherIcon, weatherIconGlyphs } from './index'

/** The code points of a font file, from the segments of its character map. */
function readCodes(file: string): Set<number> {
  const font = readFileSync(join(__dirname, '../../assets/fonts', file))
  // Table records follow a 12-byte header and take 16 bytes each, so the third begins at 12 + 2 *
  // 16 = 44.
  const tables = Array.from({ length: font.readUInt16BE(4) }, (_, index) => 12 + index * 16)
  const map = font.readUInt32BE(tables.find((at) => font.toString('latin1', at, at + 4) === 'cmap')! + 8)
  const encodings = Array.from({ length: font.readUInt16BE(map + 2) }, (_, index) => map + 4 + index * 8)
  // Offsets here count from the start of the character map, hence the added map. Only a format 4
  // subtable is understood.
  const table = encodings.map((at) => map + font.readUInt32BE(at + 4)).find((at) => font.readUInt16BE(at) === 4)!
  // Twice the segment count, which is also the byte length of each 16-bit array. With 3 segments
  // it is 6, so the ends begin at 14 and the starts at 16 + 6 = 22, past two bytes of padding.
  const doubled = font.readUInt16BE(table + 6)
  const codes = new Set<number>()
  for (let segment = 0; segment < doubled; segment += 2) {
    const end = font.readUInt16BE(table + 14 + segment)
    const start = font.readUInt16BE(table + 16 + doubled + segment)
    for (let code = start; code <= end; code += 1) codes.add(code)
  }
  return codes
}

test.each([
  ['Tavrix.ttf', appIconGlyphs],
  ['Weather-Icons.ttf', weatherIconGlyphs],
])('%s holds every glyph of its table, each at a code of its own', (file, { icons }) => {
  const inFont = readCodes(file)
  const codes = icons.map(({ properties }) => properties.code)
  // Comparing the leftovers with an empty list makes a failure print the missing codes.
  expect(codes.filter((code) => !inFont.has(code))).toEqual([])
  expect(new Set(codes).size).toBe(icons.length)
})

test('weather without a glyph draws the cloud that is struck out', () => {
  render(
    <>
      <WeatherIcon code={365} size={32} />
      <WeatherIcon code={-1} size={32} />
      <Icon name="icon-no-weather" size={32} testID="expected" />
    </>,
  )
  const [sleet, unknown] = screen.getAllByTestId('weatherIcon')
  expect(sleet.textContent).toBe('w')
  expect(unknown.textContent).toBe(screen.getByTestId('expected').textContent)
})
