import { isWeb } from '@/platform/build'

type Setting = 'CONFIG' | 'ADDRESSES' | 'FIREBASE' | 'OWNER'

// The bundler replaces these names one by one, so they can't be looked up by a variable.
const builtIn: Record<Setting, string | undefined> = {
  CONFIG: process.env.EXPO_PUBLIC_CONFIG,
  ADDRESSES: process.env.EXPO_PUBLIC_ADDRESSES,
  FIREBASE: process.env.EXPO_PUBLIC_FIREBASE,
  OWNER: process.env.EXPO_PUBLIC_OWNER,
}

/** A setting's JSON text. On the web the page that carries the app may give it too, so one export serves every place. */
export function readConfigText(name: Setting): string | undefined {
  const page = isWeb ? (globalThis as { TAVRIX?: Partial<Record<Setting, string>> }).TAVRIX : undefined
  return page?.[name] ?? (builtIn[name] || undefined)
}
