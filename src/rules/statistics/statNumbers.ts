import type { Maybe, StatisticRow } from 'corvane-data-formatter/wire'
import round from 'lodash/round'
import { getStatVal } from '../statRows'

export type Row = Maybe<StatisticRow>

/** The row's value; 0 when it is missing or no number. */
export const readNumber = (row: Row): number => getStatVal(row) || 0

/** Halves go up, judged by the decimal text: 1.05 gives 1.1. */
export const toOneDecimal = (value: number): number => round(value, 1)
