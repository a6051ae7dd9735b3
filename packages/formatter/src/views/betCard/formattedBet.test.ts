/*
 * Checks the texts of single bets and parlays through the folder's public functions. A team game
 * and a tennis match serve as events, and the format helper supplies a complete default line, so
 * that a case names just the fields it is about. The same line goes through both paths, for the
 * user's own bets and for those of a linked account.
 */
import type { EventRecord, ParticipantRecord } from '../../wire'
import { getFormattedBet, getFormattedParlay, type FormattedBetArguments } from '.'

/**
 * The eid has to be set, because participants without one are not taken for teams.
 */
const side = (partid: number, ih: boolean, source: ParticipantRecord['source']) => ({ eid: 5, partid, ih, source })
/**
 * The scores are present although the game is only scheduled, so the first case below shows that
 * they are held back until the status is final.
 */
const game: EventRecord = {
  eid: 5,
  spid: 4,
  es: 'scheduled',
  participants: [
    side(1, true, { nam: 'South Bay Owls', abbr: 'SBO' }),
    side(2, false, { nam: 'North City Hawks', abbr: 'NCH' }),
  ],
  marketTypes: [{ mtid: 402, settings: { format: 'TOTALS' } }],
  scores: [
    { partid: 1, pn: 1, val: '17' },
    { partid: 2, pn: 1, val: '21' },
  ],
}
const match: EventRecord = {
  eid: 5,
  spid: 8,
  participants: [side(1, true, { fn: 'Ada', lnam: 'Valen' }), side(2, false, { fn: 'Eva', lnam: 'Foxley' })],
}
/**
 * The default line backs partid 2, the away side in both events. Fields of the given line replace
 * the defaults, and args does the same for the other arguments.
 */
const format = (line: FormattedBetArguments['line'], event: Partial<EventRecord> = game, args: object = {}) =>
  getFormattedBet({
    line: { partid: 2, pri: 2.5, ap: 150, stake: 25, toWinAmount: 1250.5, ...line },
    event,
    isParlay: false,
    isPending: false,
    oddsFormat: 'American',
    isCustomBet: true,
    ...args,
  })

// The away side leads in the default game, while soccer and tennis put the home side first.
test.each<[string, Partial<EventRecord>, string, string]>([
  ['a game to come', game, 'NCH at SBO', 'NCH  -  SBO'],
  ['a finished game', { ...game, es: 'complete' }, 'NCH at SBO', 'NCH 21 - 17 SBO'],
  ['soccer', { ...game, spid: 2 }, 'SBO at NCH', 'SBO  -  NCH'],
  ['tennis', match, 'A. Val vs E. Fox', 'A. Val  -  E. Fox'],
  ['a competition', { ...game, ic: true, des: 'The Cup' }, 'The Cup', 'The Cup'],
  ['an event that is not loaded', {}, '', ''],
])('%s is named', (_, event, eventMatchup, eventDescription) => {
  expect(format({}, event)).toMatchObject({ eventMatchup, eventDescription })
})

test('the name is the team, the tennis player, the option or the prop', () => {
  expect(format({}).participantName).toBe('North City Hawks')
  expect(format({}, match).participantName).toBe('E. Fox')
  // This partid belongs to no participant of the game and is found among the betting options. The
  // mtid leads to the game's TOTALS format, which gives the line its "o".
  expect(format({ partid: 15143, mtid: 402, adj: 45.5 })).toMatchObject({
    participantName: 'Over',
    displayLine: 'o45½ +150',
  })
  expect(format({ isProps: true, participantName: 'Ada Over', marketTypeName: 'Yards' })).toMatchObject({
    participantName: 'Ada Over',
    eventMatchup: 'NCH at SBO Yards',
  })
})

// Cents of .00 are dropped only while the bet is pending: the same stake reads "$25" when open and
// "-$25.00" when lost.
test.each([
  [{ grade: '' }, true, '$25'],
  [{ grade: '', stake: 25.5 }, true, '$25.50'],
  [{ grade: 'WIN' }, false, '$1,250.50'],
  [{ grade: 'WIN', toWinAmount: 1234567 }, false, '$1,234,567.00'],
  [{ grade: 'LOSS' }, false, '-$25.00'],
  [{ grade: 'PUSH' }, false, '$0.00'],
])('the money of %j, pending: %s, is %s', (line, isPending, text) => {
  expect(format(line, game, { isPending }).displayProfit).toBe(text)
})

test('a parlay has a grade of its own, its legs only show theirs', () => {
  expect(format({ grade: 'LOSS' }, game, { isParlay: true }).displayProfit).toBe('LOSS')
  const grade = (...grades: string[]) =>
    getFormattedParlay({ line: { betItems: grades.map((each) => ({ grade: each })), stake: 5 }, isPending: false })
      .grade
  // No legs at all count as a push, since a test of every leg holds for an empty list. A loss
  // outweighs an open leg, and a win outweighs a push.
  expect([grade(), grade('WIN', ''), grade('', 'LOSS'), grade('WIN', 'PUSH')]).toEqual(['PUSH', '', 'LOSS', 'WIN'])
})

test('bets of a linked account are told by their own texts', () => {
  // The event is empty by default, so the matchup has to come from the line itself.
  const synced = (line: FormattedBetArguments['line'], event = {}) => format(line, event, { isCustomBet: false })
  const prop = {
    betType: 'prop',
    matchupDescription: 'NCH at SBO',
    marketGroupName: 'Q1',
    bookDescription: 'Ada Vale yards',
    propDetails: { player: 'Ada Vale', metricSpecial: 'Yards' },
  }
  // The segment brings a space of its own after the seven of the line break, so "- Q1" stands one
  // column further in than the player.
  expect(synced(prop)).toMatchObject({
    participantName: 'NCH at SBO - Yards\n        - Q1\n       - Ada Vale',
    eventMatchup: '',
  })
  // The incomplete mark is looked at before the bet type, so the book's description wins over the
  // composed prop text.
  expect(synced({ ...prop, incomplete: true }).participantName).toBe('Ada Vale yards')
  expect(
    synced({ position: 'Hawks', matchupDescription: 'NCH at SBO', marketType: 'spread', adj: -3.5 }),
  ).toMatchObject({
    participantName: 'Hawks',
    eventMatchup: 'NCH at SBO',
    displayLine: '-3½ +150',
  })
})
