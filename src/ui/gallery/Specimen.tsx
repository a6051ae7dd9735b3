/*
 * Lays out the gallery's samples: a group puts a heading over a wrapping row, and a specimen is
 * one small cell for that row. A group also accepts other children, such as whole frames.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'

import { palette } from '../palette'
import { fs } from '../responsiveSize'
import { Text } from '../text'

type SpecimenProps = { label?: string; dark?: boolean; wide?: boolean; children: ReactNode }

/** One piece in one state, with its label underneath. */
export function Specimen({ label, dark = false, wide = false, children }: SpecimenProps) {
  // Later styles win: `wide` replaces the cell's fixed width with the full row, yet the piece
  // itself stays centred in its ground.
  return (
    <View style={[styles.specimen, wide && styles.wide]}>
      <View style={[styles.ground, dark && styles.dark]}>{children}</View>
      {label && (
        <Text size={9} color="boulder" align="center">
          {label}
        </Text>
      )}
    </View>
  )
}

/** A titled group of specimens. */
export function Specimens({ title, children }: { title: string; children: ReactNode }) {
  return (
    <View style={styles.group}>
      <Text bolder size={16} style={styles.title}>
        {title}
      </Text>
      <View style={styles.row}>{children}</View>
    </View>
  )
}

/**
 * Four cells with their gaps take 4 × 74 + 3 × 8 = 320 design points.
 */
const styles = StyleSheet.create({
  group: { marginBottom: fs(24) },
  title: { marginBottom: fs(10) },
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: fs(8) },
  specimen: { width: fs(74), alignItems: 'center', gap: fs(4) },
  wide: { width: '100%', alignItems: 'stretch' },
  ground: { padding: fs(6), borderRadius: fs(8), alignItems: 'center' },
  dark: { backgroundColor: palette.black },
})
