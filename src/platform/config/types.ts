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
