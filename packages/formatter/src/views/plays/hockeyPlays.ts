/*
 * Supplies the hockey rules to the shared builder of period plays. That builder merges the rows
 * into plays, drops those without a period and sorts the rest before it asks for scores, so the
 * running score here follows the order of play. Labels then gather the plays into periods,
 * overtime and shootout.
 */
import { getOrdinal } from '../../core/numbers'
import type { OrderedParticipant } from '../../core/participants'
import { HOCKEY_PLAY_LABELS, HOCKEY_PLAY_OVERTIME_PERIOD, HOCKEY_PLAY_SHOOTOUT_PERIOD } from '../../core/playLabels'
import { buildPeriodPlaysView, type PeriodPlay, type PeriodPlaysView, type PeriodSportRules } from './periodPlays'
import type { PlaysArguments } from './playTypes'

const UNKNOWN_SCORE = 'N/A'
const FIRST_SCORE = '0-0'

/** The title goes by the event type that an earlier row brought. */
function mergeHockeyRow(play: PeriodPlay, stat: string, value: string): void {
  play.title = play.event_type ? HOCKEY_PLAY_LABELS[play.event_type] : ''
  play[stat] = value
}

function findLogo(participants: readonly OrderedParticipant[], name: PeriodPlay['attribution_name']): string {
  // Without this, an undefined name would match a team that lacks one of the three names.
  if (!name) return ''
  const team = participants.find(({ source }) => [source?.nn, source?.nam, source?.abbr].includes(name))
  return team?.source?.imageurl ?? ''
}

/** The service writes the home score first. A play without one of its own keeps the last that was known. */
function addHockeyScores(plays: readonly PeriodPlay[], participants: readonly OrderedParticipant[]): PeriodPlay[] {
  const [away, home] = participants
  let running = FIRST_SCORE
  return plays.map((play) => {
    // The last known score lives outside the callback and passes from play to play: "N/A", "2-1",
    // "N/A" give "0-0", "2-1", "2-1".
    if (play.score && play.score !== UNKNOWN_SCORE) running = String(play.score)
    // "2-1" means 2 for the home team and 1 for the away team; the list below turns that round to
    // away 1, home 2.
    const [homeScore, awayScore] = running.split('-')
    return {
      ...play,
      score: running,
      scores: [
        { title: away?.source?.abbr ?? '', score: awayScore },
        { title: home?.source?.abbr ?? '', score: homeScore },
      ],
      imageurl: findLogo(participants, play.attribution_name),
    }
  })
}

function getHockeyPeriodLabel(period: number): string {
  // Must be asked first: the shootout's number also lies above the overtime limit, so it would
  // otherwise be labelled OVERTIME.
  if (period === HOCKEY_PLAY_SHOOTOUT_PERIOD) return 'Shootout'
  return period >= HOCKEY_PLAY_OVERTIME_PERIOD ? 'OVERTIME' : `${getOrdinal(period)} Period`
}

const HOCKEY_RULES: PeriodSportRules = {
  mergeRow: mergeHockeyRow,
  isKept: ({ period }) => Boolean(period),
  addScores: addHockeyScores,
  getPeriodLabel: getHockeyPeriodLabel,
}

const isScoringPlay = ({ is_scoring_play }: PeriodPlay): boolean => is_scoring_play === 'true'

/**
 * The extra rule narrows the listed plays alone. Scores are worked out before it applies, and
 * `totalPlays` and `entities` still count the plays it hides.
 */
export const buildHockeyPlaysView = (args: PlaysArguments): PeriodPlaysView =>
  buildPeriodPlaysView(args, args.onlyScoring ? { ...HOCKEY_RULES, isListed: isScoringPlay } : HOCKEY_RULES)
