/*
 * Checks the weather views through their public index, with `getWindDirection` imported directly.
 * The first tests probe the edges of the rating bands, the later ones run whole forecasts and
 * cards built from `makeRow`, `makeDay` and one shared event. Sport id 3 is rated as baseball and
 * 4 as American football, while 2 and 8 have no ratings.
 */
import type { EventRecord } from '../../wire'
import {
  getBasicEventWeather,
  getDataPrecipitationWeatherBaseball,
  getDataPrecipitationWeatherFootball,
  getDataTemperatureWeatherBaseball,
  getDataTemperatureWeatherFootball,
  getDataWindWeatherBaseball,
  getDataWindWeatherFootball,
  getDayWeatherForecast,
  getHourlyForecast,
} from './index'
import { getWindDirection } from './windDirection'

const eventInDome = false

// Both ends of a sector are tried: 45 and 315 still blow IN, 135 and 225 OUT. Angles outside the
// circle, -1 and 361, fall through to LR, and `false`, the angle of a field whose orientation
// isn't known, gives NA.
test.each([
  [-1, 'LR'],
  [0, 'IN'],
  [45, 'IN'],
  [46, 'RL'],
  [135, 'OUT'],
  [225, 'OUT'],
  [226, 'LR'],
  [315, 'IN'],
  [360, 'IN'],
  [361, 'LR'],
  [false, 'NA'],
])('wind at %s degrees of the field blows %s', (angle, direction) => {
  expect(getWindDirection(angle)).toBe(direction)
})

// Pitching changes just above 6 mph and batting just above 12; the bounds themselves belong to the
// calmer band. The 180 degrees used below lie in the OUT sector of 135 to 225.
test.each([
  [6, 'Normal', 'Normal'],
  [6.5, 'Normal', 'Poor'],
  [12, 'Normal', 'Poor'],
  [12.5, 'Ideal', 'Poor'],
  [17, 'Ideal', 'Very Poor'],
])('wind out to the outfield at %s mph: batting %s, pitching %s', (windSpeedInMiles, batting, pitching) => {
  const { impact, windLabel } = getDataWindWeatherBaseball({ eventInDome, windSpeedInMiles, windDegree: 180 })
  expect([impact.batting.label, impact.pitching.label]).toEqual([batting, pitching])
  expect(windLabel).toBe(`${windSpeedInMiles} mph - OUT`)
})

test.each([
  [40, 'Poor', 'Very Poor'],
  [41, 'Normal', 'Ideal'],
  [70, 'Normal', 'Ideal'],
  [80, 'Normal', 'Normal'],
  [80.5, 'Ideal', 'Poor'],
  [90, 'Ideal', 'Very Poor'],
])('baseball at %s degrees: batting %s, pitching %s', (temperature, batting, pitching) => {
  const { impact } = getDataTemperatureWeatherBaseball({ eventInDome, temperature })
  expect([impact.batting.label, impact.pitching.label]).toEqual([batting, pitching])
})

// A delay becomes possible at 25% and likely at 50%. Under a roof the rating drops to none while
// the text keeps the true 80%.
test.each([
  [false, 24, 'No Impact', '24%'],
  [false, 25, 'Possible Delay', '25%'],
  [false, 50, 'Likely Delay', '50%'],
  [true, 80, 'No Impact', '80%'],
  [false, undefined, 'No Impact', 'N/A'],
])('baseball, under a roof %s, rain %s: %s', (isCovered, precipitation, label, pptPercentage) => {
  expect(getDataPrecipitationWeatherBaseball({ eventInDome: isCovered, precipitation })).toMatchObject({
    impact: { label },
    pptPercentage,
  })
})

test('the bands of American football', () => {
  const winds = [10, 15, 20, 20.5].map(
    (windSpeedInMiles) => getDataWindWeatherFootball({ eventInDome, windSpeedInMiles }).offense.id,
  )
  expect(winds).toEqual(['normal', 'light', 'moderate', 'heavy'])
  const heats = [25, 26, 55, 56, 85, 86].map(
    (temperature) => getDataTemperatureWeatherFootball({ eventInDome, temperature }).takeaways.id,
  )
  expect(heats).toEqual(['moderate', 'light', 'light', 'normal', 'normal', 'moderate'])
  // The last case has a roof and no precipitation value, so the code alone makes it severe.
  const storms = [
    { eventInDome, precipitation: 49 },
    { eventInDome, precipitation: 50 },
    { eventInDome: true, weatherCode: 230 },
  ].map((args) => getDataPrecipitationWeatherFootball(args).impact.id)
  expect(storms).toEqual(['noImpact', 'poor', 'severe'])
})

/**
 * `utcTime` is written as hours times 100, so 1900 is 19:00; null is an hour that can't be read.
 */
const makeRow = (utcTime: number | null) => ({
  time: 0,
  utcDate: '2023-07-01',
  utcTime,
  cloudCover: 20,
  feelsLikeF: 70,
  windDegree: 0,
  temperature: 72,
  precipitation: 60,
  windSpeedInMiles: 18,
  weatherDescription: '',
  weatherCode: 113,
})
const makeDay = (hours: number) => Array.from({ length: hours }, (_, hour) => makeRow(hour * 100))
/**
 * Months count from 0 in `Date.UTC`, so this is 1 July, 19:45 UTC, or 3:45 PM in US/Eastern summer
 * time.
 */
