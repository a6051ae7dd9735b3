import { Image } from 'expo-image'
import { useEffect, useState } from 'react'

import { onConnectionBack } from '@/platform/connection'
import { retryLater } from '@/platform/retryLater'

import { MOST_TRIES } from './mostTries'
import type { RemoteImageProps } from './types'

export type { RemoteImageProps } from './types'

const NOTHING_LOST = { failures: 0, isWaiting: false }

/** A picture from the services, kept on the phone. Lists show many, so they load before anything else. */
export function RemoteImage({ uri, fit = 'contain', white = false, style, testID, onSize }: RemoteImageProps) {
  const [lost, setLost] = useState({ uri, failures: 0, isWaiting: false })
  const { failures, isWaiting } = lost.uri === uri ? lost : NOTHING_LOST
  useEffect(() => {
    if (!isWaiting) return undefined
    const askAgain = () => setLost({ uri, failures, isWaiting: false })
    return failures <= MOST_TRIES ? retryLater(failures, askAgain) : onConnectionBack(askAgain)
  }, [uri, failures, isWaiting])
  return (
    <Image
      // Taken away and given again, a picture that didn't come is asked for anew.
      source={uri && !isWaiting ? { uri } : null}
      // A list that hands its row to another record must not show the old picture meanwhile.
      recyclingKey={uri}
      cachePolicy="memory-disk"
      priority="high"
      contentFit={fit}
      tintColor={white ? 'white' : undefined}
      style={style}
      testID={testID}
      accessibilityLabel={testID}
      onError={() => setLost({ uri, failures: failures + 1, isWaiting: true })}
      onLoad={onSize && (({ source }) => onSize(source.width, source.height))}
    />
  )
}
