/*
 * Holds the depth chart layouts by league: titles and position order for each role, and statistic
 * columns for each position. The role and position keys must match those in the incoming data,
 * since they are looked up by exact text. Position order also decides the columns on wide screens,
 * where neighbours alternate between left and right.
 */
import { NBA, NCAAF, NFL, NHL } from '../../core/constants/leagueIds'

interface DepthChartLayout {
  /** Title and order of the positions by role. */
  roles: Readonly<Record<string, { title: string; positions: readonly string[] } | undefined>>
  /** Statistic columns by position. */
  statistics: Readonly<Record<string, readonly string[] | undefined>>
}

/**
 * Gives several positions the same columns. They share one array, which the readonly types keep
 * from being changed through the layout.
 */
const forPositions = (positions: readonly string[], columns: readonly string[]) =>
  Object.fromEntries(positions.map((position) => [position, columns]))

/**
 * The lists may name more positions than a team fills, such as DEFENSIVE_END beside LEFT_END and
 * RIGHT_END, because positions without players are skipped. HOLDER and LONG_SNAPPER have an order
 * but no statistics, so they show no columns.
 */
const FOOTBALL: DepthChartLayout = {
  roles: {
    OFFENSE: {
      title: 'OFFENSE DEPTH CHART',
      positions: [
        'QUARTERBACK',
        'RUNNING_BACK',
        'WIDE_RECEIVER',
        'TIGHT_END',
        'LEFT_TACKLE',
        'LEFT_GUARD',
        'CENTER',
        'RIGHT_GUARD',
        'RIGHT_TACKLE',
      ],
    },
    DEFENSE: {
      title: 'DEFENSE DEPTH CHART',
      positions: [
        'DEFENSIVE_END',
        'LEFT_END',
        'RIGHT_END',
        'DEFENSIVE_TACKLE',
        'LINEBACKER',
        'CORNERBACK',
        'LEFT_CORNERBACK',
        'RIGHT_CORNERBACK',
        'SAFETY',
      ],
    },
    SPECIAL: {
      title: 'SPECIAL TEAMS DEPTH CHART',
      positions: ['KICKER', 'KICK_RETURNER', 'PUNTER', 'PUNT_RETURNER', 'HOLDER', 'LONG_SNAPPER'],
    },
  },
  statistics: {
    ...forPositions(['CENTER', 'LEFT_GUARD', 'RIGHT_GUARD', 'LEFT_TACKLE', 'RIGHT_TACKLE'], ['GS', 'G', 'P', 'PY']),
    ...forPositions(['TIGHT_END', 'WIDE_RECEIVER'], ['REC', 'YDS', 'TD', 'AVG']),
    ...forPositions(['QUARTERBACK'], ['CP/ATT', 'YDS', 'TD', 'INT']),
    ...forPositions(['RUNNING_BACK'], ['CAR', 'YDS', 'TD', 'AVG']),
    ...forPositions(
      ['LEFT_END', 'RIGHT_END', 'LINEBACKER', 'DEFENSIVE_END', 'DEFENSIVE_TACKLE'],
      ['T-A', 'SACK', 'TFL', 'TD'],
    ),
    ...forPositions(['SAFETY', 'CORNERBACK', 'LEFT_CORNERBACK', 'RIGHT_CORNERBACK'], ['INT', 'YDS', 'PD', 'TD']),
    ...forPositions(['KICKER'], ['FG', 'LONG', 'XP', 'PTS']),
    ...forPositions(['PUNTER'], ['PUNTS', 'AVG', 'I20', 'LONG']),
    ...forPositions(['KICK_RETURNER', 'PUNT_RETURNER'], ['RET', 'AVG', 'TD', 'LONG']),
  },
}

/**
 * With all six positions filled, LEFT_WING, RIGHT_WING and RIGHT_DEFENSE land on the left, the
 * others on the right. CENTER also occurs in the football and basketball layouts with other
 * columns, so statistics have to stay separate for each sport.
 */
const HOCKEY: DepthChartLayout = {
  roles: {
    POSITIONS: {
      title: 'DEPTH CHART',
      positions: ['LEFT_WING', 'CENTER', 'RIGHT_WING', 'LEFT_DEFENSE', 'RIGHT_DEFENSE', 'GOALTENDER'],
    },
  },
  statistics: {
    ...forPositions(['LEFT_WING', 'CENTER', 'RIGHT_WING', 'LEFT_DEFENSE', 'RIGHT_DEFENSE'], ['GP', 'G', 'A']),
    ...forPositions(['GOALTENDER'], ['GP', 'W', 'L']),
  },
}

/**
 * The column texts are shown to the user as they are written here, since each key doubles as its
 * label.
 */
const BASKETBALL: DepthChartLayout = {
  roles: {
    POSITIONS: {
      title: 'DEPTH CHART',
      positions: ['POINT_GUARD', 'SHOOTING_GUARD', 'SMALL_FORWARD', 'POWER_FORWARD', 'CENTER'],
    },
  },
  statistics: {
    ...forPositions(
      ['CENTER', 'POINT_GUARD', 'POWER_FORWARD', 'SHOOTING_GUARD', 'SMALL_FORWARD'],
      ['PTS', 'ASS', 'REB'],
    ),
  },
}

/**
 * Both football leagues share one layout object, so a change to it affects both. A league that
 * isn't listed gives undefined, which toRole handles with its defaults.
 */
export const DEPTH_CHART_LAYOUTS: Readonly<Record<number, DepthChartLayout | undefined>> = {
  [NFL]: FOOTBALL,
  [NCAAF]: FOOTBALL,
  [NHL]: HOCKEY,
  [NBA]: BASKETBALL,
}
