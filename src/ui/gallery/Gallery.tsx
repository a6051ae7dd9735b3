/*
 * Shows one gallery entry at a time under a bar with the logo and a row of titles. The chosen
 * title is the only state: a press sets it, the entry to render is looked up by it, and it is the
 * key of the scrolled page.
 */
import { useState } from 'react'
import { Pressable, ScrollView, StyleSheet, View } from 'react-native'

import { isWeb } from '@/platform/build'

import { Logo } from '../images/logos'
import { palette } from '../palette'
import { fs } from '../responsiveSize'
import { Text } from '../text'
import { entries } from './entries'

/** The browser opens an entry by its title: /?gallery=Icons */
const titleFromAddress = () => (isWeb ? new URLSearchParams(window.location.search).get('gallery') : null)

/** Shows every piece of the interface in its states. For development only. */
export function Gallery() {
  // The address is read once, on mount; a press does not write to it. Without a title there, the
  // first of the sorted entries opens.
  const [title, setTitle] = useState(() => titleFromAddress() || entries[0]?.title)
  // The match is exact, so ?gallery=icons does not find 'Icons'. Then no title is lit and the page
  // stays empty.
  const shown = entries.find((entry) => entry.title === title)
  return (
    <View style={styles.screen}>
      <View style={styles.header}>
        <Logo width={fs(110)} height={fs(32)} style={styles.logo} />
        <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.titles}>
          {entries.map((entry) => (
            <Pressable key={entry.title} onPress={() => setTitle(entry.title)} style={styles.title}>
              <Text bold size={14} color={entry === shown ? 'inchWorm' : 'silver'}>
                {entry.title}
              </Text>
            </Pressable>
          ))}
        </ScrollView>
      </View>
      {/* Each entry starts afresh: its pieces keep no state of the one before. */}
      <ScrollView key={title} style={styles.body} contentContainerStyle={styles.content}>
        {shown?.render()}
      </ScrollView>
    </View>
  )
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: palette.white },
  header: { backgroundColor: palette.black, paddingTop: fs(12) },
  logo: { alignSelf: 'center' },
  titles: { paddingHorizontal: fs(8) },
  title: { padding: fs(10) },
  body: { flex: 1 },
  content: { padding: fs(16), paddingBottom: fs(64) },
})
