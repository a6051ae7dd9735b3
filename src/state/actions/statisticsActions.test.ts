/*
 * Checks how the player and team statistics thunks end when nothing usable arrives. Only
 * graphiqlGet is stubbed, so the reading of the answer and the dispatches run for real.
 */
import { createCancelSource } from '@/platform/http'
import { services } from '@/services/requests/clients'
import { getPlayerStatistics, getTeamStatistics } from './statisticsActions'

const { token } = createCancelSource()
const ask = jest.spyOn(services.oddsv2, 'graphiqlGet')
const answer = (eventsV2: object) => ask.mockResolvedValue({ data: { data: { eventsV2 } } } as never)

test('player statistics carry the highest roster sequence, and no events count as a failure', async () => {
  const dispatch = jest.fn()
  // The second participant has no eventrosters and must not break the maximum: of 5 and 9 the
  // result is 9.
  const participants = [{ eventrosters: [{ sequence: 5 }, { sequence: 9 }] }, {}]
  answer({ events: [{ eid: 1, participants }], maxSequences: { statisticsByGroupsMaxSequence: 3 } })
  const payload = await getPlayerStatistics({ eid: 1, spid: 99 }, token)(dispatch)
  expect(payload.maxSequences).toEqual({ statisticsV2: { maxSequence: 3 }, eventRoster: { maxSequence: 9 } })
  expect(ask.mock.lastCall?.[2]).toMatchObject({ statisticGroup: ['txPlayer'] })

  // An empty list is still an answer, yet the player thunk ends in the failure action.
  answer({ events: [] })
  expect(await getPlayerStatistics({ eid: 1, spid: 5 }, token)(dispatch)).toEqual({})
  expect(dispatch).toHaveBeenLastCalledWith({ type: 'GET_PLAYER_STATISTICS_FAILURE' })
})

test('failed team statistics end with an empty success', async () => {
  const dispatch = jest.fn()
  ask.mockRejectedValue(new Error('down'))
  expect(await getTeamStatistics({ eid: 1 }, token)(dispatch)).toEqual({})
  expect(dispatch).toHaveBeenLastCalledWith({ type: 'GET_TEAM_STATISTICS_SUCCESS', payload: {} })
})
