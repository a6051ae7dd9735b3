/*
 * Runs the matchup hook against a pretend service on a fake clock and checks what happens when the
 * user comes back after a long gap. The service's newest game rises from 50 to 51 with the return,
 * so each figure tells which load it came from. One test follows all sections through a refresh,
 * and the other mixes a request for further results with the gap in three timings.
 */
import { act, renderHook } from '@testing-library/react'
import type { ReactNode } from 'react'
import { Provider } from 'react-redux'
import { getTeamMatchupStatistics } from '@/services/eventData'
import { createAppStore } from '@/state/store'
import { EventDetail, type EventDetailValue } from '../eventScreenContexts'
import { requestAtsStatistics } from '../statistics/requestAtsStatistics'
import { getHeadToHead, getRecentResults, getUpcomingSchedule } from './loaders'
import type { MatchupEvent, MatchupSide } from './matchupEvent'
import type { MatchupResultRow } from './resultRows'
import { useMatchupData } from './useMatchupData'

jest.mock('@/services/eventData')
// Only the request is replaced, and the rest of the module stays real.
jest.mock('../statistics/requestAtsStatistics', () => ({
  ...jest.requireActual('../statistics/requestAtsStatistics'),
  requestAtsStatistics: jest.fn(),
}))
jest.mock('./loaders')

const [top, bottom] = [{ partid: 1 }, { partid: 2 }] as MatchupSide[]
const event = { eid: 7, lid: 5, spid: 5, seid: 20, dt: 100, top, bottom } as MatchupEvent

/** One game at each time until the newest. Each answer takes a second, a page of more games half of that. */
function openTab() {
  const service = { newest: 50 }
  const answer = async <Data,>(make: (newest: number) => Data, after = 1_000) => {
    // Read when the request starts, not when it answers. A request sent before the gap therefore
    // still brings 50, even if it arrives afterwards.
    const { newest } = service
    await new Promise((resolve) => setTimeout(resolve, after))
    return make(newest)
  }
  const toRow = (dt: number) => ({ key: String(dt), dt }) as MatchupResultRow
  const toStatistics = (newest: number) => [{ val: String(newest) }]
  jest.mocked(getHeadToHead).mockImplementation(() => answer((newest) => [toRow(newest)]))
  jest
    .mocked(getUpcomingSchedule)
    .mockImplementation(() => answer((newest) => ({ topEvents: [toRow(newest)] }) as never))
  jest.mocked(getTeamMatchupStatistics).mockImplementation(() => answer(toStatistics))
  jest.mocked(requestAtsStatistics).mockImplementation(() => answer(toStatistics))
  jest.mocked(getRecentResults).mockImplementation((_, { limitDates: [limit], size }) =>
    answer(
      (newest) => {
        // Rows run down from the newest game or from just below the limit, whichever is older.
        // With the newest at 50, a limit of 100 starts at 50 and a limit of 46 starts at 45.
        const first = Math.min(newest, Number(limit) - 1)
        const rows = Array.from({ length: size }, (_row, place) => toRow(first - place))
        return { data: { 1: rows, 2: rows }, haveMoreResults: { 1: true, 2: true } }
      },
      limit === event.dt ? 1_000 : 500,
    ),
  )

  const store = createAppStore()
  // The wrapper reads this at each render, so raising it and rendering again hands the hook a new
  // gap.
  let longGaps = 0
  const wrapper = ({ children }: { children: ReactNode }) => (
    <Provider store={store}>
      <EventDetail value={{ longGaps } as EventDetailValue}>{children}</EventDetail>
    </Provider>
  )
  const { result, rerender, unmount } = renderHook(() => useMatchupData(event, 20), { wrapper })
  return {
    tab: result,
    unmount,
    /** After one more game has been played. */
    comeBack: () => {
      // Must come before the new render, because the requests which that sets off read newest as
      // they start.
      service.newest++
      longGaps++
      rerender()
    },
  }
}

/**
 * Moves the clock inside act, and asynchronously, so that promises between the timers settle and
 * their state is rendered.
 */
const pass = (time: number) => act(() => jest.advanceTimersByTimeAsync(time))

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

test('after a long gap all that was shown comes anew, the opened period too', async () => {
  const { tab, comeBack, unmount } = openTab()
  await pass(1_000)
  // Opens a second period besides the game's, so that the refresh has two sets of records to
  // renew.
  act(() => tab.current.getAtsStatistics('first-half'))
  await pass(1_000)
  const read = () => {
    const { headToHead, teamMatchup, atsStatistics, upcomingSchedule, recentResults } = tab.current
    return {
      meeting: headToHead.data[0].dt,
      team: teamMatchup[0].val,
      records: Object.entries(atsStatistics).map(([name, rows]) => [name, rows?.[0].val]),
      next: upcomingSchedule.data.topEvents?.[0].key,
      result: recentResults.data[1][0].dt,
    }
  }
  const toFigures = (newest: number) => ({
    meeting: newest,
    team: String(newest),
    records: [
      ['game', String(newest)],
      ['first-half', String(newest)],
    ],
    next: String(newest),
    result: newest,
  })
  act(comeBack)
  // Half of the second that a fresh answer takes: the old figures must still stand, without a
  // loading state.
  await pass(500)
  expect(read()).toEqual(toFigures(50))
  expect(tab.current.loadingMatchup).toBe(false)
  await pass(500)
  expect(read()).toEqual(toFigures(51))
  unmount()
})

// A further page takes 500 ms and a refresh 1,000. With a pause of 1,000 the page has arrived
// before the gap. With 100 the gap falls into the page's request, or the page is asked for while
// the refresh is still running.
test.each<[string, ('more' | 'gap')[], pause: number]>([
  ['held', ['more', 'gap'], 1_000],
  ['under way', ['more', 'gap'], 100],
  ['asked for meanwhile', ['gap', 'more'], 100],
])('further results that are %s at a long gap stand behind the fresh ones', async (_, steps, pause) => {
  const { tab, comeBack, unmount } = openTab()
  await pass(1_000)
  for (const step of steps) {
    act(step === 'gap' ? comeBack : tab.current.recentResults.getMoreResults)
    await pass(pause)
  }
  // Long enough for a refresh and a further page even one after the other, 1,500 ms together.
  await pass(2_000)
  const { data, isLoadingMore } = tab.current.recentResults
  // Fifteen games from 51 down to 37 without a hole or a repeat, so the further rows join the
  // fresh ones exactly.
  expect(data[1].map(({ dt }) => dt)).toEqual(Array.from({ length: 15 }, (_row, place) => 51 - place))
  expect(isLoadingMore).toBe(false)
  unmount()
})
