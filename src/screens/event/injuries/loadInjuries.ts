/*
 * Loads the injuries of a game's teams and sorts them into regular and inactive players. The
 * reports are kept by team and player, while the two orders hold ids across the teams;
 * getTeamInjuries joins them for one team.
 */
import { getInjuryReport, type InjuryReport } from 'corvane-data-formatter'
import type { Maybe } from 'corvane-data-formatter/wire'
import sortBy from 'lodash/sortBy'
import type { CancelToken } from '@/platform/http'
import { isBaseball, NFL, RESERVE_LIST } from '@/rules'
import { askOdds } from '@/services/requests/askOdds'
import type { InjuryRecord } from '@/services/eventData'
import { injuriesQuery } from '@/services/queries'

/** Players out longer than that stand with the inactive ones. */
const LONG_ABSENCE = 14 * 24 * 3_600_000

export type InjuryLists = {
  /** By team and player: the most urgent report of each. */
  injuries: Record<string, Record<string, InjuryReport>>
  regularInjuriesOrder: number[]
  inactiveInjuriesOrder: number[]
}

export const NO_INJURIES: InjuryLists = { injuries: {}, regularInjuriesOrder: [], inactiveInjuriesOrder: [] }

type League = { lid: number; spid: Maybe<number>; timezone: string }

/**
 * By return date, a player is in reserve when due back more than 14 days from now: 15 days counts,
 * exactly 14 or no date doesn't. Otherwise the status decides, and a missing one means regular.
 */
const getIsReserve =
  (now: number, isByReturnDate: boolean) =>
  ({ retdt, stt }: InjuryRecord): boolean =>
    isByReturnDate ? Boolean(retdt) && now < Number(retdt) - LONG_ABSENCE : RESERVE_LIST.includes(stt ?? '')

const toIds = (rows: readonly InjuryRecord[]) => rows.flatMap(({ pid }) => pid ?? [])

export function buildInjuryLists(rows: readonly InjuryRecord[], { lid, spid, timezone }: League, now: number) {
  // Must come before the steps below, which rely on this order. Rows without a prio go last, and
  // equal ones keep the service's order.
  const sorted = sortBy(rows.filter(Boolean), 'prio')
  const isReserve = getIsReserve(now, isBaseball(spid))
  const regular = toIds(sorted.filter((row) => !isReserve(row)))
  const reserve = toIds(sorted.filter(isReserve))

  const injuries: InjuryLists['injuries'] = {}
  for (const row of sorted) {
    const team = (injuries[row.tmid ?? ''] ??= {})
    // The first row of a player wins, and as the rows are sorted, that is the most urgent one.
    team[row.pid ?? ''] ??= getInjuryReport(lid, timezone, row)
  }
  // The ids may repeat here when a player has several reports; getTeamInjuries removes the
  // repeats.
  return lid === NFL
    ? { injuries, regularInjuriesOrder: [...regular, ...reserve], inactiveInjuriesOrder: [] }
    : { injuries, regularInjuriesOrder: regular, inactiveInjuriesOrder: reserve }
}

type InjuriesQuery = League & { tmid: number[]; seid: Maybe<number>; eventDate: Maybe<number> }

export async function getInjuries(
  { tmid, seid, eventDate, ...league }: InjuriesQuery,
  cancelToken: CancelToken,
): Promise<InjuryLists> {
  const answer = await askOdds<{ injuries: InjuryRecord[] }>(injuriesQuery, { tmid, seid, eventDate }, cancelToken)
  return buildInjuryLists(answer.injuries ?? [], league, Date.now())
}
