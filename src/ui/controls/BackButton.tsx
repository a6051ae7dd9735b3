/*
 * Draws a chevron that, when pressed, goes back in the navigation it is drawn under, so it has to
 * be placed where useNavigation can find one.
 */
import { useNavigation } from '@react-navigation/native'
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native'

import { Icon } from '../icons'
import { fs } from '../responsiveSize'
import { BACK_BUTTON } from '../testIds'
import { Touchable } from './Touchable'

/** The way back in a title bar, as high as the bar. */
export function BackButton({ style }: { style?: StyleProp<ViewStyle> }) {
  const navigation = useNavigation()
  return (
    <Touchable testID={BACK_BUTTON} style={[styles.button, style]} onPress={() => navigation.goBack()}>
      <Icon name="icon-chevron-left" size={18} color="white" />
    </Touchable>
  )
}

/**
 * The full height needs a parent with a height of its own. The caller's style is applied after
 * this one and can override it.
 */
const styles = StyleSheet.create({
  button: { width: fs(40), height: '100%', alignItems: 'center', justifyContent: 'center' },
})
