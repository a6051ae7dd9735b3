import { FINGER_STAYS } from '@/platform/fingerStays'
import { openAddress } from '@/platform/linking'
import { Analytics } from './analytics'

let latest: { address: string; time: number; opening: Promise<void> } | undefined

/** A double tap opens one page. */
function openOnce(address: string): Promise<void> {
  const time = performance.now()
  const isSecond = latest?.address === address && time - latest.time < FINGER_STAYS
  if (!latest || !isSecond) latest = { address, time, opening: openAddress(address) }
  return latest.opening
}

/**
 * Opens one of our own addresses outside the app; those that come with data go through `openWebLink`. Never rejects:
 * it gives whether something on the phone took the address.
 */
export async function openLink(address: string): Promise<boolean> {
  try {
    await openOnce(address)
    return true
  } catch (error) {
    console.log('Provided URL can not be handled', error)
    return false
  }
}

/** As `openLink`, for addresses from outside (news, deals, sportsbooks): they must not call numbers or start other apps. */
export async function openWebLink(address: string): Promise<boolean> {
  if (/^https?:\/\//i.test(address)) return openLink(address)
  console.log('Provided URL can not be handled')
  return false
}

export function openSportsbookAffiliate(address: string): Promise<boolean> {
  Analytics.logSportsbookClick(address)
  return openWebLink(address)
}

interface Mail {
  to: string
  subject?: string
  body?: string
  options?: { cc?: string; bcc?: string }
}

/** As RFC 3986 has it: the language's own function leaves five more marks as they are. */
const encode = (text: string): string =>
  encodeURIComponent(text).replace(/[!'()*]/g, (mark) => `%${mark.charCodeAt(0).toString(16).toUpperCase()}`)

/** Opens a mail draft; rejects when no app takes it. */
export function sendMail({ to, subject, body, options }: Mail): Promise<void> {
  const fields = { cc: options?.cc, bcc: options?.bcc, body, subject }
  const query = Object.entries(fields)
    .flatMap(([name, value]) => (value === undefined ? [] : `${name}=${encode(value)}`))
    .join('&')
  return openOnce(`mailto:${to}${query && `?${query}`}`)
}
