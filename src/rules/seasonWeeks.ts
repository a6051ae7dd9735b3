import { NCAAF, NFL } from './leagues'

export interface SeasonWeek {
  name: string
  ord: number
  /** What ranks the week in picks requests; empty for weeks that are asked for by day. */
  idty: string
}

type Weeks = Record<string, SeasonWeek>

/** Numbered weeks "PREFIX first" to "PREFIX last", whose order and identity are the number plus a shift. */
function numberedWeeks(
  prefix: string,
  title: string,
  [first, last]: [number, number],
  ord: number,
  idty?: number,
): Weeks {
  const weeks: Weeks = {}
  for (let week = first; week <= last; week++) {
    weeks[`${prefix} ${week}`] = {
      name: `${title} ${week}`,
      ord: week + ord,
      idty: idty === undefined ? '' : String(week + idty),
    }
  }
  return weeks
}

/** The weeks of the leagues that play by week: league id, then the service's name of the week. */
export const seasonWeeks: Readonly<Record<string, Readonly<Record<string, SeasonWeek | undefined>> | undefined>> = {
  [NFL]: {
    'PRE Week 0': { name: 'HoF', ord: 0, idty: '' },
    ...numberedWeeks('PRE Week', 'PRE', [1, 4], 0),
    ...numberedWeeks('REG Week', 'Week', [1, 18], 4, 0),
    'PST Week 1': { name: 'Wild Card', ord: 23, idty: '19' },
    'PST Week 2': { name: 'Division', ord: 24, idty: '20' },
    'PST Week 3': { name: 'Conference', ord: 25, idty: '21' },
    'PST Week Pro Bowl': { name: 'Pro Bowl', ord: 26, idty: '22' },
    'PST Week 4': { name: 'Super Bowl', ord: 27, idty: '23' },
  },
  [NCAAF]: {
    ...numberedWeeks('REG Week', 'Week', [1, 16], -1, 0),
    'Week 16': { name: 'Week 16', ord: 15, idty: '16' },
    Bowls: { name: 'Bowls', ord: 16, idty: '17' },
    Playoffs: { name: 'Playoffs', ord: 17, idty: '' },
    'SWAC Championship': { name: 'Playoffs', ord: 18, idty: '' },
    'FCS I-AA Championship': { name: 'Playoffs', ord: 19, idty: '' },
    'National Championship': { name: 'Playoffs', ord: 20, idty: '' },
    'CFP National Championship': { name: 'Champ', ord: 21, idty: '18' },
    ...numberedWeeks('REG Week', 'Week', [21, 35], 1, -2),
  },
}
