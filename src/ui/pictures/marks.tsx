/*
 * Gathers the general marks: trends, synchronizing, stars, menu controls, a blank portrait and
 * sign-in logos. Simple ones wrap a shared outline through `figure` or `badge`; the others draw
 * their own paths in their own box.
 */
import { Circle, Path } from 'react-native-svg'

import { palette } from '../palette'
import { badge, createPicture, figure } from './createPicture'
import { outlines } from './outlines'

export const Winning = figure(outlines.trendingUp, 'forestGreen')
export const Losing = figure(outlines.trendingDown, 'redOrange')
/**
 * Shares its outline with `CheckCircle`; only the disc's colour tells them apart.
 */
export const Won = badge(outlines.checkBold, 'forestGreen')

export const Synchronized = figure(outlines.syncCircle, 'chateauGreen')
export const Synchronizable = figure(outlines.sync, 'dustyGray')

/**
 * The three stars keep one tint, so a rating reads by how far each is filled.
 */
export const FullStar = figure(outlines.star, 'selectiveYellow')
export const HalfStar = figure(outlines.starHalfFull, 'selectiveYellow')
export const EmptyStar = figure(outlines.starOutline, 'selectiveYellow')

export const CheckCircle = badge(outlines.checkBold, 'azureRadiance')
export const Exclamation = badge(outlines.exclamationThick, 'brightRed', 0.7)

/** Points up while its section is open. */
export const Arrow = createPicture(24, 24, 'azureRadiance', (fill) => (
  <Path d="M3 17L12 8L21 17" stroke={fill} strokeWidth={3.4} strokeLinecap="round" strokeLinejoin="round" fill="none" />
))

/**
 * The box is 24 by 20, so passing `size` makes a square in which the drawing keeps its proportions
 * and leaves space above and below.
 */
export const HamburgerMenu = createPicture(24, 20, 'white', (fill) => (
  <Path d="M2 3H22M2 10H22M2 17H14" stroke={fill} strokeWidth={2.6} strokeLinecap="round" fill="none" />
))

/**
 * The lower edge of the shoulders is an arc of radius 24, the same as the disc, so the bust ends
 * exactly on its rim.
 */
export const Headshot = createPicture(48, 48, 'mercury', (fill) => (
  <>
    <Circle cx={24} cy={24} r={24} fill={fill} />
    <Path
      d="M24 10.5A8 8 0 0 1 32 18.5C32 23.6 28.4 28 24 28S16 23.6 16 18.5A8 8 0 0 1 24 10.5ZM7.6 41.5C9.4 34.6 16 31.5 24 31.5S38.6 34.6 40.4 41.5A24 24 0 0 1 7.6 41.5Z"
      fill={palette.silverChalice}
    />
  </>
))

export const Facebook = figure(outlines.facebook, 'mariner')

/**
 * Four pieces meet at shared points, such as 15.6, 17.6, so moving one end means moving its
 * neighbour's too. Only the first piece follows a caller's `fill`; the rest stay fixed.
 */
export const Google = createPicture(24, 24, 'royalBlue', (fill) => (
  <>
    <Path
      d="M22.5 12.2C22.5 11.5 22.4 10.8 22.3 10.2H12V14.2H17.9C17.6 15.6 16.8 16.8 15.6 17.6V20.3H19.2C21.3 18.4 22.5 15.6 22.5 12.2Z"
      fill={fill}
    />
    <Path
      d="M12 23C15 23 17.5 22 19.2 20.3L15.6 17.6C14.6 18.2 13.4 18.6 12 18.6C9.1 18.6 6.7 16.7 5.8 14.1H2.2V16.9C4 20.5 7.7 23 12 23Z"
      fill={palette.chateauGreen}
    />
    <Path
      d="M5.8 14.1C5.6 13.4 5.5 12.7 5.5 12S5.6 10.6 5.8 9.9V7.1H2.2C1.4 8.6 1 10.2 1 12S1.4 15.4 2.2 16.9L5.8 14.1Z"
      fill={palette.sunglow}
    />
    <Path
      d="M12 5.4C13.6 5.4 15.1 6 16.2 7L19.3 3.9C17.4 2.1 15 1 12 1C7.7 1 4 3.5 2.2 7.1L5.8 9.9C6.7 7.3 9.1 5.4 12 5.4Z"
      fill={palette.cinnabar}
    />
  </>
))
