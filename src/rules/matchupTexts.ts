/*
 * Builds one-line texts for an event from its first two participants: the matchup, and a
 * description with the final score. Both take their names through the same helper, which chooses
 * between short and full names and joins the partners of a doubles team.
 */
import type { Maybe, ParticipantRecord, ScoreRecord } from 'corvane-data-formatter/wire'
import { isFinal } from './eventStatus'
import { getFinalScore } from './finalScore'
import { getParticipantName, getParticipantShortName, type DoublesPartnerName } from './participantNames'
import { hasWorldSorting, isFighting, isTennis, type IdInput } from './sports'

type Participants = Maybe<readonly ParticipantRecord[]>

/**
 * A doubles team comes as a list of partners and reads "Smith / Jones"; any other name is already
 * a text.
 */
const joinPartners = (name: string | DoublesPartnerName[]): string =>
  typeof name === 'string' ? name : name.map((partner) => partner.name).join(' / ')

const getTextName = (spid: IdInput, participant: Maybe<ParticipantRecord>, useShortNames: Maybe<boolean>): string =>
  useShortNames
    ? getParticipantShortName(spid, participant, false)
    : joinPartners(getParticipantName(spid, participant))

interface MatchupInput {
  spid?: IdInput
  separator?: Maybe<string>
  participants?: Participants
  useShortNames?: Maybe<boolean>
}

/** "Away at Home": of participants in display order, the away side reads first in every sport. */
export function buildShortEventMatchup({ spid, separator, participants, useShortNames }: MatchupInput): string {
  const [first, second] = [0, 1].map((i) => getTextName(spid, participants?.[i], useShortNames))
  const between = separator || (isTennis(spid) || isFighting(spid) ? 'vs' : 'at')
  // With world sorting the home side is displayed first, so the two are swapped: Home, Away
  // becomes "Away at Home".
  return hasWorldSorting(spid) ? `${second} ${between} ${first}` : `${first} ${between} ${second}`
}

interface DescriptionInput {
  es?: Maybe<string>
  spid?: IdInput
  scores?: Maybe<readonly ScoreRecord[]>
  participants?: Participants
  useShortNames?: Maybe<boolean>
  divider?: Maybe<string>
}

/**
 * Keeps the display order, unlike the matchup above, and uses short names for tennis even when
 * they weren't asked for.
 */
export function buildShortEventDescription(input: DescriptionInput): string {
  const { es, spid, scores, participants, useShortNames, divider } = input
  // Until the event is final the record is empty, so both scores come out as "".
  const finalScores = isFinal(es) ? getFinalScore(spid, scores, es) : {}
  const [first, second] = [0, 1].map((i) => {
    const side = participants?.[i]
    return {
      name: getTextName(spid, side, useShortNames || isTennis(spid)),
      score: finalScores[String(side?.partid)] ?? '',
    }
  })
  // The scores stand inside, next to the divider: "Lions 3 vs 1 Bears". An empty divider is kept
  // as given, while an empty separator in the matchup falls back to the default word.
  return `${first.name} ${first.score} ${divider ?? 'vs'} ${second.score} ${second.name}`
}
