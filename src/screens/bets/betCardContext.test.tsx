/*
 * Opens the modal through the real provider and store, saves, and looks at what would have been
 * written to the cloud. Only `writeBatch` is replaced, and its `set` notes the document id and the
 * fields. The last test runs the risk input on its own, without rendering.
 */
import { act, fireEvent, render, screen } from '@testing-library/react'
import type { BetCardItem } from 'corvane-data-formatter'
import { use } from 'react'
import { Provider } from 'react-redux'
import type * as CloudStore from '@/platform/cloudStore'
import { payAsGraded } from '@/rules/bets'
import { SET_SETTINGS_SUCCESS, SET_USER } from '@/state/actionTypes/settingsActionTypes'
import { BetCardContext, type BetModalRequest } from '@/state/hooks/betCardContext'
import { createAppStore } from '@/state/store'
import { BetCardContextProvider } from './betCardContext'
import { toRisk } from './riskInput'

/**
 * The name has to begin with "mock": Jest lifts `jest.mock` above the other statements and lets
 * its factory refer to outer variables named that way.
 */
const mockSaved: [string, object][] = []
jest.mock('@/platform/cloudStore', () => ({
  ...jest.requireActual<typeof CloudStore>('@/platform/cloudStore'),
  writeBatch: () => ({
    set: ({ id }: CloudStore.DocumentRef, fields: object) => {
      mockSaved.push([id, fields])
      return { commit: async () => {} }
    },
  }),
}))

const request: BetModalRequest = {
  line: { eid: 5, mtid: 401, partid: 7, ap: -115, pri: 1.87, adj: -3.5, label: '-3½ -115' },
  book: { sbid: 30 },
  event: { eid: 5, lid: 5, spid: 5, dt: 1_700_000_000_000 },
  eventDate: 1_700_000_000_000,
  eventState: 'scheduled',
  leagueName: 'NBA',
  marketTypeName: 'Spread',
  marketGroup: { mtgid: 1, name: 'Game' },
  betOptionName: false,
  participantName: 'Boston',
}

/**
 * Renders a button that asks for the modal, presses it, and returns the press so that a test can
 * open the modal again. With `isDataLoaded` false the bets listener does not start, though a user
 * is set.
 */
async function openModal(changes: Partial<BetModalRequest> = {}) {
  const store = createAppStore()
  store.dispatch({ type: SET_USER, payload: { uid: 'jo' } })
  store.dispatch({ type: SET_SETTINGS_SUCCESS, payload: { defaultRisk: '25' } })
  function Opener() {
    const { onOpenModal } = use(BetCardContext)
    return <button onClick={() => void onOpenModal({ ...request, ...changes })}>a price</button>
  }
  render(
    <Provider store={store}>
      <BetCardContextProvider isDataLoaded={false}>
        <Opener />
      </BetCardContextProvider>
    </Provider>,
  )
  // Pressed inside an async `act` because `onOpenModal` is async and may set the request after an
  // await.
  const open = () => act(async () => fireEvent.click(screen.getByText('a price')))
  await open()
  return open
}

const field = () => screen.getByTestId<HTMLInputElement>('betModalRisk')

test('a price that is offered for the card is saved with the risk typed, and the next starts afresh', async () => {
  const open = await openModal()
  // The default risk of 25 at 1.87 wins 25 × 0.87 = 21.75.
  expect(screen.getByTestId('betModalWin').textContent).toBe('$21.75')
  fireEvent.change(field(), { target: { value: '1,000' } })
  expect([field().value, screen.getByTestId('betModalWin').textContent]).toEqual(['1,000', '$870.00'])
  fireEvent.click(screen.getByTestId('saveBet'))

  const [[id, item]] = mockSaved
  // `marketGroupName` is empty because the request's group has `mtgid` 1, for which the provider
  // leaves the name out.
  expect(item).toMatchObject({
    ...{ userId: 'jo', stake: '1000', toWinAmount: '870.00', unitsToWin: '0.87', grade: '', sbid: 30 },
    ...{ dt: request.eventDate, marketGroupName: '', participantName: '', isScheduled: true, isProps: false },
  })
  // The win is zeroed before grading, so the 870 has to come from the other saved fields: 1000 ×
  // 0.87.
  const won = { ...(item as BetCardItem), grade: 'WIN' }
  expect(payAsGraded([{ ...won, toWinAmount: 0 }])[0].toWinAmount).toBe(870)
  const { id: bet, betId } = item as { id: string; betId: string }
  expect(id).toBe(`${bet}_${betId}`)
  // The form of a random UUID: version digit 4, then a group that begins with 8, 9, a or b.
  expect(bet).toMatch(/^[\da-f]{8}-[\da-f]{4}-4[\da-f]{3}-[89ab][\da-f]{3}-[\da-f]{12}$/)

  await open()
  // The 1,000 typed earlier is gone and the default is back.
  expect(field().value).toBe('25')
})

test('a price that the card could not show is not saved', async () => {
  // The array is shared with the test above and is emptied in place, as the mock holds on to this
  // same one.
  mockSaved.length = 0
  await openModal({ line: { ...request.line, ap: null } })
  fireEvent.click(screen.getByTestId('saveBet'))
  expect(mockSaved).toEqual([])
})

// Columns are the text typed, the risk held before, and the result. '$1,000' loses its signs,
// while '12.5' and '1e5' are refused and leave the held risk.
test.each([
  ['', '5', ''],
  ['12.5', '12', '12'],
  ['$1,000', '', '1000'],
  ['05', '', '05'],
  ['-5', '5', '5'],
  ['1e5', '5', '5'],
])('typing %j over %j risks %j', (text, held, risk) => expect(toRisk(text, held)).toBe(risk))
