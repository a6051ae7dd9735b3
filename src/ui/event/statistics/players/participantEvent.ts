import type { EventRecord, Maybe, ParticipantRecord, StatisticRow } from 'corvane-data-formatter/wire'
import pick from 'lodash/pick'
import { useEqualParts } from '@/state/hooks'

/** A player as a member of his team in one game, by whose `erid` his statistics name him. */
type EventRoster = {
  erid?: Maybe<number>
  pid?: Maybe<number>
  sequence?: Maybe<number>
  roster?: Maybe<{ fn?: Maybe<string>; lnam?: Maybe<string>; hsurl?: Maybe<string> }>
}

export type SideRoster = { partid?: Maybe<number>; eventrosters?: Maybe<Maybe<EventRoster>[]> }

/** The players' rows of a game with both sides' rosters, as the service answers them. */
export type PlayerStatisticsRecord = {
  statisticsByGroups?: Maybe<StatisticRow[]>
  participants?: Maybe<readonly SideRoster[]>
}

export const getRosters = ({ participants }: PlayerStatisticsRecord): EventRoster[] =>
  (participants ?? []).flatMap(({ eventrosters }) => eventrosters ?? []).flatMap((entry) => entry ?? [])

type SideWithRoster = Omit<ParticipantRecord, 'eventrosters'> & SideRoster

/** A game with its players. */
export type ParticipantEvent = Pick<EventRecord, 'eid' | 'lid' | 'spid'> & {
  statisticsByGroups: readonly StatisticRow[]
  participants: Readonly<Record<string, SideWithRoster>>
}

const SIDE_FIELDS = ['eid', 'partid', 'realpartid', 'ih', 'isBettingOption', 'tr', 'rot', 'source'] as const

const toOwnId = ({ realpartid, partid }: ParticipantRecord) => (realpartid as Maybe<number>) || partid

function joinRosters(sides: readonly ParticipantRecord[], rosters: Maybe<readonly SideRoster[]>) {
  const participants: Record<string, SideWithRoster> = {}
  for (const { eventrosters, ...side } of sides) {
    const partid = toOwnId(side)
    participants[partid ?? ''] = { ...side, partid }
  }
  for (const { partid, eventrosters } of rosters ?? []) {
    const side = sides.find((one) => one.partid === partid || one.realpartid === partid)
    const id = (side && toOwnId(side)) ?? partid
    participants[id ?? ''] = { ...participants[id ?? ''], partid: id, eventrosters }
  }
  return participants
}

type Game = Pick<EventRecord, 'eid' | 'lid' | 'spid' | 'participants'>

/** The same object until the players' figures change: a live game is another record with each score and price. */
export function useEventWithPlayerStatistics(
  { eid, lid, spid, participants }: Game,
  { statisticsByGroups, participants: rosters }: PlayerStatisticsRecord,
): ParticipantEvent {
  const sides = useEqualParts((participants ?? []).map((side) => pick(side, SIDE_FIELDS)))
  return { eid, lid, spid, statisticsByGroups: statisticsByGroups ?? [], participants: joinRosters(sides, rosters) }
}
