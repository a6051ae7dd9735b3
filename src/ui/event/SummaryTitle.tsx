/*
 * Puts a game's sides, scores and state into the small space of a folded header. The model decides
 * between two forms: a short one with both sides in a single line, and a long one with a line for
 * each side. Both show scores only for a live or final game and leave out the state title once it
 * is final.
 */
import { Fragment } from 'react'
import { StyleSheet, View } from 'react-native'
import { isFinal, LIVE_OR_FINAL_STATUS, type ScoreboardParticipant } from '@/rules'
import { Text } from '@/ui/text'
import { EventStateTitle } from './eventState'
import { hasLongSummary, isSummaryStacked, type SummaryModel } from './summary'

/** The score of a game for a header that has folded. */
export const SummaryTitle = ({ model }: { model: SummaryModel }) =>
  hasLongSummary(model) ? <LongSummary model={model} /> : <ShortSummary model={model} />

const hasScores = ({ status }: SummaryModel) => LIVE_OR_FINAL_STATUS.includes(status ?? '')

function ShortSummary({ model }: { model: SummaryModel }) {
  // A live game reads like "AAA 3 vs BBB 1", followed by " - " and the state. When stacked, the
  // state stands below the score, so the dash is dropped.
  const { participants, summaryTitle, status } = model
  const isStacked = isSummaryStacked(model)
  return (
    <View style={isStacked ? styles.stack : styles.row}>
      <Text size={14} color="white" numberOfLines={1} style={styles.score}>
        {participants.map(({ partid, shortName, score }, index) => (
          <Fragment key={partid}>
            {index > 0 && ' vs '}
            <Text bold size={14} color="white" spacing={1}>
              {shortName}
            </Text>
            {hasScores(model) && ` ${score}`}
          </Fragment>
        ))}
      </Text>
      {!isFinal(status) && summaryTitle !== '' && (
        <View style={[styles.row, styles.clock]}>
          {!isStacked && (
            <Text size={14} color="white">
              {' - '}
            </Text>
          )}
          <EventStateTitle title={summaryTitle} />
        </View>
      )}
    </View>
  )
}

/**
 * shortName only picks the branch; the text is then abbreviatedName. Without it the full name is
 * used, and a list of players is joined, as in "A / B".
 */
function toName({ shortName, abbreviatedName, participant }: ScoreboardParticipant): string {
  if (shortName) return abbreviatedName
  return Array.isArray(participant) ? participant.map(({ name }) => name).join(' / ') : participant
}

/**
 * Names and scores are two separate columns, so the scores line up however long the names are.
 * Both must go through the participants in the same order and at the same text size, or a score
 * would stand beside the wrong name.
 */
function LongSummary({ model }: { model: SummaryModel }) {
  const { participants, summaryTitle, status, isTennisDoubles } = model
  return (
    <View style={styles.row}>
      <View style={styles.names}>
        {participants.map((side) => (
          <Text key={side.partid} size={14} color="white" spacing={1} numberOfLines={1}>
            {toName(side)}
          </Text>
        ))}
      </View>
      {hasScores(model) && (
        <View>
          {participants.map(({ partid, score }) => (
            <Text key={partid} size={14} color="white" spacing={1}>
              {` ${score}`}
            </Text>
          ))}
        </View>
      )}
      <View style={styles.state}>
        {!isFinal(status) && !isTennisDoubles && <EventStateTitle title={summaryTitle} />}
      </View>
    </View>
  )
}

/**
 * In the long form the names may shrink, while the state takes the width that is left and keeps to
 * the right edge.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  stack: { height: '100%', justifyContent: 'center' },
  // Where there is no room for both the score stays whole.
  score: { flexShrink: 0 },
  clock: { flexShrink: 1, overflow: 'hidden' },
  names: { flexShrink: 1 },
  state: { flex: 1, alignItems: 'flex-end' },
})
