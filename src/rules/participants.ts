import type { ConsensusRecord, Maybe, ParticipantRecord, ScoreRecord, StatisticRow } from 'corvane-data-formatter/wire'
import { isFinal } from './eventStatus'
import { getFinalScore } from './finalScore'
import { isLeague, MLB } from './leagues'
import {
  DRAW_PARTICIPANT,
  DRAW_PARTID,
  OVER,
  OVER_PARTID,
  PITCHER_LATERALITY,
  TOTAL_PARTID,
  UNDECIDED,
  UNDER,
  UNDER_PARTID,
} from './markets'
import {
  getNamedMembers,
  isFighting,
  isSoccer,
  isTennis,
  isTennisDoubles,
  SPORTS_WITH_WORLD_SORTING,
  type IdInput,
} from './sports'
import { findStatisticList } from './statRows'

type Participant = Maybe<ParticipantRecord>
type Participants = Maybe<readonly ParticipantRecord[]>

const listOf = (participants: Participants): readonly ParticipantRecord[] =>
  Array.isArray(participants) ? participants : []

const hasWorldSorting = (spid: IdInput): boolean => SPORTS_WITH_WORLD_SORTING.includes(spid as number)

export interface OrderInput {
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
  const candidates = participants.filter((side) => side?.eid && !side.isBettingOption)
  const home = candidates.find((side) => side.ih) ?? {}
  const away =
    candidates.find((side) => !side.ih && side.partid !== DRAW_PARTID && (side.partid as unknown) !== TOTAL_PARTID) ??
    participants[1] ??
    {}

  const sides = hasWorldSorting(spid) ? [home, away] : [away, home]
  if (isTotals) {
    return [OVER_PARTID, UNDER_PARTID].map((partid, i) => ({ ...sides[i], partid, realpartid: sides[i].partid }))
  }
  return isDrawEvent && !isMergedMarket ? [...sides, DRAW_PARTICIPANT] : sides
}

export const getFuturesParticipants = ({
  isTotals,
  participants,
}: Pick<OrderInput, 'isTotals' | 'participants'>): ParticipantRecord[] =>
  isTotals ? [OVER, UNDER] : (listOf(participants) as ParticipantRecord[])

const joinNames = (first?: Maybe<string>, last?: Maybe<string>): string => `${first || ''} ${last || ''}`

export const getIndividualParticipantName = (participant?: Participant): string =>
  joinNames(participant?.source?.fn, participant?.source?.lnam)

export const getParticipantNickname = (spid?: IdInput, participant?: Participant): Maybe<string> =>
  isSoccer(spid) ? participant?.source?.abbr : participant?.source?.nn

function getTennisShortName(participant: Participant, withFullLastName: boolean): string {
  const first = participant?.source?.fn || ''
  const last = participant?.source?.lnam || ''
  if (!first && !last) return ''
  return joinNames(first && last ? `${first[0]}.` : first, withFullLastName ? last : last.slice(0, 3))
}

function getFighterShortName(participant: Participant): string {
  const [first, second] = (participant?.source?.nam ?? '').split(' ')
  if (!first) return second ?? ''
  return second ? `${first[0]}. ${second}` : `${first} `
}

export function buildPlayerShortname(first?: Maybe<string>, last?: Maybe<string>): string {
  const name = first ?? ''
  const initials = name.includes('.')
    ? name
    : name
        .split(' ')
        .map((word) => word && `${word[0]}.`)
        .join('')
  return joinNames(initials, last)
}

export interface DoublesPartnerName {
  teamRanking: ParticipantRecord['tr']
  name: string
  shortname: string
}

export function getParticipantName(
  spid?: IdInput,
  participant?: Participant,
  useShortName?: Maybe<boolean>,
): string | DoublesPartnerName[] {
  if (isTennisDoubles(spid, participant)) {
    return getNamedMembers(participant).map((member) => ({
      teamRanking: member.tr,
      name: getIndividualParticipantName(member),
      shortname: getTennisShortName(member, true),
    }))
  }
  const source = participant?.source
  const teamName = useShortName ? source?.shortname || source?.abbr || source?.sn : source?.name || source?.nam
  return (!isTennis(spid) && teamName) || getIndividualParticipantName(participant)
}

