/*
 * Draws a card for one event, with its participants on the left half and the invitation to view
 * its props on the right. The date, time and star form a separate line placed over the card's top
 * left corner. While loading, two blank participants and a grey bar stand in for the content, and
 * the same flag is passed on to the parts inside.
 */
import { StyleSheet, View } from 'react-native'

import { Touchable } from '../controls/Touchable'
import { palette } from '../palette'
import { fs } from '../responsiveSize'
import { EVENT_CONTAINER } from '../testIds'
import { Text } from '../text'
import { placeholder } from './placeholder'
import { TimeAndDate } from './TimeAndDate'
import { VerticalBettingOption } from './VerticalBettingOption'

type CardParticipant = { title?: string | null; subtitle?: string | null; image?: string | null }

type GamePropsCardProps = {
  date?: string
  time?: string
  isFavorite?: boolean
  onFavorite?: () => void
  loading?: boolean
  marketCounter?: number
  onPressCard?: () => void
  participants?: readonly CardParticipant[]
}

const noParticipants: readonly CardParticipant[] = []
/**
 * Two blanks, each drawn by the same component as a real participant, with its loading flag set.
 */
const placeholders: readonly CardParticipant[] = [{}, {}]

/** An event and the way to its props. The line with the star lies over the card, being a button of its own. */
export function GamePropsCard({
  date,
  time,
  isFavorite,
  onFavorite,
  loading = false,
  marketCounter,
  onPressCard,
  participants = noParticipants,
}: GamePropsCardProps) {
  // The line comes after the card as its sibling. Being later, it is painted on top, and being
  // outside the touchable, a press on the star doesn't press the card as well.
  return (
    <View>
      <Touchable role="link" style={styles.card} onPress={() => onPressCard?.()} testID={EVENT_CONTAINER}>
        <View style={styles.event}>
          <View style={styles.participants}>
            {(loading ? placeholders : participants).map(({ title, subtitle, image }, index) => (
              <VerticalBettingOption
                key={index}
                title={title}
                subtitle={subtitle}
                image={image}
                participant={title}
                loading={loading}
              />
            ))}
          </View>
        </View>
        <View style={styles.invitation}>
          {loading ? (
            <View style={styles.loading} />
          ) : (
            <Text bolder size={14} color="deepSkyBlue">{`VIEW ${marketCounter} PROPS`}</Text>
          )}
        </View>
      </Touchable>
      <TimeAndDate
        date={date}
        time={time}
        isFavorite={isFavorite}
        onFavorite={onFavorite}
        loading={loading}
        style={styles.line}
      />
    </View>
  )
}

/**
 * Shared by the line and by the margin that keeps room for it; change it here and both follow. In
 * design points the line starts at 15, the card's border of 1 plus its padding of 14, and ends at
 * 35. The participants start at 1 + 14 + 20 + 18 = 53, which leaves 18 between them.
 */
const LINE_HEIGHT = fs(20)

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    width: '100%',
    padding: fs(14),
    borderRadius: fs(12),
    borderWidth: fs(1),
    borderColor: palette.alto,
    backgroundColor: palette.white,
  },
  line: { position: 'absolute', top: fs(15), left: fs(15), height: LINE_HEIGHT },
  event: { width: '50%' },
  participants: { marginTop: LINE_HEIGHT + fs(18), gap: fs(14) },
  invitation: { width: '50%', alignItems: 'center', justifyContent: 'center' },
  loading: { ...placeholder.bar, width: fs(100), height: fs(20) },
})
