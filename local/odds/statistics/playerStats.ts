import { AWAY, HOME, pointsOf, type Side } from '../season/course'
import { AMERICAN_FOOTBALL, BASEBALL, BASKETBALL, HOCKEY, SOCCER } from '../season/leagues'
import type { Player } from '../season/players'
import type { Random } from '../random'
import { atBatsOf } from './baseball'
import { entityPlaysOf } from './entityPlays'
import { playsMadeBy, type MadePlay } from './footballDrives'
import { rowMaker, teamsOf, twoDigits, type GameView, type Row } from './rows'

const SIDES = [AWAY, HOME] as const

/** A player's id in one event, by which his statistics name him. */
export const eridOf = (eid: number, side: Side, pid: number): number => eid * 100 + side * 50 + (pid % 100)

type Values = Record<string, number | string>
type Add = (player: Player, idty: string, values: Values, grp?: string) => void

/** Splits a whole into parts, the first ones the largest. */
function split(random: Random, whole: number, count: number): number[] {
  const weights = Array.from({ length: count }, (_, index) => random.between(0.5, 1.5) / (index + 1))
  const sum = weights.reduce((total, weight) => total + weight, 0)
  let left = whole
  return weights.map((weight, index) => {
    const part = index === count - 1 ? left : Math.min(left, Math.round((weight / sum) * whole))
    left -= part
    return part
  })
}

const at = (roster: readonly Player[], ...positions: string[]): Player[] =>
  roster.filter(({ position }) => positions.includes(position.sn))

const sumYards = (plays: readonly MadePlay[]): number => plays.reduce((sum, { yards }) => sum + yards, 0)
const longest = (plays: readonly MadePlay[]): number => Math.max(0, ...plays.map(({ yards }) => yards))
const countScores = (plays: readonly MadePlay[]): number => plays.filter(({ isScore }) => isScore).length

function football(view: GameView, side: Side, roster: Player[], random: Random, played: number, add: Add): void {
  const plays = playsMadeBy(view, side)
  const ofType = (type: MadePlay['type']): MadePlay[] => plays.filter((play) => play.type === type)
  const [passes, interceptions, sacks] = [ofType('pass'), ofType('interception'), ofType('sack')]
  const [passer] = at(roster, 'QB')
  const jersey = (player: Player): Values => ({ jersey: player.number, position: player.position.sn })
  add(passer, 'passing', {
    ...jersey(passer),
    cmp: passes.filter(({ yards }) => yards).length,
    att: passes.length + interceptions.length,
    yds: sumYards(passes),
    td: countScores(passes),
    int: interceptions.length,
    sacks: sacks.length,
    sack_yards: -sumYards(sacks) || 0,
  })
  const catchers = [...at(roster, 'WR'), ...at(roster, 'TE')].slice(0, 6)
  for (const player of catchers) {
    const own = passes.filter(({ to }) => to === player)
    const rec = own.filter(({ yards }) => yards).length
    add(player, 'receiving', {
      ...jersey(player),
      rec,
      tar: own.length,
      yds: sumYards(own),
      td: countScores(own),
      lg: longest(own),
    })
  }
  const runners = [...at(roster, 'RB'), passer]
  for (const player of runners) {
    const own = ofType('rush').filter(({ by }) => by === player)
    const values = { att: own.length, yds: sumYards(own), td: countScores(own), lg: longest(own) }
    add(player, 'rushing', { ...jersey(player), ...values })
  }
  add(runners[0], 'fumbles', { ...jersey(runners[0]), fum: 1, lost: random.int(0, 1), force_fum: 0, own_rec: 0 })
  for (const player of at(roster, 'LB', 'CB', 'S', 'DE', 'DT')) {
    add(player, 'defense', {
      ...jersey(player),
      tackle: Math.round(random.int(1, 9) * played),
      ast: Math.round(random.int(0, 4) * played),
      sack: player.position.sn === 'DE' ? Math.round(random.int(0, 2) * played) : 0,
      tlost: Math.round(random.int(0, 1) * played),
      int: player.rank === 1 && player.position.sn === 'CB' ? Math.round(random.next() * played) : 0,
      pd: Math.round(random.int(0, 2) * played),
    })
  }
  const [kicker] = at(roster, 'K')
  const goals = ofType('fieldgoal')
  const extraPoints = ofType('extrapoint')
  add(kicker, 'field-goals', {
    ...jersey(kicker),
    made: goals.length,
    att: goals.length,
    lg: Math.max(0, ...goals.map(({ spot }) => 117 - spot)),
  })
  add(kicker, 'extra-points-kicks', {
    ...jersey(kicker),
    made: countScores(extraPoints),
    att: extraPoints.length,
  })
  const [punter] = at(roster, 'P')
  add(punter, 'punts', {
    ...jersey(punter),
    punts: ofType('punt').length,
    avg: random.int(40, 50),
    in20: Math.round(random.int(0, 3) * played),
    lg: random.int(48, 63),
  })
  const returner = catchers[3]
  const returns = Math.round(random.int(1, 4) * played)
  for (const kind of ['kick-returns', 'punt-returns']) {
    add(returner, kind, { ...jersey(returner), returns, avg: random.int(7, 26), td: 0, lg: random.int(10, 38) })
  }
}

