import { readdirSync, statSync } from 'node:fs'
import { join } from 'node:path'
import type { Figure } from './measure'

const FOLDER = 'dist/phones/_expo/static/js'

/** Size of the bytecode that each phone loads, from the last `npm run export:phones`. */
export default function measureBundles(): Figure[] {
  return ['android', 'ios'].map((platform) => {
    const folder = join(FOLDER, platform)
    let files: string[]
    try {
      files = readdirSync(folder).filter((file) => file.endsWith('.hbc'))
    } catch {
      throw new Error('There are no phone bundles yet. Make them with: npm run export:phones')
    }
    const bytes = files.reduce((sum, file) => sum + statSync(join(folder, file)).size, 0)
    return { name: `bytecode, ${platform}`, value: bytes / 1e6, unit: 'MB', beside: 'limit 8 MB' }
  })
}
