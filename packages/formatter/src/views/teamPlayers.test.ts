/*
 * Checks lineups, rosters and depth charts against small hand-made inputs. The tests call the
 * public functions and compare names, order and fallbacks. Two helpers build the inputs: makeEntry
 * for roster records and depth for the players of one position.
 */
import { getDepthChart, type DepthEntry } from './depthChart'
import { getLineups } from './lineups'
import { getRosterTable, type RosterPlayerRecord } from './roster'

test('lineups follow the positions of basketball and leave out the bench', () => {
  const lineups = ['C', 'PG', 'SF', 'G', 'SG', 'PF', 'B'].map((sn) => ({ tmid: 1, position: { sn } }))
  const injuries = [
    { tmid: 1, stt: 'IR', teamRosterPlayer: { player: { fn: 'Ada', lnam: 'Vale' } } },
    { tmid: 1, stt: 'Odd' },
  ]
  const getPositions = (spid: number) =>
    getLineups({ lineups, injuries, spid }).lineups[1].map(({ positionShortName }) => positionShortName)
  // Sport 5 rearranges the positions from guard to center, while sport 6 keeps the order of the
  // input. Both drop "B".
  expect(getPositions(5)).toEqual(['G', 'PG', 'SG', 'SF', 'PF', 'C'])
  expect(getPositions(6)).toEqual(['C', 'PG', 'SF', 'G', 'SG', 'PF'])
  // Without a spid the injuries are still listed. The second one has no player and an unmapped
  // status, so its name is undefined and the raw text "Odd" comes through.
  expect(getLineups({ lineups, injuries }).injuries[1]).toMatchObject([
    { playerName: 'A. Vale', status: { text: 'Injury Reserve', color: 'red' } },
    { playerName: undefined, status: { text: 'Odd', color: 'red' } },
  ])
})

/**
 * The extra fields are spread last and can replace the names. The lower-case "mary" lets results
 * such as "M. Zed" and "Mary" prove the capital letter too.
 */
const makeEntry = (ppsn: string, lnam: string, player = {}): RosterPlayerRecord => ({
  ppsn,
  player: { fn: 'mary', lnam, ...player },
})

test('a football roster is told by unit, any other by name', () => {
  const rosters = [makeEntry('K', 'Toe'), makeEntry('WR', 'Ash'), makeEntry('QB', 'Zed'), makeEntry('??', 'Odd')]
  const getNames = (lid: number) =>
    Object.entries(getRosterTable({ lid, rosters })).map(([group, rows]) => [group, rows.map((row) => row.playerName)])
  // The order of the groups doesn't matter in this comparison, but the order within a unit does:
  // the quarterback Zed comes before the receiver Ash, so names don't decide it.
  expect(Object.fromEntries(getNames(16))).toEqual({
    OFFENSIVE: ['M. Zed', 'M. Ash'],
    SPECIAL: ['M. Toe'],
    OTHER: ['M. Odd'],
  })
  // Compared as entries, which also proves that there is exactly one group.
  expect(getNames(5)).toEqual([['PLAYERS', ['M. Ash', 'M. Odd', 'M. Toe', 'M. Zed']]])
})

test('what a roster row shows of a player', () => {
  // The clock stands one day before the birthday of 2 January, so 2024 - 1990 = 34 has to come out
  // as 33.
  jest.useFakeTimers({ now: Date.UTC(2024, 0, 1) })
  const genericFace = 'https://images/headshots-original/generic-player.png'
  const rosters = [
    makeEntry('G', '', { hei: 74, wei: 0, bd: '1990-01-01', hsurl: genericFace }),
    { ...makeEntry('G', 'Smith', { bd: Date.UTC(1990, 0, 2), wei: 200, hsurl: 'face' }), injuries: { prio: 1 } },
    {},
  ]
  // Smith leads although the input has him second: the first record has an empty last name and
  // sorts as "mary", after the capital S. The record without a player comes last.
  expect(getRosterTable({ lid: 5, rosters }).PLAYERS).toMatchObject([
    { playerName: 'M. Smith', playerAge: 33, playerWeight: '200 lbs', isInjuryPriority: true },
    { playerName: 'Mary', playerHeight: '6’2”', playerWeight: '-', playerAge: '-', playerHeadshot: null },
    { playerName: undefined, playerHeadshot: null, isInjuryPriority: false },
  ])
  jest.useRealTimers()
})

/**
 * Called without arguments it supplies one player, so the position counts as filled. An empty
 * position has to be written as [], as CENTER is below.
 */
const depth = (...entries: DepthEntry[]) => (entries.length > 0 ? entries : [{ player: { fn: 'Al', hsurl: 'face' } }])

test('a depth chart fills two columns in the order of play', () => {
  const offense = {
    TIGHT_END: depth(),
    WIDE_RECEIVER: depth(),
    QUARTERBACK: depth(),
    RUNNING_BACK: depth(),
    CENTER: [],
  }
  const dataByTeams = {
    10: { roles: { OFFENSE: offense, DEFENSE: { SAFETY: depth(), NOSE_TACKLE: depth() } } },
    20: {},
  }
  const getPositions = (isMobile: boolean) =>
    getDepthChart({ lid: 16, isMobile, dataByTeams })[10].map(({ role, positions: { left, right } }) => [
      role,
      left.map(({ position }) => position),
      right.map(({ position }) => position),
    ])
  // The four filled positions are shared out two to a column, and CENTER gets no place because it
  // has no players.
  expect(getPositions(false)).toEqual([
    ['OFFENSE DEPTH CHART', ['QUARTERBACK', 'WIDE RECEIVER'], ['RUNNING BACK', 'TIGHT END']],
    ['DEFENSE DEPTH CHART', ['NOSE TACKLE'], ['SAFETY']],
  ])
  // On mobile everything goes into the left column and the right one stays as an empty list.
  expect(getPositions(true)[1]).toEqual(['DEFENSE DEPTH CHART', ['NOSE TACKLE', 'SAFETY'], []])
  // A team without roles keeps its key and gets an empty list.
  expect(getDepthChart({ lid: 16, isMobile: true, dataByTeams })[20]).toEqual([])
})

test('the players of a depth chart', () => {
  const entry = { order: 1, player: { fn: 'Al', hsurl: 'face' }, injuries: { pid: 5, stt: 'QUESTIONABLE' } }
  // The data stays the same and only the league changes, so differences between the results come
  // from the league id.
  const getPosition = (lid: number) =>
    getDepthChart({
      lid,
      isMobile: true,
      dataByTeams: { 1: { roles: { POSITIONS: { GOALTENDER: depth(entry, {}) } } } },
    })[1][0].positions.left[0]
  const goalie = getPosition(7)
  // League 7 shows GOALTENDER as "GOALIE" and names three statistics, whereas league 3 below has
  // none for the same position.
  expect(goalie).toMatchObject({ position: 'GOALIE', statistics: [{ key: 'GP' }, { key: 'W' }, { key: 'L' }] })
  expect(goalie.players[0]).toMatchObject({
    order: 1,
    player: { fn: 'Al', hsurl: null },
    injury: { pid: 5, playerStatus: 'Questionable', statusColor: 'geebung' },
  })
  // An entry without injuries still carries an injury object, only an empty one.
  expect(goalie.players[1].injury).toEqual({})
  // The headshot "face" gets a size in league 16, though it was null in league 7.
  expect(getPosition(16).players[0].player.hsurl).toBe('face?d=100x100')
  expect(getPosition(3).statistics).toEqual([])
})
