import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native'
import { Touchable, type TouchableProps } from '../controls/Touchable'
import { PlainView } from '../kit/PlainView'
import { FavoriteStar } from './FavoriteStar'

type StarredGameProps = TouchableProps & {
  eid: number
  /** The game's start. */
  date: number
  starSize: number
  /** Where the game leaves room for the star. */
  starStyle: StyleProp<ViewStyle>
}

/** A game to press, with its star. The star lies over the game and not in it: no screen reader finds a button there. */
export function StarredGame({ eid, date, starSize, starStyle, testID, ...game }: StarredGameProps) {
  return (
    <PlainView testID={testID} style={styles.game}>
      <Touchable {...game} />
      <FavoriteStar eid={eid} date={date} size={starSize} style={[styles.star, starStyle]} />
    </PlainView>
  )
}

const styles = StyleSheet.create({
  game: { position: 'relative' },
  star: { position: 'absolute', justifyContent: 'center' },
})
