/*
 * Turns a game's flat statistic rows into one record for each drive, with its title, score and
 * team mark. splitTeamAliases gives the play rows and the lookups between teams and their letters,
 * groupByPlay gathers the statistics of each drive, and one ordered pass builds the records. That
 * pass carries along the scores of the last scoring drive to find out who scored next, so the sort
 * has to come before it.
 */
import type { StatisticRow } from 'corvane-data-formatter/wire'
import { isCollegeFootball, isFinal } from '@/rules'
import type { DriveKey } from '@/state/plays/loadEventPlays'
import type { PlaysEvent } from '../playsEvent'
import { groupByPlay, type PlayStatistics } from '../playStatistics'
import { splitTeamAliases } from './teamAliases'

interface TeamScore {
  /**
   * The team's letters, or empty where its id has none. Scores of two drives are matched by it.
   */
  title: string
  score: string
  /**
   * Whether its points went up since the last drive with scores.
   */
  isScoringTeam: boolean
}

export interface FootballDrive {
  id: string
  /** Its number in the game. */
  idty: number
  clock: string
  title: string
  subtitle: string
  description: string
  /** The away team's first; only after a drive that scored. */
  scores?: readonly TeamScore[]
  /** The key under which its plays are filed. */
  entgid?: DriveKey
  quarter: number
  endReason: string
  isDeleted: boolean
  isScoringDrive: boolean
  imageurl?: string
  isHome?: boolean
  participantName?: PlaysEvent['top']['participant']
}

/**
 * More than a text: toDriveSection compares titles with it to decide which drive starts open.
 */
export const CURRENT_DRIVE = 'CURRENT DRIVE'

/**
 * The college name of a statistic on the left, the name under which the code below reads it on the
 * right.
 */
const NCAAF_DRIVE_STAT_RENAMES = { type: 'end_reason', alt_description: 'alt-description' }

/**
 * Looked up in upper case with hyphens and underscores turned into spaces, so "missed_field_goal"
 * finds "Missed Field Goal". A new key has to be written in that form. A reason that isn't listed
 * becomes the title itself, in upper case.
 */
const DRIVE_TITLE_BY_END_REASON: Readonly<Record<string, string | undefined>> = {
  'EXTRA POINT': 'Extra Point',
  'FIELD GOAL': 'Field Goal',
  'MISSED EXTRA POINT': 'Missed Extra Point',
  'BLOCKED FIELD GOAL': 'Blocked Field Goal',
  'BLOCKED FIELDGOAL': 'BLOCKED FIELD GOAL',
  'MISSED EXTRAPOINT': 'MISSED EXTRA POINT',
  'MISSED FIELDGOAL': 'MISSED FIELD GOAL',
  'MISSED FIELD GOAL': 'Missed Field Goal',
  DOWNS: 'TURNOVER ON DOWNS',
}

/**
 * `isLast` stands for the last drive of a game that isn't final. In college football such a drive
 * is the current one whatever its reason, elsewhere only while its reason is UNKNOWN.
 */
function getDriveTitle(endReason: string, isLast: boolean, isCollege: boolean): string {
  const reason = endReason.toUpperCase()
  if (isLast && (isCollege || reason === 'UNKNOWN')) return CURRENT_DRIVE
  return DRIVE_TITLE_BY_END_REASON[reason.replace(/[-_]/g, ' ')] ?? reason
}

/** Whole numbers in order, then the other identities as they came. */
const toOrder = ({ idty }: PlayStatistics): number => (/^\d+$/.test(idty) ? Number(idty) : Infinity)
/**
 * Equal orders are caught first because Infinity minus Infinity is NaN. The 0 leaves two such
 * drives in the order they came, as the sort is stable.
 */
const compareDrives = (a: PlayStatistics, b: PlayStatistics): number =>
  toOrder(a) === toOrder(b) ? 0 : toOrder(a) - toOrder(b)

/** All drives of a game in order. With `onlyScoring` a drive bears the mark of the team that scored in it. */
export function formatFootballDrives(
  rows: readonly StatisticRow[],
  event: PlaysEvent,
  onlyScoring = false,
): FootballDrive[] {
  const isCollege = isCollegeFootball(event.lid)
  const { playRows, sideByAlias, aliasByPartid } = splitTeamAliases(rows, event)
  // In college football, rows with the value `cointoss` are dropped before the grouping, so they
  // take no part in any drive.
  const statistics = isCollege
    ? groupByPlay(
        playRows.filter(({ val }) => val !== 'cointoss'),
        NCAAF_DRIVE_STAT_RENAMES,
      )
    : groupByPlay(playRows)
  // The away team first, since Number(false) is 0 and Number(true) is 1.
  const teams = [event.top, event.bottom].sort((a, b) => Number(a.isHome) - Number(b.isHome))

  let lastScores: readonly TeamScore[] = []
  const readScores = ({ read }: PlayStatistics): TeamScore[] =>
    teams.map(({ partid, isHome }) => {
      const title = aliasByPartid.get(partid) ?? ''
      const score = read(isHome ? 'home_points' : 'away_points')
      const last = lastScores.find((each) => each.title === title)
      // After a 7-0 drive, one at 7-3 marks the home team, as 0 < 3, and not the away team, as 7 <
      // 7 fails. Before any scores are held, a team has scored if its points aren't "0".
      const isScoringTeam = lastScores.length ? Boolean(last && Number(last.score) < Number(score)) : score !== '0'
      return { title, score, isScoringTeam }
    })

  const drives = new Map<string, FootballDrive>()
  statistics.sort(compareDrives).forEach((drive, index) => {
    const { read } = drive
    const isScoringDrive = read('scoring_drive') === 'true'
    const teamScores = readScores(drive)
    const scores = isScoringDrive && teamScores.every(({ score }) => score) ? teamScores : undefined
    // Moved on only after readScores has compared with the old scores. A drive that lacks one of
    // the two scores leaves the earlier pair in force.
    if (scores) lastScores = scores

    const scoringTeam = scores?.find(({ isScoringTeam }) => isScoringTeam)?.title
    // With the filter on, a scoring drive bears the mark of the team whose points rose, which
    // needn't be the drive's own team: a defence can score too.
    const team = sideByAlias.get((onlyScoring && isScoringDrive ? scoringTeam : read('alias')) ?? '')
    const [playCount, gain] = [read('play_count'), read('gain')]
    const endReason = read('end_reason')
    const id = read('id')
    // A drive that comes again under its own id is a correction.
    drives.delete(id)
    // A Map keeps a repeated key in its old place. Because of the delete, the later record also
    // takes the later place.
    drives.set(id, {
      id,
      idty: Number(drive.idty),
      clock: read('clock'),
      title: getDriveTitle(endReason, index === statistics.length - 1 && !isFinal(event.status), isCollege),
      subtitle: playCount && gain ? `${playCount} Plays, ${gain} Yards, ${read('duration')}` : '',
      description: isScoringDrive ? read('alt-description') : '',
      scores,
      entgid: (drive.row('quarter')?.entgid as DriveKey | null | undefined) ?? undefined,
      quarter: Number(read('quarter')),
      endReason,
      isDeleted: read('deleted') === 'true',
      isScoringDrive,
      imageurl: team?.image,
      isHome: team?.isHome,
      participantName: team?.participant,
    })
  })
  return [...drives.values()]
}
