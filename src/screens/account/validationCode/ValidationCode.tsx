/*
 * Takes the confirmation code that was sent by email and signs the user in with it, or asks for
 * another code. Both requests go through one `useSignInAttempts`, so while one runs a press on the
 * other does nothing. What came of the last press is held as a single outcome, which colours the
 * box and fills the two messages. The screen is left from `onSignedIn`, after the store has taken
 * over the new user, and not when the request is answered.
 */
import type { NavigationProp } from '@react-navigation/native'
import { useState } from 'react'
import { View } from 'react-native'
import { Analytics } from '@/services/analytics'
import { signGenerationCode, signInWithCode } from '@/state/account/signIn'
import type { RouteParams, ValidationCodeRouteParams } from '@/state/routes'
import { FormView, TextInputMessage } from '@/ui/components'
import {
  CONFIRMATION_CODE_CONTAINER,
  CONFIRMATION_CODE_TEXT_BOX,
  SEND_AGAIN_BUTTON,
  SUBMIT_CODE_BUTTON,
} from '@/ui/testIds'
import { Touchable } from '@/ui/controls/Touchable'
import { Text } from '@/ui/text'
import { AccountButton } from '../AccountButton'
import { formStyles } from '../formStyles'
import { FormTitle } from '../FormTitle'
import { signInConnect, type SignInStoreProps } from '../signInConnect'
import { useSignInAttempts } from '../useSignInAttempts'
import styles, { toInputStyle } from './validationCodeStyles'

interface ValidationCodeProps extends SignInStoreProps {
  navigation: NavigationProp<RouteParams> & { popToTop: () => void }
  route: { params: ValidationCodeRouteParams }
}

/** Of the last press. */
type Outcome = { error?: string; isSent?: boolean }

function CheckEmail() {
  return (
    <View>
      <FormTitle>Check your</FormTitle>
      <FormTitle accent>email</FormTitle>
      <Text size={16} color="white" align="center" style={styles.subtitle}>
        We’ve sent you a confirmation code
      </Text>
    </View>
  )
}

function ValidationCodeScreen({ navigation, route, user, changingUser, setGlobalLoading }: ValidationCodeProps) {
  const { email, onAuthentication } = route.params
  const [code, setCode] = useState('')
  const [{ error, isSent }, setOutcome] = useState<Outcome>({})
  // Compared with undefined, so even an empty message marks the box as wrong.
  const hasError = error !== undefined

  const attempt = useSignInAttempts({
    changingUser,
    setGlobalLoading,
    // Replaces the whole outcome, so "Email sent." goes away when a later request fails.
    onError: (message) => setOutcome({ error: message }),
    // The hook calls this from an effect event, so `user` comes from the latest render and not
    // from the one in which SUBMIT was pressed.
    onSignedIn() {
      void Analytics.onSignIn(user)
      if (onAuthentication) onAuthentication()
      else navigation.popToTop()
    },
  })

  const onChangeCode = (text: string) => {
    setCode(text)
    // Editing the code clears both the error and "Email sent.".
    setOutcome({})
  }

  const onSubmit = async () => {
    // Stops before `attempt`, so no busy layer shows. The spread keeps a notice that is up: {
    // isSent: true } becomes { isSent: true, error: 'no code' }.
    if (!code) return setOutcome((held) => ({ ...held, error: 'no code' }))
    await attempt('onCodeSignIn', () => signInWithCode(email, code))
  }

  // The third argument marks a request that signs nobody in: the hook then lifts the busy layer on
  // the answer and waits for no change of user.
  const onSendAgain = () =>
    attempt(
      'onResendCode',
      () => signGenerationCode(email, true),
      () => setOutcome({ isSent: true }),
    )

  return (
    <FormView goBack Title={CheckEmail} navigation={navigation}>
      <View testID={CONFIRMATION_CODE_CONTAINER} style={formStyles.form}>
        <Text bold size={18} align="center" style={styles.label}>
          Confirmation Code
        </Text>
        <TextInputMessage
          testID={CONFIRMATION_CODE_TEXT_BOX}
          placeholder="Example TX1234"
          autoCorrect={false}
          autoComplete="off"
          autoCapitalize="characters"
          value={code}
          onChangeText={onChangeCode}
          onSubmitEditing={onSubmit}
          style={toInputStyle(hasError)}
          showError={hasError}
          errorMessage={error}
        />
        <View style={formStyles.submit}>
          <AccountButton testID={SUBMIT_CODE_BUTTON} label="SUBMIT" onPress={onSubmit} />
        </View>
        <View style={styles.resend}>
          <Text size={14}>Didn&apos;t get the code? </Text>
          <Touchable testID={SEND_AGAIN_BUTTON} style={styles.resendLink} onPress={onSendAgain}>
            <Text bold size={14} color="azureRadiance">
              Send Again
            </Text>
          </Touchable>
        </View>
        <Text bold size={12} color="doveGray" align="center" style={styles.sent}>
          {isSent && 'Email sent.'}
        </Text>
      </View>
    </FormView>
  )
}

export const ValidationCode = signInConnect(ValidationCodeScreen)
