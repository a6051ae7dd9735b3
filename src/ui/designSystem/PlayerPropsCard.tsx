/*
 * Draws a player as a wide card that works as one button: a headshot, the name with a line under
 * it, and the number of props to view. The middle part takes the free width, which pushes that
 * number to the right edge.
 */
import { StyleSheet, View } from 'react-native'

import { Headshot } from '../controls/Headshot'
import { Touchable } from '../controls/Touchable'
import { palette } from '../palette'
import { fs, wp } from '../responsiveSize'
import { PLAYER_CONTAINER } from '../testIds'
import { Text } from '../text'

type PlayerPropsCardProps = {
  title?: string | null
  subtitle?: string | null
  image?: string | null
  /** The player's injury matters most. */
  isHighestPriority?: boolean
  /** How many prop markets the player has. */
  props?: number
  onPress?: () => void
}

/**
 * The count is renamed because props would read as the component's own props. It picks the noun
 * too: 1, also the default, gives 'VIEW 1 PROP' and 4 gives 'VIEW 4 PROPS'.
 */
export function PlayerPropsCard({
  title,
  subtitle,
  image,
  isHighestPriority,
  props: count = 1,
  onPress,
}: PlayerPropsCardProps) {
  return (
    <Touchable style={styles.card} onPress={() => onPress?.()} testID={PLAYER_CONTAINER}>
      <Headshot size={35} image={image} highlight={isHighestPriority} />
      <View style={styles.player}>
        <View style={styles.texts}>
          <Text bolder size={14} lineHeight={16} numberOfLines={1} ellipsizeMode="tail">
            {title}
          </Text>
          <Text lineHeight={16}>{subtitle}</Text>
        </View>
      </View>
      <Text bolder size={14} color="deepSkyBlue">{`VIEW ${count} ${count > 1 ? 'PROPS' : 'PROP'}`}</Text>
    </Touchable>
  )
}

/**
 * The name has one line and at most 140 points, and ends in an ellipsis beyond that.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    width: '100%',
    // Small phones have less room between the margins.
    minWidth: Math.min(fs(334), wp(100) - fs(32)),
    paddingVertical: fs(17),
    paddingHorizontal: fs(12),
    borderRadius: fs(12),
    borderWidth: fs(1),
    borderColor: palette.alto,
    backgroundColor: palette.white,
  },
  player: { flex: 1, marginLeft: fs(15), marginRight: fs(8) },
  texts: { maxWidth: fs(140) },
})
