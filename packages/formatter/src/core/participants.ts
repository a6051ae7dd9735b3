/*
 * Puts an event's participants in display order and builds the view of each one. `getParticipants`
 * takes the order from `getOrderedParticipants`, then adds names, the season record and, for
 * baseball, the pitcher. Places matter throughout: a missing side keeps its place as undefined and
 * becomes an empty view. For totals the ids are replaced by those of Over and Under, while the
 * real ids move to `realpartid`.
 */
import type { Maybe, ParticipantRecord, StatisticRow } from '../wire'
import { DRAW, OVER_PARTID, UNDER_PARTID } from './constants/bettingOptions'
import { MLB } from './constants/leagueIds'
import { AMERICAN_ORDER } from './constants/oddsFormats'
import { GOLF, SPORTS_WITH_WORLD_SORTING } from './constants/sportIds'
import { getStartingPitcherInfo } from './gameState/baseball'
import { firstLetters, getInitial } from './initials'
import { isDrawMarket, isTotalsMarket, type MarketTypeLike } from './markets'
import { isMobile } from './screenSizes'
import { isBaseball, isSoccer } from './sports'
import { getRecord, sumRecords, type RecordParts, type WinLosePushRecord } from './statRows'

/** `realpartid` is set on the Over and Under that stand in for a total's two participants. */
export type OrderedParticipant = ParticipantRecord & { realpartid?: Maybe<number> }

/**
 * `spid` decides on golf, world order, draws and pitchers; `lid` matters only for names.
 */
export interface EventWithParticipants {
  lid?: Maybe<number>
  spid?: Maybe<number>
  /** A list, or a record keyed by partid. */
  participants?: Maybe<readonly ParticipantRecord[] | Readonly<Record<string, ParticipantRecord>>>
}

/**
 * Participants without a rotation go last. A finite number stands in for it because two infinities
 * would subtract to NaN, which is no usable comparison, while two equal numbers give 0.
 */
const byRotation = (a: ParticipantRecord, b: ParticipantRecord) =>
  Number(a.rot ?? Number.MAX_SAFE_INTEGER) - Number(b.rot ?? Number.MAX_SAFE_INTEGER)

/**
 * The new id must follow the spread, or the participant's own would overwrite it. A missing side
 * still gives an option, with `realpartid` undefined.
 */
const toTotalOption = (participant: Maybe<ParticipantRecord>, position: number): OrderedParticipant => ({
  ...participant,
  partid: position === 0 ? OVER_PARTID : UNDER_PARTID,
  realpartid: participant?.partid,
})

/** The participants in display order. The place of a missing home or away side stays undefined. */
export function getOrderedParticipants(
  event: Maybe<EventWithParticipants>,
  marketType?: Maybe<MarketTypeLike>,
  order: string = AMERICAN_ORDER,
): (OrderedParticipant | undefined)[] {
  // Gives a new array for a list as well as for a keyed record, so the sorting below leaves the
  // caller's list as it was.
  const participants = Object.values(event?.participants ?? [])
  if (!event || participants.length === 0) return []
  // Golf has a field of players instead of two sides, so it returns before sides and market type
  // are looked at.
  if (event.spid === GOLF) return participants.sort(byRotation)

  const home = participants.find(({ ih }) => ih === true)
  // Whoever is not marked as home can be the away side, even with `ih` missing. Only the first of
  // each kind is used, and further participants are left out.
  const away = participants.find(({ ih }) => ih !== true)
  // World sports put home first even when American order is asked for; any other order does so in
  // every sport.
  const isHomeFirst = order !== AMERICAN_ORDER || SPORTS_WITH_WORLD_SORTING.includes(event.spid ?? NaN)
  const pair = isHomeFirst ? [home, away] : [away, home]
  // The index from `map` decides the option: the first of the pair becomes Over. In American order
  // Over thus holds the away side's id in `realpartid`.
  if (isTotalsMarket(marketType)) return pair.map(toTotalOption)
  return isSoccer(event.spid) && isDrawMarket(marketType) ? [...pair, DRAW] : pair
}

export function getParticipantName(
  participant: Maybe<ParticipantRecord>,
  lid?: Maybe<number>,
  isShortPlayerName = false,
  isNameForced = false,
): string {
  const source = participant?.source
  if (!source) return ''
  // Stands before the pair and player branches, so in this league only `isNameForced` brings out a
  // full name.
  if (lid === MLB && !isNameForced) return source.abbr ?? ''
  if (source.participants) {
    const toName = ({ source: player }: ParticipantRecord) =>
      `${getInitial(player?.fn)} ${isShortPlayerName ? firstLetters(player?.lnam, 3) : (player?.lnam ?? '')}`
    return source.participants.map(toName).join(' / ')
  }
  // The first name decides: a record with only a last name is shown by `nam`.
  return source.fn ? `${source.fn} ${source.lnam ?? ''}` : (source.nam ?? '')
}

/**
 * The screen size matters only for a single player, whose last name is cut to three letters on
 * mobile. Pairs are always cut, and `isNameKept` affects only participants without a first name.
 */
export function getParticipantShortName(
  participant: Maybe<ParticipantRecord>,
  screenSize?: Maybe<string>,
  isNameKept = false,
): string {
  const source = participant?.source
  if (!source) return ''
  if (source.participants) {
    const toName = ({ source: player }: ParticipantRecord) =>
      `${getInitial(player?.fn)} ${firstLetters(player?.lnam, 3)}`
    return source.participants.map(toName).join('/')
  }
  if (source.fn) {
    return `${getInitial(source.fn)} ${isMobile(screenSize) ? firstLetters(source.lnam, 3) : (source.lnam ?? '')}`
  }
  // Empty texts are passed over within the short forms, so an empty `abbr` gives way to `sn` and
  // then to `nam`.
  return (isNameKept ? source.nam : source.abbr || source.sn || source.nam) ?? ''
}

