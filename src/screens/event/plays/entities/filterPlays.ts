import type { Maybe } from 'corvane-data-formatter/wire'
import { NHL } from '@/rules'
import type { FormattedPlays } from '@/state/plays/getFormattedPlays'
import type { PlayEntity } from '@/state/plays/playEntity'

type Plays = Pick<FormattedPlays, 'ids' | 'entities'>

/** Whether a play scored; hockey says it with a text. */
const isScoring = ({ is_scoring_play }: PlayEntity): boolean => is_scoring_play === true || is_scoring_play === 'true'

/** A basket counts only with its points and its team. */
const isWhole = (play: PlayEntity, lid: Maybe<number>): boolean =>
  lid === NHL || !isScoring(play) || Boolean(play.points_made && play.attribution_name)

/** The ids of the plays to show, in their order. */
export const filterPlays = ({ ids, entities }: Plays, lid: Maybe<number>, onlyScores = false): string[] =>
  ids.filter((id) => {
    const play = entities[id]
    if (!play?.clock || !play.event_type || !play.description) return false
    return (!onlyScores || isScoring(play)) && isWhole(play, lid)
  })
