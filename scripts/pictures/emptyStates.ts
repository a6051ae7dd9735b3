/*
 * Composes the pictures that the app shows where it has no events, injuries, information, plays or
 * predictions, as SVG markup and not yet as image files. Most are layered from the same parts: a
 * soft ground, the ball of a sport and a small plate with an icon. Boards of tactics and
 * prediction cards have layouts of their own. The exported records map file names to finished
 * drawings, all made once when the module loads, and the picture build turns each entry into a
 * PNG.
 */
import { ball, box, color, disc, figure, words, type Drawing, type SportFigure } from './drawing'

const WIDE = { width: 640, height: 360 }
/**
 * Centred across the picture: 235 plus half of 170 is 320, half of the width. The ball ends at
 * 250, a little above its shadow at 276.
 */
const CENTRE = { x: 235, y: 80, size: 170 }

/** A soft ground on which every empty state stands. */
const ground = [
  `<path fill="${color('pattensBlue')}" d="M96 190C96 88 196 30 312 34S548 82 552 182S452 318 318 318S96 292 96 190Z"/>`,
  disc(128, 84, 9, color('inchWorm')),
  disc(520, 70, 6, color('azureRadiance')),
  disc(566, 272, 11, color('sail')),
  disc(98, 268, 5, color('azureRadiance', 0.5)),
  `<ellipse cx="320" cy="276" rx="118" ry="11" fill="${color('rhino', 0.12)}"/>`,
].join('')

/** A white plate over the lower right of the ball that says what is missing. */
const plate = (icon: string, tint: string) =>
  [
    disc(402, 230, 47, color('pattensBlue')),
    disc(402, 230, 40, color('white')),
    figure(icon, tint, { x: 378, y: 206, size: 48 }),
  ].join('')

/**
 * Later shapes cover earlier ones, so the plate must follow the ball and the ball the ground.
 */
const emptyState = (sport: SportFigure, icon: string, tint: string, more = ''): Drawing => ({
  ...WIDE,
  shapes: ground + ball(sport, CENTRE) + plate(icon, tint) + more,
})

const noEvents = (sport: SportFigure) => emptyState(sport, 'calendar-remove', color('cinnabar'))
const noInjury = (sport: SportFigure) => emptyState(sport, 'bandage', color('chateauGreen'))
/**
 * The only empty state with words in it. Their baseline at 346 keeps them below the shadow and
 * just inside the height of 360.
 */
const noInformation = (sport: SportFigure) =>
  emptyState(
    sport,
    'newspaper-variant-outline',
    color('azureRadiance'),
    words('No information available', 320, 346, 25, color('tundora')),
  )

/**
 * The board spans 150 to 450 across and 70 to 266 down, with its middle line at 300. The ball
 * comes last because it lies over the lower right corner.
 */
const tactics = (sport: SportFigure): Drawing => {
  const ink = color('white', 0.9)
  const mark = (name: string, x: number, y: number, tint = ink) => figure(name, tint, { x, y, size: 26 })
  return {
    ...WIDE,
    shapes: [
      ground,
      box(150, 70, 300, 196, 18, color('rhino2')),
      `<path d="M300 70V266" stroke="${color('white', 0.35)}" stroke-width="4"/>`,
      `<circle cx="300" cy="168" r="34" fill="none" stroke="${color('white', 0.35)}" stroke-width="4"/>`,
      mark('close-thick', 182, 100),
      mark('close-thick', 188, 206),
      mark('circle-outline', 246, 124),
      mark('circle-outline', 372, 96),
      `<path d="M218 222C262 236 292 214 318 190S356 150 372 134" fill="none" stroke="${color('inchWorm')}" stroke-width="6" stroke-linecap="round" stroke-dasharray="14 12"/>`,
      ball(sport, { x: 388, y: 188, size: 104 }),
    ].join(''),
  }
}

/**
 * The keys become file names, as in `images/events/NoEventsNFL.png`, so renaming one renames the
 * picture that the app has to load.
 */
