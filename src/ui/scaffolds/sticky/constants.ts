import { fs } from '@/ui/responsiveSize'

/** Height of the strip, width of its menu button. */
export const TABS_HEIGHT = fs(60)
export const SEPARATOR_WIDTH = fs(24)
export const LIST_PADDING = fs(12)
