import type { ConsensusRecord, EventRecord, Maybe, ScoreRecord, StatisticRow } from 'corvane-data-formatter/wire'
import { formatInZone } from '@/platform/zonedDates'
import { DATE_TIME_FORMAT } from './dateFormats'
import { getSeasonFromEventGroup, type FormattedEvent, type MarketParticipant } from './eventFormat'
import { DISPLAY_MESSAGE_BY_EVENT_STATUS, isFinal, isLive, shouldShowScoreboard } from './eventStatus'
import { getTitles, type EventTitles } from './eventTitles'
import { getFinalScore, getWinner, type FinalScoreMap, type WinnerFlags } from './finalScore'
import { getEventStatus } from './finalStatus'
import { getPitcherStats } from './gameState/baseball'
import { LOSING_PITCHER, SAVING_PITCHER, WINNING_PITCHER } from './gameState/baseballConstants'
import { buildEventState, buildEventStatistic } from './gameState/eventState'
import { getEventSeries } from './gameState/periodTexts'
import { addPosessionToParticipant, type TeamPossessionInfo } from './gameState/teamPossession'
import { buildTennisGameScores, getTieBreakers } from './gameState/tennis'
import type { EventState, EventStatistic } from './gameState/types'
import { NBA, NFL } from './leagues'
import { DEFAULT_MT_FORMAT, DRAW_MT_FORMAT, HANDICAP_MT_FORMAT, MONEY_MTID_FOR_WLP, TOTALS_MT_FORMAT } from './markets'
import { formatRotation } from './numberTexts'
import { getOddGridFormat } from './odds/lines'
import {
  buildPitcherWithLaterality,
  getParticipantName,
  getParticipantShortName,
  splitTvChannels,
  validateParticipantConsensus,
  type ConsensusWithText,
  type DoublesPartnerName,
  type PitcherWithLaterality,
} from './participants'
import { getSportbookName, type NamedSportsbook } from './sportsbookNames'
import { isBaseball, isSoccer, isTennis, isTennisDoubles, SPORTS_WITHOUT_ROTATION, type IdInput } from './sports'
import { findStatisticList, type StatisticRows } from './statRows'

export interface ATSGridValue {
  type: string
  value: string
}

/** A pitcher that the game was decided on: `type` is "win", "loss" or "save". */
export interface DecidedPitcher {
  pid: Maybe<number>
  partid: Maybe<number>
  name: string
  type: Maybe<string>
  stats: { win?: Maybe<string>; lose?: Maybe<string>; save?: Maybe<string> }
}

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
  pitcher: PitcherWithLaterality | false
  statisticType: string
  statisticValue: string
  teamInformation?: TeamPossessionInfo
  isOffLine: boolean
  score: number | string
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
  fullRotation: number | ''
  rotation: string
  bestLine?: string
  liveLine?: string
}

type CopiedFields = Pick<
  EventRecord,
  'es' | 'fo' | 'st' | 'dt' | 'eid' | 'lid' | 'cit' | 'lat' | 'lon' | 'sta' | 'spid' | 'seid' | 'zcode' | 'tl'
>

/** All that an event card draws. */
export interface EventGridRow extends CopiedFields, EventTitles {
  top: ParticipantGridRow
  bottom: ParticipantGridRow
  draw?: ParticipantGridRow
  cov: EventRecord['cov']
  scores: EventRecord['scores']
  statistic: EventStatistic
  eventState: EventState
  eventSerie: string
  status: EventRecord['es']
  minRotation: Maybe<number>
  participants: EventRecord['participants']
  lastUpdateTime: EventRecord['lastUpdateTime']
  isLive: boolean
  isFinal: boolean
  isTennis: boolean
  isSoccer: boolean
  isBaseball: boolean
  eventGroup: NonNullable<EventRecord['eventGroup']>
  date: string
  isLowCoverage: boolean
  shouldShowScoreboard: boolean
  isTennisDoubles: boolean
  winner: WinnerFlags
  tvStations: string
  tvs: string
  displayState: string | undefined
}

const RECORD_KIND_BY_FORMAT: Readonly<Record<string, string | undefined>> = {
  [DEFAULT_MT_FORMAT]: 'SU',
  [DRAW_MT_FORMAT]: 'SU',
  [TOTALS_MT_FORMAT]: 'OU',
  [HANDICAP_MT_FORMAT]: 'ATS',
}

