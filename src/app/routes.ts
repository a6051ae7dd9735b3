import type { ComponentType } from 'react'
import type { RouteName } from '@/state/routes'
import * as screens from './screenRegistry'

/** The root stack, in order; the first route is shown first. Names are matched with their letter case. */
export const ROUTES = [
  ['splash', screens.Splash],
  ['home', screens.Home],
  ['dmca', screens.Dmca],
  ['logIn', screens.LogIn],
  ['event', screens.Event],
  ['logOut', screens.LogOut],
  ['delete', screens.Delete],
  ['line', screens.LineDetail],
  ['editBet', screens.EditBet],
  ['betCard', screens.BetCard],
  ['settings', screens.Settings],
  ['market', screens.MarketDetail],
  ['player', screens.PlayerDetail],
  ['termsOfUse', screens.TermsOfUse],
  ['FutureOdds', screens.FutureOdds],
  ['leaderboard', screens.Leaderboard],
  ['privacyPolicy', screens.PrivacyPolicy],
  ['booksOrganizer', screens.BooksOrganizer],
  ['validationCode', screens.ValidationCode],
  ['GenericFutureOdds', screens.GenericFutureOdds],
] as const satisfies readonly (readonly [RouteName, ComponentType<never>])[]
