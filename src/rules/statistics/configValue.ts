import type { Maybe } from 'corvane-data-formatter/wire'

type Table<T> = Readonly<Record<string | number, T>>

/** The league's entry, else the sport's, else the sport table's default. An entry that is there counts, however empty. */
export function getConfigValue<T>(
  [byLeague, bySport]: readonly [Table<T>, Table<T>] = [{}, {}],
  [lid, spid]: readonly [Maybe<number>, Maybe<number>],
): T | undefined {
  for (const [table, key] of [
    [byLeague, lid],
    [bySport, spid],
  ] as const) {
    const value = table[key as number]
    if (value !== undefined) return value
  }
  return bySport.default
}
