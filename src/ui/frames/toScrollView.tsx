import { useContext, useState, type ComponentType, type ReactNode, type Ref } from 'react'
import { StyleSheet, View, type LayoutChangeEvent, type ScrollViewProps } from 'react-native'
import Animated from 'react-native-reanimated'

import { Footer } from '../account/Footer'
import { AppTourContext } from '../contexts/AppTourContext'
import { palette } from '../palette'

/** A header may lie over the screen; it reports its layout, and the content starts under it all the same. */
export type TopProps = { onLayout: (event: LayoutChangeEvent) => void }

type ScrollFrameProps = {
  children?: ReactNode
  onScroll?: ScrollViewProps['onScroll']
  scrollRef?: Ref<never>
  hideFooter?: boolean
}

/** Makes a screen frame with the given component on top of a scrolled page. Further properties go to it. */
export function toScrollView<Props extends object>(Top: ComponentType<Props & TopProps>) {
  return function ScrollFrame(props: Props & ScrollFrameProps) {
    const { children, onScroll, scrollRef, hideFooter = false, ...others } = props
    const { stepMark } = useContext(AppTourContext)
    const [topHeight, setTopHeight] = useState(0)
    const [placedHeight, setPlacedHeight] = useState(0)
    return (
      <View style={styles.screen}>
        <View style={styles.top} onLayout={({ nativeEvent }) => setPlacedHeight(nativeEvent.layout.height)}>
          <Top
            {...(others as unknown as Props)}
            onLayout={({ nativeEvent }) => setTopHeight(nativeEvent.layout.height)}
          />
        </View>
        <Animated.ScrollView
          ref={scrollRef}
          style={[styles.body, { marginTop: Math.max(0, topHeight - placedHeight) }]}
          bounces={false}
          scrollEventThrottle={16}
          scrollEnabled={stepMark === 0}
          showsVerticalScrollIndicator={false}
          onScroll={onScroll}
        >
          {children}
          {!hideFooter && <Footer {...others} />}
        </Animated.ScrollView>
      </View>
    )
  }
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: palette.black },
  top: { zIndex: 1 },
  body: { flex: 1, backgroundColor: palette.white },
})
