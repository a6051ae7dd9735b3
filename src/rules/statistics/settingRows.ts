import type { StatisticSettingRow } from './statisticsInfo'

type Options = Partial<StatisticSettingRow>

export const WITH_BAR: Options = { shouldShowBar: true }
export const SPACE_ABOVE: Options = { classes: ['marginTop'] }
export const SPACE_BELOW: Options = { classes: ['marginBottom'] }
/** Secondary rows. */
export const GREY: Options = { customColor: 'dustyGray' }

/** Makes settings rows that read one statistic group. A statistic of another identity than "0" names it: "yards/rushing". */
export const makeRows =
  (grp: string, defaults?: Options) =>
  (label: string, stats: readonly string[], options?: Options): StatisticSettingRow => ({
    label,
    statistics: stats.map((ref) => {
      const [stat, idty = '0'] = ref.split('/')
      return { stat, idty, grp }
    }),
    ...defaults,
    ...options,
  })

/** The rows of the keys, in their order. A pair gives the row another label. */
export const pickRows = <Key extends string>(
  rows: Record<Key, StatisticSettingRow>,
  keys: readonly (Key | readonly [Key, string])[],
): StatisticSettingRow[] =>
  keys.map((key) => (typeof key === 'string' ? rows[key] : { ...rows[key[0]], label: key[1] }))