/** Adds the regular season's records to those of the postseason; only the first two rows of a statistic count. */
function mergePostSeasonStatistics(rows: StatisticRows): StatisticRow[] {
  const groups = new Map<string, StatisticRow[]>()
  for (const row of rows) {
    if (row?.grp?.includes('-pre')) continue
    const key = [row?.ent, row?.entrid, row?.idty, row?.stat].join('\u0000')
    const group = groups.get(key)
    if (group) group.push(row)
    else groups.set(key, [row])
  }
  return [...groups.values()].map(([first, second]) => ({
    ...(second ?? first),
    grp: 'wlp-result-pst',
    val: String((Number(first?.val) || 0) + (Number(second?.val) || 0)),
  }))
}

/** The win-loss-push record of the event group's season phase, such as "8-7-1". */
export function getATSGridFormat(
  marketFormat: Maybe<string>,
  eventGroup: EventRecord['eventGroup'],
  statistics: Maybe<StatisticRows>,
): ATSGridValue {
  const phase = getSeasonFromEventGroup(eventGroup)
  const given = Array.isArray(statistics) ? (statistics as StatisticRows) : []
  const merged = phase === 'PST' ? mergePostSeasonStatistics(given) : given
  const rows = merged.filter((row) => row?.grp?.includes(phase.toLowerCase()))
  if (rows.length === 0) return { type: '', value: '' }

  const [win, lose, push] = ['win', 'lose', 'push'].map((stat) => rows.find((row) => row.stat === stat)?.val ?? '0')
  const value = Number(push) === 0 ? `${win}-${lose}` : `${win}-${lose}-${push}`
  return { type: RECORD_KIND_BY_FORMAT[marketFormat ?? ''] ?? '', value }
}

export function getConsensusGridFormat(consensus?: Maybe<ConsensusRecord | ConsensusWithText>): string {
  const perc = consensus?.perc
  return perc === null || perc === undefined || perc === '-' ? '-' : `${perc}%`
}

/** Leagues other than the NFL and the NBA are followed play by play only where the coverage is full. */
export const isLowCoverageEvent = (lid?: IdInput, cov?: unknown): boolean =>
  lid !== NFL && lid !== NBA && cov === 'extended_boxscore'

function groupByParticipant<Row extends { partid?: Maybe<number> }>(
  rows: Maybe<readonly Row[]>,
): Record<string, Row[]> {
  const groups: Record<string, Row[]> = {}
  for (const row of Array.isArray(rows) ? (rows as readonly Row[]) : []) {
    if (row) (groups[String(row.partid)] ??= []).push(row)
  }
  return groups
}

type Matcher = Partial<StatisticRow>
const fits = (row: StatisticRow, matcher: Matcher) => Object.keys(matcher).every((key) => row?.[key] === matcher[key])

function buildPitchers(rows: Maybe<StatisticRows>): DecidedPitcher[] {
  if (!Array.isArray(rows)) return []
  const statistics = rows as StatisticRows
  return [WINNING_PITCHER, LOSING_PITCHER, SAVING_PITCHER].flatMap((matcher) => {
    const row = statistics.find((candidate) => fits(candidate, matcher))
    if (!row) return []
    const { pid, partid, pfn, pln, stat } = row
    return {
      pid,
      partid,
      name: [pfn, pln].filter(Boolean).join(' '),
      type: stat,
      stats: findStatisticList(getPitcherStats(pid), statistics),
    }
  })
}

function parseScores(scores: readonly ScoreRecord[] = [], tieBreakers: readonly StatisticRow[] = []): PeriodScore[] {
  return scores.map(({ val, pn }) => {
    const score: PeriodScore = { value: Number(val) || 0, period: pn }
    if (tieBreakers.length) score.tieBreak = tieBreakers.find(({ idty }) => Number(idty) === Number(pn))?.val
    return score
  })
}

type GridParticipant = Partial<MarketParticipant> & { teamInformation?: TeamPossessionInfo }

