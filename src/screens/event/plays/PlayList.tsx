import type { ListRenderItemInfo } from '@shopify/flash-list'
import { useState, type ReactElement } from 'react'
import { StyleSheet, View } from 'react-native'
import { LoadingContent } from '@/ui/components'
import { fs } from '@/ui/responsiveSize'
import type { TabScreenProps } from '@/ui/scaffolds'
import { ListTab } from '../pages/ListTab'
import { tabContainerStyles, toContainer } from '../pages/tabContainerStyles'
import { keepEqualRows } from './keepEqualRows'

/** What a list of plays takes from the tab that it fills. */
export type PlayPage = Pick<TabScreenProps, 'ref' | 'onScroll' | 'contentContainerStyle'>

type PlayRow = { key: string; kind: string }

type PlayListProps<Row> = {
  page: PlayPage
  rows: readonly Row[]
  renderRow: (info: ListRenderItemInfo<Row>) => ReactElement
  header?: ReactElement
  loading: boolean
  /** Stands in for the plays of a game that has none. */
  empty?: ReactElement
}

/**
 * The list keeps its first row in sight where it is. Whoever stands at the top wants to see the newest play instead, so
 * this row comes before it.
 */
const TOP = { key: 'top', kind: 'top' }

const toKey = ({ key }: PlayRow) => key
const toKind = ({ kind }: PlayRow) => kind

/** The page of a game's plays, one item for each row: a basketball game has some 500. */
export function PlayList<Row extends PlayRow>({ page, rows, renderRow, header, loading, empty }: PlayListProps<Row>) {
  const [held, setHeld] = useState(rows)
  const shown = keepEqualRows(held, rows)
  if (shown !== held) setHeld(shown)
  const renderAny = (info: ListRenderItemInfo<Row>) =>
    info.item.kind === TOP.kind ? <View style={styles.top} /> : renderRow(info)
  return (
    <ListTab
      {...page}
      contentContainerStyle={toContainer(page.contentContainerStyle)}
      data={shown.length ? [TOP as Row, ...shown] : shown}
      renderItem={renderAny}
      keyExtractor={toKey}
      getItemType={toKind}
      ListHeaderComponent={header}
      ListEmptyComponent={loading ? <LoadingContent style={tabContainerStyles.loading} /> : empty}
    />
  )
}

const styles = StyleSheet.create({ top: { height: fs(8) } })
