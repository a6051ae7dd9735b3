/*
 * Turns one game's statistics into titled sections of rows that set two participants side by side.
 * Once the arguments are checked and defaults filled in, the statistics are indexed a single time,
 * the sections are chosen by league or sport, and one table builder fills each section using its
 * group name.
 */
import { MLB } from '../core/constants/leagueIds'
import { TENNIS } from '../core/constants/sportIds'
import { validateArguments } from '../core/validation'
import { flag, list, number, record, recordArguments } from '../core/schema'
import type { StatisticRow } from '../wire'
import { buildComparisonTable, type ComparisonTableRow, type RowOptions } from './comparisonTable'
import { selectGameStatisticsDefinitions } from './rows/game'
import { indexStatistics, type ComparedParticipant } from './statistics'

interface GameStatisticsTableArguments extends RowOptions {
  lid: number
  spid: number
  statistics: readonly StatisticRow[]
  participants: readonly ComparedParticipant[]
  /** Baseball has shorter tables for a first look. */
  showPreviewStats?: boolean
}

export interface GameStatisticsSection {
  title: string
  /**
   * Can be empty: a section is returned even when no row is left in it.
   */
  stats: ComparisonTableRow[]
}

/**
 * Without a group name, the row selector receives `undefined` as its group.
 */
interface SectionSpec {
  title: string
  group?: string
  previewGroup?: string
}

const GAME_STATISTICS_SECTIONS_BY_LID: Readonly<Record<number, readonly SectionSpec[] | undefined>> = {
  [MLB]: [
    { title: 'Hitting Statistics', group: 'HITTING', previewGroup: 'PREVIEW_HITTING' },
    { title: 'Pitching Statistics', group: 'PITCHING', previewGroup: 'PREVIEW_PITCHING' },
    { title: 'Fielding Statistics', group: 'FIELDING', previewGroup: 'PREVIEW_FIELDING' },
  ],
}

const GAME_STATISTICS_SECTIONS_BY_SPID: Readonly<Record<number, readonly SectionSpec[] | undefined>> = {
  [TENNIS]: [{ title: 'Player Statistics' }],
}

const DEFAULT_SECTIONS: readonly SectionSpec[] = [{ title: 'Team Statistics' }]

/** A game's box score, side by side. */
export const getTeamStaticticsTable = validateArguments(
  recordArguments({
    lid: number().required(),
    spid: number().required(),
    statistics: list().required(),
    showPreviewStats: flag().default(false),
    participants: list([record({ partid: number().required() }).required()], { exactly: 2 }).required(),
  }),
)(({ showPreviewStats, ...given }: GameStatisticsTableArguments): GameStatisticsSection[] => {
  const { lid, spid, statistics } = given
  const index = indexStatistics(statistics, ['partid', 'grp', 'idty', 'stat'])
  // The builder asks for an index on each call; handing back the finished one lets all three
  // baseball sections share it.
  const buildTable = buildComparisonTable(selectGameStatisticsDefinitions, () => index)
  // The league decides before the sport, and an id found in neither map gets the single default
  // section.
  const sections = GAME_STATISTICS_SECTIONS_BY_LID[lid] ?? GAME_STATISTICS_SECTIONS_BY_SPID[spid] ?? DEFAULT_SECTIONS

  // The preview flag matters only where sections name groups; for tennis and the default section
  // both names are undefined, so it changes nothing.
  return sections.map(({ title, group, previewGroup }) => ({
    title,
    stats: buildTable({ ...given, group: showPreviewStats ? previewGroup : group }),
  }))
})
