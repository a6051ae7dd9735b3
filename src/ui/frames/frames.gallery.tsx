/*
 * Supplies the gallery entry that draws the header and the screen frames with sample content. The
 * gallery finds it by its file name and uses the exported `title` and `render`. The frames share
 * one stub navigation handle and sit in a navigation container of their own, which the independent
 * tree allows even inside another container. Its documentTitle is switched off so that the
 * container leaves the browser's title alone.
 */
import { NavigationContainer, NavigationIndependentTree } from '@react-navigation/native'
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'

import { Switch } from '../controls/Switch'
import { Specimens } from '../gallery/Specimen'
import { palette } from '../palette'
import { fs } from '../responsiveSize'
import { Text } from '../text'
import { FormView } from './FormView'
import { Header } from './Header'
import { AppScrollView, LeaderBoardScreenView, UserScreenView } from './ScreenViews'
import type { ScreenNavigation } from './types'

export const title = 'Frames'

// Presses lead nowhere here.
const navigation = {
  goBack() {},
  popToTop() {},
  navigate() {},
  // Code that looks through the routes finds none. The cast below is needed because the stub has
  // only a few of the handle's methods.
  getState: () => ({ routes: [] }),
} as unknown as ScreenNavigation

/**
 * The frames fill their parent with flex: 1, so inside the gallery's scrolled page they need a box
 * of fixed height.
 */
const Phone = ({ children }: { children: ReactNode }) => <View style={styles.phone}>{children}</View>

/**
 * `place` starts at 0, so the numbers run from 1 to 12 and make each text a unique key. Padding
 * alone gives 12 × 32 = 384 points, more than the phone's 340, so the page does scroll.
 */
const PARAGRAPHS = Array.from(
  { length: 12 },
  (_, place) => `${place + 1}. The frame's own content scrolls under its header.`,
)
/**
 * The names must differ, since LeaderBoardScreenView uses them as keys.
 */
const PLAYERS = ['Ada', 'Ben', 'Cleo']

/**
 * FormView takes this as a component; defined out here, it keeps its identity from one render to
 * the next.
 */
const Headline = () => (
  <Text bold size={24} color="white">
    Sign in
  </Text>
)

/**
 * The gallery calls this as a plain function. A hook used directly in it would belong to Gallery
 * and upset its hook order when the entry changes.
 */
export const render = () => (
  <NavigationIndependentTree>
    <NavigationContainer documentTitle={{ enabled: false }}>
      <Specimens title="Header">
        <Header navigation={navigation} screenID="Odds" label="NFL" selectedID="4" />
        <Header addBack navigation={navigation} screenID="Leaderboard" />
      </Specimens>
      <Specimens title="UserScreenView">
        <Phone>
          <UserScreenView title="ORGANIZE YOUR BOOKS" navigation={navigation} cornerButton={{ label: 'Reset Order' }}>
            <Text size={14} style={styles.text}>
              The screen under its bar
            </Text>
          </UserScreenView>
        </Phone>
      </Specimens>
      <Specimens title="AppScrollView">
        <Phone>
          <AppScrollView navigation={navigation}>
            {PARAGRAPHS.map((paragraph) => (
              <Text key={paragraph} size={14} style={styles.text}>
                {paragraph}
              </Text>
            ))}
          </AppScrollView>
        </Phone>
      </Specimens>
      <Specimens title="LeaderBoardScreenView">
        <Phone>
          <LeaderBoardScreenView
            navigation={navigation}
            data={PLAYERS}
            renderItem={({ item, index }) => (
              <Text size={16} style={styles.text}>
                {index + 1} {item}
              </Text>
            )}
          />
        </Phone>
      </Specimens>
      <Specimens title="FormView">
        <Phone>
          <FormView Title={Headline} navigation={navigation}>
            <View style={styles.form}>
              <Switch
                isBig
                data={[
                  { id: 'in', label: 'SIGN IN' },
                  { id: 'up', label: 'SIGN UP' },
                ]}
                isSelected={({ id }) => id === 'in'}
                onPress={() => {}}
              />
            </View>
          </FormView>
        </Phone>
      </Specimens>
    </NavigationContainer>
  </NavigationIndependentTree>
)

const styles = StyleSheet.create({
  phone: { width: '100%', height: fs(340), borderWidth: 1, borderColor: palette.mercury },
  text: { padding: fs(16) },
  form: { width: fs(300), padding: fs(24), gap: fs(16) },
})
