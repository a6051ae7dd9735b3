import { LinearGradient } from 'expo-linear-gradient'
import { memo } from 'react'
import { StyleSheet, type DimensionValue } from 'react-native'
import { LoadingContent } from '@/ui/controls/LoadingContent'
import { PlainView } from '@/ui/kit/PlainView'
import { palette } from '@/ui/palette'
import { fs } from '@/ui/responsiveSize'
import { Text, type TextProps } from '@/ui/text'

// What the tab's lists of games have in common.

export type Column = { label: string; width: DimensionValue; align: TextProps['align'] }

/**
 * Colours and locations belong together by place and must stay equally long. From 0.75 on the
 * strip is plain white.
 */
const GRADIENT = [palette.mercury, palette.gallery, palette.white] as const
const LOCATIONS = [0, 0.25, 0.75] as const

export const Strip = memo(function Strip() {
  return <LinearGradient colors={GRADIENT} locations={LOCATIONS} style={styles.strip} />
})

/**
 * The memo helps only while columns is the same array, so a caller does best to keep it outside
 * its render. Labels serve as keys and must differ.
 */
export const Header = memo(function Header({ columns }: { columns: readonly Column[] }) {
  return (
    <PlainView style={styles.header}>
      {columns.map(({ label, width, align }) => (
        <PlainView key={label} style={{ width }}>
          <Text bold align={align}>
            {label}
          </Text>
        </PlainView>
      ))}
    </PlainView>
  )
})

/** In place of rows. A list that could not be had yet is no empty one. */
export const NoGames = ({ loading = false }: { loading?: boolean }) =>
  loading ? (
    <LoadingContent />
  ) : (
    <Text size={14} align="center" style={styles.empty}>
      No records available
    </Text>
  )

/**
 * Already scaled by fs, so it must not be scaled again.
 */
export const ROW_HEIGHT = fs(55)

/**
 * For the last row the second entry is false, which React Native skips, so no line is drawn below
 * it.
 */
export const toEvent = (isLast: boolean) => [styles.row, !isLast && styles.divided]

const styles = StyleSheet.create({
  strip: { alignSelf: 'stretch', height: fs(12) },
  header: { flexDirection: 'row', alignItems: 'center', alignSelf: 'stretch', height: fs(36) },
  empty: { marginVertical: fs(16) },
  row: { flexDirection: 'row', alignSelf: 'stretch', height: ROW_HEIGHT },
  divided: { borderBottomWidth: fs(1), borderBottomColor: palette.seaShell },
})
