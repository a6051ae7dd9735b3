import type { NavigationProp } from '@react-navigation/native'
import { useEffect, useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import Animated, { useAnimatedRef } from 'react-native-reanimated'
import Sortable from 'react-native-sortables'
import { sendQueryFailure } from '@/services/queryFailure'
import type { RouteParams } from '@/state/routes'
import { LoadingContent, UserScreenView } from '@/ui/components'
import { fs } from '@/ui/responsiveSize'
import { Text } from '@/ui/text'
import { Sheet } from '../Sheet'
import { getDefaultOrder, getInitialOrder, type BookItem } from './bookItems'
import { booksOrganizerConnect, type BooksStoreProps } from './booksOrganizerConnect'
import { getMaxColumns } from './gridSizes'
import { renderBooks } from './renderBooks'
import { Shadows } from './Shadows'

type BooksOrganizerProps = BooksStoreProps & { navigation: NavigationProp<RouteParams> }

const TITLE = 'ORGANIZE YOUR BOOKS'
const LONG_PRESS = 100

interface Saving {
  userId?: string
  catid: number
  order: BookItem[]
}

/** What the store doesn't hold yet. A screen opened meanwhile would show, and then save, the former order. */
let saving: Saving | undefined

function getHeldOrder({ userId, catid, sortedSportsbooks }: BooksStoreProps): BookItem[] {
  const isSaving = saving?.userId === userId && saving?.catid === catid
  return isSaving && saving ? saving.order : getInitialOrder(sortedSportsbooks)
}

async function saveOrder({ userId, catid, setOrderedBooks }: BooksStoreProps, order: BookItem[]) {
  const own = { userId, catid, order }
  saving = own
  try {
    await setOrderedBooks(userId, { catid, booksByCatid: order.map(({ sbid }) => sbid) })
  } catch (error) {
    sendQueryFailure({ catid }, error, 'SportsBooksOrganization', 'setOrderedBooks')
  }
  if (saving === own) saving = undefined
}

/**
 * The region's books as they were when the screen opened. Their order is saved when it closes, but not after a mere
 * look: another phone may have changed it meanwhile.
 */
function SportsBooksOrganization({ navigation, ...store }: BooksOrganizerProps) {
  const [opened] = useState(store)
  const [books, setBooks] = useState(() => getHeldOrder(opened))
  const orderToSave = useRef(opened.isFirstOrder ? books : undefined)
  const [columns] = useState(() => getMaxColumns(books.length))
  const [renderBook] = useState(() => renderBooks(columns))
  const [resets, setResets] = useState(0)
  const scroll = useAnimatedRef<Animated.ScrollView>()

  const show = (order: BookItem[]) => {
    orderToSave.current = order
    setBooks(order)
  }

  useEffect(
    () => () => {
      if (orderToSave.current) void saveOrder(opened, orderToSave.current)
    },
    [opened],
  )

  const cornerButton = {
    label: 'Reset Order',
    onPress: () => {
      show(getDefaultOrder(opened.sortedSportsbooks, opened.defaultOrder))
      setResets(resets + 1)
    },
  }
  return (
    <UserScreenView title={TITLE} navigation={navigation} cornerButton={cornerButton}>
      <Sheet>
        <Text bold size={14} align="center" style={styles.hint}>
          Drag and Drop to Set your Books
        </Text>
        <Animated.ScrollView ref={scroll} showsVerticalScrollIndicator={false}>
          <View>
            <Shadows count={books.length} columns={columns} />
            {/* A grid that is still measuring its cells would miss another order, so a reset begins with a new one. */}
            <Sortable.Grid
              key={resets}
              data={books}
              columns={columns}
              renderItem={renderBook}
              dragActivationDelay={LONG_PRESS}
              enableActiveItemSnap={false}
              inactiveItemOpacity={1}
              scrollableRef={scroll}
              onDragEnd={({ data, fromIndex, toIndex }) => fromIndex !== toIndex && show(data)}
            />
          </View>
        </Animated.ScrollView>
      </Sheet>
    </UserScreenView>
  )
}

/** Waits for the user's own order: what stood there before would be saved in its place. */
function OrganizerWhenLoaded(props: BooksOrganizerProps) {
  const [isReady, setReady] = useState(!props.isLoading)
  if (!isReady && !props.isLoading) setReady(true)
  if (isReady) return <SportsBooksOrganization {...props} />
  return (
    <UserScreenView title={TITLE} navigation={props.navigation}>
      <Sheet>
        <LoadingContent style={styles.loading} />
      </Sheet>
    </UserScreenView>
  )
}

export const BooksOrganizer = booksOrganizerConnect(OrganizerWhenLoaded)

const styles = StyleSheet.create({
  hint: { marginVertical: fs(14) },
  loading: { marginTop: fs(40) },
})
