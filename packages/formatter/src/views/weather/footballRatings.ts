/*
 * Rates precipitation, wind and temperature for American football. A reading is first sorted into
 * a band, the band picks a row of a table with the overall impact and the effects on offense and
 * takeaways, and the reading's display text is added. The `rate` functions do this directly for
 * the other views, while the `getData` exports run the same functions behind a schema.
 * `getWorstImpact` condenses several ratings into one level for a card.
 */
import { validateArguments } from '../../core/validation'
import { flag, number, recordArguments } from '../../core/schema'
import type { Maybe } from '../../wire'
import type { PrecipitationArguments, TemperatureArguments, WindArguments } from './baseballRatings'
import { getChanceText, getSpeedText, getTemperatureText } from './texts'

export interface WeatherImpactLevel {
  id: 'noImpact' | 'poor' | 'severe'
  label: string
  shortLabel?: string
}

const NO_IMPACT: WeatherImpactLevel = { id: 'noImpact', label: 'No Impact' }
const POOR_WEATHER: WeatherImpactLevel = { id: 'poor', label: 'Poor Weather', shortLabel: 'Poor' }
const SEVERE_WEATHER: WeatherImpactLevel = { id: 'severe', label: 'Severe Weather', shortLabel: 'Severe' }

/**
 * Puts the levels in order for `getWorstImpact`; `satisfies` makes a new level without a grade a
 * type error.
 */
const WEATHER_IMPACT_GRADES = { noImpact: 0, poor: 1, severe: 2 } satisfies Record<WeatherImpactLevel['id'], number>

const NORMAL = { id: 'normal', label: 'Normal' } as const
const LIGHT = { id: 'light', label: 'Light' } as const
const MODERATE = { id: 'moderate', label: 'Moderate' } as const
const HEAVY = { id: 'heavy', label: 'Heavy' } as const

export type PlayEffectLevel = typeof NORMAL | typeof LIGHT | typeof MODERATE | typeof HEAVY

export interface PlayEffects {
  offense: PlayEffectLevel
  takeaways: PlayEffectLevel
}

interface FootballImpact extends PlayEffects {
  impact: WeatherImpactLevel
}

const FOOTBALL_PRECIPITATION_IMPACTS = {
  noImpact: { impact: NO_IMPACT, offense: NORMAL, takeaways: NORMAL },
  poor: { impact: POOR_WEATHER, offense: LIGHT, takeaways: MODERATE },
  severe: { impact: SEVERE_WEATHER, offense: MODERATE, takeaways: HEAVY },
} satisfies Record<string, FootballImpact>

/**
 * Effects on play set in before the overall impact does: 11 to 20 mph already changes offense, yet
 * the impact stays at none until above 20.
 */
const FOOTBALL_WIND_IMPACTS = {
  noImpact: { impact: NO_IMPACT, offense: NORMAL, takeaways: NORMAL },
  low: { impact: NO_IMPACT, offense: LIGHT, takeaways: NORMAL },
  medium: { impact: NO_IMPACT, offense: MODERATE, takeaways: LIGHT },
  high: { impact: POOR_WEATHER, offense: HEAVY, takeaways: MODERATE },
} satisfies Record<string, FootballImpact>

const FOOTBALL_TEMPERATURE_IMPACTS = {
  normal: { impact: NO_IMPACT, offense: NORMAL, takeaways: NORMAL },
  light: { impact: NO_IMPACT, offense: LIGHT, takeaways: LIGHT },
  moderate: { impact: POOR_WEATHER, offense: MODERATE, takeaways: MODERATE },
} satisfies Record<string, FootballImpact>

/** Heavy snow, ice and thunder, by the forecast's condition code. */
const SEVERE_WEATHER_CODES: readonly unknown[] = [395, 377, 371, 365, 338, 335, 320, 230]

function getPrecipitationLevel({ eventInDome, precipitation, weatherCode }: FootballPrecipitationArguments) {
  // Severe weather counts under a roof as well.
  if (SEVERE_WEATHER_CODES.includes(weatherCode)) return 'severe'
  // The null check has to come before the comparison: an undefined chance is not below 50 and
  // would count as poor. 49 gives no impact, 50 poor.
  return eventInDome || precipitation == null || precipitation < 50 ? 'noImpact' : 'poor'
}

/**
 * A bound belongs to the calmer band: 10 is no impact, 15 low, 20 medium and 20.5 high.
 */
function getWindLevel(milesPerHour: number, eventInDome: boolean) {
  if (eventInDome || milesPerHour <= 10) return 'noImpact'
  if (milesPerHour <= 15) return 'low'
  return milesPerHour <= 20 ? 'medium' : 'high'
}

function getTemperatureLevel(degrees: number, eventInDome: boolean) {
  if (eventInDome || (degrees > 55 && degrees <= 85)) return 'normal'
  // What is left for moderate lies at both ends, 25 and below or above 85. So 26 and 55 are light,
  // 56 and 85 normal, 86 moderate.
  return degrees > 25 && degrees <= 55 ? 'light' : 'moderate'
}

interface FootballPrecipitationArguments extends PrecipitationArguments {
  weatherCode?: Maybe<number | ''>
}

/**
 * The roof alters the rating but not the text: an 80% chance still reads 80% in a dome.
 */
export const rateFootballPrecipitation = (args: FootballPrecipitationArguments) => ({
  ...FOOTBALL_PRECIPITATION_IMPACTS[getPrecipitationLevel(args)],
  pptPercentage: getChanceText(args.precipitation),
})

export const rateFootballWind = ({ eventInDome, windSpeedInMiles }: Omit<WindArguments, 'windDegree'>) => ({
  ...FOOTBALL_WIND_IMPACTS[getWindLevel(windSpeedInMiles, eventInDome)],
  windLabel: getSpeedText(windSpeedInMiles),
})

export const rateFootballTemperature = ({ eventInDome, temperature }: TemperatureArguments) => ({
  ...FOOTBALL_TEMPERATURE_IMPACTS[getTemperatureLevel(temperature, eventInDome)],
  temperatureLabel: getTemperatureText(temperature),
})

/**
 * A later level replaces the worst one just when its grade is strictly higher, so the first of
 * equals is kept. 60% rain, 18 mph and 72 degrees in the open give poor, none and none, hence
 * poor.
 */
export const getWorstImpact = (first: WeatherImpactLevel, ...others: WeatherImpactLevel[]): WeatherImpactLevel =>
  others.reduce(
    (worst, level) => (WEATHER_IMPACT_GRADES[level.id] > WEATHER_IMPACT_GRADES[worst.id] ? level : worst),
    first,
  )

const strictNumber = number({ strict: true })

export const getDataPrecipitationWeatherFootball = validateArguments(
  recordArguments({
    eventInDome: flag().required(),
    precipitation: strictNumber.allow(null),
    weatherCode: number().allow(null, ''),
  }),
)(rateFootballPrecipitation)

export const getDataWindWeatherFootball = validateArguments(
  recordArguments({ eventInDome: flag().required(), windSpeedInMiles: strictNumber.required() }),
)(rateFootballWind)

export const getDataTemperatureWeatherFootball = validateArguments(
  recordArguments({ eventInDome: flag().required(), temperature: strictNumber.required() }),
)(rateFootballTemperature)
