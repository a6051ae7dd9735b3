import { fs, hp, wp } from '@/ui/responsiveSize'

/** Name bar and grid of one month. */
export const CALENDAR_HEIGHT = fs(240)
export const SLIDER_WIDTH = wp(100)
const STRIP_HEIGHT = fs(50)
export const ARROW_WIDTH = fs(40)
/** Tabs that fill the strip. */
export const SHOWN_YEARS = 3
export const TAB_WIDTH = wp(50) / SHOWN_YEARS
export const BUTTON_HEIGHT = fs(40)
export const SLIDER_HEIGHT = hp(70) - fs(44) - STRIP_HEIGHT - BUTTON_HEIGHT
