import { AWAY, HOME, pointsOf, type Side } from '../../season/course'
import { hittersOf } from '../../season/baseball'
import type { Player } from '../../season/players'
import { atBatsOf, type TimedAtBat } from '../baseball'
import { teamsOf, type GameView } from '../rows'
import type { Counts } from './tally'
import type { CreateBoxScore, PlayerLine, Values } from './types'

const HITTING = 'player-game-boxscore-hitting'
const PITCHING = 'player-game-boxscore-pitching'
const FIELDING = 'player-game-boxscore-fielding'

const INFIELDERS = ['1B', '2B', 'SS', '3B']
/** What the sample's at-bats never bring. */
const NEVER = [
  ...['hbp', 'ibb', 'sachit', 'sacfly', 'gidp'].map((stat) => `hitting ${stat}`),
  ...['hbp', 'ibb', 'bk', 'gidp', 'pickoff'].map((stat) => `pitching ${stat}`),
  ...['dp', 'caught', 'pb', 'pickoff'].map((stat) => `fielding ${stat}`),
]
const BASES: Record<string, number> = { aS: 1, aD: 2, aHR: 4 }

const countOf = (list: readonly TimedAtBat[], ...outcomes: string[]): number =>
  list.filter(({ outcome }) => outcomes.some((each) => outcome.startsWith(each))).length

/** Hits and walks for each inning. */
const whipOf = ({ h, bb, outs }: Counts): number => (outs ? Math.round(((h + bb) / (outs / 3)) * 100) / 100 : 0)

const runsOf = (list: readonly TimedAtBat[]): number => list.reduce((sum, { runs }) => sum + runs, 0)

function hitsOf(list: readonly TimedAtBat[]): Counts {
  const h = countOf(list, 'aS', 'aD', 'aHR')
  return {
    ab: list.length - countOf(list, 'walk'),
    h,
    d: countOf(list, 'aD'),
    t: 0,
    hr: countOf(list, 'aHR'),
    bb: countOf(list, 'walk'),
    tb: list.reduce((sum, { outcome }) => sum + (BASES[outcome] ?? 0), 0),
    ktotal: countOf(list, 'oK'),
    go: countOf(list, 'oGO'),
    fo: countOf(list, 'oFO'),
    outs: countOf(list, 'o'),
  }
}

/** Errors of the fielding side so far; the scoreboard shows them too. */
export function errorsOf(view: GameView, side: Side): Player[] {
  const random = view.random('errors', view.game.eid, side)
  const count = random.int(0, 2)
  const fielders = hittersOf(view.rosterOf(teamsOf(view)[side])).filter(({ position }) =>
    INFIELDERS.includes(position.sn),
  )
  return Array.from({ length: count }, () => ({ player: random.pick(fielders), inning: random.int(1, 9) }))
    .filter(({ inning }) => inning < view.moment.period)
    .map(({ player }) => player)
}

export const hitsSoFar = (view: GameView, side: Side): number =>
  hitsOf(atBatsOf(view).filter((atBat) => atBat.side === side)).h

/** Hits while somebody stood on the second or third base, and who was left on base when the inning ended. */
function chancesOf(batted: readonly TimedAtBat[]): Counts {
  let hits = 0
  let left = 0
  batted.forEach(({ inning, outcome, outs, runners }, index) => {
    const before = batted[index - 1]
    const isInPosition = before?.inning === inning && (before.runners[1] || before.runners[2])
    if (isInPosition && outcome in BASES) hits++
    if (outs === 3) left += runners.filter(Boolean).length
  })
  return { hit_risp: hits, team_lob: left }
}

/** Leads that a side's pitchers held late in the game and lost. */
function blownSavesOf({ moment: { scores, period } }: GameView, side: Side): number {
  let count = 0
  const runsUntil = (of: Side, inning: number): number =>
    pointsOf(
      scores.filter((score) => score.period <= inning),
      of,
    )
  for (let inning = 7; inning <= period; inning++) {
    const rivals = side === HOME ? AWAY : HOME
    const own = runsUntil(side, side === HOME ? inning - 1 : inning)
    if (own > runsUntil(rivals, inning - 1) && own <= runsUntil(rivals, inning)) count++
  }
  return count
}

const stealsOf = (batted: readonly TimedAtBat[]): Player[] => batted.flatMap(({ thief }) => thief ?? [])

const timesOf = (list: readonly Player[], player: Player): number => list.filter((each) => each === player).length

