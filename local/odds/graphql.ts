import { execute, Kind, parse, validate, type DocumentNode, type GraphQLError, type GraphQLSchema } from 'graphql'

const REMEMBERED = 300

/**
 * What an answer lacks though its status is 200: "field" the named root field alone, "fields" every root field, "data"
 * even the record that holds them. Errors stand beside it.
 */
export type Refusal = 'field' | 'fields' | 'data'

/** By root field. */
export type Refusals = Record<string, Refusal>

export const REFUSED = 'Asked to fail.'
const refuse = () => {
  throw new Error(REFUSED)
}

const rootFieldsOf = ({ definitions }: DocumentNode): string[] =>
  definitions
    .flatMap((definition) => (definition.kind === Kind.OPERATION_DEFINITION ? definition.selectionSet.selections : []))
    .flatMap((selection) => (selection.kind === Kind.FIELD ? selection.name.value : []))

type Answer = { data?: Record<string, unknown> | null; errors?: readonly GraphQLError[] }

/** Answers queries of one schema; texts that come again, as lists ask while they are shown, are parsed once. */
export function createExecutor(schema: GraphQLSchema, rootValue: object) {
  const documents = new Map<string, DocumentNode>()

  return async (query: string, refusals: Refusals = {}): Promise<Answer> => {
    let document = documents.get(query)
    if (!document) {
      try {
        document = parse(query, { noLocation: true })
      } catch (error) {
        return { errors: [error as GraphQLError] }
      }
      const errors = validate(schema, document)
      if (errors.length) return { errors }
      if (documents.size >= REMEMBERED) documents.delete(documents.keys().next().value as string)
      documents.set(query, document)
    }
    const roots = rootFieldsOf(document)
    const named = roots.filter((root) => Object.hasOwn(refusals, root))
    if (!named.length) return execute({ schema, document, rootValue, contextValue: {} })
    const isWhole = named.some((root) => refusals[root] !== 'field')
    const refused = Object.fromEntries((isWhole ? roots : named).map((root) => [root, refuse]))
    const answer = await execute({ schema, document, rootValue: { ...rootValue, ...refused }, contextValue: {} })
    return named.some((root) => refusals[root] === 'data') ? { ...answer, data: null } : answer
  }
}
