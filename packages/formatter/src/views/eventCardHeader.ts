/*
 * Gathers what the head of an event page shows: status, box scores, weather, channels and an entry
 * for each participant. The participants are resolved first, and what concerns the whole event
 * (merged best and live lines, scores, pitchers, icons, timeouts) is worked out once. The inner
 * `toParticipant` then picks each side's share by id. Two ids are at work there: `getLineId` finds
 * lines, scores, icons and timeouts, while pitchers are matched on the view's own `partid`. The
 * draw takes part in the merging of lines and is dropped at the end.
 */
import { AMERICAN, AMERICAN_ORDER, HANDICAP } from '../core/constants/oddsFormats'
import { formatDateInZone } from '../core/dates'
import { isLiveStatus, isScheduledStatus } from '../core/eventStatus'
import { getUsedTimeouts } from '../core/football/live'
import { formatPitcherName, PITCHER_LATERALITY } from '../core/gameState/baseball'
import { getActionIcon, type ParticipantActionIcon } from '../core/liveStatus/actionIcons'
import { getLiveStatus, type LiveStatus } from '../core/liveStatus/liveStatus'
import { getMergedLinePair } from '../core/marketGrid/mergedLines'
import { getMarketFormat, type MarketTypeLike } from '../core/markets'
import { getLineText, type LineText } from '../core/odds'
import { formatTvChannels } from '../core/participantNames'
import { getParticipants, type ParticipantView } from '../core/participants'
import { getFinalScores } from '../core/scores/finalScores'
import { getMatchupBoxScores } from '../core/scores/matchupBoxScores'
import type { BoxScoreColumn } from '../core/scores/scoreHelpers'
import { isBaseball, isSoccer, isTennis } from '../core/sports'
import { findStatRow, getStatValuesBySelector, type StatValue } from '../core/statRows'
import { validateArguments } from '../core/validation'
import { list, record, recordArguments, text } from '../core/schema'
import type { EventRecord, LineRecord, Maybe, StatisticRow } from '../wire'
import { getLiveLineView, type LiveLineView } from './liveLine'

export { PITCHER_LATERALITY }
export const _getPitcherName = formatPitcherName

/** The winning, losing or saving pitcher. */
export interface PitcherOfRecord {
  label: string
  description: string
  partid: Maybe<number>
}

export interface EventCardParticipant extends ParticipantView {
  pitchersInfo: PitcherOfRecord[]
  score: string
  isWinner: boolean
  /** The starting pitcher. */
  moreInfo: string
  bestLines: LineText
  bestLine: string
  liveLines: LiveLineView
  actionIcon: ParticipantActionIcon | undefined
  timeout: StatValue
}

/** The forecast of an hour, written as a number such as 1900. */
export interface WeatherHour {
  UTCtime?: Maybe<number | string>
  [field: string]: unknown
}

export interface EventCardHeader extends Pick<EventRecord, 'eid' | 'lid' | 'spid'> {
  channel: string
  eventStatus: EventRecord['es']
  tableScores: BoxScoreColumn[]
  /**
   * An empty object unless the event is live.
   */
  liveStatus: LiveStatus
  participants: EventCardParticipant[]
  weather: WeatherHour | null | undefined
}

type Lines = Maybe<readonly LineRecord[]>

export interface EventCardHeaderArguments {
  event: EventRecord & { bestLines?: Lines; liveLines?: Lines }
  weather?: readonly WeatherHour[]
  timezone?: string
  oddsFormat?: string
  /**
   * Passed to the merge of the live lines as well as to that of the best ones.
   */
  bestLinesMtids?: readonly number[]
  market?: MarketTypeLike
}

const GAME_GROUP = 'player-game-boxscore-game'
const PITCHING_GROUP = 'player-game-boxscore-pitching'
const SAVE = 'save'

const PITCHER_DECISIONS = [
  { stat: 'win', idty: 'pitching-win', label: 'w' },
  { stat: 'loss', idty: 'pitching-loss', label: 'l' },
  { stat: SAVE, idty: 'pitching-save', label: 'sv' },
]

/**
 * Works in two lookups: the game's row for a decision names the pitcher, and the `pid` of that row
 * then selects the pitcher's own figures. A decision without a row adds nothing, so the list holds
 * at most three entries, in the order of `PITCHER_DECISIONS`.
 */
function getPitchersOfRecord(rows: Maybe<readonly StatisticRow[]>): PitcherOfRecord[] {
  return PITCHER_DECISIONS.flatMap(({ stat, idty, label }) => {
    const decision = findStatRow({ stat, idty, grp: GAME_GROUP })(rows)
    if (!decision) return []
    const { pid, pfn, pln, partid } = decision
    const ofPitcher = (name: string) => ({ stat: name, grp: PITCHING_GROUP, idty: 'overall-games', pid })
    const { win, lose, save } = getStatValuesBySelector(
      { win: ofPitcher('win'), lose: ofPitcher('loss'), save: ofPitcher(SAVE) },
      rows,
    )
    // A save shows one number, the other decisions a pair: 20 saves give "(20)", 10 wins and 4
    // losses give "(10 - 4)". A missing figure leaves its place blank.
    const record = stat === SAVE ? `(${save ?? ''})` : `(${win ?? ''} - ${lose ?? ''})`
    return [{ label, description: `${pfn ?? ''} ${pln ?? ''} ${record}`, partid }]
  })
}

