/*
 * Lists one sportsbook's prices for one option over time. useOptionHistory supplies the opener,
 * the lines and the loading flag. The opener stands in a box of its own, which shows whatever the
 * state of the rest; below it comes a placeholder, a message or the table, whose first row is the
 * price that can be pressed.
 */
import type { LineRecord } from 'corvane-data-formatter/wire'
import { LinearGradient } from 'expo-linear-gradient'
import { StyleSheet, View } from 'react-native'
import { useSelector } from 'react-redux'
import { isIOS } from '@/platform/build'
import { getOddGridFormat } from '@/rules'
import { openSportsbookAffiliate } from '@/services/externalLinks'
import type { RootState } from '@/state/store'
import { LineBox } from '@/ui/controls/LineBox'
import { LoadingContent } from '@/ui/controls/LoadingContent'
import { Touchable } from '@/ui/controls/Touchable'
import { softShadow } from '@/ui/designSystem/softShadow'
import { palette } from '@/ui/palette'
import { fs } from '@/ui/responsiveSize'
import { Text } from '@/ui/text'
import { formatLineTime, TableHead, TableRow, styles as table } from './cells'
import type { TableProps } from './Prices'
import { useOptionHistory, type HistoryChoice } from './useOptionHistory'

type HistoryProps = TableProps &
  HistoryChoice & {
    /** The sportsbook's site. */
    affiliate: string | undefined
  }

/** How one sportsbook moved its price, from the opener to what it offers now. */
export function History({ marketFormat, onPressLine, affiliate, ...choice }: HistoryProps) {
  // The rest object goes to the hook whole, so a new field of HistoryChoice reaches it without a
  // change here.
  const { option } = choice
  const { opener, lines, loading } = useOptionHistory(choice)
  const { timezone, oddsFormatType: oddsFormat } = useSelector(({ settings }: RootState) => settings)
  // The opener, the newest line and the older ones all go through this, so they follow the same
  // odds format.
  const toPrice = (line: LineRecord) => getOddGridFormat({ line, oddsFormat, marketFormat })
  // An opener alone is enough to count as history: the table head then shows with no rows below
  // it.
  const isEmpty = !opener && !lines.length
  // The name heads the price column, so it stays blank while there is no price to head.
  const name = isEmpty ? '' : option?.shortName
  // Relies on the newest line coming first. With no lines, newest is undefined and its row is left
  // out.
  const [newest, ...others] = lines
  // Where each entity has an opener of its own, a missing one leaves the box empty.
  const hasOpenerRow = opener !== undefined || option?.entrid === undefined
  // Without an opener, an option that has no entrid still gets the row, with '-' for the time and
  // no price; one that has an entrid gets no row. Older lines add their place to the key, since
  // two may share a time.
  return (
    <>
      <View style={styles.opener}>
        <TableHead title="Opener" name={name} color="dustyGray" style={styles.openerHead} />
        {hasOpenerRow && (
          <TableRow
            style={styles.openerRow}
            first={
              <Text size={14} color="dustyGray">
                {formatLineTime(opener?.tim, timezone)}
              </Text>
            }
            second={
              <Text size={14} color="dustyGray">
                {opener && toPrice(opener)}
              </Text>
            }
          />
        )}
      </View>
      {loading ? (
        <LoadingContent />
      ) : isEmpty ? (
        <Text size={14} color="dustyGray" style={styles.nothing}>
          No lines available
        </Text>
      ) : (
        <>
          <TableHead title="Time" name={name} style={styles.head} />
          {newest && (
            <LinearGradient colors={GLOW} locations={GLOW_STOPS} start={LEFT} end={RIGHT}>
              <TableRow
                style={table.ruled}
                first={<GoBet affiliate={affiliate} />}
                second={
                  <LineBox
                    bold
                    color="linkWater"
                    lineBoxStyle={[table.price, styles.newest]}
                    text={toPrice(newest)}
                    onPress={() => onPressLine(newest)}
                  />
                }
              />
            </LinearGradient>
          )}
          {others.map((line, place) => (
            <TableRow
              key={`${line.tim} ${place}`}
              style={table.ruled}
              first={<Text size={14}>{formatLineTime(line.tim, timezone)}</Text>}
              second={<Text size={14}>{toPrice(line)}</Text>}
            />
          ))}
        </>
      )}
    </>
  )
}

/** A sportsbook's site opens from an iPhone only. */
const GoBet = ({ affiliate }: { affiliate: string | undefined }) => (
  <Touchable
    disabled={!isIOS || !affiliate}
    hitSlop={fs(8)}
    style={styles.goBet}
    onPress={() => affiliate && void openSportsbookAffiliate(affiliate)}
  >
    <Text bold size={14} color="vividBlue">
      GO BET
    </Text>
  </Touchable>
)

/**
 * Each colour belongs to the stop at the same place in GLOW_STOPS, so both lists need the same
 * length. The tint fades to white over the first fifth, stays white up to 0.8 and returns at the
 * right edge.
 */
const GLOW = [palette.aliceBlue, palette.white, palette.white, palette.aliceBlue] as const
const GLOW_STOPS = [0, 0.2, 0.8, 1] as const
/**
 * With y the same in both points, the gradient runs straight from left to right.
 */
const LEFT = { x: 0, y: 0 }
const RIGHT = { x: 1, y: 0 }

/**
 * TableRow applies the caller's style last, so openerRow's height replaces the taller one of the
 * shared row.
 */
const styles = StyleSheet.create({
  opener: {
    marginBottom: fs(13),
    paddingTop: fs(12),
    borderRadius: fs(8),
    backgroundColor: palette.white,
    ...softShadow,
  },
  openerHead: { marginBottom: fs(13) },
  openerRow: { height: fs(32) },
  head: { marginTop: fs(12), marginBottom: fs(20) },
  nothing: { marginTop: fs(20), marginHorizontal: fs(20) },
  newest: { backgroundColor: palette.vividBlue, borderColor: palette.vividBlue },
  goBet: { width: fs(102) },
})
