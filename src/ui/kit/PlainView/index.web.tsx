import type { ReactNode } from 'react'
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native'
import { unstable_createElement as createElement } from 'react-native-web'

type PlainViewProps = { style?: StyleProp<ViewStyle>; testID?: string; children?: ReactNode }

/** A box that only lies there: the toolkit's own can also be touched, measured and moved. Lists draw hundreds. */
export function PlainView({ style, testID, children }: PlainViewProps) {
  return createElement('div', { children, testID, style: [styles.box, style] })
}

const styles = StyleSheet.create({
  box: {
    alignContent: 'flex-start',
    alignItems: 'stretch',
    borderWidth: 0,
    borderStyle: 'solid',
    boxSizing: 'border-box',
    display: 'flex',
    flexBasis: 'auto',
    flexDirection: 'column',
    flexShrink: 0,
    margin: 0,
    minHeight: 0,
    minWidth: 0,
    padding: 0,
    position: 'relative',
    zIndex: 0,
  },
})
