import type { EventRecord, LineRecord, Maybe } from 'corvane-data-formatter/wire'
import { createContext } from 'react'
import type { Sportsbook } from '../slices/sportsbooksReducer'

/** A price that a user may add to the bet card, with what the card says of it. */
export interface BetModalRequest {
  line: LineRecord & { label?: string }
  book: Partial<Sportsbook>
  isProps?: boolean
  eventType?: Maybe<string>
  marketGroup?: Maybe<{ mtgid?: number; name?: string }>
  marketTypeName?: Maybe<string>
  leagueName?: string
  /** False for prices of a game's own markets. */
  betOptionName: string | false
  eventDate?: Maybe<number>
  event: Partial<EventRecord>
  eventState?: Maybe<string>
  participantName: string
}

export interface BetCard extends Partial<Omit<BetModalRequest, 'marketGroup'>> {
  marketGroupName: string
  onOpenModal: (request: BetModalRequest) => Promise<void> | void
  onCloseModal: () => void
}

const doNothing = () => {}

/** What the modal shows while it is closed. */
export const EMPTY_BET_REQUEST = {
  line: {},
  book: {},
  event: {},
  eventDate: 0,
  leagueName: '',
  eventState: '',
  marketGroupName: '',
  participantName: '',
}

export const BetCardContext = createContext<BetCard>({
  ...EMPTY_BET_REQUEST,
  onOpenModal: doNothing,
  onCloseModal: doNothing,
})
