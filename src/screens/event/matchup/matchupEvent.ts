import type { EventGridRow, ParticipantGridRow } from '@/rules'
import { toTitledSide, type TitledSide } from '@/ui/event/statistics/statisticsSections'

export type MatchupSide = TitledSide & Pick<ParticipantGridRow, 'tmid'>

/** What a comparison needs to know of a game: nothing that its live rows change. */
export type MatchupEvent = Pick<EventGridRow, 'eid' | 'dt' | 'lid' | 'spid' | 'seid' | 'eventGroup'> & {
  top: MatchupSide
  bottom: MatchupSide
}

const toSide = (side: ParticipantGridRow): MatchupSide => ({ ...toTitledSide(side), tmid: side.tmid })

export const toMatchupEvent = ({ eid, dt, lid, spid, seid, eventGroup, top, bottom }: EventGridRow): MatchupEvent => ({
  eid,
  dt,
  lid,
  spid,
  seid,
  eventGroup,
  top: toSide(top),
  bottom: toSide(bottom),
})
