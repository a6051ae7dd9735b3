/*
 * Draws the outline of the event screen while there is no game to put in it: a black header, the
 * tab strip with its menu picture, a coloured line and a body. The body shows either the loading
 * sign or a message with a button that calls onRequestData.
 */
import { StyleSheet, View } from 'react-native'
import { BackButton } from '@/ui/controls/BackButton'
import { LoadingContent } from '@/ui/controls/LoadingContent'
import { Touchable } from '@/ui/controls/Touchable'
import { palette } from '@/ui/palette'
import { HamburgerMenu } from '@/ui/pictures'
import { fs } from '@/ui/responsiveSize'
import { STICKY_TABS_HEIGHT } from '@/ui/scaffolds'
import { Text } from '@/ui/text'
import { HEADER_HEIGHT, TITLE_HEIGHT } from '../header/headerSizes'

/**
 * The button exists only while loading is false, so a second request can't be started from here
 * during the first. The parent has to set loading again once a retry begins, or the message stays.
 */
type PlaceholderProps = { loading: boolean; onRequestData: () => void }

/** The screen's frame while its game loads, or with a way to try again when it could not be loaded. */
export function Placeholder({ loading, onRequestData }: PlaceholderProps) {
  // The back button is drawn in both states, so the user can leave even when the game never loads.
  return (
    <View style={styles.screen}>
      <View style={styles.header}>
        <BackButton style={styles.back} />
      </View>
      <View style={styles.strip}>
        <View style={styles.menu}>
          <HamburgerMenu width={24} height={20} />
        </View>
      </View>
      <View style={styles.line} />
      <View style={styles.body}>
        {loading ? (
          <LoadingContent />
        ) : (
          <>
            <Text size={22} align="center">
              Something went wrong
            </Text>
            <Touchable style={styles.button} onPress={onRequestData}>
              <Text bold size={14} color="pistachio" align="center" numberOfLines={1}>
                PLEASE PRESS HERE TO RELOAD
              </Text>
            </Touchable>
          </>
        )}
      </View>
    </View>
  )
}

/**
 * Heights of the header and the strip come from the constants shared with the header and the tabs.
 * Change them there, not here, to keep this frame in step. The header is as tall as title and
 * header together, and the back button takes just the title's part at its top.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: palette.white },
  header: { height: TITLE_HEIGHT + HEADER_HEIGHT, backgroundColor: palette.black },
  back: { height: TITLE_HEIGHT },
  strip: { height: STICKY_TABS_HEIGHT, backgroundColor: palette.codGray },
  menu: {
    width: STICKY_TABS_HEIGHT,
    height: STICKY_TABS_HEIGHT,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: palette.black,
  },
  line: { height: fs(4), backgroundColor: palette.inchWorm },
  body: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: fs(12), padding: fs(16) },
  button: {
    height: 50,
    paddingHorizontal: fs(24),
    borderRadius: 8,
    justifyContent: 'center',
    backgroundColor: palette.black,
  },
})
