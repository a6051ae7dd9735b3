// Every screen of the root stack by the name under which the route table asks for it.
import { NotBuilt } from './notBuilt'

export * from './userScreenRegistry'
export { BooksOrganizer } from '@/screens/account/booksOrganizer/BooksOrganizer'
export { LogIn } from '@/screens/account/logIn/LogIn'
export { LogOut } from '@/screens/account/logOut/LogOut'
export { BetCard } from '@/screens/bets/card/BetCard'
export { EditBet } from '@/screens/bets/edit/EditBet'
export { Event } from '@/screens/event/Event'
export { Home } from '@/screens/home/Home'
export { Leaderboard } from '@/screens/leaderboard/Leaderboard'
export * from '@/screens/legal/legalPages'
export { LineDetail } from '@/screens/line/LineDetail'
export { MarketDetail } from '@/screens/market/MarketDetail'
export { PlayerDetail } from '@/screens/player/PlayerDetail'
export { Settings } from '@/screens/account/settings/Settings'
export { ValidationCode } from '@/screens/account/validationCode/ValidationCode'
export { Splash } from './splash/Splash'

// The screens that don't exist yet. This list shrinks to nothing.
export { NotBuilt as FutureOdds, NotBuilt as GenericFutureOdds }
