// Every screen of the root stack by the name under which the route table asks for it.
import { NotBuilt } from './notBuilt'

// The screens that don't exist yet. This list shrinks to nothing.
export {
  NotBuilt as BetCard,
  NotBuilt as BooksOrganizer,
  NotBuilt as Delete,
  NotBuilt as Dmca,
  NotBuilt as EditBet,
  NotBuilt as Event,
  NotBuilt as FutureOdds,
  NotBuilt as GenericFutureOdds,
  NotBuilt as Home,
  NotBuilt as Leaderboard,
  NotBuilt as LineDetail,
  NotBuilt as LogIn,
  NotBuilt as LogOut,
  NotBuilt as MarketDetail,
  NotBuilt as PlayerDetail,
  NotBuilt as PrivacyPolicy,
  NotBuilt as Settings,
  NotBuilt as Splash,
  NotBuilt as TermsOfUse,
  NotBuilt as ValidationCode,
}