const dt = Date.UTC(2023, 6, 1, 19, 45)

// The range starts at the row of the event's hour, 19, and spans `maxRange` rows: 19 + 4 - 1 = 22,
// cut to the last row when the day is shorter. Null runs to the end of the day. With 19 rows hour
// 19 is missing, so both indexes are null.
test.each([
  [24, 4, 19, 22],
  [21, 4, 19, 20],
  [20, 4, 19, 19],
  [24, null, 19, 23],
  [19, 4, null, null],
])('of %s hours a game of %s covers %s to %s', (hours, maxRange, eventStartIndex, eventEndIndex) => {
  const forecast = getDayWeatherForecast({ dt, hourly: makeDay(hours), maxRange })
  expect(forecast).toMatchObject({ eventStartIndex, eventEndIndex })
  expect(forecast.dayWeatherForecast).toHaveLength(hours)
})

test('an hour that nobody can read is shown as such and never taken for midnight', () => {
  const midnight = Date.UTC(2023, 6, 1)
  // Were null read as 0, the first row would match the midnight start and the index would be 0
  // instead of null.
  const forecast = getDayWeatherForecast({ dt: midnight, hourly: [makeRow(null), makeRow(1900)] })
  expect(forecast.eventStartIndex).toBeNull()
  const rows = getHourlyForecast({ spid: 2, dayWeatherForecast: forecast.dayWeatherForecast })
  expect(rows.map(({ hour }) => hour.label)).toEqual(['-', '3PM'])
})

const event: EventRecord = {
  eid: 1,
  dt,
  spid: 3,
  lid: 3,
  fo: 'E',
  ven: 'Field',
  cit: 'Town',
  participants: [
    { partid: 1, ih: true, source: { abbr: 'NYM' } },
    { partid: 2, ih: false, source: { abbr: 'LAD' } },
  ],
}
const timezone = 'US/Eastern'

test('the baseball card turns the wind to the field', () => {
  // The record lists the home side first, the card the visitor.
  const card = getBasicEventWeather({ event, weather: makeRow(1900), timezone })
  expect(card).toMatchObject({
    event: { day: 'SAT 07/01', time: '3:45 PM', participants: [{ name: 'LAD' }, { name: 'NYM' }] },
    eventInDome: false,
    eventLocation: 'At Field, Town',
    windDirection: { windLabel: '18 mph - LR', arrowRotation: 270 },
    windImpact: { batting: { id: 'veryPoor' }, pitching: { id: 'veryPoor' } },
    weatherImpact: {
      worstImpact: { id: 'danger', label: 'Likely Delay' },
      precipitation: { id: 'danger', label: 'Likely Delay', value: '60%' },
    },
  })
  const unknownField = getBasicEventWeather({ event: { ...event, fo: '' }, weather: makeRow(1900), timezone })
  expect(unknownField.windDirection).toEqual({ windLabel: '18 mph', arrowRotation: false })
})

test('the football card names the worst of its impacts; other sports and missing forecasts have none', () => {
  // The roof cancels 60% rain and 18 mph wind, and code 113 isn't a severe one, so no impact is
  // left.
  const football = getBasicEventWeather({ event: { ...event, spid: 4, rft: 'dome' }, weather: makeRow(1900), timezone })
  expect(football).toMatchObject({ eventInDome: true, weatherImpact: { worstImpact: { id: 'noImpact' } } })
  const open = getBasicEventWeather({ event: { ...event, spid: 4 }, weather: makeRow(1900), timezone })
  expect(open.weatherImpact).toMatchObject({
    worstImpact: { id: 'poor', shortLabel: 'Poor' },
    temperature: { id: 'noImpact', value: '72°' },
  })
  const soccer = getBasicEventWeather({ event: { ...event, spid: 2 }, weather: makeRow(1900), timezone })
  expect(soccer.weatherImpact).toMatchObject({ temperature: { id: '', value: '72°' }, wind: { value: '18 mph' } })
  expect(getBasicEventWeather({ event, weather: null, timezone })).not.toHaveProperty('weatherImpact')
  expect(getBasicEventWeather({ timezone })).toEqual({})
  expect(getBasicEventWeather({ event: { ...event, dt: null }, timezone })).toMatchObject({
    event: { day: '', time: '' },
  })
})

test('hourly rows are rated by sport', () => {
  const { dayWeatherForecast } = getDayWeatherForecast({ dt, hourly: [{ ...makeRow(1900), weatherCode: 395 }] })
  const getRow = (spid: number) => getHourlyForecast({ spid, dayWeatherForecast })[0]
  // No field is taken into account here, so 0 degrees is IN, where the event card above has LR.
  expect(getRow(3)).toMatchObject({
    ppt: { id: 'danger' },
    temp: { id: '' },
    wind: { label: '18mph', direction: 'IN' },
  })
  // Code 395 lifts the rain from poor, which 60% alone would give, to severe.
  expect(getRow(4)).toMatchObject({ ppt: { id: 'severe' }, temp: { id: 'noImpact' }, hour: { icon: 395 } })
  expect(getRow(8)).toMatchObject({ ppt: { id: '', label: '60%' }, wind: { id: '' } })
  expect(getRow(8).wind).not.toHaveProperty('direction')
})
