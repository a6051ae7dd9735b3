/*
 * Shows the collapsing header in a gallery, either over three tabs or over one plain page. Demo
 * holds the chosen kind and draws the matching screen in a navigation container of its own. Both
 * screens share the same header, titles and rows, so that only the scaffold differs between them.
 */
import { NavigationContainer, NavigationIndependentTree } from '@react-navigation/native'
import { useState, type ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import Animated from 'react-native-reanimated'

import { Headshot } from '../controls/Headshot'
import { Switch } from '../controls/Switch'
import { palette } from '../palette'
import { fs, hp } from '../responsiveSize'
import { Text } from '../text'
import { StaticScrollNav, StaticScrollTab, useStaticScroll, type TabScrollRef } from './scrollKit'

export const title = 'Collapsing header'

type PageProps = { ref: TabScrollRef['ref']; onScroll: TabScrollRef['scroll']; headerHeight: number }

/**
 * Each text has its own day number and so can serve as the row's key.
 */
const NEWS = Array.from({ length: 30 }, (_, place) => `Practised in full on day ${place + 1}`)

const Rows = () =>
  NEWS.map((text) => (
    <Text key={text} size={14} style={styles.row}>
      {text}
    </Text>
  ))

/**
 * The header lies over the page, so the padding at the top lets the first row begin below it. The
 * ref and the scroll handler come from the scaffold and must both reach the scroll view.
 */
const Page = ({ ref, onScroll, headerHeight }: PageProps) => (
  <Animated.ScrollView
    ref={ref}
    onScroll={onScroll}
    bounces={false}
    style={styles.page}
    contentContainerStyle={{ paddingTop: headerHeight }}
  >
    <Rows />
  </Animated.ScrollView>
)

/**
 * The same text serves as key, name and label, and PlayerScreen repeats it in useStaticScroll and
 * initialTab. Change it in all of these places.
 */
const PAGES = ['INJURY NEWS', 'PLAYER PROPS', 'GAME LOG'].map((label) => ({
  key: label,
  name: label,
  label,
  component: Page,
}))

const Name = ({ children }: { children: ReactNode }) => (
  <Text bold size={16} color="white">
    {children}
  </Text>
)

const Player = () => (
  <View style={styles.player}>
    <Headshot highlight size={80} />
    <Text bolder size={20} color="white">
      Sam Carver
    </Text>
    <Text color="silver">Quarterback, #12</Text>
  </View>
)

/**
 * The hooks are called inside the array, which is sound only because their number and order are
 * fixed. They stand in the order of PAGES.
 */
const PlayerScreen = () => (
  <StaticScrollTab
    addBackButton
    tabs={PAGES}
    tabRefs={[useStaticScroll('INJURY NEWS'), useStaticScroll('PLAYER PROPS'), useStaticScroll('GAME LOG')]}
    initialTab="INJURY NEWS"
    header={<Player />}
    firstTitle={<Name>PLAYER</Name>}
    secondTitle={<Name>Sam Carver</Name>}
  />
)

const PlainScreen = () => (
  <StaticScrollNav
    addBackButton
    header={<Player />}
    firstTitle={<Name>PLAYER</Name>}
    secondTitle={<Name>Sam Carver</Name>}
  >
    <Rows />
  </StaticScrollNav>
)

/**
 * Demo compares with the id 'tabs'; any other id shows the plain screen.
 */
const KINDS = [
  { id: 'tabs', label: 'With tabs' },
  { id: 'plain', label: 'Without' },
]

/**
 * The independent tree lets this container stand inside another one, which React Navigation
 * otherwise refuses. With documentTitle off, the demo's screens don't rename the browser page. The
 * two kinds are different components, so a switch mounts the new screen afresh, at its start.
 */
function Demo() {
  const [kind, setKind] = useState('tabs')
  return (
    <>
      <Switch
        data={KINDS}
        isSelected={({ id }) => id === kind}
        onPress={({ id }) =>
          () =>
            setKind(id)
          }
      />
      <View style={styles.phone}>
        <NavigationIndependentTree>
          <NavigationContainer documentTitle={{ enabled: false }}>
            {kind === 'tabs' ? <PlayerScreen /> : <PlainScreen />}
          </NavigationContainer>
        </NavigationIndependentTree>
      </View>
    </>
  )
}

export const render = () => <Demo />

/**
 * The phone has a fixed height, so the rows overflow it and there is something to scroll.
 */
const styles = StyleSheet.create({
  phone: { height: Math.round(hp(78)), marginTop: fs(16), marginHorizontal: fs(-16) },
  page: { flex: 1, backgroundColor: palette.white },
  row: { padding: fs(16), borderBottomWidth: 1, borderColor: palette.mercury },
  player: { alignItems: 'center', gap: fs(4), paddingBottom: fs(16) },
})
