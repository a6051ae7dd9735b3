/*
 * Creates one GraphQL client for each of the two services on loading, with addresses and headers
 * from appConfig, and shares them as `services`.
 */
import { appConfig } from '@/platform/config'
import { GraphqlClient } from './graphqlClient'

function createClient(address = ''): GraphqlClient {
  const client = new GraphqlClient(address, true)
  client.setHeader('Content-Type', 'application/json')
  client.setHeader('Site-Domain', `${appConfig.geo?.site}-${appConfig.geo?.domain}`)
  // Set last, so a configured header replaces one of the same name from above.
  client.setHeaders(appConfig.apigateway?.headers ?? {})
  return client
}

export const services = {
  oddsv2: createClient(appConfig.endpoints?.oddsv2Service),
  tavrixService: createClient(appConfig.endpoints?.tavrixService),
}
