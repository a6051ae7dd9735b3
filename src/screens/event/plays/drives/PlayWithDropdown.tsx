/*
 * Draws the two kinds of football row: a drive that can be pressed, with an arrow for its open
 * state, and a single play indented beneath it. The open state is held by the caller, and a press
 * only reports the drive with the state it was drawn in. A closed drive has the separating line
 * under itself; an open one leaves it to its last play.
 */
import { memo } from 'react'
import type { Maybe } from 'corvane-data-formatter/wire'
import { StyleSheet, View } from 'react-native'
import { Touchable } from '@/ui/controls/Touchable'
import { palette } from '@/ui/palette'
import { fs } from '@/ui/responsiveSize'
import { concatIds, PLAY } from '@/ui/testIds'
import { Play } from '../Play'
import { TurningArrow } from '../TurningArrow'
import type { FootballDrive } from './formatFootballDrives'
import type { PlayDetail } from './formatFootballPlayDetails'

type DriveProps = {
  drive: FootballDrive
  isOpen: boolean
  spid: Maybe<number>
  /**
   * Takes the drive as an argument, so one handler can serve all rows. `memo` compares it by
   * identity, so a handler made anew lets the row render again.
   */
  onPress: (drive: FootballDrive, isOpen: boolean) => void
}

/** A drive, which opens onto its plays. Held back by `memo`: a new one moves the rows below it, which stay as they are. */
export const PlayWithDropdown = memo(function PlayWithDropdown({ drive, isOpen, spid, onPress }: DriveProps) {
  const { idty, title, clock, subtitle, description, scores, imageurl, isHome, participantName } = drive
  return (
    <Touchable
      testID={concatIds(PLAY, idty)}
      aria-expanded={isOpen}
      style={isOpen ? styles.drive : styles.separated}
      onPress={() => onPress(drive, isOpen)}
    >
      <View style={styles.arrow}>
        <TurningArrow key={idty} name="icon-chevron-right" size={12} isOpen={isOpen} turn={90} />
      </View>
      <Play
        spid={spid}
        title={title}
        clock={clock}
        subtitle={subtitle}
        description={description}
        scores={scores}
        imageurl={imageurl}
        isHome={isHome}
        name={participantName}
      />
    </Touchable>
  )
})

type DrivePlayProps = { play: PlayDetail; isLast: boolean; spid: Maybe<number> }

/**
 * A play under an open drive. It passes Play no image, name or scores, as the drive above already
 * bears them.
 */
export const DrivePlay = memo(function DrivePlay({ play, isLast, spid }: DrivePlayProps) {
  const { idty, title, clock, subtitle, description } = play
  return (
    <View testID={concatIds(PLAY, idty)} style={isLast ? styles.lastPlay : styles.play}>
      <Play isItem spid={spid} title={title} clock={clock} subtitle={subtitle} description={description} />
    </View>
  )
})

/**
 * Sets the height of the arrow's box only. The logo itself is drawn by Play, so a change of its
 * size there doesn't reach this value.
 */
const LOGO = fs(35)

const drive = { flexDirection: 'row', paddingVertical: fs(16) } as const
const play = { paddingLeft: fs(20), marginBottom: fs(8) } as const
/**
 * Shared by a closed drive and a last play, so the line that ends a drive looks the same in both
 * states.
 */
const separator = { borderBottomWidth: fs(1), borderBottomColor: palette.iron } as const

const styles = StyleSheet.create({
  drive,
  separated: { ...drive, ...separator },
  play,
  lastPlay: { ...play, ...separator },
  // In the middle of the line that the logo and the title make.
  arrow: { width: fs(12), height: LOGO, marginRight: fs(8), alignItems: 'center', justifyContent: 'center' },
})
