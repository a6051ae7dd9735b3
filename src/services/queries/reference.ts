/*
 * Asks for what the app looks up: seasons, categories, sportsbooks and conferences. A `catid` from
 * the categories can fill the sportsbooks query.
 */
import { appConfig } from '@/platform/config'
import { toFixedArgument } from './blocks'

export const seasonsQuery = `{
  seasonTeams(lid: <lid>) {
    seid senam lid isCurrent
    eventGroups(timezoneOffset: <timezoneOffset>) { egid seid nam sdt edt hl isCurrent }
  }
}`

/**
 * Without a configured `sitid` the arguments begin with a comma, which GraphQL skips, so the query
 * stays valid but isn't narrowed by it.
 */
export const categoriesQuery = `{
  categories(${toFixedArgument('sitid', appConfig.sitid)}, enabled: true) { catid nam alias ord }
}`

export const sportsbooksQuery = `{
  sportsbooksByCategory(catid: <catid>) {
    sbid catid affiliate prefix suffix enabled ord paid nam
    image { sizes { original } }
  }
}`

export const conferencesQuery = `{
  leagueHierarchy(leagueIds: <lid>, eventDate: <startDate>, conferenceIds: <conid>, divisionIds: <divid>) {
    leagueId seasonId teamId
    conference { id name shortname favoriteshortname }
    division { id name shortname favoriteshortname }
  }
}`
