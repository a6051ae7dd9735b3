import { Dimensions, StyleSheet } from 'react-native'

import { fs } from '../../responsiveSize'

/** The width of a page: the window's, read once like every length. */
export const PAGE_WIDTH = Dimensions.get('window').width

export const pagedListStyles = StyleSheet.create({
  page: { width: PAGE_WIDTH },
  list: { padding: fs(12) },
  separator: { height: fs(2) },
})
