/*
 * Lays out one at-bat as a row, by mapping its fields onto the shared Play component and adding
 * the worded count and a diamond with the occupied bases. `memo` compares props by identity, so a
 * row is spared a render only while it is handed the same `atBat` object.
 */
import { memo } from 'react'
import type { Maybe } from 'corvane-data-formatter/wire'
import { StyleSheet, View } from 'react-native'
import { BaseballDiamondIcon } from '@/ui/components'
import { palette } from '@/ui/palette'
import { fs } from '@/ui/responsiveSize'
import { concatIds, PLAY } from '@/ui/testIds'
import { Play } from '../Play'
import { getCountText } from './countText'
import type { BaseballPlay } from './formatBaseBallPlays'

type BaseballPlayItemProps = {
  /**
   * `scores` is optional here, though BaseballPlay demands it, so an at-bat without a running
   * score can be drawn too.
   */
  atBat: Omit<BaseballPlay, 'scores'> & Partial<BaseballPlay>
  spid?: Maybe<number>
  isLast?: boolean
}

/** One at-bat. Held back by `memo`: a new one moves the rows below it, which stay as they are. */
export const BaseballPlayItem = memo(function BaseballPlayItem({ atBat, spid, isLast }: BaseballPlayItemProps) {
  const { idty, title, description, imageurl, shortName, isScoringPlay, scores, shortNamesParticipants } = atBat
  const { onFirstBase, onSecondBase, onThirdBase } = atBat
  return (
    <View testID={concatIds(PLAY, idty)} style={isLast ? styles.row : styles.separated}>
      <Play
        spid={spid}
        title={title}
        subtitle={getCountText(atBat)}
        description={description}
        imageurl={imageurl}
        name={shortName}
        isScoringPlay={isScoringPlay}
        scores={scores}
        shortNamesParticipants={shortNamesParticipants}
        ExtraInfo={
          <BaseballDiamondIcon
            onFirstBase={onFirstBase}
            onSecondBase={onSecondBase}
            onThirdBase={onThirdBase}
            diamondStyle={styles.diamond}
          />
        }
      />
    </View>
  )
})

/**
 * Both row styles spread this, so a last row differs from the others only by its missing line. A
 * caller that doesn't pass `isLast` gets the line under each row.
 */
const row = { paddingTop: fs(15), paddingBottom: fs(25), marginBottom: fs(8) } as const

const styles = StyleSheet.create({
  row,
  separated: { ...row, borderBottomWidth: fs(1), borderBottomColor: palette.seaShell },
  diamond: { width: 40, height: 40, marginTop: -fs(5) },
})
