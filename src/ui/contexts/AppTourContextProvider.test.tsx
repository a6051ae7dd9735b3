/*
 * Runs the tour provider against a real navigation container with four empty screens. A reader
 * component copies the context out of the tree, so that the tests can call its functions and read
 * the step. Every action goes through act, which lets state, effects and navigation settle before
 * the next expectation.
 */
import {
  createNavigationContainerRef,
  createNavigatorFactory,
  NavigationContainer,
  StackRouter,
  useNavigationBuilder,
} from '@react-navigation/native'
import { act, render } from '@testing-library/react'
import { useContext, useEffect, type ReactNode } from 'react'

import { AppTourContext, type AppTour } from './AppTourContext'
import { AppTourContextProvider } from './AppTourContextProvider'

// The phone's own stack wants to be measured.
function Screens({ children }: { children: ReactNode }) {
  return useNavigationBuilder(StackRouter, { children }).render(null)
}
const Stack = createNavigatorFactory(Screens)()
const Nothing = () => null

let tour: AppTour
const navigation = createNavigationContainerRef()

function Reader() {
  const read = useContext(AppTourContext)
  // Without a dependency list this runs after each render of the reader, so tour holds the
  // functions and the step of the latest one.
  useEffect(() => {
    tour = read
  })
  return null
}

function App() {
  // The provider lies outside the container, as it reaches navigation through the ref alone. The
  // first screen, home, is the root to which a tour returns.
  return (
    <AppTourContextProvider navigationRef={navigation}>
      <Reader />
      <NavigationContainer ref={navigation}>
        <Stack.Navigator>
          {['home', 'event', 'settings', 'logIn'].map((name) => (
            <Stack.Screen key={name} name={name} component={Nothing} />
          ))}
        </Stack.Navigator>
      </NavigationContainer>
    </AppTourContextProvider>
  )
}

const run = (step: () => void) => act(async () => step())
const go = (name: string) => run(() => navigation.navigate(name as never))
const getRoute = () => navigation.getRootState()?.routes.at(-1)?.name

// Each test starts from a new tree on home, with no tour requested.
beforeEach(() => void render(<App />))

test('the tour starts on the first screen and lives on the routes of its step', async () => {
  await go('settings')
  await run(() => tour.startTour())
  expect([getRoute(), tour.stepMark]).toEqual(['home', 1])

  // Step 1 allows both home and event, so opening event does not end the tour.
  await go('event')
  await run(() => tour.toNextStep())
  expect(tour.stepMark).toBe(2)
  // Going back leads to home, which step 2 does not allow, so the step falls to 0.
  await run(() => navigation.goBack())
  expect(tour.stepMark).toBe(0)
})

test('a tour asked for before signing in starts afterwards, once, unless it is withdrawn', async () => {
  jest.useFakeTimers()
  const apply = async () => {
    await run(() => tour.onApplyingTour())
    // This is exactly the provider's start delay; with less the timer would not have fired.
    await act(() => jest.advanceTimersByTimeAsync(500))
    return tour.stepMark
  }
  await run(() => tour.onRequestingTour())
  expect(getRoute()).toBe('logIn')
  await run(() => tour.onCancelingTour())
  expect(await apply()).toBe(0)

  await run(() => tour.onRequestingTour())
  expect(await apply()).toBe(1)
  await run(() => tour.stopTour())
  // The first start used up the request, so applying again starts nothing.
  expect(await apply()).toBe(0)
  jest.useRealTimers()
})
