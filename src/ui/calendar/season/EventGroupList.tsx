/*
 * Lists the weeks of the season it is given and scrolls to the one that the screen shows. The
 * chosen week is worked out anew on each render from the screen's week. Scrolling waits for a
 * layout that happens while the screen's own season is shown, and after that follows each change
 * of season.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { FlatList, StyleSheet } from 'react-native'

import { palette } from '@/ui/palette'
import { fs, hp, wp } from '@/ui/responsiveSize'
import { EVENT_GROUP_LIST_CONTAINER } from '@/ui/testIds'

import { EventGroupItem, ITEM_HEIGHT } from './EventGroupItem'
import type { SeasonEntry, WeekEntry } from './getSeasonEntries'

type EventGroupListProps = SeasonEntry & {
  /** The screen's week. */
  egid?: number
  /** Whether the shown season is the screen's. */
  isFocused: boolean
  hideFutureWeeks?: boolean
  onPress: (week: WeekEntry) => void
}

/**
 * Row 3 begins at three row heights. Because the place follows from the index alone, scrollToIndex
 * can reach a week that has not been drawn yet.
 */
const getItemLayout = (_: unknown, index: number) => ({ index, length: ITEM_HEIGHT, offset: ITEM_HEIGHT * index })

/** The weeks of one season. */
export function EventGroupList(props: EventGroupListProps) {
  const { seid, eventGroups, egid, isFocused, hideFutureWeeks, onPress } = props
  const list = useRef<FlatList<WeekEntry>>(null)
  const [isPlaced, setPlaced] = useState(false)
  // It is -1 when another season is shown or the week is not in the list, and then no row is
  // selected.
  const chosen = isFocused ? eventGroups.findIndex((week) => week.egid === egid) : -1

  // As an effect event it reads the newest chosen index without making the effect below run when
  // only that index changes.
  const showChosen = useEffectEvent(() => {
    // Both -1 and 0 go to the top; scrollToIndex must not be given -1.
    if (chosen > 0) list.current?.scrollToIndex({ index: chosen, animated: true, viewPosition: 0.5 })
    else list.current?.scrollToOffset({ offset: 0, animated: true })
  })
  useEffect(() => {
    if (isPlaced) showChosen()
  }, [isPlaced, seid])

  return (
    <FlatList
      ref={list}
      testID={EVENT_GROUP_LIST_CONTAINER}
      accessibilityLabel={EVENT_GROUP_LIST_CONTAINER}
      data={eventGroups}
      style={[styles.list, hideFutureWeeks && styles.tall]}
      contentContainerStyle={styles.content}
      keyExtractor={(week) => `${seid}-${week.egid}`}
      getItemLayout={getItemLayout}
      onLayout={() => isFocused && setPlaced(true)}
      renderItem={({ item, index }) => (
        <EventGroupItem week={item} isSelected={index === chosen} onPress={() => onPress(item)} />
      )}
    />
  )
}

const styles = StyleSheet.create({
  // In the folded panel it would have no height yet, and the chosen week another place.
  list: { width: wp(100), height: hp(60) - fs(50), flexGrow: 0, flexShrink: 0, backgroundColor: palette.white },
  tall: { height: hp(60) },
  content: { paddingVertical: fs(15) },
})
