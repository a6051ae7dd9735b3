import type { ImageSourcePropType } from 'react-native'

import ATPLogo from '@/assets/images/leagues/ATP.png'
import AfricaNationalCupLogo from '@/assets/images/leagues/AfricaNationalCup.png'
import BellatorLogo from '@/assets/images/leagues/Bellator.png'
import BoxingLogo from '@/assets/images/leagues/Boxing.png'
import BundesligaLogo from '@/assets/images/leagues/Bundesliga.png'
import CFLLogo from '@/assets/images/leagues/CFL.png'
import ConcacafGoldCupLogo from '@/assets/images/leagues/ConcacafGoldCup.png'
import CopaAmericaLogo from '@/assets/images/leagues/CopaAmerica.png'
import EmiratesFACUPLogo from '@/assets/images/leagues/EmiratesFACUP.png'
import EnglandChampionshipLogo from '@/assets/images/leagues/EnglandChampionship.png'
import FIFALogo from '@/assets/images/leagues/FIFA.png'
import FrenchLigue1Logo from '@/assets/images/leagues/FrenchLigue1.png'
import LaLigaLogo from '@/assets/images/leagues/LaLiga.png'
import MLBLogo from '@/assets/images/leagues/MLB.png'
import MLSLogo from '@/assets/images/leagues/MLS.png'
import MexicanLigaLogo from '@/assets/images/leagues/MexicanLiga.png'
import NBALogo from '@/assets/images/leagues/NBA.png'
import NCAABLogo from '@/assets/images/leagues/NCAAB.png'
import NCAAFLogo from '@/assets/images/leagues/NCAAF.png'
import NFLLogo from '@/assets/images/leagues/NFL.png'
import NHLLogo from '@/assets/images/leagues/NHL.png'
import OlympicsLogo from '@/assets/images/leagues/Olympics.png'
import PremierLeagueLogo from '@/assets/images/leagues/PremierLeague.png'
import SerieALogo from '@/assets/images/leagues/SerieA.png'
import UEFAChampionsLeagueLogo from '@/assets/images/leagues/UEFAChampionsLeague.png'
import UEFAEuropaLeagueLogo from '@/assets/images/leagues/UEFAEuropaLeague.png'
import UEFANationalLeagueLogo from '@/assets/images/leagues/UEFANationalLeague.png'
import UEFAWomensWorldCupLogo from '@/assets/images/leagues/UEFAWomensWorldCup.png'
import UFCLogo from '@/assets/images/leagues/UFC.png'
import UFLLogo from '@/assets/images/leagues/UFL.png'
import WNBALogo from '@/assets/images/leagues/WNBA.png'
import WTALogo from '@/assets/images/leagues/WTA.png'
import WomensWorldCupU20Logo from '@/assets/images/leagues/WomensWorldCupU20.png'
import {
  NFL,
  NBA,
  NHL,
  MLB,
  CFL,
  UFL,
  MLS,
  ATP,
  WTA,
  UFC,
  WNBA,
  NCAAB,
  NCAAF,
  BOXING,
  BELLATOR,
  LA_LIGA,
  SERIE_A,
  LIGUE_1,
  BUNDESLIGA,
  ENGLISH_PREMIER_LEAGUE,
  ENGLAND_CHAMPIONSHIP,
  ENGLISH_FA_CUP,
  MEXICAN_LIGA,
  UEFA_CHAMPIONS_LEAGUE,
  UEFA_EUROPA_LEAGUE,
  UEFA_NATIONS_LEAGUE,
  COPA_AMERICA,
  CONCACAF_GOLD_CUP,
  AFRICA_NATIONS_CUP,
  WOMENS_WORLD_CUP,
  WOMENS_WORLD_CUP_U20,
  OLYMPICS_MENS,
  OLYMPICS_WOMENS,
  FIFA,
  WORLD_CUP,
  WC_QUALIFICATION_CONMEBOL,
  WC_QUALIFICATION_UEFA,
  WC_QUALIFICATION_CAF,
  WC_QUALIFICATION_AFC,
  WC_QUALIFICATION_CONCACAF,
  WC_QUALIFICATION_OFC,
  FIFA_WORLD_CUP_PLAYOFF,
} from '@/rules/leagues'

/** Badges by league id. A league without one has no entry, and its place stays empty. */
export const LeagueLogos: Readonly<Record<string | number, ImageSourcePropType | undefined>> = {
  [NFL]: NFLLogo,
  [NBA]: NBALogo,
  [NHL]: NHLLogo,
  [MLB]: MLBLogo,
  [CFL]: CFLLogo,
  [UFL]: UFLLogo,
  [MLS]: MLSLogo,
  [ATP]: ATPLogo,
  [WTA]: WTALogo,
  [UFC]: UFCLogo,
  [WNBA]: WNBALogo,
  [NCAAB]: NCAABLogo,
  [NCAAF]: NCAAFLogo,
  [BOXING]: BoxingLogo,
  [BELLATOR]: BellatorLogo,
  [LA_LIGA]: LaLigaLogo,
  [SERIE_A]: SerieALogo,
  [LIGUE_1]: FrenchLigue1Logo,
  [BUNDESLIGA]: BundesligaLogo,
  [ENGLISH_PREMIER_LEAGUE]: PremierLeagueLogo,
  [ENGLAND_CHAMPIONSHIP]: EnglandChampionshipLogo,
  [ENGLISH_FA_CUP]: EmiratesFACUPLogo,
  [MEXICAN_LIGA]: MexicanLigaLogo,
  [UEFA_CHAMPIONS_LEAGUE]: UEFAChampionsLeagueLogo,
  [UEFA_EUROPA_LEAGUE]: UEFAEuropaLeagueLogo,
  [UEFA_NATIONS_LEAGUE]: UEFANationalLeagueLogo,
  [COPA_AMERICA]: CopaAmericaLogo,
  [CONCACAF_GOLD_CUP]: ConcacafGoldCupLogo,
  [AFRICA_NATIONS_CUP]: AfricaNationalCupLogo,
  [WOMENS_WORLD_CUP]: UEFAWomensWorldCupLogo,
  [WOMENS_WORLD_CUP_U20]: WomensWorldCupU20Logo,
  [OLYMPICS_MENS]: OlympicsLogo,
  [OLYMPICS_WOMENS]: OlympicsLogo,
  [FIFA]: FIFALogo,
  [WORLD_CUP]: FIFALogo,
  [WC_QUALIFICATION_CONMEBOL]: FIFALogo,
  [WC_QUALIFICATION_UEFA]: FIFALogo,
  [WC_QUALIFICATION_CAF]: FIFALogo,
  [WC_QUALIFICATION_AFC]: FIFALogo,
  [WC_QUALIFICATION_CONCACAF]: FIFALogo,
  [WC_QUALIFICATION_OFC]: FIFALogo,
  [FIFA_WORLD_CUP_PLAYOFF]: FIFALogo,
}
