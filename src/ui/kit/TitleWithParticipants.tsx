/*
 * Draws a title between two participants, each with a logo, a name and, on request, an
 * abbreviation tag and a projected score. TitleWithParticipants passes its options unchanged to a
 * NameAndLogo for each participant, and the place in the array alone decides the side.
 */
import { StyleSheet, View } from 'react-native'

import { palette } from '../palette'
import { fs } from '../responsiveSize'
import { Text } from '../text'
import { AbbreviationTag } from './AbbreviationTag'
import { ParticipantLogo } from './ParticipantLogo'

/**
 * The name is read from one of two fields: name for players, participant for teams. Only the one
 * that isPlayer selects is used.
 */
type TitledParticipant = {
  participant?: string | null
  name?: string | null
  image?: string | null
  isHome?: boolean | null
  isDoubles?: boolean | null
  shortName?: string | null
  abbreviatedName?: string | null
  partid?: number | string | null
}

type Options = {
  isPlayer?: boolean
  /** Draws players' pictures as large as team logos, not as headshots. */
  isParticipantLogo?: boolean
  useBadge?: boolean
  /**
   * Keyed by partid. Number ids work too, because property keys become strings: partid 2 finds the
   * entry "2".
   */
  projectionScoreByPartid?: Readonly<Record<string, number | string | null | undefined>> | null
}

type TitleWithParticipantsProps = Options & { title?: string; participants: readonly TitledParticipant[] }

/** Heads a block with two sides: the title in the middle, a participant at either end. */
export function TitleWithParticipants({ title, participants, ...options }: TitleWithParticipantsProps) {
  // Only index 1 is aligned right, so the order of the array matters and isHome has no say in the
  // side.
  return (
    <View>
      <Text size={18} align="center" spacing={fs(2)} textTransform="uppercase" style={styles.title}>
        {title}
      </Text>
      <View style={styles.sides}>
        {participants.map((participant, index) => (
          <NameAndLogo key={index} participant={participant} isRight={index === 1} {...options} />
        ))}
      </View>
    </View>
  )
}

type NameAndLogoProps = Options & { participant: TitledParticipant; isRight: boolean }

function NameAndLogo(props: NameAndLogoProps) {
  const { participant, isRight, isPlayer, isParticipantLogo, useBadge, projectionScoreByPartid } = props
  const { image, isHome, isDoubles, shortName, abbreviatedName, partid } = participant
  // The chosen name also serves the logo, and the tag when abbreviatedName is empty. For doubles
  // the text below the logo is shortName instead.
  const shownName = isPlayer ? participant.name : participant.participant
  // A missing map or id gives undefined here, and no score is drawn. The later test is against
  // null and not for truth, so a score of 0 still appears.
  const score = projectionScoreByPartid?.[partid ?? '']
  return (
    <View style={isRight ? styles.right : styles.left}>
      <ParticipantLogo
        image={image}
        isHome={isHome}
        participant={shownName}
        style={isPlayer && !isParticipantLogo ? styles.headshot : styles.logo}
        boxStyle={null}
      />
      <Text size={13} align={isRight ? 'right' : 'left'} textTransform="uppercase" style={styles.name}>
        {isDoubles ? shortName : shownName}
      </Text>
      {useBadge && <AbbreviationTag isHome={isHome}>{abbreviatedName || shownName}</AbbreviationTag>}
      {score != null && <Text size={36}>{score}</Text>}
    </View>
  )
}

/**
 * The title is positioned absolutely and takes no height, so the logos start level with it at
 * either end. Both sides may shrink, which lets long names share the row.
 */
const styles = StyleSheet.create({
  title: { position: 'absolute', top: 0, left: 0, right: 0 },
  sides: { flexDirection: 'row', justifyContent: 'space-between' },
  left: { alignItems: 'flex-start', flexShrink: 1 },
  right: { alignItems: 'flex-end', flexShrink: 1 },
  logo: { width: fs(40), height: fs(40) },
  headshot: {
    width: fs(45),
    height: fs(45),
    borderRadius: fs(22.5),
    overflow: 'hidden',
    backgroundColor: palette.gallery,
  },
  name: { maxWidth: fs(200), marginTop: fs(4) },
})
