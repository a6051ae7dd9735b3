import { useContext } from 'react'
import { HomeTabContext } from '../HomeTabContext'

/** The screen scrolls whichever page is shown; a tab that reloads behind it must leave that one where it is. */
export function useOwnScroll(key: string, scrollToTop: () => Promise<void>): () => Promise<void> {
  const { tab } = useContext(HomeTabContext)
  return async () => {
    if (tab === key) await scrollToTop()
  }
}
