import { G, Path } from 'react-native-svg'

import { badge, createPicture, figure } from '../pictures/createPicture'
import { outlines } from '../pictures/outlines'

/** Fills the corner outside a curve, so that what lies below a header seems to have round corners. */
export const BorderLeft = createPicture(20, 20, 'inchWorm', (fill) => (
  <Path d="M0 0H20A20 20 0 0 0 0 20Z" fill={fill} />
))

export const BorderRight = createPicture(20, 20, 'inchWorm', (fill) => (
  <Path d="M20 0H0A20 20 0 0 1 20 20Z" fill={fill} />
))

const FIELD_LINES = { strokeWidth: 2, strokeLinejoin: 'round', strokeLinecap: 'round', fill: 'none' } as const

/** A playing field seen from above, with room for the wind's arrow in its lower half. */
export const FieldFigure = createPicture(46, 46, 'black', (fill) => (
  <G stroke={fill} {...FIELD_LINES}>
    <Path d="M23 44L3 24C8 8 14 3 23 3S38 8 43 24Z" />
    <Path d="M12.5 33.5L23 23L33.5 33.5" strokeDasharray="2.4 3" />
  </G>
))

export const WindDirection = createPicture(16, 16, 'azureRadiance', (fill) => (
  <Path d="M8 15.5L2 1L8 4.4L14 1Z" fill={fill} />
))

export const Domed = createPicture(44, 44, 'black', (fill) => (
  <G stroke={fill} {...FIELD_LINES}>
    <Path d="M4 24C4 14 12 8 22 8S40 14 40 24Z" />
    <Path d="M22 8V24M22 8C15 11 12 17 12 24M22 8C29 11 32 17 32 24" />
    <Path d="M4 24V34H40V24M12 24V34M32 24V34M18 34V29H26V34" />
  </G>
))

export const FreeAccount = badge(outlines.account, 'azureRadiance', 0.75)
export const ConnectBooks = badge(outlines.linkVariant, 'rhino2')
export const StartBetting = badge(outlines.trendingUp, 'chateauGreen')
export const Disconnected = figure(outlines.linkVariantOff, 'dustyGray')
