import { ROUTES } from './routes'

// The compiler doesn't look into what is required while the app runs.
test.each(ROUTES)('the route %s has its screen', (_, getComponent) => {
  expect(getComponent()).toBeDefined()
})
