import { BASKETBALL, HOCKEY } from '@/rules'

/** The statistic group whose live rows are a sport's play-by-play. */
export const STATS_GROUP_BY_SPID: Readonly<Record<string, string>> = {
  [BASKETBALL]: 'txPlayByPlayBasketball',
  [HOCKEY]: 'txPlayByPlayHockey',
  DEFAULT: 'txPlayByPlay',
}

export const getPlayByPlayGroup = (spid?: number | null): string =>
  STATS_GROUP_BY_SPID[String(spid)] ?? STATS_GROUP_BY_SPID.DEFAULT
