/*
 * Runs the trend, statistics and header builders on small hand-made rows and compares what comes
 * back. Most expectations pick out a few fields, so they pin order, selection and sums rather than
 * whole records. No state is shared between the tests.
 */
import { formatGameTrends } from './gameTrends'
import { getStatisticsHeader } from './statisticsHeader'
import { getParticipantScore, updateStatistics } from './statisticUpdates'

test('trends are told in their order, other statistics not at all', () => {
  // The sequence numbers arrive as text. Compared as text, '10' would come before '2'; as numbers,
  // 2 comes first, which the expected order relies on.
  const rows = [
    { stat: 'ats-trend', idty: '10', val: 'last' },
    { stat: 'ats-trend', idty: '2', val: 'first' },
    { stat: 'win', idty: '1', val: '1' },
  ]
  const { atsTrends, headTrends } = formatGameTrends(rows)
  expect(atsTrends.map(({ trend, idty }) => [trend, idty])).toEqual([
    ['first', 2],
    ['last', 10],
  ])
  expect(headTrends).toEqual([])
  expect(formatGameTrends()).toEqual({ atsTrends: [], headTrends: [] })
})

test('the newest update of a statistic replaces the held row, whatever its sequence', () => {
  const row = (val: string, sequence: number, idty = '1', entrid = 23) => ({
    grp: 'g',
    stat: 's',
    idty,
    entrid,
    val,
    sequence,
  })
  // The last two rows differ in `val` alone, so they stand for the same statistic, and the first
  // of them is kept even when there are no updates.
  const held = [row('held', 12), row('other', 1, '12', 3), row('repeated', 1, '12', 3)]
  // Sequence 9 beats 5 among the updates and then replaces the held row, although that one carries
  // 12.
  const values = updateStatistics([row('older', 5), row('newer', 9)], held).map(({ val }) => val)
  expect(values).toEqual(['newer', 'other'])
  expect(updateStatistics(undefined, held).map(({ val }) => val)).toEqual(['held', 'other'])
})

test('a participant’s score is found by its exact id', () => {
  expect(getParticipantScore([{ partid: 8 }, { partid: 7 }], 7)).toEqual({ partid: 7 })
  expect(getParticipantScore([{ partid: 8 }], 7)).toBeUndefined()
  expect(getParticipantScore(null, 7)).toBeNull()
})

test('the statistics header sums the points of all games', () => {
  const event = {
    spid: 4,
    participants: [
      { partid: 1, ih: true, source: { nam: 'Owls' } },
      { partid: 2, ih: false, source: { nam: 'Hawks' } },
    ],
  }
  const marketType = { mtid: 83 }
  const teamStatistics = [
    { stat: 'roadscore', partid: 1, val: '10' },
    { stat: 'homescore', partid: 1, val: '14' },
    { stat: 'wins', partid: 1, val: '3' },
  ]
  const header = getStatisticsHeader({ marketType, teamStatistics, event })
  // Owls get 10 + 14 = 24, with `wins` left out of the sum; Hawks have no rows and get null rather
  // than 0.
  expect(header.map(({ name, score }) => [name, score])).toEqual([
    ['Hawks', null],
    ['Owls', 24],
  ])
  const crowded = { ...event, participants: [...event.participants, { partid: 3 }] }
  expect(() => getStatisticsHeader({ marketType, event: crowded })).toThrow()
})
