import type { Sample } from '../sample'
import { AWAY, HOME, type Side } from '../season/course'
import { marketOutcome } from './outcomes'
import type { GameView } from './rows'

interface ResultRow {
  eid: number
  grp: string
  stat: string
  val: string
  idty: string
  entrid: number
  partid: number | null
}

const isOver = ({ moment }: GameView): boolean => moment.status === 'complete'

/** How one side did against the closing lines of the game's markets. */
export function participantResults(
  sample: Sample,
  view: GameView,
  side: Side,
  identities?: readonly string[] | null,
): ResultRow[] {
  const { game } = view
  if (!isOver(view)) return []
  const { partid } = side === HOME ? game.home : game.away
  const sign = side === HOME ? 1 : -1
  return sample.marketsOf(game.league).flatMap((market) => {
    const idty = String(market.mtid)
    // Whoever names no market asks for those of the whole game.
    const isWanted = identities?.length ? identities.includes(idty) : market.mtgid === 1
    if (!isWanted || market.kind === 'total') return []
    const { adjust, prices, points, result } = marketOutcome(sample, game, sample.courses.outcomeOf(game), market)
    const values: [string, number][] = [
      ['adjust', adjust * sign || 0],
      ['pricedecimal', prices[side]],
      ['matchscore', points[AWAY] + points[HOME]],
      ['teamscore', points[side]],
      ['wlp', result * sign || 0],
    ]
    return values.map(([stat, val]) => ({
      eid: game.eid,
      grp: 'WLPMarket',
      stat,
      val: String(val),
      idty,
      entrid: partid,
      partid,
    }))
  })
}

/** How the game did against its closing total. */
export function eventResults(sample: Sample, view: GameView): ResultRow[] {
  const { game } = view
  const market = sample.marketsOf(game.league).find(({ mtgid, kind }) => mtgid === 1 && kind === 'total')
  if (!isOver(view) || !market) return []
  const { adjust, points, result } = marketOutcome(sample, game, sample.courses.outcomeOf(game), market)
  const values: [string, number][] = [
    ['over_adjust', adjust],
    ['over_matchscore', points[AWAY] + points[HOME]],
    ['over_wlp', result],
    ['under_wlp', -result || 0],
  ]
  return values.map(([stat, val]) => ({
    eid: game.eid,
    grp: 'WLPMarketO/U',
    stat,
    val: String(val),
    idty: String(market.mtid),
    entrid: game.eid,
    partid: null,
  }))
}
