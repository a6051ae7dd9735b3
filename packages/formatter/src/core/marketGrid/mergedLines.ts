import type { LineRecord, Maybe } from '../../wire'
import { groupByPath, type Keyed } from '../collections'
import { OVER_PARTID, UNDER_PARTID } from '../constants/bettingOptions'
import { FRACTION, HANDICAP, TOTALS } from '../constants/oddsFormats'

export type MergedLine = LineRecord & {
  /** The Over or Under option, when the line stands in a participant's place. */
  realpartid?: Maybe<number>
  format?: Maybe<string>
  useRealPartid?: boolean
}

type Lines = Maybe<readonly LineRecord[]>
type LinesByPartid = Maybe<Readonly<Record<string, Lines>>>
type Sides = Maybe<readonly Maybe<{ partid?: Maybe<number> }>[]>
type LineFinder = (partid: Maybe<number>) => LineRecord

/** Market formats whose participants are compared by their handicap instead of their price. */
const ADJUSTMENT_COMPARED_FORMATS: readonly Maybe<string>[] = [HANDICAP, FRACTION]

const isOneOf = (mtids: readonly number[], { mtid }: LineRecord): boolean => mtid != null && mtids.includes(mtid)

const findLineInList =
  (lines: Lines, mtids: readonly number[]): LineFinder =>
  (partid) =>
    lines?.find((line) => line.partid === partid && isOneOf(mtids, line)) ?? {}

const findLineInGroups =
  (lines: LinesByPartid, paid: Maybe<number | string>, mtids: readonly number[]): LineFinder =>
  (partid) =>
    lines?.[partid ?? '']?.find((line) => isOneOf(mtids, line) && (paid == null || line.paid === Number(paid))) ?? {}

/** False when either value is missing. */
const isLess = (a: Maybe<number>, b: Maybe<number>): boolean => a != null && b != null && a < b

function makePair(findLine: LineFinder, participants: Sides, format: Maybe<string>): [MergedLine, MergedLine] {
  const first = findLine(participants?.[0]?.partid)
  const second = findLine(participants?.[1]?.partid)
  const key = ADJUSTMENT_COMPARED_FORMATS.includes(format) ? 'adj' : 'pri'
  const [chosen, other] = isLess(first[key], second[key]) ? [second, first] : [first, second]
  const over = findLine(OVER_PARTID)
  const under = findLine(UNDER_PARTID)
  const total = isLess(under.pri, over.pri) ? under : over
  return [
    { ...total, partid: chosen.partid, realpartid: total.partid, format: TOTALS, useRealPartid: true },
    { ...other, format },
  ]
}

/**
 * The two lines of a market that shows the main market and the total in one: the underdog's place takes the cheaper
 * side of the total, the favourite keeps its own line. Answers the total first.
 */
export function getMergedLinePair(
  lines: LinesByPartid,
  participants: Sides,
  format: Maybe<string>,
  mtids: readonly number[] | undefined,
  paid: Maybe<number | string>,
  isGrouped: true,
): [MergedLine, MergedLine]
export function getMergedLinePair(
  lines: Lines,
  participants: Sides,
  format: Maybe<string>,
  mtids?: readonly number[],
  paid?: Maybe<number | string>,
  isGrouped?: false,
): [MergedLine, MergedLine]
export function getMergedLinePair(
  lines: Lines | LinesByPartid,
  participants: Sides,
  format: Maybe<string>,
  mtids: readonly number[] = [],
  paid?: Maybe<number | string>,
  isGrouped = false,
): [MergedLine, MergedLine] {
  const findLine = isGrouped
    ? findLineInGroups(lines as LinesByPartid, paid, mtids)
    : findLineInList(lines as Lines, mtids)
  return makePair(findLine, participants, format)
}

/** The pairs of every sportsbook's current lines, by participant and sportsbook account. */
export function getMergedLinesBySportsbook(
  currentLines: Lines,
  participants: Sides,
  format: Maybe<string>,
  mtids: readonly number[],
): Keyed<Keyed<MergedLine[]>> {
  const sides: MergedLine[] = []
  for (const linesByPartid of Object.values(groupByPath(currentLines, ['paid', 'partid']))) {
    for (const side of getMergedLinePair(linesByPartid, participants, format, mtids, null, true)) {
      if (side.partid != null && side.paid != null) sides.push(side)
    }
  }
  return groupByPath(sides, ['partid', 'paid'])
}
