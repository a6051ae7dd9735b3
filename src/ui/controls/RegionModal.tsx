/*
 * Lets the user pick one region from a list in a bottom panel. The caller owns both the open state
 * and the chosen name; a press on a row closes the panel and hands the whole region back. The list
 * is placed by computed row heights, so it can open at the chosen row without measuring the ones
 * before it. With no regions, it shows either the loading animation or a message that loads again
 * when pressed.
 */
import { LinearGradient } from 'expo-linear-gradient'
import { FlatList, StyleSheet, View } from 'react-native'

import { Icon } from '../icons'
import { palette } from '../palette'
import { fs } from '../responsiveSize'
import { concatIds, REGION_CONTAINER, REGION_ITEM } from '../testIds'
import { Text } from '../text'
import { LoadingContent } from './LoadingContent'
import { SwipeModal } from './SwipeModal'
import { Touchable } from './Touchable'

type Region = { name: string }

type RegionModalProps<Choice extends Region> = {
  showModal: boolean
  onClose?: () => void
  /**
   * Names serve as list keys and mark the chosen row, so they must be unique.
   */
  regions?: Choice[] | null
  /** The chosen region's name. */
  region?: string
  setRegion?: (region: Choice) => void
  /**
   * Matters while the list is empty; regions already there stay on view during a reload.
   */
  loading?: boolean
  /** Loads the regions again. */
  onLoad?: () => void
  /** Message of an empty list. */
  empty?: string
}

/**
 * The row style and getItemLayout share this height. If they differed, the list would open at the
 * wrong place.
 */
const ITEM_HEIGHT = fs(45)
const GRADIENT = [palette.alabaster, palette.silver, palette.alabaster] as const
/**
 * Ten whites with an opacity from 0 to 0.9, for the fade over the list's lower edge. The cast is
 * needed because map returns a plain string[], while the gradient wants at least two colours.
 */
const COLORS = [0, 1, 2, 3, 4, 5, 6, 7, 8, 9].map((tenths) => `rgba(255, 255, 255, ${tenths / 10})`) as [
  string,
  string,
  ...string[],
]

/**
 * Separators are left out of the sum because their height of 1 and bottom margin of -1 cancel out:
 * row 3 starts at exactly 3 * ITEM_HEIGHT.
 */
const getItemLayout = (_: unknown, index: number) => ({ index, length: ITEM_HEIGHT, offset: ITEM_HEIGHT * index })

const Separator = () => (
  <LinearGradient colors={GRADIENT} locations={[0, 0.5, 1]} start={[0, 0]} end={[1, 0]} style={styles.separator} />
)

/**
 * The check mark is positioned absolutely, so the name stays centred whether or not the row is
 * chosen.
 */
function RegionRow({ name, isChosen, onPress }: { name: string; isChosen: boolean; onPress: () => void }) {
  return (
    <Touchable testID={concatIds(REGION_ITEM, name)} aria-selected={isChosen} style={styles.item} onPress={onPress}>
      <View style={styles.itemBox}>
        <Text size={14} spacing={1} numberOfLines={1}>
          {name}
        </Text>
        {isChosen && <Icon name="icon-check-selected" size={15} color="azureRadiance" style={styles.check} />}
      </View>
    </Touchable>
  )
}

/** Chooses the region whose sportsbooks and odds the app shows. */
export function RegionModal<Choice extends Region>(props: RegionModalProps<Choice>) {
  const { showModal, onClose, regions, region, setRegion, loading, onLoad, empty = 'Data not available' } = props
  // An unknown name gives -1 from findIndex and missing regions give undefined; both end as 0, the
  // top of the list.
  const chosen = Math.max(0, regions?.findIndex(({ name }) => name === region) ?? 0)
  const choose = (choice: Choice) => {
    onClose?.()
    setRegion?.(choice)
  }
  return (
    <SwipeModal showModal={showModal} onClose={onClose}>
      <View testID={REGION_CONTAINER} accessibilityLabel={REGION_CONTAINER} style={styles.body}>
        <Text bold size={16} spacing={2} align="center" style={styles.title}>
          SELECT A BETTING LOCATION
        </Text>
        <FlatList
          // The list opens at the chosen region also when the regions arrive later.
          key={regions?.length ? 'regions' : 'empty'}
          data={regions ?? []}
          bounces={false}
          showsVerticalScrollIndicator={false}
          initialScrollIndex={regions?.length ? chosen : undefined}
          getItemLayout={getItemLayout}
          keyExtractor={({ name }) => name}
          contentContainerStyle={styles.list}
          ItemSeparatorComponent={Separator}
          renderItem={({ item }) => (
            <RegionRow name={item.name} isChosen={item.name === region} onPress={() => choose(item)} />
          )}
          ListEmptyComponent={
            <View style={styles.empty}>
              {loading ? (
                <LoadingContent />
              ) : (
                <Text bold size={16} onPress={onLoad}>
                  {empty}
                </Text>
              )}
            </View>
          }
        />
        <LinearGradient colors={COLORS} style={styles.fade} pointerEvents="none" />
      </View>
    </SwipeModal>
  )
}

/**
 * The list's bottom padding equals the height of the fade, so the last row can be scrolled clear
 * of it.
 */
const styles = StyleSheet.create({
  body: { width: '100%', height: fs(500), backgroundColor: palette.white },
  title: { marginTop: fs(30), marginBottom: fs(15) },
  list: { paddingBottom: fs(45) },
  item: { height: ITEM_HEIGHT, alignItems: 'center' },
  itemBox: { width: '40%', height: ITEM_HEIGHT, alignItems: 'center', justifyContent: 'center' },
  check: { position: 'absolute', right: 0 },
  separator: { width: '75%', height: 1, marginBottom: -1, alignSelf: 'center' },
  empty: { marginTop: '40%', alignItems: 'center' },
  fade: { position: 'absolute', bottom: 0, width: '100%', height: fs(45) },
})
