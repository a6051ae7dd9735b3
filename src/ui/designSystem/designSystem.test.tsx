/*
 * Checks cards, the odds grid, the statistics table and price text through rendered output and
 * clicks, and calls a few helpers directly. The handlers are mocks whose recorded calls show which
 * one ran. The odds format test uses the app's own store, so what it dispatches stays there for
 * the tests after it.
 */
import { act, fireEvent, render, screen } from '@testing-library/react'
import { Provider } from 'react-redux'

import { SET_SETTINGS_SUCCESS } from '@/state/actionTypes/settingsActionTypes'
import appStore from '@/state/store'

import { FAVORITE_BUTTON, ODDS_VALUE, SPORTSBOOK_IMAGE } from '../testIds'
import { Line } from './bets'
import { GamePropsCard } from './GamePropsCard'
import { MarketCard } from './MarketCard'
import { MarketOddsGrid, toColumnTitle } from './marketOddsGrid'
import { StatisticsTable, toBar } from './StatisticsTable'
import { toRowKeys } from './rowKeys'

test('the star of a card is pressed without the card', () => {
  const onFavorite = jest.fn()
  const onPressCard = jest.fn()
  render(<GamePropsCard marketCounter={1} onFavorite={onFavorite} onPressCard={onPressCard} />)
  fireEvent.click(screen.getByTestId(FAVORITE_BUTTON))
  // Both counts are compared at once: the star must add a call to its own handler and none to the
  // card's.
  expect([onFavorite.mock.calls.length, onPressCard.mock.calls.length]).toEqual([1, 0])
  fireEvent.click(screen.getByText('VIEW 1 PROPS'))
  expect([onFavorite.mock.calls.length, onPressCard.mock.calls.length]).toEqual([1, 1])
})

test('a card draws again for another price, not for another handler', () => {
  const toOption = (label: string) =>
    ({ bettingOptionName: 'Jets', sportsbookImage: 'a.png', bettingOptionLine: { label } }) as never
  const first = jest.fn()
  const second = jest.fn()
  const { rerender } = render(<MarketCard marketTitle="Spread" bettingOptions={[toOption('-110')]} onPress={first} />)
  // Same price, new handler: the card keeps its old drawing, so the click below still reaches
  // `first`. The option object is a fresh one, so its content must be compared, not its identity.
  rerender(<MarketCard marketTitle="Spread" bettingOptions={[toOption('-110')]} onPress={second} />)
  fireEvent.click(screen.getByText('-110'))
  expect(first).toHaveBeenCalledWith(expect.objectContaining({ marketTitle: 'Spread' }))

  // The new price redraws the card, and the handler passed along with it takes effect.
  rerender(<MarketCard marketTitle="Spread" bettingOptions={[toOption('-115')]} onPress={second} />)
  fireEvent.click(screen.getByText('-115'))
  expect(second).toHaveBeenCalledTimes(1)
  rerender(<MarketCard marketTitle="Total" bettingOptions={[toOption('-115')]} onPress={second} />)
  expect(screen.getByText('Total')).toBeTruthy()
})

test('a price in the grid hands back its own line', () => {
  const onPressLine = jest.fn()
  const line = { lineid: 7 }
  render(
    <MarketOddsGrid
      bettingOptions={[
        { id: 1, name: 'Jets' },
        { id: 2, name: 'Bills' },
      ]}
      bestLines={[]}
      currentLines={[{ paid: 1, lines: [{ label: '-110', raw: line }, { label: '-' }] }]}
      onPressLine={onPressLine}
    />,
  )
  screen.getAllByTestId(ODDS_VALUE).forEach((button) => fireEvent.click(button))
  // Every price button is clicked, yet one call is expected: the '-' cell has no `raw` line to
  // hand back.
  expect(onPressLine.mock.calls).toEqual([[line]])
  // No `onPressBook` was given, so the logo must be disabled.
  expect(screen.getByTestId(SPORTSBOOK_IMAGE).getAttribute('aria-disabled')).toBe('true')
})

// The limit is ten characters: 'Ten chars.' has exactly ten and stays whole, while 'Eleven char'
// has eleven and is cut.
test.each([
  [{ name: 'Over' }, 1, 'ODDS'],
  [{ name: 'New York Jets', shortName: 'Jets' }, 2, 'Jets'],
  [{ name: 'Ten chars.' }, 2, 'Ten chars.'],
  [{ name: 'Eleven char' }, 2, 'Eleven cha...'],
])('the column of %j among %d reads %s', (option, count, title) => expect(toColumnTitle(option, count)).toBe(title))

// 50 must give 49.5% and 73.4 must give 72.5%; zero, a word, null and undefined must give a plain
// 0. The table must still print a value of 0 as text.
test('shares that are no share draw no bar', () => {
  const widths = [50, '60%', 73.4, 0, 'none', null, undefined].map((value) => toBar(value).width)
  expect(widths).toEqual(['49.5%', '59.5%', '72.5%', 0, 0, 0, 0])
  render(<StatisticsTable data={[{ title: 'Points', leftValue: 0, rightValue: null }]} />)
  expect(screen.getByText('0')).toBeTruthy()
})

test('prices follow the odds format of the settings', () => {
  render(
    <Provider store={appStore}>
      <Line line={{ pri: 1.91, ap: -110 }} />
    </Provider>,
  )
  // Holds while the store has its starting odds format, so no earlier test may change it.
  expect(screen.getByText('-110')).toBeTruthy()
  // `act` lets React finish the redraw that the dispatch causes before the text is looked up.
  act(() => {
    appStore.dispatch({ type: SET_SETTINGS_SUCCESS, payload: { oddsFormatType: 'Decimal' } })
  })
  expect(screen.getByText('1.91')).toBeTruthy()
})

test('two games on one day keep two rows', () => {
  // The first of two equal names keeps the bare name as its key; the repeat gets a suffix.
  expect(toRowKeys(['NYJ', 'BUF', 'NYJ'], (name) => name)).toEqual(['NYJ', 'BUF', 'NYJ #1'])
})
