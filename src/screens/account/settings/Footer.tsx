import { StyleSheet, View } from 'react-native'
import { useSelector } from 'react-redux'
import { openLink } from '@/services/externalLinks'
import type { RootState } from '@/state/store'
import { getRightsNotice, SELF_TEST, SOCIAL_PAGES } from '@/ui/account/Footer'
import { Icon } from '@/ui/components'
import { Touchable } from '@/ui/controls/Touchable'
import { palette } from '@/ui/palette'
import { fs } from '@/ui/responsiveSize'
import { GET_HELP_LINK } from '@/ui/testIds'
import { Text } from '@/ui/text'

/** Ends the settings. */
export function Footer() {
  const timezone = useSelector(({ settings }: RootState) => settings.timezone)
  return (
    <View style={styles.footer}>
      <View style={styles.networks}>
        {SOCIAL_PAGES.map(({ name, page, testID }) => (
          <Touchable key={name} testID={testID} style={styles.network} onPress={() => void openLink(page)}>
            <Icon name={name} size={20} color="white" />
          </Touchable>
        ))}
      </View>
      <Text size={12} color="dustyGray" align="center" numberOfLines={1}>
        {getRightsNotice(timezone)}
      </Text>
      <Text size={10} color="dustyGray" align="center" lineHeight={15}>
        21+ Seek help with a gambling addiction at 1-800-Gambler. Tavrix is licensed to operate in NY, NJ, PA, CO, IN,
        WV, VA, IL, IA, TN, MI, LA, AZ and CT.
      </Text>
      <Text size={10} color="dustyGray" align="center">
        Have a gambling problem?{' '}
        <Text
          size={10}
          color="azureRadiance"
          role="link"
          testID={GET_HELP_LINK}
          onPress={() => void openLink(SELF_TEST)}
        >
          Get Help
        </Text>
      </Text>
    </View>
  )
}

const styles = StyleSheet.create({
  footer: {
    alignItems: 'center',
    gap: fs(10),
    paddingHorizontal: fs(20),
    paddingVertical: fs(20),
    backgroundColor: palette.black,
  },
  networks: { flexDirection: 'row', gap: fs(8) },
  network: { padding: fs(10) },
})
