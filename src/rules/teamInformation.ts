/*
 * Gathers what a team header needs about one participant: names, rotation, ranking, logo name,
 * season record and, for MLB, the pitcher. buildParticipantTeamInfo is the entry and takes one of
 * two paths. A tennis doubles pair becomes a short list with one entry per partner, unless the
 * caller asks for a single participant; anything else becomes one full object.
 */
import type { Maybe, ParticipantRecord, StatisticRow } from 'corvane-data-formatter/wire'
import { isLeague, MLB } from './leagues'
import {
  buildPitcherWithLaterality,
  getIndividualParticipantName,
  getParticipantName,
  getParticipantShortName,
  type DoublesPartnerName,
} from './participantNames'
import { isSoccer, isTennisDoubles, type IdInput } from './sports'
import { findStatisticList } from './statRows'

type Participant = Maybe<ParticipantRecord>

export interface WlpRecord {
  win?: Maybe<string>
  lose?: Maybe<string>
  push?: Maybe<string>
}

/**
 * The season name is lowered to match the group: "REG" with mtid 401 looks for group
 * "wlp-result-reg" and identity "401".
 */
function buildRecordStatistics(rows: Maybe<readonly StatisticRow[]>, mtid: unknown, seasonName: string): WlpRecord {
  const row = { grp: `wlp-result-${seasonName.toLowerCase()}`, idty: String(mtid) }
  return findStatisticList(
    { win: { ...row, stat: 'win' }, lose: { ...row, stat: 'lose' }, push: { ...row, stat: 'push' } },
    rows,
  )
}

/**
 * A pair gives its last names joined by a space, with an empty text for a missing one. Otherwise
 * the first name that isn't empty wins.
 */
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

interface TeamInfoInput<Pitchers = unknown> {
  participant?: Participant
  spid?: IdInput
  lid?: IdInput
  mtid?: IdInput
  /** A doubles pair then counts as one participant. */
  shouldBuildAsParticipant?: Maybe<boolean>
  seasonName?: Maybe<string>
  pitchers?: Pitchers
}

/**
 * A test for one league, built once and then applied to the lid of each call.
 */
const isMlb = isLeague(MLB)

/**
 * Callers must tell the two results apart, for example with Array.isArray. A doubles participant
 * without a source gives an empty list.
 */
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
  // A name with laterality "L" reads "Name (L)"; without one the brackets are left out.
  const pitcherText = pitcher.laterality ? `${pitcher.name} (${pitcher.laterality})` : pitcher.name
  // Soccer gets an empty rotation and other leagues than MLB get no pitcher details, even if the
  // caller passes some. An empty season name falls back to "reg", just like a missing one.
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
