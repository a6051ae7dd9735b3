/*
 * Runs the outbox against a storage in memory, where a new outbox over the same phone stands for
 * the next run of the app. Each test keeps writes together with a promise for the store's answer,
 * which is confirmed, refused or never comes, and then checks what a later run takes over or which
 * keys remain.
 */
import type { KeyValueStore } from '@/platform/keyValueStore'
import { createOutbox } from './outbox'
import type { Write } from './write'

/** A phone's storage, which outlives the runs of the app. */
function createPhone(): KeyValueStore {
  const texts = new Map<string, string>()
  return {
    getItem: async (key) => texts.get(key) ?? null,
    setItem: async (key, text) => void texts.set(key, text),
    removeItem: async (key) => void texts.delete(key),
    getAllKeys: async () => [...texts.keys()],
    clear: async () => texts.clear(),
  }
}

const ann = { uid: 'ann', isAnonymous: false }
const bob = { uid: 'bob', isAnonymous: false }
const nobody = { uid: 'n1', isAnonymous: true }

const bet = (id: string): Write[] => [{ kind: 'set', path: `bets/${id}`, fields: { id } }]
const never = new Promise<void>(() => {})
/**
 * A zero timeout fires after the promise callbacks already queued, so what an answer sets off in
 * the storage is done by then.
 */
const settled = () => new Promise((resolve) => setTimeout(resolve, 0))

/** What the next run hands over. */
async function takeIn(phone: KeyValueStore, owner = ann, sent = Promise.resolve()) {
  const left = await createOutbox(phone).takeLeft(owner)
  // With the default answer the entries count as confirmed and are gone for the run after; with
  // `never` they stay.
  left.forEach((entry) => entry.handedOver(sent))
  await settled()
  return left.map(({ writes }) => writes)
}

test('what was not confirmed goes out in the next run, in order, until it is', async () => {
  const phone = createPhone()
  const outbox = createOutbox(phone)
  await outbox.keep(ann, bet('1'), never)
  await outbox.keep(ann, bet('2'), Promise.resolve())
  await outbox.keep(ann, bet('3'), never)
  await settled()
  // Within one run the library still holds them.
  expect(await outbox.takeLeft(ann)).toEqual([])

  // Bet 2 was confirmed and is gone. This run gets no answer for 1 and 3, so the next one takes
  // them again, and its confirmation leaves the last with nothing.
  expect(await takeIn(phone, ann, never)).toEqual([bet('1'), bet('3')])
  expect(await takeIn(phone)).toEqual([bet('1'), bet('3')])
  expect(await takeIn(phone)).toEqual([])
})

test('a refused write is not repeated, and a fast answer leaves nothing behind', async () => {
  const phone = createPhone()
  await createOutbox(phone).keep(ann, bet('1'), Promise.reject(new Error('permission-denied')))
  await settled()
  expect(await phone.getAllKeys()).toEqual([])
})

test("a user's writes wait for that user and go with the account; an anonymous user's go with the next", async () => {
  const phone = createPhone()
  const outbox = createOutbox(phone)
  for (const owner of [ann, bob, nobody]) await outbox.keep(owner, bet(owner.uid), never)
  expect(await takeIn(phone, nobody, never)).toEqual([bet('n1')])
  expect(await takeIn(phone, bob, never)).toEqual([bet('bob')])
  // Ann's and Bob's entries are left of the three: the anonymous user's went when Bob's were
  // taken.
  expect(await phone.getAllKeys()).toHaveLength(2)
  await outbox.forget('ann')
  expect(await takeIn(phone)).toEqual([])
})

test('a removal that fails is tried again', async () => {
  jest.useFakeTimers()
  const phone = createPhone()
  // Only the first removal fails; later calls reach the phone's own method.
  const remove = jest.spyOn(phone, 'removeItem').mockRejectedValueOnce(new Error('busy'))
  await createOutbox(phone).keep(ann, bet('1'), Promise.resolve())
  await jest.advanceTimersByTimeAsync(2000)
  expect(remove).toHaveBeenCalledTimes(2)
  expect(await phone.getAllKeys()).toEqual([])
  jest.useRealTimers()
})
