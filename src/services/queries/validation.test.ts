/*
 * Checks the exported query templates against the GraphQL schema of their service. Each export is
 * turned into text, its placeholders are collected, and it is filled twice, once with samples of a
 * fitting type and once with nothing. Both results must parse and validate without a message.
 */
import { parse, validate } from 'graphql'
import { createOddsSchema, createProductSchema } from '@local/odds/schema'
import * as eventData from '../eventData/queries'
import { fillTemplate } from '../requests/fillTemplate'
import { getPageConfig } from '@/state/actions/typesActions'
import * as queries from './index'
import * as product from './product'

const schemas = { odds: createOddsSchema(), product: createProductSchema() }

/**
 * A placeholder named in none of these three lists gets the number 1. GraphQL refuses that literal
 * for a String or a Boolean, so a new variable of such a type has to be entered here.
 */
const TEXTS = ['username', 'email', 'to', 'subject', 'message', 'marketTypeLayout', 'rankIdty', 'name', 'dateIdty']
const TEXT_LISTS = [
  ...['identities', 'idty', 'es', 'eventStatus', 'schemaStatsGroup', 'statisticGroup', 'first', 'second', 'sortBy'],
  ...['grps', 'stats'],
]
const FLAGS = [
  ...['writeInGame', 'writeingame', 'showEmptyEvents', 'fastForward', 'onlyRanked', 'istmlhrchy', 'ipc', 'newLogin'],
  ...['isSpecial', 'groupByEntity', 'isMobile', 'useTeams', 'virtual', 'shouldUseNewStats'],
]

const sampleOf = (name: string) => {
  if (TEXTS.includes(name)) return 'text'
  if (TEXT_LISTS.includes(name)) return ['text']
  return FLAGS.includes(name) ? true : 1
}

/**
 * Holds the builders that need more than a flag; its entries win over the general call in
 * `toTemplate`.
 */
const build: Record<string, string> = {
  getPlaysQuery: queries.getPlaysQuery({ eids: 1, limit: 150, entrids: ['1'], grps: ['x'], stats: ['y'] }),
  toRecentResultsEvents: queries.toRecentResultsEvents(0, Date.now()),
}

/**
 * A text is taken as it is. Any other export is called with true, so one that can't work with that
 * needs an entry in `build`.
 */
const toTemplate = (name: string, query: unknown): string =>
  build[name] ?? (typeof query === 'string' ? query : (query as (argument: unknown) => string)(true))

/**
 * The prefix tells apart equal names from the two modules, and since no export of `product` is
 * called so, these templates are checked against the odds schema.
 */
const templates = [
  ...Object.entries({ ...queries, getPageConfig }),
  ...Object.entries(eventData).map(([name, query]) => [`event data: ${name}`, query] as const),
].map(([name, query]) => [name, toTemplate(name, query)])

test.each(templates)('%s fits the service, with and without its variables', (name, template) => {
  const schema = name in product || name === 'getPageConfig' ? schemas.product : schemas.odds
  const names = [...template.matchAll(/<(\w+)>/g)].map((match) => match[1])
  // The empty object makes fillTemplate drop every argument with a placeholder, so this round
  // fails where a required one would go missing.
  for (const variables of [Object.fromEntries(names.map((variable) => [variable, sampleOf(variable)])), {}]) {
    expect(validate(schema, parse(fillTemplate(template, variables))).map(({ message }) => message)).toEqual([])
  }
})
