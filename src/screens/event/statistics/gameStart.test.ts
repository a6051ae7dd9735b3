/*
 * Checks what the loaders of plays, team statistics and player statistics make of an answer
 * without rows and, for the plays, of one that failed. Only the HTTP get is mocked, so the real
 * request code runs on the prepared answers.
 */
import { createCancelSource, get } from '@/platform/http'
import { BASKETBALL, NBA } from '@/rules'
import type { MaxSequences } from '@/services/maxSequences'
import { loadEventPlays, NO_EVENT_PLAYS } from '@/state/plays/loadEventPlays'
import { requestPlayerStatistics } from './requestPlayerStatistics'
import { requestTeamStatistics } from './requestTeamStatistics'

jest.mock('@/platform/http', () => ({ ...jest.requireActual('@/platform/http'), get: jest.fn() }))

const game = { eid: 7, es: 'in-progress', lid: NBA, spid: BASKETBALL }
const { token } = createCancelSource()

/**
 * loadEventPlays resolves to a function over the held plays, applied here to the empty ones.
 */
const plays = async () => (await loadEventPlays(game, token))(NO_EVENT_PLAYS)

test.each<[string, () => Promise<{ maxSequences: MaxSequences }>]>([
  ['plays', plays],
  ['team statistics', () => requestTeamStatistics(game, null, token)],
  ['player statistics', () => requestPlayerStatistics(game, token)],
])('the %s of a game without any row yet are followed from the first', async (_, load) => {
  const maxSequences = { statisticsByGroupsMaxSequence: 0 }
  const eventsV2 = { events: [{ eid: 7, statisticsByGroups: [], participants: [] }], maxSequences }
  // One answer serves the three loaders: the statistics requests read eventsV2, the plays read
  // statisticsByEvent.
  jest.mocked(get).mockResolvedValue({ data: { data: { eventsV2, statisticsByEvent: [], maxSequences } } } as never)
  // An entry without a number would keep the socket from joining.
  const numbers = Object.values((await load()).maxSequences).map(({ maxSequence }) => maxSequence)
  // Comparing sets also fails when there are no entries at all, since an empty set isn't {0}.
  expect(new Set(numbers)).toEqual(new Set([0]))
})

test('an answer whose plays came as an error isn’t a game without plays', async () => {
  // Null marks the failed field, unlike the empty list above.
  const data = { statisticsByEvent: null, maxSequences: { statisticsByGroupsMaxSequence: 9 } }
  jest.mocked(get).mockResolvedValue({ data: { data, errors: [{ message: 'timeout' }] } } as never)
  await expect(plays()).rejects.toThrow('statisticsByEvent')
})
