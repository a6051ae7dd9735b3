/*
 * Turns raw events into one team's schedule, split into sections by part of the season. Events
 * with an unnamed side are dropped, the rest are converted to the team's point of view and
 * collected by their group criteria. Each collection then gets a title and rank from its criteria,
 * its games are sorted by start, and the sections by rank. The isLeagueByWeeks flag decides both
 * what the criteria are and whether week names are filled in.
 */
import isEmpty from 'lodash/isEmpty'
import sortBy from 'lodash/sortBy'
import { MONTH_ABB_DAY } from '../core/constants/dateFormats'
import { formatStart } from '../core/dates'
import { isFinalStatus } from '../core/eventStatus'
import { appendIfMissing, formatTvChannels } from '../core/participantNames'
import { getFinalScores } from '../core/scores/finalScores'
import { validateArguments } from '../core/validation'
import { flag, list, number, record, recordArguments, text } from '../core/schema'
import type { EventRecord, Maybe, ParticipantRecord } from '../wire'

export interface ScheduleTeamInfo {
  partid: Maybe<number>
  tmid: Maybe<number>
  abbr: Maybe<string>
  logo: Maybe<string>
  name: string
}

export interface ScheduledEvent extends Pick<EventRecord, 'dt' | 'eid' | 'lid' | 'des'> {
  slug: EventRecord['slg']
  eventStatus: EventRecord['es']
  monthAndDate: string
  timeAndTimezone: string
  eventGroupName: Maybe<string>
  /** What the schedule's sections are made by. */
  eventGroupCriteria: Maybe<string>
  weekName: string
  currentTeamInfo: ScheduleTeamInfo
  opponentTeamInfo: ScheduleTeamInfo
  opponentSeparator: 'vs' | '@'
  isDrawScore: boolean
  didCurrentTeamWin: boolean
  /**
   * Empty while the game isn't final.
   */
  result: 'W' | 'L' | 'D' | ''
  eventScore: string
  tvChannel: string
}

export interface ScheduleSection {
  title: string
  /**
   * Rank of the section; lower numbers come first.
   */
  ord: number
  events: ScheduledEvent[]
}

export interface TeamScheduleArguments {
  tmid: number
  events: readonly EventRecord[]
  timezone: string
  /** Whether the league's events come by week, as in football. */
  isLeagueByWeeks: boolean
}

const TIME_WITH_ZONE_FORMAT = 'h:mm z'

/**
 * Keys are matched against the whole group name, with exact case, before any prefix is removed.
 */
const WEEK_SHORT_NAMES: Readonly<Record<string, string | undefined>> = {
  'PRE Week 0': 'HoF',
  'PST Week 1': 'WC',
  'PST Week 2': 'DIV',
  'PST Week 3': 'CONF',
  'PST Week Pro Bowl': 'PB',
  'PST Week 4': 'SP',
  Bowls: 'BOWLS',
  Playoffs: 'PO',
  'SWAC Championship': 'PO',
  'FCS I-AA Championship': 'PO',
  'National Championship': 'PO',
  'CFP National Championship': 'CHAMP',
}

/**
 * "REG Week 4" has no entry, so its prefix goes and "Week 4" remains after trimming. "PST Week 4"
 * is found in the table and becomes "SP" without reaching the replacement.
 */
const getWeekName = (groupName: string): string =>
  WEEK_SHORT_NAMES[groupName] ?? groupName.replace(/pre|reg|pst/gi, '').trimStart()

/** The latest phase of the season comes first. */
const PHASES = [
  { word: 'pre', title: 'Pre Season', ord: 3 },
  { word: 'reg', title: 'Regular Season', ord: 2 },
  { word: 'pst', title: 'Post Season', ord: 1 },
]
/**
 * Rank 0 sorts ahead of the post season's 1, so sections with unrecognised criteria come first.
 */
const UNKNOWN_PHASE = { title: 'Regular Season', ord: 0 }

/**
 * The word may stand anywhere in the lower-cased text, so the parent name "PRE" and the full name
 * "PRE Week 2" give the same phase. If several words occur, the first in PHASES wins.
 */
function getPhase(criteria: Maybe<string>): { title: string; ord: number } {
  const name = (criteria ?? '').toLowerCase()
  const { title, ord } = PHASES.find(({ word }) => name.includes(word)) ?? UNKNOWN_PHASE
  // Leaves out the word, which would otherwise be spread into the section.
  return { title, ord }
}

