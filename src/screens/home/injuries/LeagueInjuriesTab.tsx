/*
 * Shows a league's injuries as one flat list with filters on top and a detail view for a pressed
 * player. `useInjuries` supplies the data, the filters and their setters; `toInjuriesRows` turns
 * these into rows, and `renderRow` picks a component by each row's kind. While loading, fixed
 * placeholder rows stand in for the data. The tab's own state is just the player whose detail is
 * open.
 */
import type { InjuryReport } from 'corvane-data-formatter'
import { useContext, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { USE_PLAYER_DETAIL_SCREEN } from '@/platform/featureFlags'
import { isSoccer } from '@/rules'
import { useNavigate } from '@/state/hooks'
import { INJURIES_TAB } from '@/state/homeTabs'
import { InjuryDetailModal } from '@/ui/event/injuryDetail/InjuryDetailModal'
import { NoInjuriesImage } from '@/ui/event/NoInjuriesImage'
import { fs, hp } from '@/ui/responsiveSize'
import type { TabScreenProps } from '@/ui/scaffolds'
import { Text } from '@/ui/text'
import { HomeTabContext } from '../HomeTabContext'
import { ListScreen } from '../leagueTabKit/ListScreen'
import { useOwnScroll } from '../leagueTabKit/useOwnScroll'
import { withDisplayTab } from '../leagueTabKit/withDisplayTab'
import { InjuredPlayer, InjuredPlayerPlaceholder } from './InjuredPlayer'
import { InjuredTeam, InjuredTeamPlaceholder } from './InjuredTeam'
import { InjuriesHeader } from './InjuriesHeader'
import { PLACEHOLDER_ROWS, toInjuriesRows, type InjuriesRow } from './injuryRows'
import { useInjuries } from './useInjuries'

/**
 * One shared object means "no player chosen", so closing a modal that is already closed sets the
 * same value and causes no change of state.
 */
const NOBODY = {}

const toKey = ({ key }: InjuriesRow) => key
/**
 * Rows of different kinds differ in height and layout, so the list is told the kind of each.
 */
const toKind = ({ kind }: InjuriesRow) => kind

/** The injured players of a league, team by team. */
export const LeagueInjuriesTab = withDisplayTab(INJURIES_TAB)(InjuriesTab)

/**
 * Must stay a function declaration: the export above uses it before this point, which works by
 * hoisting and would throw with a `const`.
 */
function InjuriesTab(props: TabScreenProps) {
  const { ref, onScroll, contentContainerStyle, ...page } = props
  const { metadata } = useContext(HomeTabContext)
  const { predominantLID: lid, predominantSPID: spid } = metadata
  const { navigate } = useNavigate()
  const scrollToTop = useOwnScroll(INJURIES_TAB, page.scrollToTop)
  // What remains in `injuries` goes to two places, the row builder and the header, so a field
  // added to the hook's result reaches both.
  const { seid, loading, refreshing, onRefresh, ...injuries } = useInjuries(metadata, scrollToTop)
  const [player, setPlayer] = useState<Partial<InjuryReport>>(NOBODY)
  const showFullName = isSoccer(spid)

  // With the flag on, the press leaves for the player screen and `player` stays empty, so the
  // modal gets nobody to show.
  const onOpenDetail = (report: InjuryReport) => {
    if (USE_PLAYER_DETAIL_SCREEN) navigate('player', { pid: report.pid ?? 0, seid })
    else setPlayer(report)
  }

  const renderRow = ({ item }: { item: InjuriesRow }) => {
    switch (item.kind) {
      case 'team':
        return <InjuredTeam team={item.team} isFirst={item.isFirst} showFullName={showFullName} />
      case 'player':
        return <InjuredPlayer report={item.report} isLast={item.isLast} onOpen={onOpenDetail} />
      case 'nobody':
        return (
          <View style={styles.nobody}>
            <Text bold size={14} align="center" textTransform="uppercase">
              {item.text}
            </Text>
          </View>
        )
      case 'teamPlaceholder':
        return <InjuredTeamPlaceholder />
      case 'playerPlaceholder':
        return <InjuredPlayerPlaceholder />
    }
  }

  // The placeholders are not an empty list, so the no-injuries picture has to wait until loading
  // ends and `toInjuriesRows` returns no rows. A filter that matches nobody doesn't bring it up
  // either: the team then keeps its header and a line of text.
  return (
    <>
      <ListScreen
        ref={ref}
        data={loading ? PLACEHOLDER_ROWS : toInjuriesRows({ ...injuries, showFullName })}
        renderItem={renderRow}
        keyExtractor={toKey}
        getItemType={toKind}
        onScroll={onScroll}
        contentContainerStyle={contentContainerStyle}
        refreshing={refreshing}
        onRefresh={onRefresh}
        ListHeaderComponent={<InjuriesHeader lid={lid} {...injuries} />}
        ListEmptyComponent={<NoInjuriesImage spid={spid} style={styles.empty} />}
      />
      <InjuryDetailModal spid={spid} seid={seid} player={player} onClose={() => setPlayer(NOBODY)} />
    </>
  )
}

const styles = StyleSheet.create({
  nobody: { height: fs(66), justifyContent: 'center', paddingHorizontal: fs(16) },
  empty: { marginTop: hp(20) },
})
