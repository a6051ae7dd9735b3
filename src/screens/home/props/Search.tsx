import type { EventRecord } from 'corvane-data-formatter/wire'
import { useState } from 'react'
import { FlatList, Modal, StyleSheet, View } from 'react-native'
import { SafeAreaView } from 'react-native-safe-area-context'
import { Touchable } from '@/ui/controls/Touchable'
import { Icon } from '@/ui/icons'
import { palette } from '@/ui/palette'
import { fs } from '@/ui/responsiveSize'
import { Text } from '@/ui/text'
import { PropsRow } from './PropsRow'
import { searchItems, type PropsItem } from './rows'
import { SearchInput } from './SearchInput'
import type { PropsCallbacks } from './useCallbacks'

type SearchProps = {
  items: readonly PropsItem[]
  /** There are no items yet, so that finding none tells nothing. */
  isAwaited: boolean
  events: Readonly<Record<string, EventRecord>>
  isVisible: boolean
  onToggle: () => void
  callbacks: PropsCallbacks
}

const toKey = ({ key }: PropsItem) => key

/** Finds games by their sides among the rows of the list. The text stays while the tab lives. */
export function Search({ items, isAwaited, events, isVisible, onToggle, callbacks }: SearchProps) {
  const [text, setText] = useState('')
  const results = isVisible ? searchItems(items, events, text) : []
  const onPressEvent = (eid: number) => {
    onToggle()
    callbacks.onPressEvent(eid)
  }
  return (
    <Modal transparent statusBarTranslucent visible={isVisible} animationType="fade" onRequestClose={onToggle}>
      <SafeAreaView style={styles.frame}>
        <View style={styles.bar}>
          <Text bold size={18} color="white" align="center">
            GAME SEARCH
          </Text>
          <Touchable accessibilityLabel="close" hitSlop={fs(8)} style={styles.close} onPress={onToggle}>
            <Icon name="icon-close" size={16} color="white" />
          </Touchable>
        </View>
        <View style={styles.bands}>
          <View style={styles.blackBand} />
          <View style={styles.whiteBand} />
        </View>
        <View style={styles.page}>
          <SearchInput searchText={text} onSetSearch={setText} />
          <FlatList
            data={results}
            keyExtractor={toKey}
            keyboardShouldPersistTaps="handled"
            contentContainerStyle={styles.results}
            ListHeaderComponent={text && !isAwaited ? <Summary count={results.length} /> : undefined}
            renderItem={({ item, index }) =>
              item.kind === 'league' ? null : (
                <PropsRow {...callbacks} item={item} index={index} isFuture={false} onPressEvent={onPressEvent} />
              )
            }
          />
        </View>
      </SafeAreaView>
    </Modal>
  )
}

function Summary({ count }: { count: number }) {
  if (count) {
    return (
      <Text bold size={18} style={styles.count}>
        {`${count} Results`}
      </Text>
    )
  }
  return (
    <View style={styles.nothing}>
      <Text bolder size={30} align="center">
        NO RESULTS FOUND
      </Text>
      <Text bold size={18} align="center" style={styles.marked}>
        WE CANNOT FIND ANY RESULTS
      </Text>
      <Text bold size={18} align="center">
        BASED ON YOUR SEARCH
      </Text>
    </View>
  )
}

const BAND = fs(12)

const styles = StyleSheet.create({
  frame: { flex: 1, backgroundColor: palette.black },
  bar: { height: fs(50), justifyContent: 'center' },
  close: {
    position: 'absolute',
    right: 0,
    width: fs(50),
    height: fs(50),
    alignItems: 'center',
    justifyContent: 'center',
  },
  // The black page above and the white one below both end in round corners on a green ground.
  bands: { backgroundColor: palette.inchWorm },
  blackBand: {
    height: BAND,
    marginBottom: BAND,
    borderBottomLeftRadius: BAND,
    borderBottomRightRadius: BAND,
    backgroundColor: palette.black,
  },
  whiteBand: {
    height: BAND,
    borderTopLeftRadius: BAND,
    borderTopRightRadius: BAND,
    backgroundColor: palette.white,
  },
  page: { flex: 1, backgroundColor: palette.white },
  results: { paddingBottom: fs(24) },
  count: { paddingHorizontal: fs(16), paddingBottom: fs(4) },
  nothing: { alignItems: 'center', gap: fs(8), paddingTop: fs(60), paddingHorizontal: fs(16) },
  marked: { paddingHorizontal: fs(8), paddingVertical: fs(2), backgroundColor: palette.inchWorm },
})