/** Counts a player's plays of some kinds up to the moment. */
function countPlays(view: GameView, side: Side) {
  const plays = entityPlaysOf(view).filter((play) => play.side === side)
  return (player: Player, ...types: string[]): number =>
    plays.filter((play) => play.player === player && types.includes(play.type)).length
}

const percent = (made: number, missed: number): number => (made ? Math.round((made / (made + missed)) * 100) : 0)

function basketball(view: GameView, side: Side, roster: Player[], random: Random, played: number, add: Add): void {
  const players = [...roster].sort((a, b) => a.rank - b.rank).slice(0, 10)
  const count = countPlays(view, side)
  players.forEach((player, index) => {
    const minutes = Math.round((index < 5 ? random.int(28, 37) : random.int(8, 22)) * played)
    const share = minutes / 30
    const [threes, twos] = [count(player, 'threepointmade'), count(player, 'twopointmade')]
    const missedThrees = count(player, 'threepointmiss')
    const rebounds = count(player, 'rebound')
    add(player, '0', {
      primary_position: player.position.sn,
      jersey_number: player.number,
      points: threes * 3 + twos * 2 + count(player, 'freethrowmade'),
      field_goals_pct: percent(threes + twos, missedThrees + count(player, 'twopointmiss')),
      three_points_pct: percent(threes, missedThrees),
      minutes: `${twoDigits(minutes)}:${twoDigits(random.int(0, 59))}`,
      defensive_rebounds: Math.round(rebounds * random.between(0.6, 0.9)),
      steals: Math.round(random.int(0, 2) * share),
      blocks: Math.round(random.int(0, 2) * share),
      personal_fouls: count(player, 'personalfoul'),
      assists: Math.round(random.int(0, 7) * share),
      rebounds,
    })
  })
}

function baseball(view: GameView, side: Side, roster: Player[], random: Random, _played: number, add: Add): void {
  const all = atBatsOf(view)
  const hitting = 'player-game-boxscore-hitting'
  const pitching = 'player-game-boxscore-pitching'
  const fielding = 'player-game-boxscore-fielding'
  const infielders = ['1B', '2B', 'SS']
  const count = (list: readonly { outcome: string }[], ...outcomes: string[]): number =>
    list.filter(({ outcome }) => outcomes.some((each) => outcome.startsWith(each))).length
  for (const player of new Set(all.filter((atBat) => atBat.side === side).map(({ hitter }) => hitter))) {
    const own = all.filter(({ hitter }) => hitter === player)
    const hits = count(own, 'aS', 'aD', 'aHR')
    const runs = own.reduce((sum, atBat) => sum + atBat.runs, 0)
    const homers = count(own, 'aHR')
    add(player, '0', { jersey_number: player.number })
    add(player, `position_${player.position.sn.toLowerCase()}`, { position: player.position.sn })
    add(
      player,
      'overall',
      { ab: own.length - count(own, 'walk'), rbi: runs, avg: random.int(205, 320) / 1000 },
      hitting,
    )
    add(player, 'overall-runs', { total: Math.max(homers, hits ? random.int(0, 1) : 0) }, hitting)
    add(player, 'overall-outcome', { ktotal: count(own, 'oK') }, hitting)
    add(player, 'overall-onbase', { h: hits, bb: count(own, 'walk'), hr: homers }, hitting)
    add(player, 'overall-outs', { ktotal: count(own, 'oK') }, hitting)
    add(
      player,
      'overall',
      {
        error: random.chance(0.05) ? 1 : 0,
        dp: random.chance(infielders.includes(player.position.sn) ? 0.5 : 0.05) ? 1 : 0,
        pb: 0,
        c_wp: 0,
      },
      fielding,
    )
    add(player, 'overall-steal', { pickoff: 0, stolen: random.chance(0.06) ? 1 : 0 }, fielding)
  }
  for (const player of new Set(all.filter((atBat) => atBat.side !== side).map(({ pitcher }) => pitcher))) {
    const faced = all.filter(({ pitcher }) => pitcher === player)
    const outs = faced.filter(({ outcome }) => outcome.startsWith('o')).length
    const runs = faced.reduce((sum, atBat) => sum + atBat.runs, 0)
    const ip = `${Math.floor(outs / 3)}.${outs % 3}`
    add(player, '0', { jersey_number: player.number })
    add(player, 'position_p', { position: 'P' })
    add(player, 'overall', { ip_2: ip, era: random.int(210, 560) / 100, whip: random.int(95, 160) / 100 }, pitching)
    add(player, 'overall-outs', { ktotal: count(faced, 'oK') }, pitching)
    add(
      player,
      'overall-onbase',
      { bb: count(faced, 'walk'), h: count(faced, 'aS', 'aD', 'aHR'), hr: count(faced, 'aHR') },
      pitching,
    )
    add(player, 'overall-runs', { total: runs, earned: runs }, pitching)
  }
}

