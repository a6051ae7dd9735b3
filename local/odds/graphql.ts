import { execute, parse, validate, type DocumentNode, type GraphQLError, type GraphQLSchema } from 'graphql'

const REMEMBERED = 300

type Answer = { data?: Record<string, unknown> | null; errors?: readonly GraphQLError[] }

/** Answers queries of one schema; texts that come again, as lists ask while they are shown, are parsed once. */
export function createExecutor(schema: GraphQLSchema, rootValue: object): (query: string) => Promise<Answer> {
  const documents = new Map<string, DocumentNode>()

  return async (query) => {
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
    return execute({ schema, document, rootValue })
  }
}
