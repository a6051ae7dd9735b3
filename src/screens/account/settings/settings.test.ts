import { toAmount } from './DefaultRisk'
import { toUserName } from './settingsConnect'
import { getTimeZone } from './useSettings'

test.each([
  ['', '0'],
  ['0', '0'],
  ['005', '5'],
  ['$1,250', '1250'],
  ['12.5', '125'],
  ['1e3', '13'],
  ['99,999', '99999'],
  ['100,000', '7'],
])('typing %j over 7 makes the stake %j', (text, amount) => {
  expect(toAmount(text, '7')).toBe(amount)
})

test('a name is the first one known, and not too long for its line', () => {
  const name = (length: number) => toUserName({ username: 'x'.repeat(length), user: {} })
  expect([name(30), name(31)]).toEqual(['x'.repeat(30), `${'x'.repeat(27)}...`])
  expect(toUserName({ username: '', user: { displayName: '', email: 'ann@example.com' } })).toBe('ann@example.com')
  expect(toUserName({ username: '', user: {} })).toBe('Player')
})

test('zones read as their region whatever the letter case', () => {
  expect(['US/Eastern', 'US/pacific'].map(getTimeZone)).toEqual(['Eastern Time', 'Pacific Time'])
})
