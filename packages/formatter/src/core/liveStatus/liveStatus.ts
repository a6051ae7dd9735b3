/*
 * Words the live scoreboard of an event. The sport id selects a rule, which derives its fields
 * from the statistics rows and adds texts such as `gamePeriod` and `gameStatus`. The end of a
 * period is examined afterwards on the same rows, and if it is reached, its text replaces
 * `gamePeriod` and the time becomes null while the sport's other fields stay. Rules share no
 * state, so the order of events does not matter.
 */
import type { EventRecord, Maybe, ParticipantRecord } from '../../wire'
import { NCAAF } from '../constants/leagueIds'
import { AM_FOOTBALL, BASEBALL, BASKETBALL, FOOTBALL, HOCKEY, TENNIS } from '../constants/sportIds'
import { SOCCER_GAME_STATUS_LABELS, SOCCER_STATUSES_WITHOUT_MINUTES } from '../eventStatus'
import { SCORE_TYPE_DISPLAY_NAMES, type StatMap } from '../football/live'
import { type BaseballGameState, getBaseballGameState } from '../gameState/baseball'
import { type BasketballGameState, getBasketballGameState } from '../gameState/basketball'
import { getClockText } from '../gameState/clock'
import { type FootballGameState, getFootballGameState } from '../gameState/football'
import { getHockeyGameState, getHockeyPeriodAndTime, type HockeyGameState } from '../gameState/hockey'
import { getSoccerGameState, type SoccerGameState } from '../gameState/soccer'
import { getOrdinal } from '../numbers'
import { getPartidBySide } from '../participantNames'
import { getBoxScore } from '../scores/boxScore'
import type { BoxScoreColumn } from '../scores/scoreHelpers'
import { getTennisMatchScores } from '../scores/tennisMatchScores'
import { isCollegeBasketball } from '../sports'
import { getStatRowValue, getStatValuesByKey, type StatRows, type StatValue } from '../statRows'
import { getEndOfPeriodBySpidOrLid } from './endOfPeriod'

export interface TeamPossessionLogo {
  teamLogo: string
  teamName: string
  isHome?: Maybe<boolean>
}

interface TennisStatus {
  boxScores: BoxScoreColumn[]
  matchScores: Record<number, StatValue>
  matchWinner: number | null
  /** Games of the set in play: "4:3". */
  currentSetGames: string
}

/**
 * The raw period and the clock parts serve to word the texts and are taken out before the status
 * is returned.
 */
type HockeyStatus = Omit<HockeyGameState, 'rawPeriod' | 'minutes' | 'seconds'>

interface SoccerStatus extends SoccerGameState {
  gameMinutes?: string
}

interface BasketballStatus extends BasketballGameState {
  ordinalQuarter: string
}

interface FootballStatus extends FootballGameState {
  scoreType?: string
  teamPossessionLogo: TeamPossessionLogo
}

interface CommonStatus {
  /** Null at the end of a period. */
  time?: string | null
  gamePeriod?: string
  gameStatus?: string
  isEndOfPeriod?: boolean
}

/**
 * `time` is left out of the sport states because they would narrow it: intersected with a plain
 * string, the null that marks the end of a period would no longer be allowed.
 */
type SportStatus = CommonStatus &
  Omit<
    Partial<TennisStatus & HockeyStatus & BaseballGameState & SoccerStatus & BasketballStatus & FootballStatus>,
    'time'
  >

/** The texts of a live scoreboard; which fields there are depends on the sport. */
export type LiveStatus = SportStatus

/**
 * The second parameter is of use to baseball alone; the other rules leave it out.
 */
type StatusRule = (event: Partial<EventRecord>, isOrdinalInning: boolean) => SportStatus

const getMatchPeriod = getStatRowValue('match_period')
const getMatchWinner = getStatRowValue('match_winner')

/**
 * An empty winner is turned into null before the lookup, and a lookup without a result also ends
 * as null, so `matchWinner` is null rather than undefined while the match is open.
 */
