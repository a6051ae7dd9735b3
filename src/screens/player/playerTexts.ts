/*
 * Turns raw player, team and event records into the texts that a player screen shows.
 * `getPlayerHeadshotInfo` joins the name, the injury texts and the label of the next game;
 * `getPropsHeader` titles the props of a picked game. Nothing is fetched or kept here, and the
 * caller passes the time zone.
 */
import type { EventRecord } from 'corvane-data-formatter/wire'
import { formatInZone } from '@/platform/zonedDates'
import { BRIEF_DISPLAY_DATE, INJURY_STATUS_BY_STT, MONTH_ABB_DAY, MONTH_DAY_FORMAT } from '@/rules'
import type { PlayerDetails } from '@/services/eventData/details'
import type { PlayerRouteParams } from '@/state/routes'
import type { ColorName } from '@/ui/palette'

const UTC = 'UTC'
const PICTURE = '?d=100x100&smartcrop=true'

function getNextEventLabel({ dt, participants }: EventRecord, tmid: number, timezone: string): string | undefined {
  // A side without a `source` also differs from `tmid` and is taken for the opponent, then without
  // a name.
  const opponent = participants?.find(({ source }) => source?.tmid !== tmid)
  if (!opponent || !dt) return undefined
  const { nam, sn } = opponent.source ?? {}
  // `ih` is read from the opponent: true gives "at Houston", false or absent gives "vs Houston".
  return `${formatInZone(dt, MONTH_ABB_DAY, timezone)} ${opponent.ih ? 'at' : 'vs'} ${nam || sn || ''}`
}

/**
 * A code missing from the table is shown as it stands, in red. The return date is formatted in
 * UTC, since midnight UTC would fall on the day before in American zones.
 */
function getInjuryTexts({ stt, retdt }: { stt?: string | null; retdt?: number | string | null }) {
  const status = Object.entries(INJURY_STATUS_BY_STT).find(([code]) => code === stt)?.[1]
  return {
    injuryStatus: status?.text ?? stt ?? '',
    labelColor: (status?.labelColor ?? 'red') as ColorName,
    returnDate: retdt ? `Est. Return ${formatInZone(retdt, BRIEF_DISPLAY_DATE, UTC)}` : '',
  }
}

/** Nothing while the player or his team is unknown. */
export function getPlayerHeadshotInfo({ playerDetails, team }: PlayerDetails, timezone: string) {
  const { teamRoster, nextEvent } = playerDetails ?? {}
  if (!team || !teamRoster?.player) return undefined
  const { player, ppnam, injuries } = teamRoster
  return {
    ...getInjuryTexts(injuries ?? {}),
    name: `${player.fn ?? ''} ${player.lnam ?? ''}`,
    image: player.hsurl ? player.hsurl + PICTURE : undefined,
    teamName: team.abbr ?? '',
    position: ppnam,
    isHighestPriority: injuries?.prio === 1,
    nextEventLabel: nextEvent ? getNextEventLabel(nextEvent, team.tmid, timezone) : undefined,
  }
}

export type PlayerHeadshotInfo = NonNullable<ReturnType<typeof getPlayerHeadshotInfo>>

type PropsHeaderInput = { name: string; event: PlayerRouteParams['event']; tmid: number | undefined; timezone: string }

/** Whose props these are, and in which game. */
export function getPropsHeader({ name, event, tmid, timezone }: PropsHeaderInput) {
  const opponent = event?.participants.find((side) => side.tmid !== tmid)?.participant ?? ''
  return {
    title: `${name} Props:`,
    subtitle: `${event?.dt ? formatInZone(event.dt, MONTH_DAY_FORMAT, timezone) : ''} vs ${opponent}`,
  }
}
