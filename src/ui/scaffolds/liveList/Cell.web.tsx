import { useLayoutEffect, type CSSProperties, type ReactNode, type RefObject } from 'react'
import type { LayoutChangeEvent } from 'react-native'

type Listener = (event: LayoutChangeEvent) => void

const listeners = new Map<Element, Listener>()

const observer =
  typeof ResizeObserver === 'undefined'
    ? undefined
    : new ResizeObserver((entries) => {
        for (const { target, borderBoxSize } of entries) {
          const { inlineSize: width, blockSize: height } = borderBoxSize[0]
          const layout = { x: 0, y: 0, width, height }
          listeners.get(target)?.({ nativeEvent: { layout } } as LayoutChangeEvent)
        }
      })

type CellProps = {
  ref: RefObject<HTMLDivElement | null>
  style: CSSProperties
  onLayout: Listener
  children: ReactNode
}

/**
 * The place of one row. The toolkit's own view looks for its place in the page by asking every element above it, while
 * the list only wants to know a row's size.
 */
export function Cell({ ref, style, onLayout, children }: CellProps) {
  useLayoutEffect(() => {
    const cell = ref.current
    if (!cell) return
    listeners.set(cell, onLayout)
    return () => void listeners.delete(cell)
  }, [ref, onLayout])
  useLayoutEffect(() => {
    const cell = ref.current
    if (!cell) return
    observer?.observe(cell)
    return () => observer?.unobserve(cell)
  }, [ref])
  return (
    <div ref={ref} style={{ ...BASE, ...style }}>
      {children}
    </div>
  )
}

const BASE: CSSProperties = { display: 'flex', boxSizing: 'border-box' }
