/*
 * Lays out the bet card as one scrolling column: balance, loading or empty row, then the sections
 * that useData delivers. Heights are added up along the way, so that the windowed rows inside a
 * day or month know how far down the list they start. The context hands the focus, the open months
 * and the retry state to the rows, while the same open months enter the heights here. A press on
 * the page that no bet takes goes to onResetFocus.
 */
import type { ReactNode } from 'react'
import { Pressable, ScrollView, StyleSheet } from 'react-native'
import type { ScreenNavigation } from '@/ui/frames/types'
import { Screen } from '../../account/Screen'
import { Balance } from './Balance'
import { BetCardScreenContext } from './betCardScreenContext'
import { BetNotice } from './BetNotice'
import { Bets } from './Bets'
import * as types from './cardSections'
import { Collapsible } from './Collapsible'
import { LoadingBets, NoCustomBets, NoPendingBets, NoSettledBets, Pending, Settled, Total } from './sectionRows'
import { getBetsHeight, getHeight, HEIGHTS, PADDING_VERTICAL } from './sizes'
import { useArgs } from './useArgs'
import { useData } from './useData'
import { useLoader } from './useLoader'
import { SightProvider, useSight } from './windowedRows'

/**
 * `satisfies` makes a header type without an entry a type error, yet keeps the exact component and
 * height types of the entries.
 */
const HEADERS = {
  [types.PENDING]: { Header: Pending, height: HEIGHTS.pending },
  [types.SETTLED]: { Header: Settled, height: HEIGHTS.settled },
  [types.NO_PENDING_BETS]: { Header: NoPendingBets, height: HEIGHTS.noPendingBets },
  [types.NO_SETTLED_BETS]: { Header: NoSettledBets, height: HEIGHTS.noSettledBets },
} satisfies Record<types.HeaderType, unknown>

/**
 * The key is taken out because React wants it passed by itself, not within a spread.
 */
function drawRow({ key, ...row }: types.BetCardListRow, top: number): ReactNode {
  switch (row.type) {
    case types.BETS:
      return <Bets key={key} {...row} top={top} />
    case types.TOTAL:
      return <Total key={key} {...row} />
    case types.COLLAPSIBLE:
      return <Collapsible key={key} {...row} top={top} />
  }
}

/**
 * Has to agree with the space the row takes on screen: a difference here shifts the `top` of
 * whatever follows.
 */
function getRowHeight(row: types.BetCardListRow, openMonths: Readonly<Record<string, boolean>>): number {
  switch (row.type) {
    case types.BETS:
      return getBetsHeight(row.bets)
    case types.TOTAL:
      return HEIGHTS.total
    case types.COLLAPSIBLE:
      // An open month counts in full at once, even while its body still unfolds, so the rows below
      // are given their final place.
      return HEIGHTS.month + (openMonths[row.month] ? getHeight(row.bets) : 0)
  }
}

/** Each section's header and rows one below the other, every row knowing its place. */
function drawSections(sections: types.BetCardSection[], openMonths: Readonly<Record<string, boolean>>): ReactNode[] {
  // The balance can be counted without a check, since it shows under the same `hasData` as the
  // sections.
  let top = PADDING_VERTICAL + HEIGHTS.balance
  return sections.flatMap(({ label, data }) => {
    const { Header, height } = HEADERS[label.type]
    top += height
    const rows = data.map((row) => {
      // Drawn before its height is added, as `top` is where the row begins: at 100 with a height
      // of 40, this row gets 100 and the next one 140.
      const drawn = drawRow(row, top)
      top += getRowHeight(row, openMonths)
      return drawn
    })
    return [<Header key={label.type} value={label.value} />, ...rows]
  })
}

/** The user's own bets: the open ones by day, the settled ones by month. */
export function BetCard({ navigation }: { navigation: ScreenNavigation }) {
  const { onResetFocus, ...args } = useArgs()
  const { roi, record, profit, data, hasData, isLoading } = useData()
  const isRetrying = useLoader(args.customOpenMonths)
  const { sight, listProps } = useSight()

  return (
    <Screen label="BET CARD" navigation={navigation}>
      <BetCardScreenContext value={{ ...args, isRetrying }}>
        <SightProvider value={sight}>
          <ScrollView testID="betCard" contentContainerStyle={styles.list} {...listProps}>
            <Pressable accessible={false} focusable={false} style={styles.page} onPress={onResetFocus}>
              {hasData && <Balance roi={roi} record={record} profit={profit} />}
              {isLoading && <LoadingBets />}
              {hasData && drawSections(data, args.customOpenMonths)}
              {!isLoading && !hasData && <NoCustomBets />}
            </Pressable>
          </ScrollView>
        </SightProvider>
        <BetNotice />
      </BetCardScreenContext>
    </Screen>
  )
}

const styles = StyleSheet.create({
  list: { flexGrow: 1, paddingVertical: PADDING_VERTICAL },
  page: { flexGrow: 1 },
})
