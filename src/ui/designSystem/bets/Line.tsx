import { getLineText } from 'corvane-data-formatter'
import type { LineRecord } from 'corvane-data-formatter/wire'
import { useSelector } from 'react-redux'

import type { RootState } from '@/state/store'

import { Text, type TextProps } from '../../text'

export type LineProps = TextProps & {
  line?: Partial<LineRecord> | null
  /** Shown in place of the line's own text. */
  label?: string
  marketFormat?: string
}

/** A price in the odds format of the user's settings. */
export function Line({ line, label, marketFormat, ...others }: LineProps) {
  const oddsFormat = useSelector(({ settings }: RootState) => settings.oddsFormatType)
  return <Text {...others}>{label || getLineText({ line, oddsFormat, marketFormat }).label}</Text>
}
