import type { World } from '../world'
import { dayOf, startOfDay, yearOf } from './calendar'
import { leagues, NCAAF, NFL, type League } from './leagues'

export interface EventGroup {
  egid: number
  nam: string
  /** "PRE", "REG" or "PST". */
  phase: string
  firstDay: number
  /** Included. */
  lastDay: number
  /** Share of the league's teams that still play. */
  share: number
}

export interface Season {
  seid: number
  lid: number
  senam: string
  isCurrent: boolean
  groups: EventGroup[]
}

interface NamedWeek {
  egid: number
  nam: string
  phase: string
  share: number
}

const range = (from: number, to: number): number[] => Array.from({ length: to - from + 1 }, (_, index) => from + index)

// Weeks keep their ids from season to season; the app knows the first week of both leagues by its id.
const NFL_WEEKS: NamedWeek[] = [
  ...range(1, 3).map((week) => ({ egid: 5 + week, nam: `PRE Week ${week}`, phase: 'PRE', share: 1 })),
  ...range(1, 18).map((week) => ({ egid: 9 + week, nam: `REG Week ${week}`, phase: 'REG', share: 1 })),
  { egid: 28, nam: 'PST Week 1', phase: 'PST', share: 0.375 },
  { egid: 29, nam: 'PST Week 2', phase: 'PST', share: 0.25 },
  { egid: 30, nam: 'PST Week 3', phase: 'PST', share: 0.125 },
  { egid: 31, nam: 'PST Week Pro Bowl', phase: 'PST', share: 0.0625 },
  { egid: 32, nam: 'PST Week 4', phase: 'PST', share: 0.0625 },
]

const NCAAF_WEEKS: NamedWeek[] = [
  ...range(1, 16).map((week) => ({ egid: 32 + week, nam: `REG Week ${week}`, phase: 'REG', share: 1 })),
  { egid: 50, nam: 'Bowls', phase: 'PST', share: 0.4 },
  { egid: 51, nam: 'Playoffs', phase: 'PST', share: 0.06 },
  { egid: 52, nam: 'CFP National Championship', phase: 'PST', share: 0.014 },
]

const WEEKS: Record<number, { weeks: NamedWeek[]; current: string }> = {
  [NFL]: { weeks: NFL_WEEKS, current: 'REG Week 10' },
  [NCAAF]: { weeks: NCAAF_WEEKS, current: 'REG Week 9' },
}

// Above the first seasons for which the app asks a player's results.
const FIRST_SEID = 40_000
const SEIDS_PER_LEAGUE = 100

const seidOf = (league: League, year: number): number =>
  FIRST_SEID + league.index * SEIDS_PER_LEAGUE + (year % SEIDS_PER_LEAGUE)

/** A season's id tells its league. */
export const leagueOfSeason = (seid: number): League | undefined =>
  leagues[Math.floor((seid - FIRST_SEID) / SEIDS_PER_LEAGUE)]

const REGULAR_DAYS = 290
const YEAR_DAYS = 364
/** The day of a season on which today falls in leagues played day by day: teams have half of a season's usual games. */
const DAY_OF_SEASON = 62
const SEASONS = 4

/**
 * Whatever the real calendar says, every league is in the middle of its season today. Who meets whom on a date doesn't
 * depend on that: only the names of the weeks move along.
 */
export class Seasons {
  private readonly cache = new Map<string, Season[]>()

  constructor(private readonly world: World) {}

  /** The current season first, then the ones before it. */
  of(league: League): Season[] {
    const today = dayOf(this.world.now())
    const key = `${league.lid}-${league.isPlayedByWeeks ? weekOf(today) : today}`
    let seasons = this.cache.get(key)
    if (!seasons) {
      seasons = range(0, SEASONS - 1).map((back) => createSeason(league, today, back))
      this.cache.set(key, seasons)
    }
    return seasons
  }

  current(league: League): Season {
    return this.of(league)[0]
  }

  /** Days between two seasons belong to none. */
  find(league: League, day: number): { season: Season; group: EventGroup } | undefined {
    for (const season of this.of(league)) {
      const group = season.groups.find(({ firstDay, lastDay }) => day >= firstDay && day <= lastDay)
      if (group) return { season, group }
    }
    return undefined
  }
}

/** Football weeks begin on Tuesday. */
export const weekOf = (day: number): number => Math.floor((day + 2) / 7)
const firstDayOfWeek = (week: number): number => week * 7 - 2

function createSeason(league: League, today: number, back: number): Season {
  const groups = groupsOf(league, today, back)
  // Seasons are whole weeks apart, so two of them may begin in one calendar year.
  const year = yearOf(startOfDay(groupsOf(league, today, 0)[0].firstDay)) - back
  const senam = league.seasonSpansYears ? `${year}-${year + 1}` : String(year)
  return { seid: seidOf(league, year), lid: league.lid, senam, isCurrent: back === 0, groups }
}

function groupsOf(league: League, today: number, back: number): EventGroup[] {
  const named = WEEKS[league.lid]
  if (named) {
    const current = named.weeks.findIndex(({ nam }) => nam === named.current)
    const firstWeek = weekOf(today) - current - back * 52
    return named.weeks.map((week, index) => {
      const firstDay = firstDayOfWeek(firstWeek + index)
      return { ...week, firstDay, lastDay: firstDay + 6 }
    })
  }
  const firstDay = today - DAY_OF_SEASON - back * YEAR_DAYS
  const playoffs = firstDay + REGULAR_DAYS
  return [
    { egid: league.lid * 10 + 1, nam: 'REG', phase: 'REG', firstDay, lastDay: playoffs - 1, share: 1 },
    {
      egid: league.lid * 10 + 2,
      nam: 'PST',
      phase: 'PST',
      firstDay: playoffs,
      lastDay: firstDay + YEAR_DAYS - 1,
      share: 1,
    },
  ]
}
