/*
 * Shows football drives by quarter and, under each open drive, the plays loaded for it. Drives and
 * play details come in as separate statistic rows; each kind is formatted on its own, and
 * listDrives joins them by the drive's key. Pressing a drive flips its open state and, on opening,
 * asks for its plays, which appear once `playDetails` holds them.
 */
import { useState } from 'react'
import type { EventGridRow } from '@/rules'
import type { DriveKey } from '@/state/plays/loadEventPlays'
import { LoadingContent } from '@/ui/components'
import { EmptyStatePlayByPlay } from '../EmptyStatePlayByPlay'
import { useOpenSections } from '../openSections'
import { PlayList, type PlayPage } from '../PlayList'
import { usePlaysEvent } from '../playsEvent'
import { ScoringSwitch } from '../ScoringSwitch'
import { SectionTitle } from '../SectionTitle'
import type { OldPlays } from '../usePlayByPlay'
import { formatFootballDrives, type FootballDrive } from './formatFootballDrives'
import { formatFootballPlayDetails } from './formatFootballPlayDetails'
import { filterDrives, listDrives, toDriveSection, type DriveListRow } from './listDrives'
import { DrivePlay, PlayWithDropdown } from './PlayWithDropdown'

type FootballPlaysProps = OldPlays & {
  event: EventGridRow
  page: PlayPage
  /** Loads the plays of a drive. */
  getPlayDetails: (drive: DriveKey) => unknown
}

/** The drives of a game by quarter, each opening onto its plays. */
export function FootballPlays({ event: formattedEvent, page, getPlayDetails, ...held }: FootballPlaysProps) {
  const event = usePlaysEvent(formattedEvent)
  const { spid, status } = event
  const [onlyScoring, setOnlyScoring] = useState(false)
  // The filter is needed here as well as in filterDrives, since it changes which team's mark a
  // scoring drive bears.
  const drives = formatFootballDrives(held.plays, event, onlyScoring)
  const playsByDrive = formatFootballPlayDetails(held.playDetails, event)
  const shown = filterDrives(drives, onlyScoring)
  // The section keys come from toDriveSection here, in `onPress` and in listDrives, so all three
  // mean the same entry of `open`.
  const { open, toggle } = useOpenSections(shown.map(toDriveSection))

  const onPress = (drive: FootballDrive, isOpen: boolean) => {
    // `isOpen` is the state before the press, so plays are asked for on opening and not on
    // closing. A drive without a key still opens, but there is nothing to ask for.
    if (!isOpen && drive.entgid !== undefined) getPlayDetails(drive.entgid)
    toggle(toDriveSection(drive).key)
  }
  const renderRow = ({ item }: { item: DriveListRow }) => {
    switch (item.kind) {
      case 'quarter':
        return <SectionTitle title={item.title} size={16} />
      case 'drive':
        return <PlayWithDropdown drive={item.drive} isOpen={item.isOpen} spid={spid} onPress={onPress} />
      case 'drivePlay':
        return <DrivePlay play={item.play} isLast={item.isLast} spid={spid} />
      case 'loading':
        return <LoadingContent />
    }
  }
  // Looks at the drives before filterDrives, so a filter that leaves no rows doesn't take away the
  // switch that undoes it. Loaded plays count too, even where no drive has come.
  const hasPlays = drives.length > 0 || playsByDrive.size > 0
  return (
    <PlayList
      page={page}
      rows={listDrives({ ...held, drives: shown, playsByDrive, open, status })}
      renderRow={renderRow}
      loading={held.loading}
      header={hasPlays ? <ScoringSwitch onlyScoring={onlyScoring} onChange={setOnlyScoring} /> : undefined}
      empty={hasPlays ? undefined : <EmptyStatePlayByPlay spid={spid} />}
    />
  )
}
