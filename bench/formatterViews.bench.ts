/*
 * Times the formatter's views on a made-up day: 16 games with 30 players each, every player priced
 * by 15 sportsbooks on two options. `makeLine` is the one source of lines. Its output goes into
 * two shapes, players listed by game and lines nested by market and player, and also into the
 * 1,000 updates that are laid over them. The bet card has its own input from `makeLeg`. All of it
 * is built once, before the timed callbacks, so the figures hold the formatter's work only.
 */
import {
  getGroupedCustomBetCardItems,
  getPropsGridFormat,
  getUpdatedLines,
  optionsTableLinesUpdater,
  type BetCardItem,
  type LinesByEntry,
} from 'corvane-data-formatter'
import type { EventRecord, LineRecord } from 'corvane-data-formatter/wire'
import { besideParse } from './measure'

const GAMES = 16
const PLAYERS = 30
const SPORTSBOOKS = 15
const OPTIONS = [15143, 15144]
const MTID = 901
const MINUTE = 60_000
const START = Date.UTC(2025, 0, 5, 18)

const range = (length: number): number[] => Array.from({ length }, (_, index) => index)

/**
 * `lineid` is unique because each part is scaled by the size of the next one. Game 1, player 2,
 * book 3 gives (32 * 15 + 3) * 2 = 966, plus 1 for the odd option 15143 and 0 for 15144. An update
 * made from the same four arguments therefore carries the id of the line it renews.
 */
const makeLine = (game: number, player: number, paid: number, partid: number): LineRecord => ({
  lineid: ((game * PLAYERS + player) * SPORTSBOOKS + paid) * 2 + (partid % 2),
  eid: game,
  mtid: MTID,
  partid,
  entrid: game * PLAYERS + player,
  paid,
  sbid: paid,
  pri: 1.909,
  ap: -110,
  adj: 40.5 + player,
  tim: START,
  sequence: 1,
})

const makeLines = (game: number, player: number): LineRecord[] =>
  range(SPORTSBOOKS).flatMap((paid) => OPTIONS.map((partid) => makeLine(game, player, paid, partid)))

const makePlayers = (game: number) =>
  range(PLAYERS).map((player) => ({
    pid: game * PLAYERS + player,
    fn: 'Alex',
    lnam: `Player ${player}`,
    lines: makeLines(game, player),
  }))

/**
 * Participant ids don't overlap between games: game 3 gets 7 and 8, game 4 gets 9 and 10. Side 1
 * is at home.
 */
const makeEvent = (eid: number): EventRecord => ({
  eid,
  dt: START,
  lid: 16,
  spid: 4,
  participants: [1, 2].map((side) => ({
    eid,
    partid: eid * 2 + side,
    ih: side === 1,
    source: { nam: `Team ${side}` },
  })),
})

/**
 * The book's id is the key on both levels, so the lines passed in must belong to one option. With
 * both options in the list, the second line of a book would replace the first.
 */
const toBookLines = (lines: readonly LineRecord[]) =>
  Object.fromEntries(lines.map((line) => [line.paid, { [line.paid!]: line }]))

function makeEntry(): LinesByEntry {
  const toOption = (game: number, player: number, partid: number) => {
    const lines = makeLines(game, player).filter((line) => line.partid === partid)
    return [partid, { option: { id: partid }, bestLine: lines[0], currentLines: toBookLines(lines) }]
  }
  const entities = range(GAMES).flatMap((game) =>
    range(PLAYERS).map((player) => [
      game * PLAYERS + player,
      { bettingOptions: Object.fromEntries(OPTIONS.map((partid) => toOption(game, player, partid))) },
    ]),
  )
  return { [MTID]: { entityType: 'Player', participantType: 'Totals', entities: Object.fromEntries(entities) } }
}

/**
 * Two neighbouring legs form one bet: 60 and 61 are both `bet-30`. The grade follows the pair as
 * well, 30 % 3 = 0 for WIN, so the legs of a bet agree, and the limit of 60 is even so that it
 * splits no pair. `sbid` runs from 1 to 12, which the list of sportsbooks covers.
 */
const makeLeg = (index: number): BetCardItem => ({
  id: `bet-${index >> 1}`,
  betId: `leg-${index}`,
  userId: 'user',
  dt: START - index * 97 * MINUTE,
  eid: index,
  mtid: 83,
  partid: index,
  ap: index % 3 ? -110 : 150,
  pri: 1.909,
  stake: 10,
  grade: index < 60 ? '' : ['WIN', 'LOSS', 'PUSH'][(index >> 1) % 3],
  sbid: 1 + (index % 12),
  toWinAmount: 9.09,
  lastUpdated: START - index,
})

export default async function run() {
  const games = range(GAMES)
  const linesByEid = Object.fromEntries(games.map((game) => [game, { currentLines: makePlayers(game) }]))
  // The remainders repeat after 240 steps, so the updates touch 240 different lines, each four or
  // five times. `tim` grows with the index, which makes the later copy of a line the newer one.
  const updates = range(1000).map((index) => ({
    ...makeLine(index % GAMES, index % PLAYERS, index % SPORTSBOOKS, OPTIONS[index % 2]),
    tim: START + index,
    pri: 2,
  }))
  const linesByEntry = makeEntry()
  const events = games.map(makeEvent)
  const market = {
    mtid: MTID,
    name: 'Passing Yards',
    marketGroup: 'player',
    format: 'TOTALS',
    bettingOptionType: 'TOTALS',
  }
  const sportsbooks = range(SPORTSBOOKS).map((paid) => ({ paid, sbid: paid, nam: `Book ${paid}` }))
  const legs = range(3000).map(makeLeg)

  return [
    besideParse('1,000 live lines into the options table of 480 players', linesByEid, () =>
      optionsTableLinesUpdater({
        paids: [],
        linesByEid,
        updates: { currentLines: updates },
        marketGroupType: 'player',
      }),
    ),
    besideParse('1,000 live lines into the market cards of 480 players', linesByEntry, () =>
      getUpdatedLines({ oldLinesByEntry: linesByEntry, newLines: updates, lineGroupToUpdate: 'currentLines' }),
    ),
    besideParse('props grid of 16 games, 30 players and 15 sportsbooks', linesByEid, () =>
      events.map((event) =>
        getPropsGridFormat({
          event,
          market,
          sportsbooks,
          oddsFormat: 'American',
          lines: linesByEid[event.eid],
          isPropsV2: true,
        }),
      ),
    ),
    besideParse('bet card of 3,000 legs', legs, () =>
      getGroupedCustomBetCardItems({ timezone: 'US/Eastern', rawBetItems: legs, sportsbooks }),
    ),
  ]
}
