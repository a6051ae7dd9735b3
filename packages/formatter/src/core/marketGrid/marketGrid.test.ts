/*
 * Exercises the grid rows, the section headers and the merged lines through the folder's index.
 * Each group builds its own small fixtures, with prices chosen to bring out ties, missing prices
 * and repeated lines. Expected labels and titles are written out in full, so a change in wording
 * or order shows up here as well as a change in the choice of lines.
 */
import type { LineRecord } from '../../wire'
import {
  fillMarketHeader,
  getBookLineCells,
  getEventPageTitle,
  getMarketGridRows,
  getMarketHeaderLogo,
  getMergedLinePair,
  getMergedLinesBySportsbook,
} from '.'

/**
 * Puts all lines into a single entity under key 77, the shape that the row functions read.
 */
const groupOf = (...lines: LineRecord[]) => ({ 77: [{ lines }] })

describe('grid rows', () => {
  // Ids follow the position: Cole 1, Ash 2, Bell 3, Dow 4. The names are not in alphabetical
  // order, so sorting by name has something to do.
  const participants = ['Cole', 'Ash', 'Bell', 'Dow'].map((name, index) => ({
    name,
    sortedCriteria: name,
    partid: index + 1,
  }))
  // Cole and Bell tie at 3, Ash costs 5, and Dow has just a current line without a price. Cole has
  // two lines at account 8, of which the first, at 3, must win.
  const lines = {
    bestLines: groupOf({ partid: 1, pri: 3, paid: 8 }, { partid: 2, pri: 5 }, { partid: 3, pri: 3 }),
    openingLines: groupOf({ partid: 1, pri: 2.5 }),
    currentLines: groupOf({ partid: 1, paid: 8, pri: 3 }, { partid: 1, paid: 8, pri: 9 }, { partid: 4, paid: 8 }),
  }
  const section = {
    eventItemKey: 77,
    oddsFormat: 'Decimal',
    lines,
    participants,
    sportsbooks: [{ paid: 8, nam: 'Book' }],
  }
  const namesOf = (rest: object) => getMarketGridRows({ ...section, ...rest }).map(({ name }) => name)

  test('orders by name, or by price with the favourite first', () => {
    expect(namesOf({})).toEqual(['Ash', 'Bell', 'Cole', 'Dow'])
    // Bell comes before Cole because equal prices fall back to the criteria; Dow has no best price
    // and goes last, but is not dropped.
    expect(namesOf({ isCompetition: true })).toEqual(['Bell', 'Cole', 'Ash', 'Dow'])
    // Nothing is stored under key 78, so all four options lose their rows.
    expect(namesOf({ eventItemKey: 78 })).toEqual([])
  })

  test('words the best, opening and book lines of an option', () => {
    // Index 2 is Cole, third in the order by name.
    const row = getMarketGridRows({ ...section, playerName: 'Team ' })[2]
    expect(row).toMatchObject({
      id: '77-1',
      logo: '',
      bestLine: { label: '3.00', sportsbookName: 'Book' },
      opener: { label: '2.50' },
      lines: { 8: { label: '3.00', raw: { participantName: 'Team Cole', bettingOption: 'Cole' } } },
    })
    const option = { participantName: 'Team Cole', bettingOption: 'Cole', partid: 1, eventItemKey: 77 }
    // The function for a single option must give the very cells that the grid holds for it.
    expect(getBookLineCells({ ...option, currentLines: lines.currentLines, oddsFormat: 'Decimal' })).toEqual(row.lines)
  })

  test('keeps the order of fixed options', () => {
    // Price order is asked for and the prices differ, yet the fixed order has to stay.
    const bestLines = groupOf({ partid: 566016, pri: 1.2 }, { partid: 566015, pri: 4 })
    expect(namesOf({ bettingOptionType: 'YESNO', isCompetition: true, lines: { bestLines } })).toEqual(['Yes', 'No'])
  })
})

