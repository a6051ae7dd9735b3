/*
 * Asks the platform's store for the version it offers and compares it with the installed one. Both
 * readers give an empty text when the answer holds no version, which the comparison treats as
 * nothing newer, and a failed or late request ends as false too.
 */
import { isIOS } from '@/platform/build'
import { addresses } from '@/platform/config'
import { deviceInfo } from '@/platform/deviceInfo'
import { getText } from '@/platform/http'

const { bundleId, version: installedVersion } = deviceInfo

/** Start-up waits for the answer. */
const PATIENCE = 2500

async function getIOSVersion(): Promise<string> {
  const params = { bundleId, date: Date.now() }
  const answer = await getText(`${addresses.appStore}/US/lookup`, { params, timeout: PATIENCE })
  const { results } = JSON.parse(answer) as { results?: { version?: string }[] }
  return results?.[0]?.version ?? ''
}

async function getAndroidVersion(): Promise<string> {
  const params = { id: bundleId, hl: 'en', gl: 'US' }
  const page = await getText(`${addresses.playStore}/store/apps/details`, { params, timeout: PATIENCE })
  // The dot doesn't match a line break, so label and number must share a line of the page.
  return /Current Version.*?>([\d.]+)<\/span>/.exec(page)?.[1] ?? ''
}

export function isNewerVersion(offered: string, installed: string): boolean {
  const installedParts = installed.split('.')
  for (const [place, part] of offered.split('.').entries()) {
    // Compared as numbers, since as texts '10' would sort before '9': 1.10.0 against 1.9.0 is
    // decided at the second place, 10 > 9.
    const [theirs, ours] = [Number(part), Number(installedParts[place])]
    if (theirs !== ours) return theirs > ours
  }
  return false
}

/** Whether the platform's store offers a newer version than the one that runs; false when it doesn't tell. */
export async function shouldUpdateVersion(): Promise<boolean> {
  try {
    // Awaited inside the try, so that a rejected request or an answer that isn't JSON reaches the
    // catch.
    const offered = await (isIOS ? getIOSVersion() : getAndroidVersion())
    return isNewerVersion(String(offered), installedVersion)
  } catch (error) {
    console.warn('The store did not tell its version', error)
    return false
  }
}
