import { accessSync, constants } from 'node:fs'
import { delimiter, join } from 'node:path'
import chromiumPackage from '@sparticuz/chromium'
import { chromium, type Browser } from 'playwright-core'

function onPath(names: string[]): string | undefined {
  for (const folder of (process.env.PATH ?? '').split(delimiter))
    for (const name of names) {
      const path = join(folder, name)
      try {
        accessSync(path, constants.X_OK)
        return path
      } catch {
        // not here
      }
    }
  return undefined
}

const QUIET = ['--disable-quic', '--no-first-run', '--disable-background-networking', '--disable-sync']

async function launch(own: string | undefined, flags: string[]): Promise<Browser> {
  if (own) return chromium.launch({ executablePath: own, headless: true, args: [...QUIET, ...flags] })
  return chromium.launch({
    executablePath: await chromiumPackage.executablePath(),
    headless: true,
    args: [...chromiumPackage.args.filter((arg) => !arg.startsWith('--headless')), ...QUIET, ...flags],
  })
}

/** TAVRIX_CHROMIUM, a Chromium on the path, or the one that an npm package carries: no system package is needed. */
export async function launchBrowser(flags: string[] = []): Promise<Browser> {
  const own = process.env.TAVRIX_CHROMIUM ?? onPath(['chromium', 'chromium-browser', 'google-chrome'])
  try {
    // Once in a while the process dies as it starts.
    return await launch(own, flags).catch(() => launch(own, flags))
  } catch (error) {
    throw new Error(
      `No browser could be started${own ? ` from ${own}` : ''}. Install Chromium, or name one in TAVRIX_CHROMIUM.`,
      { cause: error },
    )
  }
}
