/*
 * Checks the display order of participants, their names in each form, and the complete views built
 * from both. The order cases share one home and one away record, and the name cases share a
 * player, a pair and a team.
 */
import type { ParticipantRecord } from '../wire'
import {
  getOrderedParticipants,
  getParticipantName,
  getParticipants,
  getParticipantShortName,
  getTennisNameForDoubles,
} from './participants'

/**
 * Rotation runs against the ids, so sorting by rotation gives 2, 1 and can be told apart from
 * sorting by id.
 */
const home = { partid: 1, ih: true, rot: 2 }
const away = { partid: 2, ih: false, rot: 1 }

test.each([
  ['basketball', 5, undefined, undefined, [2, 1]],
  ['basketball in world order', 5, undefined, 'WORLD', [1, 2]],
  ['soccer', 2, { mtid: 401 }, undefined, [1, 2]],
  ['a soccer draw market', 2, { mtid: 1 }, undefined, [1, 2, 15145]],
  ['a basketball draw market', 5, { mtid: 1 }, undefined, [2, 1]],
  ['a total', 5, { settings: { format: 'TOTALS' } }, undefined, [15143, 15144]],
  ['a golf total', 10, { format: 'TOTALS' }, undefined, [2, 1]],
])('participants of %s', (_, spid, marketType, order, partids) => {
  // Integer keys are listed in ascending order, so home comes out of this record first; an
  // expected 2, 1 therefore proves a real reordering. Golf keeps its rotation order even for a
  // total.
  const ordered = getOrderedParticipants({ spid, participants: { 2: away, 1: home } }, marketType, order)
  expect(ordered.map((participant) => participant?.partid)).toEqual(partids)
})

test('a total keeps the real participants behind its options', () => {
  const ordered = getOrderedParticipants({ spid: 5, participants: [home, away] }, { format: 'TOTALS' })
  // The options carry the ids of Over and Under, and the away side, first in American order,
  // stands behind Over.
  expect(ordered.map((participant) => participant?.realpartid)).toEqual([2, 1])
})

const player = (fn: string | undefined, lnam: string): ParticipantRecord => ({ source: { fn, lnam } })
const alex = player('Alex', 'Rivers')
const pair: ParticipantRecord = { source: { participants: [alex, player('Sam', 'Castell')] } }
const team: ParticipantRecord = { source: { nam: 'Harbor City', abbr: 'HAR' } }

test('names of players, pairs and teams', () => {
  expect(getParticipantName(alex)).toBe('Alex Rivers')
  expect(getParticipantName(pair)).toBe('A. Rivers / S. Castell')
  expect(getParticipantName(pair, undefined, true)).toBe('A. Riv / S. Cas')
  // The fourth argument lifts the rule that this league shows abbreviations.
  expect([getParticipantName(team, 3), getParticipantName(team, 3, false, true)]).toEqual(['HAR', 'Harbor City'])
  expect([getParticipantShortName(alex, 'SM'), getParticipantShortName(alex, 'MD')]).toEqual(['A. Riv', 'A. Rivers'])
  expect(getParticipantShortName(pair)).toBe('A. Riv/S. Cas')
  expect([getParticipantShortName(team), getParticipantShortName(team, 'SM', true)]).toEqual(['HAR', 'Harbor City'])
  expect(getTennisNameForDoubles(pair.source)).toBe('A. Rive... / S. Cast...')
  expect(getParticipantName(null)).toBe('')
})

test('a view counts both parts of the season, and a missing side is an empty view', () => {
  const row = (grp: string, stat: string, val: string) => ({ grp: `wlp-result-${grp}`, stat, val })
  // The second regular win row, 99, must be ignored: 10-5 plus 1-1 makes 11-6.
  const statisticsByGroups = [
    row('reg', 'win', '10'),
    row('reg', 'lose', '5'),
    row('reg', 'win', '99'),
    row('pst', 'win', '1'),
    row('pst', 'lose', '1'),
  ]
  // Only the home side is given, so the away place, first in this order, becomes the empty view.
  const [missing, view] = getParticipants({
    spid: 5,
    participants: [{ ...home, source: { nam: 'A', statisticsByGroups } }],
  })
  expect(view).toMatchObject({ name: 'A', record: '11-6', pitcher: null, winLosePush: { reg: { label: '10-5' } } })
  expect(missing).toMatchObject({ name: '', shortName: '', record: null, players: [] })
  expect(getParticipants({ participants: [] })).toEqual([])
})
