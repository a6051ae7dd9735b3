import { memo, useEffect, useMemo, useState, type ComponentType } from 'react'
import { Animated, type StyleProp, type ViewStyle } from 'react-native'

import { isWeb } from '@/platform/build'

type Window = { from: number; to: number }

const LATE_STEP = 100

const toStart = (index: number, count: number) => (index < 0 || index >= count ? 0 : index)

const widen = ({ from, to }: Window, count: number): Window => ({
  from: Math.max(from - 1, 0),
  to: Math.min(to + 1, count - 1),
})

/** The tail of a list follows quickly. */
function toStepTime({ from, to }: Window, count: number, delay: number): number {
  return ((to - from + 1) * 100) / count > 50 ? LATE_STEP : delay
}

export type RenderPriorityState = {
  /** One flag for each item: ready to be drawn in full. */
  progress: boolean[]
  initialIndex: number
}

/** Readies one item at once and the others step by step, outwards from it. A new list starts anew. */
export function useRenderPriority<Item>(
  items: readonly Item[],
  getInitialIndex: (items: readonly Item[]) => number,
  delay = 200,
): RenderPriorityState {
  const begin = () => {
    const start = toStart(getInitialIndex(items), items.length)
    return { items, start, ready: { from: start, to: start } }
  }
  const [held, setHeld] = useState(begin)
  // Set while drawing, so that no frame shows the new items with the old list's progress.
  const state = held.items === items ? held : begin()
  if (state !== held) setHeld(state)

  const { start, ready } = state
  const count = items.length

  useEffect(() => {
    if (ready.to - ready.from + 1 >= count) return
    const widenOnce = () => setHeld((current) => ({ ...current, ready: widen(current.ready, count) }))
    const timer = setTimeout(widenOnce, toStepTime(ready, count, delay))
    return () => clearTimeout(timer)
  }, [ready, count, delay])

  const progress = useMemo(
    () => Array.from({ length: count }, (_, index) => index >= ready.from && index <= ready.to),
    [ready, count],
  )
  return { progress, initialIndex: start }
}

/** Fades a component in when it is first drawn. */
export function withOpacity<Props extends object>(Component: ComponentType<Props>, duration = 500) {
  return function FadeIn({ style, ...props }: Props & { style?: StyleProp<ViewStyle> }) {
    const [opacity] = useState(() => new Animated.Value(0))
    useEffect(() => {
      const fade = Animated.timing(opacity, { toValue: 1, duration, useNativeDriver: !isWeb })
      fade.start()
      return () => fade.stop()
    }, [opacity])
    return (
      <Animated.View style={[style, { opacity }]}>
        <Component {...(props as unknown as Props)} />
      </Animated.View>
    )
  }
}

/** Draws a placeholder until the item is ready; placeholders never draw again. */
export function withProgressiveRender<Props extends object, PlaceholderProps extends object>(
  Component: ComponentType<Props>,
  Placeholder: ComponentType<PlaceholderProps>,
) {
  type ItemProps = Props & PlaceholderProps & { isReadyToRender: boolean }

  function ProgressiveItem({ isReadyToRender, ...props }: ItemProps) {
    return isReadyToRender ? (
      <Component {...(props as unknown as Props)} />
    ) : (
      <Placeholder {...(props as unknown as PlaceholderProps)} />
    )
  }
  return memo(ProgressiveItem, (before, after) => !before.isReadyToRender && !after.isReadyToRender)
}

export function withRenderPriority<Props extends object, PlaceholderProps extends object>(
  Component: ComponentType<Props>,
  Placeholder: ComponentType<PlaceholderProps>,
  duration = 500,
) {
  return withProgressiveRender(withOpacity(Component, duration), Placeholder)
}
