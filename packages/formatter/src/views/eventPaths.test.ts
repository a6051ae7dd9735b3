/*
 * Checks the paths of both kinds of event page: how a tab becomes a segment, and how the names and
 * order of the participants form the matchup's segment.
 */
import { buildMWKOddsEventPath, buildTXEventPath } from './eventPaths'

// Every object inherits a `constructor`, so this tab proves that just the table's own keys count.
test.each([
  ['line-history', '/nfl/event/abc/movement/'],
  ['betcast', '/nfl/event/abc/'],
  ['constructor', '/nfl/event/abc/matchup/'],
])('the tab %s is at %s', (tab, path) => {
  expect(buildTXEventPath({ league: 'nfl', eventSlug: 'abc', tab })).toBe(path)
})

const team = (ih: boolean, sn: string, nn: string) => ({ ih, source: { tmid: 1, sn, nn } })
const player = (ih: boolean, fn: string, lnam: string) => ({ ih, source: { pid: 1, fn, lnam } })
/**
 * "Hawks City" already contains its nickname and must not get it twice; "South Bay" lacks "Owls"
 * and gets it appended.
 */
const teams = [team(true, 'South Bay', 'Owls'), team(false, 'Hawks City', 'Hawks')]

test.each([
  [{ spid: 3, participants: teams }, 'odds', '/mlb/matchups/hawks-city-vs-south-bay-owls/odds/'],
  [{ spid: 2, participants: teams }, '', '/mlb/matchups/south-bay-owls-vs-hawks-city/'],
  [
    { spid: 8, participants: [player(false, 'Eva', 'Fox'), player(true, 'Ada', 'Vale')] },
    undefined,
    '/mlb/matchups/ada-vale-vs-eva-fox/',
  ],
  [{ spid: 3, participants: [{ ih: true }] }, undefined, '/mlb/matchups/unknown-vs-unknown/'],
  [{}, undefined, '/mlb/matchups//'],
])('a matchup is named by its participants: %#', (event, tab, path) => {
  expect(buildMWKOddsEventPath({ event, tab, league: 'mlb' })).toBe(path)
})
