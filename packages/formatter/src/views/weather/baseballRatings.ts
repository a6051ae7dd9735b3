/*
 * Rates precipitation, wind and temperature for a baseball game. Each measure is first reduced to
 * a level, and for wind and temperature that level is looked up in a table with separate ratings
 * for batting and pitching. A dome forces the level without impact whatever the value is, but the
 * texts still show the measured value. The exported getData functions wrap the plain rate
 * functions in argument checks.
 */
import { validateArguments } from '../../core/validation'
import { flag, number, recordArguments } from '../../core/schema'
import type { Maybe } from '../../wire'
import { getChanceText, getSpeedText, getTemperatureText } from './texts'
import { getWindDirection, type FieldWindAngle, type WindDirection } from './windDirection'

const IDEAL = { id: 'ideal', label: 'Ideal' } as const
const NORMAL = { id: 'normal', label: 'Normal' } as const
const POOR = { id: 'poor', label: 'Poor' } as const
const VERY_POOR = { id: 'veryPoor', label: 'Very Poor' } as const
const NOT_AVAILABLE = { id: 'notAvailable', label: '-' } as const

/** How good the conditions are. */
export type BaseballWeatherRating = typeof IDEAL | typeof NORMAL | typeof POOR | typeof VERY_POOR | typeof NOT_AVAILABLE

export interface RoleRatings {
  batting: BaseballWeatherRating
  pitching: BaseballWeatherRating
}

const NO_DELAY = { id: 'noImpact', label: 'No Impact' } as const
const POSSIBLE_DELAY = { id: 'warning', label: 'Possible Delay' } as const
const LIKELY_DELAY = { id: 'danger', label: 'Likely Delay' } as const

export type DelayRisk = typeof NO_DELAY | typeof POSSIBLE_DELAY | typeof LIKELY_DELAY

type WindLevel = 'noImpact' | 'low' | 'medium' | 'high'
type WindGroup = 'IN' | 'OUT' | 'ACROSS' | 'NA'

/**
 * The NA group is filled in here, so a wind of unknown direction has no rating at any level, not
 * even at noImpact.
 */
const rateWind = (
  inward: BaseballWeatherRating,
  outward: BaseballWeatherRating,
  across: BaseballWeatherRating,
): Readonly<Record<WindGroup, BaseballWeatherRating>> => ({
  IN: inward,
  OUT: outward,
  ACROSS: across,
  NA: NOT_AVAILABLE,
})

/**
 * Read by role, level and group: a medium wind blowing out is Ideal for batting and Poor for
 * pitching. With satisfies the compiler demands each role and level while the exact shape of the
 * table is kept.
 */
const BASEBALL_WIND_RATINGS = {
  batting: {
    noImpact: rateWind(NORMAL, NORMAL, NORMAL),
    low: rateWind(POOR, NORMAL, POOR),
    medium: rateWind(POOR, IDEAL, POOR),
    high: rateWind(VERY_POOR, IDEAL, VERY_POOR),
  },
  pitching: {
    noImpact: rateWind(NORMAL, NORMAL, NORMAL),
    low: rateWind(NORMAL, POOR, POOR),
    medium: rateWind(IDEAL, POOR, VERY_POOR),
    high: rateWind(IDEAL, VERY_POOR, VERY_POOR),
  },
} satisfies Record<keyof RoleRatings, Record<WindLevel, unknown>>

type TemperatureLevel = 'noImpact' | 'low' | 'medium' | 'high' | 'veryHigh' | 'max'

/**
 * The best level differs by role: pitching is Ideal at medium, batting only from veryHigh on.
 */
const BASEBALL_TEMPERATURE_RATINGS: Readonly<Record<TemperatureLevel, RoleRatings>> = {
  noImpact: { pitching: NORMAL, batting: NORMAL },
  low: { pitching: VERY_POOR, batting: POOR },
  medium: { pitching: IDEAL, batting: NORMAL },
  high: { pitching: NORMAL, batting: NORMAL },
  veryHigh: { pitching: POOR, batting: IDEAL },
  max: { pitching: VERY_POOR, batting: IDEAL },
}

/**
 * Cross winds from either side share a group and so a rating. The key type requires an entry for
 * each direction.
 */
const WIND_GROUPS: Readonly<Record<WindDirection, WindGroup>> = {
  IN: 'IN',
  OUT: 'OUT',
  RL: 'ACROSS',
  LR: 'ACROSS',
  NA: 'NA',
}

