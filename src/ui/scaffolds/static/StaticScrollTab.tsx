import { createContext, useState, type ComponentType, type Context, type ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { makeMutable, type SharedValue } from 'react-native-reanimated'

import { palette } from '@/ui/palette'
import { fs } from '@/ui/responsiveSize'

import { TabPager } from '../pager/TabPager'
import type { TabDefinition, TabScrollRef } from '../types'
import { useAnimatedSwitch } from '../useAnimatedSwitch'
import { withConnection } from '../withConnection'
import { CollapsingHeader } from './CollapsingHeader'
import { Tabs } from './Tabs'
import { Titles } from './Titles'
import { useHeaderHeight } from './useHeaderHeight'

type StaticScrollTabProps = {
  /** The pages, in strip order. */
  tabs: TabDefinition[]
  /** One of `useStaticScroll` for each page. */
  tabRefs: TabScrollRef[]
  initialTab?: string
  addBackButton?: boolean
  /** The body's content. */
  header?: ReactNode
  /** The title at rest, and the one once the body has gone. */
  firstTitle?: ReactNode
  secondTitle?: ReactNode
  /** Drawn in place of both. */
  customTitle?: ReactNode
  /** Receives the scroll position for components of the screen's own. */
  AnimationContext?: Context<SharedValue<number>>
}

type PageContextValue = Partial<{
  refByKey: Record<string, TabScrollRef['ref']>
  scrollByKey: Record<string, TabScrollRef['scroll']>
  scrollToTop: () => Promise<void>
  headerHeight: number
}>

const PageContext = createContext<PageContextValue>({})
const PrivateAnimationContext = createContext<SharedValue<number>>(makeMutable(0))

const TITLE_HEIGHT = fs(50)

const connectedPages = new WeakMap<ComponentType, ReturnType<typeof connect>>()

const connect = (Page: ComponentType) =>
  withConnection(Page, PageContext, ({ scrollToTop, headerHeight }) => ({ scrollToTop, headerHeight }))

/** The same page component keeps its connection: a new one would throw away what the page holds. */
function toPage(definition: TabDefinition) {
  const connected = connectedPages.get(definition.component) ?? connect(definition.component)
  connectedPages.set(definition.component, connected)
  return { ...definition, component: connected }
}

/** Tab pages under a title bar whose body collapses as the page scrolls. */
export function StaticScrollTab(props: StaticScrollTabProps) {
  const { tabs, tabRefs, initialTab, addBackButton, header, firstTitle, secondTitle, customTitle } = props
  const { AnimationContext = PrivateAnimationContext } = props
  const [activeTab, setActiveTab] = useState(initialTab ?? tabs[0]?.name)
  const { position, refByKey, scrollByKey, scrollToTop } = useAnimatedSwitch(activeTab, tabRefs)
  const { headerHeight, ...body } = useHeaderHeight()

  const title = customTitle ? (
    <View style={styles.customTitle}>{customTitle}</View>
  ) : (
    <Titles position={position} firstTitle={firstTitle} secondTitle={secondTitle} height={TITLE_HEIGHT} />
  )

  return (
    <AnimationContext.Provider value={position}>
      <PageContext.Provider value={{ refByKey, scrollByKey, scrollToTop, headerHeight }}>
        <TabPager
          pages={tabs.map(toPage)}
          initialTab={initialTab}
          style={styles.pager}
          renderHeader={(controls) => (
            <CollapsingHeader
              fadesBody
              position={position}
              addBackButton={addBackButton}
              title={title}
              header={header}
              {...body}
            >
              <Tabs {...controls} setActiveTab={setActiveTab} />
            </CollapsingHeader>
          )}
        />
      </PageContext.Provider>
    </AnimationContext.Provider>
  )
}

const styles = StyleSheet.create({
  pager: { backgroundColor: palette.inchWorm },
  customTitle: { width: '100%', maxHeight: TITLE_HEIGHT },
})
