import isEqual from 'lodash/isEqual'
import { memo } from 'react'
import { StyleSheet } from 'react-native'
import { isFinal, isInterrupted, isLive, isRetired, type EventGridRow, type ParticipantGridRow } from '@/rules'
import { PossessionIcon } from '@/ui/icons/PossessionIcon'
import { ParticipantLogo } from '@/ui/kit/ParticipantLogo'
import { PictureBox } from '@/ui/kit/PictureBox'
import { PlainView } from '@/ui/kit/PlainView'
import type { ColorName } from '@/ui/palette'
import { fs } from '@/ui/responsiveSize'
import * as testIds from '@/ui/testIds'
import { Text } from '@/ui/text'
import { Score } from '@/ui/theme'
import { rowStyles } from './rowStyles'

type ParticipantProps = ParticipantGridRow &
  Pick<EventGridRow, 'status' | 'spid'> & { isWinner?: boolean; isDraw?: boolean }

const NO_RECORD = '0-0'
const BADGE_HEIGHT = 20

/**
 * One side of a game with its price. Draws again when something of its own changed. Lists draw many of these while they
 * scroll, so nothing here has a box that it can do without.
 */
export const Participant = memo(function Participant(props: ParticipantProps) {
  const { status, isWinner, isDraw, liveLine, statisticValue, statisticType, teamInformation } = props
  const isBold = isFinal(status) || isLive(status) || isRetired(status) || isInterrupted(status)
  const isHighlighted = Boolean((isFinal(status) || isRetired(status)) && isWinner)
  const hasRecord = statisticValue !== '' && statisticValue !== NO_RECORD
  return (
    <PlainView style={rowStyles.participant}>
      {isDraw ? (
        <PlainView style={styles.noLogo} />
      ) : (
        <ParticipantLogo
          image={props.image}
          isHome={props.isHome}
          participant={props.participant}
          style={styles.logo}
          boxStyle={styles.logoBox}
        />
      )}
      <PlainView style={styles.names}>
        {isDraw && isHighlighted ? <Badge isBold isHighlighted text="Draw" /> : <Name {...props} />}
        {hasRecord && (
          <Text size={11} numberOfLines={1} testID={testIds.WLP_INFORMATION}>
            {statisticValue}
            {statisticType ? (
              <Text size={11} color="dustyGray" testID={testIds.STATISTIC_TYPE}>
                {` ${statisticType}`}
              </Text>
            ) : null}
          </Text>
        )}
      </PlainView>
      {teamInformation?.hasPossession && (
        <PlainView style={styles.possession}>
          <PossessionIcon {...teamInformation} />
        </PlainView>
      )}
      {isDraw && isBold ? null : (
        <Badge isBold={isBold} isHighlighted={isHighlighted} text={isBold ? props.score : props.consensus} />
      )}
      <Line {...props} isLiveLine={isLive(status) && Boolean(liveLine)} />
    </PlainView>
  )
}, isEqual)

function Name({ participant, teamRanking, pitcher }: ParticipantProps) {
  const names = Array.isArray(participant) ? participant : [{ name: participant, teamRanking }]
  return names.map(({ name, teamRanking: ranking }, index) => (
    <Text key={index} numberOfLines={1}>
      {ranking ? <Text bold color="dustyGray" testID={testIds.RANKING_NUMBER}>{`#${ranking} `}</Text> : null}
      <Text bold size={14} testID={testIds.PARTICIPANT_NAME}>
        {name}
      </Text>
      {pitcher && (
        <Text color="charcole" testID={testIds.PITCHER_INFO}>
          {pitcher.name ? ` ${pitcher.name}${pitcher.laterality ? ` (${pitcher.laterality})` : ''}` : ' Undecided'}
        </Text>
      )}
    </Text>
  ))
}

type BadgeProps = { text: string | number; isBold: boolean; isHighlighted: boolean }

/** The score, or before the game the share of bets. */
function Badge({ text, isBold, isHighlighted }: BadgeProps) {
  const content = (
    <Text
      bold={isBold}
      size={isBold ? 14 : 12}
      lineHeight={BADGE_HEIGHT}
      align="center"
      color={isBold ? 'black' : 'dustyGray'}
      testID={isBold ? testIds.SCORE_VALUE : testIds.CONSENSUS_VALUE}
      style={styles.badge}
    >
      {text}
    </Text>
  )
  if (!isHighlighted) return content
  return (
    <PictureBox source={Score} resizeMode="stretch" style={styles.badge}>
      {content}
    </PictureBox>
  )
}

function getLineColor(isLiveLine: boolean, isOffLine: boolean): ColorName {
  if (!isLiveLine) return 'black'
  return isOffLine ? 'dustyGray' : 'jungleGreen'
}

function Line({ isLiveLine, isOffLine, liveLine, bestLine, sportBook }: ParticipantProps & { isLiveLine: boolean }) {
  return (
    <PlainView style={styles.price}>
      <Text
        bold
        size={14}
        align="right"
        numberOfLines={1}
        adjustsFontSizeToFit
        color={getLineColor(isLiveLine, isOffLine)}
        testID={testIds.ODDS_VALUE}
      >
        {(isLiveLine ? liveLine : bestLine) || '-'}
      </Text>
      {!isLiveLine && sportBook ? (
        <Text
          size={10}
          color="dustyGray"
          align="right"
          numberOfLines={1}
          adjustsFontSizeToFit
          testID={testIds.SPORTSBOOK_NAME}
        >
          {sportBook}
        </Text>
      ) : null}
    </PlainView>
  )
}

const styles = StyleSheet.create({
  noLogo: { width: fs(35) },
  logoBox: { width: fs(35), justifyContent: 'center' },
  logo: { width: fs(26), height: fs(26), marginRight: fs(9) },
  names: { flex: 1, minWidth: 0 },
  possession: { width: fs(22) },
  badge: { width: fs(50), height: fs(BADGE_HEIGHT) },
  price: { width: fs(80) },
})
