import { fs } from '../../responsiveSize'
import type { MeasuredRect } from '../measure'

/** Half the width of the arrow's base. */
export const ARROW_WIDTH = fs(10)
export const ARROW_HEIGHT = fs(14)

type Size = { width: number; height: number }

export type Placement = {
  /** The anchor starts in the right half of the window. */
  isOverWidth: boolean
  /** The anchor starts in the lower half of the window. */
  isOverHeight: boolean
  position: MeasuredRect
  arrow: { x: number; y: number; rotate: string }
}

export type Alignment = { manualAlignmentX?: number | string; manualAlignmentY?: number }

/** The bubble opens on the side where the window has more room; the arrow stands between it and the anchor. */
export function toPlacement(position: MeasuredRect, window: Size): Placement {
  const { x, y, width, height } = position
  const isOverHeight = y > window.height / 2
  return {
    isOverWidth: x > window.width / 2,
    isOverHeight,
    position,
    arrow: {
      x: x + width / 2 - ARROW_WIDTH,
      y: isOverHeight ? y - (ARROW_HEIGHT + 1) : y + height + 1,
      rotate: isOverHeight ? '180deg' : '0deg',
    },
  }
}

export function toBubble(
  { isOverWidth, isOverHeight, position }: Placement,
  content: Size,
  { manualAlignmentX, manualAlignmentY }: Alignment = {},
) {
  const { x, y, width, height } = position
  return {
    x: manualAlignmentX ?? (isOverWidth ? x - (content.width - width + 1) : x + 1),
    y: manualAlignmentY ?? (isOverHeight ? y - (content.height + ARROW_HEIGHT) : y + height + ARROW_HEIGHT),
  }
}
