/*
 * Writes forecast readings as display text; a chance that is missing or NaN becomes "N/A".
 */
import type { Maybe } from '../../wire'

export const getChanceText = (percent: Maybe<number>): string =>
  percent == null || Number.isNaN(percent) ? 'N/A' : `${percent}%`

export const getTemperatureText = (degrees: number): string => `${degrees}°`

export const getSpeedText = (milesPerHour: number): string => `${milesPerHour} mph`
