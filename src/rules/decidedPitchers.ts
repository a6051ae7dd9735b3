/*
 * Finds the pitchers a game was decided on among its statistic rows. The first row to fit a
 * matcher gives ids and name, and a second lookup by that pitcher's id gives the figures.
 */
import type { Maybe, StatisticRow } from 'corvane-data-formatter/wire'
import { getPitcherStats } from './gameState/baseball'
import { LOSING_PITCHER, SAVING_PITCHER, WINNING_PITCHER } from './gameState/baseballConstants'
import { findStatisticList, type StatisticRows } from './statRows'

/** A pitcher that the game was decided on: `type` is "win", "loss" or "save". */
export interface DecidedPitcher {
  pid: Maybe<number>
  partid: Maybe<number>
  name: string
  type: Maybe<string>
  stats: { win?: Maybe<string>; lose?: Maybe<string>; save?: Maybe<string> }
}

type Matcher = Partial<StatisticRow>
/**
 * Values compare strictly, so an id held as text does not fit a numeric one.
 */
const fits = (row: StatisticRow, matcher: Matcher) => Object.keys(matcher).every((key) => row?.[key] === matcher[key])

export function buildDecidedPitchers(rows: Maybe<StatisticRows>): DecidedPitcher[] {
  if (!Array.isArray(rows)) return []
  const statistics = rows as StatisticRows
  // A matcher without a row returns an empty list and drops out, so at most three entries come
  // back.
  return [WINNING_PITCHER, LOSING_PITCHER, SAVING_PITCHER].flatMap((matcher) => {
    const row = statistics.find((candidate) => fits(candidate, matcher))
    if (!row) return []
    const { pid, partid, pfn, pln, stat } = row
    return {
      pid,
      partid,
      name: [pfn, pln].filter(Boolean).join(' '),
      type: stat,
      stats: findStatisticList(getPitcherStats(pid), statistics),
    }
  })
}
