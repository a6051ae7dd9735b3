import { connect } from 'react-redux'
import { setOrderedBooks } from '@/state/account/settingsActions'
import type { RootState } from '@/state/store'

const mapState = ({ settings, sportsbooks }: RootState) => ({
  userId: settings.user.uid,
  catid: settings.catid,
  sortedSportsbooks: sportsbooks.sortedSportsbooks,
  defaultOrder: sportsbooks.defaultOrder,
})

export type BooksStoreProps = ReturnType<typeof mapState> & {
  setOrderedBooks: (...args: Parameters<typeof setOrderedBooks>) => Promise<unknown>
}

export const booksOrganizerConnect = connect(mapState, { setOrderedBooks })
