// What screens are built from. Modules of this floor import the files.
export { Footer, FOOTER_HEIGHT } from './account/Footer'
export { Calendar } from './calendar'
export {
  ButtonList,
  Headshot,
  LeagueIcon,
  LineBox,
  Link,
  List,
  Loading,
  LoadingContent,
  Paginator,
  ProgressBar,
  RegionModal,
  Report,
  SwipeModal,
  Switch,
} from './controls'
export { StatsContainer } from './event/StatsContainer'
// These three show what the store holds; their namesakes beside them take what they show.
export { BettingResults } from './event/stored/BettingResults'
export { TeamStatistics } from './event/stored/TeamStatistics'
export { TopPerformers } from './event/stored/TopPerformers'
export { PlayerStatistics } from './event/statistics/players/PlayerStatistics'
export { InjuryDetailModal } from './event/injuryDetail/InjuryDetailModal'
export { NoInjuriesImage } from './event/NoInjuriesImage'
export { EventHeader } from './event/EventHeader'
export { Scoreboard } from './event/scoreboard/Scoreboard'
export {
  AppScrollView,
  EventScreenView,
  FormView,
  Header,
  LeaderBoardScreenView,
  toUserScreenView,
  UserScreenView,
} from './frames'
export { Selector, SelectorWithArrow } from './hocs/selector'
export { Icon, WeatherIcon } from './icons'
export { AnimatedView } from './kit/AnimatedView'
export { BaseballDiamondIcon } from './kit/BaseballDiamondIcon'
export { ErrorBoundary } from './kit/ErrorBoundary'
export { FlatListSlider } from './kit/FlatListSlider'
export { GetABookBanner } from './kit/GetABookBanner'
export { KeyboardHandler } from './kit/KeyboardHandler'
export { MatchupTable } from './kit/MatchupTable'
export { ModalContent } from './kit/ModalContent'
export { NewParticipantLogo } from './kit/NewParticipantLogo'
export { NoEventsImage } from './kit/NoEventsImage'
export { PaginationTabs } from './kit/PaginationTabs'
export { ParticipantLogo } from './kit/ParticipantLogo'
export { ParticipantsLabel } from './kit/ParticipantsLabel'
export { PlayerHeadshot } from './kit/PlayerHeadshot'
export { SearchSetting } from './kit/SearchSetting'
export { SportsbookImage } from './kit/SportsbookImage'
export { SportsbookSelector } from './kit/SportsbookSelector'
export { TextInputMessage } from './kit/TextInputMessage'
export { TitleWithParticipants } from './kit/TitleWithParticipants'
export { HomeBoard, LeaderBoard } from './leaderboard'