export function getParticipantShortName(spid?: IdInput, participant?: Participant, withFullLastName = true): string {
  if (isTennisDoubles(spid, participant)) {
    return getNamedMembers(participant)
      .map((member) => getTennisShortName(member, false))
      .join(' / ')
  }
  if (isTennis(spid)) return getTennisShortName(participant, withFullLastName)
  if (isFighting(spid)) return getFighterShortName(participant)
  const { abbr, fn, lnam, nam } = participant?.source ?? {}
  return abbr || (fn ? buildPlayerShortname(fn, lnam) : nam) || ''
}

export function getPitcherName(pitcher?: Maybe<{ fn?: Maybe<string>; lnam?: Maybe<string> }>): string {
  if (!pitcher) return ''
  if (pitcher.fn === UNDECIDED || pitcher.lnam === UNDECIDED) return UNDECIDED
  return joinNames(pitcher.fn && `${pitcher.fn[0]}.`, pitcher.lnam)
}

export interface PitcherWithLaterality {
  name: string
  laterality?: string
}

export const buildPitcherWithLaterality = (participant?: Participant): PitcherWithLaterality => ({
  name: getPitcherName(participant?.startingPitcher),
  laterality: PITCHER_LATERALITY[participant?.sppil ?? ''],
})

export interface WlpRecord {
  win?: Maybe<string>
  lose?: Maybe<string>
  push?: Maybe<string>
}

function buildRecordStatistics(rows: Maybe<readonly StatisticRow[]>, mtid: unknown, seasonName: string): WlpRecord {
  const row = { grp: `wlp-result-${seasonName.toLowerCase()}`, idty: String(mtid) }
  return findStatisticList(
    { win: { ...row, stat: 'win' }, lose: { ...row, stat: 'lose' }, push: { ...row, stat: 'push' } },
    rows,
  )
}

function getLogoName(participant: Participant): string {
  const { participants, nam, name } = participant?.source ?? {}
  if (participants?.length) return participants.map((member) => member?.source?.lnam ?? '').join(' ')
  return nam || name || getIndividualParticipantName(participant)
}

export interface DoublesPartnerInfo {
  name: string
  ranking: ParticipantRecord['tr']
}

export interface ParticipantTeamInfo<Pitchers = unknown> {
  partid: ParticipantRecord['partid']
  name: string | DoublesPartnerName[]
  fullName: Maybe<string>
  shortName: string
  rotation: Maybe<number | ''>
  isHome: Maybe<boolean>
  teamRanking: ParticipantRecord['tr']
  imageurl: Maybe<string>
  recordStatistics: WlpRecord
  moreInfo: string
  pitchersInfo: Pitchers | null
  isDrawParticipant: Maybe<boolean>
  logoName: string
}

export interface TeamInfoInput<Pitchers = unknown> {
  participant?: Participant
  spid?: IdInput
  lid?: IdInput
  mtid?: IdInput
  /** A doubles pair then counts as one participant. */
  shouldBuildAsParticipant?: Maybe<boolean>
  seasonName?: Maybe<string>
  pitchers?: Pitchers
}

const isMlb = isLeague(MLB)

export function buildParticipantTeamInfo<Pitchers = unknown>(
  input: TeamInfoInput<Pitchers>,
): ParticipantTeamInfo<Pitchers> | DoublesPartnerInfo[] {
  const { participant, spid, lid, mtid, shouldBuildAsParticipant, seasonName, pitchers } = input
  const source = participant?.source
  if (!shouldBuildAsParticipant && isTennisDoubles(spid, participant)) {
    return (source?.participants ?? []).map((member) => ({
      name: getIndividualParticipantName(member),
      ranking: member?.tr,
    }))
  }
  const pitcher = buildPitcherWithLaterality(participant)
  const pitcherText = pitcher.laterality ? `${pitcher.name} (${pitcher.laterality})` : pitcher.name
  return {
    partid: participant?.partid,
    name: getParticipantName(spid, participant, isMlb(lid)),
    fullName: source?.nam,
    shortName: getParticipantShortName(spid, participant),
    rotation: isSoccer(spid) ? '' : participant?.rot,
    isHome: participant?.ih,
    teamRanking: participant?.tr,
    imageurl: source?.imageurl,
    recordStatistics: buildRecordStatistics(source?.statisticsByGroups, mtid, seasonName || 'reg'),
    moreInfo: isMlb(lid) ? pitcherText : '',
    pitchersInfo: isMlb(lid) ? (pitchers ?? null) : null,
    isDrawParticipant: participant?.isDrawParticipant as Maybe<boolean>,
    logoName: getLogoName(participant),
  }
}

