import { createCancelSource, get } from '@/platform/http'
import { ACTION_TYPES_BY_SUB_TAB } from '@/state/actionTypes/subTabActionTypes'
import { TEAM_FUTURES_TAB } from '@/state/homeTabs'
import { createAppStore } from '@/state/store'
import { loadProps } from './loadProps'

jest.mock('@/platform/http', () => ({ ...jest.requireActual('@/platform/http'), get: jest.fn() }))

test('prices stay when their events can’t be asked for, and go with the events', async () => {
  const { dispatch, getState } = createAppStore()
  const { linesSuccess } = ACTION_TYPES_BY_SUB_TAB[TEAM_FUTURES_TAB]
  const lines = { 7: { bestLines: [] } }
  dispatch({ type: linesSuccess, payload: { lines } })
  const load = async (body: object) => {
    jest.mocked(get).mockResolvedValue({ data: body } as never)
    const marketType = { name: 'Winner', mtid: 4, eventType: 'competition' }
    const futures = { subTab: TEAM_FUTURES_TAB, marketType, args: {}, metadata: { predominantLID: 5 }, paid: [] }
    await loadProps(futures as never, dispatch, createCancelSource().token)
    return getState().teamFuturesScreen.lines
  }
  expect(await load({ errors: [{ message: 'down' }] })).toBe(lines)
  expect(await load({ data: { eventsV2: { events: [] } } })).toEqual({})
})
