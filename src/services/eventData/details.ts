/*
 * Asks the odds service for details of events, players and teams, from picks and weather to
 * rosters, results and injuries. The functions send a query through `askOdds`, take its root field
 * and fill or drop the gaps that the wire types allow, so that callers get plain lists. Picks and
 * weather go out in chunks of events through `mapAtMost`, and their answers are joined again. No
 * state is kept between calls, and a failed request is left to the caller.
 */
import type { EventRecord, LineRecord, Maybe, StatisticRow } from 'corvane-data-formatter/wire'
import chunk from 'lodash/chunk'
import type { CancelToken } from '@/platform/http'
import { readEvents, readRows } from '../readEvents'
import { askOdds } from '../requests/askOdds'
import { mapAtMost } from './mapAtMost'
import {
  basicTeamsQuery,
  eventsWeatherQuery,
  injuriesDetailQuery,
  marketResultsByEventQuery,
  picksQuery,
  playerDetailsQuery,
  playerMarketsQuery,
  seasonInjuriesQuery,
  teamMatchupStatisticsQuery,
} from './queries'
import { toIds } from './toIds'

const EVENTS_IN_A_REQUEST = 25

export interface PicksQuery {
  lid?: number
  /**
   * Ids may be texts, as record keys are; `toIds` makes numbers of them, so ["549", 551] is sent
   * as [549, 551].
   */
  mtid: readonly (number | string)[]
  seid?: number
  rankIdty?: string
  events: readonly { eid: number; partids: readonly number[] }[]
}

export interface PicksRow {
  eid: number
  stats: StatisticRow[]
  consensus?: Maybe<{ eid?: number; mtid: number; partid: number; perc: number }[]>
}

/**
 * The limit stands before the token, so a caller with a token but no limit of its own passes
 * undefined and keeps the default of 3.
 */
export async function getPicks(
  { events, mtid, seid, rankIdty }: PicksQuery,
  requestsAtOnce = 3,
  cancelToken?: CancelToken,
): Promise<{ picksPage: PicksRow[] }> {
  // 60 events make three requests, of 25, 25 and 10. The participants of a chunk are sent as one
  // flat list, so each request must carry those of its own events and no others.
  const pages = await mapAtMost(requestsAtOnce, chunk(events, EVENTS_IN_A_REQUEST), (asked) =>
    askOdds<{ picksPage: Maybe<PicksRow>[] }>(
      picksQuery,
      {
        mtid: toIds(mtid),
        seid,
        rankIdty,
        eid: asked.map(({ eid }) => eid),
        partid: asked.flatMap(({ partids }) => partids),
      },
      cancelToken,
    ),
  )
  const rows = pages.flatMap(({ picksPage }) => readRows(picksPage))
  // Rows are copied with their `stats` replaced; `consensus` stays as it came and may still be
  // null.
  return { picksPage: rows.map((row) => ({ ...row, stats: readRows(row.stats) })) }
}

/**
 * `utcTime`, `utcDate` and `weatherCode` aren't among `HOUR_VALUES`, so an hour without them is
 * still kept. Zero counts as a value: an hour with 0 precipitation is whole.
 */
export interface HourlyWeather {
  time: number
  utcTime?: Maybe<number>
  utcDate?: Maybe<string>
  cloudCover?: Maybe<number>
  feelsLikeF?: Maybe<number>
  windDegree?: Maybe<number>
  temperature?: Maybe<number>
  precipitation?: Maybe<number>
  windSpeedInMiles?: Maybe<number>
  weatherDescription?: Maybe<string>
  weatherCode?: Maybe<number>
}

// prettier-ignore
const HOUR_VALUES = [
  'time', 'cloudCover', 'feelsLikeF', 'windDegree', 'temperature', 'precipitation', 'windSpeedInMiles',
  'weatherDescription',
] as const

/** Hours with a value missing can't be shown, and mustn't take the day's other hours with them. */
const isWholeHour = (hour: HourlyWeather): boolean =>
  HOUR_VALUES.every((name) => hour[name] !== null && hour[name] !== undefined)

