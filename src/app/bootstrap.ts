// Sets up the outside services before the first screen renders; loaded for that effect.
import { LogBox } from 'react-native'
import { startAttribution } from '@/platform/attribution'
import { appConfig } from '@/platform/config'
import { sentry } from '@/platform/crashReporter'
import { initEventData } from '@/services/eventData'

const { endpoints, geo, apigateway } = appConfig

initEventData(
  [
    {
      agentName: 'oddsv2',
      endpoint: endpoints?.oddsv2Service ?? '',
      headers: [
        { headerName: 'Site-Domain', headerValue: `${geo?.site}-${geo?.domain}` },
        { headerName: 'Content-Type', headerValue: 'application/json' },
        { headerName: 'Authorization', headerValue: apigateway?.headers?.Authorization ?? '' },
      ],
    },
  ],
  true,
)

LogBox.ignoreLogs(['No info about this app.', 'VirtualizedLists should never be nested'])

startAttribution()

export { sentry }
