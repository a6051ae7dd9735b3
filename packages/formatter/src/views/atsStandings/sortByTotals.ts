import orderBy from 'lodash/orderBy'
import { AP_OVER_UNDER_KEY, AWAY_KEY, HOME_KEY } from '../../core/constants/atsStats'
import type { TeamFigures } from './figures'

type Cell = { data: unknown } | undefined
type FigureName = 'countOver' | 'countUnder' | 'actionPointsOver' | 'actionPointsUnder'

/** Only the figures of a total market have these; elsewhere they are 0. */
const readFigure = (cell: Cell, name: FigureName): number =>
  Number((cell?.data as Partial<Record<FigureName, unknown>> | undefined)?.[name] ?? 0) || 0

/** Most overs first, or most unders. The column's own figure counts before the overall ones. */
export function sortByTotals<Item>(
  items: readonly Item[],
  getFigures: (item: Item) => Readonly<Record<keyof TeamFigures, Cell>>,
  column: string,
  isByUnders: boolean,
): Item[] {
  const count = isByUnders ? 'countUnder' : 'countOver'
  const actionPoints = isByUnders ? 'actionPointsUnder' : 'actionPointsOver'
  const by = (cell: keyof TeamFigures, name: FigureName) => (item: Item) => readFigure(getFigures(item)[cell], name)

  if (column === HOME_KEY || column === AWAY_KEY || column === AP_OVER_UNDER_KEY) {
    const own = column === AP_OVER_UNDER_KEY ? by('points', actionPoints) : by(column, count)
    return orderBy(items, [own, by('record', 'countOver'), by('record', 'countUnder')], ['desc', 'asc', 'desc'])
  }
  return orderBy(items, [by('record', count), by('points', actionPoints)], ['desc', 'desc'])
}
