import { Image } from 'expo-image'
import { useEffect, useState } from 'react'

import { onConnectionBack } from '@/platform/connection'

import type { RemoteImageProps } from './types'

export type { RemoteImageProps } from './types'

/** A picture from the services, kept on the phone. Lists show many, so they load before anything else. */
export function RemoteImage({ uri, fit = 'contain', white = false, style, testID, onSize }: RemoteImageProps) {
  const [lostUri, setLostUri] = useState<string>()
  useEffect(() => (lostUri ? onConnectionBack(() => setLostUri(undefined)) : undefined), [lostUri])
  // Taken away and given again, a picture that didn't come is asked for anew.
  const isLost = uri === lostUri
  return (
    <Image
      source={uri && !isLost ? { uri } : null}
      // A list that hands its row to another record must not show the old picture meanwhile.
      recyclingKey={uri}
      cachePolicy="memory-disk"
      priority="high"
      contentFit={fit}
      tintColor={white ? 'white' : undefined}
      style={style}
      testID={testID}
      accessibilityLabel={testID}
      onError={() => setLostUri(uri ?? undefined)}
      onLoad={onSize && (({ source }) => onSize(source.width, source.height))}
    />
  )
}
