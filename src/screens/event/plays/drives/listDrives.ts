/*
 * Turns drives and their loaded plays into the flat rows of a list, and holds the rules for which
 * drives show and how their sections are keyed. Drives pass through filterDrives first; listDrives
 * then orders them, puts a title before each quarter, and adds the plays or a loading row after
 * each open drive. Row keys are built from quarter, drive and play numbers and not from positions,
 * so a row keeps its key when others come before it.
 */
import { getNBAandAmericanFootballTime, LIVE_OR_DELAYED_STATUS } from '@/rules'
import type { DriveKey } from '@/state/plays/loadEventPlays'
import type { Section } from '../openSections'
import type { PlaysEvent } from '../playsEvent'
import { CURRENT_DRIVE, type FootballDrive } from './formatFootballDrives'
import type { PlayDetail } from './formatFootballPlayDetails'

export type DriveListRow =
  | { kind: 'quarter'; key: string; title: string }
  | { kind: 'drive'; key: string; drive: FootballDrive; isOpen: boolean }
  | { kind: 'drivePlay'; key: string; play: PlayDetail; isLast: boolean }
  | { kind: 'loading'; key: string }

/** The current drive stands open, and stays so when it ends. */
export const toDriveSection = ({ idty, title }: FootballDrive): Section => ({
  key: `drive ${idty}`,
  startsOpen: title === CURRENT_DRIVE,
})

export function getQuarterTitle(quarter: number): string {
  // The clock is a fixed filler, as the title uses only the period and whether it is overtime.
  // `trim` removes the space that is left when an overtime has an empty period.
  const { isOvertime, period } = getNBAandAmericanFootballTime({ period: quarter, minutes: '1', seconds: '0' })
  return isOvertime ? `OVERTIME ${period}`.trim() : `${period} QUARTER`
}

/**
 * The normal view asks for an end reason, the scoring view for a scoring drive instead. `quarter >
 * 0` also drops a quarter that isn't a number, since NaN fails every comparison.
 */
export const filterDrives = (drives: readonly FootballDrive[], onlyScoring: boolean): FootballDrive[] =>
  drives.filter(
    ({ isDeleted, isScoringDrive, endReason, quarter }) =>
      !isDeleted && quarter > 0 && (onlyScoring ? isScoringDrive : endReason),
  )

interface DriveList {
  drives: readonly FootballDrive[]
  playsByDrive: ReadonlyMap<string, readonly PlayDetail[]>
  open: Readonly<Record<string, boolean>>
  loadingDetails: readonly DriveKey[]
  status: PlaysEvent['status']
}

/** One item for each row: quarters, their drives, the plays of open drives. In a live game the newest stands first. */
export function listDrives({ drives, playsByDrive, open, loadingDetails, status }: DriveList): DriveListRow[] {
  // A delayed game is ordered like a live one.
  const direction = LIVE_OR_DELAYED_STATUS.includes(status ?? '') ? -1 : 1
  const ordered = [...drives].sort((a, b) => direction * (a.quarter - b.quarter || a.idty - b.idty))
  const rows: DriveListRow[] = []
  // filterDrives keeps only quarters above 0, so the first drive always differs from this and gets
  // its title.
  let quarter = 0
  for (const drive of ordered) {
    if (drive.quarter !== quarter) {
      quarter = drive.quarter
      rows.push({ kind: 'quarter', key: `quarter ${quarter}`, title: getQuarterTitle(quarter) })
    }
    const { key } = toDriveSection(drive)
    rows.push({ kind: 'drive', key, drive, isOpen: open[key] })
    if (!open[key]) continue
    const plays = playsByDrive.get(String(drive.entgid)) ?? []
    const isLoading = drive.entgid !== undefined && loadingDetails.includes(drive.entgid)
    // Only for a drive with no plays yet: plays that are already there stay in sight while they
    // load again.
    if (!plays.length && isLoading) rows.push({ kind: 'loading', key: `loading ${key}` })
    // The plays come oldest first. `reverse` changes an array in place, so it works on a copy and
    // leaves the one in the map alone.
    const shown = direction < 0 ? [...plays].reverse() : plays
    shown.forEach((play, place) => {
      // `place` counts in the order shown, so in a live game the last row is the drive's oldest
      // play.
      rows.push({ kind: 'drivePlay', key: `${key} ${play.idty}`, play, isLast: place === plays.length - 1 })
    })
  }
  return rows
}
