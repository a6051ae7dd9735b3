import { act, renderHook, waitFor } from '@testing-library/react'
import type { ReactNode } from 'react'
import { Provider } from 'react-redux'
import { retryNow } from '@/platform/retryLater'
import { NFL } from '@/rules'
import { askOdds } from '@/services/askOdds'
import { createAppStore } from '@/state/store'
import { useLoader } from './useLoader'

jest.mock('@/services/askOdds')

test('a league that came without any season is asked for again when the user refreshes, and then no more', async () => {
  const store = createAppStore()
  const ask = jest.mocked(askOdds).mockResolvedValueOnce({ seasonTeams: [] })
  ask.mockResolvedValue({ seasonTeams: [{ seid: 7, lid: NFL, isCurrent: true, eventGroups: [{ egid: 1, sdt: 1 }] }] })
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>
  const lids = [NFL]
  renderHook(() => useLoader(lids), { wrapper })
  const readSeasons = () => store.getState().seasons.seasonsByLeague[NFL]
  await waitFor(() => expect(readSeasons()).toEqual({}))
  await act(async () => retryNow())
  await waitFor(() => expect(readSeasons()).toHaveProperty('7'))
  await act(async () => retryNow())
  expect(ask).toHaveBeenCalledTimes(2)
})
