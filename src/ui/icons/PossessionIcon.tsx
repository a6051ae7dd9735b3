import type { ComponentType } from 'react'

import * as liveMarks from '../pictures/liveMarks'
import { fs } from '../responsiveSize'

const HEADER_SIDE = fs(26)
const ROW_SIDE = fs(22)

type Picture = ComponentType<{ width: number; height: number }>

const PICTURE_BY_NAME: Readonly<Record<string, Picture | undefined>> = liveMarks

type PossessionIconProps = {
  /** A picture, or its name among the live marks, as the rules of possession give it. Other texts draw nothing. */
  iconName?: Picture | string | false | null
  hasPossession?: boolean
  inHeader?: boolean
}

/** The picture beside the score of the participant that has the ball or has just scored. */
export function PossessionIcon({ iconName, hasPossession, inHeader }: PossessionIconProps) {
  const Picture = typeof iconName === 'string' ? PICTURE_BY_NAME[iconName] : iconName
  if (!hasPossession || !Picture) return null
  const side = inHeader ? HEADER_SIDE : ROW_SIDE
  return <Picture width={side} height={side} />
}
