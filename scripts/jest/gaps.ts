import { Random } from '@local/odds/random'

const KINDS = ['null', 'no row', 'no row of a kind', 'null in a list'] as const
type Kind = (typeof KINDS)[number]
type IsMissing = (kind: Kind, place: string) => boolean

/** What names a thing: by ids and dates the app tells records apart, by the others statistics. No service leaves them out. */
const NAME = /(id|ID|dt|date)$|^(grp|stat|idty)$/
const NUMBER = /^\d+$/

/** What a row may have in common with others that a service doesn't keep: by the words of a statistic's group. */
function listKinds(row: unknown): string[] {
  const { grp, mtid, pn } = (row ?? {}) as Record<string, unknown>
  const kind = grp ?? mtid ?? pn
  return kind == null ? [] : String(kind).split('-')
}

function leaveOut(value: unknown, place: string, isMissing: IsMissing): unknown {
  const isLeftOut = (row: unknown) =>
    isMissing('no row', place) || listKinds(row).some((kind) => isMissing('no row of a kind', `${place} ${kind}`))
  const readRow = (row: unknown) => (isMissing('null in a list', place) ? null : leaveOut(row, place, isMissing))

  if (Array.isArray(value)) return value.filter((row) => !isLeftOut(row)).map(readRow)
  if (!value || typeof value !== 'object') return value
  const fields = Object.entries(value).flatMap(([name, field]): [string, unknown][] => {
    // A record by ids is a list.
    if (NUMBER.test(name)) return isLeftOut(field) ? [] : [[name, readRow(field)]]
    const inner = place ? `${place}.${name}` : name
    const isNull = (typeof field === 'object' || !NAME.test(name)) && isMissing('null', inner)
    return [[name, isNull ? null : leaveOut(field, inner, isMissing)]]
  })
  return Object.fromEntries(fields)
}

/** Takes things out of what services give, as a seed tells. */
export function createGaps(seed: number) {
  const random = new Random(seed, 'gaps')
  // A gap hides what lies behind it, so most runs have one kind of them, and few.
  const kinds: readonly Kind[] = random.chance(0.2) ? KINDS : [random.pick(KINDS)]
  const most = random.pick([0.02, 0.2, 0.6])
  const share = random.pick([0.3, 1, 1])
  const isThroughout = random.chance(0.7)
  const made = new Set<string>()

  function makeGaps<Value>(value: Value, name = ''): Value {
    if (!random.chance(share)) return value
    const places = new Set<string>()
    leaveOut(value, name, (kind, place) => {
      if (kinds.includes(kind)) places.add(`${place}: ${kind}`)
      return false
    })
    const count = Math.ceil(places.size * random.between(0, most))
    const chosen = new Set(random.shuffled([...places]).slice(0, count))
    return leaveOut(value, name, (kind, place) => {
      const gap = `${place}: ${kind}`
      if (!chosen.has(gap) || !(isThroughout || kind === 'no row of a kind' || random.chance(0.5))) return false
      made.add(gap)
      return true
    }) as Value
  }
  return { makeGaps, made }
}

/** As sockets may give values, which no schema turns into texts there. */
export function withNumber<Row>(row: Row): Row {
  const number = parseFloat((row as { val?: string } | null)?.val ?? '')
  return Number.isNaN(number) ? row : { ...row, val: number }
}
