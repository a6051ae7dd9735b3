/*
 * Runs the opening and closing of one tooltip. A focus request waits until the anchor has been
 * laid out, then a short timer leads to measuring the anchor in the window, and the result becomes
 * the placement. A set placement means open; the content's layout event then yields the bubble.
 * Requests and timers are kept in refs because they must outlast a render without causing one,
 * while placement and bubble are state because they decide what is drawn. Closing sets both back
 * to null, so the next opening measures anew.
 */
import { useEffect, useRef, useState } from 'react'
import { Dimensions, type HostInstance, type LayoutChangeEvent } from 'react-native'

import { isIOS } from '@/platform/build'

import { measureInWindow } from '../measure'
import { toBubble, toPlacement, type Alignment, type Placement } from './placement'

/**
 * Milliseconds between a request and the measuring. A further request within this time restarts
 * the wait instead of adding a second timer.
 */
const MEASURING_DELAY = isIOS ? 25 : 10
const WINDOW = Dimensions.get('window')

/**
 * All are optional. The focus handler runs once the anchor has been measured, not at the moment of
 * the request; the blur handlers run just before the state is cleared.
 */
export type TooltipHandlers = {
  onHandleFocus?: () => void
  onHandleBlur?: () => void
  /** When given, a tap beside the anchor closes this way. */
  onHandleBlurTwo?: () => void
}

/**
 * What is left of the argument after the three handlers is the alignment, which is handed on
 * untouched to toBubble.
 */
export function useTooltip({
  onHandleFocus,
  onHandleBlur,
  onHandleBlurTwo,
  ...alignment
}: TooltipHandlers & Alignment) {
  const anchorView = useRef<HostInstance>(null)
  // Once true it stays true, so later focus requests go straight to measuring.
  const isLaidOut = useRef(false)
  // Remembers a focus asked for before the anchor's first layout. However many come in that time,
  // they lead to one measuring.
  const isFocusPending = useRef(false)
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined)
  // Needed besides clearing the timer, because clearTimeout cannot stop a callback that has
  // already started and is waiting for its measurement.
  const isGone = useRef(false)
  // Null means closed. The close functions and the focus and layout handlers all go by this value.
  const [placement, setPlacement] = useState<Placement | null>(null)
  // Nothing shows before the content has told its size.
  const [bubble, setBubble] = useState<ReturnType<typeof toBubble> | null>(null)

  // The flag is set back to false on mounting because React can run the cleanup and then the
  // effect again on the same component, as Strict Mode does in development, and a ref keeps its
  // value through that. Left at true, it would make every later measurement be dropped.
  useEffect(() => {
    isGone.current = false
    return () => {
      isGone.current = true
      clearTimeout(timer.current)
    }
  }, [])

  // Without an attached anchor no timer starts and the request is dropped. Otherwise the last
  // request wins over one whose timer is still waiting.
  const measure = () => {
    if (!anchorView.current) return
    clearTimeout(timer.current)
    timer.current = setTimeout(async () => {
      const rect = await measureInWindow(anchorView.current)
      // The component may have been unmounted during the await. Without a rectangle the tooltip
      // stays closed and the focus handler is not called, so that handler runs only when a
      // placement follows.
      if (!rect || isGone.current) return
      onHandleFocus?.()
      setPlacement(toPlacement(rect, WINDOW))
    }, MEASURING_DELAY)
  }

  // Builds a close function around one handler. When nothing is open it does nothing, so a second
  // call after closing does not run the handler again; without a handler it still closes. The
  // bubble is cleared along with the placement, otherwise the next opening would show at once with
  // the position worked out for the previous one.
  const closeWith = (handler?: () => void) => () => {
    if (!placement) return
    handler?.()
    setBubble(null)
    setPlacement(null)
  }

  const onTooltipBlur = closeWith(onHandleBlur)
  const onTooltipBlurTwo = closeWith(onHandleBlurTwo)

  return {
    anchorView,
    placement,
    bubble,
    // Ignored while open. Before the first layout there is no position to measure yet, so the
    // request is only noted and onTooltipReferred picks it up.
    onTooltipFocus: () => {
      if (placement) return
      if (isLaidOut.current) measure()
      else isFocusPending.current = true
    },
    onTooltipBlur,
    onTooltipBlurTwo,
    // The pending flag is cleared before measuring, so a later layout of the anchor does not open
    // the tooltip again by itself.
    onTooltipReferred: () => {
      isLaidOut.current = true
      if (!isFocusPending.current) return
      isFocusPending.current = false
      measure()
    },
    // Runs again whenever the content changes size, which moves the bubble to suit. The bubble
    // depends on both the placement and the content's own size, hence this second step after
    // measuring.
    onTooltipLayout: ({ nativeEvent }: LayoutChangeEvent) => {
      if (placement) setBubble(toBubble(placement, nativeEvent.layout, alignment))
    },
    onPressOutside: onHandleBlurTwo ? onTooltipBlurTwo : onTooltipBlur,
  }
}