describe('section headers', () => {
  // "$&" has a special meaning in the replacement text of String.replace, where it inserts the
  // match. The name must come out unchanged, so a header filled by plain text replacement would
  // fail here.
  const players = { 5: { name: 'Abc $& Defgh' } }
  // The second side has no short name, so its full name has to appear in "AAA vs BBB".
  const sides = [{ shortName: 'AAA' }, { name: 'BBB' }]
  // Months count from 0, so this is 6 September at 00:20 UTC. The expected title shows 8:20 PM on
  // 09/05, four hours behind and on the day before.
  const start = Date.UTC(2024, 8, 6, 0, 20)

  // Logo and headshot placeholders must vanish from the title without leaving blanks at its start.
  test.each([
    ['$conferenceLogo $season $division Division', '2024-2025 East Division'],
    ['$playerHeadshot $playerName - $shortEventDescription', 'Abc $& Defgh - AAA vs BBB - THU 09/05 8:20 PM'],
    ['$teamLogo $teamName $marketName', 'Abc $& Defgh MVP'],
  ])('fills "%s"', (marketGroupHeader, title) => {
    const market = { marketGroupHeader, name: 'MVP' }
    const seasons = { 3: { fullSenam: '2024-2025' } }
    // 5 and 3 are the keys into `players` and `seasons`.
    expect(fillMarketHeader(market, start, null, 5, 3, seasons, players, sides, { name: 'East' })).toBe(title)
  })

  test('picks logos and page titles', () => {
    // With both placeholders in the header, the league image wins over the headshot.
    expect(getMarketHeaderLogo({ marketGroupHeader: '$leagueLogo $playerHeadshot' }, 5, 'league.png')).toBe(
      'league.png',
    )
    expect(getMarketHeaderLogo({ marketGroupHeader: '$playerHeadshot ' }, 5, '')).toContain('generic-player.png')
    // A team header without a team image gives "", even though a league image is passed in.
    expect(getMarketHeaderLogo({ marketGroupHeader: '$teamLogo ' }, 5, 'league.png')).toBe('')
    // The short title cuts the last name to three letters after the initial; an event market,
    // tested next, gets no title at all.
    expect(getEventPageTitle({ marketGroup: 'player' }, { name: 'Abc Defgh' })?.shortTitle).toBe('A. Def')
    expect(getEventPageTitle({ marketGroup: 'event' }, { name: 'Abc Defgh' })).toBeUndefined()
  })
})

describe('merged lines', () => {
  const sides = [{ partid: 1 }, { partid: 2 }]
  // Lines of other market types must be ignored, such as the one with `mtid` 83 and price 9 below.
  const mtids = [401, 402]
  const line = (partid: number, mtid: number, adj: number, pri: number): LineRecord => ({
    partid,
    mtid,
    adj,
    pri,
    paid: 8,
  })
  // The same total from both sides: the second is the cheaper one, at 1.87 against 1.95.
  const totals = [line(15143, 402, 45, 1.95), line(15144, 402, 45, 1.87)]

  test("puts the total's cheaper side in the underdog's place", () => {
    const lines = [line(1, 83, 0, 9), line(1, 401, -7, 1.9), line(2, 401, 7, 1.9), ...totals]
    // Participant 1 gives seven points and keeps the spread. Participant 2 is the underdog, and
    // the cheaper total takes that place: `partid` becomes 2 while `realpartid` keeps 15144.
    const [total, spread] = getMergedLinePair(lines, sides, 'HANDICAP', mtids)
    expect(total).toMatchObject({ partid: 2, realpartid: 15144, format: 'TOTALS', useRealPartid: true, pri: 1.87 })
    expect(spread).toMatchObject({ partid: 1, adj: -7, format: 'HANDICAP' })

    // A second account with every price at 2, which makes the two totals tie.
    const other = lines.map((each) => ({ ...each, paid: 9, pri: 2 }))
    const bySportsbook = getMergedLinesBySportsbook([...lines, ...other], sides, 'HANDICAP', mtids)
    // The result is keyed by participant and then by account, and each account is merged on its
    // own.
    expect(bySportsbook[2][8]).toEqual([total])
    expect(bySportsbook[1][8]).toEqual([spread])
    // At account 9 neither total is cheaper, so the one that comes first is taken.
    expect(bySportsbook[2][9][0]).toMatchObject({ realpartid: 15143, pri: 2 })
  })

  test('gives a tie to the first participant, also without totals', () => {
    // Equal spreads of 0 at equal prices name no favourite, and there is no total to put in the
    // underdog's place, so the pair follows the order of the participants.
    const lines = [line(1, 401, 0, 1.9), line(2, 401, 0, 1.9)]
    expect(getMergedLinePair(lines, sides, 'HANDICAP', mtids)).toMatchObject([{ partid: 1 }, { partid: 2 }])
  })
})
