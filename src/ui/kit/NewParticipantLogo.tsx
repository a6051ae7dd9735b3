/*
 * Chooses between a team's picture and its initials, giving both the same circular style. It is
 * memoised by shallow comparison, so a style object built anew on each render makes it draw again.
 */
import { memo } from 'react'
import { StyleSheet } from 'react-native'

import { fs } from '../responsiveSize'
import { hasTeamLogo, improveImageDimensions } from './imageUrl'
import { InitialsBadge } from './InitialsBadge'
import type { ParticipantName } from './participantNames'
import type { LogoStyle } from './ParticipantLogo'
import { RemoteImage } from './RemoteImage'

type NewParticipantLogoProps = {
  image?: string | null
  isHome?: boolean | null
  participant?: ParticipantName
  style?: LogoStyle
}

/** A round logo, or a badge of the same size, without a box around it. */
export const NewParticipantLogo = memo(function NewParticipantLogo({
  image,
  isHome,
  participant,
  style,
}: NewParticipantLogoProps) {
  return hasTeamLogo(image) ? (
    <RemoteImage uri={improveImageDimensions(image)} style={[styles.circle, style]} />
  ) : (
    <InitialsBadge participant={participant} isHome={isHome} style={[styles.circle, style]} />
  )
})

/**
 * The radius is half of the side, 17.5 of 35. A caller that passes another size should pass the
 * matching radius too.
 */
const styles = StyleSheet.create({
  circle: { width: fs(35), height: fs(35), borderRadius: fs(17.5), overflow: 'hidden' },
})
