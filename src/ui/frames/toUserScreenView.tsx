/*
 * Makes screen frames with a black title bar that holds a back button, a one-line title and, if
 * asked for, a corner button. The factory takes a component once and returns a frame that draws it
 * below the caller's children. Call the factory at module level: each call creates a new component
 * type, so calling it during a render would remount the whole screen.
 */
import type { ComponentType, ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'

import { Touchable } from '../controls/Touchable'
import { Icon } from '../icons'
import { palette } from '../palette'
import { fs } from '../responsiveSize'
import { BACK_BUTTON, concatIds, CORNER_BUTTON, HEADER_TITLE } from '../testIds'
import { Text } from '../text'
import type { ScreenNavigation } from './types'

type UserFrameProps = {
  title: string
  navigation: ScreenNavigation
  /**
   * The label is also part of the button's test ID, so a new wording changes the ID.
   */
  cornerButton?: { label: string; onPress?: () => void }
  children?: ReactNode
}

/**
 * Stands in when the factory gets no component, so the children are then the whole content.
 */
const Nothing = () => null

/** Makes a screen frame with a title bar. `Component` is drawn under the children and takes all further properties. */
export function toUserScreenView<Props extends object = object>(
  Component: ComponentType<Props & { navigation: ScreenNavigation }> = Nothing,
) {
  // The frame's own names win: a `title`, `cornerButton` or `children` never reaches `Component`,
  // even if it declares one.
  return function UserFrame(props: Omit<Props, keyof UserFrameProps> & UserFrameProps) {
    // `navigation` serves the back button and is then handed to `Component` explicitly, after the
    // other properties.
    const { title, navigation, cornerButton, children, ...others } = props
    return (
      <View style={styles.screen}>
        <View style={styles.body}>
          <View style={styles.bar}>
            <View style={styles.left}>
              <Touchable testID={BACK_BUTTON} style={styles.back} onPress={() => navigation.goBack()}>
                <Icon name="icon-chevron-left" size={16} color="white" />
              </Touchable>
              <Text bold size={14} color="white" testID={HEADER_TITLE} numberOfLines={1} style={styles.title}>
                {title}
              </Text>
            </View>
            {cornerButton && (
              <Touchable
                testID={concatIds(CORNER_BUTTON, cornerButton.label)}
                style={styles.corner}
                onPress={cornerButton.onPress}
              >
                <Text bold size={14} color="azureRadiance">
                  {cornerButton.label}
                </Text>
              </Touchable>
            )}
          </View>
          {children}
          <Component {...(others as unknown as Props)} navigation={navigation} />
        </View>
      </View>
    )
  }
}

/**
 * `left` takes the width that the corner button leaves, and the title may shrink within it, so a
 * long title does not push the button out of the bar.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: palette.white },
  body: { flex: 1 },
  bar: {
    width: '100%',
    height: fs(45),
    flexDirection: 'row',
    alignItems: 'center',
    backgroundColor: palette.black,
  },
  left: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  back: { width: fs(45), height: fs(45), alignItems: 'center', justifyContent: 'center' },
  title: { flexShrink: 1 },
  corner: { height: fs(45), justifyContent: 'center', paddingHorizontal: fs(16) },
})
