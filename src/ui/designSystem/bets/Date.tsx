/*
 * Reads the time zone from the settings in the store, so a change of zone redraws the text. In
 * this module `Date` names the component, not the global.
 */
import { useSelector } from 'react-redux'

import { formatInZone, type TimeInput } from '@/platform/zonedDates'
import { DATE_TIME_FORMAT } from '@/rules'
import type { RootState } from '@/state/store'

import { Text, type TextProps } from '../../text'

type DateProps = TextProps & { date: TimeInput; format?: string }

/** A time in the zone of the user's settings. */
export function Date({ date, format = DATE_TIME_FORMAT, ...others }: DateProps) {
  const timezone = useSelector(({ settings }: RootState) => settings.timezone)
  return <Text {...others}>{formatInZone(date, format, timezone)}</Text>
}
