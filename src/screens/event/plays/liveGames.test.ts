/*
 * Runs sample games through the live update path and compares the result with a fresh load. A game
 * is loaded when 30% of its time has passed, then gets forty batches of changed rows that were
 * damaged on the way, and at last every row newer than the first load. The world reads its time
 * from `now`, so the test moves the game on by moving that variable.
 */
import { Changes } from '@local/odds/live/changes'
import { GameRows } from '@local/odds/live/gameRows'
import type { Service } from '@local/odds/resolvers/service'
import { statisticsResolvers } from '@local/odds/resolvers/statistics'
import { Sample } from '@local/odds/sample'
import { dayOf } from '@local/odds/season/calendar'
import { leagues } from '@local/odds/season/leagues'
import { World } from '@local/odds/world'
import type { StatisticRow } from 'corvane-data-formatter/wire'
import { AM_FOOTBALL, BASEBALL } from '@/rules'
import { askOdds } from '@/services/requests/askOdds'
import { applyLiveUpdate } from '@/state/plays/applyLiveUpdate'
import { loadEventPlays, NO_EVENT_PLAYS, type LoadedEventPlays } from '@/state/plays/loadEventPlays'
import { getPlayByPlayGroup } from '@/state/plays/playByPlayGroups'
import { formatBaseBallPlays } from './atBats/formatBaseBallPlays'
import { formatFootballDrives } from './drives/formatFootballDrives'
import { formatFootballPlayDetails } from './drives/formatFootballPlayDetails'
import type { PlaysEvent } from './playsEvent'

jest.mock('@/services/requests/askOdds')

const MINUTE = 60_000

/** Set LIVE_SEED to the number in a failed test's name to see the same run again. */
const SEED = Number(process.env.LIVE_SEED ?? Date.now() % 1_000_000)

/**
 * A multiplicative generator with values between 0 and 1; the same seed gives the same run. The
 * state starts at `seed + 1` because from 0 it would never move. Products stay far below 2^53, so
 * they are exact.
 */
function makeRandom(seed: number): () => number {
  let state = seed + 1
  return () => (state = (state * 48_271) % 2_147_483_647) / 2_147_483_647
}

/** Loses, repeats and swaps rows. */
function disturb(random: () => number, rows: readonly StatisticRow[]): StatisticRow[] {
  // Of 100 rows about 20 are lost, 16 come twice and 64 once.
  const received = rows.flatMap((row) => (random() < 0.2 ? [] : random() < 0.2 ? [row, row] : [row]))
  // The loop runs forward, so one row can be swapped several times in a row and end up far behind
  // its place.
  for (let i = 1; i < received.length; i++)
    if (random() < 0.3) [received[i - 1], received[i]] = [received[i], received[i - 1]]
  return received
}

/** A load brings no more than these for certain; the others come when their drive is opened. */
const NEWEST = 10

/** What the page draws, for whichever sport. */
function toContent({ playByPlay, plays, playDetails }: LoadedEventPlays, event: PlaysEvent) {
  if (event.spid === BASEBALL) return formatBaseBallPlays(plays, event)
  if (event.spid !== AM_FOOTBALL) return playByPlay.ids.map((id) => playByPlay.entities[id])
  // Sorted by number first, so that the last ten are cut from the same order, whatever order the
  // details arrived in.
  const details = [...formatFootballPlayDetails(playDetails, event)].sort(([a], [b]) => Number(a) - Number(b))
  return [formatFootballDrives(plays, event), details.flatMap(([, held]) => held).slice(-NEWEST)]
}

test.each(['NBA', 'NCAAB', 'NHL', 'MLB', 'NFL', 'NCAAF'])(
  `%s: after lost, repeated and swapped rows the page shows what one opened afterwards shows (seed ${SEED})`,
  async (name) => {
    const random = makeRandom(SEED)
    let now = Date.UTC(2026, 10, 12, 12)
    const world = new World(SEED, false, () => now)
    const sample = new Sample(world)
    const changes = new Changes(world)
    const rows = new GameRows(sample, changes)
    const service = { world, sample, changes, rows } as Service
    const league = leagues.find(({ shortName }) => shortName === name)!
    // The first game within fourteen days whose `fate` is `played`.
    const game = Array.from({ length: 14 }, (_, day) => sample.schedule.on(league, dayOf(now) + day))
      .flat()
      .find(({ fate }) => fate === 'played')!
    const { eid, home, away } = game
    const { lid, spid } = league
    const group = getPlayByPlayGroup(spid)

    // Answers with what the sample holds at the current `now`, so the same loader gives the early
    // state and the late one. `eids` comes last and holds the answer to this one game, while
    // `grps` is a default that the request may replace.
    jest.mocked(askOdds).mockImplementation(async (_template, variables) => {
      const statisticsByEvent = [
        // In place of a row that the service couldn't read.
        null,
        ...statisticsResolvers(service).statisticsByEvent({ grps: ['event-play'], ...variables, eids: [eid] }),
      ]
      return { statisticsByEvent }
    })
    const event = { eid, lid, spid }
    const toSide = ({ partid, nn }: typeof home, isHome: boolean) => ({
      ...{ partid, nn, isHome, image: nn, shortName: nn, abbreviatedName: nn, participant: nn },
    })
    const shown = { ...event, status: 'in-progress', top: toSide(away, false), bottom: toSide(home, true) }

    now = game.kickoff + league.minutes * MINUTE * 0.3
    const loaded = (await loadEventPlays(event))(NO_EVENT_PLAYS)
    // The closing catch-up takes the rows above this sequence, which brings back what `disturb`
    // lost.
    const since = loaded.maxSequences.statisticsV2.maxSequence!
    expect(since).toBeGreaterThan(0)

    const pushed: StatisticRow[] = []
    changes.onChange((_update, _eid, _family, changed) => pushed.push(...(changed as StatisticRow[])))
    const readRows = () => rows.statistics(sample.view(game), group)
    let held = loaded
    const receive = (statisticsV2: StatisticRow[]) => {
      held = applyLiveUpdate(held, { lid, spid, update: { statisticsV2 } })
    }
    for (let step = 0; step < 40; step++) {
      now += MINUTE * 2
      // Emptied in place, since the listener above holds on to this very array.
      pushed.length = 0
      // Called for the changes that it reports to `onChange`, not for its result, so it must stand
      // between the emptying and the sending.
      readRows()
      receive(
        disturb(
          random,
          pushed.map((row) => ({ ...row, stgnam: group })),
        ),
      )
    }
    // What a reconnection answers.
    receive(readRows().filter(({ sequence }) => (sequence ?? 0) > since))

    const fresh = (await loadEventPlays(event))(NO_EVENT_PLAYS)
    const content = toContent(held, shown)
    expect(content).toEqual(toContent(fresh, shown))
    // Had nothing happened since the first load, the equality above would hold without a single
    // update being applied.
    expect(content).not.toEqual(toContent(loaded, shown))
    // A load after a long gap brings the same.
    expect(toContent((await loadEventPlays(event))(loaded), shown)).toEqual(content)
  },
)
