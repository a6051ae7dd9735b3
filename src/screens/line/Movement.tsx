import { createContext, useContext } from 'react'
import { StyleSheet, View } from 'react-native'
import { LoadingContent } from '@/ui/controls/LoadingContent'
import { LineMovement } from '@/ui/designSystem/LineMovement'
import { fs, hp } from '@/ui/responsiveSize'
import { ScrollPage, type TabScreenProps } from '@/ui/scaffolds'
import { Text } from '@/ui/text'
import type { LineMovementTable } from './lineMovement'

export const LineDetailContext = createContext<{ loading: boolean; lineMovement?: LineMovementTable }>({
  loading: true,
})

/** How the price moved since the sportsbook opened it. */
export function MovementTab({ ref, onScroll, contentContainerStyle }: TabScreenProps) {
  const { loading, lineMovement } = useContext(LineDetailContext)
  return (
    <ScrollPage ref={ref} onScroll={onScroll} contentContainerStyle={[styles.content, contentContainerStyle]}>
      {loading ? (
        <LoadingContent style={styles.loading} />
      ) : (
        lineMovement && (
          <View style={styles.body}>
            <Text size={22} spacing={2.5} align="center">
              LINE MOVEMENT
            </Text>
            <LineMovement {...lineMovement} style={styles.table} />
          </View>
        )
      )}
    </ScrollPage>
  )
}

const styles = StyleSheet.create({
  content: { minHeight: hp(100) },
  loading: { marginTop: fs(40) },
  body: { gap: fs(24), paddingVertical: fs(24) },
  table: { width: '95%', alignSelf: 'center' },
})
