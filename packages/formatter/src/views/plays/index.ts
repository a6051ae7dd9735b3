export { formatPlays, type PlaysView } from './formatPlays'
export {
  formatFootballDrives,
  type FootballDriveEntry,
  type FootballDrivesView,
  type QuarterDrives,
} from './footballDrives'
export { formatFootballPlayDetails, type FootballPlayDetail } from './footballPlayDetails'
export type { BaseballPlayEntry, BaseballPlaysView } from './baseballPlays'
export type { PeriodPlay, PeriodPlaysView } from './periodPlays'
