import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'

type PageFrameProps = { isShown: boolean; children: ReactNode }

/** A hidden page keeps its size and its scroll offset, so that lists have nothing to lay out when it comes back. */
export function PageFrame({ isShown, children }: PageFrameProps) {
  return (
    <View
      style={[styles.page, !isShown && styles.hidden]}
      pointerEvents={isShown ? 'auto' : 'none'}
      accessibilityElementsHidden={!isShown}
      importantForAccessibility={isShown ? 'auto' : 'no-hide-descendants'}
    >
      {children}
    </View>
  )
}

const styles = StyleSheet.create({
  page: { ...StyleSheet.absoluteFill },
  hidden: { opacity: 0, zIndex: -1 },
})
