/* eslint-disable @typescript-eslint/no-require-imports -- an import would run every screen's modules at the start */
import type { ComponentType } from 'react'
import type { RouteName } from '@/state/routes'

/**
 * The root stack, in order; the first route is shown first. Names are matched with their letter case. A screen's
 * modules run when it is first asked for.
 */
export const ROUTES = [
  ['splash', () => require('./splash/Splash').Splash],
  ['home', () => require('@/screens/home/Home').Home],
  ['dmca', () => require('@/screens/legal/legalPages').Dmca],
  ['logIn', () => require('@/screens/account/logIn/LogIn').LogIn],
  ['event', () => require('@/screens/event/Event').Event],
  ['logOut', () => require('@/screens/account/logOut/LogOut').LogOut],
  ['delete', () => require('@/screens/account/delete/Delete').Delete],
  ['line', () => require('@/screens/line/LineDetail').LineDetail],
  ['editBet', () => require('@/screens/bets/edit/EditBet').EditBet],
  ['betCard', () => require('@/screens/bets/card/BetCard').BetCard],
  ['settings', () => require('@/screens/account/settings/Settings').Settings],
  ['market', () => require('@/screens/market/MarketDetail').MarketDetail],
  ['player', () => require('@/screens/player/PlayerDetail').PlayerDetail],
  ['termsOfUse', () => require('@/screens/legal/legalPages').TermsOfUse],
  ['FutureOdds', () => require('@/screens/futures/FutureOdds').FutureOdds],
  ['leaderboard', () => require('@/screens/leaderboard/Leaderboard').Leaderboard],
  ['privacyPolicy', () => require('@/screens/legal/legalPages').PrivacyPolicy],
  ['booksOrganizer', () => require('@/screens/account/booksOrganizer/BooksOrganizer').BooksOrganizer],
  ['validationCode', () => require('@/screens/account/validationCode/ValidationCode').ValidationCode],
  ['GenericFutureOdds', () => require('@/screens/futures/GenericFutureOdds').GenericFutureOdds],
] as const satisfies readonly (readonly [RouteName, () => ComponentType])[]
