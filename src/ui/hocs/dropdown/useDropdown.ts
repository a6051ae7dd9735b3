import { useEffect, useRef, useState } from 'react'
import type { HostInstance } from 'react-native'

import { measureInWindow, NO_RECT, type MeasuredRect } from '../measure'

type Hook = (...args: unknown[]) => Promise<unknown>

export type DropdownHooks = {
  /** Called in place of opening while the anchor has attached no view. */
  onEmptyOptions?: () => void
  beforeFocus?: Hook
  afterFocus?: Hook
  beforeBlur?: Hook
  afterBlur?: Hook
  getPosition?: (anchor: MeasuredRect) => Partial<MeasuredRect>
}

export type DropdownResult = { before?: unknown; after?: unknown }

/** Directly under the anchor, as wide and as high as it is. */
export const defaultGetPosition = (anchor: MeasuredRect): MeasuredRect => ({ ...anchor, y: 0 })

/** The modal lays out unseen before it shows. */
const LAYOUT_TIME = 25

const resolved: Hook = async () => undefined

export function useDropdown({
  onEmptyOptions,
  beforeFocus = resolved,
  afterFocus = resolved,
  beforeBlur = resolved,
  afterBlur = resolved,
  getPosition = defaultGetPosition,
}: DropdownHooks) {
  const anchorView = useRef<HostInstance>(null)
  const opening = useRef<Promise<DropdownResult>>(undefined)
  const closing = useRef<Promise<DropdownResult>>(undefined)
  const [visible, setVisible] = useState(false)
  const [opacity, setOpacity] = useState(0)
  const [rects, setRects] = useState<{ anchor: MeasuredRect; list: Partial<MeasuredRect> }>({
    anchor: NO_RECT,
    list: NO_RECT,
  })

  useEffect(() => {
    const timer = setTimeout(() => setOpacity(visible ? 1 : 0), LAYOUT_TIME)
    return () => clearTimeout(timer)
  }, [visible])

  const runOpen = async (args: unknown[]): Promise<DropdownResult> => {
    if (!anchorView.current) {
      onEmptyOptions?.()
      return {}
    }
    const before = await beforeFocus(...args)
    const anchor = await measureInWindow(anchorView.current)
    if (!anchor) return {}
    setRects({ anchor, list: getPosition(anchor) })
    setVisible((shown) => !shown)
    return { before, after: await afterFocus(...args) }
  }

  const runClose = async (args: unknown[]): Promise<DropdownResult> => {
    const before = await beforeBlur(...args)
    setVisible(false)
    return { before, after: await afterBlur(...args) }
  }

  /** A second tap while the dropdown opens joins the first: it would hide what the first has just shown. */
  const open = (...args: unknown[]) => {
    opening.current ??= runOpen(args).finally(() => (opening.current = undefined))
    return opening.current
  }

  const close = (...args: unknown[]) => {
    closing.current ??= runClose(args).finally(() => (closing.current = undefined))
    return closing.current
  }

  /** For a press on the anchor or beside the list: while the dropdown opens, that is the second tap too. */
  const dismiss = (...args: unknown[]) => opening.current ?? close(...args)

  return { anchorView, visible, opacity, rects, open, close, dismiss }
}
