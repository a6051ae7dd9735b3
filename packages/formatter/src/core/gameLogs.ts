/*
 * Turns event records into display rows: a team's recent results, head-to-head meetings, upcoming
 * events and bare result letters. Past games go through getResultAndAts, which compares the scores
 * for the result and reads the statistics of one market type for the spread, while getOverUnder
 * takes the total from the event's own rows. The exported functions accept missing event lists and
 * give an empty list back for them, or hand them to a helper. Texts that can't be worked out
 * become "-" or an empty string, and letters become null, so a row can still be shown when data is
 * thin.
 */
import type { EventRecord, Maybe, ParticipantRecord, StatisticRow } from '../wire'
import { groupByPath, uniqueByFields } from './collections'
import { BRIEF_DISPLAY_DATE, TIME_FORMAT } from './constants/dateFormats'
import { FOOTBALL, HOCKEY, TENNIS } from './constants/sportIds'
import { formatStart } from './dates'
import { HOCKEY_MONEY_MTID, TENNIS_SPREAD_MTID } from './markets'
import { getSignText } from './numbers'
import { convertDecimalAdjustToFraction } from './odds'
import {
  formatTvChannels,
  getParticipantAbbreviation,
  getParticipantDisplayName,
  getParticipantTitle,
} from './participantNames'
import { isFighting, isTennis } from './sports'
import { getOverUnderResult, getStatValuesBySelector, type StatValue } from './statRows'

export type WinLosePushLetter = 'W' | 'L' | 'P'
export type OverUnderLetter = 'O' | 'U' | 'P'

export interface ResultWinner {
  partid: Maybe<number>
  name: string
}

/**
 * value is written from the first side's point of view, and wlp judges that same side. winner is
 * filled in only when getResultAndAts is called with hasWinners.
 */
export interface ResultMark {
  value: string
  wlp: WinLosePushLetter | null
  winner?: ResultWinner
}

export interface AtsMark extends ResultMark {
  /** The handicap of the side that won against the spread. */
  adjustWinner?: string
}

export interface ResultAndAts {
  result: ResultMark
  ats: AtsMark
}

export interface TeamGameLogRow extends ResultAndAts {
  event: { eid: number }
  teamMatch: { description: string; date: string; vsWord: string }
  overUnder: { value: string; wlp: OverUnderLetter | null }
  slug: EventRecord['slg']
  anchorLink: unknown
}

export interface HeadToHeadRow {
  eid: number
  ats: AtsMark
  date: string
  score: ResultMark
  /**
   * The empty string stands where getOverUnder gives null, unlike in TeamGameLogRow.
   */
  overUnder: { wlp: OverUnderLetter | ''; value: string }
  matchupName: string
  matchupShortName: string
}

export interface UpcomingEventRow {
  teamMatch: { teamName: string; label: string; tvs: string }
  date: { value: string }
  time: { value: string }
}

export interface LastResultMark {
  wlp: WinLosePushLetter | null
  overUnder: OverUnderLetter | null
}

type Participant = Maybe<ParticipantRecord>
/** A side may carry the name under which it is to be shown as the winner. */
type ResultSide = Maybe<ParticipantRecord & { name?: string }>
type Rows = Maybe<readonly StatisticRow[]>
type Zone = Maybe<string>

const WLP_SELECTOR = { wlp: { stat: 'wlp' } }
const TEAM_RESULT_SELECTORS = {
  adjust: { stat: 'adjust' },
  matchscore: { stat: 'matchscore' },
  teamscore: { stat: 'teamscore' },
  wlp: { stat: 'wlp' },
}
/**
 * The opponent needs only its score and handicap: the outcome against the spread and the match
 * score are read from the team's rows and serve both sides.
 */
const OPPONENT_RESULT_SELECTORS = { teamscore: { stat: 'teamscore' }, adjust: { stat: 'adjust' } }
const EVENT_TOTAL_SELECTORS = {
  overWpl: { stat: 'over_wlp' },
  adjust: { stat: 'over_adjust' },
  underWpl: { stat: 'under_wlp' },
}

/**
 * Codes are matched as exact texts, so "-1" gives L but "-1.0" gives null. An absent code also
 * gives null and must not be mixed up with "0", which is a push.
 */