/** Forecast rows by event id; an empty list where there is no forecast. */
export async function getEventsWeather(
  events: readonly Pick<EventRecord, 'eid'>[],
  requestsAtOnce = 5,
  cancelToken?: CancelToken,
): Promise<Record<string, HourlyWeather[]>> {
  const answers = await mapAtMost(requestsAtOnce, chunk(events, EVENTS_IN_A_REQUEST), (asked) =>
    askOdds<{ eventsWeather: Maybe<{ eid: number; hourly?: Maybe<Maybe<HourlyWeather>[]> }>[] }>(
      eventsWeatherQuery,
      { eid: asked.map(({ eid }) => eid) },
      cancelToken,
    ),
  )
  const rows = answers.flatMap(({ eventsWeather }) => readRows(eventsWeather))
  // An event for which no row came has no key at all, so reading it gives undefined. Should two
  // rows share an id, the later one replaces the earlier.
  return Object.fromEntries(rows.map(({ eid, hourly }) => [eid, readRows(hourly).filter(isWholeHour)]))
}

export interface RosterPlayer {
  pid?: Maybe<number>
  fn?: Maybe<string>
  lnam?: Maybe<string>
  hsurl?: Maybe<string>
}

export interface TeamRosterEntry {
  pid?: Maybe<number>
  tmid?: Maybe<number>
  seid?: Maybe<number>
  pnum?: Maybe<string | number>
  ppid?: Maybe<number>
  ppnam?: Maybe<string>
  ppsn?: Maybe<string>
  player?: Maybe<RosterPlayer>
  /**
   * `getDefaultMarket` prefers the first entry's `pposid` to the `ppid` above: with 41 here and 35
   * there, the player gets the receiving market.
   */
  depthChart?: Maybe<{ pposid?: Maybe<number> }[]>
  injuries?: Maybe<{ stt?: Maybe<string>; prio?: Maybe<number>; retdt?: Maybe<number | string> }>
}

export interface BasicTeam {
  tmid: number
  partid?: Maybe<number>
  lid?: Maybe<number>
  nam?: Maybe<string>
  nn?: Maybe<string>
  sn?: Maybe<string>
  abbr?: Maybe<string>
  imageurl?: Maybe<string>
  rank?: Maybe<number>
}

export interface PlayerDetails {
  /**
   * Both parts may be missing independently of `team`; `getPlayerHeadshotInfo` needs the roster's
   * player and the team together.
   */
  playerDetails?: Maybe<{ nextEvent?: Maybe<EventRecord>; teamRoster?: Maybe<TeamRosterEntry> }>
  team?: Maybe<BasicTeam>
}

/** Without fields for a player who isn't in a team that season. */
export async function getPlayerDetails(
  query: { pid: number; seid?: number },
  cancelToken?: CancelToken,
): Promise<PlayerDetails> {
  type Answer = { getPlayerDetails: PlayerDetails }
  // An answer without the root field becomes an empty object, so callers can destructure it.
  const answer = (await askOdds<Answer>(playerDetailsQuery, query, cancelToken)).getPlayerDetails ?? {}
  const { playerDetails } = answer
  // Returned untouched, since a team may have come even without the player's part.
  if (!playerDetails) return answer
  // `readEvents` works on lists, so the one event is wrapped and taken out again. The copy leaves
  // `teamRoster` as it was.
  return { ...answer, playerDetails: { ...playerDetails, nextEvent: readEvents([playerDetails.nextEvent])[0] } }
}

/** The market types in which a player has results, by season. */
export type SeasonMarkets = { seid: number; mtids: number[] }

/** No list where the service can't tell. */
export async function getPlayerMarkets(query: {
  pid: number
  lid: number
  paid: readonly number[]
  mtids: readonly number[]
  seids: readonly number[]
}): Promise<Maybe<SeasonMarkets[]>> {
  type Answer = { playerMarkets: Maybe<Maybe<{ seid: number; mtids?: Maybe<Maybe<number>[]> }>[]> }
  const { playerMarkets } = await askOdds<Answer>(playerMarketsQuery, query, undefined)
  // `&&` lets null through instead of making it an empty list. `loadSeasonMarkets` relies on the
  // difference: null makes it offer all markets, while an empty list means that there are no
  // results. Within a season, missing entries are dropped from `mtids` in the same way as missing
  // seasons.
  return playerMarkets && readRows(playerMarkets).map(({ seid, mtids }) => ({ seid, mtids: readRows(mtids) }))
}

