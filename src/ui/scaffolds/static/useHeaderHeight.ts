import { useState } from 'react'
import type { LayoutChangeEvent } from 'react-native'

/**
 * The heights of a collapsing header at rest. Only what keeps its height while the header collapses is measured: the
 * content of the body, and the parts above and below the body.
 */
export function useHeaderHeight() {
  const [heights, setHeights] = useState({ title: 0, body: 0, foot: 0 })
  const keep =
    (part: keyof typeof heights) =>
    ({ nativeEvent }: LayoutChangeEvent) => {
      const { height } = nativeEvent.layout
      setHeights((held) => (held[part] === height ? held : { ...held, [part]: height }))
    }
  const { title, body, foot } = heights
  return {
    bodyHeight: body,
    headerHeight: title && foot ? title + body + foot : 0,
    onLayoutTitle: keep('title'),
    onLayoutBody: keep('body'),
    onLayoutFoot: keep('foot'),
  }
}
