import type { Sample } from '../sample'
import { findLeague, AMERICAN_FOOTBALL } from '../season/leagues'
import type { Player, Position } from '../season/players'
import { ledgerOf } from './ledger'
import type { SeasonRow } from './season'

interface Place extends Position {
  rank: number
}

/** Places in the special teams that players of other positions fill, by these positions' ranks. */
const SPECIAL_TEAMS: Record<string, readonly [ppid: number, sn: string, nam: string, first: number][]> = {
  WR: [
    [23, 'KR', 'Kick Returner', 5],
    [24, 'PR', 'Punt Returner', 5],
  ],
  P: [[25, 'H', 'Holder', 1]],
}

/** Where a player stands in his team's chart, his own position first. */
export function chartPlacesOf({ position, rank, team }: Player): Place[] {
  const others = team.spid === AMERICAN_FOOTBALL ? (SPECIAL_TEAMS[position.sn] ?? []) : []
  return [
    { ...position, rank },
    // Behind the last receiver, who returns the kicks, stands the last but one.
    ...others
      .filter(([, , , first]) => rank === first || rank === first - 1)
      .map(([ppid, sn, nam, first]) => ({ ppid, sn, nam, rank: first - rank + 1 })),
  ]
}

/** Identity and statistic of the chart by those of the box score. */
const FROM_BOX_SCORE: Record<string, string> = {
  'passing cmp': 'passing cmp',
  'passing att': 'passing att',
  'passing yds': 'passing yds',
  'passing td': 'passing td',
  'passing int': 'passing int',
  'rushing att': 'rushing att',
  'rushing yds': 'rushing yds',
  'rushing td': 'rushing td',
  'receiving rec': 'receiving rec',
  'receiving tar': 'receiving targets',
  'receiving yds': 'receiving yds',
  'receiving td': 'receiving td',
  'defense tackle': 'defense tackles',
  'defense ast': 'defense assists',
  'defense sack': 'defense sacks',
  'defense tlost': 'defense tloss',
  'defense int': 'defense int',
  'defense pd': 'defense passes_defended',
  'int-returns yds': 'int_returns yds',
  'int-returns td': 'int_returns td',
  'field-goals made': 'field_goals made',
  'field-goals lg': 'field_goals longest',
  'extra-points-kicks made': 'extra_points made',
  'punts punts': 'punts att',
  'punts yds': 'punts yds',
  'punts in20': 'punts inside_20',
  'punts lg': 'punts longest',
  'kick-returns returns': 'kick_returns returns',
  'kick-returns yds': 'kick_returns yds',
  'kick-returns td': 'kick_returns td',
  'kick-returns lg': 'kick_returns longest',
  'punt-returns returns': 'punt_returns returns',
  'punt-returns yds': 'punt_returns yds',
  'punt-returns td': 'punt_returns td',
  'punt-returns lg': 'punt_returns longest',
}

/** What an average is counted for. */
const AVERAGED: Record<string, string> = {
  rushing: 'att',
  receiving: 'rec',
  punts: 'att',
  kick_returns: 'returns',
  punt_returns: 'returns',
}

/** A defender has all figures of his columns, also those that he never made. */
const OF_DEFENDERS = [
  'defense tackles',
  'defense assists',
  'defense sacks',
  'defense tloss',
  'defense int',
  'defense passes_defended',
  'int_returns yds',
  'int_returns td',
]
const DEFENDERS = ['DE', 'DT', 'LB', 'CB', 'S']

type Figures = Record<string, number>

function figuresOf(sample: Sample, player: Player, seid: number): Figures {
  const { team, pid, position } = player
  const league = findLeague(team.lid)
  const season = league && sample.seasons.of(league).find((each) => each.seid === seid)
  const figures: Figures = {}
  if (!league || !season) return figures
  const games = ledgerOf(sample, league, season)
    .finished()
    .filter(({ game, phase }) => phase === 'REG' && (game.home === team || game.away === team))
    .filter(({ game }) => sample.injuries.availableOn(team, game.day).includes(player))
  figures['player games_played'] = games.length
  // The first choice, or whoever stands in for him.
  const starterOn = (day: number) =>
    sample.injuries.availableOn(team, day).find((mate) => mate.position.sn === position.sn)
  figures['player games_started'] = games.filter(({ game }) => starterOn(game.day) === player).length
  const random = sample.world.random('penalties', pid, seid)
  const penalties = random.int(0, Math.ceil(games.length / 3))
  figures['penalties penalties'] = penalties
  figures['penalties yds'] = penalties * 5 + (penalties > 1 ? 5 : 0)
  if (DEFENDERS.includes(position.sn)) for (const key of OF_DEFENDERS) figures[key] = 0
  for (const { game } of games) {
    const made = sample.form.figuresOf(game).get(pid)
    for (const from in made) {
      const to = FROM_BOX_SCORE[from]
      if (!to) continue
      const before = figures[to] ?? 0
      figures[to] = to.endsWith('longest') ? Math.max(before, made[from]) : before + made[from]
    }
  }
  for (const idty in AVERAGED) {
    const count = figures[`${idty} ${AVERAGED[idty]}`]
    if (count) figures[`${idty} avg`] = Math.round((figures[`${idty} yds`] / count) * 10) / 10
  }
  return figures
}

/** A player's figures of the season that his roster id names, as they stand beside the names of a depth chart. */
export function depthChartRows(sample: Sample, player: Player, tmrid: number, seid: number): SeasonRow[] {
  const { pid, team } = player
  if (team.spid !== AMERICAN_FOOTBALL) return []
  const { partid } = team
  const common = { ent: 'TEAMROSTER', entrid: tmrid, tmid: partid, partid, tmblid: partid, grp: 'depth-chart', pid }
  return Object.entries(figuresOf(sample, player, seid)).map(([key, value]) => {
    const [idty, stat] = key.split(' ')
    return { ...common, idty, stat, val: String(value) }
  })
}
