import { isLiveStatus } from '../../core/eventStatus'
import { getOrderedParticipants, type OrderedParticipant } from '../../core/participants'
import type { EventRecord, Maybe, StatisticRow } from '../../wire'
import { sortPlays, type TimedPlay } from './playOrder'
import type { PlaysArguments, PlayScore } from './playTypes'

/** A play of basketball or hockey. It also holds the latest value of each statistic under the statistic's name. */
export interface PeriodPlay extends TimedPlay {
  id: string
  /** False as soon as one of its rows was taken back. */
  act: boolean
  title?: string
  event_type?: string
  description?: string
  /** The team that made the play. */
  attribution_name?: string
  imageurl?: string
  scores?: PlayScore[]
  [stat: string]: unknown
}

export interface PeriodPlaysView extends Pick<EventRecord, 'eid' | 'lid' | 'spid'> {
  /** By the period's label. */
  drives: Record<string, PeriodPlay[]>
  isLive: boolean
  /** The label that comes first. */
  currentPeriod: string | undefined
  totalPlays: number
  /** All plays by id, those that no list shows included. */
  entities: Record<string, PeriodPlay>
}

export interface PeriodSportRules {
  /** What a play holds before its first row. */
  blankPlay?: Partial<PeriodPlay>
  /** Gets a play as it was before the row, whose value it sets. */
  mergeRow: (play: PeriodPlay, stat: string, value: string) => void
  isKept: (play: PeriodPlay) => boolean
  /** The away team comes first. */
  addScores: (
    plays: readonly PeriodPlay[],
    participants: readonly OrderedParticipant[],
    lid: Maybe<number>,
  ) => PeriodPlay[]
  isListed?: (play: PeriodPlay) => boolean
  getPeriodLabel: (period: number, lid: Maybe<number>) => string
  /** Orders the periods of an event that isn't live by label. */
  sortsPeriods?: boolean
}

function collectPlays(rows: Maybe<readonly StatisticRow[]>, { blankPlay, mergeRow }: PeriodSportRules): PeriodPlay[] {
  const plays = new Map<string, PeriodPlay>()
  for (const { idty, stat, val, act } of rows ?? []) {
    if (!idty || !stat) continue
    const play = plays.get(idty) ?? { ...blankPlay, id: idty, act: true }
    plays.set(idty, play)
    mergeRow(play, stat, val ?? '')
    if (act === false) play.act = false
  }
  return [...plays.values()]
}

const isDisplayablePlay = ({ event_type, clock, description, goal_made, points_made, attribution_name }: PeriodPlay) =>
  Boolean(event_type && clock && description) && !(goal_made && !(points_made && attribution_name))

/** The plays by period; those of a live event run newest first. */
export function buildPeriodPlaysView(
  { event, rawStatistics }: PlaysArguments,
  rules: PeriodSportRules,
): PeriodPlaysView {
  const { eid, lid, spid, es } = event
  const { isKept, addScores, isListed, getPeriodLabel, sortsPeriods } = rules
  const participants = getOrderedParticipants(event).map((participant) => participant ?? {})
  const plays = addScores(sortPlays(collectPlays(rawStatistics, rules).filter(isKept)), participants, lid)
  const displayable = plays.filter(isDisplayablePlay)

  const isLive = isLiveStatus(es)
  const listed = isListed ? displayable.filter(isListed) : displayable.slice()
  if (isLive) listed.reverse()

  const groups = new Map<string, PeriodPlay[]>()
  for (const play of listed) {
    const label = getPeriodLabel(Number(play.period) || 0, lid)
    const group = groups.get(label)
    if (group) group.push(play)
    else groups.set(label, [play])
  }
  const labels = [...groups.keys()]
  if (sortsPeriods && !isLive) labels.sort()

  return {
    drives: Object.fromEntries(labels.map((label) => [label, groups.get(label) ?? []])),
    eid,
    lid,
    spid,
    isLive,
    currentPeriod: labels[0],
    totalPlays: displayable.length,
    entities: Object.fromEntries(plays.map((play) => [play.id, play])),
  }
}
