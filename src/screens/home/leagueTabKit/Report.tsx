import { LinearGradient } from 'expo-linear-gradient'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { formatInZone } from '@/platform/zonedDates'
import { sendFeedBack } from '@/services/feedback'
import { Touchable } from '@/ui/controls/Touchable'
import { Icon } from '@/ui/icons'
import { palette } from '@/ui/palette'
import { fs } from '@/ui/responsiveSize'
import { ICON_CLOCK, REPORT_BUTTON, ZONE_NAME } from '@/ui/testIds'
import { Text } from '@/ui/text'

const SHADOW_GRADIENT = [palette.alto, palette.wildSand] as const

/** Tells in which zone the times of a list are, and takes complaints. */
export function Report({ timezone }: { timezone: string }) {
  const [now] = useState(Date.now)
  return (
    <View style={styles.bar}>
      <LinearGradient colors={SHADOW_GRADIENT} style={styles.shadow} />
      <View style={styles.zone}>
        <Icon name="icon-clock" size={15} testID={ICON_CLOCK} />
        <Text testID={ZONE_NAME}>{formatInZone(now, 'zz', timezone)}</Text>
      </View>
      <Touchable testID={REPORT_BUTTON} hitSlop={fs(8)} onPress={sendFeedBack}>
        <Text>Report Incorrect Information</Text>
      </Touchable>
    </View>
  )
}

const styles = StyleSheet.create({
  bar: {
    height: fs(40),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: fs(16),
    backgroundColor: palette.wildSand,
  },
  shadow: { position: 'absolute', top: 0, left: 0, right: 0, height: fs(16) },
  zone: { flexDirection: 'row', alignItems: 'center', gap: fs(8) },
})
