import type { LineRecord } from 'corvane-data-formatter/wire'
import { startTransition, useEffect, useEffectEvent, useState } from 'react'
import { getLineByLineId, getLineHistory, type LineDetails } from '@/services/eventData/lines'
import { useLatestLoad, useLoad } from '@/state/hooks'
import { getHistoryQuery, type HistoryRows, type LineKind } from './lineMovement'

type Loaded = { lineHistory: HistoryRows; loadingHistory: boolean }

/** How the price moved. Asked for once the line is there, which alone tells whose prices it is about. */
function useLineHistory(lineData: LineDetails | null, mtid: LineRecord['mtid'], kind: LineKind): Loaded {
  const loads = useLatestLoad()
  const [loaded, setLoaded] = useState<Loaded>({ lineHistory: [], loadingHistory: true })
  const load = useEffectEvent((line: LineDetails) => {
    void loads.runUntilLoaded(() => getLineHistory(getHistoryQuery(line, mtid, kind)), {
      onLoaded: (lineHistory) => startTransition(() => setLoaded({ lineHistory, loadingHistory: false })),
      // The price itself needn't wait for its past.
      onFailed: () => setLoaded((held) => ({ ...held, loadingHistory: false })),
    })
  })
  useEffect(() => {
    if (lineData) load(lineData)
  }, [lineData])
  return loaded
}

/** The pressed line as it stands now, with its history. What can't be loaded stays absent, and goes on loading. */
export function useLineDetails({ line, catid, kind }: { line: LineRecord; catid: number; kind: LineKind }) {
  const { data: lineData } = useLoad<LineDetails | null>('getLineByLineId', null, (cancelToken) =>
    getLineByLineId({ catid, lineId: Number(line.lineid) }, cancelToken),
  )
  const { lineHistory, loadingHistory } = useLineHistory(lineData, line.mtid, kind)
  return { lineData, lineHistory, loading: !lineData || loadingHistory }
}
