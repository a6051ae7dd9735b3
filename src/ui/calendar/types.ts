import type { CancelToken } from '@/platform/http'

import type { DropdownListProps } from '../hocs/dropdown'

/** The chosen week of a league that plays by week; an empty record while none is chosen. */
export type SeasonWeek = { seid: number; egid: number; weekName: string }

/** Gives a day of each date of the month that can be chosen. */
export type GetEnabledDays = (monthStart: number, cancelToken: CancelToken) => Promise<number[]>

/** Closes the panel; resolves once it is gone. */
export type ClosePanel = DropdownListProps['onDropdownBlur']
