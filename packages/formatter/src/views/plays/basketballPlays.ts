/*
 * Supplies the basketball rules for the shared builder of plays by period. One rule merges
 * statistic rows into a play one at a time, collecting its period, points, title and description.
 * Another walks through the plays and carries the score along, using the service's count where
 * there is one and adding made points where there is none. College games differ in two ways: their
 * periods are halves, and their plays name the team by another statistic.
 */
import { REGULATION_QUARTERS } from '../../core/football/live'
import type { OrderedParticipant } from '../../core/participants'
import { BASKETBALL_PLAY_LABELS, BASKETBALL_PLAY_OVERTIME_HALF, SHOT_LOCATION_LABELS } from '../../core/playLabels'
import { isCollegeBasketball } from '../../core/sports'
import type { Maybe } from '../../wire'
import { buildPeriodPlaysView, type PeriodPlay, type PeriodPlaysView, type PeriodSportRules } from './periodPlays'
import { getPeriodTitle } from './periodTitle'
import type { PlaysArguments, PlayScore } from './playTypes'

const REGULATION_HALVES = BASKETBALL_PLAY_OVERTIME_HALF - 1

/**
 * Whichever of the two a play carries becomes its `period`.
 */
const PERIOD_STATS = ['quarter', 'half']
const MADE_STATS = ['fieldgoal_made', 'freethrow_made']
const POINTS_STATS = ['fieldgoal_points', 'freethrow_points']

/** "#23 makes a jump shot in the paint": the number and the place go around the text once both texts are there. */
function formatDescription(play: PeriodPlay): void {
  const { description, player_jersey_number: jersey, location_action_area: area } = play
  // This runs after each merged row, so the flag is needed: without it every further row would put
  // another "#23" in front.
  if (play.descriptionFormatted || !description || !jersey) return
  play.description = `#${jersey} ${description} ${SHOT_LOCATION_LABELS[String(area)] ?? ''}`
  play.descriptionFormatted = true
}

function mergeBasketballRow(play: PeriodPlay, stat: string, value: string): void {
  play[stat] = value
  if (PERIOD_STATS.includes(stat)) play.period = value
  // Set to true but not back, so a "false" for the other kind of shot can't undo it.
  if (MADE_STATS.includes(stat) && value === 'true') play.goal_made = true
  // A value that isn't a number counts as 0, which keeps NaN out of the running score.
  if (POINTS_STATS.includes(stat)) play.points_made = Number(value) || 0
  if (stat === 'event_type' && value) play.title = BASKETBALL_PLAY_LABELS[value] ?? ''
  formatDescription(play)
}

/**
 * Accepts an exact match of any of the four names or a part of the two longer ones; the first
 * participant that fits wins. The name must not be empty, since an empty text is part of every
 * name.
 */
function findTeam(participants: readonly OrderedParticipant[], name: string): OrderedParticipant | undefined {
  return participants.find(({ source }) => {
    const { nn, nam, abbr, sn } = source ?? {}
    return [nn, nam, abbr, sn].includes(name) || nam?.includes(name) || nn?.includes(name)
  })
}

/** The service counts the points, but not in every play; between its counts they are added up. */
function addBasketballScores(
  plays: readonly PeriodPlay[],
  participants: readonly OrderedParticipant[],
  lid: Maybe<number>,
): PeriodPlay[] {
  let scores: PlayScore[] = []
  return plays.map((play) => {
    const teamName = isCollegeBasketball(lid) ? play.attribution_market : play.attribution_name
    // A play without a team, such as one between possessions, shows the score as it stands and
    // gets no team fields.
    if (!teamName) return { ...play, scores }

    const team = findTeam(participants, String(teamName))
    const previous = scores
    scores = participants.map((participant, side) => {
      const counted = Number(participant.ih ? play.home_points : play.away_points)
      const made = participant === team && play.goal_made ? Number(play.points_made) : 0
      // From 10, a made shot of 2 gives 12 if the play has no count. If it has a count of 12, that
      // is taken as it is, and the 2 isn't added again. A count of 0 falls through to the sum as
      // well.
      return { title: participant.source?.abbr ?? '', score: counted || Number(previous[side]?.score ?? 0) + made }
    })
    return {
      ...play,
      scores,
      imageurl: team?.source?.imageurl ?? '',
      participantName: team?.source?.nam,
      isHome: team?.ih,
    }
  })
}

const BASKETBALL_RULES: PeriodSportRules = {
  blankPlay: { goal_made: false, points_made: 0 },
  mergeRow: mergeBasketballRow,
  // A play needs a period to be kept, as well as a truthy `act`.
  isKept: ({ act, period }) => act && Boolean(period),
  addScores: addBasketballScores,
  // The number of regulation periods goes along with the name, because college games have halves
  // and the others quarters.
  getPeriodLabel: (period, lid) =>
    isCollegeBasketball(lid)
      ? getPeriodTitle(period, REGULATION_HALVES, 'half')
      : getPeriodTitle(period, REGULATION_QUARTERS, 'quarter'),
  sortsPeriods: true,
}

export const buildBasketballPlaysView = (args: PlaysArguments): PeriodPlaysView =>
  buildPeriodPlaysView(args, BASKETBALL_RULES)
