import type { StatisticRow } from 'corvane-data-formatter/wire'
import { formatBaseBallPlays, type BaseballPlay } from '../atBats/formatBaseBallPlays'
import { formatFootballPlayDetails, type PlayDetail } from '../drives/formatFootballPlayDetails'
import { splitTeamAliases } from '../drives/teamAliases'
import type { PlaysEvent, PlaySide } from '../playsEvent'
import type { OldPlays } from '../usePlayByPlay'

export const SHOWN_PLAYS = 3

const ofEvent = (rows: readonly StatisticRow[], { eid }: PlaysEvent) => rows.filter((row) => row.eid === eid)

/** The newest at-bats, the newest first. They tell no score. */
export const getBaseballPlays = (rows: readonly StatisticRow[], event: PlaysEvent): Omit<BaseballPlay, 'scores'>[] =>
  formatBaseBallPlays(ofEvent(rows, event), event)
    .filter(({ title }) => title)
    .slice(-SHOWN_PLAYS)
    .reverse()
    .map(({ scores, ...atBat }) => atBat)

interface RecentFootballPlay extends PlayDetail {
  imageurl?: string
  isHome?: boolean
  name: PlaySide['participant']
}

/**
 * The newest plays of all drives, the newest first, each with the team that had the ball. The details of a long game may
 * come without the rows that name the teams; those of the drives have them, too.
 */
export function getFootballPlays(
  { plays, playDetails }: Pick<OldPlays, 'plays' | 'playDetails'>,
  event: PlaysEvent,
): RecentFootballPlay[] {
  const details = ofEvent(playDetails, event)
  const { sideByAlias } = splitTeamAliases([...ofEvent(plays, event), ...details], event)
  // A play that was moved to a later drive is still held under the one before.
  const drives = [...formatFootballPlayDetails(details, event)].sort(([a], [b]) => Number(a) - Number(b))
  const playById = new Map(drives.flatMap(([, held]) => held.map((play) => [play.idty, play])))
  return [...playById.values()]
    .sort((a, b) => Number(b.idty) - Number(a.idty))
    .slice(0, SHOWN_PLAYS)
    .map((play) => {
      const side = sideByAlias.get(play.alias)
      return { ...play, imageurl: side?.image, isHome: side?.isHome, name: side?.participant ?? play.alias }
    })
}
