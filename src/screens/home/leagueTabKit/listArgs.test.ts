/*
 * Checks how a list tab's held state changes and what is shown from it, without rendering
 * anything. `run` folds actions over one shared start state through the reducer, and `read`
 * derives the shown arguments from the result. Expected update numbers build on that start state,
 * whose metadata stamp is 1 and whose other two are 0.
 */
import { formatInZone } from '@/platform/zonedDates'
import { NBA, NFL } from '@/rules'
import type { LeagueMetadata } from '../types'
import {
  getFirstPeriod,
  isOnFirstPeriod,
  reduceListArgs,
  toHeldArgs,
  toListArgs,
  type ListAction,
  type ListSource,
} from './listArgs'

type Own = { market: string }

const EAST = 'US/Eastern'
/**
 * `today` is 05:00 UTC, which is midnight of 13 January in this zone, five hours behind UTC in
 * winter.
 */
const source: ListSource<Own> = {
  metadata: { id: NBA, predominantLID: NBA, leagues: [{ lid: NBA }] } as LeagueMetadata,
  catid: 1,
  timezone: EAST,
  today: Date.UTC(2026, 0, 13, 5),
  toOwn: () => ({ market: 'spread' }),
}
const start = toHeldArgs(source)
const run = (...actions: ListAction<Own>[]) => actions.reduce((held, one) => reduceListArgs(held, one, source), start)
const read = (held = start, toFirstPeriod = getFirstPeriod) =>
  toListArgs(held, source.metadata, {}, toFirstPeriod, start.today)

// The Pacific midnight of 13 January is 08:00 UTC, so the timestamp has to move by three hours for
// the day to stay 01/13. `start` holds no date and follows its moved `today`, while `chosen` has a
// `date` and an `initialDate` of its own to move.
test('another time zone shows the same day', () => {
  const west = { ...source, timezone: 'US/Pacific' }
  const chosen = run({ type: 'SET_DATE', date: start.today, isFastForwarded: true })
  for (const held of [start, chosen]) {
    const moved = read(reduceListArgs(held, { type: 'SET_REGION' }, west))
    expect(formatInZone(moved.date, 'MM/DD HH:mm', west.timezone)).toBe(formatInZone(start.today, 'MM/DD HH:mm', EAST))
    expect(moved.initialDate).toBe(moved.date)
    expect(moved.update).toBeGreaterThan(read(held).update)
  }
})

test('every change is a change, however quickly the next one follows', () => {
  const choice: ListAction<Own> = { type: 'SET_DATE', date: 1, isFastForwarded: false }
  // Each action takes the highest stamp plus one: from 1, a choice gives 2, the same choice again
  // 3, and the reset 4. The reset carries the period stamp of 3 over, so that counting goes on
  // instead of starting again.
  const updates = [run(choice), run(choice, choice), run(choice, choice, { type: 'SET_METADATA' })].map(
    (held) => read(held).update,
  )
  expect(updates).toEqual([2, 3, 4])
  // With `isLoaded` the new market is held but the args stamp stays 0, so no further load starts.
  expect(run(choice, { type: 'SET_OWN', own: { market: 'total' }, isLoaded: true })).toMatchObject({
    own: { market: 'total' },
    lastArgsUpdate: 0,
  })
})

test('"Today" leads to the day that the list moved to by itself, not to one that the user chose', () => {
  const moved = run({ type: 'SET_DATE', date: 5, isFastForwarded: true })
  expect(read(moved)).toMatchObject({ date: 5, initialDate: 5, isDayChosen: false })
  // Without fast-forwarding the reducer keeps the earlier `initialDate`, hence 9 is shown while
  // "Today" still leads to 5.
  const chosen = reduceListArgs(moved, { type: 'SET_DATE', date: 9, isFastForwarded: false }, source)
  expect(read(chosen)).toMatchObject({ date: 9, initialDate: 5, isDayChosen: true })
})

test('a tab may start on a day of its own, until one is chosen', () => {
  const toLastDay = () => ({ date: 7 })
  expect(read(start, toLastDay)).toMatchObject({ date: 7, initialDate: 7 })
  const chosen = run({ type: 'SET_DATE', date: 9, isFastForwarded: false })
  expect(read(chosen, toLastDay)).toMatchObject({ date: 9, initialDate: 7 })
})

test('a league played by week shows the chosen week', () => {
  const football = { id: NFL, predominantLID: NFL, leagues: [{ lid: NFL }] } as LeagueMetadata
  const season = { seid: 1, egid: 2, weekName: 'Week 2' }
  const chosen = run({ type: 'SET_SEASON', season })
  const first = { seid: 1, egid: 1, weekName: 'Week 1' }
  const toFirst = () => ({ season: first })
  expect(toListArgs(start, football, {}, toFirst, start.today)).toMatchObject({ season: first, calendarDate: 'Week 1' })
  // `seasons` is empty here, so the week can't be looked up and `from` is null; the label comes
  // from the choice's own `weekName`.
  const shown = toListArgs(chosen, football, {}, toFirst, start.today)
  expect(shown).toMatchObject({ season, initialSeason: first, from: null })
  // Midnight passes: its day is today's in either week.
  expect([start, chosen].map((held) => isOnFirstPeriod(toListArgs(held, football, {}, toFirst, start.today)))).toEqual([
    true,
    false,
  ])
})

test('on another day a list that stood on today moves, and a day that the user chose stays', () => {
  const tomorrow = { ...source, today: start.today + 86_400_000 }
  // The earlier actions run against the old day, and just the last one sees `tomorrow`, as when
  // midnight passes under an open list.
  const next = (isOnFirst: boolean, ...actions: ListAction<Own>[]) =>
    read(reduceListArgs(run(...actions), { type: 'SET_TODAY', isOnFirst }, tomorrow))
  const choice: ListAction<Own> = { type: 'SET_OWN', own: { market: 'total' } }
  // The stamps go 2 for the date, 3 for the market and 4 for the new day. The held date is
  // dropped, but the market survives.
  const moved = next(true, { type: 'SET_DATE', date: start.today, isFastForwarded: true }, choice)
  expect(moved).toMatchObject({ date: tomorrow.today, initialDate: tomorrow.today, market: 'total' })
  expect(moved.lastMetadataUpdate).toBe(moved.update)
  // The chosen day keeps its stamp of 2, so nothing loads again; `initialDate` is cleared and
  // falls back to the new today.
  const chosen = next(false, { type: 'SET_DATE', date: 5, isFastForwarded: false })
  expect(chosen).toMatchObject({ date: 5, initialDate: tomorrow.today, update: 2 })
})
