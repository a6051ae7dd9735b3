import { existsSync } from 'node:fs'
import { APP_FOLDER } from '../e2e/harness'
import type { Figure } from './measure'
import { measureLine } from './lineScreen'
import { measureMarket } from './marketScreen'
import { measurePlayer } from './playerScreen'

/** The screens that a price or a player opens. */
export default async function measureDetails(): Promise<Figure[]> {
  if (!existsSync(APP_FOLDER)) {
    console.log('  Skipped: there is no app to measure. Make it with: npm run export:web')
    return []
  }
  return [...(await measureLine()), ...(await measurePlayer()), ...(await measureMarket())]
}
