/*
 * Turns the state of a game into the short label of its card, as styled parts of text. A table
 * picks the builder for the sport, and the builder returns its parts or an empty list when the
 * state says too little. That empty list is the signal for buildEventStateLabel to fall back to
 * the start time. The builders are pure and know the screen only through the context they are
 * given.
 */
import type { Maybe } from 'corvane-data-formatter/wire'
import { formatInZone } from '@/platform/zonedDates'
import { INTERRUPTED, LIVE_OR_DELAYED_STATUS } from './eventStatus'
import { soccerEndPeriods } from './gameState/soccerConstants'
import type { EventState, EventStateRecord } from './gameState/types'
import { EVENT_SUMMARY_SCREEN, LEAGUE_SCREEN } from './screenNames'
import { AM_FOOTBALL, BASEBALL, BASKETBALL, FOOTBALL, HOCKEY, TENNIS } from './sports'

/** All that the label of a card depends on. Plain values, so that equal labels compare equal. */
export interface EventStateLabelProps {
  spid?: Maybe<number>
  lid?: Maybe<number>
  es?: Maybe<string>
  dt?: Maybe<number>
  timezone?: Maybe<string>
  eventState?: EventState
  currentScreen?: Maybe<string>
  isSummary?: boolean
}

export interface LabelText {
  style: 'time' | 'inning' | 'spacer' | 'outs' | 'down'
  text: string
  bold?: boolean
}

/** A baseball diamond; a base is taken when its runner has a name. */
interface LabelDiamond extends Pick<EventStateRecord, 'onFirstBase' | 'onSecondBase' | 'onThirdBase'> {
  style: 'diamond'
}

interface EventStateLabel {
  /** The sport's live label stands in a row of its own, the start time and "GAME SUMMARY" alone. */
  isLiveLabel: boolean
  parts: (LabelText | LabelDiamond)[]
}

interface LabelContext {
  isLeagueScreen: boolean
  isSummary: boolean
}

type LabelBuilder = (state: EventStateRecord, context: LabelContext) => EventStateLabel['parts']

/**
 * Empty text yields no part at all rather than an empty one, which keeps the fallback to the start
 * time working.
 */
const boldTime = (text: string): LabelText[] => (text ? [{ style: 'time', text, bold: true }] : [])

/**
 * Looks for this exact spelling and replaces its first occurrence: "Overtime" with the time 3:12
 * reads "OT 3:12".
 */
const replaceOverTime = (period: unknown): string => String(period ?? '').replace('Overtime', 'OT')

const buildSoccerLabel: LabelBuilder = ({ matchClock, matchStatus }) => {
  const [minute] = (matchClock ?? '').split(':')
  // The clock decides whether there is a label: "67:12" reads 67', and "45:00" at halftime reads
  // "Halftime", but halftime without a clock gives nothing.
  return minute ? boldTime(soccerEndPeriods[matchStatus ?? ''] || `${minute}'`) : []
}

const buildTennisLabel: LabelBuilder = ({ period }) => boldTime(String(period ?? ''))

const buildPeriodLabel: LabelBuilder = ({ period, time }) => {
  const text = String(period ?? '')
  // With a time the period keeps its case; without one only halftime is put in capitals.
  if (time) return boldTime(`${replaceOverTime(text)} ${time}`)
  return boldTime(text.toUpperCase() === 'HALFTIME' ? 'HALFTIME' : text)
}

const buildFootballLabel: LabelBuilder = ({ period, time, gameState, yard }, { isLeagueScreen, isSummary }) => {
  // Without this check the text below would be a lone blank, which counts as a part and would hide
  // the start time.
  if (!period && !time) return []
  const text = `${replaceOverTime(period)} ${time ?? ''}`
  if (isSummary) return boldTime(text)
  // The yard is added only to a known down: "3rd & 7" and "KC 42" read "3rd & 7 at KC 42", and a
  // yard alone is dropped.
  const down = gameState && yard ? `${gameState} at ${yard}` : gameState
  const parts: LabelText[] = [{ style: 'time', text }]
  // At halftime a down left over in the state is not shown.
  if (!down || period === 'HALFTIME') return parts
  if (!isLeagueScreen) parts.push({ style: 'spacer', text: ' - ' })
  return [...parts, { style: 'down', text: down, bold: true }]
}

const buildBaseballLabel: LabelBuilder = (state, { isLeagueScreen, isSummary }) => {
  const { eventTime, outs, onFirstBase, onSecondBase, onThirdBase } = state
  // "TOP 5th" reads "Top 5".
  const inning = (eventTime ?? '')
    .slice(0, -2)
    .toLowerCase()
    .replace(/^./, (letter) => letter.toUpperCase())
  // Cutting two characters leaves nothing of a missing or very short text, and the start time is
  // shown instead.
  if (!inning) return []
  if (isSummary) return [{ style: 'inning', text: inning }]
  // An outs value of "0" is text and reads " 0 Outs"; a missing one leaves a single blank.
  return [
    { style: 'inning', text: `${inning} ` },
    isLeagueScreen
      ? { style: 'diamond', onFirstBase, onSecondBase, onThirdBase }
      : { style: 'spacer', text: '-', bold: true },
    { style: 'outs', text: outs ? ` ${outs} Outs` : ' ', bold: true },
  ]
}

/**
 * A sport that is not listed here gets no label, not even a start time.
 */
const BUILDER_BY_SPID: Readonly<Record<string, LabelBuilder | undefined>> = {
  [HOCKEY]: buildPeriodLabel,
  [BASKETBALL]: buildPeriodLabel,
  [TENNIS]: buildTennisLabel,
  [FOOTBALL]: buildSoccerLabel,
  [BASEBALL]: buildBaseballLabel,
  [AM_FOOTBALL]: buildFootballLabel,
}

/** Weekday and time of the start, in capitals. */
export const getStartTimeText = (dt?: Maybe<number>, timezone?: Maybe<string>): string =>
  dt ? formatInZone(dt, 'ddd LT', timezone).toUpperCase() : ''

/** Where a game stands, else when it starts. Nothing for sports without a label. */
export function buildEventStateLabel(props: EventStateLabelProps): EventStateLabel | undefined {
  const { spid, es, dt, timezone, eventState, currentScreen, isSummary = false } = props
  const buildLabel = BUILDER_BY_SPID[String(spid)]
  if (!buildLabel) return undefined
  // Stands before the look at the status, so the summary screen reads the same for a live and a
  // scheduled game.
  if (currentScreen === EVENT_SUMMARY_SCREEN) return { isLiveLabel: false, parts: boldTime('GAME SUMMARY') }

  const isLeagueScreen = currentScreen === LEAGUE_SCREEN
  // The state may be an empty string, which is skipped here even when the status is live.
  if (eventState && (LIVE_OR_DELAYED_STATUS.includes(es as string) || es === INTERRUPTED)) {
    const parts = buildLabel(eventState, { isLeagueScreen, isSummary })
    if (parts.length) return { isLiveLabel: true, parts }
  }
  // On the leagues screen the label exists but has no parts, which differs from the undefined of a
  // sport without one.
  return { isLiveLabel: false, parts: isLeagueScreen ? [] : boldTime(getStartTimeText(dt, timezone)) }
}
