/*
 * Builds a screen of one scroll view under a collapsing header, with room for a footer.
 * `usePageScroll` supplies the scroll view's ref, its scroll handler and the shared `position`,
 * from which both the header's body and the titles animate. `useHeaderHeight` turns the header's
 * layout events into the top padding of the content.
 */
import { useImperativeHandle, type ReactNode, type Ref } from 'react'
import { StyleSheet, View } from 'react-native'

import { palette } from '@/ui/palette'
import { fs } from '@/ui/responsiveSize'

import { ScrollPage } from '../scrollPage/ScrollPage'
import { scrollToStart } from '../scrollToStart'
import { usePageScroll } from '../usePageScroll'
import { CollapsingHeader } from './CollapsingHeader'
import { Titles } from './Titles'
import { useHeaderHeight } from './useHeaderHeight'

type StaticScrollNavProps = {
  ref?: Ref<{ scrollToTop: () => Promise<void> }>
  children?: ReactNode
  /** The body's content. */
  header?: ReactNode
  /** The title at rest, and the one once the body has gone. */
  firstTitle?: ReactNode
  secondTitle?: ReactNode
  addBackButton?: boolean
  /** Drawn under the scrolled page. */
  footer?: ReactNode
}

/** One scrolled page under a title bar whose body collapses. */
export function StaticScrollNav(props: StaticScrollNavProps) {
  const { ref, children, header, firstTitle, secondTitle, addBackButton = false, footer } = props
  const { ref: scrollView, scroll, position } = usePageScroll('page')
  // `headerHeight` is 0 until both the title row and the foot are measured, and the content stays
  // transparent that long, so that it isn't seen jumping down. Heights of 60, 90 and 30 give a
  // padding of 180. `body` holds the rest: `bodyHeight` and the layout callbacks.
  const { headerHeight, ...body } = useHeaderHeight()
  // Can be awaited: the page jumps without animation, and the promise resolves once `position` is
  // back at 0, or after about 120 ms if it never gets there.
  useImperativeHandle(ref, () => ({ scrollToTop: () => scrollToStart({ ref: scrollView, position }) }))

  return (
    <View style={styles.screen}>
      <CollapsingHeader
        position={position}
        addBackButton={addBackButton}
        header={header}
        title={
          <Titles position={position} firstTitle={firstTitle} secondTitle={secondTitle} height={fs(60)} width="85%" />
        }
        {...body}
      >
        <View style={styles.line} />
      </CollapsingHeader>
      <View style={styles.body}>
        <ScrollPage
          ref={scrollView}
          onScroll={scroll}
          contentContainerStyle={[styles.content, { paddingTop: headerHeight, opacity: headerHeight ? 1 : 0 }]}
        >
          {children}
        </ScrollPage>
      </View>
      {footer}
    </View>
  )
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: palette.white },
  line: { height: fs(8), backgroundColor: palette.inchWorm },
  body: { flex: 1 },
  content: { minHeight: '100%', paddingBottom: fs(20) },
})
