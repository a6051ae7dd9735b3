import { useSelector } from 'react-redux'
import type { EventGridRow } from '@/rules'
import type { RootState } from '@/state/store'
import { BettingResults as Results } from '../bettingResults/BettingResults'
import type { ResultsStatistics } from '../bettingResults/resultRows'

const NOTHING: ResultsStatistics = []

/** How the bets came out on the game whose results the store holds. */
export function BettingResults({ event }: { event: EventGridRow }) {
  const { statistics } = useSelector(({ bettingResults }: RootState) => bettingResults)
  const results = 'statistics' in statistics ? (statistics.statistics as ResultsStatistics) : NOTHING
  return <Results event={event} resultsStatistics={results} />
}
