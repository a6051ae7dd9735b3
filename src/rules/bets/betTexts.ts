/*
 * Turns a bet's stored values into the texts of its card. One function writes the amount with its
 * sign. The other looks up the league, the market and the side that a leg's line points at by
 * their ids, and falls back to empty values where a league or market isn't found.
 */
import type { EventRecord, LineRecord, Maybe, ParticipantRecord } from 'corvane-data-formatter/wire'
import { OVER, UNDER } from '../markets'
import { buildShortEventDescription, buildShortEventMatchup } from '../matchupTexts'
import { getOddGridFormat } from '../odds/lines'
import { getParticipantName, getParticipantShortName } from '../participantNames'
import { getOrderedParticipants } from '../participants'
import { isTennis } from '../sports'
import { formatAmount } from './toWin'

interface BetMoney {
  showWinAmount: boolean
  isPending: boolean
  toWinAmount: Maybe<number | string>
  stake: Maybe<number | string>
}

export function buildProfitValue({ showWinAmount, isPending, toWinAmount, stake }: BetMoney): string {
  // Only a settled bet that shows its win uses `toWinAmount`; a pending one shows its stake. A
  // missing or unreadable amount becomes 0, so a lost stake of "25" reads "-$25.00" and a missing
  // one "-$0.00".
  const amount = isPending || !showWinAmount ? stake : toWinAmount
  return `${showWinAmount ? '' : '-'}$${formatAmount(Number(amount) || 0)}`
}

interface League {
  lid?: Maybe<number>
  shortName?: string
}

interface BetOnEvent {
  line: LineRecord
  event: EventRecord
  leagues: Readonly<Record<string, League | undefined>>
  oddsFormat: string
}

function getName(event: EventRecord, participant?: ParticipantRecord): string {
  if (isTennis(event.spid)) return getParticipantShortName(event.spid, participant, false)
  const name = getParticipantName(event.spid, participant)
  // Some participants have a list of partners for a name, which is joined with " / ".
  return typeof name === 'string' ? name : name.map((partner) => partner.name).join(' / ')
}

/** What the card says of one leg. */
export function formatBetFromEvent({ line, event, leagues, oddsFormat }: BetOnEvent) {
  const { es, ic, spid, scores } = event
  const participants = ic
    ? (event.participants ?? [])
    : getOrderedParticipants({ spid, participants: event.participants, isDrawEvent: true })
  const league = leagues[event.lid ?? '']
  const marketFormat = event.marketTypes?.find(({ mtid }) => mtid === line.mtid)?.settings?.format ?? ''
  const texts = { spid, participants, useShortNames: true }
  // A total's `partid` names Over or Under instead of a participant, so these are tried first. The
  // display line skips the side because `participantName` carries it, except in tennis, where it
  // stays empty.
  const option = [OVER, UNDER].find(({ partid }) => partid === line.partid)
  const participant = participants.find(({ partid }) => partid === line.partid)
  return {
    league: league ? { lid: league.lid, shortName: league.shortName } : {},
    marketFormat,
    displayLine: getOddGridFormat({ line, oddsFormat, marketFormat, skipOU: true }),
    eventMatchup: ic ? (event.des ?? '') : buildShortEventMatchup(texts),
    eventDescription: ic ? (event.des ?? '') : buildShortEventDescription({ ...texts, es, scores, divider: '-' }),
    participantName: option ? (isTennis(spid) ? '' : option.nam) : getName(event, participant),
  }
}
