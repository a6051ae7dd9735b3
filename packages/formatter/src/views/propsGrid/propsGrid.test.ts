/*
 * Checks the props grid, its compact form and the list of teams with props through the public
 * functions only. The cases share one event, one market and small builders for lines and players,
 * and each case overrides just the fields it is about. Expected labels and titles are written out
 * in full, so they also pin down the formatting done by the core helpers.
 */
import type { EventRecord, LineRecord } from '../../wire'
import { getPlayerPropsFormat, getPropsGridFormat, getPropsGridModalFormat } from '.'

const OVER = 15143
const UNDER = 15144

const event: EventRecord = {
  eid: 5,
  dt: Date.UTC(2024, 0, 14, 0, 30),
  lid: 16,
  spid: 4,
  participants: [
    { partid: 1, ih: true, source: { tmid: 1, nam: 'South Bay Owls', abbr: 'SBO' } },
    { partid: 2, ih: false, source: { tmid: 2, nam: 'North City Hawks', abbr: 'NCH' } },
  ],
}
/**
 * The given fields are spread last, so they replace the defaults.
 */
const line = (fields: object) => ({ mtid: 9, paid: 1, pri: 1.909, ap: -110, adj: 250.5, tim: 3, ...fields })
/**
 * One line on each side, from two different sportsbooks; only the first of them is listed in the
 * shared grid arguments.
 */
const player = (pid: number, fn: string, lnam: string, tmid: number) => ({
  pid,
  fn,
  lnam,
  hsurl: `${pid}.png`,
  lines: [line({ partid: OVER, tmid }), line({ partid: UNDER, tmid, paid: 2 })],
})
const market = {
  mtid: 9,
  name: 'Passing Yards',
  marketGroup: 'player',
  marketGroupHeader: '$playerHeadshot $playerName $marketName',
  bettingOptionType: 'TOTALS',
  format: 'TOTALS',
}
const grid = { event, market, oddsFormat: 'American', sportsbooks: [{ paid: 1, nam: 'Book' }] }

// Zoe Ash has current lines only and must still get a row. The order comes from the team first and
// the name second: both players of team 2 precede Ada Vale of team 1, although her name sorts
// first.
test('players with lines of any kind have a row, the visitors first', () => {
  const rows = getPropsGridFormat({
    ...grid,
    lines: {
      bestLines: [player(7, 'Ada', 'Vale', 1), player(8, 'Eva', 'Fox', 2)],
      currentLines: [player(9, 'Zoe', 'Ash', 2)],
    },
  })
  expect(rows.map(({ header }) => header.title)).toEqual([
    'Eva Fox Passing Yards',
    'Zoe Ash Passing Yards',
    'Ada Vale Passing Yards',
  ])
  const [{ options, id, eid, eventPage, header }, current] = rows
  expect({ id, eid, eventPage, logo: header.logo }).toEqual({
    id: '8',
    eid: '5',
    eventPage: { title: 'Eva Fox', shortTitle: 'E. Fox' },
    logo: '8.png',
  })
  expect(options[0]).toMatchObject({ id: '8-15143', bestLine: { label: 'o250½ -110', sportsbookName: 'Book' } })
  expect(current.options[1].lines[2]).toMatchObject({
    label: 'u250½ -110',
    raw: { participantName: 'Zoe Ash Under', bettingOption: 'Under' },
  })
})

// Each case offers the same three option ids: the two teams and 578429, which the eventTeam cases
// expect as "Neither". A group without a builder of its own, such as "event", shows just the two
// sides. The names are sorted before the comparison, so the order of the options isn't tested.
test.each([
  ['event', false, ['North City Hawks', 'South Bay Owls']],
  ['eventTeam', false, ['Neither', 'North City Hawks', 'South Bay Owls']],
  ['eventTeam', true, ['NCH', 'Neither', 'SBO']],
  ['conferenceTeam', true, ['North City Hawks', 'South Bay Owls']],
])('a market of the group %s offers its options, short: %s', (marketGroup, isPropsV2, names) => {
  const lines = [1, 2, 578429].map((partid) => line({ partid }))
  const [row] = getPropsGridFormat({
    ...grid,
    isPropsV2,
    market: { marketGroup },
    lines: { bestLines: [{ eid: 5, lines }] },
  })
  expect(row.options.map(({ name }) => name).sort()).toEqual(names)
})

// Empty lines are filled with defaults and pass, while an empty market is refused by the argument
// check before any row is built.
test('no lines give no rows, and a call without options fails', () => {
  expect(getPropsGridFormat({ ...grid, lines: {}, leagueLogo: '' })).toEqual([])
  expect(() => getPropsGridFormat({ ...grid, lines: {}, market: {} })).toThrow('market must have at least one field')
})

// Market 10 has no lines under its id and is skipped, which leaves a single row.
test('the compact form takes the markets that have lines', () => {
  const rows = getPropsGridModalFormat({
    ...grid,
    markets: [market, { ...market, mtid: 10 }],
    fallbackLogosByPartid: {},
    lines: { bestLines: { 9: [player(7, 'Ada', 'Vale', 1)] } },
  })
  expect(rows).toHaveLength(1)
  expect(rows[0]).toMatchObject({ header: { title: 'Passing Yards' }, eventPage: { title: 'A. Vale' } })
})

// The zero counter and the null row must disappear, and Ash goes before Young because both have 5.
// League 5 gives no pictures. The two nameless teams are the one with a null roster and the one
// with a null source.
test('teams list the players with props, the most offered first', () => {
  const row = (marketCounter: number, lnam: string, prio = 2) => ({
    marketCounter,
    injuries: { prio },
    player: { fn: 'A', lnam, hsurl: 'face' },
  })
  const team = (nam: string | undefined, roster: unknown) => ({ partid: 1, source: { nam, roster } })
  const teams = getPlayerPropsFormat({
    events: [
      {
        ...event,
        participants: [
          team(undefined, null),
          team('Owls', [row(5, 'Young'), row(0, 'None'), null, row(9, 'Zed', 1), row(5, 'Ash')]),
        ],
      },
      { ...event, lid: 5, dt: null, participants: [team('Hawks', [row(1, 'Day')]), { partid: 2, source: null }] },
    ],
  })
  expect(
    teams.map(({ name, players }) => [name, players.map(({ lastName, image }) => `${lastName} ${image}`)]),
  ).toEqual([
    ['Hawks', ['Day null']],
    ['Owls', ['Zed face?d=100x100', 'Ash face?d=100x100', 'Young face?d=100x100']],
    [undefined, []],
    [undefined, []],
  ])
  expect(teams[1].players[0].isHighestPriority).toBe(true)
})

test('the newest best line of an option goes before the one that it beats, and a line may stand alone', () => {
  // Has no lastUpdate and so stands for a line that didn't arrive live. The live lines reuse their
  // price as the update mark, since any truthy value will do.
  const loaded = line({ partid: OVER, ap: -110 })
  const live = (ap: number, paid: number) => line({ partid: OVER, ap, paid, lastUpdate: ap })
  const labelOf = (lines: LineRecord | LineRecord[]) =>
    getPropsGridFormat({ ...grid, lines: { bestLines: [{ ...player(7, 'Ada', 'Vale', 1), lines }] } })[0].options[0]
      .bestLine.label
  expect(labelOf([loaded, live(105, 1), live(110, 2)])).toBe('o250½ +110')
  expect(labelOf(loaded)).toBe('o250½ -110')
})
