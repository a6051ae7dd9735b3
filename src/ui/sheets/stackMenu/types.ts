/** An entry with options of its own opens a page; one without is chosen when pressed. */
export type MenuEntry = {
  id?: string | number
  label?: string
  /** For a page's header. */
  shortLabel?: string
  image?: string | null
  options?: readonly MenuEntry[]
}

/** An entry whose options are listed. */
export type MenuPage = MenuEntry & {
  /** The page lies on the way to the current choice. */
  fromSelected?: boolean
}

export type MenuChoice<Entry extends MenuEntry = MenuEntry> = { selected: Entry; subSelected: MenuEntry }
