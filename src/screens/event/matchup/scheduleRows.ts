import type { EventRecord, Maybe } from 'corvane-data-formatter/wire'
import { formatInZone } from '@/platform/zonedDates'
import { BRIEF_DISPLAY_DATE, buildTvChannels } from '@/rules'

const TIME_WITH_ZONE = 'HH:mm z'
/** More take part in a tournament. */
const MOST_SIDES = 3

/** A coming game of one team. */
export type UpcomingScheduleRow = {
  key: string
  participantName: string
  /** Of the opponent. */
  isHome: boolean
  tvChannels: string
  date: string
  time: string
}

type ScheduleInput = { events: readonly EventRecord[]; partid: Maybe<number>; timezone: string }

export const getUpcomingScheduleFormat = ({ events, partid, timezone }: ScheduleInput): UpcomingScheduleRow[] =>
  events.flatMap(({ eid, dt, tvs, participants }) => {
    const sides = participants ?? []
    const opponent = sides.find((side) => side.partid !== partid)
    if (sides.length > MOST_SIDES || !opponent) return []
    const write = (pattern: string) => (dt ? formatInZone(dt, pattern, timezone) : '')
    return {
      key: `${eid} - ${partid ?? ''}`,
      participantName: opponent.source?.nam || opponent.source?.sn || '',
      isHome: Boolean(opponent.ih),
      tvChannels: buildTvChannels(tvs),
      date: write(BRIEF_DISPLAY_DATE),
      time: write(TIME_WITH_ZONE),
    }
  })
