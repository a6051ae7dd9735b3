/*
 * Draws a fixed notice of three centred texts, without props or state.
 */
import { StyleSheet, View } from 'react-native'
import { palette } from '@/ui/palette'
import { fs } from '@/ui/responsiveSize'
import { Text } from '@/ui/text'

/** Before the season there is a roster, but no chart of it. */
export const RosterNotice = () => (
  <View style={styles.notice}>
    <Text bold size={14} align="center">
      THIS IS THE TEAMS
    </Text>
    <Text bold size={22} align="center" style={styles.band}>
      OFFICIAL ROSTER
    </Text>
    <Text bold size={14} align="center">
      {'The Updated Depth Chart\nWill Be Released Once The Season Begins'}
    </Text>
  </View>
)

/**
 * Centring the items keeps the band as wide as its text and padding; stretched items would spread
 * its background over the full width of the notice.
 */
const styles = StyleSheet.create({
  notice: { alignItems: 'center', gap: fs(4), marginBottom: fs(16) },
  band: { paddingHorizontal: fs(12), backgroundColor: palette.inchWorm },
})
