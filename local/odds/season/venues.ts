import { AMERICAN_FOOTBALL, BASEBALL, SOCCER, TENNIS } from './leagues'
import { hashOf } from '../random'
import type { Game } from './schedule'
import { weekOf } from './seasons'
import type { Team } from './teams'

const HALLS = ['Arena', 'Center', 'Coliseum', 'Garden']
const FIELDS = ['Field', 'Stadium', 'Park', 'Grounds']
const DIRECTIONS = ['N', 'NE', 'E', 'SE', 'S', 'SW', 'W', 'NW']

/** Tennis players have no home: they meet where the week's tournament is. */
const hostOf = ({ league, home, day }: Game): Team =>
  league.spid === TENNIS ? { ...home, partid: league.lid * 1000 + (weekOf(day) % 1000) } : home

/** Some football games have no home side, such as those abroad. */
export const isAtNeutralPlace = ({ league, number }: Game): boolean =>
  league.spid === AMERICAN_FOOTBALL && number % 16 === 2

/** Where a game is played, which the weather depends on. */
export function venueOf(game: Game) {
  const { partid, nam, nn, spid } = hostOf(game)
  const hash = hashOf([partid, 'venue'])
  const isOutdoors = [SOCCER, BASEBALL, AMERICAN_FOOTBALL, TENNIS].includes(spid)
  const hasRoof = isOutdoors && hash % 7 === 0
  const roof = spid === TENNIS ? (hash % 3 ? 'Hardcourt outdoor' : 'Hardcourt indoor') : hasRoof ? 'dome' : 'outdoor'
  const kinds = isOutdoors ? FIELDS : HALLS
  const st = isOutdoors ? roof : 'indoor'
  return {
    site: partid,
    ven: `${nn || nam.split(' ')[0]} ${kinds[hash % kinds.length]}`,
    cit: nam,
    sta: '',
    cou: 'USA',
    zcode: String(10000 + (hash % 89999)),
    st,
    rft: st,
    fo: DIRECTIONS[hash % DIRECTIONS.length],
    lat: 28 + (hash % 190) / 10,
    lon: -70 - ((hash >>> 8) % 500) / 10,
    att: 12_000 + (hash % 55_000),
  }
}
