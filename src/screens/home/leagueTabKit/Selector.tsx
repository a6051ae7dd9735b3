import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native'
import { SelectorWithArrow } from '@/ui/hocs/selector'
import { palette } from '@/ui/palette'
import { wp } from '@/ui/responsiveSize'

type Named = { name?: string | null; shortName?: string | null }

type SelectorProps<Entry extends Named> = {
  data: readonly Entry[]
  /** The button's text. */
  label: string
  /** Heads the list that the button opens. */
  title: string
  onPress: (entry: Entry) => void
  getSelected: (entry: Entry) => boolean
  /** Opens the list at the entry that the label names. */
  shouldFocus?: boolean
  style?: StyleProp<ViewStyle>
}

const isSameName = (name: string | null | undefined, label: string) =>
  (name ?? '').toUpperCase() === label.toUpperCase()

/** A labelled drop-down in a list's header. */
export function Selector<Entry extends Named>({ data, label, shouldFocus, style, ...others }: SelectorProps<Entry>) {
  const focused = shouldFocus
    ? data.findIndex(({ name, shortName }) => isSameName(name, label) || isSameName(shortName, label))
    : 0
  return (
    <SelectorWithArrow
      {...others}
      bolder
      fontColor="black"
      style={[styles.pill, style]}
      data={data}
      selected={label}
      // Two games of one day may have the same sides.
      getKey={({ name }: Entry, index: number) => `${name ?? ''} ${index}`}
      initialScrollIndex={Math.max(0, focused)}
    />
  )
}

const styles = StyleSheet.create({
  pill: {
    maxWidth: wp(80),
    flexShrink: 1,
    borderColor: palette.mercury,
    backgroundColor: palette.white,
  },
})
