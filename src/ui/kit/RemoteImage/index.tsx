import { Image } from 'expo-image'

import type { RemoteImageProps } from './types'

export type { RemoteImageProps } from './types'

/** A picture from the services, kept on the phone. Lists show many, so they load before anything else. */
export function RemoteImage({ uri, fit = 'contain', white = false, style, testID, onSize }: RemoteImageProps) {
  return (
    <Image
      source={uri ? { uri } : null}
      // A list that hands its row to another record must not show the old picture meanwhile.
      recyclingKey={uri}
      cachePolicy="memory-disk"
      priority="high"
      contentFit={fit}
      tintColor={white ? 'white' : undefined}
      style={style}
      testID={testID}
      accessibilityLabel={testID}
      onLoad={onSize && (({ source }) => onSize(source.width, source.height))}
    />
  )
}
