/*
 * Loads the list of betting regions into the store and finds a region in such a list by its name.
 * A request that fails or takes too long is answered with the built-in list, so that start-up can
 * go on. When the real list arrives after that, it replaces the built-in one, and the books are
 * loaded again if the user's region now has another category id. The lookups at the end touch no
 * state and take the list from their caller.
 */
import type { Maybe } from 'corvane-data-formatter/wire'
import sortBy from 'lodash/sortBy'
import { FALLBACK_REGION } from '@/rules'
import { askOdds } from '@/services/requests/askOdds'
import { categoriesQuery } from '@/services/queries/reference'
import { orCopy } from '@/services/orCopy'
import { sendQueryFailure } from '@/services/queryFailure'
import { readRows } from '@/services/readEvents'
import { GET_CATEGORIES_SUCCESS } from '../actionTypes/categoriesActionTypes'
import { SET_REGION_SUCCESS } from '../actionTypes/settingsActionTypes'
import type { Region } from '../slices/categoriesReducer'
import type { AppThunk } from '../store'
import * as ids from './regionConstants'
import { getSportsbooksSettings } from './sportsbooks'

/** Less than start-up waits: the user's settings, which come next, need regions, and the built-in ones do as well. */
const PATIENCE = 2500

/**
 * The first entry is where `getValidRegion` lands for a name that it doesn't find: with this list,
 * 'Ohio' gives catid 10.
 */
export const FALLBACK_REGIONS: Region[] = [
  { name: FALLBACK_REGION, shortName: 'ALL', catid: ids.WORLD_ID },
  { name: 'New Jersey', shortName: 'NJ', catid: ids.NEW_JERSEY_ID },
  { name: 'Pennsylvania', shortName: 'PA', catid: ids.PENNSYLVANIA_ID },
  { name: 'Indiana', shortName: 'IN', catid: ids.INDIANA_ID },
  { name: 'Iowa', shortName: 'IA', catid: ids.IOWA_ID },
  { name: 'Colorado', shortName: 'CO', catid: ids.COLORADO_ID },
  { name: 'West Virginia', shortName: 'WV', catid: ids.WEST_VIRGINIA_ID },
  { name: 'Tennessee', shortName: 'TN', catid: ids.TENNESSEE_ID },
  { name: 'Illinois', shortName: 'IL', catid: ids.ILLINOIS_ID },
  { name: 'Virginia', shortName: 'VA', catid: ids.VIRGINIA_ID },
  { name: 'Michigan', shortName: 'MI', catid: ids.MICHIGAN_ID },
  { name: 'Arizona', shortName: 'AZ', catid: ids.ARIZONA_ID },
  { name: 'Louisiana', shortName: 'LA', catid: ids.LOUISIANA_ID },
  { name: 'Connecticut', shortName: 'CT', catid: ids.CONNECTICUT_ID },
  { name: 'New York', shortName: 'NY', catid: ids.NEW_YORK_ID },
]

interface CategoryRow {
  nam: string
  alias: string
  catid: number
  ord: number
}

/**
 * An answer without rows gives the built-in list, so the lookups still have something to find.
 * `ord` only sorts the rows and is not kept.
 */
async function requestRegions(): Promise<Region[]> {
  const { categories } = await askOdds<{ categories: Maybe<CategoryRow>[] }>(categoriesQuery, {}, undefined)
  const rows = readRows(categories)
  if (!rows.length) return FALLBACK_REGIONS
  return sortBy(rows, 'ord').map(({ nam, alias, catid }) => ({ name: nam, shortName: alias, catid }))
}

/** For a user whose own region came with a later list of regions than the one by which the books were loaded. */
export const catchUpWithRegions = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  // The late list must be in the store by now, because the id is looked up in it.
  const { settings, categories } = getState()
  const { region, catid } = settings
  const own = findRegionCategoryId(region, categories)
  // Undefined means that the list has neither the region nor the fallback; an equal id leaves
  // nothing to move.
  if (own === undefined || own === catid) return
  await dispatch(getSportsbooksSettings({ catid: own }))
  // The user may have changed region while the books were loading, and then this id belongs to the
  // former one. For 'Ohio', held with catid 10, a late list that gives it 31 ends here with catid
  // 31.
  if (getState().settings.region === region) dispatch({ type: SET_REGION_SUCCESS, payload: { catid: own } })
}

/** Loads the betting regions; there always are some. */
export const getCategories = (): AppThunk<Promise<Region[]>> => async (dispatch) => {
  const store = (regions: Region[]) => dispatch({ type: GET_CATEGORIES_SUCCESS, payload: regions })
  // Storing comes first, since `catchUpWithRegions` reads the regions from the store.
  const storeLate = (regions: Region[]) => {
    store(regions)
    void dispatch(catchUpWithRegions())
  }
  const regions = await orCopy(requestRegions, {
    copy: FALLBACK_REGIONS,
    patience: PATIENCE,
    onLate: storeLate,
    onFailed: (error) => sendQueryFailure({}, error, 'getCategories', 'categoriesQuery'),
  })
  store(regions)
  return regions
}

/** Tests a region for its name, whatever the letter case. */
export const getSelectedRegion =
  (name: string | undefined) =>
  (region: Region): boolean =>
    typeof name === 'string' && (region.name ?? '').toLowerCase() === name.toLowerCase()

/** The region of that name, else "World". */
export const getValidRegion = (name: string, regions: readonly Region[]): Region | undefined =>
  regions.find(getSelectedRegion(name)) ?? regions.find(getSelectedRegion(FALLBACK_REGION))

/**
 * An unknown name gives the fallback region's id, and undefined only when the list lacks that
 * region too.
 */
export const findRegionCategoryId = (name: string, regions: readonly Region[]): number | undefined =>
  getValidRegion(name, regions)?.catid

export const getRegionShortName = (name: string, regions: readonly Region[]): string | undefined =>
  getValidRegion(name, regions)?.shortName
