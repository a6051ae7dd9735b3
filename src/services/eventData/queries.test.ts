/*
 * Fills each exported template once without variables and once with `[1]` for every mark, then
 * parses both, so broken GraphQL fails here and not at the service.
 */
import { parse } from 'graphql'
import { fillTemplate } from '../requests/fillTemplate'
import * as queries from './queries'

test.each(Object.entries(queries))('%s is a query with and without its variables', (_, query) => {
  const template = typeof query === 'string' ? query : query(true)
  const names = [...template.matchAll(/<(\w+)>/g)].map((match) => match[1])
  for (const variables of [{}, Object.fromEntries(names.map((name) => [name, [1]]))]) {
    expect(() => parse(fillTemplate(template, variables))).not.toThrow()
  }
})
