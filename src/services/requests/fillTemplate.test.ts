/*
 * Tests how fillTemplate writes values into a query: user text must stay one string literal, and
 * arguments without a value must vanish together with the braces or parentheses they leave empty.
 */
import { parse, visit } from 'graphql'
import { fillTemplate } from './fillTemplate'

const report = `{ sendReport(to: <to>, subject: <subject>, message: <message>) { success } }`

/**
 * Parses the query as a service would. A text that broke out of its quotes would give a syntax
 * error or other strings.
 */
function readTexts(query: string): string[] {
  const texts: string[] = []
  visit(parse(query), { StringValue: (node) => void texts.push(node.value) })
  return texts
}

// Among these, `$&` and its like have a meaning in a replacement string, though not in what a
// replacing function returns.
test.each([
  'say "hi") { success } other(x: "',
  'cost $& $1 $` <to> <subject> <message>',
  'line one\nline two\r\n\ttabbed  twice',
  'back\\slash \\" and \\u0041',
  'empty () and {} and ( , )',
  '🏀 \u2028 é',
])('user text arrives as it was written: %j', (text) => {
  expect(readTexts(fillTemplate(report, { to: 'a@b.c', subject: text, message: text }))).toEqual(['a@b.c', text, text])
})

// Zero and false count as values. Names are case-sensitive, and `toString` must not be found on
// the object's prototype.
test.each([
  ['a: <x>', { x: 0 }, '(a: 0)'],
  ['a: <x>', { x: false }, '(a: false)'],
  ['a: <x>', { x: ['in-progress', 'x'] }, '(a: ["in-progress","x"])'],
  ['a: <x>, b: <x>', { x: 7 }, '(a: 7, b: 7)'],
  ['a: "<x>"', { x: 12 }, '(a: "12")'],
  ['a: "<x>"', { x: 'q"<x>' }, '(a: "q\\"<x>")'],
  ['a: <X> b: <x>', { x: 1 }, '( b: 1)'],
  ['a: <x>', { x: null }, ''],
  ['a: <toString>', {}, ''],
  ['dt: {gt: <x>}', {}, ''],
  ['lids: [<x>], b: 1', {}, '(, b: 1)'],
])('%s with %j', (template, variables, expected) => {
  expect(fillTemplate(`{ root(${template}) }`, variables)).toBe(`{ root${expected} }`)
})
