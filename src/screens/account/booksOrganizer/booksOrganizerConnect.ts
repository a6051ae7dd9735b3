import { connect } from 'react-redux'
import { setOrderedBooks } from '@/state/account/settingsActions'
import type { RootState } from '@/state/store'

const mapState = ({ settings, sportsbooks }: RootState) => ({
  userId: settings.user.uid,
  // The region changes a moment after its books.
  catid: sportsbooks.sortedSportsbooks[0]?.catid ?? settings.catid,
  sortedSportsbooks: sportsbooks.sortedSportsbooks,
  defaultOrder: sportsbooks.defaultOrder,
  isLoading: settings.changingUser || settings.loadingSettings || sportsbooks.loading,
})

export type BooksStoreProps = ReturnType<typeof mapState> & {
  setOrderedBooks: (...args: Parameters<typeof setOrderedBooks>) => Promise<unknown>
}

export const booksOrganizerConnect = connect(mapState, { setOrderedBooks })