export interface ParticipantGridInput {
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

export function getParticipantGridFormat(input: ParticipantGridInput): ParticipantGridRow {
  const { scores, finalScores, gameScore, tieBreakers, sportsbooks, eventPitchers } = input
  const { spid, eventGroup, oddsFormat, marketFormat } = input.event ?? {}
  const participant = (input.participant ?? {}) as GridParticipant
  const { source, tr, ih, rot, bestLine, liveLine } = participant
  // A totals market files the side under Over or Under.
  const partid = participant.realpartid || participant.partid
  const id = String(partid)

  const moneyLineRecords = source?.statisticsByGroups?.filter((row) => row?.idty === MONEY_MTID_FOR_WLP)
  const record = getATSGridFormat('default', eventGroup, moneyLineRecords)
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

export interface EventGridInput {
  event?: Maybe<EventRecord | FormattedEvent>
  sportsbooks?: Maybe<readonly NamedSportsbook[]>
  marketFormat?: Maybe<string>
  oddsFormat?: Maybe<string>
  timezone?: Maybe<string>
  currentScreen?: Maybe<string>
  mtid?: unknown
}

const COPIED_FIELDS = [
  'es',
  'fo',
  'st',
  'dt',
  'eid',
  'lid',
  'cit',
  'lat',
  'lon',
  'sta',
  'spid',
  'seid',
  'zcode',
  'tl',
] as const satisfies readonly (keyof CopiedFields)[]

function copyFields(event: Partial<EventRecord>): CopiedFields {
  const copy: Record<string, unknown> = {}
  for (const field of COPIED_FIELDS) if (event[field] !== undefined) copy[field] = event[field]
  return copy as unknown as CopiedFields
}

/** The row of an event whose participants stand in display order. */
export function getEventGridFormat(input: EventGridInput): EventGridRow {
  const { sportsbooks, marketFormat, oddsFormat, timezone, currentScreen } = input
  const event: Partial<EventRecord> = input.event ?? {}
  const { es, dt, lid, spid, cov, scores, statisticsByGroups, lastUpdateTime } = event
  const participants = Array.isArray(event.participants) ? event.participants : []
  const eventGroup = event.eventGroup ?? {}

  const statistic = buildEventStatistic({ participants, scores, event })
  const eventState = buildEventState(event, statistic)
  const sides = validateParticipantConsensus(addPosessionToParticipant(participants, statistic, event))

  const shared = {
    event: { es, spid, eventGroup, oddsFormat, marketFormat },
    sportsbooks,
    scores: groupByParticipant(scores),
    finalScores: getFinalScore(spid, scores, es),
    gameScore: isTennis(spid) && isLive(es) ? buildTennisGameScores(event) : undefined,
    tieBreakers: isTennis(spid) ? getTieBreakers(event) : undefined,
    eventPitchers: isBaseball(spid) ? groupByParticipant(buildPitchers(statisticsByGroups)) : undefined,
  }
  const [top, bottom] = [0, 1].map((i) => getParticipantGridFormat({ ...shared, participant: sides[i] }))
  const hasDraw = event.isDrawEvent && !event.isMergedMarket
  const channels = splitTvChannels(event.tvs)

  return {
    ...copyFields(event),
    ...getTitles({ lid, spid, es, dt, timezone, eventState, currentScreen }),
    top,
    bottom,
    draw: hasDraw ? getParticipantGridFormat({ ...shared, participant: sides[2] }) : undefined,
    cov,
    scores,
    statistic,
    eventState,
    eventSerie: getEventSeries(event),
    status: es,
    minRotation: Math.min(Number(top.fullRotation), Number(bottom.fullRotation)) || dt,
    participants: event.participants,
    lastUpdateTime,
    isLive: isLive(es),
    isFinal: isFinal(es),
    isTennis: isTennis(spid),
    isSoccer: isSoccer(spid),
    isBaseball: isBaseball(spid),
    eventGroup,
    date: dt ? formatInZone(dt, DATE_TIME_FORMAT, timezone) : '',
    isLowCoverage: isLowCoverageEvent(lid, cov),
    shouldShowScoreboard: shouldShowScoreboard(es),
    isTennisDoubles: isTennisDoubles(spid, participants[0]),
    winner: getWinner({ spid, top, bottom, statisticsByGroups }),
    tvStations: channels.join(', '),
    tvs: isLive(es) || isFinal(es) ? '' : (channels[0] ?? ''),
    displayState: DISPLAY_MESSAGE_BY_EVENT_STATUS[getEventStatus(event) ?? ''],
  }
}
