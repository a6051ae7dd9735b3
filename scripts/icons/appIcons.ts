import { fill, GRID, line, material, place, polyline, ring, turn } from './outlines'

export type IconSource = {
  name: string
  code: number
  /** One outline for each shape, on the grid of 24 units. */
  paths: string[]
  /** Only for a glyph wider than the square, in units of the font. */
  width?: number
}

const chevronDown = polyline(
  [
    [2, 7],
    [12, 17],
    [22, 7],
  ],
  3,
)

const cross = [line([3, 3], [21, 21], 2.6), line([21, 3], [3, 21], 2.6)].join('')

const check = polyline(
  [
    [2.5, 12.5],
    [9, 19],
    [21.5, 5.5],
  ],
  3.2,
)

const handle = [line([2, 8.5], [22, 8.5], 2.4), line([2, 15.5], [22, 15.5], 2.4)].join('')

const REPORT_WIDTH = 1143

/** Screens and stored designs know these by code point, so the codes never change. */
const settled: IconSource[] = [
  { name: 'location', code: 59661, paths: [fill(material('map-marker-outline'))] },
  { name: 'icon-instagram', code: 59686, paths: [fill(material('instagram'))] },
  { name: 'icon-facebook', code: 59715, paths: [fill(material('facebook'))] },
  { name: 'no-impact', code: 59716, paths: [fill(material('check-circle-outline'))] },
  { name: 'poor', code: 59717, paths: [fill(material('alert-outline'))] },
  { name: 'severe', code: 59718, paths: [fill(material('alert-octagon'))] },
  { name: 'account', code: 59719, paths: [fill(material('account-circle-outline'))] },
  { name: 'connect', code: 59720, paths: [fill(material('link-variant'))] },
  {
    name: 'dollar-coin',
    code: 59721,
    paths: [ring([12, 12], 12, 2), place(material('currency-usd'), { x: 2.4, y: 2.4, scale: 0.8 })],
  },
  { name: 'manage-sportbooks', code: 59722, paths: [fill(material('book-cog-outline'))] },
  {
    name: 'report',
    code: 59723,
    width: REPORT_WIDTH,
    paths: [fill(material('bullhorn-outline'), (GRID * REPORT_WIDTH) / 1024)],
  },
  { name: 'home', code: 59724, paths: [fill(material('home-outline'))] },
  { name: 'arrows_sync', code: 59725, paths: [fill(material('sync'))] },
]

const FIRST_FREE_CODE = 0xea00

/** New glyphs go to the end: a glyph's place gives its code point. */
const drawn: Record<string, string[]> = {
  'icon-chevron-left': [turn(chevronDown, 90)],
  'icon-chevron-right': [turn(chevronDown, -90)],
  'icon-chevron-down': [chevronDown],
  'icon-chevron-up': [turn(chevronDown, 180)],
  'icon-close': [cross],
  'icon-check-selected': [check],
  'icon-check': [check],
  'icon-star-fill': [fill(material('star'))],
  'icon-star-empty': [fill(material('star-outline'))],
  'icon-search': [fill(material('magnify'))],
  'icon-calendar': [fill(material('calendar-month-outline'))],
  'icon-login': [fill(material('account-circle'))],
  'icon-megaphone': [fill(material('bullhorn'))],
  'icon-clock': [fill(material('clock-outline'))],
  'icon-twitter': [fill(material('twitter'))],
  'icon-modern-tv': [fill(material('television'))],
  'icon-location': [fill(material('map-marker'))],
  'icon-edit': [fill(material('pencil-outline'))],
  'icon-trash': [fill(material('trash-can-outline'))],
  'icon-hamburguer-double': [handle],
  'icon-arrow-home': [fill(material('arrow-right'))],
  'icon-no-weather': [fill(material('cloud-off-outline'))],
  'coach-question-mark': [fill(material('help-circle'))],
  format: [fill(material('plus-minus-variant'))],
  contactus: [fill(material('email-outline'))],
  logout: [fill(material('logout'))],
  betcard: [fill(material('clipboard-text-outline'))],
  risk: [fill(material('cash-multiple'))],
}

export const appIcons: IconSource[] = [
  ...settled,
  ...Object.entries(drawn).map(([name, paths], index) => ({ name, code: FIRST_FREE_CODE + index, paths })),
]
