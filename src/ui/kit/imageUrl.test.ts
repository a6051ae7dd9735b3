/*
 * Checks the helpers that adjust image addresses and recognise generic team logos, with missing,
 * plain and already adjusted input.
 */
import { changeProtocol, hasTeamLogo, improveImageDimensions } from './imageUrl'

test('addresses from the services may be missing', () => {
  expect([improveImageDimensions(null), improveImageDimensions(''), changeProtocol(null)]).toEqual(['', '', ''])
  expect([hasTeamLogo(null), hasTeamLogo(''), hasTeamLogo('https://i/generic-team-logo.png?d=1')]).toEqual([
    false,
    false,
    false,
  ])
  expect(hasTeamLogo('https://i/jets.png')).toBe(true)
})

// A string pattern makes replace change the first match alone, so the address inside the query
// keeps its "http:". An address that already asks for list size comes back as it was.
test('only the first address in a text becomes secure', () => {
  expect(changeProtocol('http://a/?next=http://b')).toBe('https://a/?next=http://b')
  expect(improveImageDimensions('https://a/b.png?v=2')).toBe('https://a/b.png?v=2?d=100x100')
  expect(improveImageDimensions('https://a/b.png?d=100x100&smartcrop=true')).toBe(
    'https://a/b.png?d=100x100&smartcrop=true',
  )
})
