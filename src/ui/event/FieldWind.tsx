import { StyleSheet, View } from 'react-native'

import { FieldFigure, WindDirection } from '../images/figures'
import { fs } from '../responsiveSize'
import { ARROW_DIRECTION } from '../testIds'

type FieldWindProps = {
  /** Of the field, in points. */
  size: number
  /** Clockwise from the wind that blows in; anything but a number hides the arrow. */
  arrowRotation?: number | false
}

const toArrow = (degrees: number) => [styles.arrow, { transform: [{ rotate: `${degrees}deg` }] }]

/** How the wind blows over the playing field. */
export function FieldWind({ size, arrowRotation }: FieldWindProps) {
  const hasArrow = typeof arrowRotation === 'number' && !Number.isNaN(arrowRotation)
  return (
    <View style={styles.field}>
      <FieldFigure size={size} />
      {hasArrow && (
        <View testID={ARROW_DIRECTION} role="img" accessibilityLabel={ARROW_DIRECTION} style={toArrow(arrowRotation)}>
          <WindDirection />
        </View>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  field: { alignItems: 'center' },
  arrow: { position: 'absolute', bottom: fs(8), zIndex: 1 },
})
