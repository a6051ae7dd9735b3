/*
 * Puts a pick into one centred sentence, with the parts that vary in bold. The bold parts are
 * nested in a single outer text, so they wrap and shrink together with the words between them.
 */
import type { PicksEvent } from 'corvane-data-formatter'
import { StyleSheet } from 'react-native'
import { PlainView } from '@/ui/kit/PlainView'
import { fs } from '@/ui/responsiveSize'
import * as testIds from '@/ui/testIds'
import { Text } from '@/ui/text'

const Bold = ({ testID, children }: { testID?: string; children: string }) => (
  <Text bold size={14} testID={testID}>
    {children}
  </Text>
)

/** "Owls will Win, cover the Spread -3½ and the total will go Over 44½". */
export function PickSentence(pick: PicksEvent['picksInformation']) {
  // The flags choose the words. With isDraw and isNotCover both set, "Win, " drops out and "Owls
  // will not cover the Spread -3½" remains. A total of 'Push' reads "be a Push" and leaves its
  // line out; other results read "go Over 44½".
  const { winningParticipant = '', isDraw, isNotCover, avgSpreadLine, totalLineResult, avgTotalLine } = pick
  return (
    <PlainView style={styles.box}>
      <Text
        size={14}
        align="center"
        lineHeight={18}
        numberOfLines={2}
        adjustsFontSizeToFit
        testID={testIds.BOTTOM_TEXT_MARKETS_CONTAINER}
      >
        <Bold testID={testIds.WINNING_PARTICIPANT}>{winningParticipant}</Bold>
        {' will '}
        {!isDraw && <Bold>Win</Bold>}
        {!isDraw && ', '}
        {isNotCover && 'not '}
        {'cover the '}
        <Bold testID={testIds.AVG_SPREAD_LINE_VALUE}>{`Spread ${avgSpreadLine}`}</Bold>
        {' and the total will '}
        {totalLineResult === 'Push' ? 'be a ' : 'go '}
        <Bold testID={testIds.TOTAL_LINE_VALUE}>
          {totalLineResult === 'Push' ? 'Push' : `${totalLineResult} ${avgTotalLine}`}
        </Bold>
      </Text>
    </PlainView>
  )
}

const styles = StyleSheet.create({ box: { height: fs(40), justifyContent: 'center' } })
