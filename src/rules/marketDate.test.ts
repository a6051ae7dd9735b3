/*
 * Checks the season name, its fallback to the event's year, and the start time of a game.
 */
import { getMarketDate } from './marketDate'

/**
 * Two in the morning UTC on January 1 is still December 31, 2023 in US/Eastern, so the expected
 * year 2023 shows that the zone is applied.
 */
const event = { dt: Date.UTC(2024, 0, 1, 2), seid: 5 }

test.each([
  ['a season over two years', true, { senam: '2023', fullSenam: '2023-24' }, '2023-2024'],
  ['a season within a year', true, { senam: '2023', fullSenam: '2023' }, '2023'],
  ['an unknown season, in the year of the user', true, undefined, '2023'],
  ['the start of a game', false, undefined, 'Dec 31, 2023 9:00 PM EST'],
])('%s', (_, isOfSeason, season, text) => {
  expect(getMarketDate({ event, seasons: { 5: season }, timezone: 'US/Eastern', isOfSeason })).toBe(text)
})
