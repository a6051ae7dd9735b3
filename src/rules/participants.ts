/*
 * Prepares participant data for display: the order of the sides, whole consensus percentages, TV
 * channel lists, futures rows, number texts and image addresses. The functions share no state and
 * mostly stand alone. The ordering functions read their input through one helper that turns
 * anything but an array into an empty list. Unknown percentages travel as '-' instead of a number.
 */
import type { ConsensusRecord, Maybe, ParticipantRecord } from 'corvane-data-formatter/wire'
import { DRAW_PARTICIPANT, DRAW_PARTID, OVER, OVER_PARTID, TOTAL_PARTID, UNDER, UNDER_PARTID } from './markets'
import { hasWorldSorting, type IdInput } from './sports'

type Participants = Maybe<readonly ParticipantRecord[]>

const listOf = (participants: Participants): readonly ParticipantRecord[] =>
  Array.isArray(participants) ? participants : []

interface OrderInput {
  spid?: IdInput
  isTotals?: Maybe<boolean>
  isDrawEvent?: Maybe<boolean>
  isMergedMarket?: Maybe<boolean>
  participants?: Participants
}

/** The sides as a card shows them, with the Draw third, or Over and Under in the sides' places. */
export function getOrderedParticipants(input: OrderInput): ParticipantRecord[] {
  const { spid, isTotals, isDrawEvent, isMergedMarket } = input
  const participants = listOf(input.participants)
  // Null entries, sides without an eid and betting options cannot become home or away by search.
  const candidates = participants.filter((side) => side?.eid && !side.isBettingOption)
  const home = candidates.find((side) => side.ih) ?? {}
  // The fallback takes the second entry of the unfiltered list, so the order of the input matters
  // when no candidate fits.
  const away =
    candidates.find((side) => !side.ih && side.partid !== DRAW_PARTID && (side.partid as unknown) !== TOTAL_PARTID) ??
    participants[1] ??
    {}

  const sides = hasWorldSorting(spid) ? [home, away] : [away, home]
  if (isTotals) {
    // Each side keeps its fields but takes the total's id, with its own id saved in `realpartid`.
    // With home 1 and away 2 in an away-first sport, Over carries 2 and Under carries 1.
    return [OVER_PARTID, UNDER_PARTID].map((partid, i) => ({ ...sides[i], partid, realpartid: sides[i].partid }))
  }
  // The Draw is the shared constant itself, not a copy, so callers must not change it.
  return isDrawEvent && !isMergedMarket ? [...sides, DRAW_PARTICIPANT] : sides
}

export const getFuturesParticipants = ({
  isTotals,
  participants,
}: Pick<OrderInput, 'isTotals' | 'participants'>): ParticipantRecord[] =>
  isTotals ? [OVER, UNDER] : (listOf(participants) as ParticipantRecord[])

export type ConsensusWithText = Omit<ConsensusRecord, 'perc'> & { perc: number | '-' }
type WithConsensus<Side> = Omit<Side, 'consensus'> & { consensus: ConsensusWithText }

function roundPercentage(value: unknown): number | '-' {
  // `Number(null)` and `Number('')` are 0, so without these tests a missing value would read as 0
  // percent.
  const isNumber = value !== null && value !== undefined && value !== '' && !Number.isNaN(Number(value))
  return isNumber ? Math.round(Number(value)) : '-'
}

/** Whole percentages that add up to 100: the last side takes what the others leave. */
export function validateParticipantConsensus<Side extends object>(
  participants?: Maybe<readonly Side[]>,
): WithConsensus<Side>[] {
  if (!Array.isArray(participants)) return []
  // Carried from side to side, so the sides must be visited in order: 33.4, 33.4, 33.2 leaves 100,
  // 67, then 34 for the last.
  let left: number | '-' = 100
  return (participants as readonly Side[]).map((participant, i, { length }) => {
    const consensus = (participant as { consensus?: Maybe<ConsensusRecord> } | null)?.consensus
    const own = roundPercentage(consensus?.perc)
    const perc = i === length - 1 && left !== '-' ? left : own
    // Once a side is unknown the rest stays '-', and every later side shows its own rounded value.
    left = left === '-' || own === '-' ? '-' : left - own
    // `perc` comes last so that it replaces the raw value.
    return { ...participant, consensus: { ...consensus, perc } }
  })
}

/** The services end the list with a comma, though not always. */
export const splitTvChannels = (tvs?: Maybe<string>): string[] =>
  (tvs ?? '')
    .split(',')
    .map((channel) => channel.trim())
    .filter(Boolean)

export const buildTvChannels = (tvs?: Maybe<string>): string => splitTvChannels(tvs).join(', ')

/**
 * A missing line sorts as 0.
 */
interface FutureRow {
  bestLine?: Maybe<{ line?: Maybe<number | string>; sportsbookName?: Maybe<string> }>
}

/** Rows that a sportsbook prices, the shortest price first. */
export const sortFutureParticipants = <Row extends FutureRow>(rows?: Maybe<readonly Row[]>): Row[] =>
  (rows ?? [])
    .filter((row) => row?.bestLine?.sportsbookName !== '-')
    .sort((a, b) => Number(a?.bestLine?.line ?? 0) - Number(b?.bestLine?.line ?? 0))

export function removeUnusedDecimals(text?: Maybe<string>): number | Maybe<string> {
  // `parseFloat` reads a leading number and ignores what follows: '23.0' gives 23 and '12abc'
  // gives 12. Text without one is returned as it came, null included.
  const number = parseFloat(text ?? '')
  return Number.isNaN(number) ? text : number
}

export const addDimensions = (imageurl?: Maybe<string>): string =>
  imageurl ? `${imageurl}?d=100x100&smartcrop=true` : ''
