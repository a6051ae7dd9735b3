/*
 * Draws a small label with a score centred below it. The minimum width keeps columns with short
 * scores equally wide, while a longer one can still grow.
 */
import { StyleSheet, View } from 'react-native'
import { fs } from '@/ui/responsiveSize'
import { Text } from '@/ui/text'

/** A team's letters over its points after a play. */
export function ScoreColumn({ title, score }: { title: string; score: number | string }) {
  return (
    <View style={styles.column}>
      <Text bold size={10} color="doveGray">
        {title}
      </Text>
      <Text bold size={14}>
        {score}
      </Text>
    </View>
  )
}

const styles = StyleSheet.create({ column: { minWidth: fs(30), alignItems: 'center', marginLeft: fs(6) } })
