import type { Maybe } from 'corvane-data-formatter/wire'
import type { Dispatch } from '../slices/createReducer'
import type { CancelToken } from '@/platform/http'
import { conferencesQuery } from '@/services/queries/reference'
import { readRows } from '@/services/readEvents'
import * as types from '../actionTypes/conferencesActionTypes'
import {
  CHAMP_WEEK,
  CUSTOM_DIVISIONS_BY_LID,
  DEFAULT_DIVISION_ID,
  getDefaultDivision,
  TOP_25,
  type Conference,
  type Division,
} from '../collegeDivisions'
import type { Season } from '../slices/seasonsReducer'
import { askOdds } from '@/services/requests/askOdds'
import { runStage } from './runLoad'

interface ConferencesArguments {
  lid: number
  /** The chosen week; empty where there is none. */
  season?: Maybe<{ seid?: number; egid?: number }>
  seasons?: Maybe<Record<string, Season>>
  startDate: number
  /** The league's divisions with the conferences of each, as the routing configuration has them. */
  divisions?: Maybe<Record<string, readonly number[]>>
}

interface HierarchyRow {
  conference?: Maybe<Conference>
  division?: Maybe<Division & { id: number }>
}

/** Behind every real id, so that the division made of two comes last. */
const CUSTOM_DIVISION_KEY = 9999

function buildTree(rows: readonly HierarchyRow[], { lid, season, divisions: conferencesOf }: ConferencesArguments) {
  const served: Record<string, Division> = {}
  const conferences: Record<string, Conference> = {}
  for (const { division, conference } of rows) {
    if (division) served[division.id] = { ...division, conferences: conferencesOf?.[division.id] }
    if (conference) conferences[conference.id] = conference
  }

  const { id, name, shortName } = getDefaultDivision(lid, season?.egid)
  const key = String(id)
  const defaultDivision: Division = { ...served[key], id, name, shortName }

  const divisions: Record<string, Division> = { ...served, [DEFAULT_DIVISION_ID]: TOP_25 }
  if (Object.keys(served).length) divisions[key] = defaultDivision
  const custom = CUSTOM_DIVISIONS_BY_LID[lid]
  if (custom) divisions[CUSTOM_DIVISION_KEY] = custom
  return { divisions, conferences, defaultDivision }
}

/** Resolves to the division to select: empty when the load was cancelled. */
export const getConferences =
  (league: ConferencesArguments, cancelToken: CancelToken) =>
  (dispatch: Dispatch): Promise<Partial<Division>> => {
    const { lid, season, seasons, startDate } = league
    const ordered = Object.entries(league.divisions ?? {}).sort(([a], [b]) => Number(a) - Number(b))
    const variables = {
      lid,
      startDate,
      divid: ordered.map(([id]) => Number(id)),
      conid: ordered.flatMap(([, conferences]) => conferences),
    }
    const load = {
      start: { type: types.GET_CONFERENCES, payload: { lid } },
      failure: { type: types.GET_CONFERENCES_FAILURE, payload: { lid } },
      report: [variables, 'getConferences', 'conferencesQuery'],
    } as const

    return runStage<Partial<Division>>(dispatch, load, cancelToken, {}, async () => {
      type Answer = { leagueHierarchy: Maybe<HierarchyRow>[] }
      const { leagueHierarchy } = await askOdds<Answer>(conferencesQuery, variables, cancelToken)
      const { divisions, conferences, defaultDivision } = buildTree(readRows(leagueHierarchy), league)
      const week = seasons?.[season?.seid ?? '']?.eventGroups[season?.egid ?? '']
      dispatch({ type: types.GET_CONFERENCES_SUCCESS, payload: { lid, divisions, conferences } })
      return week?.egnam === CHAMP_WEEK ? divisions[DEFAULT_DIVISION_ID] : defaultDivision
    })
  }
