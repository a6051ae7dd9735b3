/*
 * Draws the card of one predicted game and the grey card that holds its place. The card is given
 * ids, reads the event and its pick from the picks slice, and has the formatter turn both into
 * teams, scores and a sentence. Card and placeholder share one set of styles, so a row keeps its
 * height when the pick takes the placeholder's place.
 */
import { formatterBasicPicksEvent } from 'corvane-data-formatter'
import type { EventRecord } from 'corvane-data-formatter/wire'
import { StyleSheet } from 'react-native'
import { getSeasonFromEventGroup } from '@/rules'
import { useShownSelector } from '@/state/hooks'
import type { RootState } from '@/state/store'
import { StarredGame } from '@/ui/event/StarredGame'
import { PlainView } from '@/ui/kit/PlainView'
import { palette } from '@/ui/palette'
import { fs } from '@/ui/responsiveSize'
import * as testIds from '@/ui/testIds'
import { Text } from '@/ui/text'
import { CardDate, CardTeam, GreyBar, GreyDate, GreyTeam, toStar } from '../leagueTabKit/eventCardParts'
import { useCardEvent } from '../leagueTabKit/useCardEvent'
import { PickSentence } from './PickSentence'

type PickCardProps = {
  eid: number
  /**
   * The slice is keyed by league and then by event, so the card needs both ids to find its game.
   */
  lid: number
  timezone: string
  /**
   * Receives the record as the store holds it, not the formatted pick.
   */
  onPressEvent: (event: EventRecord) => void
}

/**
 * The keys under which a team's winLosePush is looked up for its record.
 */
type Phase = 'pre' | 'reg' | 'pst'

/** Nothing is predicted to end with nothing: the service leaves such scores out or writes zero. */
const toScore = (score: number): string => (score ? String(score) : '')

/** What a game is expected to end with, and what that means for a bet. */
export function PickCard({ eid, lid, timezone, onPressEvent }: PickCardProps) {
  // The league itself may be absent after the slice is cleared, hence the optional step before the
  // eid.
  const event = useCardEvent(({ picksScreen }) => picksScreen.eventsByLeague[lid]?.[eid])
  // Stays above the early return: React needs the same hooks in the same order on each render,
  // also when the event is gone. The pick may be undefined while the event is there.
  const picksStats = useShownSelector(({ picksScreen }: RootState) => picksScreen.picksByLeague[lid]?.[eid])
  // Its league's next load takes a game away that has left the store.
  if (!event) return <PlainView style={styles.card} />

  const pick = formatterBasicPicksEvent({ event, timezone, picksStats })
  const { topScore, bottomScore } = pick.predictedScores
  // Matched to the teams by position: topScore stands beside participant 0 and bottomScore beside
  // participant 1. A change in the order of participants would swap the scores.
  const scores = [topScore, bottomScore]
  // The cast checks nothing. A phase that winLosePush lacks gives undefined through the optional
  // step, and the team goes without a record.
  const phase = getSeasonFromEventGroup(event.eventGroup).toLowerCase() as Phase
  return (
    <StarredGame
      eid={eid}
      date={event.dt ?? 0}
      {...STAR}
      testID={testIds.concatIds(testIds.EVENT_CONTAINER, eid)}
      style={styles.card}
      onPress={() => onPressEvent(event)}
    >
      <PlainView style={styles.titles}>
        <CardDate day={pick.event.day} time={pick.event.time} />
        <PlainView style={styles.labels}>
          <Text size={11} align="center" color="scorpion" testID={testIds.SCORE_LABEL} style={styles.score}>
            Score
          </Text>
          <Text size={11} align="center" color="scorpion" testID={testIds.TOTAL_LABEL} style={styles.total}>
            Total
          </Text>
        </PlainView>
      </PlainView>
      <PlainView style={styles.body}>
        <PlainView style={styles.teams}>
          {pick.event.participants.map((team, place) => (
            <CardTeam
              key={team.partid ?? place}
              team={team}
              ranking={team.ranking}
              record={team.winLosePush[phase]?.label}
            >
              <Text size={14} align="center" testID={testIds.SCORE_VALUE} style={styles.score}>
                {toScore(scores[place])}
              </Text>
            </CardTeam>
          ))}
        </PlainView>
        <Text bold size={14} align="center" testID={testIds.TOTAL_VALUE} style={styles.total}>
          {toScore(pick.predictedScoresTotal)}
        </Text>
      </PlainView>
      <PlainView style={styles.line} />
      <PickSentence {...pick.picksInformation} />
    </StarredGame>
  )
}

/** A pick that loads, in the shape of its card. */
export function PickPlaceholder() {
  // A React element is only a description, so the same one can stand in both teams.
  const score = (
    <PlainView style={[styles.score, styles.centred]}>
      <GreyBar width="75%" />
    </PlainView>
  )
  return (
    <PlainView style={styles.card}>
      <PlainView style={styles.titles}>
        <GreyDate />
      </PlainView>
      <PlainView style={styles.body}>
        <PlainView style={styles.teams}>
          <GreyTeam>{score}</GreyTeam>
          <GreyTeam>{score}</GreyTeam>
        </PlainView>
        <PlainView style={[styles.total, styles.centred]}>
          <GreyBar width="75%" />
        </PlainView>
      </PlainView>
      <PlainView style={[styles.line, styles.grey]} />
      <PlainView style={[styles.sentence, styles.centred]}>
        <GreyBar width="75%" />
      </PlainView>
    </PlainView>
  )
}

/**
 * Shared by the labels and the values under them. Both take this width, which keeps the columns in
 * line.
 */
const COLUMN = fs(48)
/**
 * Rounded like the card's height, so that a row as a whole takes whole points: were fs to change
 * nothing, 190 + 2 × 6 = 202.
 */
const MARGIN = Math.round(fs(6))
const BORDER = 1
/**
 * Adds up the card's own insets, first the vertical and then the horizontal ones. Were fs to
 * change nothing, that is 6 + 1 + 5 = 12 and 16 + 1 + 10 = 27. Paddings and the side margin are
 * written out here again, so a change in styles.card has to be made here too.
 */
const STAR = toStar(MARGIN + BORDER + fs(5), fs(16) + BORDER + fs(10))

/**
 * The body takes the height that the fixed parts leave. With fs changing nothing, the placeholder
 * has 190 - 10 of padding - 2 of border - 28 - 1 - 40 = 109 for it.
 */
const styles = StyleSheet.create({
  card: {
    // Whole points: the list takes heights that differ by less for equal.
    height: Math.round(fs(190)),
    marginVertical: MARGIN,
    marginHorizontal: fs(16),
    paddingVertical: fs(5),
    paddingHorizontal: fs(10),
    borderWidth: BORDER,
    borderColor: palette.alto,
    borderRadius: fs(12),
    backgroundColor: palette.white,
  },
  titles: { height: fs(28), flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  labels: { flexDirection: 'row' },
  body: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  teams: { flex: 1, minWidth: 0, height: '100%', justifyContent: 'space-evenly' },
  score: { width: COLUMN },
  total: { width: COLUMN },
  centred: { alignItems: 'center' },
  line: { width: '95%', height: fs(1), alignSelf: 'center', backgroundColor: palette.inchWorm },
  grey: { backgroundColor: palette.mercury },
  sentence: { height: fs(40), justifyContent: 'center' },
})
