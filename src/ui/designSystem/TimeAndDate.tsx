import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'

import { Touchable } from '../controls/Touchable'
import { Icon } from '../icons/Icon'
import { fs } from '../responsiveSize'
import { FAVORITE_BUTTON } from '../testIds'
import { Text } from '../text'
import { placeholder } from './placeholder'

type TimeAndDateProps = {
  isFavorite?: boolean
  date?: string
  time?: string
  onFavorite?: () => void
  loading?: boolean
  style?: StyleProp<ViewStyle>
}

/** When an event starts, after its favourite star. */
export function TimeAndDate({ isFavorite, date, time, onFavorite, loading, style }: TimeAndDateProps) {
  const name = isFavorite && !loading ? 'icon-star-fill' : 'icon-star-empty'
  return (
    <View pointerEvents="box-none" style={[styles.row, style]}>
      <Touchable onPress={() => onFavorite?.()} hitSlop={fs(10)} testID={FAVORITE_BUTTON}>
        <Icon name={name} size={16} color="selectiveYellow" />
      </Touchable>
      {/* What lies below takes the press. */}
      <View pointerEvents="none" style={styles.row}>
        <Text bolder size={14} textTransform="uppercase" style={loading ? styles.loading : styles.text}>
          {date}
        </Text>
        <Text size={14} style={loading ? styles.loading : styles.text}>
          {time}
        </Text>
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: fs(8) },
  // Half a card is narrow on a small phone; the other half leaves room beside this line.
  text: { flexShrink: 0 },
  loading: { ...placeholder.bar, width: fs(70), minHeight: fs(17) },
})
