import { Players, type Player } from '../season/players'
import { leagueOfSeason } from '../season/seasons'
import type { Team } from '../season/teams'
import { injuryNews, injuryOf } from '../statistics/injuries'
import { depthChartRows } from '../statistics/depthChart'
import { seasonStatisticRows } from '../statistics/season'
import { playerNode, playerSeasonOf, tmridOf } from './players'
import { rosterRow } from './rosters'
import { toSet, type Service } from './service'
import { rankingOf, teamNode } from './sources'

const INJURED_TEAMS = 50

export function teamResolvers(service: Service) {
  const { sample } = service

  const teamsOf = (tmid: readonly number[] | undefined): Team[] =>
    (tmid ?? []).map((id) => sample.teams.find(id)).filter((team): team is Team => team !== undefined)

  const playerOf = (pid: number): Player | undefined => {
    const team = sample.teams.find(Players.teamOf(pid))
    return team && sample.players.of(team).find((player) => player.pid === pid)
  }

  const injuryNode = (player: Player, seid?: number, time?: number) => {
    const injury = injuryOf(sample, player, time)
    return (
      injury && {
        ...injury,
        seid,
        teamRosterPlayer: { teamRoster: rosterRow(service, player, seid, time), player: playerNode(service, player) },
      }
    )
  }

  const injuriesOf = (teams: readonly Team[], seid?: number, time?: number) =>
    teams.flatMap((team) => sample.players.of(team).flatMap((player) => injuryNode(player, seid, time) ?? []))

  return {
    teams(wanted: { seid?: number; tmid?: number[]; divids?: number[] }) {
      const league = leagueOfSeason(wanted.seid ?? 0)
      const divisions = toSet(wanted.divids)
      const teams = wanted.tmid ? teamsOf(wanted.tmid) : league ? sample.teams.of(league) : []
      return teams
        .filter(({ division }) => !divisions || (division && divisions.has(division.id)))
        .map((team) => teamNode(service, team, wanted.seid))
    },

    injuries: ({ tmid, seid, eventdate }: { tmid?: number[]; seid?: number; eventdate?: number }) =>
      injuriesOf(teamsOf(tmid), seid, eventdate),

    injuriesDetail: ({ pids = [] }: { pids?: number[] }) =>
      pids.flatMap((pid) => {
        const player = playerOf(pid)
        return player ? injuryNews(sample, player) : []
      }),

    seasonInjuries({ seid, topLimit }: { seid?: number; topLimit?: number }) {
      const league = leagueOfSeason(seid ?? 0)
      const all = league ? [...sample.teams.of(league)].sort((a, b) => b.strength - a.strength) : []
      const teams = all.slice(0, topLimit ?? INJURED_TEAMS)
      return {
        teams: teams.map((team) => ({ ...teamNode(service, team, seid), rank: rankingOf(service, team) })),
        injuries: injuriesOf(teams, seid),
      }
    },

    teamMatchupStatistics: ({ tmids, seid }: { tmids?: number[]; seid?: number }) =>
      seasonStatisticRows(sample, teamsOf(tmids), seid),

    teamStatistics: ({ teamIds, seasonIds: [seid = 0] = [] }: { teamIds?: number[]; seasonIds?: number[] }) =>
      teamsOf(teamIds).flatMap((team) =>
        sample.players.of(team).flatMap((player) => depthChartRows(sample, player, tmridOf(player.pid, seid), seid)),
      ),

    statisticsByGroups: ({ teamRosterIds = [] }: { teamRosterIds?: number[] }) =>
      teamRosterIds.flatMap((tmrid) => {
        const { pid, seid } = playerSeasonOf(tmrid)
        const player = playerOf(pid)
        return player ? depthChartRows(sample, player, tmrid, seid) : []
      }),

    playerOf,
  }
}