function hockey(view: GameView, side: Side, roster: Player[], random: Random, played: number, add: Add): void {
  const skaters = at(roster, 'C', 'LW', 'RW', 'D')
  const count = countPlays(view, side)
  const scored = skaters.reduce((sum, player) => sum + count(player, 'goal'), 0)
  const assists = split(random, Math.round(scored * 1.7), 12)
  for (const [index, player] of [...skaters, ...at(roster, 'G').slice(0, 1)].entries()) {
    const isGoalie = player.position.sn === 'G'
    const made = count(player, 'goal')
    const helped = isGoalie ? 0 : (assists[index] ?? 0)
    const minutes = isGoalie ? 60 : random.int(11, 24)
    add(player, '0', {
      position: player.position.sn,
      jersey_number: player.number,
      goals: made,
      assists: helped,
      points: made + helped,
      shots: made + count(player, 'shotsaved'),
      plus_minus: random.int(-2, 2),
      hits: count(player, 'hit'),
      blocked_shots: isGoalie ? 0 : Math.round(random.int(0, 3) * played),
      giveaways: count(player, 'giveaway'),
      total: `${twoDigits(minutes * played)}:${twoDigits(random.int(0, 59))}`,
    })
    if (isGoalie) continue
    add(player, 'powerplay', { shots: random.int(0, 1), goals: made > 1 ? 1 : 0, assists: 0 })
    add(player, 'shorthanded', { shots: 0, goals: 0, assists: 0 })
  }
}

function soccer(view: GameView, side: Side, roster: Player[], random: Random, _played: number, add: Add): void {
  const players = roster.slice(0, 16)
  const scored = pointsOf(view.moment.scores, side)
  const goals = split(random, scored, 5)
  const assists = split(random, Math.round(scored * 0.7), 8)
  players.forEach((player, index) => {
    add(player, '0', {
      jersey: player.number,
      position: player.position.sn,
      goals_scored: goals[index] ?? 0,
      assists: assists[index] ?? 0,
      own_goals: 0,
    })
  })
}

const BY_SPORT: Record<number, typeof football> = {
  [AMERICAN_FOOTBALL]: football,
  [BASKETBALL]: basketball,
  [BASEBALL]: baseball,
  [HOCKEY]: hockey,
  [SOCCER]: soccer,
}

/** The players' box score up to the moment. */
export function playerStatisticRows(view: GameView): Row[] {
  const { game, moment } = view
  const create = BY_SPORT[game.league.spid]
  if (!create || !moment.period) return []
  const rows: Row[] = []
  const played = 1 - moment.left
  for (const side of SIDES) {
    const add: Add = (player, idty, values, grp = 'player-game-boxscore') => {
      const row = rowMaker(view, grp)
      const who = {
        ent: 'EVENTROSTER',
        entrid: eridOf(game.eid, side, player.pid),
        pid: player.pid,
        pfn: player.fn,
        pln: player.lnam,
      }
      for (const [stat, val] of Object.entries(values)) rows.push(row(stat, val, side, idty, who))
    }
    const random = view.random('box score', game.eid, side)
    create(view, side, view.rosterOf(teamsOf(view)[side]), random, played, add)
  }
  return rows
}

/** The pitchers who won, lost and saved a finished game, with their records. */
export function pitcherRows(view: GameView): Row[] {
  const { game, moment } = view
  if (moment.status !== 'complete') return []
  const [away, home] = SIDES.map((side) => pointsOf(moment.scores, side))
  const winner = home > away ? HOME : AWAY
  const atBats = atBatsOf(view)
  const pitchersAgainst = (side: Side): Player[] => [
    ...new Set(atBats.filter((atBat) => atBat.side === side).map(({ pitcher }) => pitcher)),
  ]
  const winners = pitchersAgainst(winner === HOME ? AWAY : HOME)
  const decisions: [string, Side, Player | undefined][] = [
    ['win', winner, winners[0]],
    ['loss', winner === HOME ? AWAY : HOME, pitchersAgainst(winner)[0]],
    ['save', winner, Math.abs(home - away) <= 3 && winners.length > 1 ? winners[winners.length - 1] : undefined],
  ]
  return decisions.flatMap(([stat, side, player]) => {
    if (!player) return []
    const who = { entrid: eridOf(game.eid, side, player.pid), pid: player.pid, pfn: player.fn, pln: player.lnam }
    const random = view.random('pitcher record', player.pid)
    const record = rowMaker(view, 'player-game-boxscore-pitching')
    return [
      rowMaker(view, 'player-game-boxscore-game')(stat, 1, side, `pitching-${stat}`, who),
      ...(['win', 'loss', 'save'] as const).map((each) => record(each, random.int(0, 12), side, 'overall-games', who)),
    ]
  })
}
