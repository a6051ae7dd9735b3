/** Palette colours by the id of a weather impact; `default` and `empty` stand for ids without a colour. */
export const COLOR_BY_IMPACT = {
  light: 'corn',
  default: 'gray',
  warning: 'orange',
  empty: 'mineShaft',
  moderate: 'orange',
  heavy: 'brightRed',
  danger: 'brightRed',
  severe: 'brightRed',
  poor: 'blazeOrange',
  ideal: 'forestGreen',
  veryPoor: 'brightRed',
} as const

/** Glyphs of the app's icon font. */
export const ICON_BY_IMPACT = {
  poor: 'poor',
  warning: 'poor',
  severe: 'severe',
  danger: 'severe',
  default: 'no-impact',
} as const

const find = <Table extends object>(table: Table, id: string | undefined) =>
  Object.hasOwn(table, id ?? '') ? table[id as keyof Table] : undefined

/** Marks are gray and texts dark where the weather changes nothing. */
export const getImpactColor = (id?: string, withDefault = false) =>
  find(COLOR_BY_IMPACT, id) ?? COLOR_BY_IMPACT[withDefault ? 'default' : 'empty']

export const getImpactIcon = (id?: string) => find(ICON_BY_IMPACT, id) ?? ICON_BY_IMPACT.default
