/*
 * Checks the scaling of lengths and percentages against chosen windows. Each `load` gets a fresh
 * copy of the module, as one copy keeps its first window.
 */
import type * as Sizes from './responsiveSize'

type Window = { width: number; height: number; isAndroid?: boolean }

/* eslint-disable @typescript-eslint/no-require-imports -- the window is read while the module loads */
function load({ width, height, isAndroid = false }: Window) {
  let sizes: typeof Sizes
  jest.isolateModules(() => {
    const { Dimensions, StatusBar } = require('react-native')
    Dimensions.get = () => ({ width, height })
    StatusBar.currentHeight = 24
    jest.doMock('@/platform/build', () => ({ isAndroid }))
    sizes = require('./responsiveSize')
  })
  // The compiler cannot see that the callback has already run and assigned it.
  return sizes!
}

test('lengths stretch half-way to the window', () => {
  // 432 is 1.2 times the base width of 360, so half-way gives a factor of 1.1.
  const { fs, wp } = load({ width: 432, height: 800 })
  expect([fs(16), fs(19), fs(-2), fs('24')].map((length) => length.toFixed(2))).toEqual([
    '17.60',
    '20.90',
    '-2.20',
    '26.40',
  ])
  expect(fs(16, 0)).toBe(16)
  // 14 + (16.8 - 14) × 0.8.
  expect(fs(14, 0.8)).toBeCloseTo(16.24)
  expect([wp('50%'), wp('50'), wp(50)]).toEqual([216, 216, 216])
})

test('only Android takes its status bar off the height', () => {
  const android = load({ width: 360, height: 800, isAndroid: true })
  // 75.5% of 800 is 604, less the bar's 24.
  expect([android.hp(100), android.hp(100, true), android.hp(75.5)]).toEqual([776, 800, 580])
  const ios = load({ width: 360, height: 800 })
  expect([ios.hp(100), ios.hp(100, true)]).toEqual([800, 800])
})
