/*
 * Turns one play into the texts, logo and scores of its row. The play names its team by text,
 * which is matched against the two sides of the event, and the sport decides which label table,
 * description and score keys apply. Missing values become empty strings or 0, so the row can draw
 * them without checks.
 */
import { BASKETBALL_PLAY_LABELS, HOCKEY_PLAY_LABELS, SHOT_LOCATION_LABELS } from 'corvane-data-formatter/playLabels'
import { HOCKEY, HOCKEY_SHOOTOUT_PERIOD, NCAAB } from '@/rules'
import type { PlayEntity } from '@/state/plays/playEntity'
import type { PlaysEvent, PlaySide } from '../playsEvent'

interface ScoreLabel {
  key: string
  name: string
  score: number
}

interface PlayLabels {
  image: string
  isHome: boolean
  clock: string
  eventType: string
  description: string
  participantName: string
  scores: ScoreLabel[]
}

const readText = (value: unknown): string => (value ? String(value) : '')
const readLabel = (labels: Readonly<Record<string, string | undefined>>, code: unknown): string =>
  labels[readText(code)] ?? ''

/**
 * The test of `name` keeps a play without a team from matching a side whose own name is empty.
 */
const findSide = (sides: readonly PlaySide[], name: string): PlaySide | undefined =>
  sides.find(({ nn, participant }) => name && (nn === name || participant === name))

/**
 * Jersey 23, "A hit" and the area `inthepaint` give "#23 A hit in the paint". Without a known area
 * `trimEnd` takes away the joining space.
 */
function describeBasketballPlay(play: PlayEntity): string {
  const { player_jersey_number: jersey, description, location_action_area: area } = play
  const text = `${readText(description)} ${readLabel(SHOT_LOCATION_LABELS, area)}`.trimEnd()
  return jersey ? `#${readText(jersey)} ${text}` : text
}

/** The texts of one play's row. */
export function getPlayLabels(play: PlayEntity, { lid, spid, top, bottom }: PlaysEvent): PlayLabels {
  const sides = [top, bottom]
  const isHockey = spid === HOCKEY
  const participantName = readText(lid === NCAAB ? play.attribution_market : play.attribution_name)
  const side = findSide(sides, participantName)
  // A shootout has neither a clock nor a running score.
  const isShootout = isHockey && Number(play.period) === HOCKEY_SHOOTOUT_PERIOD
  // Hockey keys its scores by home and away, the other sports by the side's `nn` or else its
  // `participant`. A play without scores reads 0.
  const readScore = ({ isHome, nn, participant }: PlaySide): number =>
    (isHockey ? play.scores?.[isHome ? 'home' : 'away'] : (play.scores?.[nn] ?? play.scores?.[String(participant)])) ||
    0
  return {
    participantName,
    image: side?.image ?? '',
    isHome: side?.isHome ?? false,
    clock: isShootout ? '' : readText(play.clock),
    eventType: readLabel(isHockey ? HOCKEY_PLAY_LABELS : BASKETBALL_PLAY_LABELS, play.event_type),
    description: isHockey ? readText(play.description) : describeBasketballPlay(play),
    scores: isShootout
      ? []
      : sides.map((each) => ({
          key: each.isHome ? 'home' : 'away',
          name: each.abbreviatedName,
          score: readScore(each),
        })),
  }
}
