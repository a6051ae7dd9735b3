/*
 * Turns the statistic rows of an American football game into drive entries grouped by quarter. The
 * rows are first split into team rows and play rows, with college names changed to the
 * professional ones, and the play rows are then gathered by `idty`. Drives are built in the order
 * of play, because a scoring drive is compared with the score that the last scoring drive left.
 * Deleted drives and those the chosen view leaves out are dropped after that pass; sorting and
 * grouping by quarter come last.
 */
import sortBy from 'lodash/sortBy'
import { groupByPath } from '../../core/collections'
import { isFinalStatus, isLiveStatus } from '../../core/eventStatus'
import { REGULATION_QUARTERS } from '../../core/football/live'
import { validateArguments } from '../../core/validation'
import { flag, list, record, recordArguments } from '../../core/schema'
import type { EventRecord, Maybe, ParticipantRecord, StatisticRow } from '../../wire'
import { makeStatReader, splitFootballRows, type FootballPlaysArguments } from './footballRows'
import { getDriveTitle } from './footballTitles'
import { getPeriodTitle } from './periodTitle'

export interface DriveScore {
  title: string
  score: string
  isScoringTeam: boolean
}

export interface FootballDriveEntry {
  id: string
  time: string
  title: string
  /** The away team first; null unless the drive scored. */
  scores: DriveScore[] | null
  /**
   * Comes from the first row that carries the `quarter` statistic; undefined if the drive has
   * none.
   */
  entgid: unknown
  isHome: Maybe<boolean>
  quarter: string
  /**
   * Blank unless both the play count and the gain are there. A gain of "0" is kept, since the
   * values are strings: "3 Plays, 0 Yards, 1:30".
   */
  subtitle: string
  imageurl: Maybe<string>
  participantName: Maybe<string>
  endReason: string
  isDeleted: boolean
  description: string
  isScoringDrive: boolean
  idty: number
}

export interface QuarterDrives {
  title: string
  drives: FootballDriveEntry[]
}

export interface FootballDrivesView {
  spid?: EventRecord['spid']
  drives: QuarterDrives[]
}

export interface FootballDrivesArguments extends FootballPlaysArguments {
  onlyScoring?: boolean
}

/**
 * Brings both statistics under the names that `buildFootballDrive` reads, so it needs no college
 * branch for them.
 */
const NCAAF_DRIVE_STAT_NAMES = { type: 'end_reason', alt_description: 'alt-description' }
const COIN_TOSS = 'cointoss'

interface DriveContext {
  /** The away team first. */
  participants: readonly ParticipantRecord[]
  findTeam: (alias: string) => ParticipantRecord | undefined
  isCollege: boolean
  onlyScoring: boolean
}

function buildFootballDrive(
  [idty, rows]: [string, StatisticRow[]],
  isCurrent: boolean,
  previousScores: DriveScore[] | null,
  { participants, findTeam, isCollege, onlyScoring }: DriveContext,
): FootballDriveEntry {
  const read = makeStatReader(rows)
  const isScoringDrive = read('scoring_drive') === 'true'
  const isShownByScore = onlyScoring && isScoringDrive
  const endReason = read('end_reason')

  const toScore = ({ ih, source }: ParticipantRecord): DriveScore => {
    const title = source?.abbr ?? ''
    const score = read(ih ? 'home_points' : 'away_points')
    const previous = previousScores?.find((entry) => entry.title === title)
    // The side whose points rose made the score: with 7-3 before and 7-10 now, 10 > 3 marks the
    // second team, while 7 > 7 leaves the first unmarked. Before any scoring drive the comparison
    // is with 0.
    return { title, score, isScoringTeam: Number(score) > Number(previous?.score ?? 0) }
  }
  const scores = isScoringDrive ? participants.map(toScore) : null

  const scoringTeam = scores?.find(({ isScoringTeam }) => isScoringTeam)
  // In the scoring view the entry goes to the team that got the points, which need not be the one
  // the rows name. Its abbreviation must then equal an alias from the team rows, or no team is
  // found.
  const team = findTeam(isShownByScore ? (scoringTeam?.title ?? '') : read('alias'))
  const playCount = read('play_count')
  const gain = read('gain')
  const time = read('duration')
  return {
    id: read('id'),
    time,
    title: getDriveTitle((isShownByScore && read('scoring_type')) || endReason, isCurrent, isCollege),
    scores,
    entgid: rows.find(({ stat }) => stat === 'quarter')?.entgid,
    isHome: team?.ih,
    quarter: read('quarter'),
    subtitle: playCount && gain ? `${playCount} Plays, ${gain} Yards, ${time}` : '',
    imageurl: team?.source?.imageurl,
    participantName: team?.source?.nam,
    endReason,
    isDeleted: read('deleted') === 'true',
    description: isScoringDrive ? read('alt-description') : '',
    isScoringDrive,
    idty: Number(idty),
  }
}

function buildDrives(rows: readonly StatisticRow[], isOver: boolean, context: DriveContext): FootballDriveEntry[] {
  // Whole-number identities come in rising order, which is the order of play.
  const rowsByDrive = Object.entries(groupByPath(rows, ['idty']))
  let previousScores: DriveScore[] | null = null
  let drives: FootballDriveEntry[] = []
  rowsByDrive.forEach((driveRows, index) => {
    const isCurrent = !isOver && index === rowsByDrive.length - 1
    const drive = buildFootballDrive(driveRows, isCurrent, previousScores, context)
    // A drive without a score hands on the earlier one, so the next comparison doesn't fall back
    // to 0.
    previousScores = drive.scores ?? previousScores
    // A drive that comes again under its own id is a correction.
    if (drive.id) drives = drives.filter(({ id }) => id !== drive.id)
    drives.push(drive)
  })
  return drives
}

/** The drives of an American football game by quarter; those of a live game run newest first within each. */
export const formatFootballDrives = validateArguments(
  recordArguments({
    event: record().required(),
    rawStatistics: list([record()]).required(),
    onlyScoring: flag().default(false),
  }),
)((args: FootballDrivesArguments): FootballDrivesView => {
  const { event, rawStatistics, onlyScoring = false } = args
  // The result has no `spid` here, which is why the view declares it optional.
  if (rawStatistics.length === 0) return { drives: [] }

  const { playRows, participants, findTeam, isCollege } = splitFootballRows(args, NCAAF_DRIVE_STAT_NAMES)
  // Done before grouping, so a group made of nothing but such rows never becomes a drive or takes
  // the place of the last one.
  const rows = isCollege ? playRows.filter(({ val }) => val !== COIN_TOSS) : playRows
  const context = { participants: sortBy(participants, ({ ih }) => (ih ? 1 : 0)), findTeam, isCollege, onlyScoring }
  // Filtering waits until the drives are built, since the running score and the corrections also
  // depend on drives that aren't shown. The full view asks for an end reason; the scoring view
  // does without it.
  const shown = buildDrives(rows, isFinalStatus(event.es), context).filter(
    ({ isDeleted, isScoringDrive, endReason }) => !isDeleted && (onlyScoring ? isScoringDrive : endReason),
  )
  // Negated identities put the newest first: 1, 2, 3 sort as -3, -2, -1. Whole-number quarters
  // still come out rising, because an object lists such keys in numeric order.
  const ordered = sortBy(shown, ({ idty }) => (isLiveStatus(event.es) ? -idty : idty))
  return {
    spid: event.spid,
    drives: Object.entries(groupByPath(ordered, ['quarter'])).map(([quarter, drives]) => ({
      title: getPeriodTitle(quarter, REGULATION_QUARTERS, 'QUARTER'),
      drives,
    })),
  }
})
