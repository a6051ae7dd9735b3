/*
 * Drives the date control through a store and fake timers: a helper mounts it, presses its button
 * and lets the panel unfold, and each test then acts on what is on the screen. The clock is moved
 * by explicit steps, so the moments before and after the half-second fade can be told apart.
 */
import { act, fireEvent, render, screen } from '@testing-library/react'
import { Provider } from 'react-redux'

import { SET_SETTINGS_SUCCESS } from '@/state/actionTypes/settingsActionTypes'
import { createAppStore } from '@/state/store'

import { CALENDAR_BUTTON } from '../testIds'
import { Calendar, type CalendarProps } from './Calendar'

const NOON = Date.UTC(2024, 9, 10, 16)

/**
 * A test's own props come last and replace the defaults, as the empty label does. Await the
 * result, since the panel is still unfolding when the press returns.
 */
function open(props: CalendarProps) {
  const store = createAppStore()
  store.dispatch({ type: SET_SETTINGS_SUCCESS, payload: { timezone: 'US/Eastern' } })
  render(
    <Provider store={store}>
      <Calendar label="Oct 10" date={NOON} years={[2023, 2024]} {...props} />
    </Provider>,
  )
  fireEvent.click(screen.getByTestId(CALENDAR_BUTTON))
  return pass(1500)
}

/**
 * The async form also lets promises settle between timers, which the chain of fade, wait and
 * callback needs.
 */
const pass = (time: number) => act(() => jest.advanceTimersByTimeAsync(time))

const getDay = (day: string) => screen.getByTestId(`dateElement#${day}`)

beforeEach(() => jest.useFakeTimers({ now: NOON }))
afterEach(() => jest.useRealTimers())

test('a chosen day reaches the screen once, when the panel has gone', async () => {
  const setDate = jest.fn()
  const tokens: { reason?: unknown }[] = []
  await open({
    setDate,
    getEnabledDays: async (month, token) => {
      tokens.push(token)
      return new Date(month).getMonth() === 9 ? [new Date(2024, 9, 12).getTime()] : Promise.reject(new Error('down'))
    },
  })

  // The 11th is not among the enabled days, so the choice stays on the 10th and the button stays
  // disabled.
  fireEvent.click(getDay('20241011'))
  expect(screen.getByTestId('button#go').getAttribute('aria-disabled')).toBe('true')

  fireEvent.click(getDay('20241012'))
  const go = screen.getByTestId('button#go')
  fireEvent.click(go)
  fireEvent.click(go)
  // 400 ms falls inside the 500 ms fade, 800 ms past it.
  await pass(400)
  expect(setDate).not.toHaveBeenCalled()
  await pass(400)
  // October 12 begins in US/Eastern at 04:00 UTC, and the second press adds no call.
  expect(setDate.mock.calls).toEqual([[Date.UTC(2024, 9, 12, 4)]])
  expect(screen.queryByTestId('button#go')).toBeNull()
  // Months that have left the screen wait for no answer.
  expect(tokens.length).toBeGreaterThan(0)
  expect(tokens.every(({ reason }) => reason)).toBe(true)
})

test('a press on the button closes the panel, and a double tap opens it', async () => {
  const isOpen = () => screen.queryByTestId('button#go') !== null
  // The open panel lies under a copy of the button.
  const tap = () => fireEvent.click(screen.getAllByTestId(CALENDAR_BUTTON).at(-1)!)
  await open({})
  tap()
  await pass(1500)
  expect(isOpen()).toBe(false)
  tap()
  await pass(400)
  // This tap comes while the panel is still unfolding and must not close it.
  tap()
  await pass(1500)
  expect(isOpen()).toBe(true)
})

test('days that a failing service held back can be chosen once it answers', async () => {
  let isDown = true
  await open({
    getEnabledDays: async () => (isDown ? Promise.reject(new Error('down')) : [new Date(2024, 9, 12).getTime()]),
  })
  const isEnabled = () => getDay('20241012').getAttribute('aria-disabled') !== 'true'
  expect(isEnabled()).toBe(false)
  isDown = false
  await pass(5000)
  expect(isEnabled()).toBe(true)
})

test('a league that plays by week waits for its week', async () => {
  await open({ isLeagueBySeason: true, season: {} })
  expect(screen.getByAltText('Loading')).toBeTruthy()
})

test('without a label the button does nothing', async () => {
  await open({ label: '' })
  expect(screen.queryByTestId('button#go')).toBeNull()
})
