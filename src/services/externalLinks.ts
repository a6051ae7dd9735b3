import { canOpenAddress, openAddress } from '@/platform/linking'

/** Opens an address outside the app. False only when the platform failed to open it. */
export async function openLink(address: string): Promise<boolean> {
  if (!(await canOpenAddress(address))) {
    console.log('Provided URL can not be handled')
    return true
  }
  try {
    await openAddress(address)
    return true
  } catch {
    return false
  }
}

interface Mail {
  to: string
  subject?: string
  body?: string
  options?: { cc?: string; bcc?: string }
}

/** Opens a mail draft; rejects when no app takes it. */
export function sendMail({ to, subject, body, options }: Mail): Promise<void> {
  const fields = { cc: options?.cc, bcc: options?.bcc, body, subject }
  const query = Object.entries(fields)
    .filter(([, value]) => value)
    .map(([name, value]) => `${name}=${encodeURIComponent(value!)}`)
    .join('&')
  return openAddress(`mailto:${to}${query && `?${query}`}`)
}
