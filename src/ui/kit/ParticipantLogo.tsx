import { StyleSheet, View, type ImageStyle, type StyleProp, type ViewStyle } from 'react-native'

import { fs } from '../responsiveSize'
import { PARTICIPANT_LOGO } from '../testIds'
import { hasTeamLogo, improveImageDimensions } from './imageUrl'
import { InitialsBadge } from './InitialsBadge'
import type { ParticipantName } from './participantNames'
import { RemoteImage } from './RemoteImage'

/** What a picture and a box both understand. */
export type LogoStyle = StyleProp<ViewStyle & ImageStyle>

type ParticipantLogoProps = {
  image?: string | null
  isHome?: boolean | null
  participant?: ParticipantName
  /** Of the logo, or of the initials badge that stands for it. */
  style?: LogoStyle
  /** Replaces the style of the box around the badge. */
  boxStyle?: StyleProp<ViewStyle>
}

export function ParticipantLogo({ image, isHome, participant, style, boxStyle = styles.box }: ParticipantLogoProps) {
  if (hasTeamLogo(image)) {
    return <RemoteImage uri={improveImageDimensions(image)} style={[styles.logo, style]} testID={PARTICIPANT_LOGO} />
  }
  return (
    <View style={boxStyle}>
      <InitialsBadge participant={participant} isHome={isHome} style={[styles.badge, style]} keepColor />
    </View>
  )
}

const styles = StyleSheet.create({
  box: { width: fs(35), height: fs(35), padding: fs(4.5), justifyContent: 'center' },
  badge: { width: fs(26), height: fs(26) },
  logo: { width: fs(35), height: fs(35) },
})
