import type { EventHeaderModel } from '@/rules'
import { wp } from '@/ui/responsiveSize'

/** What the score of a game in one line is made of. */
export type SummaryModel = Pick<
  EventHeaderModel,
  'participants' | 'summaryTitle' | 'status' | 'isLive' | 'isSoccer' | 'isTennis'
> & { isTennisDoubles?: boolean }

/** Texts shrink less than the window, so a small phone has room for fewer letters. */
const LONGEST_ROW = wp(100) < 350 ? 9 : 11

/** Names without a short form need a line each. */
export const hasLongSummary = ({ isTennis, isSoccer, participants }: SummaryModel): boolean =>
  isTennis || isSoccer || participants.some(({ shortName }) => !shortName)

/** A live game's state goes below the names where it no longer fits beside them. */
export const isSummaryStacked = ({ isLive, participants }: SummaryModel): boolean =>
  isLive && participants.map(({ shortName, score }) => `${shortName}${score}`).join('').length > LONGEST_ROW
