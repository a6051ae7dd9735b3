/*
 * Offers a selector for the market type and, where there is more than one league, another for the
 * league. It keeps no state: both choices come in as props and leave through the setters.
 */
import { StyleSheet } from 'react-native'
import { isAndroid } from '@/platform/build'
import { buildStringWithSoftHyphen } from '@/ui/kit/stringHelpers'
import { Selector } from '../leagueTabKit'
import { ListHeader } from '../leagueTabKit/ListHeader'
import type { LeagueListItem, MarketType } from '../types'

/**
 * Either choice may be undefined, and its selector then shows an empty label with nothing to
 * match.
 */
type HeaderProps = {
  league: LeagueListItem | undefined
  leagues: readonly LeagueListItem[]
  setLeague: (league: LeagueListItem) => void
  marketType: MarketType | undefined
  marketTypes: readonly MarketType[]
  setMarketType: (marketType: MarketType) => void
}

/** What the list shows, to choose from. It stays below the strip. */
export function Header({ league, leagues, setLeague, marketType, marketTypes, setMarketType }: HeaderProps) {
  // Compared by name below and not by identity, so a choice still matches when the lists are
  // rebuilt from new objects. Only Android gets the soft hyphens.
  const leagueName = league?.shortName ?? ''
  return (
    <ListHeader style={styles.header}>
      <Selector
        title="SELECT A ODDS TYPE"
        data={marketTypes}
        label={(marketType?.name ?? '').toUpperCase()}
        getSelected={({ name }) => name === marketType?.name}
        onPress={setMarketType}
      />
      {leagues.length > 1 && (
        <Selector
          title="SELECT A LEAGUE"
          data={leagues}
          label={isAndroid ? buildStringWithSoftHyphen(leagueName) : leagueName}
          getSelected={({ shortName }) => shortName === league?.shortName}
          onPress={setLeague}
        />
      )}
    </ListHeader>
  )
}

const styles = StyleSheet.create({ header: { justifyContent: 'flex-start' } })
