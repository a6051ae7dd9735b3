/**
 * What users do with their bets, on phones that lose their connection or are closed, against the local cloud.
 *
 * @jest-environment node
 */
import type { LineRecord } from 'corvane-data-formatter/wire'
import { signInAs, startTestCloud, until, type Phone } from '../../../scripts/jest/phones'
import { SET_USER } from '../actionTypes/settingsActionTypes'
import type * as Store from '../store'
import type * as BetCardData from './betCardData'
import type * as BetEdits from './betEdits'
import type * as ItemBuilder from './betItemBuilder'
import type * as CustomBets from './customBets'

const cloud = startTestCloud()
// The library tells of each broken connection.
jest.spyOn(console, 'warn').mockImplementation()
jest.setTimeout(60_000)

const BETS = 'userOwner/readAndWrite/BetCardItems/'
/**
 * Stops only the store's requests; other paths get through.
 */
const inTunnel = ({ path }: { path: string }) => !path.includes('Firestore')

/**
 * The null sbid and the undefined boid don't reach the stored leg, as buildItem drops empty
 * fields.
 */
const line = { ap: -110, pri: 1.91, eid: 5, mtid: 401, partid: 7, paid: 3, sbid: null, boid: undefined, adj: -3.5 }

/** The app with its bet card, as it runs for a signed-in user. */
async function openCard(phone: Phone) {
  const app = await phone.startApp()
  // Loaded after the app's start, since customBets keeps its book and its queue in the module, and
  // two phones must not share them.
  const bets = jest.requireActual<typeof BetCardData>('./betCardData')
  const { onEditCustomBets } = jest.requireActual<typeof BetEdits>('./betEdits')
  const { getTrackedLineItem } = jest.requireActual<typeof ItemBuilder>('./betItemBuilder')
  const { getCustomBets } = jest.requireActual<typeof CustomBets>('./customBets')
  const store = jest.requireActual<typeof Store>('../store').createAppStore()
  const userId = await signInAs(app, 'jo')
  // Has to come before the listener: the book takes only legs of the user in the state, so with
  // none set the bets would be left out.
  store.dispatch({ type: SET_USER, payload: { uid: userId } })
  bets
    .getCustomBetsSettings()
    .where('userId', '==', userId)
    .onSnapshot((snapshot) => void store.dispatch(getCustomBets(snapshot)))

  const listBets = () => Object.values(store.getState().betCard.groupedCustomBetItems.pending ?? {}).flat()
  return {
    ...bets,
    onEditCustomBets,
    kill: app.kill,
    /** Stakes of the open bets. */
    read: () =>
      listBets()
        .map(({ stake }) => String(stake))
        .sort()
        .join(' '),
    find: (stake: string) => listBets().find((bet) => String(bet.stake) === stake)!,
    // One win for all stakes will do, as only the stakes are read back.
    track: (risk: string) =>
      bets.onAddCustomBet(
        getTrackedLineItem({
          ...{ risk, userId, win: '9.09', isProps: false, sportsbooks: [], bettingOptionName: 'Boston' },
          ...{ line: { ...line, event: { eid: 5, dt: Date.now(), es: 'scheduled' } }, market: { name: 'Spread' } },
        }),
      ),
  }
}

type Card = Awaited<ReturnType<typeof openCard>>

const edit = (card: Card, stake: string, next: string) => {
  const { id, betItems } = card.find(stake)
  const change = { stake: next, toWinAmount: '9.09', lastUpdated: Date.now() }
  // Not awaited, since in the tunnel the promise stays open until the store answers.
  void card.onEditCustomBets(betItems.map(({ betId }) => ({ id, betId, ...change })))
}
const remove = (card: Card, stake: string) => card.onRemoveCustomBets(card.find(stake).id, card.find(stake).betItems)

test('what was done without a connection, before the app was closed, stands on every phone', async () => {
  const [phone, other] = [await cloud.createPhone(), await cloud.createPhone()]
  const first = await openCard(phone)
  await Promise.all(['10', '20', '12.5'].map(first.track))
  // The stakes are sorted as texts, which is why 5 comes after 15 further down.
  await until(() => first.read() === '10 12.5 20')

  phone.connection = inTunnel
  void first.track('5')
  edit(first, '10', '15')
  void remove(first, '20')
  // The card doesn't wait for the connection.
  await until(() => first.read() === '12.5 15 5')
  // The addition, the edit and the removal must be kept on the phone before the app is closed, or
  // nothing of them would be left to send.
  await until(() => phone.texts.size >= 3)
  await first.kill()

  const second = await openCard(other)
  // Nothing from the tunnel has arrived, so 20 is still there and 10 is unchanged.
  await until(() => second.read() === '10 12.5 20')
  // Newer than what the first phone still has to say.
  edit(second, '10', '30')
  await until(() => second.read() === '12.5 20 30')

  phone.connection = () => true
  const third = await openCard(phone)
  // The 15 is sent last, but 30 has the later lastUpdated and stands. The removal of 20 and the
  // new 5 concern other bets and go through.
  await until(() => third.read() === '12.5 30 5' && second.read() === '12.5 30 5')
  const stored = cloud.services.documents.list(BETS)
  // Four bets of one leg each were stored; the removed 20 stays as a document marked isDeleted.
  expect(stored.filter(({ fields }) => !fields.isDeleted)).toHaveLength(3)
})

test('a bet that cannot be shown is never made to be stored', async () => {
  const { canTrackPrice } = jest.requireActual<typeof ItemBuilder>('./betItemBuilder')
  const prices: LineRecord[] = [line, { ...line, ap: undefined }, { ...line, pri: NaN }]
  // The empty sbid and boid don't matter here, as canTrackPrice looks only at ap, pri, eid, mtid,
  // partid and the event's date.
  expect(prices.map((price) => canTrackPrice(price, 5))).toEqual([true, false, false])
  expect(canTrackPrice(line, undefined)).toBe(false)
})
