/*
 * Shows a futures market as two pages, the prices of all books and the history of one. The callers
 * supply the options and a getPrices function; this screen owns the page index, the chosen option
 * and the chosen sportsbook. Both pages share the option, so a participant picked on one stays
 * picked on the other.
 */
import { useDeferredValue, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useSelector } from 'react-redux'
import { useNavigate } from '@/state/hooks'
import type { Sportsbook } from '@/state/slices/sportsbooksReducer'
import type { RootState } from '@/state/store'
import { EventScreenView, Paginator, SportsbookSelector } from '@/ui/components'
import { Selector } from '@/ui/hocs/selector'
import { fs, hp, wp } from '@/ui/responsiveSize'
import type { FuturesMarket, FuturesOption } from './futuresMarket'
import { History } from './History'
import { Prices } from './Prices'

/**
 * Serves as the tab's name and as the test in renderPage, so both change together.
 */
const HISTORY = 'LINE HISTORY'
const PAGES = [{ name: 'ODDS' }, { name: HISTORY }]
const toKey = ({ name }: { name: string }) => name

/**
 * One index drives both the header and the swiped pages. onPress takes a page and returns the
 * handler for it.
 */
function usePaginator() {
  const [index, setIndex] = useState(0)
  return {
    data: PAGES,
    index,
    setIndex,
    onPress: (page: number) => () => setIndex(page),
    keyExtractor: toKey,
    getIsFocused: (page: number) => page === index,
  }
}

/** One option of a futures market: every sportsbook's price, and how one of them moved its own. */
export function FuturesScreen(futures: FuturesMarket) {
  const { title, subtitle, options, firstId, eid, lid, market, isProps, asksForEntity } = futures
  const { goBack, navigate } = useNavigate()
  const sportsbooks = useSelector((state: RootState) => state.sportsbooks.sortedSportsbooks)
  const paginator = usePaginator()
  // firstId is only the starting value; a later change of that prop does not move the choice.
  const [chosenId, setChosenId] = useState(firstId)
  const [chosenBook, setChosenBook] = useState<number>()
  // A firstId that matches no option leaves this undefined, so nobody else's prices appear under
  // the wrong name. Only without a firstId does the first option step in: with options a and b, a
  // firstId of c gives nothing, none gives a.
  const option = options.find(({ id }) => id === chosenId) ?? (firstId ? undefined : options[0])
  // Until the user picks a book, the first in the sorted order counts; an empty list gives
  // undefined.
  const book = sportsbooks.find(({ sbid }) => sbid === chosenBook) ?? sportsbooks.at(0)

  // At once the rows would hold up the way in.
  const isOpened = useDeferredValue(true, false)

  const table = {
    option,
    marketFormat: futures.marketFormat,
    // Takes the type of line from the parameters of the 'line' route, so the two cannot drift
    // apart.
    onPressLine: (line: Parameters<typeof navigate<'line'>>[1]['line']) =>
      navigate('line', { lid, line, market, isProps, isFutures: true }),
  }

  // Runs for the focused page only. History is keyed by option and book, so another choice mounts
  // a fresh one instead of carrying state over from the last.
  const renderPage = (name: string) => {
    const isHistory = name === HISTORY
    return (
      <View style={styles.page}>
        <View style={[styles.selectors, !isHistory && styles.centred]}>
          <Selector
            title="SELECT A PARTICIPANT"
            data={options}
            selected={option?.name}
            textProps={ONE_LINE}
            getKey={({ id }: FuturesOption) => id}
            getLabel={({ name }: FuturesOption) => name}
            getSelected={({ id }: FuturesOption) => id === option?.id}
            onPress={({ id }: FuturesOption) => setChosenId(id)}
            style={isHistory ? styles.participant : styles.onlyParticipant}
          />
          {isHistory && (
            <SportsbookSelector
              title="SELECT A SPORTSBOOK"
              data={sportsbooks}
              selected={book?.image}
              getKey={({ sbid }: Sportsbook) => String(sbid)}
              getSelected={({ sbid }: Sportsbook) => sbid === book?.sbid}
              onPress={({ sbid }: Sportsbook) => setChosenBook(sbid)}
              style={styles.sportsbook}
            />
          )}
        </View>
        {isHistory ? (
          <History
            key={`${option?.id} ${book?.paid}`}
            {...table}
            {...{ eid, market, asksForEntity }}
            paid={book?.paid}
            affiliate={book?.affiliate}
          />
        ) : (
          <Prices {...table} lines={option ? futures.getPrices(option) : []} sportsbooks={sportsbooks} />
        )}
      </View>
    )
  }

  // The first render shows the frame without footer or pages; the deferred one that follows adds
  // them. An unfocused page is an empty view of full width, which keeps the paging offsets right.
  return (
    <EventScreenView
      futuresMode
      onClose={() => goBack()}
      selectedParticipant={{ des: title, marketName: subtitle }}
      paginator={paginator}
      hideFooter={!isOpened}
    >
      {isOpened && (
        <Paginator
          data={PAGES}
          index={paginator.index}
          setIndex={paginator.setIndex}
          itemWidth={wp(100)}
          keyExtractor={toKey}
          renderItem={({ item: { name }, index }) =>
            paginator.getIsFocused(index) ? renderPage(name) : <View style={styles.empty} />
          }
        />
      )}
    </EventScreenView>
  )
}

/**
 * Lets a long name shrink and be cut to one line inside the selector's fixed width.
 */
const ONE_LINE = { numberOfLines: 1, style: { flexShrink: 1 } }

const styles = StyleSheet.create({
  page: { width: wp(100), minHeight: hp(75) - fs(45), paddingHorizontal: fs(10), paddingBottom: fs(24) },
  empty: { width: wp(100), height: hp(75) - fs(45) },
  selectors: { flexDirection: 'row', gap: fs(10), paddingTop: fs(24), paddingBottom: fs(20) },
  centred: { justifyContent: 'center' },
  onlyParticipant: { width: fs(255), height: fs(36) },
  participant: { width: fs(157), height: fs(36) },
  sportsbook: { width: fs(105), height: fs(36) },
})
