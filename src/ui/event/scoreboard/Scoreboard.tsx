/*
 * Draws an event's score as a table: a column of names, a column for each period and closing
 * columns that depend on the sport. Scoreboard takes the periods from scoreFormatter, baseball's
 * hits and errors from formatterBaseball, and the sums from add or getTotalScore. Column stacks
 * four boxes in the order header, top, bottom, total, and the names column has four boxes too; the
 * rows line up only while both keep that number and the shared box height. Beneath the table of a
 * live baseball game AtBat tells who is at bat and how the inning stands.
 */
import { LinearGradient } from 'expo-linear-gradient'
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native'
import type { EventGridRow, ParticipantGridRow } from '@/rules'
import { BaseballDiamondIcon } from '@/ui/kit/BaseballDiamondIcon'
import { PlainView } from '@/ui/kit/PlainView'
import { palette, type ColorName } from '@/ui/palette'
import { fs, wp } from '@/ui/responsiveSize'
import { Text, type TextProps } from '@/ui/text'
import { BOX_MARGIN, getBoxWidth, TABLE_WIDTH } from './boxes'
import { formatterBaseball, getTotalScore, scoreFormatter } from './scoreFormatter'

/**
 * Besides numbers there are texts such as "-", "X", "1(3)" and "OT2".
 */
type Value = number | string

type BoxProps = Pick<TextProps, 'bold' | 'color' | 'align'> & {
  children?: Value
  /**
   * Without a ground the box has no background of its own.
   */
  ground?: ColorName
  /** A set's tie-break, small beside its games. */
  note?: string | null
}

/**
 * Align is taken out of the text props because it steers two things: the text itself, and with
 * "right" also the end of the row to which the box pushes its content. Without children the box
 * still keeps its height, which leaves the empty corner above the names.
 */
function Box({ children = '', ground, note, align = 'center', ...text }: BoxProps) {
  return (
    <PlainView style={[styles.box, align === 'right' && styles.atEnd, ground && { backgroundColor: palette[ground] }]}>
      <Text size={14} align={align} numberOfLines={1} {...text}>
        {children}
      </Text>
      {note ? (
        <Text size={8} style={styles.note}>
          {note}
        </Text>
      ) : null}
    </PlainView>
  )
}

type ColumnProps = {
  header: Value
  top: Value
  bottom: Value
  total: Value
  /** Periods, sums on a light ground, or the score itself on black. */
  kind: 'period' | 'sum' | 'score'
  /**
   * Set on the period and sum columns of a baseball table; it picks the narrower basis.
   */
  isThin?: boolean
  topNote?: string | null
  bottomNote?: string | null
}

function Column({ header, top, bottom, total, kind, isThin = false, topNote, bottomNote }: ColumnProps) {
  // Only the top and bottom boxes take their look from here. The header has no ground, and the
  // total has a light one for each kind.
  const look = {
    period: { ground: 'concrete' },
    sum: { ground: 'concrete', bold: true },
    score: { ground: 'black', bold: true, color: 'white' },
  } as const
  const isPeriod = kind === 'period'
  // One value of two characters marks the whole column: with a 10 among single digits it shrinks
  // by a factor of 0.1 where its neighbours shrink by 1. String is needed because a number has no
  // length.
  const needsRoom = isThin && [header, top, bottom, total].some((value) => String(value).length > 1)
  return (
    <PlainView style={[styles.column, isThin ? styles.thin : styles.wide, needsRoom && styles.needing]}>
      <Box bold color="charcole">
        {header}
      </Box>
      <Box {...look[kind]} note={topNote}>
        {top}
      </Box>
      <Box {...look[kind]} note={bottomNote}>
        {bottom}
      </Box>
      <Box ground="alabaster" bold={!isPeriod} color={isPeriod ? 'dustyGray' : 'black'}>
        {total}
      </Box>
    </PlainView>
  )
}

/**
 * Has to stay the same sign as the one formatterBaseball returns for a missing figure, since add
 * compares with it.
 */
const NONE = '-'
/**
 * A dash on either side makes the sum a dash. Number keeps texts from being joined: "3" and "4"
 * give 7, not "34".
 */
const add = (one: Value, other: Value): Value => (one === NONE || other === NONE ? NONE : Number(one) + Number(other))

/**
 * A score without penalties goes first even when it is 0, as only null and undefined fall through
 * to the other.
 */
const getFinalScore = ({ scoreWithoutPenalties, score }: ParticipantGridRow) => scoreWithoutPenalties ?? score

/**
 * An empty short name falls through to the participant as well, which is used only if it is a
 * plain text.
 */
function toName({ shortName, participant }: ParticipantGridRow): string {
  return shortName || (typeof participant === 'string' ? participant : '')
}

/**
 * The gradient's style is laid over the frame's own, so its values win.
 */
type ScoreboardProps = { event: EventGridRow; styleGradient?: StyleProp<ViewStyle> }

