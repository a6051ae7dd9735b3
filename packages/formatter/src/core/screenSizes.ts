/*
 * Answers which class a screen-size name belongs to, by comparing it with one name or looking it
 * up in a list. A missing size belongs to none of the lists.
 */
import type { Maybe } from '../wire'
import { DESKTOP, MOBILE, MOBILE_MODAL_DESIGN, NAMES, TABLET } from './constants/screenSizes'

type SizeName = Maybe<string>

const isIn = (names: readonly string[], size: SizeName) => size != null && names.includes(size)

export const isXs = (size?: SizeName): boolean => size === NAMES.XS
export const isSm = (size?: SizeName): boolean => size === NAMES.SM
export const isMd = (size?: SizeName): boolean => size === NAMES.MD
export const isLg = (size?: SizeName): boolean => size === NAMES.LG
export const isXl = (size?: SizeName): boolean => size === NAMES.XL
export const isMobile = (size?: SizeName): boolean => isIn(MOBILE, size)
export const isMobileModalDesign = (size?: SizeName): boolean => isIn(MOBILE_MODAL_DESIGN, size)
/**
 * Tablet and mobile names both count, so this is wider than `isMobile`.
 */
export const isDevice = (size?: SizeName): boolean => isIn(TABLET, size) || isIn(MOBILE, size)
export const isDesktop = (size?: SizeName): boolean => isIn(DESKTOP, size)
