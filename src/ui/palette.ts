/*
 * Derives translucent colours, gradients and a shadow from the palette, which it also passes on to
 * importers. Both the gradients and the default shadow get their colours through `opacityColor`.
 */
import { Platform, type ViewStyle } from 'react-native'

import { palette, type ColorName } from './colors'
import { fs } from './responsiveSize'

export { palette, type ColorName }

/**
 * The wider type admits any string as a key and makes a missing colour visible as undefined.
 */
const colorTexts: Readonly<Record<string, string | undefined>> = palette

/** A palette colour with another opacity. A name that the palette lacks gives no colour. */
export function opacityColor(name: ColorName | 'transparent', opacity: number): string
export function opacityColor(name: string | null | undefined, opacity: number): string | undefined
export function opacityColor(name: string | null | undefined, opacity: number) {
  // This name has no opacity part to replace.
  if (name === 'transparent') return name
  const color = colorTexts[name ?? '']
  // Cuts at the last comma, so `rgba(239, 248, 255, 1)` with 0.25 becomes `rgba(239, 248, 255,
  // 0.25)`. A palette text must therefore end in an opacity.
  return color && `${color.slice(0, color.lastIndexOf(','))}, ${opacity})`
}

type LinealGradient = { interval: number; color: ColorName; reverse?: boolean }

/** The stops of a gradient from nearly clear to opaque. */
export function toLinealGradient({ interval, color, reverse = false }: LinealGradient): string[] {
  // An interval of 4 gives 0.25, 0.5, 0.75 and 1, then the extra opaque stop.
  const step = 1 / interval
  const stops = Array.from({ length: interval }, (_, index) => opacityColor(color, step * (index + 1)))
  stops.push(opacityColor(color, 1))
  return reverse ? stops.reverse() : stops
}

const shadow: ViewStyle | undefined = Platform.select({
  android: { elevation: fs(6) },
  ios: {
    shadowOpacity: 0.4,
    shadowRadius: 4.65,
    shadowColor: palette.black,
    shadowOffset: { width: 0, height: fs(2) },
  },
  default: { boxShadow: `0px ${fs(2)}px 4.65px ${opacityColor('black', 0.4)}` },
})

export const material = { shadow }
