import { AWAY, HOME, pointsOf, type Side } from '../season/course'
import type { Player } from '../season/players'
import { atBatsOf } from './baseball'
import { boxScoreOf } from './boxScores'
import { rowMaker, teamsOf, type GameView, type Row } from './rows'

const SIDES = [AWAY, HOME] as const

/** A player's id in one event, by which his statistics name him. */
export const eridOf = (eid: number, side: Side, pid: number): number => eid * 100 + side * 50 + (pid % 100)

/** The players' box score up to the moment. */
export const playerStatisticRows = (view: GameView): Row[] =>
  SIDES.flatMap((side) =>
    boxScoreOf(view, side).players.flatMap(({ player, idty, values, grp = 'player-game-boxscore' }) => {
      const row = rowMaker(view, grp)
      const { pid, fn, lnam } = player
      const who = { ent: 'EVENTROSTER', entrid: eridOf(view.game.eid, side, pid), pid, pfn: fn, pln: lnam }
      return Object.entries(values).map(([stat, val]) => row(stat, val, side, idty, who))
    }),
  )

/** The first choices stand in the roster of a game before it begins, the others as they come on. */
export function playersIn(view: GameView, side: Side): Player[] {
  const played = new Set(boxScoreOf(view, side).players.map(({ player }) => player))
  return view.rosterOf(teamsOf(view)[side]).filter((player) => player.rank === 1 || played.has(player))
}

/** The pitchers who won, lost and saved a finished game, with their records. */
export function pitcherRows(view: GameView): Row[] {
  const { game, moment } = view
  if (moment.status !== 'complete') return []
  const [away, home] = SIDES.map((side) => pointsOf(moment.scores, side))
  const [winner, loser] = home > away ? ([HOME, AWAY] as const) : ([AWAY, HOME] as const)
  const atBats = atBatsOf(view)
  const runs = [0, 0]
  /** The at-bat that brings the lead which isn't lost again. */
  let decisive = 0
  atBats.forEach((atBat, index) => {
    const wasAhead = runs[winner] > runs[loser]
    runs[atBat.side] += atBat.runs
    if (!wasAhead && runs[winner] > runs[loser]) decisive = index
  })
  const faced = atBats.flatMap(({ side, pitcher }, index) => (side === loser ? [{ index, pitcher }] : []))
  const winning = (faced.findLast(({ index }) => index < decisive) ?? faced[0]).pitcher
  const last = faced[faced.length - 1].pitcher
  const decisions: [string, Side, Player | undefined][] = [
    ['win', winner, winning],
    ['loss', loser, atBats[decisive].pitcher],
    ['save', winner, last !== winning && Math.abs(home - away) <= 3 ? last : undefined],
  ]
  return decisions.flatMap(([stat, side, player]) => {
    if (!player) return []
    const who = { entrid: eridOf(game.eid, side, player.pid), pid: player.pid, pfn: player.fn, pln: player.lnam }
    const random = view.random('pitcher record', player.pid)
    const record = rowMaker(view, 'player-game-boxscore-pitching')
    return [
      rowMaker(view, 'player-game-boxscore-game')(stat, 1, side, `pitching-${stat}`, who),
      ...(['win', 'loss', 'save'] as const).map((each) =>
        record(each, random.int(0, 12) + Number(each === stat), side, 'overall-games', who),
      ),
    ]
  })
}
