/*
 * Turns a pressed price into the request that the bet card's modal opens with. The screen hands
 * its market and event to `useBetModal`; at a press `buildBetModalRequest` adds the names and
 * passes the whole to the `onOpenModal` of the nearest `BetCardContext`.
 */
import type { EventRecord, LineRecord, Maybe, ParticipantRecord } from 'corvane-data-formatter/wire'
import capitalize from 'lodash/capitalize'
import pick from 'lodash/pick'
import { useContext } from 'react'
import { OVER_PARTID, UNDER_PARTID } from '@/rules'
import type { LeagueConfig } from '@/services/routing/types'
import { BetCardContext, type BetModalRequest } from './betCardContext'

export interface BetModalInput extends Pick<
  BetModalRequest,
  'isProps' | 'eventType' | 'marketGroup' | 'marketTypeName'
> {
  event?: Maybe<{
    lid?: Maybe<number>
    dt?: Maybe<number>
    status?: Maybe<string>
    participants?: Maybe<readonly ParticipantRecord[]>
  }>
  types: Readonly<Record<string, LeagueConfig>>
  rawEvent?: Maybe<EventRecord>
  /** Whose prop it is. */
  teamPlayerName?: Maybe<string>
  participantNameByMarket?: Maybe<Readonly<Record<string, Maybe<string>>>>
  betOptionName?: Maybe<string>
}

type PressedPrice = Pick<BetModalRequest, 'line' | 'book'>

/**
 * The only fields of the raw event that go along; those it lacks are left out.
 */
const EVENT_FIELDS = ['ic', 'dt', 'es', 'lid', 'des', 'eid', 'spid', 'seid', 'writeingame']

/**
 * Half a name counts as none, so that the caller moves on to its next choice.
 */
const joinBoth = (first: Maybe<string>, last: Maybe<string>): string => (first && last ? `${first} ${last}` : '')

function getParticipantName({ partid }: LineRecord, { event, participantNameByMarket }: BetModalInput): string {
  // Over and under are no sides of the event, so they aren't looked up among its participants.
  if (partid === OVER_PARTID || partid === UNDER_PARTID) return participantNameByMarket?.[partid] ?? ''
  const { sn, nn, nam, abbr, fn, lnam } = event?.participants?.find((side) => side.partid === partid)?.source ?? {}
  // A team's two-part name comes first: "Boston" and "Celtics" give "Boston Celtics", even where
  // `nam` says "Boston".
  return joinBoth(sn, nn) || nam || abbr || joinBoth(fn, lnam)
}

function getBetOptionName({ partid }: LineRecord, input: BetModalInput): string | false {
  if (!input.isProps) return false
  if (input.betOptionName) return input.betOptionName
  // "OVER" becomes "Over", and with the player "T" the result is "T Over". Without a known name
  // the option is empty, and the request then falls back on the participant's name.
  const option = capitalize(input.participantNameByMarket?.[partid ?? ''] ?? '')
  return input.teamPlayerName ? `${input.teamPlayerName} ${option}` : option
}

export function buildBetModalRequest({ line, book }: PressedPrice, input: BetModalInput): BetModalRequest {
  const { isProps, eventType, marketGroup, marketTypeName, types, event, rawEvent } = input
  const betOptionName = getBetOptionName(line, input)
  return {
    line,
    book,
    isProps,
    eventType,
    marketGroup,
    marketTypeName,
    leagueName: types[event?.lid ?? '']?.shortName,
    betOptionName,
    eventDate: event?.dt,
    event: pick(rawEvent, EVENT_FIELDS),
    eventState: event?.status,
    participantName: betOptionName || getParticipantName(line, input),
  }
}

/** Offers a pressed price for the bet card. */
export function useBetModal(input: BetModalInput): (price: PressedPrice) => Promise<void> | void {
  // Outside a provider the context's default does nothing, so a press has no effect there.
  const { onOpenModal } = useContext(BetCardContext)
  return (price) => onOpenModal(buildBetModalRequest(price, input))
}
