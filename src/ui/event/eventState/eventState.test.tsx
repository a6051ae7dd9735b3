import { render, screen } from '@testing-library/react'

import { AM_FOOTBALL, BASEBALL, GOLF } from '@/rules'

import { EventStateTitle } from '.'

const live = { es: 'in-progress', currentScreen: 'leagues' }

test('a live label stands in its tagged row, a start time alone', () => {
  const eventState = { period: '3rd', time: '07:41', gameState: '3rd & 7' }
  const { rerender } = render(<EventStateTitle title={{ ...live, spid: AM_FOOTBALL, eventState }} />)
  expect(screen.getByTestId('eventState').textContent).toBe('3rd 07:413rd & 7')

  const start = { es: 'scheduled', currentScreen: 'event', timezone: 'US/Eastern', dt: Date.UTC(2024, 8, 8, 17) }
  rerender(<EventStateTitle title={{ ...start, spid: AM_FOOTBALL }} />)
  expect(screen.queryByTestId('eventState')).toBeNull()
  screen.getByText('SUN 1:00 PM')
})

test('the league list shows the bases, a futures page its title, golf nothing', () => {
  const eventState = { eventTime: 'TOP 5th', outs: '2', onFirstBase: 'Ann' }
  const { container, rerender } = render(<EventStateTitle title={{ ...live, spid: BASEBALL, eventState }} />)
  expect(container.querySelectorAll('polygon, path')).toHaveLength(3)

  rerender(<EventStateTitle title="Winner of the cup" />)
  expect(screen.getByTestId('eventState').textContent).toBe('Winner of the cup')
  rerender(<EventStateTitle title={{ ...live, spid: GOLF }} />)
  expect(container.textContent).toBe('')
})
