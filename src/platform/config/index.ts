import { formatterSettings } from 'corvane-data-formatter/settings'
import { localBase, localConfig } from './localServices'
import { readOwner } from './owner'
import { parseRecord } from './parseRecord'
import { readConfigText } from './readConfigText'

export interface AppConfig {
  ENV?: string
  SENTRY_DSN?: string
  geo?: { site?: string; domain?: string }
  endpoints?: { oddsv2Service?: string; tavrixService?: string; liveOddsService?: string }
  apigateway?: { headers?: Record<string, string> }
  /** Region category of the live lines. */
  liveLineCategoryId?: number
  sitid?: number
  /** Milliseconds; after a longer disconnect a screen reloads instead of catching up. */
  maxTimeForExecuteReconnect?: number
  rate?: { IOS_REDIRECT_APP_STORE?: string; ANDROID_REDIRECT_PLAY_STORE?: string }
  /** Query name under which a failed read of the routing document is reported. */
  routing?: string
  iosWebClientID?: string
  androidWebClientID?: string
  /** Licence numbers of the betting regions, by region category. */
  licences?: Record<string, string>
}

/** Where the public pages are found that are not part of `AppConfig`. */
export interface Addresses {
  /** Site whose "/routing" path holds the league routing document, by environment. */
  site: Record<'prod' | 'uat' | 'qa', string>
  appStore: string
  playStore: string
  /** The app's own page in the App Store. */
  appStorePage: string
  twitter: string
  facebook: string
  instagram: string
  images: string
  /** Mail address that receives the users' feedback. */
  support: string
}

export interface FirebaseRecord {
  apiKey: string
  authDomain?: string
  databaseURL?: string
  projectId: string
  storageBucket?: string
  messagingSenderId?: string
  appId?: string
  measurementId?: string
}

export type Environment = 'prod' | 'uat' | 'qa'

const configText = readConfigText('CONFIG')

/** Without settings the app talks to the services on this machine (npm start). */
export const usesLocalServices = !configText

export const appConfig: AppConfig = parseRecord<AppConfig>(configText, localConfig, 'CONFIG')

const localAddresses: Addresses = {
  site: { prod: localBase, uat: localBase, qa: localBase },
  appStore: localBase,
  playStore: localBase,
  appStorePage: `${localBase}/store`,
  twitter: 'https://twitter.com',
  facebook: 'https://www.facebook.com',
  instagram: 'https://www.instagram.com',
  images: `${localBase}/images`,
  support: 'support@tavrix.example',
}

const publicAddresses: Addresses = {
  site: { prod: '', uat: '', qa: '' },
  appStore: 'https://itunes.apple.com',
  playStore: 'https://play.google.com',
  appStorePage: '',
  twitter: '',
  facebook: '',
  instagram: '',
  images: '',
  support: '',
}

export const addresses: Addresses = {
  ...(usesLocalServices ? localAddresses : publicAddresses),
  ...parseRecord<Partial<Addresses>>(readConfigText('ADDRESSES'), {}, 'ADDRESSES'),
}
formatterSettings.imageHost = addresses.images

const localFirebase: FirebaseRecord = { apiKey: 'local', projectId: 'tavrix-local', appId: 'local' }

export const owner = readOwner(usesLocalServices)

/** One Firebase project for each environment; a build setting, apart from `CONFIG`. */
export const firebaseRecords: Record<Environment, FirebaseRecord> = parseRecord(
  readConfigText('FIREBASE'),
  { prod: localFirebase, uat: localFirebase, qa: localFirebase },
  'FIREBASE',
)

export { localBase }
