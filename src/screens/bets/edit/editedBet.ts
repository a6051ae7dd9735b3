import type { BetCardItem, CustomBet } from 'corvane-data-formatter'
import { getToWinText } from '@/rules/bets'
import { getEditTime, type LegChange } from '@/state/bets/betEdits'
import type { Price } from './priceText'
import { toRiskText } from './riskText'

/** A leg without what its bet says for all of them. */
export type BetLeg = Omit<BetCardItem, 'dt' | 'sbid' | 'stake' | 'userId'> & Pick<Price, 'isDecimalPrice'>

/** What the user may change of a leg. */
export type LegEdit = Price & Pick<BetLeg, 'adj'>
/** By the leg's `betId`. */
export type LegEdits = Readonly<Record<string, LegEdit | undefined>>

export const isParlay = (bet: CustomBet | BetCardItem): bet is CustomBet => 'betItems' in bet && bet.betItems.length > 0

export const listLegs = (bet: CustomBet | BetCardItem): readonly BetLeg[] =>
  isParlay(bet) ? bet.betItems : [bet as BetCardItem]

function isChanged(leg: BetLeg, edits: LegEdits): boolean {
  const edit = edits[leg.betId]
  return edit !== undefined && (edit.adj !== leg.adj || edit.pri !== leg.pri || edit.ap !== leg.ap)
}

export const haveChanged = (legs: readonly BetLeg[], edits: LegEdits) => legs.some((leg) => isChanged(leg, edits))

export const getToWin = (legs: readonly BetLeg[], edits: LegEdits, risk: string): string =>
  getToWinText(
    // The price that stands may come back in the other form: it still pays what it paid.
    legs.map((leg) => (isChanged(leg, edits) ? { ...leg, ...edits[leg.betId] } : leg)),
    risk,
  )

/**
 * What a save writes for each leg. Only what the user changed, and what follows from it: a result may have come
 * meanwhile, and another phone may have changed the rest.
 */
export function formatEditedBets(bet: CustomBet | BetCardItem, edits: LegEdits, risk: string): LegChange[] {
  const legs = listLegs(bet)
  const toWinAmount = getToWin(legs, edits, risk)
  // "12." is 12, and "." nothing.
  const stake = risk.includes('.') ? toRiskText(Number(risk)) : risk
  // One time for all: the leg saved last would decide the bet's day.
  const lastUpdated = getEditTime([bet])
  return legs.map((leg) => ({
    id: bet.id,
    betId: leg.betId,
    ...(isChanged(leg, edits) && { ...edits[leg.betId], isScheduled: false }),
    ...(risk !== toRiskText(bet.stake) && { stake }),
    toWinAmount,
    lastUpdated,
  }))
}
