import type { BetCardItem } from 'corvane-data-formatter'
import isUndefined from 'lodash/isUndefined'
import omitBy from 'lodash/omitBy'
import { writeBatch } from '@/platform/cloudStore'
import { gradeBetCardBet, getToWinText, LOSS } from '@/rules/bets'
import { legRef, type LegId } from './betCardData'

/** Fields that are missing stay as they are stored. */
export type LegChange = LegId &
  Pick<BetCardItem, 'id'> &
  Partial<Pick<BetCardItem, 'ap' | 'pri' | 'adj' | 'stake' | 'isScheduled'>> & {
    isDecimalPrice?: boolean
    toWinAmount: string
    lastUpdated: number
  }

/** A later time than the stored one, which another phone's clock may have set ahead: an older edit would be dropped. */
export const getEditTime = (stored: readonly Pick<BetCardItem, 'lastUpdated'>[]): number =>
  Math.max(Date.now(), ...stored.map(({ lastUpdated }) => (lastUpdated ?? 0) + 1))

/** Another phone may have changed the stake or a price meanwhile: what the bet wins follows from all of it. */
async function correctToWin(legs: readonly LegChange[]): Promise<void> {
  const documents = await Promise.all(legs.map((leg) => legRef(leg.id, leg).get()))
  const stored = documents.flatMap((document) => document.data<BetCardItem>() ?? [])
  if (stored.length === 0 || gradeBetCardBet(stored) === LOSS) return
  const toWinAmount = getToWinText(stored, stored[0].stake)
  if (toWinAmount === legs[0].toWinAmount) return
  const batch = writeBatch()
  // One time for all: the leg saved last would decide the bet's day.
  const lastUpdated = getEditTime(stored)
  legs.forEach((leg) => batch.update(legRef(leg.id, leg), { toWinAmount, lastUpdated }))
  await batch.commit()
}

/**
 * Changes the legs of one bet, all or none. Settles with the store's own word, which without a connection may take days,
 * so nothing should wait for it; rejects when the store refuses.
 */
export async function onEditCustomBets(legs: readonly LegChange[]): Promise<void> {
  const batch = writeBatch()
  // The store refuses undefined values, such as the point of a moneyline.
  legs.forEach(({ id, betId, ...fields }) => batch.update(legRef(id, { betId }), omitBy(fields, isUndefined)))
  await new Promise<void>((resolve, reject) => {
    batch.commit(resolve).then(resolve, reject)
  })
  // The change itself is safe, and its news must not come after that of a later one.
  void correctToWin(legs).catch(() => {})
}
