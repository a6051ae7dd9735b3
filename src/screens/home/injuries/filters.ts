import type { SeasonInjuries } from 'corvane-data-formatter'
import { LEAGUES_WITH_CONFERENCE_DIVISION, type LeagueId } from '@/rules'

export type TeamOption = SeasonInjuries['teamOptions'][number]
export type PositionOption = SeasonInjuries['positionOptions'][number]

/** Stands for every position. */
export const ALL_POSITIONS: PositionOption = { ppid: 0, shortName: 'All', name: 'All Positions' }

/** Of a college league only the best teams are asked for. */
export const hasTopTeamsOnly = (lid: number): boolean => LEAGUES_WITH_CONFERENCE_DIVISION.includes(lid as LeagueId)

/** Stands for every team. */
export const getAllTeams = (lid: number): TeamOption => ({
  tmid: 0,
  name: hasTopTeamsOnly(lid) ? 'Top 25' : 'All Teams',
})
