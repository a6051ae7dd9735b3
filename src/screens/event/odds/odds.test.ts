/*
 * Checks the plain functions behind the odds tabs: the order and titles of markets, the line that
 * a press opens, and the texts and image of a player's row. No component is rendered; small
 * hand-made records go straight into the functions.
 */
import type { LeagueConfig, MarketGroupConfig } from '@/services/routing/types'
import { findPressedLine } from '@/rules/findPressedLine'
import { listGameMarkets, withoutParentheses } from './gameMarkets'
import { postFormat } from './playerRows'

/**
 * Every group gets the same four types in the same order, so the expected titles of one period can
 * be repeated for the next.
 */
const toGroup = (name: string): MarketGroupConfig => ({
  name,
  marketTypes: {
    spread: { name: 'Spread', mtid: 401, format: 'HANDICAP' },
    money: { name: 'Money', mtid: 83, format: 'DEFAULT' },
    total: { name: 'Total', mtid: 402, format: 'TOTALS' },
    merged: { name: 'Merged', mtid: [401, 402], format: 'HANDICAP' },
  },
})

/**
 * The futures group is here to be left out, as is each group's merged type.
 */
const league: LeagueConfig = {
  lid: 1,
  marketGroups: { game: toGroup('Game'), 'first-half': toGroup('1H'), futures: toGroup('Futures') },
}
const BASKETBALL = 5
const SOCCER = 2

test.each([
  [BASKETBALL, ['Spread', 'Moneyline', 'Total']],
  [SOCCER, ['Moneyline', 'Total', 'Spread']],
])('the markets of sport %i, period after period', (spid, order) => {
  const names = listGameMarkets(league, spid).map(({ name }) => name)
  // Two periods of three markets make six titles; a merged or futures market let through would
  // make the lists differ.
  expect(names).toEqual(['FULL GAME', '1H'].flatMap((period) => order.map((name) => `${name} (${period})`)))
})

// The space before the removed words stays, hence "Moneyline " with a space at its end.
test.each([
  ['Moneyline (FULL GAME)', 'Moneyline '],
  ['Spread (1H)', 'Spread 1H'],
  [undefined, ''],
])('%s is called "%s" on its own screen', (name, title) => expect(withoutParentheses(name)).toBe(title))

test.each<[string, number | undefined, number | undefined]>([
  ['the favourite', 7, 7],
  ['another option where nobody prices the favourite', undefined, 5],
])('a press on a card opens the line of %s', (_, favoriteLineid, lineid) => {
  // The first option has no line id, so without a favourite the search must pass over it and reach
  // 5.
  const bettingOptions = [{}, { lineid: 5 }, { lineid: 7 }].map((line) => ({ bettingOptionLine: line }))
  expect(findPressedLine({ favoriteLineid, bettingOptions } as never)).toEqual({ lineid })
})

test('a player without a number or a headshot', () => {
  const player = { pid: 3, name: 'Ada', lastName: 'Vale', jerseyNumber: null, positionName: 'Center', image: null }
  expect(postFormat({ players: [player] } as never)).toMatchObject([
    { title: 'Ada Vale', subtitle: 'Center', image: '' },
  ])
  expect(postFormat({ players: [{ ...player, image: 'a.png?d=100x100' }] } as never)[0].image).toBe(
    'a.png?d=100x100&smartcrop=true',
  )
})
