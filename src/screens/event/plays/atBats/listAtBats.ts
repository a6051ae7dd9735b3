/*
 * Flattens at-bats into list rows, with a title before each run from the same half inning.
 * Filtering comes before titling, so a half inning with nothing left to show gets no title.
 */
import { getOrdinal, isLive } from '@/rules'
import type { PlaysEvent } from '../playsEvent'
import type { BaseballPlay } from './formatBaseBallPlays'

export interface HalfInningRow {
  kind: 'half'
  key: string
  title: string
}

export interface AtBatRow {
  kind: 'atBat'
  key: string
  atBat: BaseballPlay
}

/** One item for each row: half innings with their at-bats. While the game is on, what came last stands first. */
export function listAtBats(
  atBats: readonly BaseballPlay[],
  status: PlaysEvent['status'],
  onlyScoring: boolean,
): (HalfInningRow | AtBatRow)[] {
  const shown = atBats.filter(({ title, isScoringPlay }) => title && (!onlyScoring || isScoringPlay))
  const direction = isLive(status) ? -1 : 1
  // Numbers the half innings in playing order: the top of the 3rd is 6, its bottom 7, the top of
  // the 4th 8.
  const toHalf = ({ inning, isTop }: BaseballPlay): number => inning * 2 + (isTop ? 0 : 1)
  shown.sort((a, b) => direction * (toHalf(a) - toHalf(b) || a.number - b.number))

  const rows: (HalfInningRow | AtBatRow)[] = []
  let title = ''
  for (const atBat of shown) {
    const half = `${atBat.isTop ? 'Top' : 'Bottom'} ${getOrdinal(atBat.inning)}`
    // Comparing with the previous title is enough because the sort puts the at-bats of a half
    // inning side by side. Otherwise a title, and its key, would come twice.
    if (half !== title) rows.push({ kind: 'half', key: half, title: half })
    title = half
    rows.push({ kind: 'atBat', key: atBat.idty, atBat })
  }
  return rows
}
