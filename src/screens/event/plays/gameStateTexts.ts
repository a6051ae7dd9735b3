/*
 * Tells where a live game stands in two texts, a plain and a strong one, through a function picked
 * by sport. In hockey and basketball the clock takes the strong place while there is one; without
 * it the plain text is empty and the period moves into the strong place.
 */
import type { Maybe } from 'corvane-data-formatter/wire'
import capitalize from 'lodash/capitalize'
import { AM_FOOTBALL, BASEBALL, BASKETBALL, HOCKEY, NCAAB, type EventStateRecord } from '@/rules'

export type GameState = EventStateRecord & { lid?: Maybe<number> }

interface GameStateTexts {
  plain: string
  strong: string
}

const HALFTIME = 'HALFTIME'

export const isHalftime = ({ period }: GameState): boolean => String(period ?? '').toUpperCase() === HALFTIME

const getHockeyTexts = ({ period = '', time }: GameState): GameStateTexts => ({
  plain: time ? `${period} Period` : '',
  strong: String(time || period),
})

/** "BOTTOM 3rd" is told as "Bottom 3". */
function getBaseballTexts({ eventTime = '', outs }: GameState): GameStateTexts {
  // Cuts the two letters of the ordinal, then lowers all but the first letter: "BOTTOM 3rd",
  // "BOTTOM 3", "Bottom 3".
  const inning = capitalize(eventTime.slice(0, -2))
  return outs ? { plain: `${inning} -`, strong: `${outs} Outs` } : { plain: inning, strong: '' }
}

function getFootballTexts(state: GameState): GameStateTexts {
  const { period = '', time = '', gameState = '', yard } = state
  const play = gameState && yard ? `${gameState} at ${yard}` : gameState
  // At halftime the plain text already says so, and the last play is not shown beside it.
  return { plain: `${period} ${time}`.trim(), strong: isHalftime(state) ? '' : play }
}

function getBasketballTexts(state: GameState): GameStateTexts {
  const { lid, period = '', time } = state
  const isOvertime = String(period).startsWith('Overtime')
  // Overtime carries no unit; `trim` below removes the space that this leaves.
  const unit = isOvertime ? '' : lid === NCAAB ? 'Half' : 'QTR'
  return {
    plain: time ? `${period} ${unit}`.trim() : '',
    strong: String(time || (isHalftime(state) ? HALFTIME : period)),
  }
}

const TEXTS_BY_SPID: Readonly<Record<number, ((state: GameState) => GameStateTexts) | undefined>> = {
  [HOCKEY]: getHockeyTexts,
  [BASEBALL]: getBaseballTexts,
  [AM_FOOTBALL]: getFootballTexts,
  [BASKETBALL]: getBasketballTexts,
}

/** Where a live game stands. Nothing for a sport without play-by-play. */
export const getGameStateTexts = (spid: Maybe<number>, state: GameState): GameStateTexts | undefined =>
  TEXTS_BY_SPID[Number(spid)]?.(state)
