import { StyleSheet } from 'react-native'
import type { Maybe } from 'corvane-data-formatter/wire'
import { getSpreadValue, isTotalsMarketFormat } from '@/rules'
import { SelectorWithArrow } from '@/ui/components'
import { palette } from '@/ui/palette'
import { fs } from '@/ui/responsiveSize'
import { getAdjustArray } from './getAdjustArray'

/** Options that show above the chosen one. */
const ROWS_ABOVE = 4

type AdjustProps = {
  /** The stored one, around which the others lie. */
  ownPoint: Maybe<number>
  point: Maybe<number>
  partid: number
  marketFormat: string
  onChange: (point: number) => void
}

/** The spread or total of a leg, with the others that can be chosen. */
export function Adjust({ ownPoint, point, partid, marketFormat, onChange }: AdjustProps) {
  const isTotal = isTotalsMarketFormat(marketFormat)
  const options = getAdjustArray(ownPoint, partid, marketFormat)
  const chosen = options.findIndex(({ adj }) => adj === Number(point))
  return (
    <SelectorWithArrow
      title={isTotal ? 'TOTALS POINT' : 'SPREAD POINT'}
      data={options}
      getKey={({ key }) => String(key)}
      getSelected={({ index }) => index === chosen}
      initialScrollIndex={chosen - ROWS_ABOVE}
      onPress={({ adj }) => onChange(adj)}
      selected={getSpreadValue(point, marketFormat, partid, false)}
      textSize={14}
      fontColor="black"
      textStyle={isTotal ? styles.total : styles.spread}
      style={styles.button}
    />
  )
}

const styles = StyleSheet.create({
  button: { height: fs(32), paddingHorizontal: fs(8), borderColor: palette.silver, backgroundColor: palette.white },
  total: { textTransform: 'lowercase' },
  spread: { textTransform: 'uppercase' },
})
