import type { Player } from '../season/players'
import type { Service } from './service'

const SEID_RANGE = 100_000

/** A player has one roster id for each season. */
export const tmridOf = (pid: number, seid = 0): number => pid * SEID_RANGE + seid
export const playerSeasonOf = (tmrid: number): { pid: number; seid: number } => ({
  pid: Math.floor(tmrid / SEID_RANGE),
  seid: tmrid % SEID_RANGE,
})

export const headshot = (service: Service, pid: number): string => service.world.picture('players', pid)

export const playerNode = (service: Service, { pid, fn, lnam, height, weight, born, team }: Player) => ({
  __typename: 'Player',
  pid,
  fn,
  lnam,
  hsurl: headshot(service, pid),
  cit: team.nam,
  cou: 'USA',
  act: true,
  hei: height,
  wei: weight,
  bd: born,
  playerTeamRosters: ({ seids }: { seids?: number[] }) => [{ tmrid: tmridOf(pid, seids?.[0]), pid }],
})
