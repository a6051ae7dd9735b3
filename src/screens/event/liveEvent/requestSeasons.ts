import type { CancelToken } from '@/platform/http'
import { getSeasons } from '@/state/actions'
import type { EventRouteParams } from '@/state/routes'
import type { AppThunk } from '@/state/store'

type Request = Pick<EventRouteParams, 'lid'> & { timezone: string }

/** Fills the store, from which the tabs read the league's seasons. Rejects when they didn't come. */
export const requestSeasons =
  ({ lid, timezone }: Request, cancelToken: CancelToken): AppThunk<Promise<void>> =>
  async (dispatch) => {
    if (!lid) return
    const seasons = await dispatch(getSeasons({ lids: [lid], timezone }, cancelToken))
    if (!seasons[lid]) throw new Error(`The seasons of league ${lid} didn't come`)
  }