export const baseballBoxScore: CreateBoxScore = (view, side) => {
  const all = atBatsOf(view)
  const batted = all.filter((atBat) => atBat.side === side)
  const faced = all.filter((atBat) => atBat.side !== side)
  const errors = errorsOf(view, side)
  const lineUp = hittersOf(view.rosterOf(teamsOf(view)[side]))
  const scored = batted.flatMap(({ scoring }) => scoring)
  const stolen = stealsOf(batted)
  const wildPitches = Math.min(
    view.random('wild pitches', view.game.eid, side).int(0, 1),
    Math.floor(faced.length / 12),
  )
  const players: PlayerLine[] = []
  const add = (player: Player, idty: string, values: Values, grp?: string): void => {
    players.push({ player, idty, values, grp })
  }
  const introduce = (player: Player): void => {
    const { sn } = player.position
    add(player, '0', { jersey_number: player.number })
    add(player, `position_${sn.toLowerCase()}`, { position: sn })
  }
  const catcher = lineUp.find(({ position }) => position.sn === 'C')
  for (const player of lineUp) {
    const own = batted.filter(({ hitter }) => hitter === player)
    const { ab, h, d, bb, hr, tb, ktotal } = hitsOf(own)
    const average = view.random('batting average', player.pid).int(205, 320) / 1000
    introduce(player)
    add(player, 'overall', { ab, rbi: runsOf(own), avg: average }, HITTING)
    add(player, 'overall-runs', { total: timesOf(scored, player) }, HITTING)
    add(player, 'overall-outcome', { ktotal }, HITTING)
    add(player, 'overall-onbase', { h, bb, hr, s: h - d - hr, d, tb }, HITTING)
    add(player, 'overall-outs', { ktotal }, HITTING)
    const error = timesOf(errors, player)
    add(player, 'overall-steal', { stolen: timesOf(stolen, player) }, HITTING)
    add(player, 'overall', { error, dp: 0, pb: 0, c_wp: player === catcher ? wildPitches : 0 }, FIELDING)
    add(player, 'overall-steal', { pickoff: 0 }, FIELDING)
  }
  for (const player of new Set(faced.map(({ pitcher }) => pitcher))) {
    const own = faced.filter(({ pitcher }) => pitcher === player)
    const allowed = hitsOf(own)
    const { h, bb, hr, ktotal, outs } = allowed
    const runs = runsOf(own)
    const season = view.random('pitching season', player.pid)
    const ip = `${Math.floor(outs / 3)}.${outs % 3}`
    introduce(player)
    add(player, 'overall', { ip_2: ip, era: (season.int(210, 560) / 100).toFixed(2), whip: whipOf(allowed) }, PITCHING)
    add(player, 'overall-outs', { ktotal }, PITCHING)
    add(player, 'overall-onbase', { bb, h, hr }, PITCHING)
    add(player, 'overall-runs', { total: runs, earned: runs }, PITCHING)
  }

  const own = hitsOf(batted)
  const against = hitsOf(faced)
  const { scores } = view.moment
  const runs = pointsOf(scores, side)
  const allowed = pointsOf(scores, side === HOME ? AWAY : HOME)
  const gofo = own.fo ? Math.round((own.go / own.fo) * 100) / 100 : own.go
  const hitting = { ...own, ...chancesOf(batted), gofo, total: runs, rbi: runs }
  const pitching = {
    ...against,
    total: allowed,
    earned: allowed,
    ip_2: against.outs / 3,
    whip: whipOf(against),
    bf: faced.length,
    team_shutout: Number(!allowed),
    blown_save: blownSavesOf(view, side),
    pitch_count: faced.reduce((sum, { balls, strikes }) => sum + balls + strikes + 1, 0),
  }
  return {
    players,
    team: Object.fromEntries([
      ...Object.entries(hitting).map(([stat, value]) => [`hitting ${stat}`, value]),
      ...Object.entries(pitching).map(([stat, value]) => [`pitching ${stat}`, value]),
      ...NEVER.map((stat) => [stat, 0]),
      ['hitting stolen', stolen.length],
      ['pitching wp', wildPitches],
      ['fielding error', errors.length],
      ['fielding stolen', stealsOf(faced).length],
      ['fielding c_wp', wildPitches],
      ['fielding po', against.outs],
      ['fielding a', against.go],
      ['fielding tc', against.outs + against.go + errors.length],
    ]),
  }
}
