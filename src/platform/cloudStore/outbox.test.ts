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

const bet = (id: string): Write[] => [{ kind: 'set', path: `bets/${id}`, fields: { id } }]
const never = new Promise<void>(() => {})
const settled = () => new Promise((resolve) => setTimeout(resolve, 0))

async function resumeIn(phone: KeyValueStore, uid: string, answer = Promise.resolve()) {
  const sent: Write[][] = []
  await createOutbox(phone).resume(uid, (writes) => {
    sent.push(writes)
    return answer
  })
  await settled()
  return sent
}

test('what was not confirmed goes out in the next run, in order, until it is', async () => {
  const phone = createPhone()
  const outbox = createOutbox(phone)
  await outbox.resume('ann', () => never)
  await outbox.keep('ann', bet('1'), never)
  await outbox.keep('ann', bet('2'), Promise.resolve())
  await outbox.keep('ann', bet('3'), never)
  await settled()

  expect(await resumeIn(phone, 'ann', never)).toEqual([bet('1'), bet('3')])
  expect(await resumeIn(phone, 'ann')).toEqual([bet('1'), bet('3')])
  expect(await resumeIn(phone, 'ann')).toEqual([])
})

test('a refused write is not repeated, and a fast answer leaves nothing behind', async () => {
  const phone = createPhone()
  const outbox = createOutbox(phone)
  await outbox.keep('ann', bet('1'), Promise.reject(new Error('permission-denied')))
  await settled()
  expect(await phone.getAllKeys()).toEqual([])
})

test("one user's writes never go out as another's, and go with the account", async () => {
  const phone = createPhone()
  const outbox = createOutbox(phone)
  await outbox.keep('ann', bet('1'), never)
  await outbox.keep('bob', bet('2'), never)
  expect(await resumeIn(phone, 'bob', never)).toEqual([bet('2')])
  await outbox.forget('ann')
  expect(await resumeIn(phone, 'ann')).toEqual([])
})

test('within one run nothing is handed over twice: the library still holds it', async () => {
  const outbox = createOutbox(createPhone())
  const send = jest.fn(() => never)
  await outbox.resume('ann', send)
  await outbox.keep('ann', bet('1'), never)
  await outbox.resume('ann', send)
  expect(send).not.toHaveBeenCalled()
})
