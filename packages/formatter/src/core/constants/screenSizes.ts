/**
 * Screen size names with a number for each, and groups of names by device or layout; a name may
 * belong to several groups.
 */
export const SIZES = { XS: 320, SM: 375, MD: 768, LG: 1024, XL: 1366 } as const

export const NAMES = { XS: 'XS', SM: 'SM', MD: 'MD', LG: 'LG', XL: 'XL' } as const

export const MOBILE: readonly string[] = ['XS', 'SM']
export const TABLET: readonly string[] = ['MD']
export const DESKTOP: readonly string[] = ['XL', 'LG']
export const LANDSCAPE: readonly string[] = ['SM2', 'LG']
export const MOBILE_MODAL_DESIGN: readonly string[] = ['XS', 'SM', 'MD', 'LG']
