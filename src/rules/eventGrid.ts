/*
 * Builds the one record that an event card draws from. The sides get their own ids back first;
 * then come the statistic, the game state that reads it, and the possession marks that read it
 * too. The finished sides go through the same participant formatter with one shared set of inputs,
 * and the winner is taken from the two rows that result. Flags, titles and TV texts are added at
 * the end. No state is kept between calls.
 */
import type { EventRecord, Maybe, ParticipantRecord } from 'corvane-data-formatter/wire'
import { formatInZone } from '@/platform/zonedDates'
import { DATE_TIME_FORMAT } from './dateFormats'
import { buildDecidedPitchers } from './decidedPitchers'
import type { FormattedEvent } from './eventFormat'
import { DISPLAY_MESSAGE_BY_EVENT_STATUS, isFinal, isLive, shouldShowScoreboard } from './eventStatus'
import { getTitles, type EventTitles } from './eventTitles'
import { getFinalScore, getWinner, type WinnerFlags } from './finalScore'
import { getEventStatus } from './finalStatus'
import { buildEventState, buildEventStatistic } from './gameState/eventState'
import { getEventSeries } from './gameState/periodTexts'
import { addPosessionToParticipant } from './gameState/teamPossession'
import { buildTennisGameScores, getTieBreakers } from './gameState/tennis'
import type { EventState, EventStatistic } from './gameState/types'
import { NBA, NFL } from './leagues'
import { getParticipantGridFormat, type ParticipantGridRow } from './participantGridRow'
import { splitTvChannels, validateParticipantConsensus } from './participants'
import type { NamedSportsbook } from './sportsbookNames'
import { isBaseball, isSoccer, isTennis, isTennisDoubles, type IdInput } from './sports'

/** What the row takes over from the event as it is. */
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
] as const

type CopiedFields = Pick<EventRecord, (typeof COPIED_FIELDS)[number]>

/** All that an event card draws. */
export interface EventGridRow extends CopiedFields, EventTitles {
  top: ParticipantGridRow
  bottom: ParticipantGridRow
  /**
   * Stays undefined unless the market has a draw of its own.
   */
  draw?: ParticipantGridRow
  cov: EventRecord['cov']
  scores: EventRecord['scores']
  statistic: EventStatistic
  eventState: EventState
  eventSerie: string
  status: EventRecord['es']
  /**
   * The lower rotation of the two sides, else the start time, so that rows without rotations can
   * still be sorted.
   */
  minRotation: Maybe<number>
  /**
   * The event's own list, untouched: in a totals market it still has the ids of Over and Under,
   * while top and bottom have the sides' own.
   */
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
  /**
   * The full list of stations stays whatever the status, whereas `tvs` holds just the first and
   * empties once the game is live or final.
   */
  tvStations: string
  tvs: string
  displayState: string | undefined
}

/** Leagues other than the NFL and the NBA are followed play by play only where the coverage is full. */
export const isLowCoverageEvent = (lid?: IdInput, cov?: EventRecord['cov']): boolean =>
  lid !== NFL && lid !== NBA && cov === 'extended_boxscore'

/**
 * Anything but an array gives an empty record, and empty rows are skipped. Rows without an id
 * gather under the key "undefined".
 */
function groupByParticipant<Row extends { partid?: Maybe<number> }>(
  rows: Maybe<readonly Row[]>,
): Record<string, Row[]> {
  const groups: Record<string, Row[]> = {}
  for (const row of Array.isArray(rows) ? (rows as readonly Row[]) : []) {
    if (row) (groups[String(row.partid)] ??= []).push(row)
  }
  return groups
}

interface EventGridInput {
  event?: Maybe<EventRecord | FormattedEvent>
  sportsbooks?: Maybe<readonly NamedSportsbook[]>
  marketFormat?: Maybe<string>
  oddsFormat?: Maybe<string>
  timezone?: Maybe<string>
  currentScreen?: Maybe<string>
  mtid?: unknown
}

function copyFields(event: Partial<EventRecord>): CopiedFields {
  const copy: Record<string, unknown> = {}
  // A field that is undefined leaves no key at all, while null is copied.
  for (const field of COPIED_FIELDS) if (event[field] !== undefined) copy[field] = event[field]
  return copy as unknown as CopiedFields
}

/** A totals market files the sides under Over and Under, while scores and statistics know them by their own ids. */
const restoreOwnId = (participant: ParticipantRecord): ParticipantRecord =>
  participant?.realpartid ? { ...participant, partid: participant.realpartid as number } : participant

/** The row of an event whose participants stand in display order. */
export function getEventGridFormat(input: EventGridInput): EventGridRow {
  const { sportsbooks, marketFormat, oddsFormat, timezone, currentScreen } = input
  // Without an event the row is still built, from undefined fields and empty lists.
  const event: Partial<EventRecord> = input.event ?? {}
  const { es, dt, lid, spid, cov, scores, statisticsByGroups, lastUpdateTime } = event
  // This has to come before every match by id below. A side filed as 15143 with its own id 2 would
  // otherwise miss its scores, statistics and possession. The lines are already attached to the
  // participant, so changing the id loses none of them.
  const participants = (Array.isArray(event.participants) ? event.participants : []).map(restoreOwnId)
  const eventGroup = event.eventGroup ?? {}

  const statistic = buildEventStatistic({ participants, scores, event })
  // Needs the statistic from the line above, so the two cannot change places.
  const eventState = buildEventState(event, statistic)
  // The order of the sides must survive this step, since they are picked by position below.
  const sides = validateParticipantConsensus(addPosessionToParticipant(participants, statistic, event))

  // One object serves top, bottom and draw. Inputs that belong to a single sport are undefined for
  // the others, and game points also need a live match.
  const shared = {
    event: { es, spid, eventGroup, oddsFormat, marketFormat },
    sportsbooks,
    scores: groupByParticipant(scores),
    finalScores: getFinalScore(spid, scores, es),
    gameScore: isTennis(spid) && isLive(es) ? buildTennisGameScores({ statisticsByGroups, participants }) : undefined,
    tieBreakers: isTennis(spid) ? getTieBreakers({ statisticsByGroups, participants }) : undefined,
    eventPitchers: isBaseball(spid) ? groupByParticipant(buildDecidedPitchers(statisticsByGroups)) : undefined,
  }
  // With fewer than two participants the formatter receives undefined for the absent side.
  const [top, bottom] = [0, 1].map((i) => getParticipantGridFormat({ ...shared, participant: sides[i] }))
  // The draw is read from the third place, so the display order must put it behind the two sides.
  // A merged market has no such row.
  const hasDraw = event.isDrawEvent && !event.isMergedMarket
  const channels = splitTvChannels(event.tvs)

  // Rotations 5 and 6 give a minRotation of 5; a missing one makes the minimum NaN or 0, and the
  // start time steps in. The start text is empty when there is no start time.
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
