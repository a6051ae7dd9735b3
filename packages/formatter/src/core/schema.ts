// A small schema kit for arguments. It walks only what a schema describes and copies only what a default or a
// conversion changes, so that checking a long list of lines costs next to nothing.

/** The kinds of failure for which a schema may bring its own text. */
type FailureKind =
  | 'any.required'
  | 'any.type'
  | 'object.base'
  | 'object.size'
  | 'object.together'
  | 'array.base'
  | 'array.items'
  | 'array.length'
  | 'string.base'
  | 'number.base'
  | 'boolean.base'

/** Travels up to the caller as a plain value: alternatives fail all the time, and an error with its stack is dear. */
class Failure {
  readonly path: (string | number)[] = []

  constructor(
    readonly kind: FailureKind,
    readonly reason: string,
    readonly ownText?: string,
  ) {}

  at(step: string | number): this {
    this.path.unshift(step)
    return this
  }
}

export class ValidationError extends Error {
  readonly name = 'ValidationError'

  constructor(
    readonly kind: FailureKind,
    readonly path: readonly (string | number)[],
    message: string,
  ) {
    super(message)
  }
}

type Match = (value: unknown) => unknown

interface Rules {
  isRequired?: boolean
  emptyIsAbsent?: boolean
  fallback?: unknown
  allowed?: readonly unknown[]
  texts?: Partial<Record<FailureKind, string>>
}

/** Each method gives a new schema; a schema without further rules accepts its type or nothing at all. */
export class Schema {
  constructor(
    private readonly match: Match,
    private readonly rules: Rules = {},
  ) {}

  private with(rules: Rules): Schema {
    return new Schema(this.match, { ...this.rules, ...rules })
  }

  get isRequired(): boolean {
    return this.rules.isRequired ?? false
  }

  required(): Schema {
    return this.with({ isRequired: true })
  }

  /** Fills in an absent value; the default itself is not checked, and every call gets the same one. */
  default(fallback: unknown): Schema {
    return this.with({ fallback })
  }

  allow(...allowed: unknown[]): Schema {
    return this.with({ allowed })
  }

  emptyAsAbsent(): Schema {
    return this.with({ emptyIsAbsent: true })
  }

  messages(texts: Partial<Record<FailureKind, string>>): Schema {
    return this.with({ texts })
  }

  /** The value to go on with, or a `Failure`. */
  check(given: unknown): unknown {
    const { isRequired, emptyIsAbsent, fallback, allowed, texts } = this.rules
    const value = emptyIsAbsent && given === '' ? undefined : given
    if (value === undefined && fallback !== undefined) return fallback
    if (value === undefined && !isRequired) return undefined
    if (value !== undefined && allowed?.includes(value)) return value

    const result = value === undefined ? new Failure('any.required', 'is required') : this.match(value)
    const ownText = result instanceof Failure && result.path.length === 0 && texts?.[result.kind]
    return ownText ? new Failure(result.kind, result.reason, ownText) : result
  }
}

/** Text with at least one letter; the empty text must be allowed. */
export const text = (): Schema =>
  new Schema((value) =>
    typeof value === 'string' && value !== '' ? value : new Failure('string.base', 'must be a text'),
  )

/** Reads numeric text as a number unless it is strict. */
export const number = ({ strict = false } = {}): Schema =>
  new Schema((value) => {
    const read = !strict && typeof value === 'string' && value.trim() !== '' ? Number(value) : value
    return Number.isFinite(read) ? read : new Failure('number.base', 'must be a number')
  })

export const flag = (): Schema =>
  new Schema((value) => (typeof value === 'boolean' ? value : new Failure('boolean.base', 'must be true or false')))

type PlainRecord = Record<string, unknown>

