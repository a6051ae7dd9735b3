import type { EventRecord } from 'corvane-data-formatter/wire'
import { getDayPeriod, type Period } from '../leagueTabKit/period'
import type { PropsArgs } from './useArgs'

type AskedPeriod = Period & Pick<PropsArgs, 'timezone' | 'isLeagueBySeason'>
type Games = Readonly<Record<string, Pick<EventRecord, 'dt'>>>

/** Once all of a day's games have begun, the service answers with those of the next day that has some. */
export function getShownPeriod(asked: AskedPeriod, games: Games): Period {
  const first = Math.min(...Object.values(games).map(({ dt }) => dt || Infinity))
  const isLater = !asked.isLeagueBySeason && first < Infinity && first > Number(asked.to)
  return isLater ? getDayPeriod(first, asked.timezone) : asked
}
