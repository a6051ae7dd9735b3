import { fs, wp } from '@/ui/responsiveSize'

export const BOX_MARGIN = fs(2.5)
export const TABLE_WIDTH = wp(100) - fs(30)

const BOX_WIDTH = fs(34)
const THIN_BOX_WIDTH = fs(22)

/** For the names and the final columns. */
const KEPT_BOXES = 2
const KEPT_THIN_BOXES = 4

export const getBoxWidth = (useThin: boolean): number => (useThin ? THIN_BOX_WIDTH : BOX_WIDTH) + 2 * BOX_MARGIN

/** How many periods fit beside each other. */
export const getSupportedBoxes = (useThin: boolean): number =>
  Math.floor(TABLE_WIDTH / getBoxWidth(useThin)) - (useThin ? KEPT_THIN_BOXES : KEPT_BOXES)
