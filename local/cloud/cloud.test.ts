import { createServer, type Server } from 'node:http'
import type { AddressInfo } from 'node:net'
import { deleteApp, initializeApp, type FirebaseApp } from 'firebase/app'
import * as A from 'firebase/auth'
import * as F from 'firebase/firestore'
import { createCloudServices, type CloudServices } from '.'

let services: CloudServices
let server: Server
let port: number
const apps: FirebaseApp[] = []

function client() {
  const app = initializeApp({ apiKey: 'local', projectId: 'tavrix-local' }, `client-${apps.length}`)
  apps.push(app)
  const auth = A.initializeAuth(app, { persistence: A.inMemoryPersistence })
  A.connectAuthEmulator(auth, `http://127.0.0.1:${port}`, { disableWarnings: true })
  const store = F.initializeFirestore(app, {})
  F.connectFirestoreEmulator(store, '127.0.0.1', port)
  return { auth, store }
}

beforeAll(async () => {
  services = createCloudServices()
  server = createServer(async (request, response) => {
    const url = new URL(request.url ?? '/', 'http://local')
    if (!(await services.handle(request, response, url))) response.writeHead(404).end()
  })
  await new Promise<void>((resolve) => server.listen(0, '127.0.0.1', resolve))
  port = (server.address() as AddressInfo).port
})

afterAll(async () => {
  await Promise.all(apps.map(deleteApp))
  await services.close()
  server.closeAllConnections()
  server.close()
})

test('smoke', async () => {
  console.log(require.resolve('@firebase/firestore'), require.resolve('firebase/firestore'))
  const { auth, store } = client()
  const { user } = await A.signInAnonymously(auth)
  const ref = F.doc(store, `userOwner/readAndWrite/Settings/${user.uid}`)
  await F.setDoc(ref, { region: 'World' })
  expect((await F.getDocFromServer(ref)).data()).toEqual({ region: 'World' })
})
