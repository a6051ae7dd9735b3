/*
 * Turns a team's players into flat rows ready for the cards. A missing team or player list gives
 * no rows.
 */
import type { PlayerPropsTeam } from 'corvane-data-formatter'
import type { Maybe } from 'corvane-data-formatter/wire'

export type PlayerPropsRow = {
  title: string
  subtitle: string
  /** In how many markets the player is priced. */
  props: number
  pid: Maybe<number>
  /**
   * The pid as text, used as the list's key, so pids have to differ within a team.
   */
  key: string
  isHighestPriority: boolean
  image: string
}

/**
 * Drops null, undefined and empty texts but keeps the number 0: jersey 0 and "Center" give "0
 * Center", while a null jersey gives just "Center".
 */
const join = (...texts: Maybe<string | number>[]) => texts.filter((text) => text != null && text !== '').join(' ')

export const postFormat = (team: PlayerPropsTeam | undefined): PlayerPropsRow[] =>
  (team?.players ?? []).map(({ pid, name, lastName, jerseyNumber, positionName, marketCounter, ...player }) => ({
    title: join(name, lastName),
    subtitle: join(jerseyNumber, positionName),
    props: marketCounter,
    pid,
    key: String(pid),
    isHighestPriority: player.isHighestPriority,
    // Most leagues have no headshots.
    image: player.image ? `${player.image}&smartcrop=true` : '',
  }))
