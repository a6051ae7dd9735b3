import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import Animated from 'react-native-reanimated'
import { palette } from '@/ui/palette'
import type { TabScreenProps } from '@/ui/scaffolds'
import { toContentStyle } from './tabContainerStyles'

type ScrollTabProps = Pick<TabScreenProps, 'ref' | 'onScroll' | 'contentContainerStyle'> & { children: ReactNode }

export function ScrollTab({ ref, onScroll, contentContainerStyle, children }: ScrollTabProps) {
  return (
    <Animated.ScrollView
      ref={ref}
      style={styles.page}
      bounces={false}
      onScroll={onScroll}
      scrollEventThrottle={1}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={toContentStyle(contentContainerStyle)}
    >
      {children}
    </Animated.ScrollView>
  )
}

const styles = StyleSheet.create({ page: { backgroundColor: palette.white } })