/**
 * The lower bounds belong to the higher risk: 24 is no delay, 25 and 49 are possible, 50 is
 * likely. An unknown chance counts as no impact.
 */
function getDelayRisk(precipitation: Maybe<number>, eventInDome: boolean): DelayRisk {
  if (eventInDome || precipitation == null || precipitation < 25) return NO_DELAY
  return precipitation < 50 ? POSSIBLE_DELAY : LIKELY_DELAY
}

/**
 * The limits 6 and 12 belong to the lower level, but 17 belongs to the higher: 6 has no impact, 12
 * is low, 16 is medium and 17 is high.
 */
function getWindLevel(milesPerHour: number, eventInDome: boolean): WindLevel {
  if (eventInDome || milesPerHour <= 6) return 'noImpact'
  if (milesPerHour <= 12) return 'low'
  return milesPerHour < 17 ? 'medium' : 'high'
}

/**
 * 40, 70 and 80 still belong to the lower level, while 90 is already the next: 80 is high, 89 is
 * veryHigh and 90 is max.
 */
function getTemperatureLevel(degrees: number, eventInDome: boolean): TemperatureLevel {
  if (eventInDome) return 'noImpact'
  if (degrees <= 40) return 'low'
  if (degrees <= 70) return 'medium'
  if (degrees <= 80) return 'high'
  return degrees < 90 ? 'veryHigh' : 'max'
}

export interface PrecipitationArguments {
  eventInDome: boolean
  precipitation?: Maybe<number>
}

export const rateBaseballPrecipitation = ({ eventInDome, precipitation }: PrecipitationArguments) => ({
  impact: getDelayRisk(precipitation, eventInDome),
  pptPercentage: getChanceText(precipitation),
})

export interface WindArguments {
  eventInDome: boolean
  windSpeedInMiles: number
  /** Relative to the field. */
  windDegree?: FieldWindAngle
}

/**
 * Outdoors, 14 miles per hour toward OUT is medium, so batting is Ideal and pitching Poor, and the
 * label ends in " - OUT". In a dome a known direction gives Normal for both roles, and an unknown
 * one still gives "-".
 */
export function rateBaseballWind({ eventInDome, windSpeedInMiles, windDegree }: WindArguments) {
  const windDirection = getWindDirection(windDegree)
  const level = getWindLevel(windSpeedInMiles, eventInDome)
  const group = WIND_GROUPS[windDirection]
  const speed = getSpeedText(windSpeedInMiles)
  const impact: RoleRatings = {
    batting: BASEBALL_WIND_RATINGS.batting[level][group],
    pitching: BASEBALL_WIND_RATINGS.pitching[level][group],
  }
  return {
    windDegree,
    windDirection,
    windLabel: windDirection === 'NA' ? speed : `${speed} - ${windDirection}`,
    impact,
  }
}

export interface TemperatureArguments {
  eventInDome: boolean
  temperature: number
}

/**
 * Outdoors, 75 degrees is the level high, which is Normal for both roles.
 */
export const rateBaseballTemperature = ({ eventInDome, temperature }: TemperatureArguments) => ({
  temperatureLabel: getTemperatureText(temperature),
  impact: BASEBALL_TEMPERATURE_RATINGS[getTemperatureLevel(temperature, eventInDome)],
})

const strictNumber = number({ strict: true })

/**
 * Null is let through because the rating has an answer for a missing chance.
 */
export const getDataPrecipitationWeatherBaseball = validateArguments(
  recordArguments({ eventInDome: flag().required(), precipitation: strictNumber.allow(null) }),
)(rateBaseballPrecipitation)

/**
 * The speed must be present, since undefined would fail each comparison in getWindLevel and end up
 * as "high". The angle may be left out or be false.
 */
export const getDataWindWeatherBaseball = validateArguments(
  recordArguments({
    eventInDome: flag().required(),
    windSpeedInMiles: strictNumber.required(),
    windDegree: strictNumber.allow(false),
  }),
)(rateBaseballWind)

/**
 * A missing temperature has to be stopped here for the same reason: getTemperatureLevel would fall
 * through to "max".
 */
export const getDataTemperatureWeatherBaseball = validateArguments(
  recordArguments({ eventInDome: flag().required(), temperature: strictNumber.required() }),
)(rateBaseballTemperature)
