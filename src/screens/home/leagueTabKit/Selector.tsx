import type { StyleProp, ViewStyle } from 'react-native'
import { SelectorWithArrow } from '@/ui/hocs/selector'
import type { ColorName } from '@/ui/palette'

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
  bolder?: boolean
  fontColor?: ColorName
  style?: StyleProp<ViewStyle>
}

const isSameName = (name: string | null | undefined, label: string) =>
  (name ?? '').toUpperCase() === label.toUpperCase()

/** A labelled drop-down. */
export function Selector<Entry extends Named>({ data, label, shouldFocus, ...others }: SelectorProps<Entry>) {
  const focused = shouldFocus
    ? data.findIndex(({ name, shortName }) => isSameName(name, label) || isSameName(shortName, label))
    : 0
  return (
    <SelectorWithArrow
      {...others}
      data={data}
      selected={label}
      // Two games of one day may have the same sides.
      getKey={({ name }: Entry, index: number) => `${name ?? ''} ${index}`}
      initialScrollIndex={Math.max(0, focused)}
    />
  )
}
