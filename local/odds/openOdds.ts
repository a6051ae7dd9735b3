import { createServer } from 'node:http'
import type { AddressInfo } from 'node:net'
import { fillTemplate, type QueryVariables } from '@/services/requests/fillTemplate'
import { createOddsServices, type OddsOptions } from './index'

// eslint-disable-next-line @typescript-eslint/no-explicit-any
export type Data = any

export type Ask = (template: string, variables?: QueryVariables, path?: string) => Promise<Data>

/** The odds services on a port of their own, for tests that ask them as the app does. */
export async function openOdds(options: Omit<OddsOptions, 'accounts'> = {}) {
  const passwords = new Map<string, string>()
  const odds = createOddsServices({
    ...options,
    accounts: {
      setPassword: async (email, password) => {
        const isKnown = passwords.has(email)
        passwords.set(email, password)
        return isKnown ? 'changed' : 'created'
      },
      exists: (email) => passwords.has(email),
    },
  })
  const server = createServer((request, response) => {
    void odds.handle(request, response, new URL(request.url ?? '/', 'http://local'))
  })
  odds.attachSocket(server)
  await new Promise<void>((resolve) => server.listen(0, '127.0.0.1', resolve))
  const address = `http://127.0.0.1:${(server.address() as AddressInfo).port}`

  const ask: Ask = async (template, variables = {}, path = '/odds/odds-v2-service') => {
    const query = fillTemplate(template, variables)
    // A kept connection may end while a season is played, just as the next question takes it.
    const headers = { connection: 'close' }
    const answer = await fetch(`${address}${path}?query=${encodeURIComponent(query)}`, { headers })
    const body = (await answer.json()) as { data?: Data; errors?: { message: string }[] }
    if (body.errors) throw new Error(`${body.errors.map(({ message }) => message).join('; ')} in ${query}`)
    return body.data
  }

  return {
    odds,
    address,
    ask,
    async close() {
      odds.close()
      server.closeAllConnections()
      await new Promise((resolve) => server.close(resolve))
    },
  }
}
