import { StyleSheet } from 'react-native'
import { Touchable } from '@/ui/controls/Touchable'
import { palette } from '@/ui/palette'
import { fs } from '@/ui/responsiveSize'
import { concatIds, PLAY_SECTION } from '@/ui/testIds'
import { Text } from '@/ui/text'
import { TurningArrow } from '../TurningArrow'
import type { PeriodRow } from './listEntityPlays'

type PeriodProps = { period: PeriodRow; onToggle: (key: string) => void }

/** The head of a period, which opens and closes it. */
export function Period({ period: { key, title, isFirst, isOpen }, onToggle }: PeriodProps) {
  return (
    <Touchable
      testID={concatIds(PLAY_SECTION, title)}
      aria-expanded={isOpen}
      style={isFirst ? styles.header : styles.separated}
      onPress={() => onToggle(key)}
    >
      <Text bold size={16} align="center" spacing={fs(2)} textTransform="uppercase" style={styles.title}>
        {title}
      </Text>
      <TurningArrow key={key} name="icon-chevron-down" size={14} isOpen={isOpen} turn={-180} />
    </Touchable>
  )
}

const header = { flexDirection: 'row', alignItems: 'center', height: fs(38), width: '100%' } as const

const styles = StyleSheet.create({
  header,
  separated: { ...header, borderTopWidth: fs(2), borderTopColor: palette.seaShell },
  // As wide on its left as the arrow on its right, so that it stands in the middle.
  title: { flex: 1, marginLeft: fs(14) },
})
