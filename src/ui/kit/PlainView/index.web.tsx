import type { ReactNode } from 'react'
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native'
import { unstable_createElement as createElement } from 'react-native-web'

type PlainViewProps = { style?: StyleProp<ViewStyle>; testID?: string; children?: ReactNode }

/**
 * A box that only lies there: the toolkit's own can also be touched, measured and moved. Lists draw hundreds, and each
 * with a place of its own is a layer that the browser looks through at every touch, so one with absolute children says
 * `position: 'relative'`.
 */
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
    // In one word, as callers write theirs: a part of it that stood here alone would outlast their `flex: 1`.
    flex: 'none' as unknown as number,
    flexDirection: 'column',
    margin: 0,
    minHeight: 0,
    minWidth: 0,
    padding: 0,
    position: 'static',
  },
})
