import type { Maybe } from 'corvane-data-formatter/wire'
import { HOCKEY, NCAAB } from '@/rules'
import type { PlayEntity } from './playEntity'

/** To be called with one play after the other. */
type CountScore = (play: PlayEntity) => Pick<PlayEntity, 'score' | 'scores'>

/** The service writes the home score first, and "N/A" where a play doesn't tell it. */
function countHockey(): CountScore {
  let previous = '0-0'
  return (play) => {
    const score = play.score === 'N/A' ? previous : play.score
    previous = score || '0-0'
    const [home, away] = (score ?? '').split('-')
    return { score, scores: { home: home ? Number(home) : NaN, away: away ? Number(away) : NaN } }
  }
}

function countPoints(teamField: string): CountScore {
  let scores: Readonly<Record<string, number>> = {}
  return (play) => {
    const team = play[teamField] as string | undefined
    const points = play.is_scoring_play ? (play.points_made ?? 0) : 0
    if (team && (points || !(team in scores))) scores = { ...scores, [team]: (scores[team] ?? 0) + points }
    return { scores }
  }
}

export const countScores = (lid: Maybe<number>, spid: Maybe<number>): CountScore =>
  spid === HOCKEY ? countHockey() : countPoints(lid === NCAAB ? 'attribution_market' : 'attribution_name')
