import { useSelector } from 'react-redux'
import { isLive, type EventGridRow } from '@/rules'
import type { RootState } from '@/state/store'
import { NewPlayByPlay } from '../entities/NewPlayByPlay'
import type { PlayPage } from '../PlayList'
import { NewRecentPlays } from '../recent/NewRecentPlays'
import { usePlayByPlaySocket } from './usePlayByPlaySocket'

export { GameInformation } from '../GameInformation'

const selectPlays = ({ plays }: RootState) => plays.playByPlay
const selectLoading = ({ plays }: RootState) => plays.loading

/** The plays of a game of basketball or hockey that the store holds. */
export function PlayByPlay({ event, ...page }: PlayPage & { event: EventGridRow }) {
  usePlayByPlaySocket(event)
  const playByPlay = useSelector(selectPlays)
  const loading = useSelector(selectLoading)
  return <NewPlayByPlay loading={loading} playByPlay={playByPlay} event={event} page={page} />
}

/** The newest of them, while the game is on. */
export function RecentPlays({ event }: { event: EventGridRow }) {
  usePlayByPlaySocket(event)
  const playByPlay = useSelector(selectPlays)
  return isLive(event.status) && <NewRecentPlays playByPlay={playByPlay} event={event} />
}
