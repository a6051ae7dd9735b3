/*
 * Checks which font face and style a set of typography flags yields, and how Text exposes its test
 * id.
 */
import { render, screen } from '@testing-library/react'

import { Text, toStyle, type Typography } from './index'

// Rows with competing weights fix the precedence: bold beats bolder, bolder beats light, light
// beats thin. NotoSerif with bolder expects undefined, not a substitute face.
test.each<[Typography, string | undefined]>([
  [{}, 'Lato-Regular'],
  [{ bold: true, bolder: true }, 'Lato-Bold'],
  [{ bolder: true, light: true, italic: true }, 'Lato-BlackItalic'],
  [{ light: true, thin: true }, 'Lato-Light'],
  [{ thin: true, italic: true }, 'Lato-HairlineItalic'],
  [{ family: 'NotoSerif', bold: true, italic: true }, 'NotoSerif-BoldItalic'],
  [{ family: 'NotoSerif', bolder: true }, undefined],
])('%j draws with %s', (typography, face) => {
  expect(toStyle(typography).fontFamily).toBe(face)
})

test('the caller has the last word on the style', () => {
  expect(toStyle({ size: 14, lineHeight: 0, style: { fontSize: 30 } })).toMatchObject({ fontSize: 30 })
  // Zero must drop the key entirely.
  expect(toStyle({ lineHeight: 0 })).not.toHaveProperty('lineHeight')
})

test('the test id is the label too', () => {
  render(<Text testID="oddsValue">-110</Text>)
  // Each getBy query throws unless exactly one element matches.
  expect(screen.getByLabelText('oddsValue')).toBe(screen.getByTestId('oddsValue'))
})
