import type { InjuriesByTeam, InjuryReport } from 'corvane-data-formatter'
import type { BasicTeam } from '@/services/eventData'
import type { PositionOption, TeamOption } from './filters'

type TeamRow = { kind: 'team'; team: BasicTeam; isFirst: boolean }
type PlayerRow = { kind: 'player'; report: InjuryReport; isLast: boolean }
/** Takes the place of a team's players. */
type NobodyRow = { kind: 'nobody'; text: string }
type PlaceholderRow = { kind: 'teamPlaceholder' | 'playerPlaceholder' }

/** Teams and players lie in one list, which draws only those in sight. */
export type InjuriesRow = (TeamRow | PlayerRow | NobodyRow | PlaceholderRow) & { key: string }

type Injuries = {
  teams: readonly BasicTeam[]
  injuriesByTeam: InjuriesByTeam
  team: TeamOption
  position: PositionOption
  /** Soccer teams go by their whole name. */
  showFullName: boolean
}

const PLACEHOLDERS = 8

export const PLACEHOLDER_ROWS: readonly InjuriesRow[] = [
  { kind: 'teamPlaceholder', key: 'team' },
  ...Array.from({ length: PLACEHOLDERS }, (_, index): InjuriesRow => ({ kind: 'playerPlaceholder', key: `${index}` })),
]

const toFullName = ({ nam, sn, nn }: BasicTeam, showFullName: boolean) =>
  showFullName ? nam : [sn, nn].filter(Boolean).join(' ')

/** Nothing where nobody at all is hurt. */
export function toInjuriesRows({ teams, injuriesByTeam, team, position, showFullName }: Injuries): InjuriesRow[] {
  if (!teams.some(({ tmid }) => injuriesByTeam[tmid]?.length)) return []
  const shown = team.tmid ? teams.filter(({ tmid }) => tmid === team.tmid) : teams
  return shown.flatMap((one, place): InjuriesRow[] => {
    const { tmid } = one
    const reports = (injuriesByTeam[tmid] ?? []).filter(({ ppid }) => !position.ppid || ppid === position.ppid)
    const header: InjuriesRow = { kind: 'team', key: `${tmid}`, team: one, isFirst: place === 0 }
    if (!reports.length) {
      return [header, { kind: 'nobody', key: `${tmid} nobody`, text: `No ${toFullName(one, showFullName)} Injuries` }]
    }
    const players = reports.map((report, index): InjuriesRow => ({
      kind: 'player',
      // A player may be listed with two injuries.
      key: `${tmid} ${report.pid} ${index}`,
      report,
      isLast: index === reports.length - 1,
    }))
    return [header, ...players]
  })
}
