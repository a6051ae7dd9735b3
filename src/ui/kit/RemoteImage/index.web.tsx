import type { SyntheticEvent } from 'react'
import { StyleSheet, View } from 'react-native'
import { unstable_createElement as createElement } from 'react-native-web'

import { onConnectionBack } from '@/platform/connection'
import { retryLater } from '@/platform/retryLater'

import { MOST_TRIES } from './mostTries'
import type { RemoteImageProps } from './types'

export type { RemoteImageProps } from './types'

/** Browsers never ask again by themselves. */
function askAgain(picture: HTMLImageElement) {
  const { src } = picture
  if (picture.isConnected && picture.style.visibility === 'hidden') picture.src = src
}

function hide({ currentTarget: picture }: SyntheticEvent<HTMLImageElement>) {
  // A browser draws a torn page in place of a picture that it can't load; phones draw nothing.
  picture.style.visibility = 'hidden'
  const failures = Number(picture.dataset.failures ?? 0) + 1
  picture.dataset.failures = String(failures)
  if (failures <= MOST_TRIES) retryLater(failures, () => askAgain(picture))
}

function show({ currentTarget: picture }: SyntheticEvent<HTMLImageElement>) {
  picture.style.visibility = ''
  delete picture.dataset.failures
}

// For those that nobody asks for any more. One listener for the page: lists show hundreds of pictures.
onConnectionBack(() => {
  for (const picture of document.images) if (Number(picture.dataset.failures) > MOST_TRIES) askAgain(picture)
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
