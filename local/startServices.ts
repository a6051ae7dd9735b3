import { createServer, type Server } from 'node:http'
import type { AddressInfo } from 'node:net'
import { createCloudServices } from './cloud'
import { gradeBets } from './gradeBets'
import { sendJson, type Handler } from './http'
import { createOddsServices } from './odds'
import { isFromApp } from './ownPages'
import { serveApp } from './serveApp'
import { tellUnknown } from './tellUnknown'

export interface ServiceOptions {
  /** 0 takes any free port. */
  port?: number
  /** Address to listen at: without one, this machine alone reaches the services. */
  host?: string
  /** Where the app's page comes from, when it isn't served here. */
  appPort?: number
  /** Folder of an exported web build that is served beside the services. */
  appFolder?: string
  /** File that keeps accounts and documents; without it they live as long as the process. */
  dataFile?: string
  seed?: number
  /** 160 college basketball games with prices moving ten times a second. */
  busySaturday?: boolean
  /** File of the picture that stands for every team's logo, in place of a drawing for each. */
  teamPicture?: string
  /** Fixes the services' clock at the start, in milliseconds. */
  now?: number
  /** Settings texts given to the served app instead of the built-in ones. */
  settings?: Partial<Record<'CONFIG' | 'ADDRESSES' | 'FIREBASE' | 'OWNER', string>>
}

export interface LocalServices {
  port: number
  address: string
  odds: ReturnType<typeof createOddsServices>
  cloud: ReturnType<typeof createCloudServices>
  close(): Promise<void>
}

function listen(server: Server, port: number, host: string): Promise<void> {
  return new Promise((resolve, reject) => {
    server.once('error', (error: NodeJS.ErrnoException) => {
      const taken = error.code === 'EADDRINUSE'
      reject(
        taken
          ? new Error(
              `Port ${port} is in use. Stop what runs there, or choose another: EXPO_PUBLIC_LOCAL_PORT=4311 npm start`,
            )
          : error,
      )
    })
    server.listen(port, host, resolve)
  })
}

/** Everything that the app talks to, on one port of this machine. */
export async function startServices(options: ServiceOptions = {}): Promise<LocalServices> {
  const cloud = createCloudServices({ dataFile: options.dataFile, now: options.now })
  const odds = createOddsServices({
    seed: options.seed,
    busySaturday: options.busySaturday,
    teamPicture: options.teamPicture,
    now: options.now,
    accounts: cloud.accounts,
  })
  const stopGrading = gradeBets(cloud, odds.gradeLeg)
  const handlers: Handler[] = [odds.handle, cloud.handle]
  if (options.appFolder) handlers.push(serveApp(options.appFolder, options.settings))

  const server = createServer(async (request, response) => {
    if (!isFromApp(request, options.appPort)) {
      sendJson(response, { error: 'Only the app may ask here.' }, 403)
      return
    }
    response.setHeader('access-control-allow-origin', request.headers.origin ?? '*')
    response.setHeader('access-control-allow-credentials', 'true')
    response.setHeader('access-control-allow-headers', request.headers['access-control-request-headers'] ?? '*')
    response.setHeader('access-control-allow-methods', 'GET, POST, PATCH, PUT, DELETE, OPTIONS')
    response.setHeader('access-control-expose-headers', '*, X-HTTP-Session-Id')
    response.setHeader('access-control-max-age', '600')
    if (request.method === 'OPTIONS') {
      response.writeHead(204).end()
      return
    }
    try {
      const url = new URL(request.url ?? '/', 'http://local')
      for (const handle of handlers) if (await handle(request, response, url)) return
      tellUnknown(`address ${url.pathname}`)
      sendJson(response, { error: `Nothing answers ${url.pathname} here.` }, 404)
    } catch (error) {
      console.error(`${request.method} ${request.url?.split('?')[0]} failed:`, error)
      if (!response.headersSent) sendJson(response, { error: 'The local service failed; its log says why.' }, 500)
      else response.end()
    }
  })
  odds.attachSocket(server, (request) => isFromApp(request, options.appPort))
  try {
    await listen(server, options.port ?? 0, options.host || '127.0.0.1')
  } catch (error) {
    stopGrading()
    odds.close()
    await cloud.close()
    throw error
  }
  const { port } = server.address() as AddressInfo

  return {
    port,
    address: `http://localhost:${port}`,
    odds,
    cloud,
    async close() {
      stopGrading()
      odds.close()
      await cloud.close()
      server.closeAllConnections()
      await new Promise((resolve) => server.close(resolve))
    },
  }
}
