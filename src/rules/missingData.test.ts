import * as rules from './index'
import * as formatters from './statistics/formatters'

type Rule = (...args: unknown[]) => unknown

// Steps of the box scores get what the step before has made; the bet log refuses a call without team or zone.
const UNGUARDED = new Set(
  `buildFieldingStats buildHittingStats buildPitchingStats buildOffensiveStats buildGenericStats buildPlayerStats
  noZeroValues readStats `.split(/\s+/),
)
const allRules = Object.entries(rules as Record<string, unknown>).filter(
  (entry): entry is [string, Rule] => typeof entry[1] === 'function' && !UNGUARDED.has(entry[0]),
)

/** A record that has every field, each of them null. */
const nullFields = new Proxy({}, { get: () => null })

// Rules that take named arguments in one record.
const TAKES_RECORD = new Set(
  `getEventFormat getEventGridFormat getParticipantGridFormat buildEventStateLabel getTitles getParticipants getSubTitle
  getWinner getOddGridFormat convertToDecimal getOddText buildParticipantTeamInfo buildShortEventDescription
  buildShortEventMatchup getFuturesParticipants getOrderedParticipants buildAmericanFootBallCore
  buildAmericanFootBallEventState buildAmericanFootBallState buildAmericanFootballCustomIcon buildBaseballEventState
  buildBaseballState buildBasketballCore buildBasketballEventState getNCAABTime buildEventStatistic buildHockeyCore
  buildHockeyCustomIcon buildHockeyEventState buildHockeyState getHockeyPeriodAndTime getNBAandAmericanFootballTime
  getTeamPossessionInfo getSeasonName buildTennisEventState buildTennisGameScores getTieBreakers`.split(/\s+/),
)

// Rules that take the rows of one side in one list.
const TAKES_LIST = new Set([
  ...Object.keys(formatters),
  'DEFAULT_GET_VALUE_FORMAT',
  'defaultGetStatValues',
  'getStatWithRank',
])

// What the code itself passes (field names, paths, columns) is never missing.
const KEYS = ['stat']
const OWN_ARGUMENTS: Record<string, unknown[]> = {
  getComposedUniqValue: [KEYS],
  getRowKey: [KEYS],
  rememberRows: [KEYS],
  multipleGet: [null, ['data.lines']],
  getConfigValue: [undefined, [99, null]],
  getMarketDate: [{ event: nullFields, seasons: {}, timezone: '' }],
  getMergedLines: [null, ['data.bestLines'], [[]]],
}

function getArgumentLists(name: string): unknown[][] {
  if (OWN_ARGUMENTS[name]) return [OWN_ARGUMENTS[name]]
  if (TAKES_RECORD.has(name)) return [[{}], [nullFields]]
  if (TAKES_LIST.has(name)) return [[[]], [[null, undefined]]]
  return [[undefined], [null, null]]
}

test.each(allRules)('%s takes missing data', (name, rule) => {
  for (const args of getArgumentLists(name)) {
    const result = rule(...args)
    if (typeof result === 'function') [undefined, null].forEach((value) => result(value, value))
  }
})

test.each([undefined, 2, 3, 4, 5, 6, 8, 9, 10, 99])('an event of sport %s without any list has a row', (spid) => {
  for (const es of ['in-progress', 'complete', 'no such status', null]) {
    const event = { eid: 1, spid, es, participants: null, scores: null, statisticsByGroups: null }
    const row = rules.getEventGridFormat({ event, timezone: 'No/Where', oddsFormat: 'Runes' })
    expect([row.top.score, row.top.image, row.bottom.consensus, row.eventSerie]).toEqual([0, '', '-', ''])
  }
})
