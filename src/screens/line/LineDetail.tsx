import { useDeferredValue } from 'react'
import { StyleSheet, View } from 'react-native'
import { useSelector } from 'react-redux'
import type { ScreenRoute } from '@/state/routes'
import type { Season } from '@/state/slices/seasonsReducer'
import type { RootState } from '@/state/store'
import { PriceSummary } from '@/ui/designSystem/PriceSummary'
import { palette } from '@/ui/palette'
import { fs } from '@/ui/responsiveSize'
import { StickyTabNav, useStickyScroll, type TabDefinition } from '@/ui/scaffolds'
import { getFormattedHeader } from './headerTexts'
import { getLineMovement } from './lineMovement'
import { HEADER_TITLE, TITLE_HEIGHT } from './lineSizes'
import { LineDetailContext, MovementTab } from './Movement'
import { Title } from './Title'
import { TrackBet } from './track/TrackBet'
import { useLineDetails } from './useLineDetails'

const NO_SEASONS: Record<string, Season> = {}

const TAB = { id: 'movementTab' }
const TABS: TabDefinition[] = [{ key: TAB.id, name: TAB.id, label: 'MOVEMENT', component: MovementTab }]

/** One price of one sportsbook: whose it is, how it moved, and a bet on it to keep track of. */
export function LineDetail({ route }: { route: ScreenRoute<'line'> }) {
  const { lid, line, ...kind } = route.params
  const { catid, timezone, oddsFormatType: oddsFormat } = useSelector(({ settings }: RootState) => settings)
  const league = useSelector(({ types }: RootState) => types.data[lid ?? ''])
  const seasons = useSelector(({ seasons }: RootState) => seasons.seasonsByLeague[lid ?? '']) ?? NO_SEASONS

  const { lineData, lineHistory, loading } = useLineDetails({ line, catid, kind })
  const header = lineData && getFormattedHeader(lineData, { ...kind, league, seasons, timezone, oddsFormat })
  const lineMovement = lineData ? getLineMovement({ ...kind, lineData, lineHistory, timezone, oddsFormat }) : undefined
  // The frame first: all at once holds up the way in.
  const isOpened = useDeferredValue(true, false)
  const shown = loading ? undefined : header

  return (
    <View style={styles.screen}>
      <LineDetailContext value={{ loading, lineMovement }}>
        <StickyTabNav
          tab={TAB}
          allTabs={TABS}
          initialTab={TAB.id}
          allTabsRefs={[useStickyScroll(TAB.id)]}
          topHeaderHeight={TITLE_HEIGHT}
          bottomHeaderHeight={HEADER_TITLE}
          topHeader={<Title summary={shown?.summaryTitle} />}
          bottomHeader={<View style={styles.header}>{shown && <PriceSummary {...shown} />}</View>}
        />
      </LineDetailContext>
      {isOpened && (
        <TrackBet
          line={line}
          lineData={lineData}
          market={kind.market}
          isProps={kind.isProps}
          bettingOptionName={header?.trackedName ?? ''}
        />
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: palette.white },
  header: {
    height: HEADER_TITLE,
    justifyContent: 'center',
    paddingHorizontal: fs(16),
    backgroundColor: palette.black,
  },
})
