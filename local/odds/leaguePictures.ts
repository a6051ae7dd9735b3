import { existsSync, readFileSync } from 'node:fs'
import { join } from 'node:path'
import { outlines } from '../../src/ui/pictures/outlines'

const BADGES = join(__dirname, '../../src/assets/images/leagues')

/** The menu's entries that stand for no single league. */
const OUTLINES: Readonly<Record<string, string | undefined>> = {
  Leagues: outlines.trophy,
  Today: outlines.calendarToday,
  Soccer: outlines.soccer,
  International: outlines.soccer,
  Tennis: outlines.tennisBall,
  Fighting: outlines.boxingGlove,
}

/** A picture of the league menu, from the badges that the app carries. */
export function findLeaguePicture(file: string): { type: string; picture: string | Buffer } | undefined {
  const name = file.replace(/\.webp$/, '')
  const outline = OUTLINES[name]
  if (outline) {
    const picture = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 24 24" width="96" height="96"><path d="${outline}"/></svg>`
    return { type: 'image/svg+xml', picture }
  }
  const badge = join(BADGES, `${name}.png`)
  return /^\w+$/.test(name) && existsSync(badge) ? { type: 'image/png', picture: readFileSync(badge) } : undefined
}
