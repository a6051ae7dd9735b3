import type { InjuryReport } from 'corvane-data-formatter'
import type { InjuryLists } from './loadInjuries'

/** One team's reports in their order, each player once: whoever stands in the regular list isn't inactive as well. */
export function getTeamInjuries(
  { injuries, regularInjuriesOrder, inactiveInjuriesOrder }: InjuryLists,
  tmid: number,
  isInChart: (pid: number) => boolean,
) {
  const shown = new Set<number>()
  const toReports = (pids: readonly number[]): InjuryReport[] =>
    pids.flatMap((pid) => {
      const report = injuries[tmid]?.[pid]
      if (!report || shown.has(pid) || isInChart(pid)) return []
      shown.add(pid)
      return report
    })
  return { regular: toReports(regularInjuriesOrder), inactive: toReports(inactiveInjuriesOrder) }
}
