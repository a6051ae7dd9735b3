/*
 * Checks the forecast from the mocked service up to the label of the game band, and the notice
 * shown when there is none. The load helper feeds chosen hours through the real loadForecast.
 */
import type { EventRecord } from 'corvane-data-formatter/wire'
import { createCancelSource } from '@/platform/http'
import { getEventsWeather, type HourlyWeather } from '@/services/eventData'
import { countGameHours, getGameTime } from './gameTimeBand'
import { loadForecast } from './loadForecast'
import { getWeatherNotice } from './weatherNotice'

// Jest hoists this call above the imports, so loadForecast already receives the mock.
jest.mock('@/services/eventData', () => ({ getEventsWeather: jest.fn() }))

/**
 * Months count from zero, so 5 is June. The start falls within hour 23, the one the cases below
 * include or leave out.
 */
const START = Date.UTC(2026, 5, 10, 23, 10)
const game = { eid: 1, spid: 3, dt: START, ven: 'Park', fo: 'N' } as EventRecord

const toHour = (hour: number): HourlyWeather => ({
  time: hour * 100,
  utcTime: hour * 100,
  utcDate: '2026-06-10',
  cloudCover: 10,
  feelsLikeF: 70,
  windDegree: 180,
  temperature: 70,
  precipitation: 55,
  windSpeedInMiles: 12,
  weatherDescription: '',
  weatherCode: 113,
})

async function load(hours: number[]) {
  // The key 1 must match the eid of game, or loadForecast would find no hours.
  jest.mocked(getEventsWeather).mockResolvedValue({ 1: hours.map(toHour) })
  return loadForecast(game, 'US/Eastern', createCancelSource().token)
}

test.each([
  [[20, 21, 22, 23], 1, 'GT'],
  [[22, 23, 0], 2, 'GT'],
  [[23, 0, 1, 2, 3], 4, 'GAME TIME'],
])('the hours %j mark %i of them', async (hours, count, label) => {
  const { eventStartIndex, eventEndIndex } = await load(hours)
  expect(countGameHours(eventStartIndex, eventEndIndex)).toBe(count)
  expect(getGameTime(count)).toBe(label)
})

test('a forecast without the hour of the start has hours but no card', async () => {
  expect(await load([20, 21])).toMatchObject({ weather: null, eventStartIndex: null, dayWeatherForecast: [{}, {}] })
  expect((await load([23])).weather?.weatherImpact?.worstImpact?.label).toBe('Likely Delay')
})

// The notice changes seven days ahead: at eight days the due day is still to come, at six it has
// passed.
test.each([
  [8, 'Weather updates will be available June 3'],
  [6, 'No Weather updates available at this time'],
])('%i days before the game: %s', (days, notice) => {
  expect(getWeatherNotice(START, START - days * 24 * 3_600_000, 'US/Eastern')).toBe(notice)
})