export function getTennisNameForDoubles(
  pair: Maybe<{ participants?: Maybe<readonly ParticipantRecord[]> }>,
  isFull = false,
): string {
  const toName = ({ source }: ParticipantRecord) => {
    // Without a last name there is nothing to shorten, so the first name stays whole.
    if (!source?.lnam) return source?.fn ?? ''
    // The dots belong to the short form: "Rivers" becomes "Rive...", and with `isFull` it stays
    // "Rivers".
    return `${firstLetters(source.fn, 1)}. ${isFull ? source.lnam : `${firstLetters(source.lnam, 4)}...`}`
  }
  return (pair?.participants ?? []).map(toName).join(' / ')
}

export interface PlayerView {
  ranking: ParticipantRecord['tr']
  rotation: Maybe<number>
  partid: Maybe<number>
  nickName: Maybe<string>
  headshot: Maybe<string>
  name: string
  shortName: string
}

/** What lists, cards and tables show of one participant. */
export interface ParticipantView {
  sppil: Maybe<string>
  slg: Maybe<string>
  startingPitcher: ParticipantRecord['startingPitcher']
  isHome: Maybe<boolean>
  isFavorite: Maybe<boolean>
  ranking: ParticipantRecord['tr']
  rotation: Maybe<number>
  partid: Maybe<number>
  /**
   * Filled for totals only, where `partid` names the option instead of the participant.
   */
  realpartid: Maybe<number>
  nickName: Maybe<string>
  logo: Maybe<string>
  name: string
  shortName: string
  /** Null in every sport but baseball. */
  pitcher: ReturnType<typeof getStartingPitcherInfo> | null
  /** `pst` counts the regular season in. */
  winLosePush: { pre: WinLosePushRecord; reg: WinLosePushRecord; pst: WinLosePushRecord }
  /** Null for a participant that has not played. */
  record: Maybe<string>
  /**
   * Empty unless the source has nested participants, as a pair does.
   */
  players: PlayerView[]
}

/** The first win, lose and push row of each season part; the many other rows of a team are passed over. */
function findResultRows(rows: Maybe<readonly StatisticRow[]>) {
  // Each part starts as an empty object, so a season part without rows can still be counted.
  const results: Record<'pre' | 'reg' | 'pst', RecordParts> = { pre: {}, reg: {}, pst: {} }
  for (const row of rows ?? []) {
    const part =
      row.grp === 'wlp-result-reg'
        ? results.reg
        : row.grp === 'wlp-result-pst'
          ? results.pst
          : row.grp === 'wlp-result-pre'
            ? results.pre
            : undefined
    // The check on `stat` keeps other statistics of the same group out, and `??=` keeps the first
    // row: after a win row of 10, one of 99 changes nothing.
    if (part && (row.stat === 'win' || row.stat === 'lose' || row.stat === 'push')) part[row.stat] ??= row
  }
  return results
}

/**
 * Names are built with the default options, so the caller's screen size and short name flag do not
 * reach the players of a pair.
 */
const toPlayerView = (player: ParticipantRecord): PlayerView => ({
  ranking: player.tr,
  rotation: player.rot,
  partid: player.partid,
  nickName: player.source?.nn,
  headshot: player.source?.hsurl,
  name: getParticipantName(player),
  shortName: getParticipantShortName(player),
})

export function getParticipants(
  event: Maybe<EventWithParticipants>,
  marketType?: Maybe<MarketTypeLike>,
  order: string = AMERICAN_ORDER,
  isShortPlayerName = false,
  isNameForced = false,
  screenSize?: Maybe<string>,
): ParticipantView[] {
  // The default turns the undefined place of a missing side into an empty record, so both sides
  // keep their positions in the result.
  return getOrderedParticipants(event, marketType, order).map((participant = {}) => {
    const source = participant.source ?? {}
    const { pre, reg, pst } = findResultRows(source.statisticsByGroups)
    // The postseason is summed from the rows of both parts, not from finished labels: 10-5 and 1-1
    // give 11-6. The preseason stays apart.
    const winLosePush = { pre: getRecord(pre), reg: getRecord(reg), pst: sumRecords(reg, pst) }
    // `record` reads the combined label, so preseason results alone do not produce one.
    // `isShortPlayerName` and `isNameForced` shape only `name`, while the screen size shapes only
    // `shortName`.
    return {
      sppil: participant.sppil,
      slg: source.slg as Maybe<string>,
      startingPitcher: participant.startingPitcher,
      isHome: participant.ih,
      isFavorite: participant.isFavorite as Maybe<boolean>,
      ranking: participant.tr,
      rotation: participant.rot,
      partid: participant.partid,
      realpartid: participant.realpartid,
      nickName: source.nn,
      logo: source.imageurl,
      name: getParticipantName(participant, event?.lid, isShortPlayerName, isNameForced),
      shortName: getParticipantShortName(participant, screenSize),
      pitcher: isBaseball(event?.spid) ? getStartingPitcherInfo(participant) : null,
      winLosePush,
      record: winLosePush.pst.label === '0-0' ? null : winLosePush.pst.label,
      players: (source.participants ?? []).map(toPlayerView),
    }
  })
}
