/*
 * Checks how an option's prices and history are picked out of data that mixes several events,
 * players and sportsbooks. The first two tests call the pure functions on small hand-made tables,
 * where a wrong match would bring in a neighbour's line. The last one renders the hook against a
 * real store with a mocked axios, and moves fake timers on to see what a page shows after a
 * failed, a partial and a full answer.
 */
import { act, renderHook } from '@testing-library/react'
import axios from 'axios'
import type { ReactNode } from 'react'
import { Provider } from 'react-redux'
import { createAppStore } from '@/state/store'
import { getOptions, getPropsOddsFormat } from './futuresMarket'
import { findHistory, useOptionHistory } from './useOptionHistory'

const [OVER, UNDER] = [15143, 15144]

test('an option’s prices are those of its entity alone', () => {
  const currentLines = [
    {
      eid: 7,
      pid: 50,
      tmid: 4,
      lines: [
        { partid: OVER, ap: -110 },
        { partid: UNDER, ap: -105 },
      ],
    },
    { eid: 8, pid: 51, tmid: 5, lines: [{ partid: OVER, ap: 120 }] },
  ]
  // The market group decides which field of an entry the first half of the id is compared with, so
  // the same two entries are reached by pid, tmid or eid.
  const pricesOf = (id: string, marketGroup?: string) =>
    getPropsOddsFormat({ id, marketGroup, currentLines }).map(({ ap }) => ap)
  // 50 is matched with pid in the first entry, and the second half of the id then leaves only the
  // UNDER line, -105.
  expect(pricesOf(`50-${UNDER}`, 'player')).toEqual([-105])
  expect(pricesOf(`51-${OVER}`, 'player')).toEqual([120])
  expect(pricesOf(`4-${OVER}`, 'team')).toEqual([-110])
  // A group that the table doesn't list falls back to eid, so 8 finds the second entry.
  expect(pricesOf(`8-${OVER}`, 'anyOther')).toEqual([120])
  // No entry has pid 52. The id "51" does find one, but without a second half its partid becomes
  // NaN, which equals no line's partid. Both give an empty list, not an error.
  expect([pricesOf(`52-${OVER}`, 'player'), pricesOf('51', 'player')]).toEqual([[], []])
})

test('"Over" of one player is not that of another, though the store holds both alike', () => {
  // The price repeats the entrid, so a line of the wrong player would show in the result.
  const lineOf = (eid: number, entrid: number) => ({ eid, entrid, partid: OVER, ap: entrid })
  // Keyed by market, sportsbook and participant, as the store is. Event and player are told apart
  // only by the fields of the lines, so all three lie under one key.
  const held = { 9: { 3: { [OVER]: [lineOf(7, 50), lineOf(7, 51), lineOf(8, 50)] } } }
  const state = { lineHistory: held, openers: held, loading: false }
  const choice = { eid: 7, market: { mtid: 9 }, asksForEntity: true, paid: 3 }
  // The id is split into entrid 51 and partid OVER. Of the three held lines, eid 7 leaves two and
  // entrid 51 leaves one.
  const [over] = getOptions([{ id: `51-${OVER}`, name: 'Over' }])
  expect(findHistory(state, { ...choice, option: over })).toEqual({ lines: [lineOf(7, 51)], opener: lineOf(7, 51) })
  // An entrant has no entrid, so nothing is filtered by entity even though asksForEntity is true.
  // The event alone picks the line.
  const entrant = { id: String(OVER), name: '', shortName: '', partid: OVER }
  expect(findHistory(state, { ...choice, eid: 8, option: entrant }).lines).toEqual([lineOf(8, 50)])
  expect(findHistory(state, { ...choice, paid: 4, option: over })).toEqual({ lines: [], opener: undefined })
})

test('a history begins with what is held, and is asked for until it is there', async () => {
  jest.useFakeTimers()
  const store = createAppStore()
  const lineOf = (ap: number) => ({ eid: 7, partid: OVER, ap })
  const lineHistory = { 9: { 3: { [OVER]: [lineOf(-110)] } } }
  store.dispatch({ type: 'GET_LINE_HISTORY_SUCCESS', payload: { lineHistory, openers: {} } })
  const wrapper = ({ children }: { children?: ReactNode }) => <Provider store={store}>{children}</Provider>
  const open = (paid: number) => {
    const option = { id: String(OVER), name: '', shortName: '', partid: OVER }
    const choice = { eid: 7, market: { mtid: 9 }, asksForEntity: false, paid, option }
    const { result, unmount } = renderHook(() => useOptionHistory(choice), { wrapper })
    // Reads result.current when called, so it gives the latest render: the loading flag, then the
    // prices, then the opener's price. A list of two values therefore means that no line is held.
    const show = () => [result.current.loading, ...result.current.lines.map(({ ap }) => ap), result.current.opener?.ap]
    return { show, unmount }
  }
  // The async timer call also lets pending promises settle between timers, and act applies the
  // state updates that follow before anything is read.
  const pass = () => act(() => jest.advanceTimersByTimeAsync(2_000))

  const request = jest.spyOn(axios, 'request').mockRejectedValue(new Error('down'))
  // Sportsbook 3 has a line in the store and 4 has none. While requests fail, only the second page
  // counts as loading.
  const pages = [open(3), open(4)]
  await pass()
  expect(pages.map(({ show }) => show())).toEqual([
    [false, -110, undefined],
    [true, undefined],
  ])

  const lines = [lineOf(-125), lineOf(-110)]
  const answers = { lineHistory: [{ lines }], openingLines: [lineOf(-105)] }
  // An answer with errors still brings its lines to both pages, while the opener stays absent.
  // That it appears after the next answer shows that a partial one doesn't end the asking.
  request.mockResolvedValue({ data: { data: { ...answers, openingLines: null }, errors: [{}] } })
  await pass()
  await pass()
  expect(pages.map(({ show }) => show())).toEqual(Array(2).fill([false, -125, -110, undefined]))
  request.mockResolvedValue({ data: { data: answers } })
  await pass()
  await pass()
  await pass()
  expect(pages.map(({ show }) => show())).toEqual(Array(2).fill([false, -125, -110, -105]))
  // The pages go before the real clock returns, so that no hook is left mounted with a fake timer.
  for (const { unmount } of pages) unmount()
  jest.useRealTimers()
})
