import { record } from '../core/schema'

/** Whose figures one side of a matchup shows. Only `value` counts; "" leaves the choice to the call's `groupType`. */
export interface SideSelection {
  value: string
  label?: string
  id?: string
}

const defaultSideSelection: SideSelection = { value: '', label: 'OFF', id: 'offensive' }

export const sideSelections = {
  leftSelected: record().default(defaultSideSelection),
  rightSelected: record().default(defaultSideSelection),
}
