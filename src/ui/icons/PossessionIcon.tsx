import type { ComponentType } from 'react'

import { fs } from '../responsiveSize'

const HEADER_SIDE = fs(26)
const ROW_SIDE = fs(22)

type PossessionIconProps = {
  iconName?: ComponentType<{ width: number; height: number }> | string | false | null
  hasPossession?: boolean
  inHeader?: boolean
}

/** The picture beside the score of the participant that has the ball or has just scored. */
export function PossessionIcon({ iconName: Picture, hasPossession, inHeader }: PossessionIconProps) {
  if (!hasPossession || !Picture || typeof Picture === 'string') return null
  const side = inHeader ? HEADER_SIDE : ROW_SIDE
  return <Picture width={side} height={side} />
}
