import type { Maybe, ParticipantRecord } from 'corvane-data-formatter/wire'
import {
  ATP,
  BASKETBALL,
  BUNDESLIGA,
  ENGLISH_PREMIER_LEAGUE,
  FOOTBALL,
  isSoccer,
  LA_LIGA,
  LIGUE_1,
  MLS,
  SERIE_A,
  TENNIS,
  UEFA_CHAMPIONS_LEAGUE,
  UEFA_EUROPA_LEAGUE,
  WNBA,
  WORLD_CUP,
  WTA,
} from '@/rules'
import { readRows } from '@/services/readEvents'

type Accounts = Readonly<Record<number | string, string[] | undefined>>

/** The leagues' own accounts, for games whose teams have none. */
export const SOCIAL_NETWORKS_BY_SPID: Readonly<Record<number, Accounts | undefined>> = {
  [FOOTBALL]: {
    [MLS]: ['@MLS'],
    [LA_LIGA]: ['@LaLigaEN'],
    [LIGUE_1]: ['@Ligue1_ENG'],
    [SERIE_A]: ['@SerieA_EN'],
    [WORLD_CUP]: ['@FIFAWorldCup'],
    [BUNDESLIGA]: ['@Bundesliga_EN'],
    [UEFA_EUROPA_LEAGUE]: ['@EuropaLeague'],
    [UEFA_CHAMPIONS_LEAGUE]: ['@ChampionsLeague'],
    [ENGLISH_PREMIER_LEAGUE]: ['@premierleague'],
    default: ['@FIFAWorldCup'],
  },
  [TENNIS]: { [ATP]: ['@atptour'], [WTA]: ['@WTA'] },
  [BASKETBALL]: { [WNBA]: ['@WNBA'] },
}

export function getTwitterAccount(lid: Maybe<number>, spid: Maybe<number>): string[] {
  const accounts = SOCIAL_NETWORKS_BY_SPID[spid ?? 0]
  return accounts?.[lid ?? ''] ?? (isSoccer(spid) ? accounts?.default : undefined) ?? []
}

const getOwnAccounts = (side: Maybe<ParticipantRecord>): string[] =>
  readRows(side?.source?.socialNetworks).flatMap(({ account, network }) =>
    network === 'twitter' && account ? [account] : [],
  )

type Game = { lid: Maybe<number>; spid: Maybe<number>; participants: Maybe<readonly ParticipantRecord[]> }

/** Whose posts a game shows, and the sides that they stand for. `participants` are in display order. */
export function toFeedAccounts({ lid, spid, participants }: Game) {
  const sides = participants ?? []
  const [secondPartid, firstPartid] = [...sides]
    .sort((a, b) => Number(Boolean(b.ih)) - Number(Boolean(a.ih)))
    .map(({ partid }) => partid)
  const [second, first] = [getOwnAccounts(sides[0]), getOwnAccounts(sides[1])]
  const hasOwn = first.length > 0 || second.length > 0
  return {
    firstPartid,
    secondPartid,
    ...(hasOwn ? { first, second } : { first: getTwitterAccount(lid, spid), second }),
  }
}
