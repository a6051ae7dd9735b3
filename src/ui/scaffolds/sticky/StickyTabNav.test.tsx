/*
 * Checks how sticky tabs and their pages work together inside a navigation container. A test draws
 * `Tabs` with one `tab`, redraws it with another through `choose`, and reads the result with
 * `shownPage`. The pages are steered by module variables: they log to `mounts`, refuse to open
 * while `keepsPage` is true, and throw when their name is `brokenPage`. `beforeEach` resets all
 * three, so no test sees another's state.
 */
import {
  createNavigationContainerRef,
  createNavigatorFactory,
  NavigationContainer,
  StackRouter,
  useNavigation,
  useNavigationBuilder,
} from '@react-navigation/native'
import { act, fireEvent, render, screen } from '@testing-library/react'
import { Fragment, useEffect, type ReactNode } from 'react'
import { View } from 'react-native'

import { retryLater } from '@/platform/retryLater'
import { Text } from '@/ui/text'

import { StickyTabNav, useStickyScroll, type StickyTabItem } from '../scrollKit'

/**
 * Gets a name whenever a page mounts or receives a new `route` object, so a repeated name reveals
 * a page that wasn't kept as it was.
 */
const mounts: string[] = []
let keepsPage = false
let brokenPage = ''

function Page({ route }: { route: { name: string } }) {
  const navigation = useNavigation()
  // A new route would draw the page again.
  useEffect(() => {
    mounts.push(route.name)
  }, [route])
  useEffect(
    () =>
      navigation.addListener(
        'tabPress' as never,
        ((event: { preventDefault: () => void }) => {
          if (keepsPage) event.preventDefault()
        }) as never,
      ),
    [navigation],
  )
  if (route.name === brokenPage) throw new Error('No season')
  return <Text>{`page ${route.name}`}</Text>
}

const PAGES = ['odds', 'picks', 'props'].map((name) => ({
  key: name,
  name,
  label: name.toUpperCase(),
  component: Page,
}))
const TABS = PAGES.map(({ name }) => ({ id: name, extra: `${name}!` }))

type TabsProps = { tab: string; setTab?: (tab: StickyTabItem) => void }

/**
 * The empty `menu` matters: `Panel` draws its tabs only when it has one.
 */
function Tabs({ tab, setTab }: TabsProps) {
  return (
    <StickyTabNav
      tab={TABS.find(({ id }) => id === tab)!}
      tabs={TABS}
      setTab={setTab}
      allTabs={PAGES}
      initialTab="odds"
      allTabsRefs={[useStickyScroll('odds'), useStickyScroll('picks'), useStickyScroll('props')]}
      menu={<View />}
    />
  )
}

const Screen = (props: TabsProps) => (
  <NavigationContainer>
    <Tabs {...props} />
  </NavigationContainer>
)

/**
 * Pages that were opened stay in the document, so the one in sight is found by having no ancestor
 * with `aria-hidden="true"`. Undefined when the shown page has failed.
 */
const shownPage = () => screen.getAllByText(/^page/).find((page) => !page.closest('[aria-hidden="true"]'))?.textContent

beforeEach(() => {
  mounts.length = 0
  keepsPage = false
  brokenPage = ''
})

/** The page follows its tab a moment later. */
async function choose(draw: () => void) {
  await act(async () => draw())
  // `TabPager` defers the key of the shown page, so the new page may come only in a later render;
  // this wait lets it finish inside `act`.
  await act(() => new Promise<void>((resolve) => setTimeout(resolve, 5)))
}

test('a pressed entry only asks for its tab; the page follows the new tab and is kept afterwards', async () => {
  const setTab = jest.fn()
  const { rerender } = render(<Screen tab="odds" setTab={setTab} />)
  expect(mounts).toEqual(['odds'])

  fireEvent.click(screen.getByText('PICKS'))
  expect(setTab.mock.calls).toEqual([[{ id: 'picks', extra: 'picks!' }]])
  expect(shownPage()).toBe('page odds')

  await choose(() => rerender(<Screen tab="picks" setTab={setTab} />))
  expect(shownPage()).toBe('page picks')
  fireEvent.click(screen.getByText('PICKS'))
  // Still the one call from before: pressing the tab that is already chosen asks for nothing.
  expect(setTab).toHaveBeenCalledTimes(1)

  await choose(() => rerender(<Screen tab="odds" setTab={setTab} />))
  expect(shownPage()).toBe('page odds')
  expect(mounts).toEqual(['odds', 'picks'])
})

test('a page can refuse to open', async () => {
  const { rerender } = render(<Screen tab="odds" />)
  // Picks has to be opened once beforehand, since a page that was never mounted has no `tabPress`
  // listener to refuse with.
  await choose(() => rerender(<Screen tab="picks" />))
  await choose(() => rerender(<Screen tab="odds" />))
  keepsPage = true
  await choose(() => rerender(<Screen tab="picks" />))
  expect(shownPage()).toBe('page odds')
})

test('a page that fails costs itself alone, and comes back on a press', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => {})
  brokenPage = 'picks'
  const { rerender } = render(<Screen tab="odds" />)
  await choose(() => rerender(<Screen tab="picks" />))
  expect(shownPage()).toBeUndefined()
  // Cleared before the press, or the page would throw again as soon as the boundary redraws it.
  brokenPage = ''
  fireEvent.click(screen.getByText('PLEASE PRESS HERE TO RELOAD'))
  expect(shownPage()).toBe('page picks')
  await choose(() => rerender(<Screen tab="odds" />))
  expect(shownPage()).toBe('page odds')
})

test('what failed long ago is tried again as soon as another page is opened', async () => {
  const { rerender } = render(<Screen tab="odds" />)
  const tryAgain = jest.fn()
  const callOff = retryLater(6, tryAgain)
  // Shows that the single call counted at the end came from opening the other page.
  expect(tryAgain).not.toHaveBeenCalled()
  await choose(() => rerender(<Screen tab="picks" />))
  callOff()
  expect(tryAgain).toHaveBeenCalledTimes(1)
})

/**
 * A bare stack that draws all its routes at once, so the screen with the tabs stays mounted while
 * another one lies over it.
 */
function Screens({ children }: { children: ReactNode }) {
  const { state, descriptors, render } = useNavigationBuilder(StackRouter, { children })
  return render(state.routes.map(({ key }) => <Fragment key={key}>{descriptors[key].render()}</Fragment>))
}

test('a tab that changes under another screen leaves that screen open', async () => {
  const Stack = createNavigatorFactory(Screens)()
  const container = createNavigationContainerRef<{ game: undefined; market: undefined }>()
  const draw = (tab: string) => (
    <NavigationContainer ref={container}>
      <Stack.Navigator>
        <Stack.Screen name="game">{() => <Tabs tab={tab} />}</Stack.Screen>
        <Stack.Screen name="market">{() => <Text>market</Text>}</Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>
  )
  const { rerender } = render(draw('odds'))
  act(() => container.navigate('market'))
  await choose(() => rerender(draw('picks')))
  expect(mounts).toEqual(['odds', 'picks'])
  expect(container.getCurrentRoute()?.name).toBe('market')
})
