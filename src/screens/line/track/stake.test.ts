import { FIRST_STAKE, getRisk, getWin, isStakeText, toPoint } from './stake'

test('a stake is digits with at most one point', () => {
  const texts = ['', '5', '12.5', '.5', '12.', '-5', '1e9', '0x10', 'Infinity', ' ', '1,000', '1.2.3', '$5', '٣']
  expect(texts.filter(isStakeText)).toEqual(['', '5', '12.5', '.5', '12.'])
})

test('a comma parts dollars and cents where phones write it so', () => {
  const typed = ['12,', '12,5', '12,50', ',5', '1,250', '1,250.00', '1.250,00']
  const toStakes = (takesComma: boolean) => typed.map((text) => toPoint(text, takesComma)).filter(isStakeText)
  expect(toStakes(true)).toEqual(['12.', '12.5', '12.50', '.5'])
  expect(toStakes(false)).toEqual([])
})

test.each([
  [FIRST_STAKE, -110, '5', '4.55'],
  [{ selected: '10', typed: '' }, 150, '10', '15.00'],
  [{ selected: '10', typed: '' }, -200, '10', '5.00'],
  [{ typed: '12.5' }, 100, '12.5', '12.50'],
  [{ typed: '12.' }, 100, '12', '12.00'],
  [{ typed: '.5' }, 100, '0.5', '0.50'],
  [{ typed: '0' }, 100, '0', '0.00'],
  [{ typed: '.' }, 100, '', '0.00'],
  [{ typed: '' }, 0, '', '0.00'],
])('%j at %i risks "%s" to win %s', (stake, price, risk, win) => {
  expect([getRisk(stake), getWin(price, getRisk(stake))]).toEqual([risk, win])
})