/** A record; fields that are not named pass as they come. `together` names fields that are given both or neither. */
export function record(
  fields: Readonly<Record<string, Schema>> = {},
  { notEmpty = false, together = [] }: { notEmpty?: boolean; together?: readonly string[] } = {},
): Schema {
  const named = Object.entries(fields)
  return new Schema((value) => {
    if (typeof value !== 'object' || value === null || Array.isArray(value)) {
      return new Failure('object.base', 'must be a record')
    }
    const given = value as PlainRecord
    if (notEmpty && Object.keys(given).length === 0) return new Failure('object.size', 'must have at least one field')

    let result = given
    for (const [name, schema] of named) {
      const checked = schema.check(given[name])
      if (checked instanceof Failure) return checked.at(name)
      if (checked === given[name]) continue
      if (result === given) result = { ...given }
      result[name] = checked
    }
    const present = together.filter((name) => result[name] !== undefined)
    return present.length === 0 || present.length === together.length
      ? result
      : new Failure('object.together', `must have all of ${together.join(', ')} or none`)
  })
}

/**
 * A list. Without item kinds its items are not looked at. With them every item must match one of the kinds, and every
 * required kind must be matched by an item of its own.
 */
export function list(
  kinds: readonly Schema[] = [],
  { min = 0, exactly }: { min?: number; exactly?: number } = {},
): Schema {
  const requiredKinds = kinds.filter((kind) => kind.isRequired)
  return new Schema((value) => {
    if (!Array.isArray(value)) return new Failure('array.base', 'must be a list')
    if (exactly !== undefined && value.length !== exactly) {
      return new Failure('array.length', `must have exactly ${exactly} items`)
    }
    if (value.length < min) return new Failure('array.length', `must have at least ${min} items`)
    if (kinds.length === 0) return value

    const missing = new Set(requiredKinds)
    let result: unknown[] = value
    for (let index = 0; index < value.length; index++) {
      const checked = matchItem(value[index], kinds, missing)
      if (checked instanceof Failure) return checked.at(index)
      if (checked === value[index]) continue
      if (result === value) result = value.slice()
      result[index] = checked
    }
    return missing.size === 0 ? result : new Failure('array.items', 'lacks a required item')
  })
}

/** Prefers a kind that takes the item as it is to one that converts it, and a kind still missing to one seen before. */
function matchItem(item: unknown, kinds: readonly Schema[], missing: Set<Schema>): unknown {
  if (item === undefined) return new Failure('any.required', 'is required')
  let failure: unknown
  let converted: { kind: Schema; value: unknown } | undefined
  for (const kind of missing.size === 0 ? kinds : [...missing, ...kinds]) {
    const value = kind.check(item)
    if (value === item) {
      missing.delete(kind)
      return item
    }
    if (value instanceof Failure) failure ??= value
    else converted ??= { kind, value }
  }
  if (!converted) return kinds.length === 1 ? failure : new Failure('array.items', 'matches none of the allowed kinds')
  missing.delete(converted.kind)
  return converted.value
}

/** The first alternative that takes the value as it is, else the first that converts it. */
export const oneOf = (...alternatives: readonly Schema[]): Schema =>
  new Schema((value) => {
    let converted: unknown
    for (const alternative of alternatives) {
      const checked = alternative.check(value)
      if (checked === value) return value
      if (!(checked instanceof Failure)) converted ??= checked
    }
    return converted ?? new Failure('any.type', 'has none of the allowed types')
  })

/** Arguments that are all records of one kind, at least one of them: the form of nearly every validated function. */
export const recordArguments = (...shape: Parameters<typeof record>): Schema => list([record(...shape).required()])

/** `argument 1: lines.bestLines must be a list` */
function describe({ path: [position, ...fields], reason }: Failure): string {
  if (position === undefined) return `the arguments: ${reason}`
  return `argument ${Number(position) + 1}: ${[fields.join('.'), reason].filter(Boolean).join(' ')}`
}

/** Checks a call's argument list and gives it back with the defaults filled in. */
export function checkArguments(schema: Schema, given: readonly unknown[]): readonly unknown[] {
  const checked = schema.check(given)
  if (!(checked instanceof Failure)) return checked as readonly unknown[]
  throw new ValidationError(checked.kind, checked.path, checked.ownText ?? describe(checked))
}
