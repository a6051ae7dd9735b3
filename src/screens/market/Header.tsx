/*
 * Draws the top block of the market screen: a price summary made from the formatted texts and,
 * when asked for, a dropdown of options. It holds no state of its own: a pick leaves through
 * onSelect and comes back as selection. While loading, the box stays empty but keeps its full
 * height.
 */
import { StyleSheet, View } from 'react-native'
import { PriceSummary } from '@/ui/designSystem/PriceSummary'
import { SelectorWithArrow } from '@/ui/hocs/selector'
import { fs } from '@/ui/responsiveSize'
import type { MarketHeaderTexts, MarketOption } from './headerTexts'

type HeaderProps = {
  texts: MarketHeaderTexts | undefined
  loading: boolean
  /** The market has more options than fit side by side. */
  showDropdown: boolean
  selection: MarketOption | undefined
  onSelect: (option: MarketOption) => void
}

/** The best price of the shown option, its game and its market. */
export function Header({ texts, loading, showDropdown, selection, onSelect }: HeaderProps) {
  // The index joins the key, so options with equal keys stay distinct in the list. Without texts
  // the list is empty and has no scroll index.
  return (
    <View style={[styles.header, showDropdown && styles.withDropdown]}>
      {!loading && (
        <>
          <PriceSummary isBestLine {...texts} style={styles.top} />
          {showDropdown && (
            <SelectorWithArrow
              bold
              title="SELECT AN OPTION"
              data={texts?.dropdownOptions ?? []}
              selected={selection?.value.toUpperCase()}
              getKey={({ key }: MarketOption, index) => `${key} ${index}`}
              getLabel={({ value }: MarketOption) => value}
              getSelected={({ key }: MarketOption) => key === selection?.key}
              initialScrollIndex={texts?.dropdownOptions.findIndex(({ key }) => key === selection?.key)}
              onPress={onSelect}
              textSize={14}
              style={styles.dropdown}
            />
          )}
        </>
      )}
    </View>
  )
}

const HEIGHT = fs(120)

/**
 * withDropdown comes later in the style array and so replaces the height: fs(120) grows by fs(82)
 * for the selector.
 */
const styles = StyleSheet.create({
  header: { height: HEIGHT },
  withDropdown: { height: HEIGHT + fs(82) },
  top: { height: HEIGHT },
  dropdown: { width: '100%', height: fs(50), borderRadius: fs(12) },
})
