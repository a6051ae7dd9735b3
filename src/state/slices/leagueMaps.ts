/** League id to what is held of that league. */
export type ByLeague<T> = Record<string, T>

export type LeagueIds = number | readonly number[]

export const toList = (lids: LeagueIds): readonly number[] => (typeof lids === 'number' ? [lids] : lids)

/** The map with one value under each of the leagues. */
export function setForLeagues<T>(map: ByLeague<T>, lids: LeagueIds, value: T): ByLeague<T> {
  const next = { ...map }
  for (const lid of toList(lids)) next[lid] = value
  return next
}

/** The map with one league's value changed, or the very same map when the change gives back what was held. */
export function changeLeague<T>(map: ByLeague<T>, lid: number, change: (held: T) => T): ByLeague<T> {
  const value = change(map[lid])
  return value === map[lid] ? map : { ...map, [lid]: value }
}
