import { getLineText, getPropsGridFormat } from 'corvane-data-formatter'
import { BETTING_OPTIONS_BY_ID } from 'corvane-data-formatter/constants'
import omit from 'lodash/omit'
import { buildShortEventMatchup, getOrderedParticipants, isBaseball, isTennisDoubles } from '@/rules'
import { getMarketDate } from '@/rules/marketDate'
import type { EventRecord, LineRecord } from 'corvane-data-formatter/wire'
import type { LineDetails } from '@/services/eventData/lines'
import type { LeagueConfig } from '@/services/routing/types'
import type { Season } from '@/state/slices/seasonsReducer'
import type { LineKind } from './lineMovement'

type HeaderInput = LineKind & {
  league: LeagueConfig | undefined
  seasons: Record<string, Season>
  timezone: string
  oddsFormat: string
}

function getEventName({ spid, participants }: EventRecord): string {
  // Without the sport the away side always comes first, which the text relies on.
  const sides = getOrderedParticipants({ participants })
  const useShortNames = isBaseball(spid) || sides.some((side) => isTennisDoubles(spid, side))
  return buildShortEventMatchup({ spid, separator: 'vs', participants: sides, useShortNames })
}

function getBettingOptionName({ event, partid }: LineDetails): string {
  const source = event.participants?.find((side) => side.partid === partid)?.source
  if (!source) return BETTING_OPTIONS_BY_ID[partid ?? NaN]?.nam ?? ''
  const { nam, nn, fn, lnam } = source
  return nam || nn || [fn, lnam].filter(Boolean).join(' ')
}

/** As the lists of props name the market and its option. */
function getPropsTexts(line: LineDetails, { market, seasons, timezone, oddsFormat }: HeaderInput) {
  const { event, entityReference, team, lineid, partid } = line
  const own = omit(line, ['event', 'team', 'entityReference']) as LineRecord
  const entry = { ...entityReference, eid: event.eid, lines: [own] }
  const [row] = getPropsGridFormat({
    ...{ timezone, oddsFormat, seasonsWithEventGroup: seasons },
    event: { ...event, participants: event.participants ?? [] },
    lines: { currentLines: [entry], bestLines: [entry] },
    market: { ...market, mtid: [market.mtid].flat()[0] },
  })
  const option = row?.options.find(({ id }) => id.endsWith(`-${partid}`))
  const raw = Object.values(option?.lines ?? {}).find((cell) => cell?.raw?.lineid === lineid)?.raw
  const bettingOptionName = String(raw?.bettingOption || raw?.participantName || team?.abbr || '')
  return {
    eventName: row?.header.title ?? '',
    bettingOptionName,
    // The bet card has no other place that tells whose "Over" it is.
    trackedName: String(raw?.participantName || bettingOptionName).trim(),
  }
}

export function getFormattedHeader(line: LineDetails, input: HeaderInput) {
  const { market, isProps, isFutures, league, seasons, timezone, oddsFormat } = input
  const { event } = line
  const eventDescription = isFutures ? (event.des ?? '') : getEventName(event)
  const option = getBettingOptionName(line)
  const names = isProps
    ? getPropsTexts(line, input)
    : { eventName: eventDescription, bettingOptionName: option, trackedName: option }
  const marketName = (market.name ?? '').trim()
  return {
    ...names,
    marketName,
    lineLabel: getLineText({
      line: omit(line, ['team', 'event', 'player']) as LineRecord,
      oddsFormat,
      marketFormat: market.format,
    }).label,
    eventDate: getMarketDate({ event, seasons, timezone, isOfSeason: isProps || isFutures }),
    leagueName: league?.shortName ?? '',
    isBestLine: Boolean(line.isbestline),
    summaryTitle: `${eventDescription} - ${marketName}`,
  }
}
