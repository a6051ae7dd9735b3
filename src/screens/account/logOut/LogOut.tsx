import type { NavigationProp } from '@react-navigation/native'
import { StyleSheet, View } from 'react-native'
import { LOGIN_SCREEN } from '@/rules'
import type { RouteParams } from '@/state/routes'
import { FormView } from '@/ui/components'
import { fs } from '@/ui/responsiveSize'
import { BACK_TO_HOME_BUTTON, PEACE_OUT_CONTAINER, SIGN_IN_AGAIN_BUTTON } from '@/ui/testIds'
import { Text } from '@/ui/text'
import { AccountButton } from '../AccountButton'
import { formStyles } from '../formStyles'
import { FormTitle } from '../FormTitle'

type LogOutProps = {
  navigation: NavigationProp<RouteParams> & {
    popToTop: () => void
    replace: (name: string, params?: object) => void
  }
}

function PeaceOut() {
  return (
    <View style={styles.title}>
      <FormTitle>Peace </FormTitle>
      <FormTitle accent>out</FormTitle>
    </View>
  )
}

export function LogOut({ navigation }: LogOutProps) {
  return (
    <FormView Title={PeaceOut} navigation={navigation}>
      <View testID={PEACE_OUT_CONTAINER} style={[formStyles.form, styles.content]}>
        <Text bold size={18} align="center" style={styles.notice}>
          You are signed out
        </Text>
        <AccountButton
          testID={SIGN_IN_AGAIN_BUTTON}
          label="SIGN IN AGAIN"
          onPress={() => navigation.replace(LOGIN_SCREEN, { showSignIn: true })}
        />
        <AccountButton
          outlined
          testID={BACK_TO_HOME_BUTTON}
          label="BACK TO HOME SCREEN"
          onPress={() => navigation.popToTop()}
        />
      </View>
    </FormView>
  )
}

const styles = StyleSheet.create({
  title: { flexDirection: 'row', justifyContent: 'center' },
  content: { gap: fs(12) },
  notice: { marginBottom: fs(8) },
})
