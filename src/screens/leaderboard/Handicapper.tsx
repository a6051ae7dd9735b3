/*
 * Draws the dark card that invites users to take part: a headline, a text with a link to the web
 * site, a start button and a picture. The button leads to one of two handlers from AppTourContext,
 * depending on whether the user in the settings is anonymous. The card holds no state of its own.
 */
import { Image } from 'expo-image'
import { LinearGradient } from 'expo-linear-gradient'
import { useContext } from 'react'
import { StyleSheet } from 'react-native'
import { useSelector } from 'react-redux'
import { addresses } from '@/platform/config'
import { openLink } from '@/services/externalLinks'
import type { RootState } from '@/state/store'
import { AppTourContext } from '@/ui/contexts'
import { Touchable } from '@/ui/controls/Touchable'
import { UserHandicapper } from '@/ui/images'
import { palette } from '@/ui/palette'
import { fs } from '@/ui/responsiveSize'
import { Text } from '@/ui/text'

/**
 * `as const` keeps this a tuple of known length rather than an array of strings. The colours run
 * from top to bottom, the default direction of LinearGradient.
 */
const GRADIENT = ['#000000', '#302F2F', '#363636'] as const

/**
 * Read once, when the module loads. Without an address the name of the site stays in the sentence
 * as plain text, so the paragraph still reads well.
 */
const site = addresses.site.prod

/**
 * The link is a Text within a Text, which lets it wrap with the paragraph. JSX drops the blanks at
 * line breaks, so the `{' '}` around it keep the words apart.
 */
export function Handicapper() {
  const { startTour, onRequestingTour } = useContext(AppTourContext)
  // Selects the flag alone, so that a change of other settings doesn't render the card again.
  const isAnonymous = useSelector(({ settings }: RootState) => settings.user.isAnonymous)
  return (
    <LinearGradient colors={GRADIENT} style={styles.card}>
      <Text bold size={20} color="white" align="center">
        BECOME A
      </Text>
      <Text bold size={24} color="inchWorm" align="center">
        BETTER HANDICAPPER
      </Text>
      <Text size={14} lineHeight={24} color="white" align="center" style={styles.body}>
        Do you have what it takes to rank at the top of the Tavrix leaderboard? Or do you simply want to track your
        picks and see how they compare with those of other users? Either way, sign in on the{' '}
        {site ? (
          <Text bold size={14} color="white" role="link" onPress={() => void openLink(site)}>
            Tavrix web site
          </Text>
        ) : (
          'Tavrix web site'
        )}{' '}
        today, make your picks, and come back next week to see how your betting went.
      </Text>
      <Touchable
        accessibilityLabel={undefined}
        style={styles.start}
        onPress={isAnonymous ? onRequestingTour : startTour}
      >
        <Text bold size={16} spacing={1} color="white">
          GET STARTED
        </Text>
      </Touchable>
      <Image source={UserHandicapper} contentFit="cover" style={styles.picture} />
    </LinearGradient>
  )
}

/**
 * The button's radius of 22 is half its height of 44, which makes its ends round. A new height
 * needs a new radius.
 */
const styles = StyleSheet.create({
  card: { alignItems: 'center', paddingTop: fs(28) },
  body: { marginVertical: fs(18), paddingHorizontal: fs(20) },
  start: {
    height: fs(44),
    justifyContent: 'center',
    marginBottom: fs(24),
    paddingHorizontal: fs(36),
    borderRadius: fs(22),
    backgroundColor: palette.azureRadiance,
  },
  picture: { width: '100%', height: fs(215) },
})
