/*
 * Puts a head row above two sections, the upcoming game and the past results, which share
 * SectionTable. Each section gets its rows in steps from useRowsInSteps and fills the height of
 * those still to come with an empty view. Head and rows take their column widths from the same
 * styles, so a width is changed in one place.
 */
import type { ReactNode } from 'react'
import { View, type StyleProp, type ViewStyle } from 'react-native'

import { Touchable } from '../../controls/Touchable'
import { fs } from '../../responsiveSize'
import { Text } from '../../text'
import { toRowKeys } from '../rowKeys'
import { Header, Section, SectionHeader, Table } from '../table'
import { SectionRow, type GameLogRow } from './SectionRow'
import { ROW_HEIGHT, styles, TEXT_PRIMARY } from './styles'
import { useRowsInSteps } from './useRowsInSteps'

export { TEXT_PRIMARY, toTableColumns } from './styles'

/**
 * A header without rows is drawn, and so are rows without a header. A button without onPress can
 * be pressed but does nothing.
 */
type GameLogSection = {
  header?: { title?: string; button?: { label?: string; onPress?: (() => void) | null } | null } | null
  data?: readonly GameLogRow[]
}

/**
 * Shared, so that a section without data gets the same array on each render.
 */
const NO_ROWS: readonly GameLogRow[] = []

type PlayerGameLogProps = {
  sections?: { upcomingGame?: GameLogSection | null; historicalResults?: GameLogSection | null } | null
  /** Stands in the table's left corner. */
  headerComponent?: ReactNode
  style?: StyleProp<ViewStyle>
}

/** A player's results in one prop market, the next game first. */
export function PlayerGameLog({ sections, headerComponent, style }: PlayerGameLogProps) {
  // The head row stays even when both sections are absent.
  return (
    <Table style={style}>
      <TableHeader corner={headerComponent} />
      <SectionTable section={sections?.upcomingGame} isUpcoming />
      <SectionTable section={sections?.historicalResults} />
    </Table>
  )
}

/**
 * The corner has a fixed width inside the first column, which itself grows to take what the other
 * three leave.
 */
function TableHeader({ corner }: { corner: ReactNode }) {
  return (
    <Header>
      <View style={styles.grow}>
        <View style={styles.corner}>{corner}</View>
      </View>
      <View style={styles.statistic}>
        <Text {...TEXT_PRIMARY}>STAT</Text>
      </View>
      <View style={styles.result}>
        <Text {...TEXT_PRIMARY}>RESULT</Text>
      </View>
      <View style={styles.line}>
        <Text {...TEXT_PRIMARY}>PROP</Text>
      </View>
    </Header>
  )
}

function SectionTable({ section, isUpcoming = false }: { section?: GameLogSection | null; isUpcoming?: boolean }) {
  const { header, data = NO_ROWS } = section ?? {}
  // Called before the early return, because hooks must run in the same order on each render. Of 30
  // past games 12 are drawn first, and 18 times ROW_HEIGHT is kept free below them; the next step
  // draws 24 and keeps 6.
  const rows = useRowsInSteps(data)
  // Without this an absent section would still take up the Section's bottom padding.
  if (!header && data.length === 0) return null
  // Built from the full data, not from the drawn rows. The drawn rows are the beginning of the
  // data, so the index fits both, and a row keeps its key while others are added. A second
  // "NYJ-09/14" becomes "NYJ-09/14 #1".
  const keys = toRowKeys(data, ({ opponent, date }) => `${opponent?.name}-${date?.monthAndDate}`)
  return (
    <Section>
      {header && (
        <SectionHeader>
          <View style={styles.sectionHeader}>
            <Text {...TEXT_PRIMARY}>{header.title ?? ''}</Text>
            {header.button && (
              <Touchable hitSlop={fs(8)} style={styles.sectionButton} onPress={() => header.button?.onPress?.()}>
                <Text bold align="center" color="deepSkyBlue">
                  {header.button.label ?? ''}
                </Text>
              </Touchable>
            )}
          </View>
        </SectionHeader>
      )}
      {rows.map((row, index) => (
        <SectionRow key={keys[index]} row={row} isUpcoming={isUpcoming} />
      ))}
      {/* What lies below would move away from under a finger while the rows come. */}
      <View style={{ height: (data.length - rows.length) * ROW_HEIGHT }} />
    </Section>
  )
}
