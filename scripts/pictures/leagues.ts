import { ball, color, disc, figure, words, type Drawing, type SportFigure } from './drawing'
import type { ColorName } from '../../src/ui/colors'

const SIDE = 180

/** A league's badge of our own: its letters under the sport's figure, on its colour. */
function badge(letters: string, sport: SportFigure | 'trophy' | 'earth', ground: ColorName, rim: ColorName): Drawing {
  const size = letters.length > 4 ? 36 : letters.length > 3 ? 42 : 52
  const at = { x: 62, y: 22, size: 56 }
  return {
    width: SIDE,
    height: SIDE,
    shapes: [
      disc(90, 90, 88, color(rim)),
      disc(90, 90, 79, color(ground)),
      sport === 'trophy' || sport === 'earth' ? figure(sport, color('sunglow'), at) : ball(sport, at),
      words(letters, 90, 130, size, color('white')),
    ].join(''),
  }
}

export const leagues: Record<string, Drawing> = {
  NFL: badge('NFL', 'football', 'smalt', 'thunderbird'),
  NBA: badge('NBA', 'basketball', 'congressBlue', 'cinnabar'),
  NHL: badge('NHL', 'trophy', 'codGray', 'silver'),
  MLB: badge('MLB', 'baseball', 'guardsmanRed', 'smalt'),
  CFL: badge('CFL', 'football', 'mineShaft', 'cinnabar'),
  UFL: badge('UFL', 'football', 'rhino', 'corn'),
  MLS: badge('MLS', 'soccer', 'congressBlue', 'cinnabar'),
  ATP: badge('ATP', 'tennis', 'smalt', 'deepSkyBlue'),
  WTA: badge('WTA', 'tennis', 'rhino2', 'pistachio'),
  UFC: badge('UFC', 'fighting', 'codGray', 'cinnabar'),
  WNBA: badge('WNBA', 'basketball', 'mineShaft', 'blazeOrange'),
  NCAAB: badge('NCAAB', 'basketball', 'denim', 'rhino'),
  NCAAF: badge('NCAAF', 'football', 'rhino', 'denim'),
  Boxing: badge('BOX', 'fighting', 'rhino', 'corn'),
  Bellator: badge('BEL', 'fighting', 'capeCode', 'silver'),
  LaLiga: badge('LIGA', 'soccer', 'thunderbird', 'sunglow'),
  SerieA: badge('SER A', 'soccer', 'smalt', 'deepSkyBlue'),
  FrenchLigue1: badge('LIG 1', 'soccer', 'rhino', 'pistachio'),
  Bundesliga: badge('BUN', 'soccer', 'guardsmanRed', 'mineShaft'),
  PremierLeague: badge('EPL', 'soccer', 'chambray', 'anakiwa'),
  EnglandChampionship: badge('CHA', 'soccer', 'congressBlue', 'silver'),
  EmiratesFACUP: badge('FAC', 'trophy', 'cinnabar', 'smalt'),
  MexicanLiga: badge('MEX', 'soccer', 'camoGreen', 'cinnabar'),
  UEFAChampionsLeague: badge('UCL', 'trophy', 'ebony', 'royalBlue'),
  UEFAEuropaLeague: badge('UEL', 'trophy', 'codGray', 'orange'),
  UEFANationalLeague: badge('UNL', 'trophy', 'rhino2', 'turbo'),
  CopaAmerica: badge('COPA', 'trophy', 'denim', 'sunglow'),
  ConcacafGoldCup: badge('GOLD', 'trophy', 'congressBlue', 'corn'),
  AfricaNationalCup: badge('AFC', 'trophy', 'camoGreen', 'sunglow'),
  UEFAWomensWorldCup: badge('WWC', 'earth', 'chambray', 'deepSkyBlue'),
  WomensWorldCupU20: badge('W U20', 'earth', 'chambray', 'pistachio'),
  Olympics: badge('OLY', 'trophy', 'indigo', 'selectiveYellow'),
  FIFA: badge('WORLD', 'earth', 'smalt', 'corn'),
}
