export interface AppConfig {
  /** `prod`, `uat` or `qa`. */
  ENV?: string
  SENTRY_DSN?: string
  /** `{ site: 'a', domain: 'b' }` goes to the odds and the product service as the header `Site-Domain: a-b`. */
  geo?: { site?: string; domain?: string }
  /** Without a slash at the end. */
  endpoints?: {
    /** The app appends `/odds-v2-service`. */
    oddsv2Service?: string
    /** The app appends `/tavrix-service`. */
    tavrixService?: string
    /** A server of Socket.IO 3 or later, without a path: Socket.IO would take that for a namespace. */
    liveOddsService?: string
  }
  /** For the odds and the product service, not for the live one. */
  apigateway?: { headers?: Record<string, string> }
  /** Region category of the live lines. */
  liveLineCategoryId?: number
  sitid?: number
  /** Milliseconds; after a longer disconnect a screen reloads instead of catching up. */
  maxTimeForExecuteReconnect?: number
  /** Whole addresses of the pages where users rate the app. */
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
