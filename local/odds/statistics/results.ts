import type { Sample } from '../sample'
import type { Market } from '../markets/catalogue'
import { OVER } from '../markets/entities'
import { CALM } from '../markets/options'
import { HOME, pointsOf, SHOOTOUT, type Side } from '../season/course'
import { HOCKEY } from '../season/leagues'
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

/** Goals of the game itself: one that the shootout decides stays level. */
const finalOf = ({ course }: GameView, side: Side): number =>
  pointsOf(
    course.scores.filter(({ period }) => period !== SHOOTOUT),
    side,
  )

function winsGame({ course }: GameView, side: Side): number {
  return Math.sign(pointsOf(course.scores, side) - pointsOf(course.scores, side === HOME ? 0 : 1))
}

/** What the market closed at, seen from one option. */
function closingOf(sample: Sample, view: GameView, market: Market, partid: number) {
  const options = sample.board(view.game.eid)?.event.optionsOf(market) ?? []
  return options.find((option) => option.partid === partid)?.quote(CALM, 0)
}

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
  const own = finalOf(view, side)
  const match = own + finalOf(view, side === HOME ? 0 : 1)
  return sample.marketsOf(game.league).flatMap((market) => {
    const idty = String(market.mtid)
    if (market.mtgid !== 1 || market.kind === 'total' || (identities?.length && !identities.includes(idty))) return []
    const closing = closingOf(sample, view, market, partid)
    if (!closing) return []
    const adjust = closing.adj ?? 0
    const wlp = market.kind === 'spread' ? Math.sign(2 * own + adjust - match) : winsGame(view, side)
    const values: [string, number][] = [
      ['adjust', adjust],
      ['pricedecimal', Math.round(100 / closing.probability) / 100],
      ['matchscore', match],
      ['teamscore', own],
      ['wlp', wlp],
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
  const closing = market && closingOf(sample, view, market, OVER)
  if (!isOver(view) || !closing || closing.adj === null) return []
  const match = finalOf(view, HOME) + finalOf(view, 0)
  const decided = game.league.spid === HOCKEY && view.course.periods.includes(SHOOTOUT) ? match + 1 : match
  const over = Math.sign(decided - closing.adj)
  const values: [string, number][] = [
    ['over_adjust', closing.adj],
    ['over_matchscore', match],
    ['over_wlp', over],
    ['under_wlp', -over || 0],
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
