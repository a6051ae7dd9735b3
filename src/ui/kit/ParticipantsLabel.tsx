/*
 * Draws a title over two teams set at opposite ends of a row. Both teams go through one component
 * that takes its data from the side object and mirrors the alignment for the right one. The memo
 * compares left and right by identity, so callers gain from it only if they keep those objects
 * between renders.
 */
import { memo } from 'react'
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'

import { fs } from '../responsiveSize'
import { Text } from '../text'
import { AbbreviationTag } from './AbbreviationTag'
import { NewParticipantLogo } from './NewParticipantLogo'

type Side = {
  name?: string | null
  /** What a badge's initials are taken from, where that isn't the name. */
  participant?: string | null
  image?: string | null
  /**
   * Passed on to the badge and the abbreviation tag. It is independent of the side on which the
   * team stands.
   */
  isHome?: boolean | null
  abbreviated?: string | null
}

type ParticipantsLabelProps = { left: Side; right: Side; title?: string; style?: StyleProp<ViewStyle> }

/** Heads a section that compares two teams: a logo at either end, the title between them. */
export const ParticipantsLabel = memo(function ParticipantsLabel({
  left,
  right,
  title,
  style,
}: ParticipantsLabelProps) {
  return (
    <View style={style}>
      <Text size={18} spacing={2} align="center" textTransform="uppercase" style={styles.title}>
        {title}
      </Text>
      <View style={styles.sides}>
        <Participant {...left} />
        <Participant {...right} isRight />
      </View>
    </View>
  )
})

/**
 * The name stands in only where participant is undefined; an explicit null is passed on as null.
 * An empty or missing abbreviation draws no tag.
 */
function Participant({ name, participant = name, image, isHome, abbreviated, isRight }: Side & { isRight?: boolean }) {
  return (
    <View style={isRight ? styles.right : styles.left}>
      <NewParticipantLogo image={image} isHome={isHome} participant={participant} style={styles.logo} />
      <Text size={14} textTransform="uppercase" align={isRight ? 'right' : 'left'}>
        {name}
      </Text>
      {abbreviated ? <AbbreviationTag isHome={isHome}>{abbreviated}</AbbreviationTag> : null}
    </View>
  )
}

/**
 * The title is taken out of the flow, so it adds no height and lies level with the logos. Both
 * sides may shrink, which makes long names wrap.
 */
const styles = StyleSheet.create({
  title: { position: 'absolute', top: 0, left: 0, right: 0 },
  sides: { flexDirection: 'row', justifyContent: 'space-between' },
  left: { alignItems: 'flex-start', flexShrink: 1 },
  right: { alignItems: 'flex-end', flexShrink: 1 },
  logo: { width: fs(40), height: fs(40), borderRadius: fs(20), marginBottom: fs(4) },
})
