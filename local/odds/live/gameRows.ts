import type { ScoreRecord } from 'corvane-data-formatter/wire'
import { DAY } from '../season/calendar'
import { AWAY, HOME, type Side } from '../season/course'
import type { Game } from '../season/schedule'
import type { Sample } from '../sample'
import { familiesOf, familyRows } from '../statistics'
import { eridOf, playersIn } from '../statistics/playerStats'
import type { GameView, Row } from '../statistics/rows'
import type { Changes, UpdateName } from './changes'

export interface EventRow {
  eid: number
  es: string
  dt: number
  sequence?: number | null
}

interface RosterRow {
  erid: number
  pid: number
  roster: { pid: number; fn: string; lnam: string; hsurl: string }
  sequence?: number | null
}

interface GamePin {
  es?: string
  /** By participant and period. */
  scores: Map<string, string>
}

const scoreKey = ({ pn, partid }: ScoreRecord): string => `${pn}-${partid}`
const statisticKey = ({ grp, stat, idty, entrid, partid }: Row): string => `${grp}|${stat}|${idty}|${entrid}|${partid}`

/** The rows of a game that change while it is played, with their sequences. */
export class GameRows {
  private readonly pins = new Map<number, GamePin>()

  constructor(
    private readonly sample: Sample,
    private readonly changes: Changes,
  ) {}

  /** Sets what a test wants to see; the game's own course no longer touches it. */
  pin(eid: number, change: { es?: string; score?: { partid: number; pn: number; val: string } }): void {
    const pin = this.pins.get(eid) ?? { scores: new Map<string, string>() }
    this.pins.set(eid, pin)
    if (change.es) pin.es = change.es
    if (change.score) pin.scores.set(scoreKey(change.score), change.score.val)
  }

  event(view: GameView): EventRow {
    const { eid, dt } = view.game
    const row: EventRow = { eid, dt, es: this.pins.get(eid)?.es ?? view.moment.status }
    return this.track(
      'events',
      view.game,
      '',
      [row],
      () => '',
      ({ es }) => es,
    )[0]
  }

  scores(view: GameView): ScoreRecord[] {
    const { eid, away, home } = view.game
    const { period, scores, status } = view.moment
    const rows: ScoreRecord[] = []
    const played = view.course.periods.filter((each) => each <= period && status !== 'scheduled')
    for (const pn of played) {
      const points = [0, 0]
      for (const score of scores) if (score.period === pn) points[score.side] += score.points
      rows.push(
        { eid, partid: away.partid, pn, val: String(points[0]) },
        { eid, partid: home.partid, pn, val: String(points[1]) },
      )
    }
    const pinned = this.pins.get(eid)?.scores
    if (pinned?.size) {
      for (const [key, val] of pinned) {
        const [pn, partid] = key.split('-').map(Number)
        const row = rows.find((each) => scoreKey(each) === key)
        if (row) row.val = val
        else rows.push({ eid, partid, pn, val })
      }
    }
    return this.track('scores', view.game, '', rows, scoreKey, ({ val }) => String(val))
  }

  statistics(view: GameView, group: string): Row[] {
    const families = familiesOf(group, view.game.league.spid)
    // A player's first figures come after the row that tells who he is.
    if (families.includes('playerStatistics')) for (const side of [AWAY, HOME] as const) this.roster(view, side)
    return families.flatMap((family) =>
      this.track('statisticsV2', view.game, family, familyRows(view, family), statisticKey, ({ val }) => val).map(
        (row) => ({ ...row, stgnam: group }),
      ),
    )
  }

  /** Who takes part for a side; whoever comes on later is a new row. */
  roster(view: GameView, side: Side): RosterRow[] {
    const rows = playersIn(view, side).map(({ pid, fn, lnam }) => ({
      erid: eridOf(view.game.eid, side, pid),
      pid,
      roster: { pid, fn, lnam, hsurl: this.sample.world.picture('players', pid) },
    }))
    const keyOf = ({ erid }: RosterRow): string => String(erid)
    return this.track('eventRoster', view.game, String(side), rows, keyOf, () => '')
  }

  /** Games of other days don't change any more, or not yet. */
  private track<Row extends { sequence?: number | null }>(
    update: UpdateName,
    game: Game,
    group: string,
    rows: Row[],
    keyOf: (row: Row) => string,
    signatureOf: (row: Row) => string,
  ): Row[] {
    const { world } = this.sample
    if (Math.abs(game.kickoff - world.now()) < DAY || this.pins.has(game.eid)) {
      return this.changes.track(update, game.eid, group, rows, keyOf, signatureOf)
    }
    for (const row of rows) row.sequence = world.firstSequence
    return rows
  }
}
