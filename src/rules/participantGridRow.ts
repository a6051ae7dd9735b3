/*
 * Builds the display row for one side of an event from the participant record and several maps of
 * scores, pitchers and tie-breaks. One id, taken from the participant, is the key into all those
 * maps, so they must be keyed by the same id as a string. Names, lines, rotation and record are
 * delegated to other helpers, and missing input leads to empty texts, zeros or undefined fields.
 */
import type { ConsensusRecord, EventRecord, Maybe, ScoreRecord, StatisticRow } from 'corvane-data-formatter/wire'
import type { DecidedPitcher } from './decidedPitchers'
import type { MarketParticipant } from './eventFormat'
import type { FinalScoreMap } from './finalScore'
import type { TeamPossessionInfo } from './gameState/teamPossession'
import { MONEY_MTID_FOR_WLP } from './markets'
import { formatRotation } from './numberTexts'
import { getOddGridFormat } from './odds/lines'
import {
  buildPitcherWithLaterality,
  getParticipantName,
  getParticipantShortName,
  type DoublesPartnerName,
  type PitcherWithLaterality,
} from './participantNames'
import type { ConsensusWithText } from './participants'
import { getATSGridFormat } from './seasonRecord'
import { getSportbookName, type NamedSportsbook } from './sportsbookNames'
import { isBaseball, isTennisDoubles, SPORTS_WITHOUT_ROTATION } from './sports'

export interface PeriodScore {
  value: number
  period: Maybe<number>
  tieBreak?: Maybe<string>
}

/** One side of an event card. */
export interface ParticipantGridRow {
  partid: Maybe<number>
  nn: string
  tmid: number | ''
  image: string
  teamRanking: number | string
  isHome: boolean
  /**
   * False for sports other than baseball, so test it before reading a pitcher.
   */
  pitcher: PitcherWithLaterality | false
  statisticType: string
  statisticValue: string
  teamInformation?: TeamPossessionInfo
  isOffLine: boolean
  score: number | string
  /**
   * Read from the nested score map of the final scores; undefined when there is none, unlike
   * score, which falls back to 0.
   */
  scoreWithoutPenalties?: number
  gameScore?: string
  scores: PeriodScore[]
  finalPitchers?: DecidedPitcher[]
  consensus: string
  isDoubles: boolean
  sportBook: string
  shortName: string
  abbreviatedName: string
  participant: string | DoublesPartnerName[]
  /**
   * Keeps the complete number, while rotation holds its last three digits: 1234 and "234".
   */
  fullRotation: number | ''
  rotation: string
  /**
   * Undefined when the line is missing or has no price.
   */
  bestLine?: string
  liveLine?: string
}

/**
 * A share of 0 is a real value and reads "0%"; just a missing one, or one that is already "-",
 * gives the dash.
 */
export function getConsensusGridFormat(consensus?: Maybe<ConsensusRecord | ConsensusWithText>): string {
  const perc = consensus?.perc
  return perc === null || perc === undefined || perc === '-' ? '-' : `${perc}%`
}

/**
 * The defaults cover undefined, which is what a failed lookup by id passes in.
 */
function parseScores(scores: readonly ScoreRecord[] = [], tieBreakers: readonly StatisticRow[] = []): PeriodScore[] {
  return scores.map(({ val, pn }) => {
    const score: PeriodScore = { value: Number(val) || 0, period: pn }
    // Periods are compared as numbers because either id may arrive as text. Without tie-breakers
    // the tieBreak key is left out; with them, a period that has no match gets undefined.
    if (tieBreakers.length) score.tieBreak = tieBreakers.find(({ idty }) => Number(idty) === Number(pn))?.val
    return score
  })
}

type GridParticipant = Partial<MarketParticipant> & { teamInformation?: TeamPossessionInfo }

interface ParticipantGridInput {
  event?: Maybe<
    Pick<EventRecord, 'es' | 'spid' | 'eventGroup'> & { oddsFormat?: Maybe<string>; marketFormat?: Maybe<string> }
  >
  participant?: Maybe<Omit<GridParticipant, 'consensus'> & { consensus?: ConsensusRecord | ConsensusWithText }>
  scores?: Maybe<Record<string, ScoreRecord[]>>
  finalScores?: Maybe<FinalScoreMap>
  gameScore?: Maybe<Record<string, string>>
  tieBreakers?: Maybe<Record<string, StatisticRow[]>>
  sportsbooks?: Maybe<readonly NamedSportsbook[]>
  eventPitchers?: Maybe<Record<string, DecidedPitcher[]>>
}

/**
 * Event, participant and the maps may each be null: the first two fall back to empty records, and
 * the maps are read through optional chaining.
 */
export function getParticipantGridFormat(input: ParticipantGridInput): ParticipantGridRow {
  const { scores, finalScores, gameScore, tieBreakers, sportsbooks, eventPitchers } = input
  const { spid, eventGroup, oddsFormat, marketFormat } = input.event ?? {}
  const participant = (input.participant ?? {}) as GridParticipant
  const { source, tr, ih, rot, bestLine, liveLine } = participant
  // realpartid takes precedence, so a participant that carries both is looked up, and returned as
  // partid, under the real one.
  const partid = participant.realpartid || participant.partid
  // The maps have string keys; without any id the key becomes the text "undefined".
  const id = String(partid)

  // The record is drawn from the money line rows alone; without a source, undefined is handed on.
  const moneyLineRecords = source?.statisticsByGroups?.filter((row) => row?.idty === MONEY_MTID_FOR_WLP)
  const record = getATSGridFormat('default', eventGroup, moneyLineRecords)
  // An absent or zero rotation becomes an empty text, which also has to skip formatRotation below,
  // since that would pad it to "000".
  const rotation = SPORTS_WITHOUT_ROTATION.includes(spid as number) ? '' : rot || ''
  return {
    partid,
    nn: source?.nn || '',
    tmid: source?.tmid || '',
    image: source?.imageurl || '',
    teamRanking: tr || '',
    isHome: ih || false,
    pitcher: isBaseball(spid) && buildPitcherWithLaterality(participant),
    statisticType: record.type,
    statisticValue: record.value,
    teamInformation: participant.teamInformation,
    isOffLine: Boolean(liveLine?.iof),
    score: finalScores?.[id] ?? 0,
    scoreWithoutPenalties: finalScores?.score?.[id],
    gameScore: gameScore?.[id],
    scores: parseScores(scores?.[id], tieBreakers?.[id]),
    finalPitchers: eventPitchers?.[id],
    consensus: getConsensusGridFormat(participant.consensus),
    isDoubles: isTennisDoubles(spid, participant),
    sportBook: getSportbookName(sportsbooks, bestLine),
    shortName: getParticipantShortName(spid, participant),
    abbreviatedName: getParticipantShortName(spid, participant, false),
    participant: getParticipantName(spid, participant, isBaseball(spid)),
    fullRotation: rotation,
    rotation: rotation ? formatRotation(rotation) : '',
    bestLine: getOddGridFormat({ line: bestLine, oddsFormat, marketFormat }),
    liveLine: getOddGridFormat({ line: liveLine, oddsFormat, marketFormat }),
  }
}
