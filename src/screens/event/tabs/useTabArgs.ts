import { useRef, useState } from 'react'
import type { EventGridRow } from '@/rules'
import type { EventRouteParams } from '@/state/routes'
import type { StickyTabsHandle } from '@/ui/scaffolds'
import type { MenuChoice } from '@/ui/sheets'
import { getInitialPanel, type EventTabOption } from './eventTabRules'

type Selection = ReturnType<typeof getInitialPanel> & Pick<EventGridRow, 'status'>

/** The visible tabs and the selected one. A game that begins or ends has others, and starts with its first choice. */
export function useTabArgs(formattedEvent: EventGridRow | null, choice: EventRouteParams) {
  const ref = useRef<StickyTabsHandle>(null)
  const [visible, setVisible] = useState(false)
  const [selection, setSelection] = useState<Selection>()
  if (formattedEvent && (!selection || selection.status !== formattedEvent.status)) {
    setSelection({ ...getInitialPanel(formattedEvent, choice), status: formattedEvent.status })
  }

  /** The page is at its top before another one takes its place: they share the headers. */
  const select = async (id: unknown) => {
    await ref.current?.scrollToTop()
    setSelection((held) => {
      // The game may have lost the tab meanwhile.
      const screen = held?.panel.options.find((option) => option.id === id)
      return held && screen ? { ...held, screen } : held
    })
  }

  return {
    ref,
    visible,
    panel: selection?.panel,
    screen: selection?.screen,
    onOpenMenu: () => setVisible(true),
    onCloseMenu: () => setVisible(false),
    onSetScreen: ({ id }: EventTabOption) => void select(id),
    onSetPanel: ({ subSelected }: MenuChoice) => {
      setVisible(false)
      void select(subSelected.id)
    },
  }
}
