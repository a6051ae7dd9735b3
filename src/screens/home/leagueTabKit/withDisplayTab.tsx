import { useContext, type ComponentType } from 'react'
import { HomeTabContext } from '../HomeTabContext'

/**
 * Draws a home tab, with all its loads and sockets, only while the shown menu entry has it. `Tab` is declared by itself:
 * the compiler takes a function written inside the call for no component, and each redraw would draw all rows again.
 */
export const withDisplayTab =
  (key: string) =>
  <Props extends object>(Tab: ComponentType<Props>) =>
    function DisplayTab(props: Props) {
      const { tabs } = useContext(HomeTabContext)
      return tabs.includes(key) ? <Tab {...props} /> : null
    }
