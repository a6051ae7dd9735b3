/*
 * Checks the pure steps behind the analysis: games become points, and points become a summary and
 * chart settings, while filter options and page merging are tested on their own. Small builders
 * make games and points with just the fields those steps read, so each expected value can be
 * worked out by hand.
 */
import { palette } from '@/ui/palette'
import type { EventWithMarketResults } from '@/services/eventData/details'
import { formatAnalysisData, getAnalysisSummary, getChartSettings, type AnalysisChartPoint } from './chartData'
import { getSeasonsDropdownOptions, getTeamsDropdownOptions } from './filters'
import { addPage } from './results'

const OWN = 10
const player = { teamRoster: { tmid: OWN }, nextEvent: { eid: 9 } }

/**
 * Game n is played at 2:00 UTC on January n, which is still the evening before in US/Eastern, so
 * game 9 reads 01/8. The opponent has no abbreviation, which makes the name show.
 */
const toGame = (eid: number, result: object, isAway = false) =>
  ({
    eid,
    dt: Date.UTC(2024, 0, eid, 2),
    participants: [
      { ih: !isAway, source: { tmid: OWN, abbr: 'OWN' } },
      { ih: isAway, source: { tmid: 20, nam: 'Guests' } },
    ],
    marketResults: [result],
  }) as unknown as EventWithMarketResults

const toPoints = (analysisData: EventWithMarketResults[], playerDetails: object = player) =>
  formatAnalysisData({ timezone: 'US/Eastern', analysisData, playerDetails })

test('a bar for each game, with its day in the zone of the user and the opponent', () => {
  // Game 9 is the player's next event, so its bar takes adj. The highest result is 30, so the 0 of
  // game 8 becomes 0.1; game 7 is away and gets the @.
  const results = [{ adj: 24.5 }, { resultValue: 0 }, { resultValue: 30 }, { resultValue: null }]
  const points = toPoints(results.map((result, index) => toGame(9 - index, result, index === 2)))
  expect(points).toEqual([
    { text: '01/8 Guests', val: 24.5, isNextEvent: true },
    { text: '01/7 Guests', val: 0.1, isNextEvent: false },
    { text: '01/6 @ Guests', val: 30, isNextEvent: false },
    { text: '01/5 Guests', val: null, isNextEvent: false },
  ])
  // With no result above 1 the sliver is 0.05 instead.
  expect(toPoints([toGame(1, { resultValue: 0 })])[0].val).toBe(0.05)
  // Without a next event in the details, no game may pass for it.
  expect(toPoints([toGame(1, { resultValue: 3 })], {})[0].isNextEvent).toBe(false)
})

const line = (val: number): AnalysisChartPoint => ({ text: 'next', val, isNextEvent: true })
const past = (...values: (number | null)[]) =>
  values.map((val, index): AnalysisChartPoint => ({ text: `game ${index}`, val, isNextEvent: false }))

// In the first case 30 is over, 20 under and 24.5 equal to the line, which gives 1 of 3: a push
// counts in the total only. A null result doesn't count at all, hence 1/1.
test.each([
  ['as many over as under', [line(24.5), ...past(30, 20, 24.5)], ['The Over won ', '1/3', '24½']],
  ['more over', [line(20), ...past(30, 21, 4)], [' The Over won ', '2/3', 20]],
  ['more under, and a game without a result', [line(20), ...past(3, null)], ['The Under hit', '1/1', 20]],
  ['a line of 0', [line(0), ...past(3)], undefined],
  ['no next game', past(3), undefined],
])('the summary of %s', (_, points, expected) => {
  const summary = getAnalysisSummary(points)
  expect(summary && [summary.text, summary.result, summary.baseLine]).toEqual(expected)
})

test('the current line crosses the chart, whose last bar is the next game', () => {
  const chart = getChartSettings([line(24.5), ...past(30, 20, 24.5)])
  const { inchWorm, doveGray, silver, azureRadiance, black } = palette
  // The colours run from the oldest game to the next one: 24.5 equals the line, 20 is under, 30 is
  // over, and the line's own bar comes last.
  expect(chart.barChartSettings?.data?.map(({ fill }) => fill)).toEqual([silver, doveGray, inchWorm, azureRadiance])
  expect(chart.lineChartSettings?.data?.map(({ y }) => y)).toEqual([24.5, 24.5])
  expect(chart.labelChartSettings).toEqual({ text: '24½', datum: { x: 4, y: 24.5 } })

  const without = getChartSettings(past(30))
  expect(without).not.toHaveProperty('lineChartSettings')
  expect(without.barChartSettings?.data?.[0].fill).toBe(black)
  expect(without.legendSettings.data?.map(({ label }) => label.text)).toEqual(['No Current Line available'])
})

test('the newest two seasons and every opponent can be chosen', () => {
  // The seids are 98, 100 and 99 in this order, so the expected list shows that ord decides and
  // that the third season is dropped.
  const seasons = [2, 0, 1].map((ord) => ({ ord, seid: 100 - ord }))
  const names = getSeasonsDropdownOptions({ seasons: seasons as never }).map(({ key, value }) => `${key} ${value}`)
  expect(names).toEqual(['0 LAST 15 GAMES', '100 THIS SEASON', '99 LAST SEASON'])
  const teams = [
    { tmid: 3, nam: 'Zebras' },
    { tmid: OWN, nam: 'Own' },
    { tmid: 4, nam: 'Ants' },
  ]
  // The player's own team is left out and the others follow by name, Ants before Zebras, after the
  // entry with key 0.
  expect(getTeamsDropdownOptions({ teams, playerTmid: OWN }).map(({ key }) => key)).toEqual([0, 4, 3])
})

test('a page that begins with the last held game adds it once', () => {
  const toPage = (eids: number[], haveMoreResults: boolean) => ({ data: eids.map((eid) => ({ eid })), haveMoreResults })
  // Game 2 is in both pages and stays once; haveMoreResults comes from the newer page.
  expect(addPage(toPage([3, 2], true) as never, toPage([2, 1], false) as never)).toEqual(toPage([3, 2, 1], false))
})
