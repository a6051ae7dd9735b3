import { useState } from 'react'

export interface Section {
  key: string
  startsOpen: boolean
}

type OpenSections = Readonly<Record<string, boolean>>

/** Sections keep their state; new ones start with their own. */
export function addSections(open: OpenSections, sections: readonly Section[]): OpenSections {
  const added = sections.filter(({ key }) => !(key in open))
  return added.length ? { ...open, ...Object.fromEntries(added.map((each) => [each.key, each.startsOpen])) } : open
}

/** Which sections of a list stand open. It is held here because rows that scroll away forget what they knew. */
export function useOpenSections(sections: readonly Section[]) {
  const [held, setHeld] = useState<OpenSections>({})
  const open = addSections(held, sections)
  if (open !== held) setHeld(open)
  const toggle = (key: string) => setHeld((last) => ({ ...last, [key]: !last[key] }))
  return { open, toggle }
}
