import { getMarketCardList, getUpdatedLines, type LinesByEntry, type MarketCardModel } from 'corvane-data-formatter'
import type { LineRecord, Maybe } from 'corvane-data-formatter/wire'
import { useMemo } from 'react'
import { useSelector } from 'react-redux'
import { GENERIC_PLAYER_IMAGE, PARTICIPANT_ICONS } from '@/rules'
import { getPropLinesByEntry } from '@/services/eventData/lines'
import type { MaxSequences } from '@/services/maxSequences'
import { sendQueryFailure } from '@/services/queryFailure'
import type { RootState } from '../store'
import { useLoad } from './useLoad'

type Markets = Parameters<typeof getMarketCardList>[0]['markets']

type BettingOptionImage = MarketCardModel['marketImage']

interface MarketCards {
  eid?: Maybe<number>
  pid?: Maybe<number>
  tmid?: Maybe<number>
  spid: number
  markets: Markets
  /** Changes the list of cards before it is shown. */
  addInjections?: (cards: MarketCardModel[]) => MarketCardModel[]
}

interface HeldLines {
  linesByEntry: LinesByEntry
  maxSequences: MaxSequences | null
}

const NO_LINES: HeldLines = { linesByEntry: {}, maxSequences: null }

const isEmpty = (record: object): boolean => Object.keys(record).length === 0

/** Option images are names of icons or addresses of pictures. */
function getImageType(type: Maybe<string>, image: Maybe<string>): Maybe<string> {
  if (!image) return type
  return image.includes(GENERIC_PLAYER_IMAGE) ? PARTICIPANT_ICONS.fallback : (PARTICIPANT_ICONS[image] ?? type)
}

/** The name of an icon leads to no picture. */
const toPicture = (picture: BettingOptionImage): BettingOptionImage => ({
  ...picture,
  type: getImageType(picture.type, picture.image),
  image: picture.image?.includes('/') ? picture.image : null,
})

const withPictures = (card: MarketCardModel): MarketCardModel => ({
  ...card,
  marketImage: toPicture(card.marketImage),
  bettingOptions: card.bettingOptions.map((option) => ({
    ...option,
    bettingOptionImage: toPicture(option.bettingOptionImage),
  })),
})

/** The prop markets of an event, or of one player or team in it, kept live by the best lines that callers queue. */
export function useMarketCardList({ eid, pid, tmid, spid, markets, addInjections }: MarketCards) {
  const catid = useSelector(({ settings }: RootState) => settings.catid)
  const oddsFormat = useSelector(({ settings }: RootState) => settings.oddsFormatType)
  const books = useSelector(({ sportsbooks }: RootState) => sportsbooks.sportsbooks)
  const { data: held, ...lines } = useLoad('useMarketCardList', NO_LINES, async (cancelToken) => {
    if (!eid) return NO_LINES
    const query = {
      eid,
      catid,
      ...(pid && { pid }),
      ...(tmid && { tmid }),
      mtid: markets.map(({ mtid }) => Number(mtid)),
      sbid: books.map(({ sbid }) => sbid),
    }
    try {
      const { propLinesByEntry, maxSequences } = await getPropLinesByEntry(query, cancelToken)
      return isEmpty(propLinesByEntry) ? NO_LINES : { linesByEntry: propLinesByEntry, maxSequences }
    } catch (error) {
      sendQueryFailure(query, error, 'useMarketCardList', 'Library - getPropLinesByEntry')
      throw error
    }
  })
  const { linesByEntry, maxSequences } = held

  /** Each batch of live rows is one call: the cards are made anew once. */
  const setUpdatesQueue = (change: LineRecord[] | ((queue: LineRecord[]) => LineRecord[])) => {
    // Nothing waits in the queue: rows are written into the lines at once, so that none is lost between two draws.
    const newLines = typeof change === 'function' ? change([]) : change
    if (!newLines.length) return
    lines.change((data) => {
      const updated = getUpdatedLines({ newLines, oldLinesByEntry: data.linesByEntry, lineGroupToUpdate: 'bestLine' })
      return updated === data.linesByEntry ? data : { ...data, linesByEntry: updated }
    })
  }

  const cards = useMemo(() => {
    if (isEmpty(linesByEntry)) return []
    const sportsbooks = books.map(({ paid, sbid, image, nam, affiliate }) => ({
      paid,
      sbid,
      image,
      name: nam,
      affiliate,
    }))
    return getMarketCardList({
      spid,
      markets,
      oddsFormat,
      sportsbooks,
      linesByEntry,
      bettingImagesByID: PARTICIPANT_ICONS,
    }).map(withPictures)
  }, [linesByEntry, books, spid, markets, oddsFormat])
  const data = useMemo(() => addInjections?.(cards) ?? cards, [cards, addInjections])

  return { data, loading: lines.loading, maxSequences, setUpdatesQueue, onRequestData: lines.renew }
}
