/*
 * Shows a sportsbook's deals in a panel that can be swiped away. useLoader gets the book and the
 * open flag and returns the deals, the loading flag and the address of the full list. One FlatList
 * draws it all: the header stays at the top while the deals scroll, and Empty fills the rest when
 * there are none.
 */
import { useState } from 'react'
import { FlatList, StyleSheet, View } from 'react-native'
import { useLoader } from '@/state/account/dealsLoader'
import type { OffersSportsbook } from '@/ui/contexts'
import { LoadingContent } from '@/ui/controls/LoadingContent'
import { SwipeModal } from '@/ui/controls/SwipeModal'
import { palette } from '@/ui/palette'
import { fs, hp } from '@/ui/responsiveSize'
import { NO_OFFER_TEXT, OFFER_MODAL_CONTAINER } from '@/ui/testIds'
import { Text } from '@/ui/text'
import { OfferItem } from './OfferItem'
import { OffersHeader } from './OffersHeader'

type OffersModalProps = { sportbook: OffersSportsbook; showOffers: boolean; onClose: () => void }

export function OffersModal({ sportbook, showOffers, onClose }: OffersModalProps) {
  const { deals, loading, allDealsUrl } = useLoader({ sportbook, showOffers })
  // The panel keeps its book while it slides out.
  const [book, setBook] = useState(sportbook)
  // Setting state while rendering makes React draw again at once, and the comparison then stops
  // it, as both are the same object. Closing passes an empty book along with showOffers false, so
  // it isn't taken over: after Caesars the header still says Caesars on the way out.
  if (showOffers && book !== sportbook) setBook(sportbook)

  return (
    <SwipeModal showModal={showOffers} onClose={onClose}>
      <View testID={OFFER_MODAL_CONTAINER} accessibilityLabel={OFFER_MODAL_CONTAINER} style={styles.panel}>
        <FlatList
          data={deals}
          renderItem={({ item, index }) => <OfferItem deal={item} index={index} />}
          keyExtractor={(_, index) => `OfferItem #${index}`}
          ListHeaderComponent={<OffersHeader sportbook={book} loading={loading} allDealsUrl={allDealsUrl} />}
          stickyHeaderIndices={STICKY}
          ListEmptyComponent={<Empty loading={loading} />}
          bounces={false}
          contentContainerStyle={styles.list}
        />
      </View>
    </SwipeModal>
  )
}

/**
 * The list's header counts as its first child, so 0 keeps it in place.
 */
const STICKY = [0]

/**
 * Stands for both cases without rows: deals still on their way, and none found.
 */
function Empty({ loading }: { loading: boolean }) {
  return (
    <View style={styles.empty}>
      {loading ? (
        <LoadingContent />
      ) : (
        <Text bold size={16} align="center" testID={NO_OFFER_TEXT}>
          No offers at the moment, try again later
        </Text>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  panel: { width: '100%', height: hp(75.5), backgroundColor: palette.white },
  list: { flexGrow: 1, paddingBottom: fs(24) },
  empty: { flex: 1, justifyContent: 'center', paddingHorizontal: fs(24) },
})
