import { fill, material, place } from '../icons/outlines'
import { palette, type ColorName } from '../../src/ui/colors'

export type Drawing = {
  width: number
  height: number
  /** Markup of the shapes. */
  shapes: string
  /** Soft colour runs need every colour, but no sharpness; flat pictures need few colours and sharp edges. */
  soft?: boolean
}

type Box = { x: number; y: number; size: number }

export const color = (name: ColorName, opacity = 1) => palette[name].replace(/, 1\)$/, `, ${opacity})`)

/** One shape of the icon set, filled into a square. */
export function figure(name: string, tint: string, { x, y, size }: Box): string {
  return `<path fill="${tint}" d="${place(fill(material(name)), { x, y, scale: size / 24 })}"/>`
}

export function disc(x: number, y: number, radius: number, tint: string): string {
  return `<circle cx="${x}" cy="${y}" r="${radius}" fill="${tint}"/>`
}

export function box(x: number, y: number, width: number, height: number, radius: number, tint: string): string {
  return `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="${radius}" fill="${tint}"/>`
}

export function words(text: string, x: number, y: number, size: number, tint: string, anchor = 'middle'): string {
  return `<text x="${x}" y="${y}" font-family="Lato-Black" font-size="${size}" fill="${tint}" text-anchor="${anchor}">${text}</text>`
}

export type SportFigure =
  'football' | 'basketball' | 'baseball' | 'hockey' | 'soccer' | 'tennis' | 'fighting' | 'calendar'

const BALLS: Record<SportFigure, { name: string; tint: ColorName; seam?: ColorName }> = {
  football: { name: 'football', tint: 'geebung', seam: 'white' },
  basketball: { name: 'basketball', tint: 'orange', seam: 'mineShaft' },
  baseball: { name: 'baseball', tint: 'white', seam: 'cinnabar' },
  soccer: { name: 'soccer', tint: 'rhino', seam: 'white' },
  tennis: { name: 'tennis-ball', tint: 'pistachio', seam: 'white' },
  hockey: { name: 'hockey-sticks', tint: 'rhino2' },
  fighting: { name: 'boxing-glove', tint: 'alizarinCrimson' },
  calendar: { name: 'calendar-month', tint: 'azureRadiance' },
}

/** A ball in its colours. The icon's gaps are its seams: they show the disc that lies beneath. */
export function ball(sport: SportFigure, at: Box): string {
  const { name, tint, seam } = BALLS[sport]
  const radius = at.size / 2
  const [x, y] = [at.x + radius, at.y + radius]
  const ground = seam ? disc(x, y, radius * (sport === 'football' ? 0.6 : 0.98), color(seam)) : ''
  const rim = sport === 'baseball' ? disc(x, y, radius * 1.03, color('silver')) : ''
  return rim + ground + figure(name, color(tint), at)
}