export interface MarketResultsQuery {
  pid?: number
  mtid: number
  catid?: number
  paid: readonly number[]
  seid?: number
  tmid?: number
  /** The next event: the answer begins with it. */
  eid?: number
  limit?: number
}

interface MarketResult extends LineRecord {
  result?: Maybe<string>
  resultValue?: Maybe<number>
}

export type EventWithMarketResults = EventRecord & { marketResults: MarketResult[] }

/** Newest first. */
export async function getMarketResultsByEvent(
  query: MarketResultsQuery,
  cancelToken?: CancelToken,
): Promise<{ marketResultsByEvent: EventWithMarketResults[] }> {
  type Answer = { marketResultsByEvent: EventWithMarketResults[] }
  const { marketResultsByEvent } = await askOdds<Answer>(marketResultsByEventQuery, query, cancelToken)
  // Just a missing list is replaced here; the events are passed on as they came, in the service's
  // order.
  return { marketResultsByEvent: marketResultsByEvent ?? [] }
}

interface InjuryNews {
  pid?: Maybe<number>
  not?: Maybe<string>
  date?: Maybe<number | string>
  anly?: Maybe<string>
  hl?: Maybe<string>
}

export async function getInjuriesDetail(
  query: { pids: readonly number[]; seid?: number },
  cancelToken?: CancelToken,
): Promise<InjuryNews[]> {
  type Answer = { injuriesDetail: Maybe<InjuryNews>[] }
  return readRows((await askOdds<Answer>(injuriesDetailQuery, query, cancelToken)).injuriesDetail)
}

export interface InjuryRecord {
  pid?: Maybe<number>
  tmid?: Maybe<number>
  seid?: Maybe<number>
  stt?: Maybe<string>
  prio?: Maybe<number>
  det?: Maybe<string>
  hl?: Maybe<string>
  retdt?: Maybe<number | string>
  newsdate?: Maybe<number | string>
  teamRosterPlayer?: Maybe<{ teamRoster?: Maybe<TeamRosterEntry>; player?: Maybe<RosterPlayer> }>
}

export async function getSeasonInjuries(
  query: { seid: number; useTeams?: boolean; virtual?: boolean; topLimit?: number; istmlhrchy?: boolean },
  cancelToken?: CancelToken,
): Promise<{ teams: BasicTeam[]; injuries: InjuryRecord[] }> {
  type Season = { teams?: Maybe<Maybe<BasicTeam>[]>; injuries?: Maybe<Maybe<InjuryRecord>[]> }
  const { seasonInjuries } = await askOdds<{ seasonInjuries: Season }>(seasonInjuriesQuery, query, cancelToken)
  // The root field itself may be absent, hence the optional chaining. Teams and injuries stay two
  // separate lists, which a caller can join by `tmid`.
  return { teams: readRows(seasonInjuries?.teams), injuries: readRows(seasonInjuries?.injuries) }
}

export async function getTeamMatchupStatistics(
  query: { lid: number; spid: number; tmids: readonly number[]; seid?: number; shouldUseNewStats?: boolean },
  cancelToken?: CancelToken,
): Promise<StatisticRow[]> {
  type Answer = { teamMatchupStatistics: Maybe<StatisticRow>[] }
  return readRows((await askOdds<Answer>(teamMatchupStatisticsQuery, query, cancelToken)).teamMatchupStatistics)
}

export async function getBasicTeams(
  query: { seid?: number; isSpecial?: boolean },
  cancelToken?: CancelToken,
): Promise<{ teams: BasicTeam[] }> {
  const { teams } = await askOdds<{ teams: Maybe<BasicTeam>[] }>(basicTeamsQuery, query, cancelToken)
  return { teams: readRows(teams) }
}
