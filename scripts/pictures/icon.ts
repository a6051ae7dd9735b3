import { initials } from '../../src/ui/pictures/initials'
import { color, type Drawing } from './drawing'
import { gradient, stripe } from './scenes'

/** On the grid of Android's icons. */
const SIDE = 108

function mark(size: number): string {
  const scale = size / 24
  // The X reaches further out than the T.
  const [x, y] = [SIDE / 2 - 12.3 * scale, SIDE / 2 - 12 * scale]
  return [
    `<g transform="translate(${x} ${y}) scale(${scale})" fill="none" stroke-width="${initials.strokeWidth}">`,
    `<path d="${initials.letters}" stroke="${color('white')}"/>`,
    `<path d="${initials.accent}" stroke="${color('inchWorm')}"/></g>`,
  ].join('')
}

/** The start screen's ground, cut to a square. */
const ground = [
  `<defs>${gradient('dusk', color('rhino2'), color('black'))}</defs>`,
  `<rect width="${SIDE}" height="${SIDE}" fill="url(#dusk)"/>`,
  `<g transform="scale(${SIDE / 844})">${stripe(-150, 130, color('white', 0.04))}${stripe(300, 150, color('white', 0.04))}</g>`,
].join('')

const square = (side: number, shapes: string): Drawing => ({
  width: side,
  height: side,
  shapes: `<svg viewBox="0 0 ${SIDE} ${SIDE}">${shapes}</svg>`,
})

export const icon: Record<string, Drawing> = {
  Icon: { ...square(1024, ground + mark(84)), soft: true },
  Ground: { ...square(512, ground), soft: true },
  // Android shows the inner 72 units, of which a phone may cut the edge, and the same share of a splash screen's picture.
  Front: square(512, mark(60)),
}
