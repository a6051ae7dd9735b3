import { StyleSheet } from 'react-native'

import { opacityColor } from '../palette'
import { fs } from '../responsiveSize'

const ground = { backgroundColor: opacityColor('dustyGray', 0.25) }

/** Stands where a text or a logo will be. */
export const placeholder = StyleSheet.create({
  bar: { ...ground, borderRadius: fs(10) },
  disc: { ...ground, width: fs(26), height: fs(26), borderRadius: fs(13) },
})