export type ConsensusWithText = Omit<ConsensusRecord, 'perc'> & { perc: number | '-' }
export type WithConsensus<Side> = Omit<Side, 'consensus'> & { consensus: ConsensusWithText }

function roundPercentage(value: unknown): number | '-' {
  const isNumber = value !== null && value !== undefined && value !== '' && !Number.isNaN(Number(value))
  return isNumber ? Math.round(Number(value)) : '-'
}

/** Whole percentages that add up to 100: the last side takes what the others leave. */
export function validateParticipantConsensus<Side extends object>(
  participants?: Maybe<readonly Side[]>,
): WithConsensus<Side>[] {
  if (!Array.isArray(participants)) return []
  let left: number | '-' = 100
  return (participants as readonly Side[]).map((participant, i, { length }) => {
    const consensus = (participant as { consensus?: Maybe<ConsensusRecord> } | null)?.consensus
    const own = roundPercentage(consensus?.perc)
    const perc = i === length - 1 && left !== '-' ? left : own
    left = left === '-' || own === '-' ? '-' : left - own
    return { ...participant, consensus: { ...consensus, perc } }
  })
}

const joinPartners = (name: string | DoublesPartnerName[]): string =>
  typeof name === 'string' ? name : name.map((partner) => partner.name).join(' / ')

const getTextName = (spid: IdInput, participant: Participant, useShortNames: Maybe<boolean>): string =>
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
  const [first, second] = [0, 1].map((i) => getTextName(spid, listOf(participants)[i], useShortNames))
  const between = separator || (isTennis(spid) || isFighting(spid) ? 'vs' : 'at')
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

export function buildShortEventDescription(input: DescriptionInput): string {
  const { es, spid, scores, participants, useShortNames, divider } = input
  const finalScores = isFinal(es) ? getFinalScore(spid, scores, es) : {}
  const [first, second] = [0, 1].map((i) => {
    const side = listOf(participants)[i]
    return {
      name: getTextName(spid, side, useShortNames || isTennis(spid)),
      score: finalScores[String(side?.partid)] ?? '',
    }
  })
  return `${first.name} ${first.score} ${divider ?? 'vs'} ${second.score} ${second.name}`
}

/** The services end the list with a comma, though not always. */
export const splitTvChannels = (tvs?: Maybe<string>): string[] =>
  (tvs ?? '')
    .split(',')
    .map((channel) => channel.trim())
    .filter(Boolean)

export const buildTvChannels = (tvs?: Maybe<string>): string => splitTvChannels(tvs).join(', ')

interface FutureRow {
  bestLine?: Maybe<{ line?: Maybe<number | string>; sportsbookName?: Maybe<string> }>
}

/** Rows that a sportsbook prices, the shortest price first. */
export const sortFutureParticipants = <Row extends FutureRow>(rows?: Maybe<readonly Row[]>): Row[] =>
  (rows ?? [])
    .filter((row) => row?.bestLine?.sportsbookName !== '-')
    .sort((a, b) => Number(a?.bestLine?.line ?? 0) - Number(b?.bestLine?.line ?? 0))

export function removeUnusedDecimals(text?: Maybe<string>): number | Maybe<string> {
  const number = parseFloat(text ?? '')
  return Number.isNaN(number) ? text : number
}

export const addDimensions = (imageurl?: Maybe<string>): string =>
  imageurl ? `${imageurl}?d=100x100&smartcrop=true` : ''