/**
 * Accepts a missing participant: its fields are then undefined and the name is built from two
 * empty strings.
 */
function toTeamInfo(participant: ParticipantRecord | undefined): ScheduleTeamInfo {
  const { tmid, abbr, imageurl, nam, nn } = participant?.source ?? {}
  return { partid: participant?.partid, tmid, abbr, logo: imageurl, name: appendIfMissing(nam ?? '', nn ?? '') }
}

const hasNamedParticipants = ({ participants }: EventRecord): boolean =>
  participants?.every(({ source }) => !isEmpty(source)) ?? false

/**
 * Both sides are passed in the team's order, so the score always reads own points first: 24 - 17
 * for the winner is 17 - 24 for the loser. A game that isn't final returns early and its scores
 * are not looked at.
 */
function getOutcome(event: EventRecord, team: Maybe<ParticipantRecord>, opponent: Maybe<ParticipantRecord>) {
  if (!isFinalStatus(event.es)) {
    return { isDrawScore: false, didCurrentTeamWin: false, result: '', eventScore: '-' } as const
  }
  const { scores, winner } = getFinalScores(event)
  // Without score rows the sums are 0, but a game that nobody reported didn't end 0 - 0.
  const isScored = !isEmpty(event.scores)
  const [score, opponentScore] = [team, opponent].map((side) => (isScored ? scores[side?.partid ?? NaN] : undefined))
  // Two undefined scores are equal as well, so a final game without score rows is a draw. The draw
  // is tested before the win when the result is chosen.
  const isDrawScore = score === opponentScore
  // The null check keeps a missing winner from matching a team that has no partid.
  const didCurrentTeamWin = winner != null && winner === team?.partid
  return {
    isDrawScore,
    didCurrentTeamWin,
    result: isDrawScore ? 'D' : didCurrentTeamWin ? 'W' : 'L',
    eventScore: `${score ?? ''} - ${opponentScore ?? ''}`,
  } as const
}

function toScheduledEvent(event: EventRecord, args: TeamScheduleArguments): ScheduledEvent {
  const { tmid, timezone, isLeagueByWeeks } = args
  const { dt, eid, lid, des, slg, es, tvs, eventGroup, participants } = event
  const team = participants?.find(({ source }) => source?.tmid === tmid)
  // The opponent is the first participant with another tmid.
  const opponent = participants?.find(({ source }) => source?.tmid !== tmid)
  return {
    dt,
    eid,
    lid,
    des,
    slug: slg,
    eventStatus: es,
    monthAndDate: formatStart(dt, timezone, MONTH_ABB_DAY),
    timeAndTimezone: formatStart(dt, timezone, TIME_WITH_ZONE_FORMAT),
    eventGroupName: eventGroup?.nam,
    eventGroupCriteria: isLeagueByWeeks ? eventGroup?.parentname : eventGroup?.nam,
    weekName: isLeagueByWeeks ? getWeekName(eventGroup?.nam ?? '') : '',
    currentTeamInfo: toTeamInfo(team),
    opponentTeamInfo: toTeamInfo(opponent),
    opponentSeparator: team?.ih ? 'vs' : '@',
    ...getOutcome(event, team, opponent),
    tvChannel: formatTvChannels(tvs),
  }
}

/** A team's games as that team sees them, in one section for each part of the season. */
export const getTeamScheduledEvents = validateArguments(
  recordArguments({
    tmid: number().required(),
    events: list([record()]).required(),
    timezone: text().required(),
    isLeagueByWeeks: flag().required(),
  }),
)((args: TeamScheduleArguments): ScheduleSection[] => {
  const gamesByCriteria = new Map<Maybe<string>, ScheduledEvent[]>()
  for (const event of args.events) {
    if (!hasNamedParticipants(event)) continue
    const game = toScheduledEvent(event, args)
    // Folds null into undefined, because a Map would otherwise keep the two kinds of missing
    // criteria as separate sections.
    const criteria = game.eventGroupCriteria ?? undefined
    const games = gamesByCriteria.get(criteria)
    if (games) games.push(game)
    else gamesByCriteria.set(criteria, [game])
  }
  const sections = Array.from(gamesByCriteria, ([criteria, games]) => ({
    ...getPhase(criteria),
    events: sortBy(games, 'dt'),
  }))
  // The sort is stable, so sections of equal rank stay in the order in which their first game
  // appeared. This happens without weeks, where "REG Week 4" and "REG Week 5" are two sections of
  // rank 2.
  return sortBy(sections, 'ord')
})
