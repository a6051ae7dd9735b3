import type { InjuryReport } from 'corvane-data-formatter'
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { Headshot } from '@/ui/controls/Headshot'
import { Touchable } from '@/ui/controls/Touchable'
import { palette, type ColorName } from '@/ui/palette'
import { fs } from '@/ui/responsiveSize'
import { PLAYER_CONTAINER } from '@/ui/testIds'
import { Text } from '@/ui/text'
import { GreyBar } from '../leagueTabKit/eventCardParts'

type InjuredPlayerProps = { report: InjuryReport; isLast: boolean; onOpen: (report: InjuryReport) => void }

// A browser makes one of several plain blanks.
const BAR = '\u00a0\u00a0\u00a0|\u00a0\u00a0\u00a0'

/**
 * Pushes its two children to opposite ends. The styles `start` and `end` settle who gives way when
 * room is short.
 */
const Line = ({ children }: { children: ReactNode }) => <View style={styles.line}>{children}</View>

export function InjuredPlayer({ report, isLast, onOpen }: InjuredPlayerProps) {
  const { playerName, playerLastName, playerStatus, statusColor, shortReturnDate, teamName, positionName } = report
  // A long name is cut to one line before the status or return date loses any width, because
  // `start` may shrink and `end` may not. The bar is drawn on the same condition as the position,
  // so a report without a position ends at the team name with no dangling bar.
  return (
    <>
      <Touchable testID={PLAYER_CONTAINER} style={styles.row} onPress={() => onOpen(report)}>
        <View style={styles.headshot}>
          <Headshot size={44} image={report.playerImage} highlight={report.isHighestPriority} />
        </View>
        <View style={styles.lines}>
          <Line>
            <Text size={14} numberOfLines={1} style={styles.start}>
              {playerName}
            </Text>
            <Text bold color={statusColor as ColorName} style={styles.end}>
              {playerStatus}
            </Text>
          </Line>
          <Line>
            <Text bold size={14} textTransform="uppercase" numberOfLines={1} style={styles.start}>
              {playerLastName}
            </Text>
            {shortReturnDate ? <Text style={styles.end}>{`Est. Return ${shortReturnDate}`}</Text> : null}
          </Line>
          <Text numberOfLines={1}>
            {teamName}
            {positionName ? <Text color="dustyGray">{BAR}</Text> : null}
            {positionName ? <Text color="scorpion">{positionName}</Text> : null}
          </Text>
        </View>
      </Touchable>
      {!isLast && <View style={styles.separator} />}
    </>
  )
}

/**
 * Takes no separator and no press handler; the bar widths differ so that the shapes resemble lines
 * of text.
 */
export const InjuredPlayerPlaceholder = () => (
  <View style={styles.row}>
    <View style={styles.headshot}>
      <Headshot size={44} />
    </View>
    <View style={styles.lines}>
      <Line>
        <GreyBar width={fs(80)} />
        <GreyBar width={fs(60)} />
      </Line>
      <Line>
        <GreyBar width={fs(100)} />
        <GreyBar width={fs(120)} />
      </Line>
      <GreyBar width={fs(140)} />
    </View>
  </View>
)

const styles = StyleSheet.create({
  row: { height: fs(74), flexDirection: 'row', alignItems: 'center', paddingHorizontal: fs(16) },
  headshot: { width: fs(48) },
  lines: { flex: 1, gap: fs(4), marginLeft: fs(12) },
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: fs(8) },
  start: { flexShrink: 1 },
  end: { flexShrink: 0 },
  separator: { width: '95%', height: 1, alignSelf: 'center', backgroundColor: palette.mercury },
})
