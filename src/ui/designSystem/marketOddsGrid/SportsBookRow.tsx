/*
 * Draws one sportsbook's row of the grid: its logo as a button, then a button for each price. The
 * row is memoised, and a hand-written comparison decides whether it draws again. For that the
 * column ids arrive as one string, which compares by value, and are split again here.
 */
import type { LineRecord } from 'corvane-data-formatter/wire'
import { memo } from 'react'
import { View } from 'react-native'

import { Touchable } from '../../controls/Touchable'
import { SportsbookImage } from '../../kit/SportsbookImage'
import { SPORTSBOOK_IMAGE } from '../../testIds'
import { LegacyLineButton } from '../LegacyLineButton'
import { styles } from './styles'

export type BookLines = {
  /** The sportsbook account. */
  paid?: number | string | null
  sportsbookImage?: string | null
  sportsbookLink?: string | null
  lines: readonly { label?: string | null; raw?: Partial<LineRecord> | null }[]
}

type SportsBookRowProps = BookLines & {
  /** The betting option of each cell: a price that another one replaces stays the same button, so that it flashes. */
  columnIds: string
  onPressBook?: (link?: string | null) => void
  onPressLine: (line: Partial<LineRecord>) => void
}

function SportsBookRowBody(props: SportsBookRowProps) {
  const { sportsbookImage, sportsbookLink, lines, onPressBook, onPressLine } = props
  // Ids "1|2" give the keys "1#0" and "2#1", so another option in a column gets a fresh button.
  // The index keeps keys apart when ids are equal or missing. An id must not contain '|', or later
  // cells would take the wrong one.
  const columnIds = props.columnIds.split('|')
  return (
    <View style={styles.book}>
      <Touchable
        testID={SPORTSBOOK_IMAGE}
        disabled={!onPressBook}
        style={styles.first}
        onPress={() => onPressBook?.(sportsbookLink)}
      >
        <SportsbookImage uri={sportsbookImage} style={styles.logo} />
      </Touchable>
      <View style={styles.columns}>
        {lines.map(({ label, raw }, index) => (
          <LegacyLineButton
            key={`${columnIds[index]}#${index}`}
            label={label}
            line={raw}
            onPress={onPressLine}
            style={styles.column}
          />
        ))}
      </View>
    </View>
  )
}

/**
 * `raw` is compared by reference: a copy with equal content draws again, a record changed in place
 * under the same label does not. Handlers count too, so callers should keep theirs stable. The
 * length test must precede `every`, which reads `next.lines` by index. A prop newly used in the
 * body belongs here as well.
 */
const isSameRow = (held: SportsBookRowProps, next: SportsBookRowProps) =>
  held.columnIds === next.columnIds &&
  held.sportsbookImage === next.sportsbookImage &&
  held.sportsbookLink === next.sportsbookLink &&
  held.onPressBook === next.onPressBook &&
  held.onPressLine === next.onPressLine &&
  held.lines.length === next.lines.length &&
  held.lines.every(({ label, raw }, index) => label === next.lines[index].label && raw === next.lines[index].raw)

/** The detail that a price update rebuilds makes every row anew; only those with another price draw again. */
export const SportsBookRow = memo(SportsBookRowBody, isSameRow)
