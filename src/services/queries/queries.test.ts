/*
 * Parses each query that the index exports, to catch text that is no valid GraphQL before a
 * service sees it. Templates go through fillTemplate first, as angle brackets aren't GraphQL. Only
 * syntax is checked: no schema is at hand, so a misspelt field passes.
 */
import { parse, type FieldNode, type OperationDefinitionNode } from 'graphql'
import { fillTemplate } from '../requests/fillTemplate'
import * as queries from './index'

/**
 * Exports that are strings are taken as they are; a builder has to be called here with sample
 * arguments, under its own name.
 */
const texts: Record<string, string> = {
  ...Object.fromEntries(
    Object.entries(queries).filter((entry): entry is [string, string] => typeof entry[1] === 'string'),
  ),
  getAllLinesQuery: queries.getAllLinesQuery(false),
  getPlaysQuery: queries.getPlaysQuery({ eids: [1], grps: [], limit: undefined }),
  getPlayByPlayStatistics: queries.getPlayByPlayStatistics(6),
  getBasketballRankingsQuery: queries.getBasketballRankingsQuery(true),
  toRecentResultsEvents: queries.toRecentResultsEvents(0, 0),
  headToHeadEvents: queries.headToHeadEvents(true),
}

/**
 * Looks at the first definition only, which is enough as each template holds one operation.
 */
const rootsOf = (query: string) =>
  (parse(query).definitions[0] as OperationDefinitionNode).selectionSet.selections as FieldNode[]
const argumentsOf = (query: string) => rootsOf(query)[0].arguments?.map((argument) => argument.name.value)

test('each query of the catalogue is tested', () => {
  // A new builder without an entry in `texts` fails here, since its name is then missing from the
  // left side.
  expect(Object.keys(texts).sort()).toEqual(Object.keys(queries).sort())
})

describe.each(Object.entries(texts))('%s', (_, template) => {
  const names = [...template.matchAll(/<(\w+)>/g)].map((match) => match[1])

  test('is a query with all of its variables, with none and with any one of them', () => {
    const all = Object.fromEntries(names.map((name) => [name, [1, 2]]))
    expect(fillTemplate(template, all)).not.toMatch(/[<>]/)
    // Leaving out or filling single variables shows that no argument depends on another for its
    // commas and brackets. The quotes in the value would end a string early if they weren't
    // escaped.
    for (const variables of [all, {}, ...names.map((name) => ({ [name]: 'a "quoted" text' }))]) {
      expect(() => parse(fillTemplate(template, variables))).not.toThrow()
    }
  })
})

test('builders write the arguments that they were asked for', () => {
  // An empty list is still written as an argument, while the undefined `limit` is not.
  expect(argumentsOf(fillTemplate(texts.getPlaysQuery, { eids: [1], grps: [] }))).toEqual(['eids', 'grps', 'orderBy'])
  const roots = (withCurrent: boolean) =>
    rootsOf(fillTemplate(queries.getAllLinesQuery(withCurrent), { eid: [1] })).map((root) => root.name.value)
  // Current lines must only be added in front, with the other roots unchanged.
  expect(roots(false)).toEqual(['consensus', 'bestLines', 'liveLines', 'maxSequences'])
  expect(roots(true)).toEqual(['currentLines', ...roots(false)])
  expect(queries.headToHeadEvents(false)).not.toContain('seasonGroup')
  expect(queries.getPlayByPlayStatistics(3)).toBe(queries.getPlayByPlayStatistics(5))
})
