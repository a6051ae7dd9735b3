import { Platform, type ViewStyle } from 'react-native'

import { fs } from './responsiveSize'

export const palette = {
  red: 'rgba(255, 18, 3, 1)',
  orange: 'rgba(243, 120, 48, 1)',
  geebung: 'rgba(219, 143, 28, 1)',
  sunglow: 'rgba(255, 199, 48, 1)',
  blazeOrange: 'rgba(251, 97, 7, 1)',
  black: 'rgba(0, 0, 0, 1)',
  rhino: 'rgba(42, 48, 88, 1)',
  rhino2: 'rgba(50, 61, 113, 1)',
  ebony: 'rgba(18, 27, 44, 1)',
  codGray: 'rgba(24, 24, 24, 1)',
  tundora: 'rgba(71, 71, 71, 1)',
  almostBlack: 'rgba(4, 4, 4, 1)',
  raven: 'rgba(109, 119, 138, 1)',
  mineShaft: 'rgba(40, 40, 40, 1)',
  boulder: 'rgba(122, 122, 122, 1)',
  blueBayoux: 'rgba(85, 100, 128, 1)',
  chambray: 'rgba(63, 80, 147, 1)',
  pippin: 'rgba(255, 223, 223, 1)',
  cinnabar: 'rgba(232, 58, 37, 1)',
  vermilion: 'rgba(255, 77, 0, 1)',
  brightRed: 'rgba(255, 69, 57, 1)',
  redOrange: 'rgba(255, 69, 57, 1)',
  guardsmanRed: 'rgba(192, 0, 0, 1)',
  thunderbird: 'rgba(203, 19, 22, 1)',
  alizarinCrimson: 'rgba(230, 27, 31, 1)',
  smalt: 'rgba(0, 56, 160, 1)',
  blue: 'rgba(38, 147, 214, 1)',
  denim: 'rgba(21, 129, 197, 1)',
  sail: 'rgba(179, 215, 251, 1)',
  indigo: 'rgba(57, 112, 195, 1)',
  mariner: 'rgba(40, 95, 202, 1)',
  blueRibbon: 'rgba(0, 89, 255, 1)',
  anakiwa: 'rgba(130, 205, 255, 1)',
  royalBlue: 'rgba(41, 106, 234, 1)',
  vividBlue: 'rgba(20, 147, 255, 1)',
  deepSkyBlue: 'rgba(0, 153, 255, 1)',
  congressBlue: 'rgba(0, 70, 135, 1)',
  dodgerBlue: 'rgba(29, 161, 242, 1)',
  curiousBlue: 'rgba(24, 144, 231, 1)',
  azureRadiance: 'rgba(0, 120, 240, 1)',
  pattensBlue: 'rgba(221, 238, 255, 1)',
  apple: 'rgba(45, 185, 66, 1)',
  inchWorm: 'rgba(171, 231, 24, 1)',
  pistachio: 'rgba(153, 215, 2, 1)',
  jungleGreen: 'rgba(39, 181, 40, 1)',
  camoGreen: 'rgba(102, 123, 51, 1)',
  chateauGreen: 'rgba(50, 168, 82, 1)',
  forestGreen: 'rgba(39, 181, 40, 1)',
  hintOfGreen: 'rgba(223, 255, 233, 1)',
  corn: 'rgba(233, 168, 1, 1)',
  turbo: 'rgba(243, 233, 0, 1)',
  canary: 'rgba(240, 231, 12, 1)',
  selectiveYellow: 'rgba(255, 184, 0, 1)',
  gray: 'rgba(128, 128, 128, 1)',
  lightGray: 'rgba(140, 140, 140, 1)',
  iron: 'rgba(213, 217, 222, 1)',
  alto: 'rgba(224, 224, 224, 1)',
  charcole: 'rgba(67, 67, 67, 1)',
  comet: 'rgba(101, 104, 125, 1)',
  scorpion: 'rgba(88, 88, 88, 1)',
  silver: 'rgba(204, 204, 204, 1)',
  whiteGray: 'rgba(131, 131, 131, 1)',
  doveGray: 'rgba(106, 106, 106, 1)',
  dustyGray: 'rgba(155, 155, 155, 1)',
  silverChalice: 'rgba(158, 158, 158, 1)',
  capeCode: 'rgba(55, 61, 63, 1)',
  waikawaGray: 'rgba(96, 120, 157, 1)',
  white: 'rgba(255, 255, 255, 1)',
  selago: 'rgba(238, 240, 252, 1)',
  gallery: 'rgba(238, 238, 238, 1)',
  mercury: 'rgba(230, 230, 230, 1)',
  wildSand: 'rgba(246, 245, 245, 1)',
  concrete: 'rgba(243, 243, 243, 1)',
  seaShell: 'rgba(241, 241, 241, 1)',
  cultured: 'rgba(247, 247, 247, 1)',
  alabaster: 'rgba(249, 249, 249, 1)',
  linkWater: 'rgba(247, 248, 253, 1)',
  athensGray: 'rgba(255, 255, 255, 1)',
  hawkesBlue: 'rgba(242, 248, 254, 1)',
  aliceBlue: 'rgba(239, 248, 255, 1)',
} as const

export type ColorName = keyof typeof palette

const colorTexts: Readonly<Record<string, string | undefined>> = palette

/** A palette colour with another opacity. A name that the palette lacks gives no colour. */
export function opacityColor(name: ColorName | 'transparent', opacity: number): string
export function opacityColor(name: string | null | undefined, opacity: number): string | undefined
export function opacityColor(name: string | null | undefined, opacity: number) {
  if (name === 'transparent') return name
  const color = colorTexts[name ?? '']
  return color && `${color.slice(0, color.lastIndexOf(','))}, ${opacity})`
}

type LinealGradient = { interval: number; color: ColorName; reverse?: boolean }

/** The stops of a gradient from nearly clear to opaque. */
export function toLinealGradient({ interval, color, reverse = false }: LinealGradient): string[] {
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
