import { getMarketCardList, getUpdatedLines, type LinesByEntry, type MarketCardModel } from 'corvane-data-formatter'
import type { LineRecord, Maybe } from 'corvane-data-formatter/wire'
import { useCallback, useEffect, useMemo, useRef, useState } from 'react'
import { useSelector } from 'react-redux'
import { GENERIC_PLAYER_IMAGE, PARTICIPANT_ICONS } from '@/rules'
import { getPropLinesByEntry } from '@/services/eventData/lines'
import type { MaxSequences } from '@/services/maxSequences'
import { sendQueryFailure } from '@/services/queryFailure'
import type { RootState } from '../store'

type Markets = Parameters<typeof getMarketCardList>[0]['markets']

interface MarketCards {
  eid?: Maybe<number>
  pid?: Maybe<number>
  tmid?: Maybe<number>
  spid: number
  markets: Markets
  /** Changes the list of cards before it is shown. */
  addInjections?: (cards: MarketCardModel[]) => MarketCardModel[]
}

interface LoadedLines {
  linesByEntry: LinesByEntry
  loading: boolean
  maxSequences: MaxSequences | null
}

const LOADING: LoadedLines = { linesByEntry: {}, loading: true, maxSequences: null }

const isEmpty = (record: object): boolean => Object.keys(record).length === 0

/** Option images are names of icons or addresses of pictures. */
function getImageType(type: Maybe<string>, image: Maybe<string>): Maybe<string> {
  if (!image) return type
  return image.includes(GENERIC_PLAYER_IMAGE) ? PARTICIPANT_ICONS.fallback : (PARTICIPANT_ICONS[image] ?? type)
}

const withImageTypes = (card: MarketCardModel): MarketCardModel => ({
  ...card,
  bettingOptions: card.bettingOptions.map((option) => {
    const { bettingOptionImage: picture } = option
    return { ...option, bettingOptionImage: { ...picture, type: getImageType(picture.type, picture.image) } }
  }),
})

/** The prop markets of an event, or of one player or team in it, kept live by the best lines that callers queue. */
export function useMarketCardList({ eid, pid, tmid, spid, markets, addInjections }: MarketCards) {
  const catid = useSelector(({ settings }: RootState) => settings.catid)
  const oddsFormat = useSelector(({ settings }: RootState) => settings.oddsFormatType)
  const books = useSelector(({ sportsbooks }: RootState) => sportsbooks.sportsbooks)
  const [{ linesByEntry, loading, maxSequences }, setLoaded] = useState(LOADING)

  const query = {
    eid,
    catid,
    ...(pid && { pid }),
    ...(tmid && { tmid }),
    mtid: markets.map(({ mtid }) => Number(mtid)),
    sbid: books.map(({ sbid }) => sbid),
  }
  const latestQuery = useRef(query)
  useEffect(() => {
    latestQuery.current = query
  })

  const latestLoad = useRef(0)
  const load = useCallback(async () => {
    const number = ++latestLoad.current
    const asked = latestQuery.current
    let loaded: Partial<LoadedLines> = {}
    try {
      if (asked.eid) {
        const answer = await getPropLinesByEntry({ ...asked, eid: asked.eid })
        if (!isEmpty(answer.propLinesByEntry))
          loaded = { linesByEntry: answer.propLinesByEntry, maxSequences: answer.maxSequences }
      }
    } catch (error) {
      sendQueryFailure(asked, error, 'useMarketCardList', 'Library - getPropLinesByEntry')
    }
    if (number === latestLoad.current) setLoaded({ ...LOADING, ...loaded, loading: false })
  }, [])
  useEffect(() => {
    void load()
  }, [load])
  const onRequestData = useCallback(() => {
    setLoaded(LOADING)
    return load()
  }, [load])

  /** Each batch of live rows is one call: the cards are made anew once. */
  const setUpdatesQueue = useCallback((change: LineRecord[] | ((queue: LineRecord[]) => LineRecord[])) => {
    // Nothing waits in the queue: rows are written into the lines at once, so that none is lost between two draws.
    const newLines = typeof change === 'function' ? change([]) : change
    if (!newLines.length) return
    setLoaded((held) => {
      const updated = getUpdatedLines({ newLines, oldLinesByEntry: held.linesByEntry, lineGroupToUpdate: 'bestLine' })
      return updated === held.linesByEntry ? held : { ...held, linesByEntry: updated }
    })
  }, [])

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
    }).map(withImageTypes)
  }, [linesByEntry, books, spid, markets, oddsFormat])
  const data = useMemo(() => addInjections?.(cards) ?? cards, [cards, addInjections])

  return { data, loading, maxSequences, setUpdatesQueue, onRequestData }
}
