/*
 * Gives a parlay one grade from those of its legs and words its money by that grade. Whether it is
 * pending is taken from the caller and not worked out here; if so, the stake is shown.
 */
import { validateArguments } from '../../core/validation'
import { flag, record, recordArguments } from '../../core/schema'
import type { Maybe } from '../../wire'
import { formatBetProfit } from './betProfit'
import type { BetGrade } from './betResults'

export interface FormattedParlay {
  /** "" until every leg is settled or one is lost. */
  grade: BetGrade | ''
  displayProfit: string
  sportsbookName: string
}

export interface FormattedParlayArguments {
  line: {
    betItems?: Maybe<readonly { grade?: Maybe<string> }[]>
    stake?: Maybe<string | number>
    toWinAmount?: Maybe<number>
    sportsbookName?: Maybe<string>
  }
  isPending: boolean
}

/**
 * The order of the checks matters: a loss decides even with legs open, and the last line may
 * answer WIN only because all pushes were ruled out before. No legs give PUSH.
 */
function getParlayGrade(grades: readonly Maybe<string>[]): FormattedParlay['grade'] {
  if (grades.includes('LOSS')) return 'LOSS'
  if (grades.every((grade) => grade === 'PUSH')) return 'PUSH'
  return grades.some((grade) => !grade) ? '' : 'WIN'
}

/** The texts of a parlay as a whole. */
export const getFormattedParlay = validateArguments(
  recordArguments({ line: record().required(), isPending: flag().required() }),
)(({ line, isPending }: FormattedParlayArguments): FormattedParlay => {
  const grade = getParlayGrade((line.betItems ?? []).map((leg) => leg.grade))
  const { stake, toWinAmount, sportsbookName } = line
  return {
    grade,
    displayProfit: formatBetProfit({ grade, isPending, stake, toWinAmount }),
    sportsbookName: sportsbookName ?? '',
  }
})
