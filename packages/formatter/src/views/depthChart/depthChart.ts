/*
 * Arranges the players of each team into depth charts by role and position. For every role, toRole
 * looks up the league's layout, which supplies the title, the order of positions and the statistic
 * columns, then drops empty positions and deals the rest into a left and a right column. Each
 * entry is reshaped by toPlayer, which condenses the injury and settles the headshot. Leagues
 * without a layout still get charts, with a default title and no statistics.
 */
import sortBy from 'lodash/sortBy'
import { LEAGUES_WITH_HEADSHOTS } from '../../core/constants/leagueIds'
import { validateArguments } from '../../core/validation'
import { flag, number, record, recordArguments } from '../../core/schema'
import type { Maybe } from '../../wire'
import { getInjuryStatusView, isHighestInjuryPriority } from '../injuryStatus'
import { getHeadshotThumbnail } from '../playerDisplay'
import { DEPTH_CHART_LAYOUTS } from './layouts'

interface DepthEntryInjury {
  pid?: Maybe<number>
  seid?: Maybe<number>
  tmid?: Maybe<number>
  stt?: Maybe<string>
  prio?: Maybe<number>
}

export interface DepthEntry {
  player?: Maybe<{ hsurl?: Maybe<string>; [field: string]: unknown }>
  injuries?: Maybe<DepthEntryInjury>
  [field: string]: unknown
}

/** Empty for a player who isn't injured. */
export type DepthChartInjury = Partial<Pick<DepthEntryInjury, 'pid' | 'seid' | 'tmid'>> & {
  statusColor?: string
  isHighestPriority?: boolean
  playerStatus?: string
}

export interface DepthChartPlayer {
  injury: DepthChartInjury
  player: { hsurl: string | null; [field: string]: unknown }
  [field: string]: unknown
}

export interface DepthChartPosition {
  position: string
  /**
   * The columns to show, with the same text as key and label; empty if the layout has none for the
   * position.
   */
  statistics: { key: string; label: string }[]
  players: DepthChartPlayer[]
}

export interface DepthChartRole {
  positions: { left: DepthChartPosition[]; right: DepthChartPosition[] }
  role: string
}

type RolePositions = Readonly<Record<string, Maybe<readonly DepthEntry[]>>>

export interface DepthChartArguments {
  lid: number
  isMobile: boolean
  /** By team; each team's entries by role and position, such as "OFFENSE" and "LEFT_TACKLE". */
  dataByTeams: Readonly<Record<string, { roles?: Maybe<Readonly<Record<string, RolePositions>>> }>>
}

/**
 * Positions whose label differs from the plain key; others only swap underscores for spaces, as in
 * "LEFT TACKLE".
 */
const DEPTH_CHART_POSITION_LABELS: Readonly<Record<string, string | undefined>> = {
  GOALTENDER: 'GOALIE',
  LEFT_DEFENSE: 'LEFT DEFENSEMAN',
  RIGHT_DEFENSE: 'RIGHT DEFENSEMAN',
}

const DEFAULT_TITLE = 'DEPTH CHART'

/**
 * An empty injury object is treated like a missing one, so the result carries no status fields for
 * either.
 */
function toInjury(injury: DepthEntry['injuries']): DepthChartInjury {
  if (!injury || Object.keys(injury).length === 0) return {}
  const { pid, seid, tmid, stt } = injury
  const status = getInjuryStatusView(stt)
  return {
    pid,
    seid,
    tmid,
    statusColor: status.color,
    isHighestPriority: isHighestInjuryPriority(injury),
    playerStatus: status.text,
  }
}

/**
 * Other fields of the entry pass through unchanged, while `injuries` is replaced by the condensed
 * `injury`. The headshot overwrites the original `hsurl`, and is null in leagues without
 * headshots; a missing player yields an object with just that field.
 */
const toPlayer = ({ player, injuries, ...entry }: DepthEntry, lid: number): DepthChartPlayer => ({
  ...entry,
  injury: toInjury(injuries),
  player: { ...player, hsurl: LEAGUES_WITH_HEADSHOTS.includes(lid) ? getHeadshotThumbnail(player?.hsurl) : null },
})

function toRole(
  role: string,
  entriesByPosition: RolePositions,
  { lid, isMobile }: DepthChartArguments,
): DepthChartRole {
  const layout = DEPTH_CHART_LAYOUTS[lid]
  // An unknown league or role falls back to the default title and an empty order.
  const { title = DEFAULT_TITLE, positions: order = [] } = layout?.roles[role] ?? {}
  // Empty positions go before the columns are dealt, so they leave no gaps.
  const filled = Object.keys(entriesByPosition).filter((position) => entriesByPosition[position]?.length)
  // A position that the order doesn't list has index -1 and comes before the listed ones. The sort
  // is stable, so with an empty order the positions keep their incoming sequence.
  const positions = sortBy(filled, (position) => order.indexOf(position)).map((position) => ({
    position: DEPTH_CHART_POSITION_LABELS[position] ?? position.replaceAll('_', ' '),
    statistics: (layout?.statistics[position] ?? []).map((key) => ({ key, label: key })),
    players: (entriesByPosition[position] ?? []).map((entry) => toPlayer(entry, lid)),
  }))
  // Five positions put 0, 2 and 4 on the left and 1 and 3 on the right; on mobile all go left and
  // the right column is empty.
  const isLeft = (index: number) => isMobile || index % 2 === 0
  return {
    positions: {
      left: positions.filter((_, index) => isLeft(index)),
      right: positions.filter((_, index) => !isLeft(index)),
    },
    role: title,
  }
}

/** The depth charts of each team, in two columns unless the screen is small. */
export const getDepthChart = validateArguments(
  recordArguments({
    lid: number().required(),
    isMobile: flag().required(),
    dataByTeams: record({}, { notEmpty: true }).required(),
  }),
)((args: DepthChartArguments): Record<string, DepthChartRole[]> =>
  Object.fromEntries(
    Object.entries(args.dataByTeams).map(([team, data]) => [
      team,
      Object.entries(data?.roles ?? {}).map(([role, positions]) => toRole(role, positions ?? {}, args)),
    ]),
  ),
)
