/*
 * Lays out the top of the standings list: two selectors, for the market and for the period, with
 * the table's column header below them. It holds no state; a choice goes up through the setters,
 * and the new values come back as props.
 */
import { StyleSheet, View } from 'react-native'
import { STANDINGS_TAB } from '@/state/homeTabs'
import { fs } from '@/ui/responsiveSize'
import { ListHeader } from '../leagueTabKit/ListHeader'
import { Selector } from '../leagueTabKit/Selector'
import { TableHeader } from '../leagueTabKit/TableHeader'
import type { MarketGroup, MarketType } from '../types'
import type { useArgs } from './useArgs'

/**
 * Picked from what useArgs returns, so a change of its args shows up here as a type error.
 */
type StandingsHeaderProps = Pick<
  ReturnType<typeof useArgs>['args'],
  'marketType' | 'marketTypes' | 'marketGroup' | 'marketGroups'
> & {
  /** Whether the tab is shown. */
  isFocused: boolean
  setMarketType: (marketType: MarketType) => void
  /**
   * A new period also replaces the list of markets, and may replace the chosen market with its
   * counterpart in that period.
   */
  setMarketGroup: (marketGroup: MarketGroup) => void
}

export function StandingsHeader(props: StandingsHeaderProps) {
  // The selected entry is found by name and not by identity, so a chosen market that is another
  // object than the one in the list is still marked.
  const { isFocused, marketType, marketTypes, marketGroup, marketGroups, setMarketType, setMarketGroup } = props
  return (
    <ListHeader
      ground="seaShell"
      below={<TableHeader tab={STANDINGS_TAB} isFocused={isFocused} marketType={marketType} />}
    >
      <View style={styles.selectors}>
        <Selector
          title="SELECT AN ODDS TYPE"
          data={marketTypes}
          label={(marketType.name ?? '').toUpperCase()}
          getSelected={({ name }) => name === marketType.name}
          onPress={setMarketType}
        />
        <Selector
          title="SELECT A PERIOD TYPE"
          data={marketGroups}
          label={marketGroup.name.toUpperCase()}
          getSelected={({ name }) => name === marketGroup.name}
          onPress={setMarketGroup}
        />
      </View>
    </ListHeader>
  )
}

const styles = StyleSheet.create({ selectors: { flexDirection: 'row', gap: fs(8) } })
