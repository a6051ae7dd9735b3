/*
 * Wraps the arrow selector as a compact filter button. The caller owns the selection and passes it
 * in, and a pick goes back through onSelect.
 */
import { StyleSheet } from 'react-native'
import { SelectorWithArrow } from '@/ui/hocs/selector'
import { palette } from '@/ui/palette'
import { fs } from '@/ui/responsiveSize'
import type { FilterOption } from './filters'

type FilterProps = { options: FilterOption[]; selected: FilterOption; onSelect: (option: FilterOption) => void }

const LONGEST_LABEL = 20

/**
 * A label of 20 characters stays whole; one of 21 keeps its first 20 and gains three dots. Only
 * the button uses this, and the list shows full labels.
 */
const shorten = (text: string) => (text.length > LONGEST_LABEL ? `${text.slice(0, LONGEST_LABEL)}...` : text)

/**
 * Options are matched by key and not by identity, since the caller may rebuild the list between
 * renders.
 */
export const Filter = ({ options, selected, onSelect }: FilterProps) => (
  <SelectorWithArrow
    bold
    title="SELECT AN OPTION"
    data={options}
    selected={shorten(selected.value)}
    getKey={({ key }: FilterOption) => String(key)}
    getLabel={({ value }: FilterOption) => value}
    getSelected={({ key }: FilterOption) => key === selected.key}
    initialScrollIndex={options.findIndex(({ key }) => key === selected.key)}
    onPress={onSelect}
    fontColor="mineShaft"
    textStyle={styles.label}
    style={styles.button}
  />
)

const styles = StyleSheet.create({
  button: {
    minWidth: fs(100),
    maxWidth: fs(190),
    height: fs(30),
    flexShrink: 1,
    borderRadius: fs(12),
    borderColor: palette.silver,
    backgroundColor: palette.white,
  },
  label: { textTransform: 'uppercase' },
})
