/*
 * Assembles what an event's header shows: the pair of titles, the subtitle and the sides of the
 * scoreboard, together with the model that holds them. The functions don't call each other or
 * share state; each takes values already derived from the event and returns a piece that fits the
 * header model. The sport decides which source the subtitle has and whether time-outs are filled
 * in. Missing names end in an empty text, and a missing side is left out.
 */
import type { EventGroupRecord, Maybe } from 'corvane-data-formatter/wire'
import type { EventStateLabelProps } from './eventStateLabels'
import { getStartTimeText } from './eventStateLabels'
import { FINAL_STATUS, LIVE_OR_DELAYED_STATUS, RETIRED, UNKNOWN } from './eventStatus'
import type { WinnerFlags } from './finalScore'
import type { SidePicture } from './gameState/sidePictures'
import type { EventStatistic } from './gameState/types'
import { CUSTOM_LEAGUE_TITLES } from './leagues'
import type { ParticipantGridRow } from './participantGridRow'
import { seasonWeeks } from './seasonWeeks'
import { isFootball, isSoccer, isTennis, type IdInput } from './sports'

/** A live label's properties, or a plain text; `@/ui/event/eventState` draws either. */
export type EventTitle = EventStateLabelProps | string

export interface EventTitles {
  title: EventStateLabelProps
  summaryTitle: EventStateLabelProps
}

/**
 * Makes both titles from one set of properties. The title is the given object itself and the
 * summary a shallow copy with isSummary set, so nested values are shared and a change in place
 * would show in both.
 */
export const getTitles = (props: EventStateLabelProps): EventTitles => ({
  title: props,
  summaryTitle: { ...props, isSummary: true },
})

export interface ScoreboardParticipant extends Pick<
  ParticipantGridRow,
  'image' | 'isHome' | 'partid' | 'pitcher' | 'shortName' | 'participant' | 'finalPitchers' | 'abbreviatedName'
> {
  iconName: SidePicture | '' | false | undefined
  hasPossession: boolean
  /** The season's record. */
  statistic: string
  /** Used time-outs; American football only. */
  timeouts: Maybe<string>
  score: number | string
  useHighlight: boolean
}

export interface EventHeaderModel {
  title: EventTitle
  isLive: boolean
  subTitle: string
  statistic: EventStatistic
  tvStations: string
  isSoccer: boolean
  isTennis: boolean
  summaryTitle: EventTitle
  participants: ScoreboardParticipant[]
  status: Maybe<string>
  isFavorite: boolean
  showWatchOn: boolean
  displayState: string | undefined
}

/** The header before its event has loaded. */
export const DEFAULT_EVENT: EventHeaderModel = {
  title: '',
  isLive: false,
  subTitle: '',
  statistic: {},
  tvStations: '',
  isSoccer: false,
  isTennis: false,
  summaryTitle: '',
  participants: [],
  status: UNKNOWN,
  isFavorite: false,
  showWatchOn: false,
  displayState: 'Unknown',
}

interface SubTitleInput {
  dt?: Maybe<number>
  lid?: IdInput
  spid?: IdInput
  status?: Maybe<string>
  timezone?: Maybe<string>
  modalMode?: Maybe<boolean>
  eventGroup?: Maybe<Pick<EventGroupRecord, 'nam'>>
  leagueData?: Maybe<{ lid?: IdInput; nam?: Maybe<string> }>
}

/**
 * The checks run in order and the first match wins, so modal mode gives the start time for every
 * sport, tennis included. isFootball means American football here, as soccer has a check of its
 * own. Its subtitle is the name of the week, found by league id and then by the event group's
 * name, and it stays empty while the game is live or delayed. Other sports get an empty text.
 */
export function getSubTitle(input: SubTitleInput): string {
  const { dt, lid, spid, status, timezone, modalMode, eventGroup, leagueData } = input
  if (modalMode) return getStartTimeText(dt, timezone)
  if (isTennis(spid)) return eventGroup?.nam ?? ''
  if (isSoccer(spid)) return CUSTOM_LEAGUE_TITLES[String(leagueData?.lid)] ?? leagueData?.nam ?? ''
  if (LIVE_OR_DELAYED_STATUS.includes(status as string) || !isFootball(spid)) return ''
  return seasonWeeks[String(lid)]?.[eventGroup?.nam ?? '']?.name ?? ''
}

interface ScoreboardInput {
  spid?: IdInput
  top?: Maybe<ParticipantGridRow>
  bottom?: Maybe<ParticipantGridRow>
  status?: Maybe<string>
  statistic?: Maybe<EventStatistic>
  winner?: Maybe<WinnerFlags>
}

/** The two sides of the header's scoreboard, top first. */
export function getParticipants(input: ScoreboardInput): ScoreboardParticipant[] {
  const { spid, top, bottom, status, statistic, winner } = input
  // RETIRED is tested on its own because FINAL_STATUS leaves it out, yet a match that ended by
  // retirement can still have a winner to highlight.
  const isOver = status === RETIRED || FINAL_STATUS.includes(status as string)
  // Holds the winning row itself, which is compared by identity below. It is false while the event
  // isn't over and undefined on a draw, so no side is highlighted in either case.
  const highlighted = isOver && (winner?.topWins ? top : winner?.bottomWins ? bottom : undefined)
  const timeouts = isFootball(spid) ? statistic?.timeouts : undefined
  // A null or undefined side becomes an empty array, which flatMap drops. The result therefore has
  // two, one or no entries, and a lone bottom side moves to the first place.
  return [top, bottom]
    .flatMap((side) => side ?? [])
    .map((side) => ({
      image: side.image,
      isHome: side.isHome,
      partid: side.partid,
      pitcher: side.pitcher,
      iconName: side.teamInformation?.iconName,
      hasPossession: side.teamInformation?.hasPossession ?? false,
      shortName: side.shortName,
      participant: side.participant,
      finalPitchers: side.finalPitchers,
      abbreviatedName: side.abbreviatedName,
      statistic: side.statisticValue,
      timeouts: timeouts?.[String(side.partid)] ?? null,
      score: side.gameScore || side.score,
      useHighlight: side === highlighted,
    }))
}
