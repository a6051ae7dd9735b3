import type { Maybe, StatisticRow } from 'corvane-data-formatter/wire'
import {
  AM_FOOTBALL,
  BASEBALL,
  BASKETBALL,
  getClockValue,
  HOCKEY,
  PLAYER_STATISTICS_BUILDER_BY_SPID,
  type KeysByTable,
  type PlayerStatsRow,
  type StatKey,
} from '@/rules'
import type { ParticipantEvent } from '../statistics/players/participantEvent'
import { LEADER_IDENTITY } from './settings'

/** `grp` is a table of the sport; whoever has most of `stat` in it leads. */
type LeaderKey = { grp: string; stat: string }

type SportLeaders = {
  groups: readonly string[]
  leaders: readonly LeaderKey[]
  toSortValue: (value: unknown) => number
  /** What is told of a leader. Other tables tell what they always do. */
  keys: KeysByTable
}

const toNumber = (value: unknown) => Number(value) || 0

const TOP_PERFORMERS_BY_SPID: Readonly<Record<number, SportLeaders | undefined>> = {
  [AM_FOOTBALL]: {
    groups: ['passing', 'rushing', 'receiving', 'fumbles'],
    leaders: [
      { grp: 'passing', stat: 'yards' },
      { grp: 'rushing', stat: 'yards' },
      { grp: 'receiving', stat: 'yards' },
    ],
    toSortValue: toNumber,
    keys: {
      rushing: ['attempts', 'yards', 'touchdowns', 'longest', 'fumbles'],
      receiving: ['receptions', 'targets', 'longest', 'yards', 'touchdowns'],
      passing: [['completions', 'attempts'], 'yards', 'touchdowns', 'interceptions', 'rating'],
    },
  },
  [BASEBALL]: {
    groups: ['hitting', 'pitching'],
    leaders: [
      { grp: 'hitting', stat: 'ba' },
      { grp: 'pitching', stat: 'era' },
    ],
    toSortValue: toNumber,
    keys: {
      hitting: ['ab', 'total', 'h', 'hr', 'rbi', 'bb', 'ktotal'],
      pitching: ['bb', 'era', 'ip', 'ktotal', 'whip', 'h', 'hr'],
    },
  },
  [BASKETBALL]: {
    groups: ['scorers', 'defenders'],
    leaders: [
      { grp: 'scorers', stat: 'points' },
      { grp: 'defenders', stat: 'rebounds' },
    ],
    toSortValue: toNumber,
    keys: {
      scorers: [
        'points',
        'field_goals_made',
        'field_goals_att',
        'field_goals_pct',
        'three_points_made',
        'three_points_att',
        'three_points_pct',
        'free_throws_made',
        'free_throws_att',
        'free_throws_pct',
      ],
      defenders: ['rebounds', 'defensive_rebounds', 'offensive_rebounds', 'defensive_rebounds_pct'],
    },
  },
  [HOCKEY]: {
    groups: ['defensive'],
    leaders: [{ grp: 'defensive', stat: 'total' }],
    toSortValue: getClockValue,
    keys: { defensive: ['shots_against', 'goals_against', 'saves', 'saves_pct', 'total'] },
  },
}

const isClock = (stat: string, value: unknown) => stat === 'total' && String(value).includes(':')

function toStatistic(row: PlayerStatsRow, key: StatKey): Pick<StatisticRow, 'stat' | 'val'> {
  if (typeof key !== 'string') {
    return { stat: key.join('_'), val: key.map((stat) => row[stat] || 0).join(row.separator) }
  }
  const value = row[key]
  return { stat: key, val: isClock(key, value) ? String(value) : String(Number(value) || value || 0) }
}

type Leaders = { rows: StatisticRow[]; players: PlayerStatsRow[] }

/** A side's best players: who they are, and their figures as rows that the sections find. */
export function findLeaders({ eid, spid, statisticsByGroups, participants }: ParticipantEvent, partid: Maybe<number>) {
  const found: Leaders = { rows: [], players: [] }
  const sport = TOP_PERFORMERS_BY_SPID[spid ?? 0]
  const buildTables = PLAYER_STATISTICS_BUILDER_BY_SPID[spid ?? 0]
  if (!sport || !buildTables) return found
  const tables = buildTables(statisticsByGroups, partid, sport.groups, sport.keys)
  const roster = new Set(participants[partid ?? '']?.eventrosters?.map((entry) => Number(entry?.erid)))

  for (const { grp, stat } of sport.leaders) {
    const [leader] = (tables[`${grp}Stats`] || [])
      .filter((row) => row[stat] && roster.has(Number(row.erid)))
      .sort((a, b) => sport.toSortValue(b[stat]) - sport.toSortValue(a[stat]))
    if (!leader) continue
    found.players.push(leader)
    for (const key of leader.stringFormat) {
      const { erid } = leader
      found.rows.push({
        grp,
        partid,
        eid,
        ent: 'eventroster',
        idty: LEADER_IDENTITY,
        erid,
        ...toStatistic(leader, key),
      })
    }
  }
  return found
}
