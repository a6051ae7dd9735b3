/*
 * Checks that the dot-separated parts come out reversed and that a missing scheme gives undefined.
 */
import { toIosClientId } from './iosClientId'

test('the client id is read from the URL scheme', () => {
  const scheme = 'com.googleusercontent.apps.1234567890-ab1cd2'
  expect(toIosClientId(scheme)).toBe('1234567890-ab1cd2.apps.googleusercontent.com')
  expect(toIosClientId(undefined)).toBeUndefined()
})