const WLP_LETTERS: Readonly<Record<string, WinLosePushLetter | undefined>> = { '1': 'W', '-1': 'L', '0': 'P' }
const OVER_UNDER_LETTERS: Readonly<Record<string, OverUnderLetter | undefined>> = { '1': 'O', '-1': 'U', '0': 'P' }

/**
 * This one object is handed out to every caller that has no result, so treat it as read-only;
 * withWinner copies a mark before adding to it.
 */
const EMPTY_RESULT_AND_ATS: ResultAndAts = { result: { value: '-', wlp: null }, ats: { value: '-', wlp: null } }

/**
 * A level game has no winning side, so these take its place: DRAW for the score and P for the
 * spread.
 */
const DRAW_WINNER: ResultWinner = { partid: 0, name: 'DRAW' }
const PUSH_WINNER: ResultWinner = { partid: 0, name: 'P' }

/**
 * FOOTBALL is the id that the game state table maps to soccer; American football has its own id,
 * AM_FOOTBALL, and is listed away side first.
 */
const HOME_FIRST_SPORTS: readonly Maybe<number>[] = [FOOTBALL, TENNIS]

const toWlpLetter = (code: StatValue): WinLosePushLetter | null => WLP_LETTERS[code ?? ''] ?? null
const toOverUnderLetter = (code: StatValue): OverUnderLetter | null => OVER_UNDER_LETTERS[code ?? ''] ?? null

/** The rows of the first market type with a handicap; markets without one say nothing of the spread. */
function pickAdjustedGroup(rows: readonly StatisticRow[], spid: Maybe<number>): readonly StatisticRow[] {
  // Each market type has its own adjust and wlp rows, so they are kept apart here; otherwise the
  // handicap of one market could be paired with the outcome of another.
  const groupsByMtid = groupByPath(rows, ['idty'])
  const groups = Object.values(groupsByMtid)
  // For tennis the spread market is put in front so that it wins over other markets with a
  // handicap. It then occurs twice in the list, which does no harm because find stops at the first
  // match.
  if (isTennis(spid) && groupsByMtid[TENNIS_SPREAD_MTID]) groups.unshift(groupsByMtid[TENNIS_SPREAD_MTID])
  // The last adjust row of a group decides. A handicap of "0" counts as none here, but when no
  // group qualifies all rows are returned, so a zero handicap can still be read from them and
  // shown as PK.
  return groups.find((group) => Number(group.findLast(({ stat }) => stat === 'adjust')?.val ?? 0)) ?? rows
}

function compareScores(first: string | number, second: string | number): WinLosePushLetter {
  const lead = Number(first) - Number(second)
  if (lead > 0) return 'W'
  return lead < 0 ? 'L' : 'P'
}

/**
 * Needs the side's full rows, not the group picked for the spread, because it looks for the
 * moneyline market in particular.
 */
const getMoneylineMark = (rows: Rows): WinLosePushLetter | null =>
  toWlpLetter(rows?.findLast(({ stat, idty }) => stat === 'wlp' && idty === String(HOCKEY_MONEY_MTID))?.val)

/** Hockey reports the score before the shoot-out, which gave its winner one more goal. */
function getHockeyTeamScore(teamscore: string, matchscore: StatValue, rows: Rows): number {
  const score = Number(teamscore)
  // matchscore is used as the sum of both scores, so taking one score away leaves the other. With
  // a matchscore of 4 and a teamscore of 2, 4 - 2 equals 2 and the game was level; the moneyline
  // winner then gets 3 and the other side stays at 2, giving 3-2.
  const isLevel = Number(matchscore) - score === score
  return isLevel && getMoneylineMark(rows) === 'W' ? score + 1 : score
}

const getHandicapText = (adjust: StatValue): string | undefined =>
  adjust ? `${getSignText(adjust)}${convertDecimalAdjustToFraction(adjust)}` : undefined

function withWinner<Mark extends ResultMark>(
  mark: Mark,
  team: ResultSide,
  opponent: ResultSide,
  drawWinner: ResultWinner,
): Mark {
  if (mark.wlp === 'P') return { ...mark, winner: drawWinner }
  const side = mark.wlp === 'W' ? team : opponent
  return { ...mark, winner: { partid: side?.partid, name: side?.name ?? '' } }
}

