/*
 * Two small builders, one for flex containers and one for the scaled margins beside a separator.
 */
import type { ViewStyle } from 'react-native'

import { fs } from '../../responsiveSize'

/**
 * Without arguments it gives a row packed to the start on both axes, as the date line uses it.
 */
export const toFlex = (
  flexDirection: ViewStyle['flexDirection'] = 'row',
  alignItems: ViewStyle['alignItems'] = 'flex-start',
  justifyContent: ViewStyle['justifyContent'] = 'flex-start',
): ViewStyle => ({ flexDirection, alignItems, justifyContent })

/** The gaps beside the separator, in design points. */
export const toSeparator = ({ left = 0, right = 0 }: { left?: number; right?: number }): ViewStyle => ({
  marginLeft: fs(left),
  marginRight: fs(right),
})
