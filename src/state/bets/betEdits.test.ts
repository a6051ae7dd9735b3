/**
 * Two phones of one user in front of the local cloud.
 *
 * @jest-environment node
 */
import { signInAs, startTestCloud, until, type Phone } from '../../../scripts/jest/phones'
import type * as BetEdits from './betEdits'

const cloud = startTestCloud()
// The library tells of each broken connection.
jest.spyOn(console, 'warn').mockImplementation()
jest.spyOn(console, 'error').mockImplementation()
// Each start of the app loads the library again, which takes long on a busy machine.
jest.setTimeout(60_000)

async function start(phone: Phone) {
  const app = await phone.startApp()
  // Required here and not imported, as an import would run once, before any phone has started its
  // app.
  const { onEditCustomBets } = jest.requireActual<typeof BetEdits>('./betEdits')
  const bets = app.store.collection('userOwner/readAndWrite/BetCardItems')
  return { onEditCustomBets, bets, userId: await signInAs(app, 'jo') }
}

test('what two phones change of one bet stays, and the bet wins what follows from both', async () => {
  const [phone, other] = [await cloud.createPhone(), await cloud.createPhone()]
  const [here, there] = [await start(phone), await start(other)]
  const { userId } = here
  const leg = { userId, id: 'b', grade: '', ap: 100, pri: 2, stake: '10', toWinAmount: '30.00', dt: 5, lastUpdated: 1 }
  const betIds = ['1', '2']
  for (const betId of betIds) await here.bets.doc(`b_${betId}`).set({ ...leg, betId })

  phone.connection = ({ path }) => !path.includes('Firestore')
  // This phone's clock is ahead of the other's.
  const ahead = Date.now() + 86_400_000
  // Awaited only once the connection is back, since the promise settles with the store's answer. A
  // stake of 10 at the prices 3 and 2 pays 60, so the bet wins 50.
  const isSaved = here.onEditCustomBets([
    { id: 'b', betId: '1', ap: 200, pri: 3, isScheduled: false, toWinAmount: '50.00', lastUpdated: ahead },
    { id: 'b', betId: '2', toWinAmount: '50.00', lastUpdated: 2 },
  ])
  // This phone still sees the prices 2 and 2: a stake of 20 pays 80 and wins 60.
  const doubled = { stake: '20', toWinAmount: '60.00', lastUpdated: 3 }
  await there.onEditCustomBets(betIds.map((betId) => ({ id: 'b', betId, ...doubled })))
  await there.bets.doc('b_2').update({ grade: 'WIN' })
  phone.connection = () => true
  await isSaved

  const read = async (betId: string) => (await there.bets.doc(`b_${betId}`).get()).data()
  // The correction isn't part of what onEditCustomBets waits for, so the test polls. One batch
  // writes both legs, so the second stands for the first.
  await until(async () => (await read('2'))?.toWinAmount === '100.00')
  // The stake comes from one phone and the price 3 from the other: 20 * 3 * 2 = 120, less the
  // stake is 100. The time is one past the highest stored, which is ahead of the clock here.
  const both = { stake: '20', toWinAmount: '100.00', lastUpdated: ahead + 1 }
  expect(await read('1')).toEqual({ ...leg, ...both, betId: '1', ap: 200, pri: 3, isScheduled: false })
  expect(await read('2')).toEqual({ ...leg, ...both, betId: '2', grade: 'WIN' })
})

test('a change of a bet that is gone is refused as a whole', async () => {
  const { onEditCustomBets, bets, userId } = await start(await cloud.createPhone())
  await bets.doc('c_1').set({ userId, stake: '10' })
  const change = { id: 'c', stake: '20', toWinAmount: '20.00', lastUpdated: 2 }
  // Leg 2 was never stored, so its update fails and takes that of leg 1 along in the same batch.
  await expect(onEditCustomBets(['1', '2'].map((betId) => ({ ...change, betId })))).rejects.toThrow()
  expect((await bets.doc('c_1').get()).data()?.stake).toBe('10')
})
