import { useContext, type ComponentType, type ReactNode } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'

import { Footer } from '../account/Footer'
import { Touchable } from '../controls/Touchable'
import { AppTourContext } from '../contexts/AppTourContext'
import { Icon } from '../icons'
import { PictureBox } from '../kit/PictureBox'
import { palette } from '../palette'
import { fs } from '../responsiveSize'
import { BACK_BUTTON, TX_LOGO } from '../testIds'
import { Text } from '../text'
import { DotsLog, LoginBackground, Logo } from '../theme'
import type { ScreenNavigation } from './types'

type FormViewProps = {
  /** Draws the headline. */
  Title: ComponentType
  children?: ReactNode
  navigation: ScreenNavigation
  /** Back leads to the screen before, else to the first of the stack. */
  goBack?: boolean
  /** "Skip" in place of the back chevron. */
  showSkip?: boolean
  /** Leaving withdraws a tour that waits for the sign-in. */
  withTourCanceller?: boolean
}

const LOGO_WIDTH = fs(144)
const LOGO_HEIGHT = fs(44)

/** The frame of the account screens: a form in a white box on the log-in pictures. */
export function FormView({ Title, children, navigation, goBack, showSkip, withTourCanceller }: FormViewProps) {
  const { onCancelingTour } = useContext(AppTourContext)

  const toFirstScreen = () => navigation.popToTop?.()
  const leave = () => {
    if (withTourCanceller) onCancelingTour()
    if (goBack) navigation.goBack()
    else toFirstScreen()
  }

  return (
    <View style={styles.screen}>
      <ScrollView
        automaticallyAdjustKeyboardInsets
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.page}
      >
        <PictureBox source={LoginBackground} resizeMode="cover" style={styles.page}>
          <PictureBox source={DotsLog} resizeMode="cover" style={styles.page}>
            <View style={styles.content}>
              <Title />
              <View style={styles.box}>{children}</View>
            </View>
            <View style={styles.row}>
              {showSkip ? (
                <View style={styles.side} />
              ) : (
                <Touchable testID={BACK_BUTTON} style={styles.side} onPress={leave}>
                  <Icon name="icon-chevron-left" size={16} color="white" />
                </Touchable>
              )}
              <Touchable testID={TX_LOGO} onPress={toFirstScreen}>
                <Logo width={LOGO_WIDTH} height={LOGO_HEIGHT} />
              </Touchable>
              {showSkip ? (
                <Touchable style={styles.side} onPress={leave}>
                  <Text size={16} color="white">
                    Skip
                  </Text>
                </Touchable>
              ) : (
                <View style={styles.side} />
              )}
            </View>
          </PictureBox>
        </PictureBox>
        <Footer />
      </ScrollView>
    </View>
  )
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: palette.black },
  page: { flexGrow: 1 },
  content: { alignItems: 'center', gap: fs(20), marginTop: fs(20), paddingVertical: fs(56) },
  box: { alignSelf: 'center', borderRadius: fs(16), backgroundColor: palette.white },
  row: {
    position: 'absolute',
    top: 0,
    width: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: fs(8),
  },
  side: { width: fs(40), height: fs(40), alignItems: 'center', justifyContent: 'center' },
})
