/*
 * Feeds injury records through the report, grouping, season and news builders. A factory supplies
 * a complete record, and each test overrides just the fields it is about. Dates are fixed in UTC
 * while the display zone is US/Eastern, so a mix-up of the two zones shows as a shifted day.
 */
import { getInjuriesInfo, getInjuryDetail, getInjuryReport, getSeasonInjuries, type InjuryRecord } from './injuries'

const timezone = 'US/Eastern'
/**
 * Months count from 0 in `Date.UTC`, so 9 is October and `day(1)` is midnight UTC on 1 October
 * 2023.
 */
const day = (date: number) => Date.UTC(2023, 9, date)

const makeInjury = (lnam: string, fields: InjuryRecord = {}, ppsn: string | null = 'QB'): InjuryRecord => ({
  pid: 1,
  tmid: 10,
  newsdate: day(1),
  stt: 'Out',
  teamRosterPlayer: {
    player: { fn: 'Al', lnam, hsurl: 'face.png' },
    teamRoster: { pnum: 0, ppid: 7, ppnam: 'Quarterback', ppsn },
  },
  ...fields,
})

// Later tests would otherwise run on the clock that the first one freezes.
afterEach(() => jest.useRealTimers())

test('a report tells the player, the status and when he may be back', () => {
  jest.useFakeTimers({ now: day(1) + 3 * 3_600_000 })
  const injury = makeInjury('Rivers', { stt: 'PUP-P', prio: 1, det: 'UNDEFINED', retdt: '2023-10-05T00:00:00Z' })
  // The news of midnight UTC reads 20:00 on the day before in US/Eastern, while the return date
  // stays on 5 October because it is written in UTC.
  expect(getInjuryReport(16, timezone, injury)).toMatchObject({
    playerNumber: 0,
    playerImage: 'face.png?d=100x100',
    playerStatus: 'Preseason PUP',
    statusColor: 'red',
    isHighestPriority: true,
    injuryDetail: 'Not Specified',
    returnDate: 'October 5, 2023',
    shortReturnDate: 'Oct 5, 2023',
    isoReturnDate: '2023-10-05 0:00',
    relativeTime: '3 hours ago',
    isoRelativeTime: '2023-09-30 20:00',
  })
  expect(getInjuryReport(5, timezone, { pid: 1, stt: 'Odd' })).toMatchObject({
    playerImage: null,
    playerStatus: 'Odd',
    statusColor: 'red',
    returnDate: null,
    relativeTime: null,
  })
  expect(() => getInjuryReport(16, timezone, {})).toThrow()
})

test('the latest news comes first, then the lighter injury, then the name', () => {
  // Abel and Zed tie on date and status, so the name decides between them. Undated news sorts
  // last.
  const injuries = [
    makeInjury('Undated', { newsdate: null }),
    makeInjury('Zed'),
    makeInjury('Abel'),
    makeInjury('Quinn', { stt: 'QUESTIONABLE' }),
    makeInjury('Recent', { newsdate: '2023-10-02T00:00:00Z' }),
    makeInjury('Elsewhere', { tmid: 20 }),
  ]
  const byTeam = getInjuriesInfo({ lid: 16, timezone, injuries, teamsByID: { 10: { nam: 'Owls' } } })
  expect(byTeam[10].map(({ playerLastName }) => playerLastName)).toEqual(['Recent', 'Quinn', 'Abel', 'Zed', 'Undated'])
  expect([byTeam[10][0].teamName, byTeam[20][0].teamName]).toEqual(['Owls', undefined])
})

test('the filters offer every team and each position once', () => {
  const teams = [
    { tmid: 20, nam: 'Owls' },
    { tmid: 10, nam: 'Hawks' },
  ]
  // A and B share a position, which must be offered once; C has no short name for its position; D
  // belongs to team 30, which is not among the given teams but still gets its group.
  const injuries = [
    makeInjury('A'),
    makeInjury('B'),
    makeInjury('C', { tmid: 20 }, null),
    makeInjury('D', { tmid: 30 }),
  ]
  const season = getSeasonInjuries({ lid: 16, timezone, teams, injuries })
  expect(season.teamOptions).toEqual([
    { tmid: 10, name: 'Hawks' },
    { tmid: 20, name: 'Owls' },
  ])
  expect(season.positionOptions).toEqual([{ ppid: 7, name: 'Quarterback', shortName: 'QB' }])
  expect(Object.keys(season.injuriesByTeam)).toEqual(['10', '20', '30'])
  // The given array must keep its order, although the options come back sorted.
  expect(teams[0].tmid).toBe(20)
})

test('news items keep an absent date absent', () => {
  // Midnight UTC on 5 October is still the evening of 4 October in US/Eastern.
  expect(getInjuryDetail(timezone, { hl: 'Knee soreness', date: day(5) })).toMatchObject({
    title: 'KNEE SORENESS',
    date: 'Oct 4, 2023',
  })
  expect(getInjuryDetail(timezone, { not: 'Out' })).toMatchObject({ title: '', date: undefined })
})
