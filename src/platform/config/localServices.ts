/*
 * Finds the address of the local services once, on import, and builds from it the configuration
 * used when `CONFIG` is absent.
 */
import { NativeModules } from 'react-native'
import { isWeb } from '@/platform/build'
import type { AppConfig } from './types'

const PORT = Number(process.env.EXPO_PUBLIC_LOCAL_PORT ?? 4310)

/** A phone reaches the developer's machine under the address from which it loads its script. */
function hostOfThisMachine(): string {
  // Web code may also run outside a browser, where `location` doesn't exist.
  if (isWeb) return typeof location === 'undefined' ? 'localhost' : location.hostname
  const { scriptURL } = NativeModules.SourceCode.getConstants()
  return /^https?:\/\/([^:/]+)/.exec(scriptURL)?.[1] ?? 'localhost'
}

function findLocalBase(): string {
  // A page with `TAVRIX.LOCAL` set shares its origin with the services, so that origin's port
  // counts and `PORT` is ignored.
  const servedByLocal = isWeb && (globalThis as { TAVRIX?: { LOCAL?: boolean } }).TAVRIX?.LOCAL
  return servedByLocal ? location.origin : `http://${hostOfThisMachine()}:${PORT}`
}

export const localBase = findLocalBase()

export const localConfig: AppConfig = {
  ENV: 'qa',
  geo: { site: 'tavrix', domain: 'local' },
  endpoints: {
    oddsv2Service: `${localBase}/odds`,
    tavrixService: `${localBase}/product`,
    liveOddsService: localBase,
  },
  apigateway: { headers: { Authorization: 'local' } },
  liveLineCategoryId: 11,
  sitid: 1,
  maxTimeForExecuteReconnect: 60_000,
  rate: { IOS_REDIRECT_APP_STORE: `${localBase}/store`, ANDROID_REDIRECT_PLAY_STORE: `${localBase}/store` },
  routing: 'routing',
  iosWebClientID: 'local-ios',
  androidWebClientID: 'local-android',
}
