/*
 * Draws one game of the log as four cells: opponent and date, statistic, result and line. The
 * isUpcoming flag picks the row's height and tint and, through LineColumn, whether the line is a
 * button beside the sportsbook's logo or plain text. The cells keep their widths when their
 * content is absent.
 */
import { memo } from 'react'
import { View } from 'react-native'

import { SportsbookImage } from '../../kit/SportsbookImage'
import { Text } from '../../text'
import { BettingOptionLogo } from '../BettingOptionLogo'
import { LegacyLineButton } from '../LegacyLineButton'
import { PlayerVsPlayer, type GameDate, type Player } from '../playerVsPlayer'
import { Row } from '../table'
import { styles, TEXT_PRIMARY } from './styles'

/**
 * The handler takes a line of this same type, so the type refers to itself.
 */
type GameLine = { label?: string | null; onPress?: ((line: GameLine) => void) | null; lineid?: number | string | null }

/**
 * The parts may be missing independently of one another; a game still to be played can leave out
 * its statistic, for example.
 */
export type GameLogRow = {
  opponentSeparator?: string
  opponent?: Player | null
  date?: GameDate | null
  stat?: string | number | null
  result?: string
  line?: GameLine | null
  sportsbook?: { logo?: string | null; affiliate?: string | null } | null
}

type SectionRowProps = { row: GameLogRow; isUpcoming: boolean }

/**
 * The table renders again each time more rows are let in. Memo skips the rows already drawn as
 * long as their row objects stay the same, so a caller that rebuilds these objects loses that
 * gain.
 */
export const SectionRow = memo(function SectionRow({ row, isUpcoming }: SectionRowProps) {
  return (
    <Row style={isUpcoming ? styles.upcomingRow : styles.historicalRow}>
      <View style={styles.grow}>
        <PlayerVsPlayer playerSeparator={row.opponentSeparator} playerB={row.opponent} date={row.date} />
      </View>
      <View style={isUpcoming ? styles.statistic : styles.historicalStatistic}>
        <Text {...TEXT_PRIMARY}>{row.stat}</Text>
      </View>
      <View style={styles.result}>
        <BettingOptionLogo type={row.result} size={24} />
      </View>
      <View style={styles.line}>
        <LineColumn row={row} isUpcoming={isUpcoming} />
      </View>
    </Row>
  )
})

function LineColumn({ row: { line, sportsbook }, isUpcoming }: SectionRowProps) {
  // A past game without a line leaves its cell empty; the box around it is drawn by SectionRow and
  // still holds the column's place.
  if (!isUpcoming) return line ? <Text {...TEXT_PRIMARY}>{line.label}</Text> : null
  // Logo and button are tested apart, so either can appear without the other. The button also
  // receives the whole line, not just its label and handler.
  return (
    <>
      {sportsbook?.logo ? (
        <View style={styles.logoBox}>
          <SportsbookImage uri={sportsbook.logo} style={styles.logo} />
        </View>
      ) : null}
      {line && <LegacyLineButton label={line.label} onPress={line.onPress} line={line} />}
    </>
  )
}
