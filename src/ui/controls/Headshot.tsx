/*
 * Shows a player's picture inside a ring, or a drawn figure when there is no picture of their own.
 * Highlighting changes the ring's colour and adds the mark; the ring component hands the picture
 * its measures.
 */
import type { StyleProp, ViewStyle } from 'react-native'

import { PictureInRing } from '../kit/PictureInRing'
import { RemoteImage } from '../kit/RemoteImage'
import { Exclamation, Headshot as GenericHeadshot } from '../pictures'
import { fs } from '../responsiveSize'

type HeadshotProps = {
  image?: string | null
  /** The alert ring and mark. */
  highlight?: boolean
  /** Outer diameter in design points. */
  size?: number
  style?: StyleProp<ViewStyle>
}

const GENERIC_ADDRESS = '/headshots-original/generic-player.png'

/** A player's round picture with a ring. */
export function Headshot({ image, highlight = false, size = 50, style }: HeadshotProps) {
  // A null or empty address and the server's generic picture all lead to the built-in figure.
  // Matching a part of the address makes the host before it irrelevant.
  const hasPicture = image && !image.includes(GENERIC_ADDRESS)
  return (
    <PictureInRing
      size={size}
      style={style}
      ringColor={highlight ? '#FF4539' : '#E7E7E7'}
      groundColor="#EEEEEE"
      mark={highlight && <Exclamation width={fs(16.5)} height={fs(16.5)} />}
      renderPicture={(picture) =>
        hasPicture ? <RemoteImage uri={image} fit="cover" style={picture} /> : <GenericHeadshot {...picture} />
      }
    />
  )
}
