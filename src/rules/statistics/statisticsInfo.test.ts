/*
 * Tests how statistics are matched to settings rows and turned into cells, and how the bar weights
 * come about. The weights are tested directly through defaultGetStatValues. The other cases share
 * one statistic held by two sides, and their fill helper always passes a one-row preview list
 * beside the given rows.
 */
import { formatPercentage } from './formatters'
import { defaultGetStatValues, formatStatisticsToStatisticsInfo, type StatisticSettingRow } from './statisticsInfo'

// With mixed signs the larger magnitude gets the sum of both: 5 and -3 weigh 8 and 3. A swap then
// gives the better value the longer bar, so -3 and -5 weigh 5 and 3. A missing second value counts
// as 0.
it.each([
  [
    [5, -3],
    [8, 3],
  ],
  [
    [-5, 3],
    [3, 8],
  ],
  [
    [3, -3],
    [3, 3],
  ],
  [
    [-3, -5],
    [5, 3],
  ],
  [
    [0, -5],
    [5, 0],
  ],
  [[4], [4, 0]],
])('weighs the values %j as %j', (values, weights) => {
  expect(defaultGetStatValues(values)).toEqual(weights)
})

describe('formatStatisticsToStatisticsInfo', () => {
  const hits = { stat: 'hits', idty: '0', grp: 'box' }
  const rows = [
    { ...hits, partid: 202, val: '6' },
    { ...hits, partid: 101, val: '2' },
  ]
  const row: StatisticSettingRow = { label: 'Hits', statistics: [hits], shouldShowBar: true }
  const fill = (stats: StatisticSettingRow[], options = {}) =>
    formatStatisticsToStatisticsInfo(rows, [{ title: 'Team', stats, previewStats: [row] }], options)

  it('fills a cell for each side', () => {
    // The home partid is text here and a number in the rows; both are converted before they are
    // compared. The bars are shares of 2 + 6 = 8.
    const [section] = fill([row], { homeParticipant: { partid: '101' } })
    expect(section.stats[0].statisticsByParticipants).toEqual({
      101: { erid: undefined, partid: 101, stat: 2, isHome: true, isUnderDog: false, barPercentage: 25 },
      202: { erid: undefined, partid: 202, stat: 6, isHome: false, isUnderDog: false, barPercentage: 75 },
    })
  })

  it('gives back a row whose statistic nobody has, without cells', () => {
    const unknown = { ...row, statistics: [hits, { ...hits, stat: 'errors' }] }
    // The very same object comes back, not a copy with empty cells.
    expect(fill([unknown])[0].stats[0]).toBe(unknown)
  })

  it('leaves out rows of other statuses and sections that keep none', () => {
    const liveOnly = { ...row, es: ['in-progress'] }
    expect(fill([liveOnly, { ...row, omit: true }], { es: 'scheduled' })).toEqual([])
    expect(fill([liveOnly], { es: 'in-progress' })).toHaveLength(1)
  })

  it('takes the preview rows for a preview', () => {
    const [section] = fill([row, row, row], { isPreview: true })
    expect(section.stats).toHaveLength(1)
    // The filled section carries one list under both names, so a reader of either sees the chosen
    // rows.
    expect(section.previewStats).toBe(section.stats)
  })

  it('shows no number where the service sends none', () => {
    const unknown = rows.map((held) => ({ ...held, val: 'N/A' }))
    // One row takes the default rounding and the other a formatter, as both texts must end up as
    // "-".
    const stats = [row, { ...row, getFormat: formatPercentage }]
    const [section] = formatStatisticsToStatisticsInfo(unknown, [{ title: '', stats }])
    expect(section.stats.map(({ statisticsByParticipants: cells }) => cells?.[101].stat)).toEqual(['-', '-'])
  })

  it('has nothing to fill without sections', () => {
    expect(formatStatisticsToStatisticsInfo(null, undefined)).toEqual([])
  })
})
