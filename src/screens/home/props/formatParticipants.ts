import type { EventRecord } from 'corvane-data-formatter/wire'
import { getATSGridFormat, getOrderedParticipants, MONEY_MTID_FOR_WLP } from '@/rules'

const NO_RECORD = '0-0'

/** The sides of a game card with their records of the season's phase. */
export const formatParticipants = (
  eventGroup: EventRecord['eventGroup'],
  spid: EventRecord['spid'],
  participants: EventRecord['participants'] = [],
) =>
  getOrderedParticipants({ spid, participants }).map(({ source }) => {
    const { nam, abbr, imageurl, statisticsByGroups } = source ?? {}
    const rows = (statisticsByGroups ?? []).filter(({ idty }) => idty === MONEY_MTID_FOR_WLP)
    const { value } = getATSGridFormat('default', eventGroup, rows)
    return {
      title: nam || abbr,
      subtitle: value === NO_RECORD ? '' : value,
      participant: abbr,
      image: imageurl,
    }
  })
