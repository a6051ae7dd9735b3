/*
 * Checks that askProduct puts the root's name in place of the query text when a request fails,
 * because the filled query contains what the user typed.
 */
import { services } from './clients'
import { askProduct } from './askProduct'

test('a failure tells the name of its query, not what the user entered', async () => {
  const error = { message: 'x', config: { params: { query: '{ refreshUserCode(email: "jo@x.org") }' } } }
  jest.spyOn(services.tavrixService, 'graphiqlGet').mockRejectedValue(error)
  await expect(askProduct('refreshUserCode', '<email>', { email: 'jo@x.org' })).rejects.toEqual({
    message: 'x',
    config: { params: { query: 'refreshUserCode' } },
  })
})
