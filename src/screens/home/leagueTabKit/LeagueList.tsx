import type { ReactElement } from 'react'
import type { TabScreenProps } from '@/ui/scaffolds'
import type { LeagueListItem, MarketType } from '../types'
import { LeagueHeader } from './LeagueHeader'
import type { LeagueRow } from './leagueRows'
import { LeagueUpdates, type LeagueSlice } from './LeagueUpdates'
import { ListScreen } from './ListScreen'
import type { useListLoad } from './useListLoad'

type LeagueListProps = Pick<TabScreenProps, 'ref' | 'onScroll' | 'contentContainerStyle'> & {
  slice: LeagueSlice
  leagues: readonly LeagueListItem[]
  rows: readonly LeagueRow[]
  loader: Pick<ReturnType<typeof useListLoad>, 'isLoading' | 'refreshing' | 'onRefresh' | 'onReconnect'>
  /** The shown day or week, for the leagues' headers. */
  date: string
  isSingleLeague: boolean
  /** Makes the handler that opens a league; absent where it is open already. */
  onPressLeague?: (lid: number) => (() => void) | undefined
  /** The market whose prices a league's rows show. */
  toMarketId: (lid: number) => MarketType['mtid']
  renderGame: (row: Exclude<LeagueRow, { kind: 'league' }>) => ReactElement
  header: ReactElement
  empty: ReactElement
}

const toKey = ({ id }: LeagueRow) => id
const toKind = ({ kind }: LeagueRow) => kind

/** How each tab ends that lists games by league: the list, and what keeps its leagues live. */
export function LeagueList(props: LeagueListProps) {
  const { ref, onScroll, contentContainerStyle, slice, leagues, rows, loader, date, isSingleLeague } = props
  const { onPressLeague, toMarketId, renderGame, header, empty } = props

  const renderRow = ({ item }: { item: LeagueRow }) =>
    item.kind === 'league' ? (
      <LeagueHeader {...item} date={date} isSingleLeague={isSingleLeague} onPress={onPressLeague} />
    ) : (
      renderGame(item)
    )

  return (
    <>
      <ListScreen
        ref={ref}
        data={rows}
        renderItem={renderRow}
        keyExtractor={toKey}
        getItemType={toKind}
        onScroll={onScroll}
        contentContainerStyle={contentContainerStyle}
        refreshing={loader.refreshing}
        onRefresh={loader.onRefresh}
        ListHeaderComponent={header}
        ListEmptyComponent={empty}
      />
      {!loader.isLoading &&
        leagues.map((league) => (
          <LeagueUpdates
            key={league.lid}
            slice={slice}
            league={league}
            eids={rows.flatMap((row) => (row.kind === 'event' && row.lid === league.lid ? row.eid : []))}
            mtid={toMarketId(league.lid)}
            onReconnect={loader.onReconnect}
          />
        ))}
    </>
  )
}
