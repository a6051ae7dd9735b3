/*
 * Maps a screen's ID to the text of the header's title line, filling in the league label where the
 * wording has one.
 */
import { TODAY } from '@/rules'

type TitleParts = { label?: string; selectedID?: string | number }

const TITLES: Record<string, (parts: Required<TitleParts>) => string> = {
  Odds: ({ label }) => `${label} ODDS, LINES AND LIVE SCORES`,
  // On TODAY the label goes together with its space, leaving "EXPERT PICKS & PREDICTIONS".
  Picks: ({ label, selectedID }) => `${selectedID === TODAY ? '' : `${label} `}EXPERT PICKS & PREDICTIONS`,
  Standings: ({ label }) => `${label} ATS STANDINGS AND TRENDS`,
  Injuries: ({ label }) => `TODAY'S ${label} INJURY REPORT`,
  Weather: ({ label }) => `TODAY'S ${label} WEATHER REPORT`,
  Futures: ({ label }) => `${label} FUTURES BETTING ODDS`,
  Rankings: ({ label }) => `${label} POWER RANKINGS`,
  Leaderboard: () => 'TAVRIX BET TRACKING',
}

/** The header's title line; empty for a screen without one. */
export function getHeaderTitle(screenID: string | undefined, { label = '', selectedID = '' }: TitleParts): string {
  // The own-property check keeps an inherited name such as 'toString' from passing as a screen.
  if (!screenID || !Object.hasOwn(TITLES, screenID)) return ''
  return TITLES[screenID]({ label, selectedID })
}
