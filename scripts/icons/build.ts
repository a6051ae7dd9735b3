/** Makes the two icon fonts and their glyph tables from one list of outlines each: npm run icons. */
import { writeFileSync } from 'node:fs'
import { join } from 'node:path'

import { format, resolveConfig } from 'prettier'
import svg2ttf from 'svg2ttf'
import { SVGPathData } from 'svg-pathdata'

import { appIcons, type IconSource } from './appIcons'
import { GRID } from './outlines'
import { weatherIcons } from './weatherIcons'

const ROOT = join(__dirname, '../..')
const EM = 1024

const toEm = (path: string) =>
  new SVGPathData(path)
    .toAbs()
    .aToC()
    .scale(EM / GRID, EM / GRID)
    .round(1)
    .encode()

function toFont(family: string, icons: IconSource[]): Buffer {
  const glyphs = icons.map(({ name, code, paths, width = EM }) => {
    // The y axis of a font points up.
    const outline = new SVGPathData(paths.join('')).toAbs().scale(1, -1).translate(0, EM).encode()
    return `<glyph glyph-name="${name}" unicode="&#x${code.toString(16)};" horiz-adv-x="${width}" d="${outline}"/>`
  })
  const svg = `<svg xmlns="http://www.w3.org/2000/svg"><defs><font id="${family}" horiz-adv-x="${EM}">
<font-face font-family="${family}" units-per-em="${EM}" ascent="${EM}" descent="0"/>
<missing-glyph horiz-adv-x="${EM}"/>${glyphs.join('\n')}</font></defs></svg>`
  // A fixed date, so that the same outlines give the same file.
  return Buffer.from(svg2ttf(svg, { ts: 0, description: `${family} icons` }).buffer)
}

const empty = (list: unknown[]) => list.map(() => ({}))

function toAppTable(icons: IconSource[]) {
  return {
    IcoMoonType: 'selection',
    icons: icons.map(({ name, code, paths, width }, index) => ({
      icon: {
        paths,
        attrs: empty(paths),
        ...(width && { width }),
        isMulticolor: false,
        isMulticolor2: false,
        grid: 0,
        tags: [name.replace(/^icon-/, '')],
        colorPermutations: { '0': empty(paths) },
      },
      attrs: empty(paths),
      properties: { order: index + 1, id: index, name, prevSize: 32, code },
      setIdx: 0,
      setId: 0,
      iconIdx: index,
    })),
    height: EM,
    metadata: { name: 'tavrix' },
  }
}

function toWeatherTable(icons: IconSource[]) {
  return {
    IcoMoonType: 'selection',
    icons: icons.map(({ name, code, paths }, index) => ({
      icon: {
        paths: [paths.join('')],
        isMulticolor: false,
        isMulticolor2: false,
        grid: 0,
        tags: index === 0 ? [''] : [],
        defaultCode: code,
      },
      properties: { order: index + 3, id: index + 1, name, prevSize: 32, code },
      setIdx: 0,
      setId: 0,
      iconIdx: index,
    })),
    height: EM,
    metadata: { name: 'Weather-Icons' },
  }
}

async function write(file: string, variable: string, table: ReturnType<typeof toAppTable | typeof toWeatherTable>) {
  const path = join(ROOT, 'src/ui/icons', file)
  const names = table.icons.map((icon) => `'${icon.properties.name}'`).join(' | ')
  const type = variable.replace(/^./, (letter) => letter.toUpperCase()).replace(/Glyphs$/, 'Name')
  const source = `// Made by "npm run icons".
import type { GlyphTable } from './createGlyph'

export type ${type} = ${names}

export const ${variable}: GlyphTable<${type}> = ${JSON.stringify(table)}`
  writeFileSync(path, await format(source, { ...(await resolveConfig(path)), parser: 'typescript' }))
}

async function build() {
  const scale = (icon: IconSource) => ({ ...icon, paths: icon.paths.map(toEm) })
  const app = appIcons.map(scale)
  const weather = weatherIcons.map(scale)
  writeFileSync(join(ROOT, 'src/assets/fonts/Tavrix.ttf'), toFont('tavrix', app))
  writeFileSync(join(ROOT, 'src/assets/fonts/Weather-Icons.ttf'), toFont('Weather-Icons', weather))
  await write('appIconGlyphs.ts', 'appIconGlyphs', toAppTable(app))
  await write('weatherIconGlyphs.ts', 'weatherIconGlyphs', toWeatherTable(weather))
}

void build()
