/*
 * Puts one game on the screen. useLiveEvent brings its data, and useTabArgs works out from it
 * which panel and tab are open; until both exist a placeholder stands in. From there the game
 * travels through the EventDetail context and the tab state through props, so title and score
 * follow the game without Pages having to pass it on.
 */
import { useIsFocused } from '@react-navigation/native'
import type { ScreenRoute } from '@/state/routes'
import { PageShown, StickyTabNav } from '@/ui/scaffolds'
import { BottomSheet, StackMenuSheet } from '@/ui/sheets'
import { EventDetail, useEventDetail } from './eventScreenContexts'
import { Header } from './header/Header'
import { HEADER_HEIGHT, TITLE_HEIGHT } from './header/headerSizes'
import { Title } from './header/Title'
import { useLiveEvent } from './liveEvent/useLiveEvent'
import { Placeholder } from './pages/Placeholder'
import type { EventTabOption, EventTabPanel } from './tabs/eventTabRules'
import { useTabArgs } from './tabs/useTabArgs'
import { useTabRefs } from './tabs/useTabRefs'

/**
 * Panel and screen are required here, though useTabArgs may give neither: Event draws Pages only
 * once it has both.
 */
type PagesProps = ReturnType<typeof useTabArgs> & { panel: EventTabPanel; screen: EventTabOption }

/**
 * It is handed over as an element without props, so the context is its only source; without a
 * formatted game it draws nothing.
 */
const GameTitle = () => {
  const { formattedEvent } = useEventDetail()
  return formattedEvent && <Title formattedEvent={formattedEvent} />
}

const GameScore = () => {
  const { formattedEvent } = useEventDetail()
  return formattedEvent && <Header event={formattedEvent} />
}

/** Draws for another tab only: the headers and the pages read the game themselves. */
function Pages({ ref, visible, panel, screen, onSetScreen, onSetPanel, onOpenMenu, onCloseMenu }: PagesProps) {
  const tabRefs = useTabRefs()
  return (
    <StickyTabNav
      {...tabRefs}
      ref={ref}
      tab={screen}
      tabs={panel.options}
      setTab={onSetScreen}
      initialTab={screen.id}
      onOpenMenu={onOpenMenu}
      stickyTop
      topHeaderHeight={TITLE_HEIGHT}
      topHeader={<GameTitle />}
      bottomHeaderHeight={HEADER_HEIGHT}
      bottomHeader={<GameScore />}
      menu={
        <BottomSheet visible={visible} onClose={onCloseMenu}>
          <StackMenuSheet selected={panel} subSelected={screen} setSelected={onSetPanel} />
        </BottomSheet>
      }
    />
  )
}

/** One game: its score over the tabs that its sport, league and status have. */
export function Event({ route: { params } }: { route: ScreenRoute<'event'> }) {
  const { detail, onRequestData } = useLiveEvent(params)
  // Losing focus doesn't take the pages away here; it is only passed down through PageShown.
  const isFocused = useIsFocused()
  const { panel, screen, ...tabs } = useTabArgs(detail.formattedEvent, params)
  if (detail.loadingCore || !panel || !screen) {
    // A panel without a tab still counts as loading. Only a game whose core has loaded and that
    // has no panel gets `loading` false.
    return <Placeholder loading={detail.loadingCore || Boolean(panel)} onRequestData={onRequestData} />
  }
  return (
    <EventDetail value={detail}>
      <PageShown isShown={isFocused}>
        <Pages {...tabs} panel={panel} screen={screen} />
      </PageShown>
    </EventDetail>
  )
}
