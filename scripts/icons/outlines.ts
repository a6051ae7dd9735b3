import { readFileSync } from 'node:fs'

import { SVGPathData } from 'svg-pathdata'

/** Outlines are drawn on a square of 24 units, the grid of the icon sets. */
export const GRID = 24

type Point = readonly [x: number, y: number]

/** The shape of one icon of the Material Design Icons. */
export function material(name: string): string {
  const svg = readFileSync(require.resolve(`@mdi/svg/svg/${name}.svg`), 'utf8')
  const path = /\sd="([^"]+)"/.exec(svg)?.[1]
  if (!path) throw new Error(`No outline in ${name}.svg`)
  return path
}

export function place(path: string, { x = 0, y = 0, scale = 1 }: { x?: number; y?: number; scale?: number }): string {
  return new SVGPathData(path).toAbs().scale(scale, scale).translate(x, y).encode()
}

export function turn(path: string, degrees: number): string {
  return new SVGPathData(path)
    .toAbs()
    .aToC()
    .rotate((degrees * Math.PI) / 180, GRID / 2, GRID / 2)
    .encode()
}

/** Enlarges an outline until it touches the grid's edges, so that small glyphs fill the size they are asked for. */
export function fill(path: string, width = GRID, height = GRID): string {
  const outline = new SVGPathData(path).toAbs()
  const { minX, maxX, minY, maxY } = outline.getBounds()
  const scale = Math.min(width / (maxX - minX), height / (maxY - minY))
  const x = (width - (minX + maxX) * scale) / 2
  const y = (height - (minY + maxY) * scale) / 2
  return outline.scale(scale, scale).translate(x, y).encode()
}

export function disc([x, y]: Point, radius: number): string {
  return `M${x - radius} ${y}a${radius} ${radius} 0 1 1 ${2 * radius} 0a${radius} ${radius} 0 1 1 ${-2 * radius} 0z`
}

export function ring([x, y]: Point, radius: number, width: number): string {
  const inner = radius - width
  return `${disc([x, y], radius)}M${x - inner} ${y}a${inner} ${inner} 0 1 0 ${2 * inner} 0a${inner} ${inner} 0 1 0 ${-2 * inner} 0z`
}

/** A line with round ends, as the outline that fonts need in place of a stroke. */
export function line([x1, y1]: Point, [x2, y2]: Point, width: number): string {
  const length = Math.hypot(x2 - x1, y2 - y1)
  const radius = width / 2
  const [dx, dy] = [(-(y2 - y1) / length) * radius, ((x2 - x1) / length) * radius]
  const arc = `A${radius} ${radius} 0 0 1`
  return `M${x1 + dx} ${y1 + dy}${arc} ${x1 - dx} ${y1 - dy}L${x2 - dx} ${y2 - dy}${arc} ${x2 + dx} ${y2 + dy}z`
}

export function polyline(points: readonly Point[], width: number): string {
  return points
    .slice(1)
    .map((point, index) => line(points[index], point, width))
    .join('')
}
