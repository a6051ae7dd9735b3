/*
 * Turns the statistic rows of single football plays into titled records, filed under the drive
 * they belong to. The rows are split by drive before groupByPlay gathers the statistics of each
 * play, and toPlayDetail then words them. College data names some statistics differently and shows
 * an incomplete pass in another way, so the league is asked once and the answer passed down.
 */
import type { StatisticRow } from 'corvane-data-formatter/wire'
import { getOrdinal, isCollegeFootball } from '@/rules'
import type { PlaysEvent } from '../playsEvent'
import { groupByPlay, type PlayStatistics, type ReadStatistic } from '../playStatistics'
import { splitTeamAliases } from './teamAliases'

/** One play within a drive. */
export interface PlayDetail {
  idty: string
  title: string
  subtitle: string
  description: string
  clock: string
  /** The letters of the team that had the ball. */
  alias: string
}

/**
 * College names on the left, the names read below on the right. They apply to plays only; drives
 * have their own renames.
 */
const NCAAF_PLAY_STAT_RENAMES = { yard_line: 'yardline', summary: 'alt-description' }

/**
 * These three lists are matched letter by letter, unlike the table below, so another spelling
 * needs an entry of its own.
 */
const PERIOD_END_TYPES = ['period_end', 'game_over', 'quarterend', 'gameover']
const EXTRA_POINT_TYPES = ['extra_point', 'extrapoint', 'Extra_Point', 'extra point']
const FIELD_GOAL_TYPES = ['field_goal', 'fieldgoal', 'Field_Goal', 'field goal']

/**
 * Looked up in upper case with hyphens and underscores as spaces: "blocked_field_goal" finds
 * "Blocked Field Goal".
 */
const PLAY_TITLE_BY_TYPE: Readonly<Record<string, string | undefined>> = {
  SAFETY: 'SAFETY',
  KICK: 'KICKOFF',
  'MISSED EXTRA POINT': 'Missed Extra Point',
  'BLOCKED FIELD GOAL': 'Blocked Field Goal',
  'BLOCKED FIELDGOAL': 'Blocked Field Goal',
  'MISSED FIELDGOAL': 'Missed Field Goal',
  'MISSED EXTRAPOINT': 'Missed Extra Point',
  'MISSED FIELD GOAL': 'Missed Field Goal',
}

/**
 * The first rule that fits gives the title, so their order matters. TOUCHDOWN is given to any
 * scoring play that is still left, so safeties, extra points, conversions and field goals have to
 * be dealt with before it.
 */
function getPlayTitle(read: ReadStatistic, isCollege: boolean): string {
  const type = read('type')
  const description = read('alt-description')
  const yards = read('yards')
  const isScoring = read('scoring_play') === 'true'

  const known = PLAY_TITLE_BY_TYPE[type.replace(/[-_]/g, ' ').toUpperCase()]
  if (known) return known
  // The description becomes the title here, and toPlayDetail empties the description of such a
  // play, so the text doesn't show twice.
  if (PERIOD_END_TYPES.includes(type)) return description
  if (read('sack_yards')) return `${read('sack_yards')} Yard Sack`
  if (EXTRA_POINT_TYPES.includes(type)) {
    return isScoring && !description.includes('incomplete') ? 'EXTRA POINT GOOD' : 'EXTRA POINT NO GOOD'
  }
  if (type === 'conversion') return isScoring ? '2PT CONVERSION' : '2PT CONVERSION FAILED'
  if (FIELD_GOAL_TYPES.includes(type)) return isScoring ? 'Field Goal' : 'Missed Field Goal'
  if (isScoring) return 'TOUCHDOWN'
  // College football tells an incomplete pass by its description, the other leagues by missing
  // yards. The yards are text, so "0" counts as present: such a pass is titled "0 YARDS pass".
  if (type === 'pass' && (isCollege ? description.includes('incomplete') : !yards)) return 'PASS INCOMPLETE'
  return yards && (type === 'rush' || type === 'pass') ? `${yards} YARDS ${type}` : type
}

function getPlaySubtitle(read: ReadStatistic): string {
  const place = `${read('side')} ${read('yardline')}`
  if (['KICKOFF', 'KICK'].includes(read('type').toUpperCase())) return `Kickoff from ${place}`
  const down = read('down')
  // Without a down, or with a down of 0, there is no subtitle.
  return Number(down) ? `${getOrdinal(down)} and ${read('yfd')} at ${place}` : ''
}

function toPlayDetail({ idty, read }: PlayStatistics, isCollege: boolean): PlayDetail {
  const isPeriodEnd = PERIOD_END_TYPES.includes(read('type'))
  const clock = read('clock')
  const text = read('alt-description')
  return {
    idty,
    clock,
    title: getPlayTitle(read, isCollege),
    subtitle: isPeriodEnd ? '' : getPlaySubtitle(read),
    description: isPeriodEnd ? '' : isCollege ? `(${clock}) ${text}` : text,
    alias: read('alias'),
  }
}

/**
 * The identities are text, so they are compared as numbers: otherwise "10" would come before "9".
 */
const byNumber = (a: PlayDetail, b: PlayDetail): number => Number(a.idty) - Number(b.idty)

/** The plays within the drives, by the drive's key, the first play first. */
export function formatFootballPlayDetails(rows: readonly StatisticRow[], event: PlaysEvent): Map<string, PlayDetail[]> {
  const isCollege = isCollegeFootball(event.lid)
  const rowsByDrive = new Map<string, StatisticRow[]>()
  for (const row of splitTeamAliases(rows, event).playRows) {
    // Made into text because listDrives looks the plays up by the text of a drive's `entgid`. Both
    // sides have to build the key in the same way.
    const drive = String(row.entrid)
    const held = rowsByDrive.get(drive)
    if (held) held.push(row)
    else rowsByDrive.set(drive, [row])
  }
  const renames = isCollege ? NCAAF_PLAY_STAT_RENAMES : {}
  return new Map(
    [...rowsByDrive].map(([drive, driveRows]) => [
      drive,
      groupByPlay(driveRows, renames)
        .map((play) => toPlayDetail(play, isCollege))
        .sort(byNumber),
    ]),
  )
}
