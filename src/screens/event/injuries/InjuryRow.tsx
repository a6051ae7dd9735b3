/*
 * Draws one injured player: headshot, name and status, position and expected return, the age of
 * the report and a bar in the colour of the status. Below that comes the note with a link, but
 * only when the league has news and the report has a note. The link hands the whole report to
 * onOpenDetail.
 */
import type { InjuryReport } from 'corvane-data-formatter'
import { StyleSheet, View } from 'react-native'
import { Headshot } from '@/ui/components'
import { palette, type ColorName } from '@/ui/palette'
import { fs } from '@/ui/responsiveSize'
import { Text } from '@/ui/text'

type InjuryRowProps = {
  report: InjuryReport
  /** The news in short, with the way to all of it. */
  hasNews: boolean
  /**
   * Called with the same report object the row was given, so the receiver needs no lookup.
   */
  onOpenDetail: (report: InjuryReport) => void
}

/**
 * The number is shown only together with a position. Without a position a single space stands in,
 * which keeps the line at its height.
 */
export function InjuryRow({ report, hasNews, onOpenDetail }: InjuryRowProps) {
  const { playerName, playerLastName, playerNumber, playerStatus, positionName, shortReturnDate } = report
  // Used both as a text colour and as a key of palette, so it has to be a colour name and not a
  // hex value. A name the palette lacks would leave the bar without a background.
  const statusColor = report.statusColor as ColorName
  return (
    <View style={styles.row}>
      <View style={styles.player}>
        <Headshot image={report.playerImage} highlight={report.isHighestPriority} />
        <View style={styles.lines}>
          <View style={styles.line}>
            <Text size={14} style={styles.start}>
              {playerName} {playerLastName}
            </Text>
            <Text bold size={14} color={statusColor} style={styles.end}>
              {playerStatus}
            </Text>
          </View>
          <View style={styles.line}>
            <Text color="scorpion" style={styles.start}>
              {positionName ? `${playerNumber ? `${playerNumber} ` : ''}${positionName}` : ' '}
            </Text>
            {shortReturnDate && (
              <Text color="gray" style={styles.end}>
                Est. Return {shortReturnDate}
              </Text>
            )}
          </View>
          <Text>{report.relativeTime}</Text>
        </View>
        <View style={[styles.bar, { backgroundColor: palette[statusColor] }]} />
      </View>
      {hasNews && report.injuryNote && (
        <Text align="justify" style={styles.note}>
          {report.injuryNote}{' '}
          <Text role="link" color="azureRadiance" onPress={() => onOpenDetail(report)}>
            More Details
          </Text>
        </Text>
      )}
    </View>
  )
}

/**
 * In each line the left text may shrink and the right one may not, so a long name gives way before
 * the status or the return date does.
 */
const styles = StyleSheet.create({
  row: { paddingVertical: fs(10) },
  player: { flexDirection: 'row', alignItems: 'center', gap: fs(10) },
  lines: { flex: 1, gap: fs(2) },
  line: { flexDirection: 'row', justifyContent: 'space-between', gap: fs(8) },
  start: { flexShrink: 1 },
  end: { flexShrink: 0 },
  bar: { width: 4, alignSelf: 'stretch', marginVertical: fs(8) },
  note: { marginTop: fs(8) },
})