export const events: Record<string, Drawing> = {
  NoEventsNFL: noEvents('football'),
  NoEventsNBA: noEvents('basketball'),
  NoEventsNHL: noEvents('hockey'),
  NoEventsMLB: noEvents('baseball'),
  NoEventsSoccer: noEvents('soccer'),
  NoEventsTennis: noEvents('tennis'),
  NoEventsFighting: noEvents('fighting'),
  NoEventsToday: emptyState('calendar', 'sleep', color('rhino2')),
}

export const injuries: Record<string, Drawing> = {
  NoInjuryFootball: noInjury('football'),
  NoInjuryBasketball: noInjury('basketball'),
  NoInjuryHockey: noInjury('hockey'),
  NoInjuryBaseball: noInjury('baseball'),
  NoInjurySoccer: noInjury('soccer'),
  NoInjuryTennis: noInjury('tennis'),
  NoInjuryBoxing: noInjury('fighting'),
}

export const information: Record<string, Drawing> = {
  NoInfoFootball: noInformation('football'),
  NoInfoBasketball: noInformation('basketball'),
  NoInfoHockey: noInformation('hockey'),
  NoInfoBaseball: noInformation('baseball'),
  NoInfoSoccer: noInformation('soccer'),
}

/**
 * These land in the same folder as the scenes, so their names must differ from those too.
 */
export const plays: Record<string, Drawing> = {
  NoPlaysGeneric: tactics('football'),
  NoPlaysBasketball: tactics('basketball'),
}

/**
 * The event screen writes the date over a coming prediction, 160 points down and 50 or 190 points in, so the plate for
 * it lies there.
 */
function prediction(sport: SportFigure, dateOnRight: boolean, isComing: boolean): Drawing {
  // The plate starts 14 to the left of the date: 36 for a date at 50, 176 for one at 190. It
  // reaches from 133 to 187, which puts 160 in its middle.
  const plateX = dateOnRight ? 176 : 36
  // Half of the plate's width of 140, as `words` centres its text on the point given.
  const textX = plateX + 70
  // The ball, 132 wide, takes the other side. At 24 it ends at 156, before a plate at 176; at 198
  // it starts after a plate that ends at 176. The small disc and its icon share one centre, 112 to
  // the right of this value and 212 down.
  const figureX = dateOnRight ? 24 : 198
  // Lines stand 25 apart. Two of them, at 98 and 123, end above the plate; three, from 140 to 190,
  // fill the place where no plate is drawn.
  const heading = isComing ? ['Predictions', 'available on'] : ['Predictions', 'not available', 'for this game']
  const ink = color(isComing ? 'rhino' : 'raven')
  return {
    width: 353,
    height: 335,
    shapes: [
      box(8, 36, 337, 262, 22, color('pattensBlue')),
      `<path d="M30 262L96 226L150 242L214 196L268 214L326 160" fill="none" stroke="${color('azureRadiance', 0.18)}" stroke-width="9" stroke-linecap="round" stroke-linejoin="round"/>`,
      ball(sport, { x: figureX, y: 96, size: 132 }),
      disc(figureX + 112, 212, 27, color('white')),
      figure(isComing ? 'trending-up' : 'clock-outline', color(isComing ? 'chateauGreen' : 'cinnabar'), {
        x: figureX + 95,
        y: 195,
        size: 34,
      }),
      ...heading.map((text, index) => words(text, textX, (isComing ? 98 : 140) + index * 25, 20, ink)),
      isComing ? box(plateX, 133, 140, 54, 12, color('white')) : '',
    ].join(''),
  }
}

/**
 * The first flag must agree with where the event screen puts the date: football has it on the
 * left, the others on the right. Without a date the flag still decides the sides of ball and text.
 */
export const predictions: Record<string, Drawing> = {
  GamePredictions: prediction('football', false, true),
  GamePredictionsNBA: prediction('basketball', true, true),
  GamePredictionsMLB: prediction('baseball', true, true),
  GamePredictionsNHL: prediction('hockey', true, true),
  GamePredictionsAreNotAvailable: prediction('football', false, false),
  GamePredictionsAreNotAvailableNBA: prediction('basketball', true, false),
  GamePredictionsAreNotAvailableMLB: prediction('baseball', true, false),
  GamePredictionsAreNotAvailableNHL: prediction('hockey', true, false),
}
