/*
 * Builds the bet card of a user's own bets from legs that were saved separately. Once the
 * arguments are validated, the legs are sorted by start, gathered by id into bets, given their
 * sportsbook and passed to groupBets together with the zone and the test for a pending bet. What
 * concerns the bet as a whole is lifted from one of its legs and dropped from all of them.
 */
import { validateArguments } from '../../core/validation'
import { flag, list, number, oneOf, record, recordArguments, text } from '../../core/schema'
import type { Maybe } from '../../wire'
import { groupBets, type GroupedBetItems, type SettledMonth } from './groupedBets'
import { makeSportsbookFinder, type BetSportsbook, type SportsbookOfBet } from './sportsbooks'

/** One leg as the bet card stores it; the legs of a bet share their `id`. */
export interface BetCardItem {
  id: string
  betId: string
  userId: string
  dt: number
  eid: number
  mtid: number
  partid: number
  ap: number
  pri: number
  stake: string | number
  adj?: number | null
  /** "WIN", "LOSS", "PUSH", or "" until the leg is settled. */
  grade?: string
  marketGroupName?: string | null
  sbid?: number
  boid?: number
  toWinAmount?: number
  placedDate?: number
  lastUpdated?: number
  gradedDate?: number
  unitsToWin?: number
  actionPoints?: number
  isScheduled?: boolean
  marketTypeName?: Maybe<string>
  isProps?: Maybe<boolean>
  participantName?: Maybe<string>
  format?: Maybe<string>
  fpn?: Maybe<number>
  fpd?: Maybe<number>
  realpartid?: Maybe<number>
}

/**
 * The fields that move from the legs up to the bet. toLeg and toBet both name them again when they
 * take a leg apart, so a change here has to be made in both.
 */
type BetLevelFields = Pick<BetCardItem, 'dt' | 'stake' | 'userId' | 'placedDate' | 'toWinAmount' | 'lastUpdated'>

export type CustomBetLeg = Omit<BetCardItem, keyof BetLevelFields | 'sbid'> & SportsbookOfBet

/** One tracked bet, straight or parlay. */
export interface CustomBet extends BetLevelFields, Omit<SportsbookOfBet, 'sbid'> {
  id: string
  /** The leg that starts last comes first. */
  betItems: CustomBetLeg[]
}

export type GroupedCustomBetItems = GroupedBetItems<CustomBet>
export type SettledCustomMonth = SettledMonth<CustomBet>

type SportsbookFinder = ReturnType<typeof makeSportsbookFinder>

function toLeg(item: BetCardItem, findSportsbook: SportsbookFinder): CustomBetLeg {
  // The named fields are taken out only to keep them off the leg. The rest is a new object, so the
  // assignment below doesn't touch the caller's item, and the sportsbook found replaces the leg's
  // own sbid.
  const { dt, stake, userId, placedDate, toWinAmount, lastUpdated, ...leg } = item
  return Object.assign(leg, findSportsbook(item.sbid))
}

/** Legs are saved one by one, so the leg saved last knows the bet best. */
function toBet(items: readonly BetCardItem[], findSportsbook: SportsbookFinder): CustomBet {
  // On equal or missing times the leg that comes first in the list stays. There is no initial
  // value, so an empty list would throw; the caller creates each list with one leg in it.
  const latest = items.reduce((a, b) => ((b.lastUpdated ?? 0) > (a.lastUpdated ?? 0) ? b : a))
  const { id, dt, stake, userId, placedDate, toWinAmount, lastUpdated } = latest
  const { sportsbookURL, sportsbookName } = findSportsbook(latest.sbid)
  return {
    id,
    dt,
    stake,
    userId,
    placedDate,
    toWinAmount,
    lastUpdated,
    sportsbookURL,
    sportsbookName,
    betItems: items.map((item) => toLeg(item, findSportsbook)),
  }
}

/** One lost leg settles a bet, whatever the others do. */
const isPending = ({ betItems }: CustomBet): boolean =>
  betItems.some(({ grade }) => !grade) && !betItems.some(({ grade }) => grade === 'LOSS')

/**
 * One leg that breaks these rules fails the whole card. An empty stake passes, and so does a
 * missing grade, which isPending reads as not settled.
 */
const betCardItem = record({
  id: text().required(),
  betId: text().required(),
  userId: text().required(),
  dt: number().required(),
  ap: number().required(),
  pri: number().required(),
  eid: number().required(),
  mtid: number().required(),
  partid: number().required(),
  stake: oneOf(text(), number()).allow('').required(),
  adj: number().allow(null),
  grade: text().allow(''),
  marketGroupName: text().allow('', null),
  toWinAmount: number(),
  sbid: number(),
  boid: number(),
  gradedDate: number(),
  placedDate: number(),
  unitsToWin: number(),
  lastUpdated: number(),
  actionPoints: number(),
  isScheduled: flag(),
})

export interface CustomBetCardArguments {
  timezone: string
  rawBetItems: readonly BetCardItem[]
  sportsbooks: readonly BetSportsbook[]
}

/** The bet card of the user's own bets. */
export const getGroupedCustomBetCardItems = validateArguments(
  recordArguments({
    timezone: text().required(),
    rawBetItems: list([betCardItem]).required(),
    sportsbooks: list([
      record({ sbid: number().required(), nam: text().allow('', null), affiliate: text().allow('', null) }),
    ]).required(),
  }),
)(({ timezone, rawBetItems, sportsbooks }: CustomBetCardArguments): GroupedCustomBetItems => {
  const findSportsbook = makeSportsbookFinder(sportsbooks)
  const itemsById = new Map<string, BetCardItem[]>()
  // The copy keeps the caller's array in its order, since sort works in place. Sorting before
  // grouping puts the legs of each bet in order too, latest start first.
  for (const item of [...rawBetItems].sort((a, b) => b.dt - a.dt)) {
    const items = itemsById.get(item.id)
    if (items) items.push(item)
    else itemsById.set(item.id, [item])
  }
  // A Map keeps the order of insertion, so the bets follow their latest starting leg. The bet's
  // own dt can be earlier, because it comes from the leg saved last.
  const bets = [...itemsById.values()].map((items) => toBet(items, findSportsbook))
  return groupBets(bets, timezone, isPending)
})
