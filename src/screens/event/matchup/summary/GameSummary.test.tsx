/*
 * Renders the summary with a load that fails and checks that it asks to be closed once, and only
 * after the slide has ended.
 */
import { act, fireEvent, render } from '@testing-library/react'
import { SafeAreaProvider } from 'react-native-safe-area-context'
import { Provider } from 'react-redux'
import appStore from '@/state/store'
import { GameSummary } from './GameSummary'

// Rejects at once, so the failure is known before the slide has ended.
jest.mock('./loadSummary', () => ({ loadSummary: () => Promise.reject(new Error('offline')) }))

const METRICS = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
}

test('a game that can’t be loaded closes once its screen has slid in: an iPhone would keep it otherwise', async () => {
  jest.spyOn(console, 'log').mockImplementation()
  const onClose = jest.fn()
  render(
    <SafeAreaProvider initialMetrics={METRICS}>
      <Provider store={appStore}>
        <GameSummary selectedEvent={{ eid: 1, lid: 5 }} opening={1} usePreviousSeason={false} onClose={onClose} />
      </Provider>
    </SafeAreaProvider>,
  )
  // Lets the rejection settle and its state render. No animation has ended yet, so the failure
  // alone must not close the screen.
  await act(async () => {})
  expect(onClose).not.toHaveBeenCalled()
  // One of them slides.
  document.querySelectorAll('div').forEach((part) => fireEvent.animationEnd(part))
  expect(onClose).toHaveBeenCalledTimes(1)
})
