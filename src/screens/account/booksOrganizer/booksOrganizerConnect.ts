/*
 * Gives the organizer its view of the store and the action that saves an order. The catid is read
 * from the first listed book, so an order is saved under the region of the books on show; the one
 * in settings serves when the list is empty.
 */
import { connect } from 'react-redux'
import { setOrderedBooks } from '@/state/account/settingsActions'
import type { RootState } from '@/state/store'

const mapState = ({ settings, sportsbooks }: RootState) => {
  // The region changes a moment after its books.
  const catid = sportsbooks.sortedSportsbooks[0]?.catid ?? settings.catid
  return {
    userId: settings.user.uid,
    catid,
    sortedSportsbooks: sportsbooks.sortedSportsbooks,
    defaultOrder: sportsbooks.defaultOrder,
    /** The user has never ordered this region's books. */
    isFirstOrder: settings.sportsbooksOrder !== undefined && !settings.sportsbooksOrder[catid],
    isLoading: settings.changingUser || settings.loadingSettings || sportsbooks.loading,
  }
}

export type BooksStoreProps = ReturnType<typeof mapState> & {
  setOrderedBooks: (...args: Parameters<typeof setOrderedBooks>) => Promise<unknown>
}

export const booksOrganizerConnect = connect(mapState, { setOrderedBooks })
