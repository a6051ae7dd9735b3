/*
 * Builds line history tables for a totals and a spread market and checks dates, labels, column
 * names and the opener. Times are minutes from the epoch in UTC, so expected dates can be read
 * straight from the numbers.
 */
import { getLineHistory } from './lineHistory'

const OVER = 15143
const UNDER = 15144
const MINUTE = 60_000

const line = (partid: number, tim: number | null, ap: number) => ({
  eid: 5,
  mtid: 402,
  paid: 1,
  partid,
  tim,
  ap,
  pri: 2,
  adj: 45,
})
const options = [
  { partid: OVER, realpartid: 21, source: { nam: 'Hawks', abbr: 'HWK' } },
  { partid: UNDER, realpartid: 22, source: { nam: 'Owls', abbr: 'OWL' } },
]
/**
 * In the newest moment the latest time is minute 12, so its row reads 12:12 although the OVER line
 * is from minute 10. UNDER has a line of its own there, so the -115 line under 22 is not used.
 */
const history = {
  lineHistory: [
    { lines: [line(OVER, 10 * MINUTE, -105), line(22, 12 * MINUTE, -115), line(UNDER, null, 999)] },
    { lines: [line(OVER, 0, -110)] },
  ],
  event: { eid: 5, spid: 4 },
  paid: 1,
  participants: options,
  marketType: { name: 'Total', format: 'TOTALS', mtid: 402 },
  oddsFormatType: 'American',
  timezone: 'UTC',
}
const labels = ({ lines }: { lines: { label: string }[] }) => lines.map(({ label }) => label)

test('a row for each change, dated by the latest line of its moment', () => {
  const table = getLineHistory({ ...history, avoidFirstRowDuplication: true })
  expect(table.participants).toEqual(['OVER', 'UNDER'])
  expect(table.lines.map(({ date }) => date)).toEqual(['01/01 12:12 am', '01/01 12:00 am'])
  // UNDER has one line against two for OVER, so its cell in the older row is a dash.
  expect(table.lines.map(labels)).toEqual([
    ['o45 -105', 'u45 +999'],
    ['o45 -110', '-'],
  ])
  expect(table.opener).toMatchObject({ key: '', date: '01/01 12:00 am' })
  expect(labels(table.opener)).toEqual(['o45 -110', '-'])
})

test('lines under the team of a pseudo participant count when it has none of its own', () => {
  // One moment gives two equal rows here, because the first row is repeated unless
  // `avoidFirstRowDuplication` is set.
  const lineHistory = [{ lines: [line(21, 0, -110), line(22, 0, -120)] }]
  const table = getLineHistory({ ...history, lineHistory })
  expect(table.lines.map(({ lines }) => lines.map(({ raw }) => raw.price))).toEqual([
    ['-110', '-120'],
    ['-110', '-120'],
  ])
})

test('a market without history has names and an empty opener', () => {
  // The held lines are for market 402, so asking for 401 finds none.
  const marketType = { name: 'Spread', format: 'HANDICAP', mtid: 401 }
  const table = getLineHistory({ ...history, marketType })
  expect(table).toMatchObject({ participants: ['HWK', 'OWL'], lines: [], opener: { date: '' } })
  expect(labels(table.opener)).toEqual(['-', '-'])
  const [single] = options
  expect(getLineHistory({ ...history, participants: [single] }).participants).toEqual(['Hawks'])
})
