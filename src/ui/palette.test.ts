/*
 * Pins the exact colour texts and the order of gradient stops that palette users rely on.
 */
import { opacityColor, toLinealGradient } from './palette'

test('a colour takes another opacity, an unknown name gives none', () => {
  expect(opacityColor('aliceBlue', 0.25)).toBe('rgba(239, 248, 255, 0.25)')
  expect(opacityColor('transparent', 0.3)).toBe('transparent')
  expect(opacityColor('unheardOf', 0.3)).toBeUndefined()
})

test('a gradient ends opaque, or begins so when reversed', () => {
  // The pattern reads the last number before the closing bracket, which is the opacity.
  const opacities = (reverse: boolean) =>
    toLinealGradient({ interval: 4, color: 'white', reverse }).map((stop) => Number(/([\d.]+)\)$/.exec(stop)?.[1]))
  // Four steps give five stops, as an opaque one is added.
  expect(opacities(false)).toEqual([0.25, 0.5, 0.75, 1, 1])
  expect(opacities(true)).toEqual([1, 1, 0.75, 0.5, 0.25])
})
