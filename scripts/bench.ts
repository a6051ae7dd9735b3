// npm run bench [name …]: prints the figures of every bench/*.bench.ts, or of those named.
import { readdirSync } from 'node:fs'
import { join, resolve } from 'node:path'
import type { Figure } from '../bench/measure'

const folder = resolve(__dirname, '../bench')

const show = ({ name, value, unit, beside }: Figure) =>
  `  ${name}: ${value >= 100 ? Math.round(value) : Number(value.toPrecision(3))} ${unit}${beside ? ` (${beside})` : ''}`

async function main() {
  const wanted = process.argv.slice(2)
  const files = readdirSync(folder).filter((file) => file.endsWith('.bench.ts'))
  for (const file of files.sort()) {
    const name = file.replace('.bench.ts', '')
    if (wanted.length && !wanted.includes(name)) continue
    console.log(name)
    const { default: run } = (await import(join(folder, file))) as { default: () => Promise<Figure[]> | Figure[] }
    for (const figure of await run()) console.log(show(figure))
  }
}

main().catch((error: Error) => {
  console.error(error.message)
  process.exit(1)
})
