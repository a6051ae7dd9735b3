/*
 * Decides for each participant of an event whether its side carries a mark and which picture goes
 * with it. The participants are mapped one by one through a single decision, which takes its
 * possession test and its icon rules from tables keyed by sport id. A score type on either side
 * switches possession off for both, and the score or powerplay text then marks a side instead. A
 * separate step rewrites the football rows, turning the abbreviation of the team with the ball
 * into "home" or "away".
 */
import type { EventRecord, Maybe, ParticipantRecord } from 'corvane-data-formatter/wire'
import { isLive } from '../eventStatus'
import { AM_FOOTBALL, BASEBALL, HOCKEY, isFootball, TENNIS } from '../sports'
import { findStatistic, type StatisticRows } from '../statRows'
import {
  buildAmericanFootballCustomIcon,
  type CustomIconInput,
  hasFootballPosession,
  isEndQuarterWithoutInfo,
} from './americanFootball'
import { hasBaseballPossession, type PossessionContext } from './baseball'
import { buildHockeyCustomIcon } from './hockey'
import type { SidePicture } from './sidePictures'
import { hasTennisPosession } from './tennis'
import type { EventStatistic } from './types'

/** The mark beside a side: possession, service, at bat, or its last score. No picture shows while `iconName` is falsy. */
export interface TeamPossessionInfo {
  hasPossession: boolean
  iconName: SidePicture | '' | false
}

type PossessionTest = (isHome: Maybe<boolean>, rows: Maybe<StatisticRows>, context: PossessionContext) => boolean

/**
 * A sport without an entry, or a missing sport id, takes the default, which is the tennis test on
 * the `game_serving` row.
 */
export const POSSESSION_TEST_BY_SPID: Readonly<Record<number | string, PossessionTest>> = {
  [TENNIS]: hasTennisPosession,
  [BASEBALL]: hasBaseballPossession,
  [AM_FOOTBALL]: hasFootballPosession,
  default: hasTennisPosession,
}

/**
 * There is no default here: another sport can have possession and still get no picture from this
 * table.
 */
export const POSSESSION_ICON_BY_SPID: Readonly<Record<number, SidePicture>> = {
  [AM_FOOTBALL]: 'FootballLive',
  [BASEBALL]: 'BaseballLive',
  [TENNIS]: 'TennisLive',
}

type CustomIconBuilder = (input: CustomIconInput & { powerplay?: Maybe<string> }) => SidePicture | '' | false

/**
 * A picture from these builders goes before the plain one in POSSESSION_ICON_BY_SPID.
 */
export const CUSTOM_ICON_BUILDER_BY_SPID: Readonly<Record<number, CustomIconBuilder>> = {
  [HOCKEY]: buildHockeyCustomIcon,
  [AM_FOOTBALL]: buildAmericanFootballCustomIcon,
}

/**
 * Whole texts in lower case, since the text is lowered before the lookup. "powerplay" stands among
 * them because the strength text goes through the same check as the score type.
 */
export const POSSESSION_SCORE_TYPES = [
  'failed-conversion',
  'missed-extrapoint',
  'missed-fieldgoal',
  'conversion',
  'extrapoint',
  'touchdown',
  'fieldgoal',
  'powerplay',
  'safety',
]

interface TeamPossessionInput extends PossessionContext {
  ih?: Maybe<boolean>
  spid?: Maybe<number>
  isEventLive?: boolean
  isAmericanFootball?: boolean
  statisticsByGroups?: Maybe<StatisticRows>
}

export function getTeamPossessionInfo({
  ih,
  spid,
  partid,
  statistic,
  isEventLive,
  isAmericanFootball,
  statisticsByGroups,
}: TeamPossessionInput): TeamPossessionInfo {
  const { scoreChangeType = {}, strength = {}, quarter, minutes, seconds, yfg } = statistic ?? {}
  // Until the next play the side that scored stands out, not the one that has the ball.
  const isScorePending = Object.values(scoreChangeType).some(Boolean)
  const hasTest = POSSESSION_TEST_BY_SPID[spid as number] ?? POSSESSION_TEST_BY_SPID.default
  // While a score is pending the test doesn't run at all, so neither side has possession, whatever
  // the rows say.
  const hasPossession = !isScorePending && hasTest(ih, statisticsByGroups, { statistic, partid })

  // Both maps are keyed by the participant id as text. A side without an entry gets "", which
  // matches no score type.
  const scoreType = scoreChangeType[String(partid)] || ''
  const powerplay = strength[String(partid)] || ''
  // The score type wins over the strength: with "Touchdown" and "Powerplay" on the same side only
  // "touchdown" is looked up.
  const isMarked = POSSESSION_SCORE_TYPES.includes((scoreType || powerplay).toLowerCase())

  const showsPictures = isEventLive && !(isAmericanFootball && isEndQuarterWithoutInfo(quarter, minutes, seconds))
  const customIcon = CUSTOM_ICON_BUILDER_BY_SPID[spid as number]?.({ scoreType, hasPossession, powerplay, yfg })
  // False without possession, so a side that is only marked by its score gets a picture from the
  // custom builder or none.
  const sportIcon = hasPossession && POSSESSION_ICON_BY_SPID[spid as number]
  return {
    hasPossession: hasPossession || isMarked,
    iconName: showsPictures ? customIcon || sportIcon || '' : false,
  }
}

/**
 * Each participant is copied rather than changed, and a missing list gives an empty one.
 */
export const addPosessionToParticipant = <Participant extends ParticipantRecord>(
  participants: Maybe<readonly Participant[]>,
  statistic: Maybe<EventStatistic>,
  event: Maybe<Partial<EventRecord>>,
): (Participant & { teamInformation: TeamPossessionInfo })[] =>
  (participants ?? []).map((participant) => ({
    ...participant,
    teamInformation: getTeamPossessionInfo({
      ih: participant.ih,
      partid: participant.partid,
      spid: event?.spid,
      statistic,
      isEventLive: isLive(event?.es),
      isAmericanFootball: isFootball(event?.spid),
      statisticsByGroups: event?.statisticsByGroups,
    }),
  }))

const POSSESSION_GROUP = 'event-state-possession'
const findPossessionTeam = findStatistic({ grp: POSSESSION_GROUP, stat: ['team', 'alias'] })

/** Works out "home" or "away" from the abbreviation of the side that has the ball. */
export function fixFootballPosession<Rows extends Maybe<StatisticRows>>(
  event: Maybe<Partial<EventRecord>>,
  rows: Rows,
): Rows {
  // Missing rows go back as they came, so the caller keeps its null or undefined.
  if (!rows) return rows
  const team = findPossessionTeam(rows)
  const alias = team ? team.val : undefined
  // With "KC" in the team row and a home participant abbreviated "KC", the `team_side` row gets
  // "home". The comparison is exact, letter case included.
  const side = event?.participants?.find((participant) => participant.source?.abbr === alias)
  const val = side?.ih ? 'home' : 'away'
  return rows.map((row) =>
    row.grp === POSSESSION_GROUP && row.stat === 'team_side' ? { ...row, val } : row,
  ) as readonly unknown[] as Rows
}
