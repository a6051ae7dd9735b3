import type { ListRenderItem } from '@shopify/flash-list'
import { useState, type ReactElement } from 'react'
import { StyleSheet } from 'react-native'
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
  renderRow: ListRenderItem<Row>
  header?: ReactElement
  loading: boolean
  /** Stands in for the plays of a game that has none. */
  empty?: ReactElement
}

const toKey = ({ key }: PlayRow) => key
const toKind = ({ kind }: PlayRow) => kind

/** The page of a game's plays, one item for each row: a basketball game has some 500. */
export function PlayList<Row extends PlayRow>({ page, rows, renderRow, header, loading, empty }: PlayListProps<Row>) {
  const [held, setHeld] = useState(rows)
  const shown = keepEqualRows(held, rows)
  if (shown !== held) setHeld(shown)
  return (
    <ListTab
      {...page}
      contentContainerStyle={toContainer(page.contentContainerStyle)}
      data={shown}
      renderItem={renderRow}
      keyExtractor={toKey}
      getItemType={toKind}
      ListHeaderComponent={header}
      ListHeaderComponentStyle={styles.header}
      ListEmptyComponent={loading ? <LoadingContent style={tabContainerStyles.loading} /> : empty}
    />
  )
}

const styles = StyleSheet.create({ header: { marginBottom: fs(8) } })
