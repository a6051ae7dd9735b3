import { getConfigValue } from '@/rules/statistics/configValue'
import type { StatisticsSection } from '@/rules/statistics/statisticsInfo'
import {
  PROJECTION_STATS_SETTINGS_BY_LID,
  PROJECTION_STATS_SETTINGS_BY_SPID,
  TEAMS_STATS_SETTINGS_BY_LID,
  TEAMS_STATS_SETTINGS_BY_SPID,
} from '@/rules/statistics/settingsTables'
import { expectedMarginOf, expectedTotalOf, modelOf, toHandicap } from '../markets/options'
import { AWAY, HOME, type Side } from '../season/course'
import { BASEBALL, FIGHTING, HOCKEY, SOCCER } from '../season/leagues'
import { boxScoreOf } from './boxScores'
import { finalPoints } from './outcomes'
import { rowMaker, type GameView, type Row } from './rows'
import { typicalValue } from './typical'

const SIDES = [AWAY, HOME] as const

interface Wanted {
  grp: string
  idty: string
  stat: string
}

/** The rows that the app's panels read, so that none of them stays empty. */
function wantedBy(sections: readonly StatisticsSection[] | undefined): Wanted[] {
  const found = new Map<string, Wanted>()
  for (const { stats, previewStats = [] } of sections ?? []) {
    for (const { statistics } of [...stats, ...previewStats]) {
      for (const { grp, idty, stat } of statistics) {
        if (grp && idty && stat) found.set(`${grp}|${idty}|${stat}`, { grp, idty, stat })
      }
    }
  }
  return [...found.values()]
}

const SCORES = ['points', 'goals', 'goals_scored']

const boxScoresOf = (view: GameView) => SIDES.map((side) => boxScoreOf(view, side).team)

export function teamStatisticRows(view: GameView, boxScores = boxScoresOf(view)): Row[] {
  const { game, moment } = view
  const { lid, spid } = game.league
  if (!moment.period || spid === FIGHTING) return []
  const played = Math.round((1 - moment.left) * 50) / 50
  const wanted = wantedBy(getConfigValue([TEAMS_STATS_SETTINGS_BY_LID, TEAMS_STATS_SETTINGS_BY_SPID], [lid, spid]))
  const possession = view.random('possession', game.eid).between(0.42, 0.58)

  const lucks = SIDES.map((side) => view.random('luck', game.eid, side).between(0.85, 1.15))
  const countOf = (side: Side, idty: string, stat: string): number => {
    const random = view.random('team statistic', game.eid, side, idty, stat)
    return typicalValue(random, spid, idty, stat, played, lucks[side])
  }

  return SIDES.flatMap((side) => {
    const share = side === HOME ? possession : 1 - possession
    const score = finalPoints({ periods: view.course.periods, points: moment.scores })[side]
    const read = ({ grp, idty, stat }: Wanted): string | number => {
      if (SCORES.includes(stat) && idty === '0') return score
      // Baseball tells by the group what a statistic is about.
      const counted = boxScores[side][spid === BASEBALL ? `${grp.split('-').at(-1)} ${stat}` : `${idty} ${stat}`]
      if (counted !== undefined) return counted
      if (stat === 'ball_possession') return Math.round(share * 100)
      if (stat === 'shots_on_target') return score + countOf(otherSide(side), '0', 'shots_saved')
      if (stat === 'games_won') return score
      if (stat === 'free_kicks')
        return countOf(otherSide(side), '0', 'fouls') + countOf(otherSide(side), '0', 'offsides')
      return countOf(side, idty, stat)
    }
    return wanted.map((each) => rowMaker(view, each.grp)(each.stat, read(each), side, each.idty))
  })
}

/** Counts by identity and statistic, baseball's by the part of the game before these. */
export type TeamFigures = Record<string, number>

