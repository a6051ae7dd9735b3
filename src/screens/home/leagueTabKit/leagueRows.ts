import type { LeagueListItem } from '../types'
import { DEFAULT_SECTION, type EventSection } from './eventSections'

type HeaderRow = { kind: 'league'; league: LeagueListItem; title: string; hasReport: boolean; isPlaceholder: boolean }
type EventRow = { kind: 'event'; lid: number; eid: number; isLast: boolean; isMarked: boolean }
type PlaceholderRow = { kind: 'placeholder'; lid: number; spid?: number; isLast: boolean }

/**
 * Headers and games lie in one list: a league of 160 games draws only those in sight. A row has an `id` and no `key`,
 * which couldn't be handed on with the other fields.
 */
export type LeagueRow = (HeaderRow | EventRow | PlaceholderRow) & { id: string }

const FEWEST_PLACEHOLDERS = 4

/** For a league of which nothing is known yet. */
export const NO_SECTIONS: readonly EventSection[] = [{ title: DEFAULT_SECTION, data: [] }]

type LeagueContent = {
  league: LeagueListItem
  sections: readonly EventSection[]
  isLoaded: boolean
  /** Whether the header takes complaints. */
  hasReport: boolean
  /** Whether the app's tour points to the first game. */
  isMarked?: boolean
  fewestPlaceholders?: number
}

/** A league's header with its games, or with placeholders while they load. */
export function toLeagueRows(content: LeagueContent): LeagueRow[] {
  const { league, sections, isLoaded, hasReport, isMarked = false, fewestPlaceholders = FEWEST_PLACEHOLDERS } = content
  const { lid, spid } = league
  return sections.flatMap(({ title, data }, place) => {
    const isPlaceholder = !isLoaded
    const header: LeagueRow = {
      kind: 'league',
      id: `${lid} ${title}`,
      league,
      title,
      hasReport: hasReport && place === 0,
      isPlaceholder,
    }
    const count = isPlaceholder ? data.length || fewestPlaceholders : data.length
    const rows = Array.from({ length: count }, (_, index): LeagueRow => {
      const isLast = index === count - 1
      if (isPlaceholder) return { kind: 'placeholder', id: `${lid} ${title} ${index}`, lid, spid, isLast }
      const eid = data[index]
      return { kind: 'event', id: String(eid), lid, eid, isLast, isMarked: isMarked && place === 0 && index === 0 }
    })
    return [header, ...rows]
  })
}