export function getResultAndAts(
  team: ResultSide,
  opponent: ResultSide,
  spid: Maybe<number>,
  hasWinners = false,
): ResultAndAts {
  // The market is chosen for each side from its own rows, since the two sides carry separate
  // statistics.
  const teamRows = pickAdjustedGroup(team?.statisticsByGroups ?? [], spid)
  const opponentRows = pickAdjustedGroup(opponent?.statisticsByGroups ?? [], spid)
  const { adjust, matchscore, teamscore, wlp } = getStatValuesBySelector(TEAM_RESULT_SELECTORS, teamRows)
  const opponentStats = getStatValuesBySelector(OPPONENT_RESULT_SELECTORS, opponentRows)
  // The values are texts, so a score of "0" or a push code "0" is truthy and passes; only absent
  // or empty values stop here. This return comes before the winners are added, so its marks have
  // none even when hasWinners is set.
  if (!wlp || !teamscore || !opponentStats.teamscore) return EMPTY_RESULT_AND_ATS

  const isHockey = spid === HOCKEY
  const [teamScore, opponentScore] = isHockey
    ? [
        getHockeyTeamScore(teamscore, matchscore, team?.statisticsByGroups),
        getHockeyTeamScore(opponentStats.teamscore, matchscore, opponent?.statisticsByGroups),
      ]
    : [teamscore, opponentStats.teamscore]
  // The result letter comes from comparing the scores, not from the wlp row, which tells the
  // outcome against the spread. A team that wins 24-20 with a handicap of -7 has W here and may
  // well have L in ats.
  const result: ResultMark = { value: `${teamScore}-${opponentScore}`, wlp: compareScores(teamScore, opponentScore) }

  const handicap = getHandicapText(adjust)
  const atsLetter = toWlpLetter(wlp)
  const ats: AtsMark = handicap
    ? {
        value: handicap === '0' ? 'PK' : handicap,
        wlp: atsLetter,
        adjustWinner: atsLetter === 'W' ? handicap : getHandicapText(opponentStats.adjust),
      }
    : EMPTY_RESULT_AND_ATS.ats

  // Winners are added last, because withWinner reads the finished letters. The result and the
  // spread can name different sides for the same game.
  if (!hasWinners) return { result, ats }
  return {
    result: withWinner(result, team, opponent, DRAW_WINNER),
    ats: withWinner(ats, team, opponent, PUSH_WINNER),
  }
}

const isNeutralSport = (spid: Maybe<number>): boolean => isTennis(spid) || isFighting(spid)

/**
 * The trailing space belongs to the word, so callers can put a name straight after it. The
 * opponent being at home means the team plays away, hence "at"; tennis and fighting take "vs"
 * whatever the home flag says.
 */
const getVsWord = (spid: Maybe<number>, opponent: Participant): string =>
  opponent?.ih && !isNeutralSport(spid) ? 'at ' : 'vs '

/** The total's points and how it ended. */
function getOverUnder(event: EventRecord): TeamGameLogRow['overUnder'] {
  // The total belongs to the event and not to a side, so the rows come from
  // eventStatisticsByGroup. Without an over outcome the points are hidden as "-", even if an
  // adjust row exists.
  const { overWpl, underWpl, adjust } = getStatValuesBySelector(EVENT_TOTAL_SELECTORS, event.eventStatisticsByGroup)
  return {
    value: overWpl && adjust ? convertDecimalAdjustToFraction(adjust) : '-',
    wlp: toOverUnderLetter(getOverUnderResult(overWpl, underWpl)),
  }
}

/** The recent results of a team; events that it has no part in are left out. */
export function getTeamGameLogRows(
  events: Maybe<readonly EventRecord[]>,
  partid: Maybe<number>,
  timezone?: Zone,
): TeamGameLogRow[] {
  const rows: TeamGameLogRow[] = []
  for (const event of events ?? []) {
    const team = event.participants?.find((participant) => participant.partid === partid)
    // The opponent is the first participant with another partid, so the order of the participants
    // doesn't matter.
    const opponent = event.participants?.find((participant) => participant.partid !== partid)
    if (!team || !opponent) continue
    rows.push({
      event: { eid: event.eid },
      teamMatch: {
        description: getParticipantTitle(opponent, undefined, event.spid),
        date: formatStart(event.dt, timezone, BRIEF_DISPLAY_DATE),
        vsWord: getVsWord(event.spid, opponent),
      },
      ...getResultAndAts(team, opponent, event.spid),
      overUnder: getOverUnder(event),
      slug: event.slg,
      anchorLink: event.anchorLink,
    })
  }
  return rows
}

