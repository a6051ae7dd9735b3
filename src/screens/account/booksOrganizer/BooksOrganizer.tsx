import type { NavigationProp, ParamListBase } from '@react-navigation/native'
import { useEffect, useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import Animated, { useAnimatedRef } from 'react-native-reanimated'
import Sortable from 'react-native-sortables'
import { sendQueryFailure } from '@/services/queryFailure'
import { UserScreenView } from '@/ui/components'
import { palette } from '@/ui/palette'
import { fs } from '@/ui/responsiveSize'
import { Text } from '@/ui/text'
import { getDefaultOrder, getInitialOrder, type BookItem } from './bookItems'
import { booksOrganizerConnect, type BooksStoreProps } from './booksOrganizerConnect'
import { getMaxColumns } from './gridSizes'
import { renderBooks } from './renderBooks'
import { Shadows } from './Shadows'

type BooksOrganizerProps = BooksStoreProps & { navigation: NavigationProp<ParamListBase> }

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

/** The region's books as they were when the screen opened; their order is saved when it closes. */
function SportsBooksOrganization({ navigation, ...store }: BooksOrganizerProps) {
  const [opened] = useState(store)
  const [books, setBooks] = useState(() => getHeldOrder(opened))
  const orderToSave = useRef(books)
  const [columns] = useState(() => getMaxColumns(books.length))
  const [renderBook] = useState(() => renderBooks(columns))
  const scroll = useAnimatedRef<Animated.ScrollView>()

  const show = (order: BookItem[]) => {
    orderToSave.current = order
    setBooks(order)
  }

  useEffect(() => () => void saveOrder(opened, orderToSave.current), [opened])

  const cornerButton = {
    label: 'Reset Order',
    onPress: () => show(getDefaultOrder(opened.sortedSportsbooks, opened.defaultOrder)),
  }
  return (
    <UserScreenView title="ORGANIZE YOUR BOOKS" navigation={navigation} cornerButton={cornerButton}>
      <View style={styles.screen}>
        <View style={styles.sheet}>
          <Text bold size={14} align="center" style={styles.hint}>
            Drag and Drop to Set your Books
          </Text>
          <Animated.ScrollView ref={scroll} showsVerticalScrollIndicator={false}>
            <View>
              <Shadows count={books.length} columns={columns} />
              <Sortable.Grid
                data={books}
                columns={columns}
                renderItem={renderBook}
                dragActivationDelay={LONG_PRESS}
                enableActiveItemSnap={false}
                inactiveItemOpacity={1}
                scrollableRef={scroll}
                onDragEnd={({ data }) => show(data)}
              />
            </View>
          </Animated.ScrollView>
        </View>
      </View>
    </UserScreenView>
  )
}

export const BooksOrganizer = booksOrganizerConnect(SportsBooksOrganization)

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: palette.black },
  sheet: {
    flex: 1,
    overflow: 'hidden',
    borderTopLeftRadius: fs(16),
    borderTopRightRadius: fs(16),
    backgroundColor: palette.white,
  },
  hint: { marginVertical: fs(14) },
})
