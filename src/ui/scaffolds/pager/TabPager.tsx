import {
  createNavigatorFactory,
  TabRouter,
  useIsFocused,
  useNavigationBuilder,
  type DefaultNavigatorOptions,
  type NavigationProp,
  type ParamListBase,
  type TabActionHelpers,
  type TabNavigationState,
  type TabRouterOptions,
} from '@react-navigation/native'
import { useContext, useDeferredValue, useState, type ComponentType, type ReactNode } from 'react'
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'

import { sentry } from '@/platform/crashReporter'
import { retryNow } from '@/platform/retryLater'
import { PageShown, PageShownContext } from '@/state/hooks/pageShown'
import { ErrorBoundary } from '@/ui/kit/ErrorBoundary'
import { PageFrame } from './PageFrame'

type PageOptions = { label?: string }
type PagerEvents = { tabPress: { data: undefined; canPreventDefault: true } }
type PagerState = TabNavigationState<ParamListBase>

export type PagerRoute = { key: string; name: string; label: string }

/** What a scaffold's header may know and do. */
export type PagerControls = {
  routes: PagerRoute[]
  focusedName: string
  /** Opens a page, unless a listener of "tabPress" prevents it. */
  open: (name: string) => void
}

type PagesProps = DefaultNavigatorOptions<
  ParamListBase,
  string | undefined,
  PagerState,
  PageOptions,
  PagerEvents,
  NavigationProp<ParamListBase>
> &
  TabRouterOptions & { renderHeader: (controls: PagerControls) => ReactNode; style?: StyleProp<ViewStyle> }

/** A page is made when it is first shown, and kept from then on. */
function useOpenedPages(focusedKey: string) {
  const [opened, setOpened] = useState([focusedKey])
  if (!opened.includes(focusedKey)) setOpened([...opened, focusedKey])
  return opened
}

function Pages({ renderHeader, style, ...options }: PagesProps) {
  const { state, descriptors, navigation, render } = useNavigationBuilder<
    PagerState,
    TabRouterOptions,
    TabActionHelpers<ParamListBase>,
    PageOptions,
    PagerEvents
  >(TabRouter, options)
  const focused = state.routes[state.index]
  const isScreenOnTop = useIsFocused()
  const isPagerShown = useContext(PageShownContext) && isScreenOnTop
  // The finger is answered first, by the header: another page can take long to draw.
  const shownKey = useDeferredValue(focused.key)
  const opened = useOpenedPages(shownKey)

  const open = (name: string) => {
    const route = state.routes.find((one) => one.name === name)
    if (!route) return
    const event = navigation.emit({ type: 'tabPress', target: route.key, canPreventDefault: true })
    if (event.defaultPrevented) return
    // Going there by "navigate" would close the screens that lie over the pager, and a game may begin or end under them.
    navigation.jumpTo(name)
    // What the page waits for may have failed long ago, and the next try be half a minute away.
    retryNow()
  }

  const routes = state.routes.map(({ key, name }) => ({ key, name, label: descriptors[key].options.label ?? name }))

  return render(
    <View style={[styles.pager, style]}>
      {state.routes.map(
        ({ key }) =>
          opened.includes(key) && (
            <PageFrame key={key} isShown={key === shownKey}>
              {/* A page that fails costs itself alone. */}
              <ErrorBoundary sentry={sentry}>
                <PageShown isShown={isPagerShown && key === shownKey}>{descriptors[key].render()}</PageShown>
              </ErrorBoundary>
            </PageFrame>
          ),
      )}
      {renderHeader({ routes, focusedName: focused.name, open })}
    </View>,
  )
}

type PagerPage = { key: string; name: string; label: string; component: ComponentType<never> }

type TabPagerProps = Pick<PagesProps, 'renderHeader' | 'style' | 'backBehavior'> & {
  pages: PagerPage[]
  initialTab?: string
}

const { Navigator, Screen } = createNavigatorFactory(Pages)()

/** Tab pages of which one is shown, with a header of the scaffold's own over them. The pages don't follow swipes. */
export function TabPager({ pages, initialTab, ...others }: TabPagerProps) {
  const first = pages.some((page) => page.name === initialTab) ? initialTab : undefined
  return (
    <Navigator {...others} initialRouteName={first}>
      {pages.map(({ key, name, label, component }) => (
        // Without parameters: the navigator makes them anew whenever a page is chosen, and the page would draw again.
        <Screen key={key} name={name} component={component} options={{ label }} />
      ))}
    </Navigator>
  )
}

const styles = StyleSheet.create({ pager: { flex: 1, overflow: 'hidden' } })
