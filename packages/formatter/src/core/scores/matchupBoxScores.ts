/*
 * Completes the period columns of `getBoxScore` with totals for a matchup. Baseball reads runs,
 * hits and errors from the statistics, whereas other sports add up the period cells. Tennis also
 * gets a column of sets in front. Totals are taken from the columns before that one is added, so
 * sets are never counted as games.
 */
import type { EventRecord, Maybe } from '../../wire'
import { BASEBALL, BASKETBALL, AM_FOOTBALL, FOOTBALL, HOCKEY, TENNIS } from '../constants/sportIds'
import { isPostponedOrCanceledStatus, isScheduledStatus } from '../eventStatus'
import { trimInningColumns } from '../gameState/baseball'
import { getStatRowValue } from '../statRows'
import { getBoxScore, getDefaultScore, SOCCER_PENALTIES_HEADER } from './boxScore'
import { addSetsColumn, type BoxScoreColumn, parseScoreCell } from './scoreHelpers'

type Side = Maybe<{ partid?: Maybe<number> }>

/**
 * The element type allows a missing value so that `includes` accepts an event's optional `spid`.
 */
const SPORTS_HEADED_T: readonly Maybe<number>[] = [FOOTBALL, BASKETBALL, AM_FOOTBALL, HOCKEY, TENNIS]

function getPeriodColumns(event: EventRecord, periods: BoxScoreColumn[]): readonly BoxScoreColumn[] {
  if (event.spid === BASEBALL) return trimInningColumns({ periods })
  if (event.spid === TENNIS) return addSetsColumn({ ...event, periods })
  return periods
}

/** The running score, with the penalty shoot-out's in parentheses: "1(4)". */
function addPenalties(score: number, penalties: string | number): string {
  // A "-" cell is no number, and the score then stands without parentheses.
  const goals = Number(penalties)
  return Number.isNaN(goals) ? String(score) : `${score}(${goals})`
}

function getTotalColumn({ spid, es }: EventRecord, periods: readonly BoxScoreColumn[]): BoxScoreColumn {
  const header = SPORTS_HEADED_T.includes(spid) ? 'T' : 'H'
  if (isScheduledStatus(es) || isPostponedOrCanceledStatus(es)) return { header, top: '-', bottom: '-', total: '-' }

  let top = 0
  let bottom = 0
  let total = 0
  let penalties: BoxScoreColumn | undefined
  for (const column of periods) {
    // Shoot-out goals are set aside here, so that they appear beside the score but never in the
    // sums.
    if (spid === FOOTBALL && column.header === SOCCER_PENALTIES_HEADER) {
      penalties = column
      continue
    }
    // `parseScoreCell` drops the tiebreak markup: sets of "7<sup>7</sup>", "3" and "2" add up to
    // 12 games.
    top += parseScoreCell(column.top)
    bottom += parseScoreCell(column.bottom)
    total += Number(column.total) || 0
  }
  if (!penalties) return { header, top, bottom, total }
  return { header, top: addPenalties(top, penalties.top), bottom: addPenalties(bottom, penalties.bottom), total }
}

const BASEBALL_TOTALS = [
  { header: 'R', stat: 'runs' },
  { header: 'H', stat: 'hits' },
  { header: 'E', stat: 'errors' },
]

function getBaseballTotals({ es, statisticsByGroups }: EventRecord, sides: readonly Side[]): BoxScoreColumn[] {
  // The final `|| null` turns false, undefined and an empty text into a missing score. Without it,
  // false from absent statistics would be converted to 0 and shown as a real total.
  const readTotal = (side: Side, stat: string) =>
    side?.partid == null ? null : getStatRowValue({ stat, partid: side.partid })(statisticsByGroups) || null
  return BASEBALL_TOTALS.map(({ header, stat }) => {
    if (isPostponedOrCanceledStatus(es)) return { header, ...getDefaultScore({}) }
    return {
      header,
      ...getDefaultScore({ topScore: readTotal(sides[0], stat), bottomScore: readTotal(sides[1], stat) }),
    }
  })
}

/** The box score with its totals; `participants` are in display order, top first. */
export function getMatchupBoxScores(event: Maybe<EventRecord>, participants: readonly Side[] = []): BoxScoreColumn[] {
  if (!event || participants.length === 0) return []
  const periods = getBoxScore(event)
  // Only the baseball totals use the order of `participants`; the period cells are ordered by
  // `getBoxScore` itself, so both orders must agree.
  const totals = event.spid === BASEBALL ? getBaseballTotals(event, participants) : [getTotalColumn(event, periods)]
  return [...getPeriodColumns(event, periods), ...totals]
}
