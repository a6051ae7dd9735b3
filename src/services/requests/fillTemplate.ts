export type QueryVariables = object

// An argument whose value is a placeholder: name: <x>, name: "<x>", name: [<x>, <y>]
const ARGUMENT = /\w+\s*:\s*(?:"<\w+>"|<\w+>|\[\s*<\w+>(?:\s*,\s*<\w+>)*\s*\])/g
const EMPTY_INPUT = /\w+\s*:\s*\{[\s,]*\}/g
const EMPTY_PARENTHESES = /\([\s,]*\)/g
const PLACEHOLDER = /"<(\w+)>"|<(\w+)>/g

/**
 * Writes the variables into the template's `<name>` placeholders as literals. An argument without a value is left out,
 * because the services read a written null or "undefined" as a value.
 */
export function fillTemplate(template: string, variables: QueryVariables = {}): string {
  const literals = variables as Record<string, unknown>
  const read = (name: string) => (Object.hasOwn(literals, name) ? literals[name] : undefined)
  const isGiven = (placeholder: string) => (JSON.stringify(read(placeholder.slice(1, -1))) ?? 'null') !== 'null'

  // Values go in last and all at once: a text that itself holds a placeholder or parentheses has to stay as it is.
  return template
    .replace(ARGUMENT, (argument) => (argument.match(/<\w+>/g)?.every(isGiven) ? argument : ''))
    .replace(EMPTY_INPUT, '')
    .replace(EMPTY_PARENTHESES, '')
    .replace(/\s+/g, ' ')
    .trim()
    .replace(PLACEHOLDER, (_, quoted?: string, bare?: string) =>
      JSON.stringify(quoted === undefined ? read(bare as string) : String(read(quoted))),
    )
}