function getStartingPitcherText({ startingPitcher, sppil }: ParticipantView): string {
  const laterality = PITCHER_LATERALITY[sppil ?? '']
  return formatPitcherName(startingPitcher) + (laterality ? ` (${laterality})` : '')
}

/**
 * Returns null when there is no forecast or no start time, and undefined when no hour of the
 * forecast matches.
 */
function findWeatherAtStart(
  dt: Maybe<number>,
  weather: EventCardHeaderArguments['weather'],
  timezone?: string,
): WeatherHour | null | undefined {
  if (!weather || dt == null) return null
  // The minutes are dropped: a start at 19:30 gives "19", then 1900.
  const start = Number(formatDateInZone(dt, timezone, 'HH')) * 100
  // Number(null) is 0, so without the null check an hour that lacks a time would match a start at
  // midnight.
  return weather.find(({ UTCtime }) => UTCtime != null && Number(UTCtime) === start)
}

interface CardScores {
  scores?: Readonly<Record<number, Maybe<number | string>>>
  winner?: number | null
  penalties?: Readonly<Record<number, number>> | null
}

/**
 * A score of 2 with 4 penalties gives "2(4)". Zero is a real score and a real penalty count, so
 * the text is empty just for a missing score, and the brackets go when the count is no integer.
 */
function formatScore({ scores, penalties }: CardScores, lineId: number): string {
  const score = scores?.[lineId]
  if (score == null) return ''
  const penaltyCount = penalties?.[lineId]
  return Number.isInteger(penaltyCount) ? `${score}(${penaltyCount})` : String(score)
}

const DRAW_NAME = 'Draw'
const DRAW_FORMAT = 'DRAW'

/** The head of an event's page. */
export const formatEventCardHeader = validateArguments(
  recordArguments({
    event: record().required(),
    weather: list(),
    timezone: text().default('US/central'),
    oddsFormat: text(),
    bestLinesMtids: list(),
    market: record(),
  }),
)(({
  event,
  weather,
  timezone,
  oddsFormat = AMERICAN,
  bestLinesMtids,
  market,
}: EventCardHeaderArguments): EventCardHeader => {
  const { eid, lid, spid, es, statisticsByGroups } = event
  const isLive = isLiveStatus(es)
  const liveStatus = isLive ? getLiveStatus(event, true) : {}
  // Over and Under have the ids of betting options; the lines hang on the teams behind them.
  const getLineId = ({ realpartid, partid }: ParticipantView): number => realpartid || (partid ?? NaN)

  // The sides follow the event's first market type; `market` decides the format for merging the
  // lines, not who takes part.
  const views = getParticipants(event, event.marketTypes?.[0], AMERICAN_ORDER, false, true)
  // The merge gets the same ids that `toParticipant` searches by, so a merged line finds its side
  // again.
  const sides = views.map((view) => ({ partid: getLineId(view) }))
  const marketFormat = getMarketFormat(market)
  const bestLines = getMergedLinePair(event.bestLines, sides, marketFormat, bestLinesMtids)
  const liveLines = getMergedLinePair(event.liveLines, sides, marketFormat, bestLinesMtids)

  // During live tennis the scores come from the live status. This object then has no winner or
  // penalties, so no side is marked as the winner.
  const scores: CardScores = isLive && isTennis(spid) ? { scores: liveStatus.matchScores } : getFinalScores(event)
  const pitchers = isBaseball(spid) ? getPitchersOfRecord(statisticsByGroups) : []
  const icons = getActionIcon(event)
  const timeouts = getUsedTimeouts(statisticsByGroups)

  const toParticipant = (view: ParticipantView): EventCardParticipant => {
    const lineId = getLineId(view)
    const bestLine = bestLines.find(({ partid }) => partid === lineId)
    const liveLine = liveLines.find(({ partid }) => partid === lineId)
    const lineFormat = bestLine?.format
    // The best line of a soccer draw is worded as a handicap, while the live line below still gets
    // the unchanged format.
    const format = isSoccer(spid) && lineFormat === DRAW_FORMAT ? HANDICAP : lineFormat
    // The id and the format stand after the spread to override the line's own. They also give a
    // side without a best line an object to format.
    const bestTexts = getLineText({ line: { ...bestLine, partid: lineId, format }, oddsFormat })
    return {
      ...view,
      pitchersInfo: pitchers.filter(({ partid }) => partid === view.partid),
      score: isScheduledStatus(es) ? '' : formatScore(scores, lineId),
      isWinner: scores.winner === lineId,
      moreInfo: getStartingPitcherText(view),
      bestLines: bestTexts,
      bestLine: bestTexts.label,
      liveLines: getLiveLineView(liveLine, isLive, { oddsFormat, marketFormat: lineFormat }),
      actionIcon: icons[lineId],
      timeout: timeouts[lineId],
    }
  }

  // The box scores get `views` with the draw still in it; the filter applies to the participant
  // list alone.
  return {
    eid,
    lid,
    spid,
    channel: formatTvChannels(event.tvs),
    eventStatus: es,
    tableScores: getMatchupBoxScores(event, views),
    liveStatus,
    participants: views.filter(({ name }) => name !== DRAW_NAME).map(toParticipant),
    weather: findWeatherAtStart(event.dt, weather, timezone),
  }
})
