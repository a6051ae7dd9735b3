import type { ReactNode } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import Svg, { Circle, G, Path } from 'react-native-svg'

import { palette, type ColorName } from '../palette'

type PictureProps = {
  width?: number | string
  height?: number | string
  /** Both sides of a square picture. */
  size?: number
  /** A colour text in place of the picture's own main colour. */
  fill?: string
  style?: StyleProp<ViewStyle>
  testID?: string
  accessibilityLabel?: string
}

export type Picture = (props: PictureProps) => ReactNode

/** Makes a picture that draws itself into whatever box it is given. */
export function createPicture(width: number, height: number, color: ColorName, draw: (fill: string) => ReactNode) {
  return function VectorPicture({ size, fill = palette[color], ...props }: PictureProps) {
    return (
      <Svg viewBox={`0 0 ${width} ${height}`} width={size ?? width} height={size ?? height} {...props}>
        {draw(fill)}
      </Svg>
    )
  }
}

/** A figure in one colour. */
export const figure = (outline: string, color: ColorName) =>
  createPicture(24, 24, color, (fill) => <Path d={outline} fill={fill} />)

/** A white figure on a disc. */
export const badge = (outline: string, color: ColorName, scale = 0.62) =>
  createPicture(24, 24, color, (fill) => (
    <>
      <Circle cx={12} cy={12} r={12} fill={fill} />
      <G transform={`translate(${12 - 12 * scale} ${12 - 12 * scale}) scale(${scale})`}>
        <Path d={outline} fill={palette.white} />
      </G>
    </>
  ))
