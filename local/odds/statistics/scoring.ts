import { AMERICAN_FOOTBALL, BASEBALL, BASKETBALL, HOCKEY } from '../season/leagues'
import type { Ledger } from './ledger'
import { finalPoints } from './outcomes'

export interface Scoring {
  games: number
  won: number
  scored: number
  allowed: number
}

/** What a team scored and allowed in the season so far, in whole games or in some of their periods. */
export const scoringOf = (ledger: Ledger, partid: number, from = 1, to = Infinity): Scoring =>
  ledger
    .remember(`scoring ${from} ${to}`, () => {
      const byTeam = new Map<number, Scoring>()
      const add = (team: number, scored: number, allowed: number): void => {
        let sums = byTeam.get(team)
        if (!sums) byTeam.set(team, (sums = { games: 0, won: 0, scored: 0, allowed: 0 }))
        sums.games++
        sums.scored += scored
        sums.allowed += allowed
        if (scored > allowed) sums.won++
      }
      for (const { game, outcome } of ledger.finished()) {
        const [away, home] = finalPoints(outcome, from, to)
        add(game.away.partid, away, home)
        add(game.home.partid, home, away)
      }
      return byTeam
    })
    .get(partid) ?? { games: 0, won: 0, scored: 0, allowed: 0 }

type Periods = readonly [from: number, to: number]

const WHOLE: Periods = [1, Infinity]
const FOOTBALL_POINTS: Record<string, Periods> = {
  points: WHOLE,
  '1half_points': [1, 2],
  '2half_points': [3, Infinity],
  '1qt_points': [1, 1],
  '2qt_points': [2, 2],
  '3qt_points': [3, 3],
  '4qt_points': [4, 4],
}

interface ScoringFigure {
  isAllowed?: boolean
  periods: Periods
}

const FIGURES: Record<number, Record<string, ScoringFigure>> = {
  [AMERICAN_FOOTBALL]: Object.fromEntries(
    Object.entries(FOOTBALL_POINTS).flatMap(([stat, periods]) => [
      [`record.other ${stat}`, { periods }],
      [`opponents.other ${stat}`, { periods, isAllowed: true }],
    ]),
  ),
  [BASKETBALL]: { 'own_record.total points': { periods: WHOLE } },
  [HOCKEY]: {
    'own_record.statistics.total goals': { periods: WHOLE },
    'own_record.goaltending.total goals_against': { periods: WHOLE, isAllowed: true },
    'own_record.goaltending.total total_goals_against': { periods: WHOLE, isAllowed: true },
  },
  [BASEBALL]: {
    'statistics.hitting.overall.runs total': { periods: WHOLE },
    'statistics.pitching.overall.runs total': { periods: WHOLE, isAllowed: true },
  },
}

/** A season figure that follows from the scores, as a sum; nothing for the others. */
export function scoredFigure(
  ledger: Ledger,
  spid: number,
  partid: number,
  identity: string,
  stat: string,
): number | undefined {
  const figure = FIGURES[spid]?.[`${identity} ${stat}`]
  if (!figure) return undefined
  const { scored, allowed } = scoringOf(ledger, partid, ...figure.periods)
  return figure.isAllowed ? allowed : scored
}
