/*
 * Decides the order in which a market's options are displayed. A two-step table, by entity type
 * and then participant type, gives an ordering function, and a pair without an entry returns the
 * options as they came. The ordering functions build new arrays and leave the caller's list alone.
 */
import { DRAW_PARTID, NEITHER_PARTID, ODD_PARTID, OVER_PARTID, YES_PARTID } from '../../core/constants/bettingOptions'
import { SPORTS_WITH_WORLD_SORTING } from '../../core/constants/sportIds'
import type { Maybe } from '../../wire'
import type { MarketBettingOption } from '../lineUpdates'

type Options = readonly MarketBettingOption[]
type Order = (options: Options, spid: Maybe<number>) => Options

const AFFIRMATIVE_IDS: readonly Maybe<number>[] = [YES_PARTID, OVER_PARTID, ODD_PARTID]
const NO_SIDE_IDS: readonly Maybe<number>[] = [NEITHER_PARTID, DRAW_PARTID]

/**
 * Both halves keep their incoming relative order. An option without an id lands in the second
 * half.
 */
const splitById = (options: Options, ids: readonly Maybe<number>[]): [Options, Options] => [
  options.filter(({ option }) => ids.includes(option?.id)),
  options.filter(({ option }) => !ids.includes(option?.id)),
]

/**
 * For totals that arrive as under, over this gives over, under.
 */
const orderAffirmativeFirst: Order = (options) => splitById(options, AFFIRMATIVE_IDS).flat()

const readPrice = ({ bestLine }: MarketBettingOption): number => {
  const price = Number(bestLine?.ap ?? NaN)
  // A missing price sorts last. A finite number is used because subtracting NaN, or infinity from
  // infinity, gives NaN and no usable comparison; two missing prices differ by 0 and keep their
  // order.
  return Number.isNaN(price) ? Number.MAX_VALUE : price
}

const orderByPrice: Order = (options) => [...options].sort((a, b) => readPrice(a) - readPrice(b))

/** The two sides as the sport lists them, then the option that neither wins. */
const orderTeams: Order = (options, spid) => {
  const [[noSide], sides] = splitById(options, NO_SIDE_IDS)
  const home = sides.find(({ option }) => option?.ih)
  const away = sides.find(({ option }) => !option?.ih)
  const isHomeFirst = SPORTS_WITH_WORLD_SORTING.includes(spid ?? NaN)
  // The swap needs one side marked as home and one not. If either is absent, the sides stay as
  // they came.
  const ordered = home && away ? (isHomeFirst ? [home, away] : [away, home]) : sides
  return noSide ? [...ordered, noSide] : ordered
}

type OrderByParticipantType = Readonly<Record<string, Order | undefined>>

const YES_NO_FIRST: OrderByParticipantType = { YesNo: orderAffirmativeFirst }
const YES_NO_OR_ODD_FIRST: OrderByParticipantType = { ...YES_NO_FIRST, OddEven: orderAffirmativeFirst }
const ANY_AFFIRMATIVE_FIRST: OrderByParticipantType = { ...YES_NO_OR_ODD_FIRST, Totals: orderAffirmativeFirst }

/** Any other pair of types keeps the order of the service. */
const ORDER_BY_ENTITY_TYPE: Readonly<Record<string, OrderByParticipantType | undefined>> = {
  Conference: YES_NO_FIRST,
  Division: YES_NO_FIRST,
  Event: { ...ANY_AFFIRMATIVE_FIRST, Player: orderByPrice, Team: orderTeams },
  League: YES_NO_OR_ODD_FIRST,
  Player: YES_NO_OR_ODD_FIRST,
  Team: ANY_AFFIRMATIVE_FIRST,
}

/**
 * An Event with Player options is sorted by price, lowest number first, so -110 comes before 150.
 * A League with Totals has no entry and stays untouched.
 */
export const orderOptions = (
  options: Options,
  entityType: Maybe<string>,
  participantType: Maybe<string>,
  spid: Maybe<number>,
): Options => ORDER_BY_ENTITY_TYPE[entityType ?? '']?.[participantType ?? '']?.(options, spid) ?? options