function joinMatchup(spid: Maybe<number>, first: string, second: string): string {
  return `${first} ${isNeutralSport(spid) ? 'vs' : '@'} ${second}`
}

function toHeadToHeadRow(event: EventRecord, timezone: Zone): HeadToHeadRow {
  const { eid, spid, dt, participants } = event
  const home = participants?.find(({ ih }) => ih)
  const away = participants?.find(({ ih }) => !ih)
  // This order fixes everything that follows: names, score and spread are all told from the first
  // side, so they must keep using the same pair. A missing side stays undefined and is dealt with
  // below.
  const sides = HOME_FIRST_SPORTS.includes(spid) ? [home, away] : [away, home]

  const [name, opponentName] = sides.map((side) => getParticipantDisplayName(spid, side))
  const [abbreviation, opponentAbbreviation] = sides.map((side) => getParticipantAbbreviation(spid, side, false))
  // With one name blank the matchup would read as half a pairing, so both the long and the short
  // form fall back to "-".
  const isNamed = !!name.trim() && !!opponentName.trim()

  // The abbreviation is set as name because withWinner copies that field into the winner.
  // Spreading an absent side is allowed and leaves an object with only the name.
  const team = { ...sides[0], name: abbreviation }
  const opponent = { ...sides[1], name: opponentAbbreviation }
  const { result, ats } = getResultAndAts(team, opponent, spid, true)
  const overUnder = getOverUnder(event)
  return {
    eid,
    ats,
    date: formatStart(dt, timezone, BRIEF_DISPLAY_DATE),
    score: result,
    overUnder: { wlp: overUnder.wlp ?? '', value: overUnder.value },
    matchupName: isNamed ? joinMatchup(spid, name, opponentName) : '-',
    matchupShortName: isNamed ? joinMatchup(spid, abbreviation, opponentAbbreviation) : '-',
  }
}

export const getHeadToHeadRows = ({
  events,
  timezone,
}: {
  events: Maybe<readonly EventRecord[]>
  timezone?: Zone
}): HeadToHeadRow[] => uniqueByFields(events, ['eid']).map((event) => toHeadToHeadRow(event, timezone))

/** Events that a row can't show, such as tournaments, give null at their place. */
export const getUpcomingEventRows = (
  events: Maybe<readonly EventRecord[]>,
  partid: Maybe<number>,
  spid: Maybe<number>,
  timezone?: Zone,
): (UpcomingEventRow | null)[] =>
  (events ?? []).map(({ participants, tvs, dt }) => {
    const opponent = participants?.find((participant) => participant.partid !== partid)
    // Up to three participants are accepted, and the first one with another partid is the
    // opponent. Returning null instead of filtering keeps each row at the index of its event.
    if (!participants || participants.length > 3 || !opponent) return null
    return {
      teamMatch: {
        teamName: opponent.source?.nam || opponent.source?.sn || '',
        label: getVsWord(spid, opponent),
        tvs: formatTvChannels(tvs),
      },
      date: { value: formatStart(dt, timezone, BRIEF_DISPLAY_DATE) },
      time: { value: formatStart(dt, timezone, TIME_FORMAT) },
    }
  })

export const getLastResultMarks = (events: Maybe<readonly EventRecord[]>, partid: Maybe<number>): LastResultMark[] =>
  (events ?? []).map((event) => {
    // Events without the team aren't dropped here as they are in getTeamGameLogRows: wlp is looked
    // up in no rows, while the over/under letter still comes from the event. The marks thus stay
    // in step with the events.
    const team = event.participants?.find((participant) => participant.partid === partid)
    const { wlp } = getStatValuesBySelector(WLP_SELECTOR, team?.statisticsByGroups)
    return { wlp: toWlpLetter(wlp), overUnder: getOverUnder(event).wlp }
  })
