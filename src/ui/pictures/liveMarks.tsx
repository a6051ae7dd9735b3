/*
 * Draws the small marks of live games: balls built from curves, and lettered plates for scoring
 * plays. Every mark goes through `createPicture`, so a caller's `fill` changes the ball or plate,
 * while seams, letters and crosses keep their palette colours.
 */
import { Circle, G, Path, Rect, Text } from 'react-native-svg'

import { palette, type ColorName } from '../palette'
import { FONT_LATO } from '../text/style'
import { createPicture } from './createPicture'

/**
 * The ball is drawn lying flat, from -0.6 to 24.6, slightly wider than the box. The turn of 40
 * degrees about the centre brings its tips back inside.
 */
export const FootballLive = createPicture(24, 24, 'geebung', (fill) => (
  <G transform="rotate(-40 12 12)">
    <Path d="M-0.6 12C3 6 7.4 4.2 12 4.2S21 6 24.6 12C21 18 16.6 19.8 12 19.8S3 18 -0.6 12Z" fill={fill} />
    <Path d="M7.4 12H16.6M9.2 9.8V14.2M12 9.8V14.2M14.8 9.8V14.2" {...stitch('white', 1.5)} />
  </G>
))

/**
 * The silver rim keeps the white ball visible on a white ground.
 */
export const BaseballLive = createPicture(24, 24, 'white', (fill) => (
  <>
    <Circle cx={12} cy={12} r={10.4} fill={fill} stroke={palette.silver} strokeWidth={1} />
    <Path d="M6 3.6C9.2 8.4 9.2 15.6 6 20.4M18 3.6C14.8 8.4 14.8 15.6 18 20.4" {...stitch('cinnabar')} />
    <Path
      d="M6.9 8.3L9.4 7.6M7.3 12H9.9M6.9 15.7L9.4 16.4M17.1 8.3L14.6 7.6M16.7 12H14.1M17.1 15.7L14.6 16.4"
      {...stitch('cinnabar')}
    />
  </>
))

/**
 * The two seams mirror each other about x = 12: 4.6 on the left answers 19.4 on the right.
 */
export const TennisLive = createPicture(24, 24, 'pistachio', (fill) => (
  <>
    <Circle cx={12} cy={12} r={10.8} fill={fill} />
    <Path d="M4.6 4.2C10.2 8 10.2 16 4.6 19.8M19.4 4.2C13.8 8 13.8 16 19.4 19.8" {...stitch('white', 1.8)} />
  </>
))

/**
 * `as const` keeps `round` and `none` as literal types, which the SVG props expect.
 */
function stitch(color: ColorName, width = 1.2) {
  return { stroke: palette[color], strokeWidth: width, strokeLinecap: 'round', fill: 'none' } as const
}

/** The letters of a scoring play on a plate; a missed one carries a cross. */
function play(letters: string, color: ColorName, missed = false) {
  // More letters get a smaller size to fit the plate: `S` is 14, `FG` 11.5 and `2PC` 9. The
  // baseline sits 0.36 of the size below the middle, at 16.14 for `FG`, so the capitals look
  // centred.
  const size = letters.length > 2 ? 9 : letters.length > 1 ? 11.5 : 14
  return createPicture(24, 24, color, (fill) => (
    <>
      <Rect x={1} y={3} width={22} height={18} rx={5} fill={fill} />
      <Text
        x={12}
        y={12 + size * 0.36}
        textAnchor="middle"
        fontFamily={FONT_LATO.black}
        fontSize={size}
        fill={palette.white}
      >
        {letters}
      </Text>
      {missed && (
        <>
          <Circle cx={19} cy={5} r={5} fill={palette.cinnabar} />
          <Path d="M17 3L21 7M21 3L17 7" {...stitch('white', 1.6)} />
        </>
      )}
    </>
  ))
}

export const S = play('S', 'smalt')
export const RZ = play('RZ', 'thunderbird')
export const FG = play('FG', 'chateauGreen')
export const TD = play('TD', 'chateauGreen')
export const XP = play('XP', 'azureRadiance')
export const TwoPC = play('2PC', 'azureRadiance')
/**
 * Missed plays share the grey plate, so colour as well as the cross sets them apart.
 */
export const MissFG = play('FG', 'boulder', true)
export const MissXP = play('XP', 'boulder', true)
export const Fail2PC = play('2PC', 'boulder', true)
export const PP = play('PP', 'blazeOrange')
