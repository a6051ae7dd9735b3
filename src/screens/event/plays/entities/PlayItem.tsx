/*
 * Draws one play as a row: logo, event type and clock above the description, and a score column
 * for each side at the right. The texts come from `getPlayLabels`; what is decided here is only
 * which styles fit them. `memo` compares the three props by identity, so a row is skipped only
 * while `play` and `event` stay the same objects.
 */
import { memo } from 'react'
import { StyleSheet, View } from 'react-native'
import type { PlayEntity } from '@/state/plays/playEntity'
import { hasTeamLogo } from '@/ui/kit/imageUrl'
import { ParticipantLogo } from '@/ui/components'
import { palette } from '@/ui/palette'
import { fs } from '@/ui/responsiveSize'
import { concatIds, PLAY } from '@/ui/testIds'
import { Text } from '@/ui/text'
import type { PlaysEvent } from '../playsEvent'
import { ScoreColumn } from '../ScoreColumn'
import { getPlayLabels } from './playLabels'

type PlayItemProps = { play: PlayEntity; event: PlaysEvent; isLast: boolean }

/** One play of basketball or hockey. Held back by `memo`: a new play moves the rows below it, which stay as they are. */
export const PlayItem = memo(function PlayItem({ play, event, isLast }: PlayItemProps) {
  const { image, isHome, clock, eventType, description, participantName, scores } = getPlayLabels(play, event)
  // The gap before the event type depends on the logo: none without an image, small beside a team
  // logo drawn at the fixed size, wider beside another image, which keeps the component's own
  // size.
  const hasLogo = hasTeamLogo(image)
  return (
    <View testID={concatIds(PLAY, play.id)} style={isLast ? styles.row : styles.separated}>
      <View style={styles.texts}>
        <View style={styles.header}>
          {image !== '' && (
            <ParticipantLogo
              image={image}
              isHome={isHome}
              participant={participantName}
              style={hasLogo ? styles.logo : undefined}
            />
          )}
          <Text bold size={14} style={image === '' ? styles.edge : hasLogo ? styles.close : styles.apart}>
            {eventType}
          </Text>
          <Text color="charcole">{clock}</Text>
        </View>
        <Text color="charcole">{description}</Text>
      </View>
      {scores.map(({ key, name, score }) => (
        <ScoreColumn key={key} title={name} score={score} />
      ))}
    </View>
  )
})

/**
 * A plain object, so that `separated` can spread it and differ from the last row by nothing but
 * its border.
 */
const row = { flexDirection: 'row', alignItems: 'center', paddingVertical: fs(10), width: '100%' } as const

const styles = StyleSheet.create({
  row,
  separated: { ...row, borderBottomWidth: fs(2), borderBottomColor: palette.seaShell },
  texts: { flex: 1, paddingRight: fs(8) },
  header: { flexDirection: 'row', alignItems: 'center', marginBottom: fs(4) },
  logo: { width: fs(45), height: fs(45) },
  edge: { marginRight: fs(8) },
  close: { marginLeft: fs(4), marginRight: fs(8) },
  apart: { marginLeft: fs(15), marginRight: fs(8) },
})
