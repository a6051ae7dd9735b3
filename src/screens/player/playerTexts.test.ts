/*
 * Checks the texts of a player's header and of his props: next game, injury, and what happens when
 * data is missing. `describePlayer` builds the smallest answer that the tested function accepts,
 * so a case names just the part that it is about.
 */
import type { PlayerDetails } from '@/services/eventData/details'
import { getPlayerHeadshotInfo, getPropsHeader } from './playerTexts'

const TEAM = 4
const EASTERN = 'US/Eastern'
// Midnight UTC: the evening before in the user's zone.
const DECEMBER_6 = Date.UTC(2026, 11, 6, 0, 30)

const rival = { eid: 7, partid: 9, source: { tmid: 9, nam: 'Houston', sn: 'HOU Rockers' } }
const own = { eid: 7, partid: TEAM, source: { tmid: TEAM, nam: 'Boston' } }

/**
 * Without arguments there is neither a next game nor an injury; an empty list of participants
 * gives a game without an opponent.
 */
const describePlayer = (participants?: object[], injuries?: object, player: object = { fn: 'Ivo', lnam: 'Top' }) =>
  getPlayerHeadshotInfo(
    {
      team: { tmid: TEAM, abbr: 'BOS' },
      playerDetails: {
        nextEvent: participants && { eid: 7, dt: DECEMBER_6, participants },
        teamRoster: { player, injuries },
      },
    } as PlayerDetails,
    EASTERN,
  )

// The opponent stands first or last in the list, since he must be found by team id and not by
// place. 00:30 UTC is 19:30 of December 5 in the east.
test.each([
  ['an opponent at home', [{ ...own }, { ...rival, ih: true }], 'Dec 5 at Houston'],
  ['an opponent who travels', [{ ...rival, ih: false }, own], 'Dec 5 vs Houston'],
  ['an opponent without a name', [{ ...rival, source: { tmid: 9, sn: 'HOU' } }], 'Dec 5 vs HOU'],
  ['no opponent yet', [own], undefined],
  ['no next game', undefined, undefined],
])('next game: %s', (_, participants, label) => {
  expect(describePlayer(participants)?.nextEventLabel).toBe(label)
})

test('an injury by its code, one that nobody knows, and none', () => {
  // The same moment gives December 6 here, because return dates are formatted in UTC.
  const known = describePlayer([], { stt: 'IR', prio: 1, retdt: DECEMBER_6 })
  expect(known).toMatchObject({ injuryStatus: 'Injury Reserve', returnDate: 'Est. Return Dec 6, 2026' })
  expect(describePlayer([], { stt: 'GTD' })).toMatchObject({ injuryStatus: 'GTD', labelColor: 'red', returnDate: '' })
  expect(describePlayer()).toMatchObject({ injuryStatus: '', returnDate: '', isHighestPriority: false })
})

test('nobody is described without his team or his name', () => {
  expect(getPlayerHeadshotInfo({}, EASTERN)).toBeUndefined()
  expect(getPlayerHeadshotInfo({ team: { tmid: TEAM }, playerDetails: { teamRoster: {} } }, EASTERN)).toBeUndefined()
})

test('the props are titled with the opponent of the game in which the player was picked', () => {
  const participants = [
    { tmid: TEAM, participant: 'Boston' },
    { tmid: 9, participant: 'Houston' },
  ]
  // These participants carry `tmid` and `participant` themselves, not within a `source` as those
  // of `nextEvent` do.
  const event = { eid: 7, lid: 5, spid: 5, seid: 1, es: 'scheduled', dt: DECEMBER_6, participants }
  expect(getPropsHeader({ name: 'Ivo Top', event, tmid: TEAM, timezone: EASTERN })).toEqual({
    title: 'Ivo Top Props:',
    subtitle: 'Dec 5th vs Houston',
  })
})
