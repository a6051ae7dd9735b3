import { AWAY, endsInTop, HOME, isWalkOff, pointsOf, type Side } from '../season/course'
import { hittersOf, pitcherOfInning, placeOfAtBat, planHalfInning, type AtBat } from '../season/baseball'
import type { Player } from '../season/players'
import { rowMaker, type GameView, type Row } from './rows'

export interface TimedAtBat extends AtBat {
  inning: number
  side: Side
  /** Place in the inning. */
  at: number
  /** Of the game. */
  number: number
  hitter: Player
  pitcher: Player
  balls: number
  strikes: number
  /** Whoever stands on the first, second and third base afterwards. */
  onBase: readonly (Player | undefined)[]
  scoring: readonly Player[]
  thief?: Player
}

/** All at-bats of the game up to the moment. */
export function atBatsOf(view: GameView): TimedAtBat[] {
  const { game, course, moment } = view
  const rosters = [view.rosterOf(game.away), view.rosterOf(game.home)]
  const hitters = rosters.map(hittersOf)
  const turns = [0, 0]
  const found: TimedAtBat[] = []
  const innings = { periods: course.periods, points: course.scores }
  for (const inning of course.periods) {
    for (const side of [AWAY, HOME] as const) {
      if (side === HOME && endsInTop(innings, inning)) continue
      const runs = pointsOf(course.scores, side, inning)
      const plan = planHalfInning(game.eid, inning, side, runs, side === HOME && isWalkOff(innings, inning))
      // The one nearest home first, who is also the first to score.
      let running: Player[] = []
      const pitcher = pitcherOfInning(rosters[side === HOME ? AWAY : HOME], game.day, inning)
      plan.forEach((atBat, index) => {
        const at = placeOfAtBat(index, plan.length, side)
        const hitter = hitters[side][turns[side]++ % 9]
        const { outcome } = atBat
        const thief = atBat.isStolen ? running.at(-1) : undefined
        if (!outcome.startsWith('o')) running.push(hitter)
        const scoring = running.slice(0, atBat.runs)
        running = running.slice(atBat.runs)
        const left = [...running]
        const onBase = atBat.runners.map((isOn) => (isOn ? left.pop() : undefined))
        if (inning > moment.period || (inning === moment.period && at > moment.at)) return
        const random = view.random('count', game.eid, inning, side, index)
        const isStrikeout = outcome.startsWith('oK')
        found.push({
          ...atBat,
          inning,
          side,
          at,
          hitter,
          pitcher,
          number: found.length + 1,
          balls: outcome === 'walk' ? 4 : random.int(0, 3),
          strikes: isStrikeout ? 3 : random.int(0, 2),
          onBase,
          scoring,
          thief,
        })
      })
    }
  }
  return found
}

/** Whoever is batting now, and what he found. */
export function baseballInning(view: GameView) {
  const { game, moment } = view
  const side = moment.at < 0.5 ? AWAY : HOME
  const done = atBatsOf(view)
  const last = done[done.length - 1]
  const isSameHalf = last?.inning === moment.period && last.side === side && last.outs < 3
  const hitters = hittersOf(view.rosterOf(side === AWAY ? game.away : game.home))
  const fielding = view.rosterOf(side === AWAY ? game.home : game.away)
  const turn = done.filter((atBat) => atBat.side === side).length
  const pitch = view.random('pitch', game.eid, done.length, Math.floor(moment.at * 120))
  const hitter = hitters[turn % 9]
  return {
    outs: isSameHalf ? last.outs : 0,
    balls: pitch.int(0, 3),
    strikes: pitch.int(0, 2),
    runners: isSameHalf ? last.onBase : [],
    hitter,
    pitcher: pitcherOfInning(fielding, game.day, moment.period),
  }
}

const describe = ({ outcome, hitter, pitcher, runs }: TimedAtBat): string => {
  const name = `${hitter.fn} ${hitter.lnam}`
  const action =
    { aS: 'singles', aD: 'doubles', aHR: 'hits a home run', walk: 'walks', oGO: 'grounds out', oFO: 'flies out' }[
      outcome
    ] ?? (outcome.startsWith('oK') ? 'strikes out' : outcome === 'oPO' ? 'pops out' : 'lines out')
  return `${name} ${action} against ${pitcher.fn} ${pitcher.lnam}.${runs ? ' A run scores.' : ''}`
}

export function atBatRows(view: GameView): Row[] {
  const row = rowMaker(view, 'event-play-bat')
  const runs = [0, 0]
  return atBatsOf(view).flatMap((atBat) => {
    const { inning, side, number, hitter, pitcher, outcome, onBase } = atBat
    runs[side] += atBat.runs
    const idty = `${inning},${side},${number}`
    const bases = (['first', 'second', 'third'] as const).flatMap((base, index): [string, string][] => {
      const runner = onBase[index]
      if (!runner) return []
      return [
        [`${base}_base_first_name`, runner.fn],
        [`${base}_base_last_name`, runner.lnam],
      ]
    })
    const values: [string, string | number][] = [
      ['id', view.game.eid * 1000 + number],
      ['outcome_id', outcome === 'walk' ? 'bB' : outcome],
      ['description', describe(atBat)],
      ['outs', atBat.outs],
      ['balls', atBat.balls],
      ['strikes', atBat.strikes],
      ['score', `${runs[AWAY]}-${runs[HOME]}`],
      ['is_scoring_play', String(atBat.runs > 0)],
      ['pitch_count', atBat.balls + atBat.strikes + 1],
      ['hitter_id', hitter.pid],
      ['hitter_name', hitter.fn],
      ['hitter_last_name', hitter.lnam],
      ['hitter_hand', hitter.pid % 3 ? 'R' : 'L'],
      ['pitcher_id', pitcher.pid],
      ['pitcher_name', pitcher.fn],
      ['pitcher_last_name', pitcher.lnam],
      ['pitcher_hand', pitcher.pid % 3 ? 'R' : 'L'],
      ...bases,
    ]
    return values.map(([stat, val]) => row(stat, val, undefined, idty))
  })
}
