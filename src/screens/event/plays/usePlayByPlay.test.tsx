/*
 * Checks that usePlayByPlay loads the details of each drive on their own, so that one failure
 * doesn't keep back the rows of another. The loaders are mocked and the live sockets do nothing,
 * so the outcome depends on the hook's own bookkeeping.
 */
import { act, renderHook } from '@testing-library/react'
import { AM_FOOTBALL, NFL } from '@/rules'
import { loadDriveDetails, loadEventPlays } from '@/state/plays/loadEventPlays'
import { usePlayByPlay } from './usePlayByPlay'

jest.mock('@/state/live/useLiveSockets', () => ({ useLiveSockets: () => {} }))
// The rest of the module stays real, because the hook takes its starting data, NO_EVENT_PLAYS,
// from it.
jest.mock('@/state/plays/loadEventPlays', () => ({
  ...jest.requireActual('@/state/plays/loadEventPlays'),
  loadEventPlays: jest.fn(),
  loadDriveDetails: jest.fn(),
}))

test('a drive that fails holds up no other one', async () => {
  jest.spyOn(console, 'log').mockImplementation(() => {})
  jest.mocked(loadEventPlays).mockResolvedValue((held) => held)
  jest.mocked(loadDriveDetails).mockImplementation(async (_, drive) => {
    if (drive === 1) throw new Error('down')
    return (held) => ({ ...held, playDetails: [{ stat: 'clock', entgid: Number(drive) }] })
  })
  const event = { eid: 7, lid: NFL, spid: AM_FOOTBALL, es: 'complete' }
  const { result, unmount } = renderHook(() => usePlayByPlay(event))
  await act(async () => result.current.getPlayDetailsOld(1))
  await act(async () => result.current.getPlayDetailsOld(2))
  const { playDetails, loadingDetails } = result.current.oldPlayByPlay
  // Drive 1 is still listed as loading, since only a successful load takes a drive off that list.
  // Drive 2 has brought its row and left.
  expect([playDetails, loadingDetails]).toEqual([[{ stat: 'clock', entgid: 2 }], [1]])
  unmount()
})
