// npm run bench [name …]: prints the figures of every bench/*.bench.ts, or of those named. Long ones only run by name.
import { readdirSync } from 'node:fs'
import { join, resolve } from 'node:path'
import type { Figure } from '../bench/measure'

const folder = resolve(__dirname, '../bench')

const show = ({ name, value, unit, beside }: Figure) =>
  `  ${name}: ${value >= 100 ? Math.round(value) : Number(value.toPrecision(3))} ${unit}${beside ? ` (${beside})` : ''}`

async function main() {
  const wanted = process.argv.slice(2)
  const names = readdirSync(folder)
    .filter((file) => file.endsWith('.bench.ts'))
    .map((file) => file.replace('.bench.ts', ''))
    .sort()
  const unknown = wanted.filter((name) => !names.includes(name))
  if (unknown.length) throw new Error(`There is no bench ${unknown.join(', ')}, only ${names.join(', ')}.`)

  for (const name of wanted.length ? wanted : names) {
    const { default: run, onlyByName } = (await import(join(folder, `${name}.bench.ts`))) as {
      default: () => Promise<Figure[]> | Figure[]
      onlyByName?: boolean
    }
    if (onlyByName && !wanted.length) continue
    console.log(name)
    for (const figure of await run()) console.log(show(figure))
  }
}

main().catch((error: Error) => {
  console.error(error.message)
  process.exit(1)
})
