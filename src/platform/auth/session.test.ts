/**
 * @jest-environment node
 */
import { signInAs, startTestCloud } from '../../../scripts/jest/phones'

const cloud = startTestCloud()

test('an anonymous sign-in that is slow leaves the user who has signed in meanwhile', async () => {
  const phone = await cloud.createPhone()
  const { auth, ...app } = await phone.startApp()
  // Only the account creation is held back, by 200 ms: a sign-in that did not wait its turn would
  // finish first and then be replaced by the late anonymous answer.
  phone.connection = async ({ path }) => {
    if (path.endsWith('accounts:signUp')) await new Promise((resolve) => setTimeout(resolve, 200))
    return true
  }
  // Both calls queue up before the sign-in below, so the second finds the user that the first
  // created and answers with that one.
  const anonymous = [auth.signInAnonymously(), auth.signInAnonymously()]
  const uid = await signInAs({ auth, ...app }, 'jo')
  const [first, second] = await Promise.all(anonymous)
  expect((await auth.getCurrentUser())?.uid).toBe(uid)
  expect(second).toEqual(first)
  expect((await auth.signInAnonymously()).user.uid).toBe(uid)
})
