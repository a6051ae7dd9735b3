import type { CellFormats } from '../core/marketGrid/gridRows'
import { getLineText } from '../core/odds'
import type { LineRecord, Maybe } from '../wire'

export interface LiveLineView {
  /** Whether the event is live. */
  isLiveLine: boolean
  /** Whether it also has a live price. */
  showLiveLine: boolean
  liveLinesLabel: string
  /** The label while it is shown, else "-". */
  liveLine: string
  isLiveLineOff: boolean
}

export function getLiveLineView(line: Maybe<LineRecord>, isLive: boolean, formats: CellFormats): LiveLineView {
  const { label } = getLineText({ line, ...formats })
  const showLiveLine = isLive && label !== '' && label !== '-'
  return {
    isLiveLine: isLive,
    showLiveLine,
    liveLinesLabel: label,
    liveLine: showLiveLine ? label : '-',
    isLiveLineOff: isLive && Boolean(line?.iof),
  }
}
