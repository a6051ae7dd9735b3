import mapValues from 'lodash/mapValues'
import { getOrdinal, isNaNArray } from '../core/numbers'
import { statisticsMapper, type Season, type StoredValue } from './statistics'
import { EMPTY, formatRank, NO_VALUE, type FormattedValue, type ValueFormatter } from './valueFormatters'

type SeasonRecord = Record<string, StoredValue>

const SEASON_BY_TYPE: Readonly<Record<string, Season | undefined>> = { PRE: 'pre', REG: 'reg' }

/** Rank and the number of teams that share it; they can't be added up. */
const RANK_FIELDS = ['rank', 'multiplicity']

/** A missing count is none. */
const toCount = (value: StoredValue): number => (isNaNArray(value) ? 0 : Number(value))

function addRecords(regular: SeasonRecord, postseason: SeasonRecord): SeasonRecord {
  const sum: SeasonRecord = {}
  for (const field of Object.keys(regular)) {
    const parts = [regular[field], postseason[field]]
    if (RANK_FIELDS.includes(field)) sum[field] = regular[field]
    else if (!parts.every((part) => isNaNArray(part))) sum[field] = toCount(parts[0]) + toCount(parts[1])
  }
  return sum
}

/** Services write "-" or "NaN" for a figure that isn't known; the others of its record still count. */
const toKnown = (value: StoredValue): StoredValue => (Number.isNaN(Number(value)) ? undefined : value)

/** After the regular season its record goes on, with the rank that it ended with. */
const fromSeason =
  (format: (record: SeasonRecord, isSum: boolean) => FormattedValue): ValueFormatter =>
  ({ seasonType = '', ...side }, index, mapper) => {
    const read = (season: Season) => mapValues(statisticsMapper({ ...side, season }, index, mapper), toKnown)
    const season = SEASON_BY_TYPE[seasonType]
    return season ? format(read(season), false) : format(addRecords(read('reg'), read('pst')), true)
  }

const joinRecord = (won: StoredValue, lost: StoredValue, pushes: StoredValue): string =>
  toCount(pushes) ? `${won}-${lost}-${pushes}` : `${won}-${lost}`

/** "10-5-1 (T3rd)" */
export const getWLPMultiplicity = fromSeason(({ win, lose, push, rank, multiplicity }, isSum) => {
  const place = getOrdinal(rank) && ` ${formatRank(rank, Number(multiplicity) > 1)}`
  return {
    value: isNaNArray(win, lose) ? NO_VALUE : joinRecord(win, lose, push) + place,
    percentage: isSum ? toCount(win) : win,
  }
})

/** "10-5-1" */
export const getWLP = fromSeason(({ win, lose, push }) =>
  isNaNArray(win, lose)
    ? EMPTY
    : { value: joinRecord(toCount(win), toCount(lose), toCount(push)), percentage: toCount(win) },
)

/** "7-5-1"; one side of the record is enough. */
export const getWLPTotal = fromSeason(({ over, under, push }) => ({
  value: isNaNArray(over) && isNaNArray(under) ? NO_VALUE : joinRecord(toCount(over), toCount(under), toCount(push)),
  percentage: toCount(over),
}))

/** Return on investment: units for each game that was won or lost. */
export const getROI = fromSeason(({ win, lose, units }) => {
  const games = toCount(win) + toCount(lose)
  const percent = games > 0 ? (toCount(units) / games) * 100 : 0
  return {
    value: isNaNArray(win, lose, units) ? NO_VALUE : `${percent.toFixed(2)}%`,
    percentage: games + toCount(units),
  }
})

export const getUnits = fromSeason(({ units }) => {
  const text = toCount(units).toFixed(1)
  const signed = Number(text) > 0 ? `+${text}` : text
  return { value: isNaNArray(units) ? NO_VALUE : signed, percentage: toCount(units) }
})
