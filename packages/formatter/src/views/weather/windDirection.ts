import { degreesByFieldOrientation } from '../../core/constants/weather'
import type { Maybe } from '../../wire'

/** In from the outfield, out to it, or across the field. */
export type WindDirection = 'IN' | 'OUT' | 'RL' | 'LR' | 'NA'

/** False where the field's orientation isn't known, absent without a wind. */
export type FieldWindAngle = number | false | undefined

const FULL_CIRCLE = 360

/** Both angles are compass bearings. */
export function getFieldWindAngle(windDegree: unknown, fieldOrientation: Maybe<string | number>): FieldWindAngle {
  const fieldDegree = degreesByFieldOrientation[fieldOrientation ?? '']
  if (fieldDegree === undefined) return false
  if (typeof windDegree !== 'number') return undefined
  const angle = windDegree - fieldDegree
  return angle < 0 ? angle + FULL_CIRCLE : angle
}

export function getWindDirection(angle: unknown): WindDirection {
  if (typeof angle !== 'number' || Number.isNaN(angle)) return 'NA'
  if ((angle >= 0 && angle <= 45) || (angle >= 315 && angle <= FULL_CIRCLE)) return 'IN'
  if (angle > 45 && angle < 135) return 'RL'
  return angle >= 135 && angle <= 225 ? 'OUT' : 'LR'
}
