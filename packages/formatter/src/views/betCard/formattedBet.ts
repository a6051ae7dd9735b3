/*
 * Turns one leg and its event into the texts of a bet card row. isCustomBet chooses between two
 * paths that share getBetTexts for the odds, the money and the sportsbook. They differ in where
 * the names come from: the user's own bets look them up in the event and the betting options,
 * while bets of a linked account bring their own wording and use the event just for the matchup.
 */
import { BETTING_OPTIONS_BY_ID } from '../../core/constants/bettingOptions'
import { DEFAULT, HANDICAP, TOTALS } from '../../core/constants/oddsFormats'
import { getMarketFormat } from '../../core/markets'
import { getLineText, type FormattableLine } from '../../core/odds'
import { getParticipantAbbreviation, getParticipantDisplayName } from '../../core/participantNames'
import { isTennis } from '../../core/sports'
import { validateArguments } from '../../core/validation'
import { flag, record, recordArguments, text } from '../../core/schema'
import type { EventRecord, Maybe } from '../../wire'
import { formatBetProfit } from './betProfit'
import { getBetEventTexts, type BetEventTexts } from './eventTexts'
import type { SyncedBetLeg } from './syncedBets'

export interface FormattedBet extends BetEventTexts {
  displayLine: string
  displayProfit: string
  sportsbookName: string
  participantName: string
}

/** A leg with what its bet says of the money. */
interface BetLine extends FormattableLine {
  stake?: Maybe<string | number>
  grade?: Maybe<string>
  toWinAmount?: Maybe<number>
  sportsbookName?: Maybe<string>
}

export interface CustomBetLine extends BetLine {
  mtid?: Maybe<number>
  marketTypeName?: Maybe<string>
  isProps?: Maybe<boolean>
  participantName?: Maybe<string>
}

export type SyncedBetLine = BetLine & Partial<SyncedBetLeg>

export interface FormattedBetArguments {
  line: CustomBetLine | SyncedBetLine
  /** An empty record while the leg's event isn't known. */
  event: Partial<EventRecord>
  isParlay: boolean
  isPending: boolean
  oddsFormat: string
  /** Tells the user's own bet from one of a linked account. */
  isCustomBet: boolean
}

/**
 * The input with its line narrowed to one kind. getFormattedBet casts to it on the word of
 * isCustomBet alone, so the caller has to set that flag to suit the line.
 */
type FormatInput<Line> = Omit<FormattedBetArguments, 'line' | 'isCustomBet'> & { line: Line }

/**
 * The market format is passed in because the two kinds of bet find it differently: through the
 * event's market types or through the name of the market.
 */
const getBetTexts = ({ line, isParlay, isPending, oddsFormat }: FormatInput<BetLine>, marketFormat: Maybe<string>) => ({
  displayLine: getLineText({ line, oddsFormat, marketFormat }).label,
  // The parlay shows the money; its legs only how they ended.
  displayProfit: isParlay
    ? (line.grade ?? '')
    : formatBetProfit({ grade: line.grade, isPending, stake: line.stake, toWinAmount: line.toWinAmount }),
  sportsbookName: line.sportsbookName ?? '',
})

/**
 * A prop brings its own name. Betting options are tried before the participants, so an over bet
 * reads "Over" even though no participant has its id.
 */
function getParticipantName({ partid, isProps, participantName }: CustomBetLine, event: Partial<EventRecord>): string {
  if (isProps) return participantName ?? ''
  const option = BETTING_OPTIONS_BY_ID[partid ?? NaN]
  if (option) return option.nam
  const participant = event.participants?.find((each) => each.partid === partid)
  const getName = isTennis(event.spid) ? getParticipantAbbreviation : getParticipantDisplayName
  return getName(event.spid, participant, false)
}

function formatCustomBet(input: FormatInput<CustomBetLine>): FormattedBet {
  const { line, event } = input
  const marketType = event.marketTypes?.find(({ mtid }) => mtid === line.mtid)
  const { eventMatchup, eventDescription } = getBetEventTexts(event)
  // The leading space joins it to the event text, as in "NCH at SBO Yards"; for other bets nothing
  // is added.
  const marketName = line.isProps ? ` ${line.marketTypeName ?? ''}` : ''
  return {
    ...getBetTexts(input, getMarketFormat(marketType)),
    participantName: getParticipantName(line, event),
    eventMatchup: eventMatchup + marketName,
    eventDescription: eventDescription + marketName,
  }
}

/**
 * Market types other than these two are shown in the DEFAULT format.
 */
const SYNCED_MARKET_FORMATS: Readonly<Record<string, string | undefined>> = { total: TOTALS, spread: HANDICAP }

/** The bet row is drawn with the first line's indent on the lines below it. */
const NEXT_LINE = `\n${' '.repeat(7)}`

/**
 * The composed text needs a metricSpecial and a player or team; short of that the book's
 * description is used as it is. A player is named in preference to the team.
 */
function getPropText(line: SyncedBetLine): string {
  const { team, player, future, metricSpecial } = line.propDetails ?? {}
  const bookDescription = line.bookDescription ?? ''
  const matchup = line.matchupDescription ?? ''
  // Futures are handled before the check for a player or team, so they don't need either.
  if (future) return line.marketType ? `${matchup} - ${line.marketType}` : bookDescription
  if (!metricSpecial || !(team || player)) return bookDescription
  const segment = line.marketGroupName ? `${NEXT_LINE} - ${line.marketGroupName}` : ''
  return `${matchup} - ${metricSpecial}${segment}${NEXT_LINE}- ${player || team}`
}

function getSyncedEventTexts({ matchupDescription }: SyncedBetLine, event: Partial<EventRecord>): BetEventTexts {
  // An event without any keys is one that isn't known yet. The leg's own description then serves
  // for both texts, so no score appears.
  if (Object.keys(event).length > 0) return getBetEventTexts(event)
  return { eventMatchup: matchupDescription ?? '', eventDescription: matchupDescription ?? '' }
}

function formatSyncedBet(input: FormatInput<SyncedBetLine>): FormattedBet {
  const { line, event } = input
  const texts = getBetTexts(input, SYNCED_MARKET_FORMATS[line.marketType ?? ''] ?? DEFAULT)
  const withoutEvent = { ...texts, eventMatchup: '', eventDescription: '' }
  // This has to come before the prop check, or an incomplete prop would be composed from its
  // details. Both early returns leave the event texts empty, as the name already describes the
  // whole bet.
  if (line.incomplete) return { ...withoutEvent, participantName: line.bookDescription ?? '' }
  if (line.betType === 'prop') return { ...withoutEvent, participantName: getPropText(line) }
  // The event texts are spread after the shared ones, and the name is the position the bet took,
  // such as "Hawks".
  return { ...texts, ...getSyncedEventTexts(line, event), participantName: line.position ?? '' }
}

/** The texts of one leg in the bet card. */
export const getFormattedBet = validateArguments(
  recordArguments({
    line: record().required(),
    event: record().required(),
    isParlay: flag().required(),
    isPending: flag().required(),
    oddsFormat: text().required(),
    isCustomBet: flag().required(),
  }),
)(({ isCustomBet, ...input }: FormattedBetArguments): FormattedBet =>
  isCustomBet
    ? formatCustomBet(input as FormatInput<CustomBetLine>)
    : formatSyncedBet(input as FormatInput<SyncedBetLine>),
)
