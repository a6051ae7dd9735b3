import { View, type StyleProp, type ViewStyle } from 'react-native'

import { hasHeadshot, hasTeamLogo, improveImageDimensions } from '../kit/imageUrl'
import { InitialsBadge } from '../kit/InitialsBadge'
import type { ParticipantName } from '../kit/participantNames'
import type { LogoStyle } from '../kit/ParticipantLogo'
import { PictureInRing } from '../kit/PictureInRing'
import { RemoteImage } from '../kit/RemoteImage'
import { palette } from '../palette'
import {
  Away,
  DrawNeither,
  Even,
  Home,
  Injury,
  Loss,
  No,
  Odd,
  Over,
  Player,
  Push,
  Under,
  Win,
  Yes,
} from '../pictures/bettingOptions'
import type { Picture } from '../pictures/createPicture'
import { fs } from '../responsiveSize'
import type { TextProps } from '../text'

type BettingOptionLogoProps = {
  type?: string | null
  /** Side in design points. */
  size?: number | string
  style?: LogoStyle
  image?: string | null
  /** Of a team. */
  name?: ParticipantName
  isHome?: boolean | null
  textProps?: TextProps
  /** Of a player. */
  isMajorInjury?: boolean | null
  fallbackImage?: string | null
}

const DEFAULT_SIZE = 20

/**
 * The keys are matched exactly, case included. Note that pushResult has a picture of its own,
 * while push shares one with draw and neither.
 */
const PICTURES: Readonly<Record<string, Picture | undefined>> = {
  yes: Yes,
  no: No,
  odd: Odd,
  even: Even,
  over: Over,
  under: Under,
  home: Home,
  away: Away,
  win: Win,
  loss: Loss,
  pushResult: Push,
  push: DrawNeither,
  draw: DrawNeither,
  neither: DrawNeither,
}

/** The mark of a betting option: a team, a player, or a picture by its kind. */
export function BettingOptionLogo({ type, size, ...others }: BettingOptionLogoProps) {
  // A string such as '24' becomes 24. Missing, empty, zero and unreadable sizes all end up falsy
  // and take the default of 20.
  const points = Number(size) || DEFAULT_SIZE
  if (type === 'team') return <Team size={points} {...others} />
  if (type === 'player') return <PlayerInRing size={points} {...others} />
  const Mark = PICTURES[type ?? '']
  // A type without a picture still takes up a square of this side, so texts beside it keep their
  // place.
  const side = fs(points)
  return Mark ? (
    <Mark width={side} height={side} style={others.style as StyleProp<ViewStyle>} />
  ) : (
    <View style={{ width: side, height: side }} />
  )
}

type LogoProps = Omit<BettingOptionLogoProps, 'type' | 'size'> & { size: number }

function Team({ size, style, image, name, isHome, textProps }: LogoProps) {
  // The caller's style comes after this box in both branches, so a width or height in it wins.
  const box = { width: fs(size), height: fs(size) }
  if (hasTeamLogo(image)) return <RemoteImage uri={image} style={[box, style]} />
  // Two letters fit the circle at less than half its height.
  const text = { size: Math.min(12, size * 0.45), ...textProps }
  // A size of 20 gives text of 9; from 27 upwards the cap of 12 holds. A size in textProps
  // replaces either.
  return <InitialsBadge participant={name} isHome={isHome} style={[box, style]} textProps={text} />
}

/**
 * A major injury changes two things together: the ring turns red and the injury mark is added. The
 * ring hands the picture's style to the callback; the image takes it as a style, the drawn figure
 * as plain props.
 */
const PlayerInRing = ({ size, style, image, isMajorInjury }: LogoProps) => (
  <PictureInRing
    size={size}
    style={style}
    ringColor={isMajorInjury ? palette.brightRed : palette.mercury}
    groundColor={palette.gallery}
    mark={isMajorInjury && <Injury width={fs(12)} height={fs(12)} />}
    renderPicture={(picture) =>
      hasHeadshot(image) ? (
        <RemoteImage uri={improveImageDimensions(image)} fit="cover" style={picture} />
      ) : (
        <Player {...picture} />
      )
    }
  />
)
