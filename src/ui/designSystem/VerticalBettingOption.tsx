/*
 * Draws one side of a bet as a row, the logo on the left, the title and an optional subtitle on
 * the right. One flag worked out from the props swaps the logo for a placeholder disc and gives
 * the title the placeholder bar, so both halves change together.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'

import type { ParticipantName } from '../kit/participantNames'
import { ParticipantLogo } from '../kit/ParticipantLogo'
import { fs } from '../responsiveSize'
import { Text } from '../text'
import { placeholder } from './placeholder'

type VerticalBettingOptionProps = {
  title?: string | null
  subtitle?: string | null
  image?: string | null
  isHome?: boolean | null
  participant?: ParticipantName
  loading?: boolean
  style?: StyleProp<ViewStyle>
}

/** A team or a player: the logo, then two lines. Without a title it counts as loading. */
export function VerticalBettingOption(props: VerticalBettingOptionProps) {
  const { title, subtitle, image, isHome, participant, style } = props
  // A null, missing or empty title counts as loading whatever `loading` says, so no logo appears
  // beside an empty name. A subtitle that is already there is still drawn meanwhile.
  const isLoading = props.loading || !title
  return (
    <View style={[styles.row, style]}>
      {isLoading ? (
        <View style={styles.disc} />
      ) : (
        <ParticipantLogo
          image={image}
          isHome={isHome}
          participant={participant}
          style={styles.logo}
          boxStyle={styles.badge}
        />
      )}
      <View style={styles.texts}>
        <Text bolder size={14} numberOfLines={2} style={isLoading && styles.loading}>
          {title}
        </Text>
        {subtitle ? <Text>{subtitle}</Text> : null}
      </View>
    </View>
  )
}

/**
 * `texts` may shrink, so a long name wraps inside the row instead of pushing past its edge.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  texts: { flexShrink: 1 },
  disc: { ...placeholder.disc, marginRight: fs(10) },
  logo: { width: fs(26), height: fs(26), marginRight: fs(10) },
  badge: { width: fs(35), height: '100%', alignItems: 'center', justifyContent: 'center' },
  loading: { ...placeholder.bar, width: fs(100), minHeight: fs(17) },
})
