/** Copies the outlines that the vector pictures draw with out of the icon set: npm run pictures. */
import { writeFileSync } from 'node:fs'
import { join } from 'node:path'

import camelCase from 'lodash/camelCase'
import { format, resolveConfig } from 'prettier'

import { material } from '../icons/outlines'

const NAMES = [
  'account',
  'account-circle-outline',
  'airplane',
  'arrow-down-bold',
  'arrow-up-bold',
  'baseball',
  'basketball',
  'boxing-glove',
  'calendar-today',
  'calendar-today-outline',
  'check-bold',
  'check-decagram',
  'check-decagram-outline',
  'close-thick',
  'dice-3',
  'dice-4',
  'equal',
  'exclamation-thick',
  'facebook',
  'football',
  'handshake',
  'hockey-sticks',
  'home',
  'link-variant',
  'link-variant-off',
  'plus-thick',
  'soccer',
  'star',
  'star-half-full',
  'star-outline',
  'sync',
  'sync-circle',
  'tennis-ball',
  'ticket-confirmation-outline',
  'trending-down',
  'trending-up',
  'trophy',
]

export async function writeOutlines() {
  const path = join(__dirname, '../../src/ui/pictures/outlines.ts')
  const lines = NAMES.map((name) => `${camelCase(name)}: '${material(name)}',`)
  const source = `// Made by "npm run pictures". Outlines on a square of 24 units; see assets/fonts/LICENSES.md.
export const outlines = {${lines.join('\n')}} as const`
  writeFileSync(path, await format(source, { ...(await resolveConfig(path)), parser: 'typescript' }))
}
