import { getGroupedCustomBetCardItems, type BetCardItem, type GroupedCustomBetItems } from 'corvane-data-formatter'
import type { QuerySnapshot } from '@/platform/cloudStore'
import { inSlices } from '@/platform/inSlices'
import { dayKeyInZone } from '@/platform/zonedDates'
import { payAsGraded } from '@/rules/bets'
import { countInCents } from '@/rules/bets/countInCents'
import { joinCards } from '@/rules/bets/joinCards'
import type { Sportsbook } from '../slices/sportsbooksReducer'

/** A leg as it is stored. Legs that the user removed stay, marked as deleted. */
type StoredBetCardItem = BetCardItem & { isDeleted?: boolean }

interface BetBookSettings {
  userId: string
  timezone: string
  sportsbooks: readonly Sportsbook[]
}

type Legs = readonly StoredBetCardItem[]
/** By the bet's id. */
type Bets = Map<string, StoredBetCardItem[]>

interface Month {
  bets: Bets
  /** Absent until the month is first grouped. */
  card?: GroupedCustomBetItems
}

/** A document without a value where the card takes only numbers or none. */
const withoutNulls = (fields: StoredBetCardItem): StoredBetCardItem =>
  Object.fromEntries(Object.entries(fields).filter(([, value]) => value !== null)) as unknown as StoredBetCardItem

/** The leg saved last knows the bet's day; of several the one that starts last. */
function getBetTime(legs: Legs): number {
  const known = ({ lastUpdated }: StoredBetCardItem) => Number(lastUpdated ?? 0)
  const latest = legs.reduce((a, b) => ((known(b) - known(a) || Number(b.dt) - Number(a.dt)) > 0 ? b : a))
  return Number(latest.dt)
}

const DAY = 86_400_000
const monthOf = (time: number) => new Date(time).toISOString().slice(0, 'YYYY-MM'.length)

/** "2024-03". Only within a day of a month's end the zone makes a difference, and asking it is dear. */
function getMonth(time: number, timezone: string): string {
  if (!(Math.abs(time) < 1e14)) return 'unreadable'
  const [before, after] = [monthOf(time - DAY), monthOf(time + DAY)]
  return before === after ? before : dayKeyInZone(time, timezone).slice(0, 'YYYY-MM'.length)
}

const isSame = (legs: Legs, held?: Legs) => legs.length === held?.length && legs.every((leg, i) => leg === held[i])

/** Bets that didn't change stay the same objects, so that their rows don't draw again. */
function keepBets(card: GroupedCustomBetItems, held: GroupedCustomBetItems, changed: ReadonlySet<string>): void {
  const listDays = ({ pending, settled }: GroupedCustomBetItems) => [
    ...Object.values(pending),
    ...Object.values(settled).flatMap((month) => Object.values(month.bets)),
  ]
  const heldBets = new Map(
    listDays(held)
      .flat()
      .map((bet) => [bet.id, bet]),
  )
  for (const day of listDays(card)) {
    day.forEach((bet, index) => {
      if (!changed.has(bet.id)) day[index] = heldBets.get(bet.id) ?? bet
    })
  }
}

/**
 * Holds the user's bets as the cloud store last told them, and groups them for the card: of thousands of bets only the
 * months with a change.
 */
export function createBetBook(reportDamage: (error: unknown) => void) {
  let documents = new Map<string, StoredBetCardItem>()
  let months = new Map<string, Month>()
  /** Absent when all has to be grouped anew. */
  let groupedFor: BetBookSettings | undefined
  /** Ids of the bets that were told since the last grouping. */
  let changed = new Set<string>()
  /** Bets with a damaged leg, as they were when they were reported. */
  const refused = new Map<string, Legs>()

  /** Takes over the next snapshot of a listener: all of it from the first one, then what changed. */
  async function read(snapshot: QuerySnapshot): Promise<void> {
    const changes = snapshot.docChanges()
    const isWhole = changes.filter(({ type }) => type !== 'removed').length === snapshot.size
    const next: typeof documents = isWhole ? new Map() : documents
    await inSlices(changes, ({ type, doc }) => {
      const [held, leg] = [next.get(doc.id), withoutNulls(doc.data<StoredBetCardItem>())]
      if (type === 'removed') next.delete(doc.id)
      else next.set(doc.id, leg)
      changed.add(leg.id)
      if (held) changed.add(held.id)
    })
    documents = next
    if (isWhole) groupedFor = undefined
  }

  function groupLegs(bets: readonly Legs[], { timezone, sportsbooks }: BetBookSettings): GroupedCustomBetItems {
    return countInCents(getGroupedCustomBetCardItems({ rawBetItems: bets.flatMap(payAsGraded), timezone, sportsbooks }))
  }

  function isSound(id: string, legs: Legs, settings: BetBookSettings): boolean {
    try {
      groupLegs([legs], settings)
      return true
    } catch (error) {
      refused.set(id, legs)
      reportDamage(error)
      return false
    }
  }

  /** A damaged leg costs its bet, and no other. */
  function groupBets(bets: Bets, settings: BetBookSettings): GroupedCustomBetItems {
    const readable = [...bets].filter(([id, legs]) => !isSame(legs, refused.get(id)))
    try {
      return groupLegs(
        readable.map(([, legs]) => legs),
        settings,
      )
    } catch {
      // Without legs it fails only where the settings are at fault.
      groupLegs([], settings)
      const sound = readable.filter(([id, legs]) => isSound(id, legs, settings))
      return groupLegs(
        sound.map(([, legs]) => legs),
        settings,
      )
    }
  }

  function findBets({ userId }: BetBookSettings, isWanted: (id: string) => boolean): Bets {
    const bets: Bets = new Map()
    for (const leg of documents.values()) {
      // A snapshot of the former user may come late.
      if (!isWanted(leg.id) || !leg.eid || leg.isDeleted || leg.userId !== userId) continue
      const legs = bets.get(leg.id)
      if (legs) legs.push(leg)
      else bets.set(leg.id, [leg])
    }
    return bets
  }

  /** Puts the changed bets into their months. Gives the names of the months that this concerns. */
  function file(bets: Bets, { timezone }: BetBookSettings): Set<string> {
    const places = new Map([...bets].map(([id, legs]) => [id, getMonth(getBetTime(legs), timezone)]))
    const concerned = new Set(places.values())
    for (const [name, month] of months) {
      for (const id of changed) {
        if (places.get(id) !== name && month.bets.delete(id)) concerned.add(name)
      }
    }
    for (const [id, name] of places) {
      const month = months.get(name) ?? { bets: new Map() }
      months.set(name, month)
      month.bets.set(id, bets.get(id)!)
    }
    return concerned
  }

  async function group(settings: BetBookSettings): Promise<GroupedCustomBetItems> {
    const { userId, timezone, sportsbooks } = settings
    const isSameFor =
      userId === groupedFor?.userId && timezone === groupedFor.timezone && sportsbooks === groupedFor.sportsbooks
    // Should it fail half-way, the next one starts afresh.
    groupedFor = undefined
    if (!isSameFor) months = new Map()
    const bets = findBets(settings, (id) => !isSameFor || changed.has(id))
    await inSlices(file(bets, settings), (name) => {
      const month = months.get(name)!
      const card = groupBets(month.bets, settings)
      if (month.card) keepBets(card, month.card, changed)
      month.card = card
    })
    changed = new Set()
    groupedFor = settings
    const inOrder = [...months].sort(([a], [b]) => (a < b ? -1 : 1))
    return joinCards(inOrder.flatMap(([, { card }]) => card ?? []))
  }

  return { read, group }
}
