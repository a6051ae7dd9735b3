import { Dimensions, StatusBar } from 'react-native'

import { isAndroid } from '@/platform/build'

const BASE_WIDTH = 360
const DEFAULT_FACTOR = 0.5

// Read once: every length keeps the proportions of the window that the app started in.
const { width: windowWidth, height: windowHeight } = Dimensions.get('window')

type Percentage = number | string

const percentageToNumber = (percent: Percentage) =>
  typeof percent === 'string' ? Number(percent.replace('%', '')) : percent

const horizontalScale = (size: number) => (windowWidth / BASE_WIDTH) * size

const factorScale = (size: number, factor = DEFAULT_FACTOR) => size + (horizontalScale(size) - size) * factor

const widthPercentage = (percent: Percentage) => (windowWidth * percentageToNumber(percent)) / 100

const heightPercentage = (percent: Percentage, keepStatusBar = false) => {
  const height = (windowHeight * percentageToNumber(percent)) / 100
  return isAndroid && !keepStatusBar ? height - (StatusBar.currentHeight ?? 0) : height
}

const toTable = (keys: number[], toLength: (key: number) => number): Record<Percentage, number> =>
  Object.fromEntries(keys.map((key) => [key, toLength(key)]))

const SIZES = [
  -2, 0.5, 1, 1.5, 2, 2.5, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12, 12.5, 13, 14, 15, 16, 17, 17.5, 18, 20, 21, 22, 23, 24, 25,
  26, 27, 28, 29, 30, 32, 33, 34, 35, 36, 38, 40, 42, 43, 44, 45, 46, 48, 50, 52, 55, 56, 57, 60, 64, 65, 70, 75, 90,
  98, 105, 115, 120, 135, 144, 145, 150, 157, 160, 180, 188, 195, 200, 207, 210, 235, 240, 248, 250, 255, 270, 280,
]

const sizeTable = toTable(SIZES, (size) => factorScale(size))
const widthTable = toTable([20, 30, 50, 70, 90, 100], widthPercentage)
const heightTable = toTable([60, 70, 100], (percent) => heightPercentage(percent))

/**
 * Scales a length designed for a window 360 points wide. The default factor stretches it half-way to the real width,
 * 0 leaves it as it is.
 */
export function fs(size: number | string, factor?: number): number {
  if (factor === 0) return Number(size)
  if (factor === undefined) return sizeTable[size] ?? factorScale(Number(size))
  return factorScale(Number(size), factor)
}

/** A percentage of the window's width. */
export function wp(percent: Percentage): number {
  return widthTable[percent] ?? widthPercentage(percent)
}

/** A percentage of the window's height, on Android less the status bar unless it is kept. */
export function hp(percent: Percentage, keepStatusBar = false): number {
  const known = keepStatusBar ? undefined : heightTable[percent]
  return known ?? heightPercentage(percent, keepStatusBar)
}
