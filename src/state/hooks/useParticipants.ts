/*
 * Works out the ids and names under which an event's two sides are shown in a given market. In a
 * totals market over and under take the places of top and bottom; otherwise the teams or players
 * do, by short name in some sports. Both sides go through the same function, so they follow one
 * rule.
 */
import type { Maybe } from 'corvane-data-formatter/wire'
import {
  DRAW_PARTID,
  isDraw as isDrawMarket,
  isFighting,
  isTotalsMarketFormat,
  OVER,
  UNDER,
  type EventGridRow,
} from '@/rules'

type Side = Maybe<Pick<EventGridRow['top'], 'partid' | 'shortName' | 'participant'>>

interface ShownEvent extends Pick<EventGridRow, 'spid' | 'isTennis' | 'isSoccer'> {
  top: Side
  bottom: Side
}

const DRAW = 'Draw'

/** What the two sides, and the draw, of an event are called in a market. */
export function useParticipants({ event, marketFormat }: { event: ShownEvent; marketFormat?: Maybe<string> }) {
  const { top, bottom, spid, isTennis, isSoccer } = event
  const isTotal = isTotalsMarketFormat(marketFormat)
  const isNamedShort = isTennis || isSoccer || isFighting(spid)

  const nameSide = (side: Side, total: typeof OVER) => {
    // The side itself isn't read here, so a total has its names even when a participant is still
    // unknown.
    if (isTotal) return { id: total.partid, name: total.nam as string, shortName: total.nam as string }
    // An empty short name gives way to the full one too.
    const shortName = side?.shortName || side?.participant
    return { id: side?.partid, name: isNamedShort ? shortName : side?.participant, shortName }
  }
  const topSide = nameSide(top, OVER)
  const bottomSide = nameSide(bottom, UNDER)

  // `participantNameByMarket` is keyed by the same ids as `topId` and `bottomId`, so in a totals
  // market it leads to over and under.
  return {
    topId: topSide.id,
    isDraw: isDrawMarket(spid, marketFormat),
    drawId: DRAW_PARTID,
    isTotal,
    drawName: DRAW,
    bottomId: bottomSide.id,
    topName: topSide.name,
    bottomName: bottomSide.name,
    topShortName: topSide.shortName,
    bottomShortName: bottomSide.shortName,
    participantNameByMarket: {
      [DRAW_PARTID]: DRAW,
      [String(topSide.id)]: topSide.shortName,
      [String(bottomSide.id)]: bottomSide.shortName,
    },
  }
}
