import { EVENTS_QUERY_CUSTOM_ARGS_BY_LID } from '@/platform/featureFlags'
import { isQuiet, type CancelToken } from '@/platform/http'
import { dayLengthHoursInZone } from '@/platform/zonedDates'
import { awaitEvents, getConferences, getEventsByDate, getEventsByEventGroup } from '@/state/actions'
import { getDefaultDivision } from '@/state/collegeDivisions'
import { getFFDate } from '@/state/fastForwardDay'
import type { AppDispatch } from '@/state/store'
import { findWeek } from '../leagueTabKit/period'
import type { LeagueListItem, LeagueMetadata, MarketType } from '../types'
import type { ChosenConference, ChosenDivision, ListTabArgs } from './types'

export type OddsLoad = {
  args: ListTabArgs
  metadata: LeagueMetadata
  catid: number
  timezone: string
  /** Whether the list may move to the first day with events. */
  fastForward: boolean
  /** Whether the division is to be the week's own one, not the user's. */
  resetsDivision: boolean
}

type OddsOutcome = {
  /** The day to show. */
  date: number
  /** The very one of the arguments, unless another was chosen. */
  division: ChosenDivision
  /** Leagues that didn't load. */
  failed: readonly LeagueListItem[]
}

type Filter = { division: ChosenDivision; conference: ChosenConference }

/** Boxing has few evenings, so its list shows more than one until the user chooses a day. */
export const getHoursRange = (
  { isDayChosen, date, timezone }: ListTabArgs,
  [league]: readonly LeagueListItem[],
): number =>
  (!isDayChosen && EVENTS_QUERY_CUSTOM_ARGS_BY_LID[league.lid]?.hoursRange) || dayLengthHoursInZone(date, timezone)

const toMarket = ({ mtid, name, format }: MarketType) => ({ mtid, marketName: name, marketFormat: format })

/** The week's own division; the one held where the service doesn't tell, so that the events load all the same. */
async function chooseDivision(load: OddsLoad, dispatch: AppDispatch, token: CancelToken): Promise<Filter> {
  const { args, metadata, resetsDivision } = load
  const held = { division: args.division, conference: args.conference }
  // Where the divisions didn't come with an earlier load there is none yet, and no way to choose one.
  const isMissing = args.division.id === undefined
  if (!args.isCollageLeague || !(resetsDivision || isMissing)) return held
  const [{ lid, divisions }] = metadata.leagues
  const startDate = findWeek(args.seasons, args.season)?.startDate ?? args.date
  const request = { lid, divisions, startDate, season: args.season, seasons: args.seasons }
  try {
    const { id, name, shortName } = await dispatch(getConferences(request, token))
    return { division: id === undefined ? {} : { id, name: shortName || name }, conference: {} }
  } catch (error) {
    console.log('The conferences did not load', error)
    return held
  }
}

/** Leagues of one sport with one market, in one request. */
function loadTogether(
  { args, metadata, catid, timezone, fastForward }: OddsLoad,
  { division, conference }: Filter,
  dispatch: AppDispatch,
  token: CancelToken,
): Promise<number> {
  const { leagues, predominantLID } = metadata
  const marketType = args.marketTypeByLeague[predominantLID]
  const [{ spid = 0 }] = leagues
  if (!marketType) throw new Error(`League ${predominantLID} has no such market`)
  const events = {
    ...toMarket(marketType),
    lid: leagues.map(({ lid }) => lid),
    spid,
    catid,
    startDate: args.date,
    isCollageLeague: args.isCollageLeague,
    // None is held while the conferences fail, and a list of all divisions would shrink when they come.
    divisionId: division.id ?? getDefaultDivision(predominantLID, args.season.egid).id,
    conferenceId: conference.id,
  }
  if (args.isLeagueBySeason) {
    const { egid = 0, seid = 0 } = args.season
    return dispatch(getEventsByEventGroup({ ...events, egid, seid }, token))
  }
  const hoursRange = getHoursRange(args, leagues)
  return dispatch(getEventsByDate({ ...events, timezone, fastForward, isSingleSport: true, hoursRange }, token))
}

/** One request for each league, each in its own market. */
async function loadApart(load: OddsLoad, dispatch: AppDispatch, token: CancelToken) {
  const { args, metadata, catid, timezone, fastForward } = load
  const asked = metadata.leagues.filter(({ lid }) => args.marketTypeByLeague[lid])
  const hoursRange = dayLengthHoursInZone(args.date, timezone)
  const requests = asked.map(({ lid, spid = 0 }) => {
    const events = {
      ...toMarket(args.marketTypeByLeague[lid]),
      lid,
      spid,
      catid,
      timezone,
      fastForward,
      startDate: args.date,
      hoursRange,
      isSingleSport: false,
    }
    return dispatch(getEventsByDate(events, token))
  })
  const answers = await Promise.allSettled(requests)
  const dates = answers.flatMap((answer) => (answer.status === 'fulfilled' ? answer.value : []))
  const failed = asked.filter((_, index) => answers[index].status === 'rejected')
  return { date: getFFDate(args.date, dates), failed }
}

/** Fills the odds slice. A failed request leaves its league without events. */
export async function loadOdds(load: OddsLoad, dispatch: AppDispatch, token: CancelToken): Promise<OddsOutcome> {
  const filter = await chooseDivision(load, dispatch, token)
  try {
    const outcome = load.args.isSingleSport
      ? { date: await loadTogether(load, filter, dispatch, token), failed: [] }
      : await loadApart(load, dispatch, token)
    return { ...outcome, division: filter.division }
  } catch (error) {
    console.log('The events did not load', error)
    return { date: load.args.date, failed: load.metadata.leagues, division: filter.division }
  }
}

/** Loads one league again, after its socket missed too much. */
export async function reloadLeague(load: OddsLoad, league: LeagueListItem, dispatch: AppDispatch, token: CancelToken) {
  if (!load.args.marketTypeByLeague[league.lid]) return
  // What is held is too old to pass for live, so the league shows that it loads until it has.
  if (!isQuiet(token)) dispatch(awaitEvents(league.lid))
  const metadata = { ...load.metadata, leagues: [league], predominantLID: league.lid }
  await loadTogether({ ...load, metadata }, load.args, dispatch, token)
}