const getTennisStatus: StatusRule = (event) => {
  const { participants, statisticsByGroups } = event
  const boxScores = getBoxScore(event as EventRecord)
  const set = getMatchPeriod(statisticsByGroups)
  // Sets count from 1 and columns from 0: match period '3' reads column 2. Without a period or a
  // column for it the games read "0:0".
  const games = set ? boxScores[Number(set) - 1] : undefined
  return {
    boxScores,
    matchScores: getTennisMatchScores(participants, statisticsByGroups),
    matchWinner: getPartidBySide(participants, getMatchWinner(statisticsByGroups) || null) ?? null,
    gamePeriod: set ? `${getOrdinal(set)} Set` : '',
    currentSetGames: games ? `${games.top}:${games.bottom}` : '0:0',
  }
}

const getHockeyStatus: StatusRule = ({ statisticsByGroups }) => {
  const { rawPeriod, minutes, seconds, ...state } = getHockeyGameState(getStatValuesByKey(statisticsByGroups))
  const clock = getHockeyPeriodAndTime({ period: rawPeriod, minutes, seconds })
  // Comes before the other texts because a shootout may have no clock; the same words serve as
  // period and status.
  if (clock.shootouts) return { ...state, gamePeriod: clock.shootouts, gameStatus: clock.shootouts }

  // The blank default keeps "undefined" out of the texts. Period '5' has the current period 2 and
  // gives "OT2" and "Overtime 2"; without a number they read "OT" and "Overtime".
  const { isOvertime, currentPeriod = '', endOfPeriod } = clock
  const gamePeriod = `${isOvertime ? `OT${currentPeriod}` : state.period} ${state.time}`
  if (isOvertime) return { ...state, gamePeriod, gameStatus: currentPeriod ? `Overtime ${currentPeriod}` : 'Overtime' }
  return { ...state, gamePeriod, gameStatus: endOfPeriod ?? `${currentPeriod} Period` }
}

/**
 * Any other code has no name, and the inning text is then left undefined.
 */
const INNING_HALF_NAMES: Readonly<Record<string, string | undefined>> = { T: 'Top', B: 'Bottom' }

/**
 * The counts are tested as texts, so '0' passes and "0 outs 2-1" is shown. Turned into numbers, a
 * count of zero would make the whole status disappear.
 */
const getBaseballStatus: StatusRule = ({ statisticsByGroups, participants }, isOrdinalInning) => {
  const state = getBaseballGameState(getStatValuesByKey(statisticsByGroups), participants)
  const { inning, inningHalf, outs, outsText, balls, strikes } = state
  const half = INNING_HALF_NAMES[inningHalf ?? '']
  return {
    ...state,
    gamePeriod: inning && half ? `${half} ${isOrdinalInning ? getOrdinal(inning) : inning}` : undefined,
    gameStatus: outs && balls && strikes ? `${outs} ${outsText} ${balls}-${strikes}` : undefined,
  }
}

const getSoccerStatus: StatusRule = ({ statisticsByGroups }) => {
  const state = getSoccerGameState(getStatValuesByKey(statisticsByGroups))
  const { matchStatus, matchClock, eventClock } = state
  // The event clock steps in when the match clock is "". Splitting "" gives one empty text, not
  // undefined, which is why the next line compares with ''. A clock of '67:12' yields "67'".
  const [minute] = (matchClock || eventClock).split(':')
  const hasMinutes = minute !== '' && !SOCCER_STATUSES_WITHOUT_MINUTES.includes(matchStatus)
  return {
    ...state,
    gameStatus: SOCCER_GAME_STATUS_LABELS[matchStatus] ?? SOCCER_GAME_STATUS_LABELS.default,
    gameMinutes: hasMinutes ? `${minute}'` : undefined,
  }
}

const getBasketballStatus: StatusRule = ({ statisticsByGroups, lid }) => {
  const state = getBasketballGameState(getStatValuesByKey(statisticsByGroups), lid)
  const { quarter, minutes, seconds, isOvertime } = state
  // Both parts must be there; '00' is a non-empty text and passes, so a clock of whole minutes is
  // still shown.
  const time = minutes && seconds ? getClockText(minutes, seconds) : ''
  // Overtime shows its name without the clock or the QTR or HALF suffix; the clock remains
  // available in `time`.
  if (isOvertime) return { ...state, time, gamePeriod: quarter, ordinalQuarter: quarter }
  // `quarter` is already an ordinal here, such as "3rd"; the guard keeps an empty one from
  // becoming a lone suffix.
  const ordinalQuarter = quarter && `${quarter} ${isCollegeBasketball(lid) ? 'HALF' : 'QTR'}`
  return { ...state, time, gamePeriod: `${ordinalQuarter} ${time}`, ordinalQuarter }
}

