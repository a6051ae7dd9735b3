import { StyleSheet, View } from 'react-native'
import { isAndroid } from '@/platform/build'
import { buildStringWithSoftHyphen } from '@/ui/kit/stringHelpers'
import { palette } from '@/ui/palette'
import { fs, wp } from '@/ui/responsiveSize'
import { STICKY_TABS_HEIGHT } from '@/ui/scaffolds'
import { Selector } from '../leagueTabKit'
import type { LeagueListItem, MarketType } from '../types'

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
  const leagueName = league?.shortName ?? ''
  return (
    <View style={styles.header}>
      <Selector
        title="SELECT A ODDS TYPE"
        data={marketTypes}
        label={(marketType?.name ?? '').toUpperCase()}
        getSelected={({ name }) => name === marketType?.name}
        fontColor="black"
        bolder
        style={styles.selector}
        onPress={setMarketType}
      />
      {leagues.length > 1 && (
        <Selector
          title="SELECT A LEAGUE"
          data={leagues}
          label={isAndroid ? buildStringWithSoftHyphen(leagueName) : leagueName}
          getSelected={({ shortName }) => shortName === league?.shortName}
          fontColor="black"
          bolder
          style={styles.selector}
          onPress={setLeague}
        />
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  header: {
    height: fs(55),
    marginTop: STICKY_TABS_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    gap: fs(8),
    paddingHorizontal: fs(16),
    borderBottomWidth: 1,
    borderColor: palette.mercury,
    backgroundColor: palette.white,
  },
  selector: { maxWidth: wp(80), flexShrink: 1, borderColor: palette.mercury, backgroundColor: palette.white },
})
