import { memo } from 'react'

import { changeProtocol } from './imageUrl'
import { RemoteImage, type RemoteImageProps } from './RemoteImage'

/** Logos that the service names with "http:" load all the same. */
export const SportsbookImage = memo(function SportsbookImage({ uri, ...others }: RemoteImageProps) {
  return <RemoteImage uri={changeProtocol(uri)} {...others} />
})