/** Two statistics are called "alias"; the one of the ball's place on the field is read as `alias_side`. */
function getFootballStats(rows: StatRows): StatMap {
  // Filled row by row so that both alias rows survive; keyed by name alone, the later one would
  // replace the other.
  const stats = getStatValuesByKey(null)
  for (const { stat, grp, val } of rows || []) {
    // For other statistics that occur twice, the last row wins.
    stats[stat === 'alias' && grp === 'event-state-location' ? 'alias_side' : (stat ?? '')] = val
  }
  return stats
}

export function getTeamPossessionLogo(
  teamSide: Maybe<string>,
  participants: Maybe<readonly ParticipantRecord[]>,
): TeamPossessionLogo {
  // Any side other than 'home' looks for `ih` false. The comparison is strict, so a participant
  // whose `ih` is null or absent matches neither side, and without a match the texts are "".
  const isHomeSide = teamSide === 'home'
  const team = participants?.find(({ ih }) => ih === isHomeSide)
  return { teamLogo: team?.source?.imageurl ?? '', teamName: team?.source?.nam ?? '', isHome: team?.ih }
}

const getFootballStatus: StatusRule = ({ statisticsByGroups, participants, lid }) => {
  const state = getFootballGameState(getFootballStats(statisticsByGroups), lid)
  const { quarter, time, downs, fieldPosition, teamSide } = state
  // Rows with an empty value are passed over, so the first score change that holds a type counts.
  const score = statisticsByGroups?.find(({ stat, val }) => stat === 'score_change_type' && val)
  // A type without a display name gives undefined, and the status falls back to the down, such as
  // "3rd & 7 at KC 35". A known score replaces the down.
  const scoreType = SCORE_TYPE_DISPLAY_NAMES[score?.val ?? '']
  return {
    ...state,
    scoreType,
    gameStatus: scoreType ?? (downs && fieldPosition && `${downs} at ${fieldPosition}`),
    gamePeriod: `${quarter} ${time}`,
    teamPossessionLogo: getTeamPossessionLogo(teamSide, participants),
  }
}

const LIVE_STATUS_BY_SPID: Readonly<Record<number, StatusRule | undefined>> = {
  [TENNIS]: getTennisStatus,
  [HOCKEY]: getHockeyStatus,
  [BASEBALL]: getBaseballStatus,
  [FOOTBALL]: getSoccerStatus,
  [BASKETBALL]: getBasketballStatus,
  [AM_FOOTBALL]: getFootballStatus,
}

/**
 * Leagues whose overtime ends without the words "End of".
 */
const OVERTIME_END_WITHOUT_PREFIX_LIDS: readonly Maybe<number>[] = [NCAAF]

export function getLiveStatus(event?: Maybe<Partial<EventRecord>>, ordinalInning = false): LiveStatus {
  const { spid, lid, statisticsByGroups } = event ?? {}
  // An event without a sport id, or with one that has no rule, gets an empty status instead of an
  // error.
  const status = LIVE_STATUS_BY_SPID[spid ?? -1]?.(event ?? {}, ordinalInning) ?? {}
  const end = getEndOfPeriodBySpidOrLid(statisticsByGroups, spid, lid)
  // For a sport without an end rule `isEndOfPeriod` is undefined here, not false.
  if (!end.isEndOfPeriod) return { ...status, isEndOfPeriod: end.isEndOfPeriod }

  const isWithoutPrefix = end.isShootout || (status.isOvertime && OVERTIME_END_WITHOUT_PREFIX_LIDS.includes(lid))
  // Halftime and soccer texts stand alone. Otherwise the blank between prefix and text stays even
  // if the prefix is empty: quarter '5' gives "End of OT 1" in general but " OT 1" in a league of
  // the list above.
  const endText = end.isHalftime ? end.periodText : `${isWithoutPrefix ? '' : 'End of'} ${end.periodText}`
  // The end values must follow the spread, or the sport's running time and period text would
  // overwrite them.
  return { ...status, time: null, gamePeriod: endText, isEndOfPeriod: true }
}
