/*
 * Pins the exact texts made from small hand-built records, trailing spaces included, and the
 * choice of side and of fallback logo. Two shared records and a few built in place feed the name
 * checks, while the other tests bring plain input. Nothing is mocked, so the helpers for initials,
 * sports and screen sizes run too.
 */
import type { ParticipantRecord } from '../wire'
import {
  formatTvChannels,
  getFightingName,
  getInitialsName,
  getParticipantAbbreviation,
  getParticipantDisplayName,
  getParticipantLogo,
  getParticipantShortLabel,
  getPartidBySide,
  getPlayerShortName,
} from './participantNames'

const of = (source: ParticipantRecord['source']): ParticipantRecord => ({ source })
const alex = of({ fn: 'Alex', lnam: 'Rivers' })
const pair = of({ participants: [alex, of({ fn: 'Sam', lnam: 'Castell' })] })

test('short names of players, pairs, fighters and teams', () => {
  expect(getPlayerShortName(alex)).toBe('A. Riv')
  // Without a last name the first name stays whole, and the joining space remains at the end.
  expect(getPlayerShortName(of({ fn: 'Alex' }))).toBe('Alex ')
  expect([getInitialsName('Ana Maria', 'Lind'), getInitialsName('J.P.', 'Lind')]).toEqual(['A.M. Lind', 'J.P. Lind'])
  expect(getFightingName(of({ nam: 'Kai Storm Junior' }))).toBe('K. Storm')
  expect([getParticipantAbbreviation(8, alex), getParticipantAbbreviation(8, alex, false)]).toEqual([
    'A. Rivers',
    'A. Riv',
  ])
  const [qualifier, draw] = [of({ nam: 'Qualifier' }), of({ name: 'Draw' })]
  // Both name builders find no first or last name here, so the single name text takes over.
  expect([getParticipantAbbreviation(8, qualifier), getParticipantDisplayName(8, qualifier)]).toEqual([
    'Qualifier',
    'Qualifier',
  ])
  expect(getFightingName(draw)).toBe('Draw ')
  // The pair's last names are cut although the full last name is the default: that flag reaches
  // single players only.
  expect(getParticipantAbbreviation(8, pair)).toBe('A. Riv / S. Cas')
  expect(getParticipantDisplayName(8, pair)).toBe('Alex Rivers / Sam Castell')
  expect(getParticipantDisplayName(5, of({ nam: 'Harbor City', sn: 'Harbor' }), true)).toBe('Harbor')
  expect([getParticipantShortLabel(pair, 8), getParticipantShortLabel(alex, 8, 'MD')]).toEqual([
    'A. Riv/S. Cas',
    'A. Rivers',
  ])
})

test('a channel list loses its closing comma and nothing else', () => {
  expect([formatTvChannels('ABC,NBS,'), formatTvChannels('ABC,NBS'), formatTvChannels(null)]).toEqual([
    'ABC, NBS',
    'ABC, NBS',
    '',
  ])
})

test('a side is matched exactly', () => {
  // The first participant has no `ih` at all and must not be taken for the away side.
  const participants = [{ partid: 1 }, { partid: 2, ih: false }, { partid: 3, ih: true }]
  expect([getPartidBySide(participants, 'away'), getPartidBySide(participants, 'home')]).toEqual([2, 3])
  expect(getPartidBySide(participants, undefined, 9)).toBe(9)
})

test('a generic logo gives way to the fallbacks, whose sides are swapped in world sports', () => {
  const logo = {
    partid: 7,
    isHome: true,
    originalLogo: 'x/generic-team-logo.png',
    fallbackLogosByPartid: { home: 'h', away: 'a' },
  }
  // The same home side reads "home" in sport 5 but "away" in sport 2, which sorts in world order.
  expect([getParticipantLogo({ ...logo, spid: 5 }), getParticipantLogo({ ...logo, spid: 2 })]).toEqual(['h', 'a'])
  expect(getParticipantLogo({ ...logo, fallbackLogosByPartid: { 7: 'own', home: 'h' } })).toBe('own')
  expect(getParticipantLogo({ ...logo, originalLogo: 'real.png' })).toBe('real.png')
})
