import { StyleSheet, View } from 'react-native'
import { Touchable } from '@/ui/controls/Touchable'
import { Icon } from '@/ui/icons'
import { palette } from '@/ui/palette'
import { fs, wp } from '@/ui/responsiveSize'
import { Selector } from '../leagueTabKit'
import { ListHeader } from '../leagueTabKit/ListHeader'
import type { MarketType } from '../types'
import type { MatchupSelector } from './useData'

type HeaderProps = {
  marketType: MarketType | undefined
  marketTypes: readonly MarketType[]
  setMarketType: (marketType: MarketType) => void
  /** Only where players are listed. */
  matchupSelector?: MatchupSelector
  /** Only where games are listed. */
  onSearch?: () => void
}

/** What the list shows, to choose from. It stays below the strip. */
export function Header({ marketType, marketTypes, setMarketType, matchupSelector, onSearch }: HeaderProps) {
  const { matchups, selectedMatchup, setSelectedMatchup } = matchupSelector ?? {}
  return (
    <ListHeader style={styles.header}>
      <View style={styles.selectors}>
        {matchups && selectedMatchup && setSelectedMatchup && (
          <Selector
            title="SELECT MATCHUP"
            data={matchups}
            label={selectedMatchup.name.toUpperCase()}
            getSelected={({ eid }) => eid === selectedMatchup.eid}
            onPress={setSelectedMatchup}
          />
        )}
        <Selector
          title="SELECT AN MARKET"
          data={marketTypes}
          label={(marketType?.name ?? '').toUpperCase()}
          getSelected={({ name }) => name === marketType?.name}
          shouldFocus
          style={matchups && styles.sharedMarket}
          onPress={setMarketType}
        />
      </View>
      {onSearch && (
        <Touchable style={styles.search} accessibilityLabel="search" hitSlop={fs(8)} onPress={onSearch}>
          <Icon name="icon-search" size={12} />
        </Touchable>
      )}
    </ListHeader>
  )
}

const styles = StyleSheet.create({
  header: { overflow: 'hidden' },
  selectors: { flexDirection: 'row', gap: fs(8), flexShrink: 1 },
  sharedMarket: { maxWidth: wp(50) },
  search: {
    width: wp(10),
    height: fs(30),
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: fs(10),
    borderColor: palette.mercury,
  },
})
