import type { SyntheticEvent } from 'react'
import { StyleSheet, View } from 'react-native'
import { unstable_createElement as createElement } from 'react-native-web'

import { onConnectionBack } from '@/platform/connection'

import type { RemoteImageProps } from './types'

export type { RemoteImageProps } from './types'

// A browser draws a torn page in place of a picture that it can't load; phones draw nothing.
const hide = ({ currentTarget }: SyntheticEvent<HTMLElement>) => void (currentTarget.style.visibility = 'hidden')
const show = ({ currentTarget }: SyntheticEvent<HTMLElement>) => void (currentTarget.style.visibility = '')

// Browsers never ask again by themselves. One listener for the page: lists show hundreds of pictures.
onConnectionBack(() => {
  for (const picture of document.images) {
    const { src } = picture
    if (picture.style.visibility === 'hidden') picture.src = src
  }
})

/** One node for each picture: the toolkit's own image makes three, and lists show hundreds. */
export function RemoteImage({ uri, fit = 'contain', white = false, style, testID, onSize }: RemoteImageProps) {
  if (!uri) return <View style={style} testID={testID} accessibilityLabel={testID} />
  return createElement('img', {
    src: uri,
    alt: '',
    draggable: false,
    decoding: 'async',
    onError: hide,
    onLoad: (event: SyntheticEvent<HTMLImageElement>) => {
      show(event)
      onSize?.(event.currentTarget.naturalWidth, event.currentTarget.naturalHeight)
    },
    style: [fit === 'cover' ? styles.cover : styles.contain, white && styles.white, style],
    testID,
    'aria-label': testID,
  })
}

const styles = StyleSheet.create({
  contain: { objectFit: 'contain' },
  cover: { objectFit: 'cover' },
  white: { filter: 'brightness(0) invert(1)' },
})