/** What both sides did in a game: the figures that its panels show, and those behind them. */
export function teamFigures(view: GameView): readonly [away: TeamFigures, home: TeamFigures] {
  const { spid } = view.game.league
  const boxScores = boxScoresOf(view)
  const [away, home] = boxScores.map((values): TeamFigures => {
    const counts = Object.entries(values).filter(([, value]) => typeof value === 'number')
    return Object.fromEntries(counts) as TeamFigures
  })
  // The other sports' box scores hold all that there is.
  if (spid !== BASEBALL && spid !== SOCCER) return [away, home]
  for (const { grp, idty, stat, val, partid } of teamStatisticRows(view, boxScores)) {
    const key = spid === BASEBALL ? `${grp.split('-').at(-1)} ${idty} ${stat}` : `${idty} ${stat}`
    ;(partid === view.game.home.partid ? home : away)[key] = Number(val)
  }
  return [away, home]
}

const otherSide = (side: Side): Side => (side === HOME ? AWAY : HOME)

// prettier-ignore
const ESTIMATES: Record<string, number> = {
  rushingyards: 118, rushingattempts: 27, ypr: 4.4, passingyards: 231, passingattempts: 34, ypa: 6.8, ypp: 7.3,
  fumbleslost: 0.6, interceptions: 0.8, to: 1.4, fgm: 41, fga: 88, ftm: 17.6, fta: 22.8, '3fgm': 12.4, '3fga': 34.6, reb: 44,
  offreb: 10.3,
}

/** The forecast of a game: each side's figures are named by "home" or "road" where the panels read "est". */
export function projectionRows(view: GameView): Row[] {
  const { game } = view
  const { league, home, away } = game
  const wanted = wantedBy(
    getConfigValue([PROJECTION_STATS_SETTINGS_BY_LID, PROJECTION_STATS_SETTINGS_BY_SPID], [league.lid, league.spid]),
  )
  const { deviation, fixedSpread } = modelOf(league)
  const expected = expectedMarginOf(game)
  // It isn't quite of the market's opinion.
  const opinion = view.random('forecast', game.eid)
  const margin = expected + opinion.normal(0, deviation / 5)
  const total = expectedTotalOf(game) + opinion.normal(0, deviation / 5)
  // Where many points fall, whole ones are forecast.
  const steps = [BASEBALL, HOCKEY].includes(league.spid) ? 10 : 1
  const scores = [total - margin, total + margin].map((points) => Math.round(Math.max(0.3, points / 2) * steps))
  // A forecast names who wins, and who does with the market's handicap.
  const handicap = toHandicap(expected, fixedSpread)
  while ([0, -handicap * steps].includes(scores[HOME] - scores[AWAY])) scores[margin > 0 ? HOME : AWAY]++
  return SIDES.flatMap((side) => {
    const name = side === HOME ? 'home' : 'road'
    const row = rowMaker(view, `participant-est-${name}`)
    const rows = [row(`${name}score`, scores[side] / steps, side)]
    for (const { grp, stat } of wanted) {
      const random = view.random('estimate', game.eid, side, stat)
      if (grp === 'power-ranking-week')
        rows.push(rowMaker(view, grp)(stat, view.rankOf(side === HOME ? home : away), side))
      if (grp !== 'participant-est') continue
      const kind = stat.replace(/^est/, '')
      const value = league.spid === BASEBALL ? baseballEstimate(view, side, stat, margin) : undefined
      // Edges stand under one name for both sides.
      const own = stat === kind ? stat : `${name}${kind}`
      rows.push(row(own, value ?? Math.round((ESTIMATES[kind] ?? 1) * random.between(0.88, 1.12) * 10) / 10, side))
    }
    return rows
  })
}

function baseballEstimate(view: GameView, side: Side, stat: string, margin: number): string {
  const isFavourite = margin > 0 === (side === HOME)
  const price = Math.round(110 + Math.abs(margin) * 32)
  const edge = view.random('edge', view.game.eid, stat).int(0, 2)
  switch (stat) {
    case 'estmoneylineestimate':
      return `${isFavourite ? '-' : '+'}${price}`
    case 'estline':
      return isFavourite ? '-1.5' : '1.5'
    case 'totaledge':
      return edge === side ? 'Over' : '-'
    default:
      return edge === side ? '1' : '-'
  }
}
