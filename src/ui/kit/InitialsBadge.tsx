import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'

import { Text, type TextProps } from '../text'
import { toNameForInitials, type ParticipantName } from './participantNames'
import { getInitials, stringToHslColor } from './stringHelpers'

type InitialsBadgeProps = {
  participant?: ParticipantName
  isHome?: boolean | null
  style?: StyleProp<ViewStyle>
  /** The badge's colour wins over a background in `style`. */
  keepColor?: boolean
  textProps?: TextProps
}

// Initials are two letters at most, so the table stays small; a digest for each badge drawn would not.
const colors = new Map<string, string>()

function toColor(initials: string, isHome?: boolean | null) {
  const key = initials + (isHome ? '+' : '-')
  let color = colors.get(key)
  if (!color) colors.set(key, (color = stringToHslColor(initials, isHome)))
  return color
}

/** Stands for a team without a logo. The caller's style gives its size. */
export function InitialsBadge({ participant, isHome, style, keepColor, textProps }: InitialsBadgeProps) {
  const initials = getInitials(toNameForInitials(participant))
  const color = { backgroundColor: toColor(initials, isHome) }
  return (
    <View style={keepColor ? [styles.badge, style, color] : [styles.badge, color, style]}>
      <Text bold color="white" {...textProps}>
        {initials}
      </Text>
    </View>
  )
}

const styles = StyleSheet.create({
  badge: { alignItems: 'center', justifyContent: 'center', overflow: 'hidden', borderRadius: 999 },
})
