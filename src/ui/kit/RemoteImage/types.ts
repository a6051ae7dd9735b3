import type { ImageStyle, StyleProp } from 'react-native'

export type RemoteImageProps = {
  uri?: string | null
  /** "contain" shows the whole picture, "cover" fills the box and crops. */
  fit?: 'contain' | 'cover'
  /** Draws the picture's shape in white, for logos on dark ground. */
  white?: boolean
  style?: StyleProp<ImageStyle>
  testID?: string
  /** Tells the picture's own size once it is there. */
  onSize?: (width: number, height: number) => void
}
