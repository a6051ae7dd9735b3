/*
 * Feeds askOdds with mocked bodies and checks both its result and what it noted on the cancel
 * token. Of the outcomes, `fails` means that it rejects, `counts` that it resolves, and `is asked
 * for again` that it resolves but notes a gap.
 */
import { createCancelSource, hasAnswer, hasFailed, hasGap } from '@/platform/http'
import { askOdds, type Reading } from './askOdds'
import { services } from './clients'

type Prices = { best: unknown; live: unknown }
const reading: Reading<Prices> = { needs: ['best'], shows: ['live'] }
const withErrors = (data: object | null) => ({ data, errors: [{ message: 'down' }] })

// A row without a fourth entry is read with no wishes at all: then each root field present in the
// data is needed, and a refused one fails the answer.
test.each([
  ['errors alone', 'fails', withErrors(null)],
  ['errors beside no field', 'fails', withErrors({})],
  [
    'errors beside fields that are only shown as well',
    'fails',
    withErrors({ live: [] }),
    { ...reading, needs: undefined },
  ],
  ['neither a field nor an error', 'counts', { data: {} }],
  ['the page of a network that wants a log-in', 'fails', '<html>'],
  ['an error in place of a field', 'fails', withErrors({ best: [], live: null })],
  ['an error in place of a field that is needed', 'fails', withErrors({ best: null, live: [] }), reading],
  [
    'an error in place of one that is shown as well',
    'is asked for again',
    withErrors({ best: [], live: null }),
    reading,
  ],
  ['an error in place of any other', 'counts', withErrors({ best: [], live: [], consensus: null }), reading],
  ['null without an error', 'counts', { data: { best: null, live: null } }],
])('an answer with %s %s', async (_, outcome, body, asked = {}) => {
  // Two levels of `data`: the outer one is the HTTP body, the inner one belongs to GraphQL.
  jest.spyOn(services.oddsv2, 'graphiqlGet').mockResolvedValue({ data: body } as never)
  const { token } = createCancelSource()
  const answer = await askOdds<Prices>('{ x }', {}, token, asked).catch(() => undefined)
  // A resolved promise and a noted answer have to go together, so both are compared with the same
  // expectation.
  expect([Boolean(answer), hasAnswer(token)]).toEqual(Array(2).fill(outcome !== 'fails'))
  expect([hasFailed(token), hasGap(token)]).toEqual([outcome === 'fails', outcome === 'is asked for again'])
})
