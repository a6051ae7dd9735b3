import { memo } from 'react'
import type { ImageStyle, StyleProp } from 'react-native'

import { changeProtocol } from './imageUrl'
import { RemoteImage } from './RemoteImage'

type SportsbookImageProps = { uri?: string | null; style?: StyleProp<ImageStyle>; testID?: string }

export const SportsbookImage = memo(function SportsbookImage({ uri, ...others }: SportsbookImageProps) {
  return <RemoteImage uri={changeProtocol(uri)} {...others} />
})
