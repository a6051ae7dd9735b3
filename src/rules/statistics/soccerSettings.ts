/*
 * Lists the soccer rows for the team statistics section. They read one group, have bars, and show
 * zero for a side without a cell.
 */
import { readNumber } from './statNumbers'
import { makeRows, WITH_BAR } from './settingRows'
import type { MatchedRows, StatisticSettingRow } from './statisticsInfo'

/**
 * Options are merged one level deep, so a row that sets its own emptyStat replaces this one whole
 * and must repeat barPercentage.
 */
const row = makeRows('event-participant', { ...WITH_BAR, emptyStat: { stat: 0, barPercentage: 0 } })

/**
 * Cuts the decimals off: 54.7 reads "54%". The bar still weighs the uncut value.
 */
const formatPossession = ([possession]: MatchedRows): string => `${Math.trunc(readNumber(possession))}%`

export const SOCCER_TEAM_STATS: StatisticSettingRow[] = [
  row('Ball Possession', ['ball_possession'], {
    getFormat: formatPossession,
    emptyStat: { stat: '0%', barPercentage: 0 },
  }),
  row('Shots on Target', ['shots_on_target']),
  row('Shots off Target', ['shots_off_target']),
  row('Shots Saved', ['shots_saved']),
  row('Fouls', ['fouls']),
  row('Yellow Cards', ['yellow_cards']),
  row('Red Cards', ['red_cards']),
  row('Offsides', ['offsides']),
  row('Free Kicks', ['free_kicks']),
  row('Corner Kicks', ['corner_kicks']),
  row('Throw-ins', ['throw_ins']),
]
