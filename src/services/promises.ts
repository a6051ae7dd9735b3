/** The step, failing with `fallback` in place of its own error, which is logged. */
export function tryCatch<Args extends unknown[], Value>(
  step: (...args: Args) => Value | Promise<Value>,
  fallback: unknown,
): (...args: Args) => Promise<Value> {
  return async (...args) => {
    try {
      return await step(...args)
    } catch (error) {
      console.log('tryCatch | error: ', error)
      throw fallback
    }
  }
}

type Outcome<Value = unknown> = { result: Value } | { error: unknown }

const hasKey = (reason: unknown, keys: readonly string[]): boolean =>
  reason !== null && (typeof reason === 'object' || typeof reason === 'function') && keys.some((key) => key in reason)

/** Runs all steps at once with one argument. Only a reason that carries a fatal key fails the whole. */
export function toPromiseAll<Argument, Value>(
  steps: readonly ((argument: Argument) => Value | Promise<Value>)[],
  argument: Argument,
  fatalKeys: readonly string[] = [],
): Promise<Outcome<Value>[]> {
  return Promise.all(
    steps.map((step) =>
      Promise.resolve(step(argument)).then(
        (result): Outcome<Value> => ({ result }),
        (error: unknown): Outcome<Value> => {
          if (hasKey(error, fatalKeys)) throw error
          return { error }
        },
      ),
    ),
  )
}
