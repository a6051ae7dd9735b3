import { render, screen } from '@testing-library/react'
import { Provider } from 'react-redux'
import type { UpdateSync } from '@/platform/updates'
import { createAppStore } from '@/state/store'
import { Splash } from './Splash'

const mockUpdate: { current: UpdateSync } = { current: {} }
jest.mock('@/platform/updates', () => ({ useUpdateSync: () => mockUpdate.current }))
const mockStart = jest.fn()
jest.mock('./splashBoot', () => ({ loadSplash: () => mockStart }))

test('loading starts once, when the look for an update has settled', () => {
  const navigation = {} as Parameters<typeof Splash>[0]['navigation']
  const store = createAppStore()
  const draw = () => (
    <Provider store={store}>
      <Splash navigation={navigation} />
    </Provider>
  )
  const { rerender } = render(draw())
  const report = (update: UpdateSync) => {
    mockUpdate.current = update
    rerender(draw())
  }
  report({ status: 'CHECKING_FOR_UPDATE' })
  screen.getByText('Checking for updates...')
  report({ status: 'DOWNLOADING_PACKAGE', progress: { receivedBytes: 1, totalBytes: 4 } })
  expect(screen.getByRole('progressbar').getAttribute('aria-valuenow')).toBe('25')
  report({ status: 'UPDATE_INSTALLED' })
  expect(mockStart).not.toHaveBeenCalled()

  report({ status: 'UNKNOWN_ERROR' })
  report({ status: 'UP_TO_DATE' })
  screen.getByText('Loading...!')
  expect(mockStart).toHaveBeenCalledTimes(1)
})
