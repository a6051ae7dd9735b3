/*
 * Settles the app's settings once, while the module loads: JSON text from the build or the web
 * page comes first, then a fallback. Whether `CONFIG` has text is decided early, because the
 * fallbacks for the addresses and the owner depend on it. Importing this module also hands the
 * image host to the data formatter.
 */
import { formatterSettings } from 'corvane-data-formatter/settings'
import { localBase, localConfig } from './localServices'
import { readOwner } from './owner'
import { parseRecord } from './parseRecord'
import { readConfigText } from './readConfigText'
import type { Addresses, AppConfig, FirebaseRecord } from './types'

export type Environment = 'prod' | 'uat' | 'qa'

const configText = readConfigText('CONFIG')

/** Without settings the app talks to the services on this machine (npm start). */
export const usesLocalServices = !configText

/**
 * `localConfig` stands in for absent text only. Text that can't be parsed gives `{}` while
 * `usesLocalServices` stays false, so readers must cope with missing fields.
 */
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

/**
 * The merge is shallow: `ADDRESSES` with `{"site":{"prod":"a"}}` replaces the whole `site`, and
 * its `uat` and `qa` are then undefined.
 */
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
