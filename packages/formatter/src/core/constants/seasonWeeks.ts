import { NCAAF, NFL } from './leagueIds'

export interface SeasonGroup {
  name: string
  ord: number
}

type SeasonGroups = Record<string, SeasonGroup>

/** "REG Week 5" is shown as "Week 5"; the weeks take one position after the other, from `ord` on. */
function regularWeeks(first: number, last: number, ord: number): SeasonGroups {
  const weeks: SeasonGroups = {}
  for (let week = first; week <= last; week++) {
    weeks[`REG Week ${week}`] = { name: `Week ${week}`, ord: ord + week - first }
  }
  return weeks
}

/** Shown name and place of a season's event groups, by league id and the group's name as the service sends it. */
export const groupsByLeague: Readonly<Record<number, Readonly<SeasonGroups>>> = {
  [NFL]: {
    'PRE Week 0': { name: 'HoF', ord: 0 },
    'PRE Week 1': { name: 'PRE 1', ord: 1 },
    'PRE Week 2': { name: 'PRE 2', ord: 2 },
    'PRE Week 3': { name: 'PRE 3', ord: 3 },
    'PRE Week 4': { name: 'PRE 4', ord: 4 },
    ...regularWeeks(1, 18, 5),
    'PST Week 1': { name: 'Wild Card', ord: 23 },
    'PST Week 2': { name: 'Division', ord: 24 },
    'PST Week 3': { name: 'Conference', ord: 25 },
    'PST Week Pro Bowl': { name: 'Pro Bowl', ord: 26 },
    'PST Week 4': { name: 'Super Bowl', ord: 27 },
  },
  [NCAAF]: {
    ...regularWeeks(1, 15, 0),
    Bowls: { name: 'Bowls', ord: 16 },
    Playoffs: { name: 'Playoffs', ord: 17 },
    'SWAC Championship': { name: 'Playoffs', ord: 18 },
    'FCS I-AA Championship': { name: 'Playoffs', ord: 19 },
    'National Championship': { name: 'Playoffs', ord: 20 },
    'CFP National Championship': { name: 'Champ', ord: 21 },
    ...regularWeeks(21, 35, 22),
  },
}
