/*
 * Two buttons of the game log that show the chosen market or season and offer a list to change it.
 * `toSheet` turns the options into what both lists need, while the pickers add their own title,
 * colours and button text. The choice itself is kept by the caller, which receives a new one
 * through `onSelect`.
 */
import { StyleSheet } from 'react-native'
import { SelectorWithArrow } from '@/ui/hocs/selector'
import { palette } from '@/ui/palette'
import { fs } from '@/ui/responsiveSize'
import type { Option } from './options'

type PickerProps = { options: Option[]; selected: Option; onSelect: (option: Option) => void }

const toSheet = ({ options, selected, onSelect }: PickerProps) => ({
  data: options,
  getKey: ({ key }: Option) => String(key),
  getLabel: ({ value }: Option) => value,
  // Compared by key, since `getDefaultMarket` may hand over a new object that isn't the one in
  // `options`.
  getSelected: ({ key }: Option) => key === selected.key,
  initialScrollIndex: options.findIndex(({ key }) => key === selected.key),
  onPress: onSelect,
})

export const MarketPicker = (picker: PickerProps) => (
  <SelectorWithArrow
    bold
    title="SELECT AN OPTION"
    {...toSheet(picker)}
    selected={picker.selected.value.toUpperCase()}
    textSize={17}
    iconSize={12}
    fontColor="azureRadiance"
    style={styles.market}
  />
)

const LONGEST_SEASON = 9

/**
 * Nine characters stay whole, as in "2023-2024"; "Preseason 2024" becomes "Preseason...".
 */
const shortenSeason = (name: string) => (name.length > LONGEST_SEASON ? `${name.slice(0, LONGEST_SEASON)}...` : name)

export const SeasonPicker = (picker: PickerProps) => (
  <SelectorWithArrow
    bold
    title="SELECT A SEASON"
    {...toSheet(picker)}
    selected={shortenSeason(picker.selected.value)}
    textSize={12}
    iconSize={10}
    fontColor="mineShaft"
    style={styles.season}
  />
)

const styles = StyleSheet.create({
  market: {
    width: '100%',
    height: fs(50),
    borderRadius: fs(25),
    borderColor: palette.azureRadiance,
    backgroundColor: palette.linkWater,
  },
  season: { width: fs(115), height: fs(30), borderColor: palette.mercury, backgroundColor: palette.white },
})