/** The score by periods. Nothing for a game that hasn't begun. */
export function Scoreboard({ event, styleGradient }: ScoreboardProps) {
  if (!event.shouldShowScoreboard) return null
  const { top, bottom, statistic, isBaseball, isTennis, isLive } = event
  const columns = scoreFormatter(event)
  const [topScore, bottomScore] = [getFinalScore(top), getFinalScore(bottom)]
  // Spread into the one column that holds the score itself: "S" before the sets in tennis, "R"
  // after the innings in baseball, "T" at the end elsewhere.
  const score = { top: topScore, bottom: bottomScore, total: add(topScore, bottomScore) }
  // The sides are passed along because hits and errors are looked up by their partid. A figure
  // that isn't there comes back as a dash, and add then makes its total a dash too.
  const { topHits, bottomHits, topErrors, bottomErros } = formatterBaseball({ ...statistic, top, bottom })
  return (
    <LinearGradient
      colors={[palette.white, palette.gallery]}
      locations={[0.9, 1]}
      style={[styles.frame, styleGradient]}
    >
      <PlainView style={styles.table}>
        <PlainView style={[styles.names, isTennis && columns.length <= 3 && styles.longNames]}>
          <Box />
          <Box bold align="right">
            {toName(top)}
          </Box>
          <Box bold align="right">
            {toName(bottom)}
          </Box>
          <Box bold align="right" color="charcole">
            Total
          </Box>
        </PlainView>
        {isTennis && <Column kind="score" header="S" {...score} />}
        {columns.map(({ topTieBreak, bottomTieBreak, ...column }) => (
          <Column
            key={column.header}
            kind="period"
            isThin={isBaseball}
            {...column}
            topNote={topTieBreak}
            bottomNote={bottomTieBreak}
          />
        ))}
        {isBaseball && (
          <>
            <Column isThin kind="sum" header="R" {...score} />
            <Column isThin kind="sum" header="H" top={topHits} bottom={bottomHits} total={add(topHits, bottomHits)} />
            <Column
              isThin
              kind="sum"
              header="E"
              top={topErrors}
              bottom={bottomErros}
              total={add(topErrors, bottomErros)}
            />
          </>
        )}
        {isTennis && (
          <Column
            kind="sum"
            header="T"
            top={getTotalScore(columns, 'top')}
            bottom={getTotalScore(columns, 'bottom')}
            total={getTotalScore(columns, 'total')}
          />
        )}
        {!isBaseball && !isTennis && <Column kind="score" header="T" {...score} />}
      </PlainView>
      {isLive && isBaseball && <AtBat event={event} />}
    </LinearGradient>
  )
}

/** Who bats and who pitches, and how it stands. */
function AtBat({ event: { top, bottom, statistic } }: { event: EventGridRow }) {
  const { batting, pitching, outs, balls, strikes, onFirstBase, onSecondBase, onThirdBase } = statistic
  return (
    <PlainView style={styles.atBat}>
      <PlainView style={styles.players}>
        {[top, bottom].map((side) => {
          // The first check keeps an empty short name from matching an equally empty team name.
          const isBatting = Boolean(side.shortName) && side.shortName === batting?.teamName
          return (
            <Text key={side.partid} size={14} numberOfLines={1}>
              <Text bold size={14}>{`${side.shortName}  `}</Text>
              {isBatting ? 'Batting  ' : 'Pitching  '}
              <Text bold size={14}>
                {(isBatting ? batting : pitching)?.name ?? ''}
              </Text>
            </Text>
          )
        })}
      </PlainView>
      <BaseballDiamondIcon
        diamondStyle={styles.diamond}
        onFirstBase={Boolean(onFirstBase)}
        onSecondBase={Boolean(onSecondBase)}
        onThirdBase={Boolean(onThirdBase)}
      />
      <PlainView>
        {outs != null && <Text bold size={14}>{`${outs} outs`}</Text>}
        {balls != null && strikes != null && <Text bold size={14}>{`${balls}-${strikes}`}</Text>}
      </PlainView>
    </PlainView>
  )
}

/**
 * Column widths come from getBoxWidth, by which getSupportedBoxes also divides the table, and it
 * already counts BOX_MARGIN on both sides. A change of width or margin made here alone would part
 * the drawn columns from the number of periods reckoned to fit.
 */
const styles = StyleSheet.create({
  frame: { alignItems: 'center', alignSelf: 'stretch', paddingHorizontal: fs(15), marginBottom: fs(15) },
  table: { width: '100%', maxWidth: TABLE_WIDTH, flexDirection: 'row', justifyContent: 'center' },
  names: { maxWidth: wp(24), marginRight: fs(11.5) },
  // Three sets leave room for players' names.
  longNames: { maxWidth: wp(38) },
  // Columns give way where twelve of them stand beside long names.
  column: { flexShrink: 1 },
  thin: { flexBasis: getBoxWidth(true) },
  wide: { flexBasis: getBoxWidth(false) },
  // Of a baseball table's columns those with one digit give way first: half a number would be a wrong one.
  needing: { flexShrink: 0.1 },
  box: {
    height: fs(22),
    margin: BOX_MARGIN,
    borderRadius: fs(4),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
  },
  atEnd: { justifyContent: 'flex-end' },
  note: { marginLeft: fs(1), marginTop: fs(5) },
  atBat: {
    width: '100%',
    maxWidth: TABLE_WIDTH,
    flexDirection: 'row',
    alignItems: 'center',
    gap: fs(8),
    marginVertical: fs(8),
  },
  players: { flex: 1, minWidth: 0 },
  diamond: { width: fs(40), height: fs(30) },
})
