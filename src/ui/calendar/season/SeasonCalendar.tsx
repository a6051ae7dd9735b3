/*
 * Lets the user pick a week in two stages: a tab sets the index of the shown season, and a press
 * on one of that season's weeks closes the panel and reports the choice. The entries are derived
 * again on each render, while the index is local state that starts at the screen's season. When
 * future weeks are hidden the tabs are left out, and only the list of weeks remains.
 */
import { useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'

import type { SeasonsState } from '@/state/slices/seasonsReducer'
import { Paginator } from '@/ui/controls/Paginator'
import { fs, wp } from '@/ui/responsiveSize'

import { ArrowStrip } from '../ArrowStrip'
import { StripTab } from '../StripTab'
import type { ClosePanel, SeasonWeek } from '../types'
import { EventGroupList } from './EventGroupList'
import { getSeasonEntries, type SeasonEntry, type WeekEntry } from './getSeasonEntries'

export type SeasonCalendarProps = {
  season?: Partial<SeasonWeek>
  seasonsByLeague?: SeasonsState['seasonsByLeague']
  predominantLID?: number | string
  timezone?: string
  hideFutureWeeks?: boolean
  setSeason?: (week: SeasonWeek) => void
  onDropdownBlur: ClosePanel
}

/** Tabs that fill the strip between its arrows. */
const SHOWN_SEASONS = 5
/**
 * If wp(100) came to 400 and fs(40) to 40, a tab would be (400 - 80) / 5 = 64 wide and the strip
 * of five 320.
 */
const TAB_WIDTH = (wp(100) - 2 * fs(40)) / SHOWN_SEASONS

const toKey = ({ seid }: SeasonEntry) => String(seid)

/**
 * An unknown season gives 0 in place of findIndex's -1, and an empty list gives 0 as well, so the
 * result is never negative.
 */
function toFirstIndex(entries: SeasonEntry[], seid?: number) {
  if (!seid) return Math.max(0, entries.length - 1)
  return Math.max(
    0,
    entries.findIndex((entry) => entry.seid === seid),
  )
}

/** Chooses a week: seasons as tabs, each with its weeks. */
export function SeasonCalendar(props: SeasonCalendarProps) {
  const { season, seasonsByLeague, predominantLID, timezone, hideFutureWeeks, setSeason, onDropdownBlur } = props
  const seid = season?.seid
  const entries = getSeasonEntries({ seasonsByLeague, predominantLID, seid, timezone, hideFutureWeeks })
  // The initializer runs on the first render only; a later change of the screen's season does not
  // move the tab.
  const [index, setIndex] = useState(() => toFirstIndex(entries, seid))
  // A ref takes effect at once, where state would let a second press through before the next
  // render. It is not reset, so one mounted calendar reports at most one week.
  const isDone = useRef(false)
  // The seasons may have been loaded anew, without the one that was shown.
  const shown: SeasonEntry | undefined = entries[index] ?? entries[0]

  const choose = async ({ egid, nam }: WeekEntry) => {
    // The panel takes half a second to close, long enough for a second press.
    if (isDone.current || !shown) return
    isDone.current = true
    // The week is reported only after the panel has closed; if closing rejects, setSeason is not
    // called.
    await onDropdownBlur()
    setSeason?.({ seid: shown.seid, egid, weekName: nam })
  }

  return (
    <View>
      {!hideFutureWeeks && (
        <ArrowStrip index={index} count={entries.length} setIndex={setIndex}>
          <Paginator
            freeScroll
            data={entries}
            index={index}
            itemWidth={TAB_WIDTH}
            keyExtractor={toKey}
            // In the middle, where others follow: an iPhone would begin beyond the end.
            toInitialIndex={(selected) => Math.min(selected - 2, entries.length - SHOWN_SEASONS)}
            style={styles.tabs}
            renderItem={({ item, index: place }) => (
              <StripTab
                emphasized
                name={item.year}
                width={TAB_WIDTH}
                isSelected={place === index}
                onPress={() => setIndex(place)}
              />
            )}
          />
        </ArrowStrip>
      )}
      {shown && (
        <EventGroupList
          {...shown}
          egid={season?.egid}
          isFocused={shown.seid === seid}
          hideFutureWeeks={hideFutureWeeks}
          onPress={choose}
        />
      )}
    </View>
  )
}

const styles = StyleSheet.create({ tabs: { width: SHOWN_SEASONS * TAB_WIDTH } })
